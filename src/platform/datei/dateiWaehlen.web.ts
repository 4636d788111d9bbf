import type { GewaehlteDatei } from './dateiWaehlen'

export const DATEIEN_WAEHLBAR = true

/** Only right after a tap: else the browser opens no choice. */
export const dateiWaehlen = (endungen: readonly string[]): Promise<GewaehlteDatei | undefined> =>
  new Promise((fertig) => {
    const feld = document.createElement('input')
    feld.type = 'file'
    feld.accept = endungen.map((endung) => `.${endung}`).join()
    feld.oncancel = () => fertig(undefined)
    feld.onchange = () => {
      const datei = feld.files?.[0]
      if (!datei) return fertig(undefined)
      const { name, type: typ, size: groesse } = datei
      fertig({ uri: URL.createObjectURL(datei), name, typ, groesse })
    }
    feld.click()
  })
