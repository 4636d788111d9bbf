import { nurLesen } from '../../lager/beobachten'
import { fristen } from '../../lager/fristen'
import type { Dateien } from '../../lager/lager'
import { entfernen } from '../../lager/wessen'
import type { Mitglied } from '../../mitglied'
import { getrennt } from '../../trennung'
import type { Zustand } from '../../zustand'

const zuLoeschende = fristen<Mitglied>(({ konto: { deletion_at } }) =>
  deletion_at ? Date.parse(`${deletion_at}Z`) : undefined,
)

export function faelligeLoeschen(zustand: Zustand, dateien: Dateien): void {
  for (const [id] of zuLoeschende(zustand.mitglieder)) loeschen(zustand, dateien, id)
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
