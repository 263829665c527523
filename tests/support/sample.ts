// Names of the sample content that several journeys use.
export const seaRoads = 'Museum of the Sea Roads'
export const oneHour = 'The museum in one hour'
export const amphora = 'Wine amphora with a dolphin stamp'
