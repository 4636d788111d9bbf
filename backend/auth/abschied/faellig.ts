import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import { entfernen } from '../../lager/wessen'
import type { Mitglied } from '../../mitglied'
import { getrennt } from '../../trennung'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

export function faelligeLoeschen(zustand: Zustand, dateien: Dateien): void {
  const nun = serverZeit(jetzt())
  for (const { id, konto } of Object.values(nurLesen(zustand.mitglieder))) {
    if (konto.deletion_at && konto.deletion_at <= nun) loeschen(zustand, dateien, id)
  }
}

/** The account is gone, and all that is left of it: others keep what they have said themselves. */
function loeschen(zustand: Zustand, dateien: Dateien, wer: string): void {
  if (!zustand.mitglieder[wer]) return
  for (const [id, { von }] of Object.entries(nurLesen(zustand.konten.firmen))) {
    // Nobody could get into it any more.
    if (von === wer && !erreichbar(zustand.mitglieder[id])) loeschen(zustand, dateien, id)
  }
  getrennt(zustand, 'geloescht', { wer }, () => entfernen({ zustand, dateien }, wer))
}

const erreichbar = (konto?: Mitglied): boolean => Boolean(konto?.konto.email || konto?.nummer)
