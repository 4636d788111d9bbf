import type { PartnerPipeline } from '../../../src/promoter/gewinnen/typen'
import type { Betriebsstufe } from '../../../src/texts/kennungen/betriebe'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import { text } from '../../lesen'
import { gewonnene } from '../../partner/portal/bewerbung'
import { tagUm } from '../../tage'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'

/** As long as the business itself knows nothing of it. */
export const NUR_GEMERKT = ['angesprochen', 'interessiert', 'abgesagt'] as const satisfies Betriebsstufe[]

/** A business that a promoter is after, as they have noted it for themselves. */
export interface Kontakt {
  von: string
  name: string
  ort: string
  stufe: (typeof NUR_GEMERKT)[number]
  /** The day of the reminder, "2027-03-05"; empty without one. */
  erinnern: string
}

const KONTAKTE_MAX = 500

const vonPromoter = verzeichnis<Kontakt>(({ von }) => von)

export const kontakteVon = ({ promoter }: Zustand, wer: string) => vonPromoter(promoter.kontakte, wer)

export const faellig = ({ stufe, erinnern }: NurLesbar<Kontakt>): boolean =>
  stufe !== 'abgesagt' && erinnern !== '' && erinnern <= tagUm()

export function pipeline(zustand: Zustand, wer: string): PartnerPipeline {
  const kontakte = kontakteVon(zustand, wer).map(([, kontakt]) => kontakt)
  const gemeldete = gewonnene(zustand.partnerportal.bewerbungen, wer).map(([, eine]) => eine)
  return {
    eintraege: [...gemeldete, ...kontakte].map(({ stufe }) => ({
      stufe,
      wartet_bestaetigung: stufe === 'angemeldet',
    })),
    faellig: kontakte.filter(faellig).length,
  }
}

/** Notes a business, or how it stands by now. */
export function merken(c: Ruf, angaben: Record<string, unknown>): void {
  const [zustand, von] = [c.get('zustand'), c.get('ich').id]
  const { kontakte } = zustand.promoter
  const kurz = (wert: unknown) => text(wert).trim().slice(0, 80)
  const [name, ort] = [kurz(angaben.name), kurz(angaben.ort)]
  const stufe = NUR_GEMERKT.find((eine) => eine === angaben.stufe)
  const erinnern = text(angaben.erinnern)
  if (!name) throw new Abweisung(400, t('abw.betrieb_name', 'Wie heisst der Betrieb?'))
  if (!stufe || !/^(\d{4}-\d\d-\d\d)?$/.test(erinnern)) {
    throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  }
  const meine = kontakteVon(zustand, von)
  // A new one may have been sent twice.
  const schon = meine.find(([, kontakt]) => kontakt.name === name && kontakt.ort === ort)
  const id = text(angaben.id) || schon?.[0]
  if (id) eigener(zustand, von, id)
  else if (meine.length >= KONTAKTE_MAX) {
    throw new Abweisung(409, t('abw.kontakte_voll', 'Deine Liste ist voll. Lösche zuerst, was erledigt ist.'))
  }
  bremsen(c, 'betrieb-merken', 300)
  kontakte[id || neueId()] = { von, name, ort, stufe, erinnern }
}

export function vergessen(c: Ruf, id: unknown): void {
  const zustand = c.get('zustand')
  eigener(zustand, c.get('ich').id, text(id))
  delete zustand.promoter.kontakte[text(id)]
}

function eigener({ promoter }: Zustand, wer: string, id: string): void {
  if (finden(nurLesen(promoter.kontakte), id).von === wer) return
  throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
}
