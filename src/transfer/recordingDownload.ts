import { Constants } from '../constants'
import { segments } from './request'
import type { Download } from './saveFile'

/** How a recording comes to the device. */
export const recordingDownload = (name: string): Download => ({
  name,
  from: Constants.getAudioPath + segments(name),
  isPicture: false,
})
