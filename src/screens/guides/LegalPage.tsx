import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { textSize } from '../../shared/theme'
import { InformationPage } from './InformationPage'

interface LegalPageProps {
  title: string
  /** Plain HTML: h2 and h3 for headings, p, ol and ul for what stands below them. */
  children: ReactNode
}

/** A legal document. It binds in its own wording, so it is English whatever the app's language. */
export const LegalPage = ({ title, children }: LegalPageProps) => (
  <InformationPage title={title}>
    <Typography
      component="article"
      lang="en"
      sx={{
        maxWidth: 720,
        mx: 'auto',
        px: 2,
        '& h2': { mt: 4, mb: 1, fontSize: textSize(17), fontWeight: 'bold' },
        '& h3': {
          mt: 3,
          mb: 1,
          fontSize: 'inherit',
          fontWeight: 'normal',
          fontStyle: 'italic',
          textDecoration: 'underline',
        },
        '& p': { my: 1.5 },
        '& ol, & ul': { my: 1.5, pl: 4 },
        '& li': { my: 1, pl: 0.5 },
      }}
    >
      {children}
    </Typography>
  </InformationPage>
)
