import { adressbuchLesen } from '@/platform/kontakte/adressbuch'
import { pausen } from '@/platform/pausen'
import { istHandy } from '@/shell/schreibweise/telefonInfo'
import { e164 } from './e164'

/** A mobile number of the phone book. */
export interface Handykontakt {
  name: string
  /** In E.164 form. */
  nummer: string
}

/** Each mobile number once, under the first name it has; null when the member doesn't let us look. */
export async function kontakteLesen(land?: string): Promise<Handykontakt[] | null | undefined> {
  const leute = await adressbuchLesen()
  if (!leute) return leute
  const namen = new Map<string, string>()
  const pause = pausen()
  for (const { name, nummern } of leute) {
    for (const nummer of nummern.flatMap((geschrieben) => e164(geschrieben, land) ?? [])) {
      if (!namen.has(nummer) && istHandy(nummer)) namen.set(nummer, name || nummer)
    }
    await pause()
  }
  return [...namen].map(([nummer, name]) => ({ nummer, name }))
}
