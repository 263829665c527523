import { apiUrl } from './deployment'

/** The content server's main paths, after `apiUrl`, and the addresses of its media up to the name of a file. */
export const Constants = {
  apiUrl,

  getAllMuseums: 'museum/getAll',
  getMuseumDescs: 'museumDescription/getAllMuseumDescriptions',
  getFirstMuseumPhoto: 'museumPhotos/getFirstMuseumPhoto',
  getLanguages: 'language/getAll',
  getLanguagesMuseums: 'museumLanguages/getAll',
  getAgesMuseums: 'museumAgeCategories/getAllMuseumAges',
  getAllAgesWithTranslations: 'ageCategoriesTranslations/getAllAges',
  getUpdates: 'checkDates/checkDates/',
  getPrivateUpdates: 'checkDates/checkDatesForPrivateContent/',
  getCityTourUpdates: 'checkDates/checkSyncForCityTours/',
  getAllBeacons: 'beacons/getAllEnabledBeaconsByMuseumId',
  getExhibitById: 'exhibit/getDescriptionsImagesAndAudios/',
  getExhibitByQrCustom: 'exhibit/getDescriptionsImagesAndAudiosByQrCustom/',
  getExhibitByNfc: 'exhibit/getDescriptionsImagesAndAudiosByNFC/',
  createAccount: 'user/create',
  rateTour: 'tourRatings/create',
  rateMuseum: 'museumRatings/create',

  /** Pictures 480 pixels high. */
  getIm: `${apiUrl}images/full/480p_`,
  getImthumbnails: `${apiUrl}images/full/thumbnail_`,
  /** Pictures as they were uploaded. */
  getFullIm: `${apiUrl}images/full/`,
  /** Audio to listen to while it loads. */
  getAudioOnline: `${apiUrl}audios/full/`,
  /** Audio to keep. */
  getAudioPath: `${apiUrl}images/`,
} as const
