import { styled } from '@mui/material/styles'

/** A marker of a map or floor plan: a bare button whose middle is at the top left corner of its parent. */
export const MarkerButton = styled('button')({
  position: 'absolute',
  left: 0,
  top: 0,
  translate: '-50% -50%',
  display: 'grid',
  placeItems: 'center',
  minWidth: 44,
  minHeight: 44,
  padding: 0,
  border: 0,
  background: 'none',
  cursor: 'pointer',
  WebkitTapHighlightColor: 'transparent',
})
