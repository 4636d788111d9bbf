import { verzeichnis } from '../lager/verzeichnis'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { anfrageVerfaellt, stehtAus } from './anfragen'
import { fuerMitgliedAufgeben } from './aufgeben'
import { buchungVerfaellt } from './buchen'
import type { Anfrage, Buchung } from './typen'

const mitgliederJe = verzeichnis<Mitglied>(({ konto }) => (konto.deletion_at ? 'geht' : undefined))
const buchungenMit = verzeichnis<Buchung>(({ status }) => status)
const anfragenMit = verzeichnis<Anfrage>(({ status }) => status)

export function partnerFaellig(zustand: Zustand): void {
  for (const [id] of mitgliederJe(zustand.mitglieder, 'geht')) fuerMitgliedAufgeben(zustand, id)
  const { buchungen, anfragen } = zustand.partner
  for (const [id, { start, erschienen }] of buchungenMit(buchungen, 'offen')) {
    const eine = !erschienen && start <= jetzt() && buchungen[id]
    if (eine) buchungVerfaellt(zustand, eine)
  }
  for (const [id, gelesen] of anfragenMit(anfragen, 'offen')) {
    const eine = !stehtAus(zustand, gelesen) && anfragen[id]
    if (eine) anfrageVerfaellt(zustand, eine)
  }
}
