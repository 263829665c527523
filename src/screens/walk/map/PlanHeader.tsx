import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { type PlanImage, planName } from '../../../services/content/floorPlans'
import { textSize } from '../../../shared/theme'

/** The name of the floor plan and, but for the ground floor, its floor. */
export const PlanHeader = observer(({ image }: { image: PlanImage }) => (
  <Typography
    component="h2"
    sx={{
      gridArea: 'header',
      m: '10px',
      px: 1.5,
      py: 0.75,
      borderRadius: '10px',
      fontSize: textSize(18),
      fontWeight: 'bold',
      lineHeight: 1.25,
      textAlign: 'center',
      color: 'primary.contrastText',
      bgcolor: 'primary.main',
      '& small': { display: 'block', fontWeight: 'normal' },
    }}
  >
    {planName(image)}
    {Boolean(Number(image.plan.floor)) && <small>{`${S.floor}:${image.plan.floor}`}</small>}
  </Typography>
))
