import type { PermissionState } from './platform'

/** Whether the app may read the position. A visitor who has allowed only a rough one has given it "limited". */
export const allowsLocation = (permission?: PermissionState) =>
  permission === 'granted' || permission === 'limited'
