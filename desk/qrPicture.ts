import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer'
import wasmUrl from 'zxing-wasm/writer/zxing_writer.wasm?url'

prepareZXingModule({ overrides: { locateFile: () => wasmUrl } })

/** The address of a picture of this text's QR code. */
export async function qrPicture(text: string) {
  const { svg, error } = await writeBarcode(text, { format: 'QRCode', scale: 8 })
  if (error) throw new Error(error)
  return `data:image/svg+xml,${encodeURIComponent(svg)}`
}
