// This and the next come with the camera, which reads by them: in versions of our own they might not fit together.
import leser from 'zxing-wasm/reader/zxing_reader.wasm'

/** Some browsers can't read codes. What they need for it would otherwise come from a stranger's server. */
export async function qrLeserBereiten(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return
  const { prepareZXingModule } = await import('barcode-detector/ponyfill')
  prepareZXingModule({
    overrides: {
      locateFile: (name: string, ort: string) => (name.endsWith('.wasm') ? `${leser}` : ort + name),
    },
  })
}
