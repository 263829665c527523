import { prepareZXingModule, purgeZXingModule, type ReadResult, readBarcodes } from 'zxing-wasm/reader'
import wasmUrl from 'zxing-wasm/reader/zxing_reader.wasm?url'

/** Loads the decoder from the app's own files: by default the library asks a public server for it. */
export async function prepareQrReader() {
  try {
    await prepareZXingModule({ overrides, fireImmediately: true })
  } catch (failure) {
    // The library would answer every further try with this failure.
    purgeZXingModule()
    throw failure
  }
}

/** The library keeps its decoder for as long as it is given the same overrides. */
const overrides = { locateFile: () => wasmUrl }

let context: CanvasRenderingContext2D | undefined

interface QrCode {
  /** Exactly as it is encoded. */
  text: string
  isInViewfinder: boolean
}

/** The QR code nearest the middle of the video's current frame; undefined when there is none. */
export async function readQrCode(video: HTMLVideoElement): Promise<QrCode | undefined> {
  const { videoWidth: width, videoHeight: height } = video
  if (video.readyState < video.HAVE_CURRENT_DATA || width === 0) return
  context ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true })!
  Object.assign(context.canvas, { width, height })
  context.drawImage(video, 0, 0)
  const codes = await readBarcodes(context.getImageData(0, 0, width, height), {
    formats: ['QRCode'],
    textMode: 'Plain',
  })
  /** The distance between the middles of the code and of the frame. */
  const away = ({ position: { topLeft, bottomRight } }: ReadResult) =>
    Math.hypot(topLeft.x + bottomRight.x - width, topLeft.y + bottomRight.y - height) / 2
  const [nearest] = codes.sort((a, b) => away(a) - away(b))
  return nearest && { text: nearest.text, isInViewfinder: away(nearest) < Math.min(width, height) / 3 }
}
