/*
 * Lists a museum's facts as rows of an icon and a text. `MuseumDetails` reads the fields, cleans
 * some of them with `joined`, and hands each to `Detail`, which alone decides between a link,
 * plain text and the words for a missing value. The rows for author and place are left out when
 * empty, while the others stay and say that nothing is available. Taps go to `openMapsApp` or
 * `openLink`, both of which get the same `toastColour`.
 */
import AccessTime from '@mui/icons-material/AccessTime'
import LocationCity from '@mui/icons-material/LocationCity'
import Mail from '@mui/icons-material/Mail'
import Payments from '@mui/icons-material/Payments'
import Person from '@mui/icons-material/Person'
import Phone from '@mui/icons-material/Phone'
import Place from '@mui/icons-material/Place'
import Box from '@mui/material/Box'
import Link from '@mui/material/Link'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import type { ReactElement } from 'react'
import { S } from '../../localization/S'
import type { Museum } from '../../models/museums/Museum'
import { openLink, openMapsApp } from '../../services/openLink'
import type { ToastColour } from '../../services/ToastMsg'
import { textSize } from '../theme'
import { aboveTapArea } from './ListCard'

interface DetailProps {
  icon: ReactElement
  /**
   * Null and the empty string both show `S.notAvailable` in italics.
   */
  text: string | null
  /**
   * Ignored while `text` is empty, so a caller may pass it without checking that there is
   * something to open.
   */
  onTap?: () => void
}

/**
 * The text becomes a real button only with both a text and `onTap`, which keeps rows that lead
 * nowhere out of the keyboard's path.
 */
function Detail({ icon, text, onTap }: DetailProps) {
  return (
    <Box component="li" sx={{ display: 'flex', alignItems: 'center', gap: '10px', minHeight: 44 }}>
      <Paper
        aria-hidden
        elevation={2}
        sx={{
          display: 'grid',
          placeItems: 'center',
          width: 36,
          height: 36,
          flexShrink: 0,
          color: 'secondary.main',
        }}
      >
        {icon}
      </Paper>
      {text && onTap ? (
        <Link
          component="button"
          onClick={onTap}
          color="inherit"
          sx={{
            ...aboveTapArea,
            minHeight: 44,
            fontSize: textSize(18),
            textAlign: 'start',
            overflowWrap: 'anywhere',
            // `sx` looks up palette names for `color`, but not for this property, so the colour is
            // taken from the theme itself.
            textDecorationColor: theme => theme.palette.secondary.main,
          }}
        >
          {text}
        </Link>
      ) : (
        <Typography
          component="span"
          sx={{ fontSize: textSize(18), fontStyle: text ? undefined : 'italic', overflowWrap: 'anywhere' }}
        >
          {text || S.notAvailable}
        </Typography>
      )}
    </Box>
  )
}

/** The texts that are there, in one. */
const joined = (...texts: (string | null)[]) => texts.filter(text => text && text !== 'null').join(', ')

interface MuseumDetailsProps {
  museum: Museum
  /** Of the toast for a link that no app opens. */
  toastColour?: ToastColour
}

/** Who runs a museum, where it is, when it is open and how to reach it. */
export const MuseumDetails = observer(({ museum, toastColour }: MuseumDetailsProps) => {
  const { country, city, address, timetable, email, phone, ticketPrice } = museum
  // With a single text, `joined` only turns null and the word 'null' into an empty string, which
  // drops the row below.
  const author = joined(museum.author)
  const place = joined(country, city)
  // Goes from the narrowest part to the widest, unlike `place`: an address 'Main Road 1' without a
  // city, in Italy, gives 'Main Road 1, Italy'.
  const openMap = () => void openMapsApp(joined(address, city, country), toastColour)
  // Called with links built at the tap, not while drawing. A null phone would give
  // 'tel:undefined', but `Detail` offers no tap without a text.
  const contact = (link: string) => openLink(link, S.failedEntry, toastColour)
  return (
    <Box component="ul" sx={{ display: 'grid', gap: '4px', m: 0, p: 0, listStyle: 'none' }}>
      {author && <Detail icon={<Person />} text={author} />}
      {place && <Detail icon={<LocationCity />} text={place} />}
      <Detail icon={<Place />} text={address} onTap={openMap} />
      <Detail icon={<AccessTime />} text={timetable} />
      <Detail icon={<Mail />} text={email} onTap={() => contact(`mailto:${email}`)} />
      <Detail icon={<Phone />} text={phone} onTap={() => contact(phoneLink(phone))} />
      <Detail icon={<Payments />} text={ticketPrice} />
    </Box>
  )
})

/** iPhones refuse an address with blanks in it. */
const phoneLink = (phone: string | null) => `tel:${phone?.replace(/\s/g, '')}`
