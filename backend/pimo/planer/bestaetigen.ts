import { ALTER_BIS } from '../../../src/experiences/grenzen'
import type { Entwurfkarte, Planergebnis } from '../../../src/pimo/planen/typen'
import { MINDESTALTER, PERSONEN_MAX, TREFFPUNKT_MAX } from '../../../src/shell/grenzen'
import { Abweisung } from '../../Abweisung'
import { nameVon } from '../../chats/wer'
import { fragen } from '../../experiences/einladen/einladen'
import { LEER } from '../../experiences/leer'
import { planLesen } from '../../experiences/planen/lesen'
import { ungefaehr } from '../../experiences/planen/ungefaehr'
import { verbunden } from '../../friends/verbundene'
import { neueId } from '../../kennung'
import { text, wahr, zahl } from '../../lesen'
import { anfragen } from '../../partner/anfragen'
import { betriebVon, buchen } from '../../partner/buchen'
import { ortstag, wanduhr } from '../../partner/ortszeit'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { ARTEN } from './arten'
import { geschrieben } from './geschrieben'
import type { Plan } from './typen'
import { vorhabenVon } from './vorhaben'

const DAUER_MS = 2 * 3600_000
/** Dates end soon after. */
const SPAETESTENS = 8e15

export type Bestaetigt = Omit<Entwurfkarte, 'art' | 'raum_text' | 'hinweise'> & {
  plan_id: string
  bestaetigt: boolean
  treffpunkt_name: string
  oeffentlicher_ort: boolean
}

type Felder = Partial<Record<keyof Bestaetigt, unknown>>

/** Makes a confirmed plan true: whatever can fail comes before anything is changed. */
export function wahrMachen(zustand: Zustand, ich: string, plan: Plan, felder: Felder): Planergebnis {
  const gewuenscht = planLesen({
    titel: felder.titel,
    start: felder.start,
    ende: new Date(Math.min(SPAETESTENS, Date.parse(text(felder.start)) + DAUER_MS) || 0).toISOString(),
    ...{ art: 'treffen', teilnahme: 'sofort', alter_von: MINDESTALTER, alter_bis: ALTER_BIS, plaetze: 1 },
  })
  const freunde = freundeLesen(zustand, ich, felder.freunde)
  // Everybody has a seat, whatever number was left standing.
  const personen = Math.max(zahl(felder.personen), freunde.length + 1)
  if (!Number.isInteger(personen) || personen > PERSONEN_MAX) throw unlesbar()
  const wo = treffpunkt(zustand, ich, felder)
  const { vorgang, ...ergebnis } = reservieren(zustand, ich, felder, { start: gewuenscht.start, personen })
  // What was booked begins when it was booked for.
  const { start = gewuenscht.start } = ergebnis
  const { titel } = gewuenscht

  const id = neueId()
  const { art } = vorhabenVon(zustand, ich, plan)
  zustand.experiences.erlebnisse[id] = {
    ...structuredClone(LEER),
    ...{ titel, start, ende: start + DAUER_MS, gastgeber: ich, seit: jetzt(), plaetze: personen },
    ...wo,
    raum: art ? ARTEN[art].raum : 'freundschaft',
    nurGeladene: true,
  }
  if (vorgang) vorgang.erlebnis = id
  const eines = zustand.experiences.erlebnisse[id]
  for (const wer of freunde) fragen(zustand, ich, wer, id, eines)
  return {
    text: [
      t('planer.ok', '{titel}, {wann}: steht.', { titel, wann: geschrieben.zeit(start, plan.zone) }),
      freunde.length > 0 &&
        t('planer.ok_freunde', 'Eingeladen: {namen}.', {
          namen: freunde.map((wer) => nameVon(zustand, wer)).join(', '),
        }),
      ergebnis.text,
    ]
      .filter(Boolean)
      .join(' '),
    erlebnis: { id },
    ...(ergebnis.buchen_url && { buchen_url: ergebnis.buchen_url }),
  }
}

const unlesbar = () => new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))

function freundeLesen(zustand: Zustand, ich: string, wert: unknown): string[] {
  if (!Array.isArray(wert)) throw unlesbar()
  const gewaehlt = [...new Set(wert.map(text))]
  if (gewaehlt.every((wer) => verbunden(zustand, ich, wer))) return gewaehlt
  throw new Abweisung(409, t('abw.kein_freund', 'Einladen kannst du hier nur Freunde und Matches.'))
}

function treffpunkt(zustand: Zustand, ich: string, { weg, partner_id, ...felder }: Felder) {
  if (weg !== 'ohne') {
    const id = text(partner_id)
    const { name, punkt } = betriebVon(zustand, id)
    return { treffpunkt: name, treffpunktBetrieb: id, punkt: [...punkt] as [number, number], genau: true }
  }
  const name = text(felder.treffpunkt_name).trim().slice(0, TREFFPUNKT_MAX)
  if (name.length < 3) throw new Abweisung(400, t('abw.treffpunkt', 'Sag den Leuten, wo ihr euch trefft.'))
  if (!wahr(felder.oeffentlicher_ort)) {
    throw new Abweisung(400, t('abw.oeffentlich', 'Trefft euch an einem öffentlichen Ort.'))
  }
  return { treffpunkt: name, ...ungefaehr(zustand, ich, name) }
}

/** Books, asks, or leads to where the business takes bookings by itself. */
function reservieren(
  zustand: Zustand,
  ich: string,
  { weg, partner_id, slot_id }: Felder,
  { start, personen }: { start: number; personen: number },
): { vorgang?: { erlebnis?: string }; start?: number; text?: string; buchen_url?: string } {
  if (weg === 'ohne') return {}
  const id = text(partner_id)
  const { name: betrieb, zone, buchen_url } = betriebVon(zustand, id)
  const wunsch = { personen, nachricht: '' }
  const slot = text(slot_id)
  if (slot) {
    const vorgang = zustand.partner.buchungen[buchen(zustand, ich, id, slot, wunsch)]
    return {
      ...{ vorgang, start: vorgang?.start },
      text: t('planer.ok_gebucht', 'Gebucht bei {betrieb}, die Bestätigung folgt.', { betrieb }),
    }
  }
  if (weg === 'link' && buchen_url) {
    return {
      text: t('planer.ok_link', 'Den Platz buchst du bei {betrieb} selbst.', { betrieb }),
      buchen_url: `/partner/${id}/buchen`,
    }
  }
  const anfrage = anfragen(zustand, ich, id, {
    ...wunsch,
    datum: ortstag(start, zone),
    zeit: wanduhr(start, zone).slice(11, 16),
  })
  return {
    vorgang: zustand.partner.anfragen[anfrage],
    text: t('planer.ok_gefragt', 'Ich habe bei {betrieb} angefragt, die Antwort folgt.', { betrieb }),
  }
}
