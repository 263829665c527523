import SmsFailed from '@mui/icons-material/SmsFailed'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { label } from '../localization/label'
import { S } from '../localization/S'
import { stack } from '../navigation/stack'
import { textSize } from './theme'

/** Stands in the place of a page that could not open. Its button does what the back key does. */
export const FailedPage = observer(() => (
  <Box
    component="main"
    sx={{ height: 1, display: 'grid', placeContent: 'center', justifyItems: 'center', gap: 3, p: 3 }}
  >
    <SmsFailed color="secondary" sx={{ fontSize: 100 }} />
    <div role="alert">
      <Typography component="h1" sx={{ fontSize: textSize(20), textAlign: 'center' }}>
        {S.oupsSomethingWentWrong}
      </Typography>
    </div>
    <Button onClick={() => stack.back()}>{label('back')}</Button>
  </Box>
))
