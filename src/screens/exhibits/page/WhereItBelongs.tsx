/*
 * Shows links from an exhibit to its museum and to its city tours. The number of tours decides the
 * form: none shows nothing, one gets a row of its own, and several fold into an accordion with a
 * row for each. Both forms use the same `CityTourRow`. Nothing is opened here: a tap hands the
 * museum's id or the whole tour to the callbacks.
 */
import ChevronRight from '@mui/icons-material/ChevronRight'
import ExpandMore from '@mui/icons-material/ExpandMore'
import Museum from '@mui/icons-material/Museum'
import Accordion from '@mui/material/Accordion'
import AccordionSummary from '@mui/material/AccordionSummary'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { CityTourOfExhibit } from '../../../models/exhibits/ExhibitReply'
import { TourIcon } from '../../../shared/icons'
import { TourFigures } from '../../../shared/lists/TourFigures'
import type { OnlineDetails } from './loadExhibit'

/**
 * Shared by the museum's button, the single tour and the accordion. The accordion's arrow reads
 * `amber.color` by itself, so the colour has to stay a field of this object.
 */
const amber = { borderRadius: '15px', bgcolor: 'secondary.main', color: 'secondary.contrastText' }
/**
 * Only the layout of a tappable row, without colours: the museum's button adds `amber` to it,
 * while the tour rows get theirs from the box around them. `textAlign` is there because the text
 * of a button is centred by default.
 */
const row = {
  display: 'flex',
  alignItems: 'center',
  gap: 1.5,
  minHeight: 44,
  px: 1.5,
  py: 1,
  textAlign: 'start',
}

interface WhereItBelongsProps {
  /**
   * `museum` may be null and `cityTours` empty, as `loadOnlineExhibit` makes both for an account
   * that isn't public.
   */
  online: OnlineDetails
  onVisitMuseum: (museumId: number) => void
  onVisitCityTour: (tour: CityTourOfExhibit) => void
}

/** The museum or the city tours of an exhibit that the server has found. */
export const WhereItBelongs = observer(
  ({ online: { museum, cityTours }, onVisitMuseum, onVisitCityTour }: WhereItBelongsProps) => (
    <Box sx={{ display: 'grid', gap: '5px', mb: '5px' }}>
      {museum && (
        <ButtonBase onClick={() => onVisitMuseum(museum.id)} sx={{ ...amber, ...row }}>
          <Museum />
          <Typography component="span" sx={{ flex: 1, lineHeight: 1.3 }}>
            {S.exhibitBelongs}
            <br />
            <b>{museum.name}</b>
          </Typography>
          <ChevronRight />
        </ButtonBase>
      )}
      {cityTours.length === 1 && (
        <Box sx={amber}>
          <CityTourRow tour={cityTours[0]} isAlone onTap={onVisitCityTour} />
        </Box>
      )}
      {cityTours.length > 1 && (
        <Accordion
          square
          disableGutters
          elevation={0}
          slotProps={{ heading: { component: 'h2' } }}
          sx={{ ...amber, '&::before': { display: 'none' } }}
        >
          <AccordionSummary expandIcon={<ExpandMore sx={{ color: amber.color }} />} sx={{ px: 1.5 }}>
            <TourIcon sx={{ mr: 1.5, alignSelf: 'center' }} />
            <Typography component="span">{S.connectedTours}:</Typography>
          </AccordionSummary>
          {cityTours.map(tour => (
            <Box key={JSON.stringify(tour)} sx={{ borderTop: 1, borderColor: 'secondary.dark' }}>
              <CityTourRow tour={tour} onTap={onVisitCityTour} />
            </Box>
          ))}
        </Accordion>
      )}
    </Box>
  ),
)

interface CityTourRowProps {
  tour: CityTourOfExhibit
  /**
   * Set for a single tour, whose row then shows the icon and the words that lead in to the name.
   * Rows of the accordion leave it out, as the accordion's heading already has an icon and a text
   * for them all.
   */
  isAlone?: boolean
  /**
   * Gets the whole tour and not just its id, because `visitCityTour` passes its other fields on to
   * the dialog too.
   */
  onTap: (tour: CityTourOfExhibit) => void
}

/**
 * An amount of '12' becomes the number 12, and one that is missing or isn't a number becomes 0. An
 * empty time becomes null. The parts inside are spans, since a button may not hold block elements,
 * and `width: 1` means the full width, so that the whole row can be tapped.
 */
const CityTourRow = observer(({ tour, isAlone, onTap }: CityTourRowProps) => (
  <ButtonBase onClick={() => onTap(tour)} sx={{ ...row, width: 1 }}>
    {isAlone && <TourIcon />}
    <Box component="span" sx={{ flex: 1, display: 'grid', justifyItems: 'start', gap: 0.5 }}>
      <Box
        component="span"
        sx={{
          px: 1.25,
          py: 0.25,
          borderRadius: '15px',
          bgcolor: 'primary.main',
          color: 'primary.contrastText',
        }}
      >
        <TourFigures
          marks={{
            exhibitCount: Number(tour.exhibitsAmount) || 0,
            estimatedTime: tour.estimatedtime || null,
          }}
        />
      </Box>
      <Typography component="span" sx={{ lineHeight: 1.3 }}>
        {isAlone && S.exhibitBelongsTour}
        <b>{tour.name}</b>
      </Typography>
    </Box>
    <ChevronRight />
  </ButtonBase>
))
