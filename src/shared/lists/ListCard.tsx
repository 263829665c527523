import ButtonBase from '@mui/material/ButtonBase'
import { alpha, styled } from '@mui/material/styles'
import type { ComponentProps } from 'react'

/** The room around a card, in pixels. */
export const cardMargin = { x: 10, y: 8 }

/** Where a card stood that had the focus when it went. */
let focusedRow: Element | null = null

/** A card that takes another's place is its other side. The focus goes along, to the button that turns it back. */
function keepFocus(card: HTMLElement | null) {
  if (!card) return
  const row = card.parentElement
  if (row === focusedRow) {
    focusedRow = null
    card.querySelector<HTMLElement>('[data-turns]')?.focus({ preventScroll: true })
  }
  return () => {
    if (card.contains(document.activeElement)) focusedRow = row
  }
}

const Card = styled('div')(({ theme }) => ({
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  height: `calc(100% - ${2 * cardMargin.y}px)`,
  margin: `${cardMargin.y}px ${cardMargin.x}px`,
  overflow: 'hidden',
  borderRadius: 10,
  backgroundColor: theme.palette.background.paper,
  boxShadow: `0 2px 8px ${alpha(theme.palette.secondary.main, 0.55)}`,
}))

/** The raised card that an item of a list stands on. It fills its row. */
export const ListCard = (props: ComponentProps<typeof Card>) => <Card ref={keepFocus} {...props} />

/** Covers a card, so that a tap anywhere on it counts; `aria-label` says what for. */
export const TapArea = styled(ButtonBase)({ position: 'absolute', inset: 0, borderRadius: 'inherit' })

/** For what a card has to tap of its own: lies above the `TapArea`. */
export const aboveTapArea = { position: 'relative', zIndex: 1 } as const
