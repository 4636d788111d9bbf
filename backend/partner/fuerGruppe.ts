import type { Erlebnis } from '../../src/experiences/typen'
import { eintrag } from '../../src/shell/eintrag'
import { istDort, laeuft } from '../experiences/sichtbar'
import type { Eines } from '../experiences/typen'
import { funktionAn } from '../shell/funktionenAn'
import type { Zustand } from '../zustand'
import { alsAnfrage, alsBuchung } from './alsVorgang'
import { hatKalender } from './slots'
import { gruppenanfragen, gruppenbuchungen } from './zugehoerig'

/** What those who take part have reserved together, whoever of them did it, and where they still can. */
export function reservierungFuer(
  zustand: Zustand,
  ich: string,
  id: string,
  eines: Eines,
): Pick<Erlebnis, 'reservieren' | 'buchungen' | 'anfragen'> {
  if (!istDort(zustand, ich, eines) || !funktionAn('partner', zustand.mitglieder[ich])) return {}
  const { buchungen, anfragen } = zustand.partner
  // They read it on the experience's own page.
  const hier = { erlebnis_id: undefined }
  return {
    buchungen: gruppenbuchungen(buchungen, id).map(([nr, eine]) => ({
      ...alsBuchung(zustand, ich, nr, eine),
      ...hier,
    })),
    anfragen: gruppenanfragen(anfragen, id).map(([nr, eine]) => ({
      ...alsAnfrage(zustand, ich, nr, eine),
      ...hier,
    })),
    reservieren: laeuft(eines) ? betriebeAmWeg(zustand, eines) : [],
  }
}

/** Where they meet, then where they stop. */
function betriebeAmWeg(zustand: Zustand, eines: Eines): NonNullable<Erlebnis['reservieren']> {
  const { treffpunktBetrieb, betrieb, zwischenhalte = [] } = eines
  const orte = [treffpunktBetrieb ?? betrieb, ...zwischenhalte.map(({ partner_id }) => partner_id)]
  return [...new Set(orte)].flatMap((partner_id) => {
    const partner = eintrag(zustand.partner.betriebe, partner_id ?? undefined)
    if (!partner || !partner_id) return []
    const { name, buchen_url: buchungslink } = partner
    return [{ partner_id, name, kalender: hatKalender(partner), buchungslink, anfrage: true }]
  })
}
