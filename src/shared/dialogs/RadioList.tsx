import FormControlLabel from '@mui/material/FormControlLabel'
import Paper from '@mui/material/Paper'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'

interface RadioListProps {
  label: string
  /** The texts to choose from, each its own value. */
  options: readonly string[]
  selected: string
  onSelect: (option: string) => void
  /** Under another list that it belongs to. */
  isIndented?: boolean
}

/** A card with one row an option; the whole row chooses it. */
export function RadioList({ label, options, selected, onSelect, isIndented = false }: RadioListProps) {
  return (
    <Paper variant="outlined" sx={{ borderRadius: 2, py: 0.5 }}>
      <RadioGroup aria-label={label} value={selected} onChange={(_, option) => onSelect(option)}>
        {options.map(option => (
          <FormControlLabel
            key={option}
            value={option}
            label={isIndented ? `- ${option}` : option}
            labelPlacement="start"
            control={<Radio color="secondary" />}
            sx={{
              minHeight: 44,
              justifyContent: 'space-between',
              m: 0,
              pl: isIndented ? '26px' : 2,
              pr: 0.5,
            }}
          />
        ))}
      </RadioGroup>
    </Paper>
  )
}
