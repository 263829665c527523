/*
 * Checks which museums pass a search and filters, one rule for each row of a table.
 */
import { expect, test } from 'vitest'
import { Museum } from '../../../models/museums/Museum'
import { type MuseumFilter, selectMuseums } from './selectMuseums'

/**
 * The last museum has neither name nor place, so it passes only where nothing is really filtered.
 */
const museums = [
  { id: 1, name: 'Museum of Folk Art', country: 'Greece', city: 'Athens' },
  { id: 2, name: 'Μουσείο Άμμου', country: 'Greece', city: 'Thessaloniki' },
  { id: 3, name: 'Folk Songs', country: 'Italy', city: 'Athens' },
  { id: 4 },
].map(museum => Museum.fromJson(museum))

// Lowercasing 'ΜΟΥΣ' alone gives a final sigma, 'μους', which 'μουσείο' doesn't contain, so both
// forms of the letter have to match.
test.each<[string, Partial<MuseumFilter>, string]>([
  ['nothing', {}, '1234'],
  ['any part of the name, in capital letters', { searchText: 'FOLK' }, '13'],
  ['capital letters of other alphabets', { searchText: 'ΆΜΜΟΥ' }, '2'],
  ['a letter and its accent apart', { searchText: 'άμμου'.normalize('NFD') }, '2'],
  ['a capital sigma at the end of what is typed', { searchText: 'ΜΟΥΣ' }, '2'],
  ['accents', { searchText: 'αμμου' }, ''],
  ['no blank that a keyboard adds to a word', { searchText: 'Art ' }, '1'],
  ['a country', { selectedCountry: 'Greece' }, '12'],
  ['a country and a city', { selectedCountry: 'Greece', selectedCity: 'Athens' }, '1'],
  ['a country as it is written', { selectedCountry: 'greece' }, ''],
  ['no city without a country', { selectedCity: 'Athens' }, '1234'],
  ['all together', { searchText: 'art', selectedCountry: 'Italy' }, ''],
])('goes by %s', (_, filter, ids) => {
  const all = { searchText: '', selectedCountry: null, selectedCity: null }
  const selected = selectMuseums(museums, { ...all, ...filter })
  // Joined ids check membership and order at once: '13' means museum 1, then 3. This needs ids of
  // one digit.
  expect(selected.map(({ id }) => id).join('')).toBe(ids)
})
