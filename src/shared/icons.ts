/** The signs of exhibits and of tours, which are the same on every tab, card and empty list. */
export { default as ExhibitIcon } from '@mui/icons-material/FilterFrames'
export { default as TourIcon } from '@mui/icons-material/Route'
