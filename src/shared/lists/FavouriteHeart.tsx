/*
 * Draws a heart button that keeps no state of its own: a press reports the opposite of
 * `isFavourite`, and the owner has to pass the new value back.
 */
import Favorite from '@mui/icons-material/Favorite'
import FavoriteBorder from '@mui/icons-material/FavoriteBorder'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'

interface FavouriteHeartProps extends Omit<IconButtonProps, 'onChange'> {
  isFavourite: boolean
  /** A press asks for the other state; the heart shows it once `isFavourite` says so. */
  onChange: (isFavourite: boolean) => void
}

/**
 * `rest` is spread last, so an `onClick` in it would replace the handler that calls `onChange`.
 */
export const FavouriteHeart = observer(({ isFavourite, onChange, ...rest }: FavouriteHeartProps) => (
  <IconButton
    color="secondary"
    aria-label={label('favourite')}
    aria-pressed={isFavourite}
    onClick={() => onChange(!isFavourite)}
    {...rest}
  >
    {isFavourite ? <Favorite style={{ fontSize: 30 }} /> : <FavoriteBorder style={{ fontSize: 30 }} />}
  </IconButton>
))
