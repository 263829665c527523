/**
 * Everything that a deployment sets. The defaults fit the local content server; outside of a build, as in the
 * benchmarks, there are only these.
 */
const settings = (import.meta.env ?? {}) as ImportMetaEnv

const setting = (name: string, otherwise: string): string => settings[name] || otherwise

/** The content server's base address, with "/" at its end. */
export const apiUrl = setting(
  'QUENVALDE_API_URL',
  new URL('/api/', globalThis.location?.origin ?? 'http://localhost').href,
)

/** The location service, which learns of visits and answers with suggestions. */
export const locationService = {
  broker: {
    host: setting('QUENVALDE_BROKER_HOST', new URL(apiUrl).hostname),
    port: 5672,
    /** Where a browser, which has no TCP, reaches the broker. */
    webSocketUrl: setting(
      'QUENVALDE_BROKER_WEBSOCKET_URL',
      new URL('/broker', apiUrl).href.replace(/^http/, 'ws'),
    ),
  },
  /** How the service knows this deployment. */
  thingId: Number(setting('QUENVALDE_THING_ID', '514')),
}

const sampleTiles = (style: string) => `${new URL(apiUrl).origin}/tiles/${style}/{z}/{x}/{y}.svg`
const hasRealTiles = Boolean(settings.QUENVALDE_STREET_TILES)
const sampleAttribution = 'Sample map of an invented town'

/** Templates of 256-pixel map tiles, with {z}, {x} and {y}, and optionally {s} for the subdomains a, b and c. */
export const mapTiles = {
  street: setting('QUENVALDE_STREET_TILES', sampleTiles('street')),
  streetAttribution: setting(
    'QUENVALDE_STREET_TILES_ATTRIBUTION',
    hasRealTiles ? '© OpenStreetMap contributors' : sampleAttribution,
  ),
  satellite: setting('QUENVALDE_SATELLITE_TILES', sampleTiles('satellite')),
  dark: setting('QUENVALDE_DARK_TILES', sampleTiles('dark')),
  /** Of the satellite and the dark style, which come from one service. Without a token both show the street tiles. */
  styledToken: setting('QUENVALDE_STYLED_TILES_TOKEN', hasRealTiles ? '' : 'sample'),
  styledAttribution: setting('QUENVALDE_STYLED_TILES_ATTRIBUTION', sampleAttribution),
}

/** What the codes printed for the exhibits begin with, before their number. Empty: no code counts as a printed one. */
export const scanPrefix: string = settings.QUENVALDE_SCAN_PREFIX ?? 'https://quenvalde.example/exhibit/'

/** The password of the shared guest account. */
export const guestPassword = setting('QUENVALDE_GUEST_PASSWORD', '12345')

/** The app's number in Apple's store. Android finds the app's page by the package name. */
export const appStoreId = setting('QUENVALDE_APP_STORE_ID', '000000000')

/** Where visitors find the product, and whom they write to. */
export const product = {
  site: setting('QUENVALDE_PRODUCT_SITE', 'https://quenvalde.example/'),
  contactPage: setting('QUENVALDE_CONTACT_PAGE', 'https://quenvalde.example/contact'),
  contactEmail: setting('QUENVALDE_CONTACT_EMAIL', 'info@quenvalde.example'),
  dataProtectionEmail: setting('QUENVALDE_DATA_PROTECTION_EMAIL', 'privacy@quenvalde.example'),
}

/** Who offers the product, as the about page and the legal texts name it. */
export const maker = {
  legalName: setting('QUENVALDE_MAKER_NAME', 'Halvesto P.C.'),
  site: setting('QUENVALDE_MAKER_SITE', 'https://halvesto.example/'),
  address: setting('QUENVALDE_MAKER_ADDRESS', '7 Anemomylon Street, 546 00 Thessaloniki, Greece'),
  taxNumber: setting('QUENVALDE_MAKER_TAX_NUMBER', 'EL 000000000'),
  telephone: setting('QUENVALDE_MAKER_TELEPHONE', '+30 2310 000 000'),
  fax: setting('QUENVALDE_MAKER_FAX', '+30 2310 000 001'),
  /** Whose courts decide disputes. */
  seat: setting('QUENVALDE_MAKER_SEAT', 'Thessaloniki, Greece'),
}

/** The site of the public programme that helped to pay for the product. */
export const fundedProjectSite = setting('QUENVALDE_FUNDED_PROJECT_SITE', 'https://velta.example/quenvalde')

export const privacyPolicyDate = setting('QUENVALDE_PRIVACY_POLICY_DATE', '1 December 2026')

/** The museum that can be looked at as a 3D model, by its id, and where the model is. */
export const museumModel = {
  museumId: setting('QUENVALDE_MUSEUM_MODEL_ID', '54'),
  site: setting('QUENVALDE_MUSEUM_MODEL_SITE', 'https://models.example/museum'),
}

/** The site that shows 3D models of exhibits, and the paths of the models by their exhibits' ids. */
const exhibitModels = {
  site: setting('QUENVALDE_EXHIBIT_MODELS_SITE', 'https://models.example'),
  paths: new Map([
    ['70', '/1YikM'],
    ['43', '/ovbad/shadeless'],
    ['65', '/LBeur'],
    ['74', '/Qs855'],
    ['161', '/6U4NG'],
  ]),
}

/** Null for an exhibit that has no 3D model. */
export function exhibitModelLink(exhibitId: string): string | null {
  const path = exhibitModels.paths.get(exhibitId)
  return path ? exhibitModels.site + path : null
}
