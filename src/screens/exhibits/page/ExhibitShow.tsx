/*
 * Lays out the page of one exhibit and passes its gestures to `ExhibitShowState`, which holds the
 * exhibit and its index in the list. Swipes and arrows call the same two moves there; once the
 * neighbour has loaded, the state changes exhibit and index together and the page renders again.
 * The arrows observe the state for themselves, to follow a running move and to announce its
 * result.
 */
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { screen } from '../../../navigation/screen'
import { keepToastsAbove } from '../../../shared/bars/bottomBars'
import { NewAudioPlayers } from '../../../shared/media/NewAudioPlayers'
import { NoAudioBar } from '../../../shared/media/NoAudioBar'
import { inLandscape } from '../../../shared/theme'
import { CodeMenu } from '../codes/CodeMenu'
import { type ExhibitShowProps, ExhibitShowState } from './ExhibitShowState'
import { RoundButton } from './RoundButton'
import { ShownExhibit } from './ShownExhibit'

/** An exhibit's photos and text, and below them the arrows to its neighbours and its recording. */
export const ExhibitShow = screen<ExhibitShowState, ExhibitShowProps>(
  ExhibitShowState,
  ({ state, props: { variant } }) => {
    // `index` serves as the key of both the exhibit and the player below, so a step mounts them
    // anew and neither carries scroll position or playback over to the neighbour.
    const { exhibit, index } = state
    // The middle row may shrink to nothing, so a long text cannot push the controls off the
    // screen. In landscape the player is pinned to the second column, and stays there when a
    // single exhibit has no arrows. The code menu gets functions, so it reads the exhibit that is
    // shown when it calls them.
    return (
      <Box
        component="main"
        sx={{ display: 'grid', gridTemplate: 'auto minmax(0, 1fr) auto / minmax(0, 1fr)', height: 1 }}
      >
        <Box sx={{ height: 'env(safe-area-inset-top)', bgcolor: 'primary.main' }} />
        <ShownExhibit
          key={index}
          exhibit={exhibit}
          variant={variant}
          onSwipe={to => void (to === 'left' ? state.goToNextExhibit() : state.goToPreviousExhibit())}
        />
        <Box
          ref={keepToastsAbove}
          sx={{
            display: 'flex',
            flexDirection: 'column',
            alignItems: 'center',
            gap: 1,
            p: 1,
            pb: 'calc(8px + env(safe-area-inset-bottom))',
            borderTop: 1,
            borderColor: 'divider',
            [inLandscape]: {
              display: 'grid',
              gridTemplateColumns: '42% 58%',
              justifyItems: 'center',
              gap: 0,
              px: 0,
              py: 0.5,
            },
          }}
        >
          {state.hasNeighbours && <Arrows state={state} />}
          <Box
            sx={{
              width: 1,
              maxWidth: 560,
              minWidth: 0,
              display: 'flex',
              justifyContent: 'center',
              [inLandscape]: { gridColumn: 2, px: 1 },
            }}
          >
            {exhibit.audio ? (
              <NewAudioPlayers
                key={index}
                path={exhibit.audio}
                exhibitId={exhibit.exhibitId}
                onlineUsage={exhibit.online !== undefined}
              />
            ) : (
              <NoAudioBar />
            )}
          </Box>
        </Box>
        <CodeMenu
          host={variant.codeMenu}
          closeExhibit={() => state.sendClose()}
          userPos={() => state.exhibit.online?.userPos}
        />
      </Box>
    )
  },
)

/**
 * `aria-disabled` only announces the state and does not block a tap; a tap during a move is
 * dropped by the `change` task instead. The live region stays empty until `hasMoved`, so the first
 * exhibit is not announced, but a step from Bell to Anchor puts "Anchor" there.
 */
const Arrows = observer(({ state }: { state: ExhibitShowState }) => (
  <Box
    sx={{
      display: 'flex',
      justifyContent: 'center',
      // The code menu's button stands between them.
      columnGap: '80px',
    }}
  >
    {/* Not `disabled`, which would take the keyboard's focus away at each step. */}
    <RoundButton
      aria-label={label('previous')}
      aria-disabled={state.change.isRunning}
      onClick={() => void state.goToPreviousExhibit()}
    >
      <ChevronLeft sx={{ fontSize: 28 }} />
    </RoundButton>
    <RoundButton
      aria-label={label('next')}
      aria-disabled={state.change.isRunning}
      onClick={() => void state.goToNextExhibit()}
    >
      <ChevronRight sx={{ fontSize: 28 }} />
    </RoundButton>
    {/* Unseen: screen readers say where the arrow has led. */}
    <Box
      aria-live="polite"
      sx={{ position: 'absolute', width: '1px', height: '1px', overflow: 'hidden', clipPath: 'inset(50%)' }}
    >
      {state.hasMoved && state.exhibit.name}
    </Box>
  </Box>
))
