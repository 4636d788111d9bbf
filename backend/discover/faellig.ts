import { machtPause } from '../friends/zeigen'
import { nurLesen } from '../lager/beobachten'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { jemandOffen } from './kandidaten'
import { auswahlTag } from './takt'

/** Tells those who had picks the day before that new ones are there. */
export function faellig(zustand: Zustand): void {
  const { discover } = zustand
  const tag = auswahlTag()
  if (discover.gemeldet === tag) return
  const vorher = discover.gemeldet
  discover.gemeldet = tag
  for (const [wer, { auswahl }] of Object.entries(nurLesen(discover.decks))) {
    const mitglied = nurLesen(zustand.mitglieder)[wer]
    if (!vorher || auswahl.tag !== vorher || !mitglied || machtPause(mitglied)) continue
    if (!jemandOffen(zustand, wer)) continue
    mitteilen(zustand, wer, { art: 'tagesauswahl' }, () =>
      t('push.neue_vorschlaege', 'Deine neuen Vorschläge sind da.'),
    )
  }
}
