import ImportContacts from '@mui/icons-material/ImportContacts'
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import ThreeDRotation from '@mui/icons-material/ThreeDRotation'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { museumModel } from '../../../deployment'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { openLink } from '../../../services/openLink'
import { MuseumDetails } from '../../../shared/lists/MuseumDetails'
import { PhotoCarousel } from '../../../shared/media/PhotoCarousel'
import { AuthoredText } from '../../../shared/texts/AuthoredText'
import { inLandscape, onTurnedPhones, textSize } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { Waiting } from '../../../shared/Waiting'
import { options } from '../../../storage/options'
import { MuseumInfoState } from './MuseumInfoState'

/** What is worth knowing about the open museum: its photos, its description, and how to reach it. */
export const MuseumInfo = screen(MuseumInfoState, ({ state }) => {
  const { facts } = state
  if (!facts) return <Waiting />
  const { museum } = facts
  return (
    <Box
      sx={{
        display: 'grid',
        height: 1,
        gridTemplate: 'calc(100vh / 3) auto minmax(0, 1fr) / minmax(0, 1fr)',
        gridTemplateAreas: '"photos" "tabs" "text"',
        // A third of a turned tablet's height would show only a strip of each photo.
        [inLandscape]: { gridTemplateRows: '45vh auto minmax(0, 1fr)' },
        // On a turned phone the photos stand beside the text: above it they would leave it no room.
        [onTurnedPhones]: {
          gridTemplate: 'auto minmax(0, 1fr) / minmax(0, 2fr) minmax(0, 3fr)',
          gridTemplateAreas: '"photos tabs" "photos text"',
        },
      }}
    >
      <Box sx={{ gridArea: 'photos', position: 'relative' }}>
        <PhotoCarousel
          photos={facts.photos}
          name={state.name}
          autoPlay={options.autoPlay}
          onTap={index => state.showPhoto(index)}
        />
        {museum?.id === museumModel.museumId && (
          <IconButton
            aria-label={label('model')}
            onClick={() => openLink(museumModel.site)}
            sx={{
              position: 'absolute',
              top: 5,
              right: 5,
              color: 'primary.contrastText',
              '&, &:hover': { bgcolor: 'primary.main' },
            }}
          >
            <ThreeDRotation />
          </IconButton>
        )}
      </Box>
      <Tabs
        variant="fullWidth"
        textColor="inherit"
        value={state.shownTab}
        onChange={(_event, tab) => state.showTab(tab)}
        slotProps={{ indicator: { hidden: true } }}
        sx={{
          gridArea: 'tabs',
          bgcolor: 'primary.main',
          color: 'primary.contrastText',
          // A long title gets more room than a short one, and grows only as far as both fit a narrow phone.
          '& .MuiTab-root': {
            flex: '1 1 auto',
            minHeight: 48,
            px: 1,
            fontSize: `min(${textSize(15)}, 4.7vw)`,
            opacity: 1,
          },
          '& .Mui-selected': { color: 'secondary.main' },
        }}
      >
        <Tab value="text" icon={<ImportContacts />} iconPosition="start" label={S.descriptionMuseum} />
        <Tab value="details" icon={<InfoOutlined />} iconPosition="start" label={S.info} />
      </Tabs>
      <Box
        key={state.shownTab}
        role="tabpanel"
        // Lets the arrow keys scroll the text.
        tabIndex={0}
        sx={{
          gridArea: 'text',
          overflowY: 'auto',
          pt: 2,
          // Lines as wide as a tablet would be hard to follow.
          px: 'max(16px, 50% - 360px)',
          // The end of the text clears the code menu's button.
          pb: 8,
          ...thinScrollbar,
        }}
      >
        {state.shownTab === 'text' && (
          <AuthoredText description={facts.description} language={facts.language} author={museum?.author} />
        )}
        {state.shownTab === 'details' && (museum ? <MuseumDetails museum={museum} /> : S.notAvailable)}
      </Box>
    </Box>
  )
})
