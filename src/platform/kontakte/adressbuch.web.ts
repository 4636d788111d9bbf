import { dateiWaehlen } from '../datei/dateiWaehlen.web'
import { pausen } from '../pausen'
import { type Eintrag, vcardLesen } from './vcard'

export const AUS_DATEI = true

/** A browser knows nobody, but phones and mail services write their address book into a file. */
export async function adressbuchLesen(): Promise<Eintrag[] | null | undefined> {
  const datei = await dateiWaehlen(['vcf', 'vcard'])
  if (!datei) return undefined
  const text = await (await fetch(datei.uri)).text()
  URL.revokeObjectURL(datei.uri)
  const leute: Eintrag[] = []
  const pause = pausen()
  for (const wer of vcardLesen(text)) {
    leute.push(wer)
    await pause()
  }
  return leute
}
