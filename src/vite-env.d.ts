/// <reference types="vite/client" />

interface ImportMetaEnv {
  /** The app's version, from package.json. */
  readonly QUENVALDE_VERSION: string
  readonly QUENVALDE_API_URL?: string
  readonly QUENVALDE_GUEST_PASSWORD?: string
}
