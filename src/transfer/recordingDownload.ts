import { Constants } from '../constants'
import type { Download } from './downloads'
import { segments } from './request'

/** How a recording comes to the device. */
export const recordingDownload = (name: string): Download => ({
  name,
  from: Constants.getAudioPath + segments(name),
  isPicture: false,
})
