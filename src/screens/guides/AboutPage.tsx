import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { fundedProjectSite, maker, product } from '../../deployment'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { AboutPageState } from './AboutPageState'
import { InformationPage } from './InformationPage'
import { OutsideLink } from './OutsideLink'

/** Which version runs, who made the app and who helped to pay for it. */
export const AboutPage = screen(AboutPageState, ({ state }) => (
  <InformationPage title={S.about}>
    <Box sx={{ textAlign: 'center' }}>
      <Typography>
        {S.version} {state.version}
      </Typography>
      <Typography sx={{ mt: 3 }}>{S.contact}:</Typography>
      <Typography>
        <OutsideLink to={product.contactPage}>{product.contactEmail}</OutsideLink>
      </Typography>
      <Box sx={{ mt: 4, height: 150, display: 'grid', placeItems: 'center', bgcolor: 'common.white' }}>
        <OutsideLink to={maker.site} label={maker.legalName}>
          <Box
            component="img"
            src="/assets/images/halvestologo.svg"
            alt=""
            sx={{ display: 'block', width: 280, py: 2 }}
          />
        </OutsideLink>
      </Box>
      <Typography sx={{ mt: 2 }}>© {maker.legalName}</Typography>
      <Divider sx={{ my: 3, borderColor: 'secondary.main' }} />
      <Typography sx={{ px: '15px', maxWidth: 640, mx: 'auto' }}>
        {S.veltainfo} <OutsideLink to={fundedProjectSite}>{fundedProjectSite}</OutsideLink>
      </Typography>
      <Box
        component="img"
        src="/assets/guides/veltalogo.svg"
        alt="Velta"
        sx={{ display: 'block', width: 250, mx: 'auto', mt: 3 }}
      />
    </Box>
  </InformationPage>
))
