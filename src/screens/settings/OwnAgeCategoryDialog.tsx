/*
 * Offers the age categories as buttons and keeps the one tapped. The marked button is the one
 * whose id equals options.ageCategory, read while rendering, so the dialog has no selection of its
 * own. A tap goes through tryOrTell, which is given the name of the task along with the work.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { tryOrTell } from '../../services/tryOrTell'
import { type AgeCategory, ageCategories, changeAgeCategory } from '../../shared/ageCategories'
import { textSize } from '../../shared/theme'
import { options } from '../../storage/options'
import { ChoiceDialog } from './ChoiceDialog'

/** Changes the visitor's own age category, which counts from the next museum or city tour that they enter. */
export const OwnAgeCategoryDialog = observer(() => {
  const entry = useEntry()

  const choose = (category: AgeCategory) =>
    tryOrTell('Keeping the age category', async () => {
      await changeAgeCategory(category)
      // Reached only once the change has been awaited: if changeAgeCategory rejects, this line is
      // skipped and the dialog stays open for another try.
      entry.close()
    })

  return (
    <ChoiceDialog title={S.agecategory}>
      <Box sx={{ display: 'grid', gap: 1.5 }}>
        {ageCategories.map(category => (
          <Button
            key={category.id}
            color="secondary"
            aria-current={category.id === options.ageCategory}
            onClick={() => choose(category)}
            sx={{
              minHeight: 56,
              fontSize: textSize(20),
              lineHeight: 1.2,
              border: '5px solid transparent',
              '&[aria-current="true"]': { borderColor: 'common.white', fontWeight: 'bold' },
            }}
          >
            {category.name()}
          </Button>
        ))}
      </Box>
    </ChoiceDialog>
  )
})
