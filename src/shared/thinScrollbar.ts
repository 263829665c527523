/** A narrow scrollbar that shows all the time, so that nobody overlooks that there is more. */
export const thinScrollbar = {
  '&::-webkit-scrollbar': { width: 3 },
  '&::-webkit-scrollbar-thumb': { borderRadius: 2, backgroundColor: 'rgba(128, 128, 128, 0.8)' },
} as const
