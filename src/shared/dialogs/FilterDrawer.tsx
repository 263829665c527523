import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { textSize } from '../theme'
import { RadioList } from './RadioList'
import { SideDrawer } from './SideDrawer'

/** A list's filter by country and, within one, by city. What no filter is chosen for is null. */
export interface PlaceFilter {
  readonly countries: readonly string[]
  readonly selectedCountry: string | null
  changeDataByCountry(country: string | null): void
  /** Of the selected country. */
  readonly cities: readonly string[]
  readonly selectedCity: string | null
  changeDataByCity(city: string | null): void
}

interface FilterDrawerProps {
  filter: PlaceFilter
  /** What the list shows while no country is selected. */
  everywhere: () => string
}

/** The drawer over a list in which the visitor picks a country and a city; the list behind it follows. */
export const FilterDrawer = observer(({ filter, everywhere }: FilterDrawerProps) => {
  const { countries, selectedCountry, cities, selectedCity } = filter
  const allCountries = everywhere()
  const allCities = S.allcities
  return (
    <SideDrawer label={S.filters}>
      {close => (
        <Box sx={{ display: 'grid', gap: 1.5, p: '4px 12px calc(12px + env(safe-area-inset-bottom))' }}>
          <Box sx={{ display: 'flex', alignItems: 'center', pl: '44px' }}>
            <Typography
              component="h2"
              sx={{ flex: 1, fontSize: textSize(17), fontWeight: 'bold', textAlign: 'center' }}
            >
              {S.filters}
            </Typography>
            <IconButton color="secondary" aria-label={S.close} onClick={close}>
              <Close sx={{ fontSize: 30 }} />
            </IconButton>
          </Box>
          <RadioList
            label={allCountries}
            options={[allCountries, ...countries]}
            selected={selectedCountry ?? allCountries}
            onSelect={country => filter.changeDataByCountry(country === allCountries ? null : country)}
          />
          {selectedCountry !== null && (
            <>
              <Divider />
              <RadioList
                isIndented
                label={allCities}
                options={[allCities, ...cities]}
                selected={selectedCity ?? allCities}
                onSelect={city => filter.changeDataByCity(city === allCities ? null : city)}
              />
            </>
          )}
        </Box>
      )}
    </SideDrawer>
  )
})
