/*
 * Lays out a filter button, a search field and an optional end button in one row, and opens the
 * filter drawer as a dialog on the stack.
 */
import FilterList from '@mui/icons-material/FilterList'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import type { ComponentProps, ReactNode } from 'react'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { FilterDrawer } from '../dialogs/FilterDrawer'
import { maxListWidth } from '../theme'
import { SearchField } from './SearchField'

/**
 * The row takes the drawer's props by name and passes what remains to `SearchField`, so a further
 * prop of the drawer has to be named there too.
 */
type FilterRowProps = ComponentProps<typeof FilterDrawer> &
  ComponentProps<typeof SearchField> & {
    /** A button after the field. */
    end?: ReactNode
    onOpenFilter?: () => void
  }

/** Stands above the list of a home: the button of the filter by place, and the search field. */
export const FilterRow = observer(({ filter, everywhere, end, onOpenFilter, ...field }: FilterRowProps) => (
  <Box
    sx={{
      display: 'flex',
      alignItems: 'center',
      gap: 0.5,
      width: 1,
      maxWidth: maxListWidth,
      mx: 'auto',
      px: 0.5,
      py: 1,
      color: 'text.label',
    }}
  >
    <IconButton
      color="inherit"
      aria-label={S.filters}
      aria-haspopup="dialog"
      onClick={() => {
        // Runs before the drawer is pushed, so the caller's work starts while the drawer is not
        // yet on the stack.
        onOpenFilter?.()
        stack.pushDialog(<FilterDrawer filter={filter} everywhere={everywhere} />)
      }}
    >
      <FilterList sx={{ fontSize: 30 }} />
    </IconButton>
    <SearchField {...field} />
    {end}
  </Box>
))
