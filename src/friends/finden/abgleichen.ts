import { pausen } from '@/platform/pausen'
import { api } from '@/shell/daten/api'
import { sha256 } from '@/shell/konto/sha256'
import { t } from '@/shell/texte'
import type { Kontaktabgleich, Kontaktschluessel, Kontakttreffer } from '../typen'
import type { Handykontakt } from './kontakteLesen'

export interface Treffer extends Kontakttreffer {
  /** What the phone book calls them. */
  kontakt: string
}

export const kontaktHash = (schluessel: string, nummer: string): string =>
  [...sha256(`${schluessel}|${nummer}`)].map((wort) => wort.toString(16).padStart(8, '0')).join('')

/** Who of them is a member. Only hashes leave the device. Nothing comes of it once `gilt` says so. */
export async function abgleichen(kontakte: readonly Handykontakt[], gilt: () => boolean = () => true) {
  const { id, schluessel, max } = await api<Kontaktschluessel>('/me/kontakte/schluessel')
  if (!Number.isInteger(max) || max < 1) {
    throw new Error(t('kf.grenze', 'Ungültige Kontaktgrenze vom Server.'))
  }
  const wer = new Map<string, Handykontakt>()
  const treffer: Treffer[] = []
  const pause = pausen()
  for (let von = 0; von < kontakte.length && gilt(); von += max) {
    const hashes: string[] = []
    for (const kontakt of kontakte.slice(von, von + max)) {
      const hash = kontaktHash(schluessel, kontakt.nummer)
      wer.set(hash, kontakt)
      hashes.push(hash)
      await pause()
    }
    const antwort = await api<Kontaktabgleich>('/me/kontakte/abgleich', 'POST', {
      schluessel_id: id,
      hashes,
    })
    for (const einer of antwort.treffer ?? []) {
      treffer.push({ ...einer, kontakt: wer.get(einer.hash)?.name ?? '' })
    }
  }
  if (!gilt()) return undefined
  for (const { hash } of treffer) wer.delete(hash)
  return { treffer, andere: [...wer.values()] }
}
