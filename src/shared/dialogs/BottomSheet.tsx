import ArrowDropDown from '@mui/icons-material/ArrowDropDown'
import ButtonBase from '@mui/material/ButtonBase'
import Divider from '@mui/material/Divider'
import Paper from '@mui/material/Paper'
import Slide from '@mui/material/Slide'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { S } from '../../localization/S'
import { ScrollBox } from '../ScrollBox'
import { maxListWidth } from '../theme'
import { Scrim } from './Scrim'
import { useSlidingPanel } from './useSlidingPanel'

interface BottomSheetProps {
  label: string
  /** Sheets of suggestions are dark blue; the others have the theme's background. */
  isBlue?: boolean
  children: ReactNode
}

/**
 * A sheet at the bottom, as high as its content, as a dialog of the stack: back, its arrow, a tap beside it and a
 * swipe down close it.
 */
export const BottomSheet = observer(({ label, isBlue, children }: BottomSheetProps) => {
  const { isOpen, close, onExited, swipe } = useSlidingPanel('bottom')
  return (
    <Scrim isOpen={isOpen} onTap={close}>
      <Slide in={isOpen} appear direction="up" onExited={onExited}>
        <Paper
          role="dialog"
          aria-modal
          aria-label={label}
          elevation={16}
          {...swipe}
          sx={{
            position: 'absolute',
            inset: 'auto 0 0',
            display: 'flex',
            flexDirection: 'column',
            maxWidth: maxListWidth,
            maxHeight: 'calc(100% - env(safe-area-inset-top) - 8px)',
            mx: 'auto',
            pb: 'env(safe-area-inset-bottom)',
            overflow: 'hidden',
            borderRadius: '30px 30px 0 0',
            touchAction: 'none',
            ...(isBlue && {
              bgcolor: 'primary.main',
              backgroundImage: 'none',
              color: 'primary.contrastText',
            }),
          }}
        >
          <ButtonBase aria-label={S.close} onClick={close} sx={{ height: 44, flexShrink: 0 }}>
            <ArrowDropDown color="secondary" sx={{ fontSize: 40 }} />
          </ButtonBase>
          <Divider />
          <ScrollBox>{children}</ScrollBox>
        </Paper>
      </Slide>
    </Scrim>
  )
})
