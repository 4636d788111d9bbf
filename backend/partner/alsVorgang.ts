import type { PartnerAnfrage, PartnerBuchung } from '../../src/partner/typen'
import { ohneNamen } from '../experiences/teilnehmen'
import type { NurLesbar } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { kannAnnehmen, kannZurueckziehen } from './anfragen'
import { kannStornieren } from './buchen'
import type { Anfrage, Buchung } from './typen'
import { dabeiBei } from './zugehoerig'

function gemeinsames(
  zustand: Zustand,
  ich: string,
  { von, betrieb, personen, erlebnis, antwort }: NurLesbar<Buchung | Anfrage>,
) {
  const eines = dabeiBei(zustand, ich, erlebnis)
  // A business answers by name, which whoever asked may keep from the others.
  const zuLesen = von === ich || (eines && (eines.gastgeber === ich || !ohneNamen(eines, von)))
  return {
    partner_id: betrieb,
    partner: zustand.partner.betriebe[betrieb]?.name ?? '',
    personen,
    eigene: von === ich,
    ...(eines && { erlebnis_id: erlebnis }),
    ...(antwort && zuLesen && { antwort }),
  }
}

export function alsBuchung(
  zustand: Zustand,
  ich: string,
  id: string,
  eine: NurLesbar<Buchung>,
): PartnerBuchung {
  const { start_lokal, status, erschienen } = eine
  const kann_stornieren = kannStornieren(eine, ich)
  return { id, ...gemeinsames(zustand, ich, eine), start_lokal, status, erschienen, kann_stornieren }
}

export function alsAnfrage(
  zustand: Zustand,
  ich: string,
  id: string,
  eine: NurLesbar<Anfrage>,
): PartnerAnfrage {
  const { datum, zeit, status, leistung, vorschlag } = eine
  return {
    id,
    ...gemeinsames(zustand, ich, eine),
    ...(leistung && { leistung }),
    datum,
    zeit,
    status,
    ...(vorschlag && { vorschlag_datum: vorschlag.datum, vorschlag_zeit: vorschlag.zeit }),
    kann_vorschlag_annehmen: kannAnnehmen(zustand, eine, ich),
    kann_zurueckziehen: kannZurueckziehen(zustand, eine, ich),
  }
}
