/*
 * Asks for an age category in a dialog of the stack and hands the answer back as a promise. A tap
 * on a button runs the state's choose, which stores the category and then closes the stack entry
 * with its id; that id is what askAgeCategory's caller receives. While the storing runs, the
 * chosen button spins and all of them are disabled.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { makeAutoObservable, observableRef } from 'mobx'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { type Entry, refuseBack, stack } from '../../navigation/stack'
import { tryOrTell } from '../../services/tryOrTell'
import { type AgeCategory, ageCategories, changeAgeCategory } from '../ageCategories'
import { onSmallPhones, onTurnedPhones, textSize } from '../theme'
import { DialogFrame } from './DialogFrame'
import { RuledTitle } from './RuledTitle'

class AgeCategoryDialogState {
  /** While it is stored, the others can't be chosen. */
  chosen: AgeCategory | null = null
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    entry.onBack = refuseBack
    // Kept by reference, because the buttons compare chosen with the entries of ageCategories by
    // identity. A deep observable would hold a converted object, and no button would spin. After a
    // tap on the second button, chosen is ageCategories[1] itself.
    makeAutoObservable(this, { chosen: observableRef })
  }

  async choose(category: AgeCategory) {
    this.chosen = category
    await tryOrTell('Keeping the age category', async () => {
      // Closing comes after the await, so a failure to store skips it and the dialog stays open.
      await changeAgeCategory(category)
      this.#entry.close(category.id)
    })
    // Enables the buttons again, so that another choice is possible if the dialog is still there.
    this.chosen = null
  }
}

const AgeCategoryDialog = screen(AgeCategoryDialogState, ({ state }) => (
  <DialogFrame isBlue title={<RuledTitle>{S.pleaseSelectAge}</RuledTitle>}>
    <Box
      sx={{
        display: 'grid',
        gap: 1.5,
        mt: 0.5,
        mb: 2.5,
        [onSmallPhones]: { mt: 0, mb: 1.5 },
        [onTurnedPhones]: { gridAutoFlow: 'column', gridAutoColumns: '1fr' },
      }}
    >
      {ageCategories.map(category => (
        <Button
          key={category.id}
          color="secondary"
          disabled={state.chosen !== null}
          loading={state.chosen === category}
          onClick={() => state.choose(category)}
          sx={{ minHeight: 56, fontSize: textSize(20), lineHeight: 1.2 }}
        >
          {category.name()}
        </Button>
      ))}
    </Box>
    <Typography sx={{ pb: 2.5, fontSize: textSize(14), fontStyle: 'italic' }}>{S.directionsAge}</Typography>
  </DialogFrame>
))

/**
 * Asks the visitor for whom the content should be; a visit needs to know. There is no way round the question.
 * Answers the id of the category, which is stored by then.
 */
export const askAgeCategory = () => stack.pushDialog<AgeCategory['id']>(<AgeCategoryDialog />).closed
