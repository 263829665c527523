import Link from '@mui/material/Link'
import type { ReactNode } from 'react'
import { openLink } from '../../services/openLink'

interface OutsideLinkProps {
  to: string
  /** What screen readers say when a picture is the link. */
  label?: string
  children: ReactNode
}

/** Opens an address outside the app. In the phone shells a plain link would take the app's own place. */
export const OutsideLink = ({ to, label, children }: OutsideLinkProps) => (
  <Link
    href={to}
    aria-label={label}
    color="secondary"
    onClick={event => {
      event.preventDefault()
      openLink(to)
    }}
    sx={{ overflowWrap: 'anywhere' }}
  >
    {children}
  </Link>
)
