import { ANLASS_TEXT_MAX, FRIST_STUNDEN, ORTE_MAX, TERMINE_MAX } from '../../../src/rooms/grenzen'
import { type NeuerAnlass, TERMINANTWORTEN } from '../../../src/rooms/raum/planen/typen'
import { PLAETZE_MAX, TITEL_MAX, TITEL_MIN } from '../../../src/shell/grenzen'
import { Abweisung } from '../../Abweisung'
import { TAG } from '../../bremsen'
import type { Chat } from '../../chats/typen'
import { stelleLesen } from '../../experiences/planen/lesen'
import { text, wahr, zahl } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { rundeVon } from '../runden/runde'
import type { Anlass, Stimme } from './typen'

const STUNDE = 3600_000
const VORAUS_MAX = 366 * TAG

type Felder = Partial<Record<keyof NeuerAnlass, unknown>>

const unlesbar = () => new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))

const liste = (wert: unknown): unknown[] => (Array.isArray(wert) ? wert : [])

/** What a member proposes to their room. */
export function anlassLesen(
  zustand: Zustand,
  chat: Chat,
  ich: string,
  felder: Felder,
): Omit<Anlass, 'chat' | 'von' | 'seit' | 'stimmen'> {
  const titel = text(felder.titel).trim().slice(0, TITEL_MAX)
  if (titel.length < TITEL_MIN) throw new Abweisung(400, t('abw.titel', 'Gib dem Event einen Titel.'))
  const termine = termineLesen(felder.termine)
  const orte = orteLesen(zustand, felder.orte)
  // Strangers meet in an open room.
  const fremde = rundeVon(zustand, chat).art === 'offen'
  if (fremde && !wahr(felder.oeffentlicher_ort) && orte.some(({ betrieb }) => !betrieb)) {
    throw new Abweisung(400, t('abw.oeffentlich', 'Trefft euch an einem öffentlichen Ort.'))
  }
  const stunden = FRIST_STUNDEN.find((eine) => eine === felder.frist_stunden)
  const [mindestens, plaetze] = [zahl(felder.mindestens), zahl(felder.plaetze)]
  const ganze = [mindestens, plaetze].every((n) => Number.isInteger(n) && n >= 0 && n <= 999)
  if (!stunden || !ganze) throw unlesbar()
  return {
    ...{ titel, termine, orte, mindestens },
    text: text(felder.text).trim().slice(0, ANLASS_TEXT_MAX),
    plaetze: Math.min(plaetze, PLAETZE_MAX),
    // Nobody votes about evenings that are over.
    frist: Math.min(jetzt() + stunden * STUNDE, Math.max(...termine)),
    ...(!wahr(felder.alle_im_raum) && { geladen: geladenLesen(chat, ich, felder.einladen) }),
  }
}

function termineLesen(wert: unknown): number[] {
  const termine = [...new Set(liste(wert).map((einer) => Date.parse(text(Object(einer).start))))]
  if (termine.length < 2 || termine.length > TERMINE_MAX) {
    throw new Abweisung(400, t('abw.anlass_termine', 'Schlag zwei bis fünf verschiedene Termine vor.'))
  }
  if (!termine.every((start) => start > jetzt() && start < jetzt() + VORAUS_MAX)) {
    throw new Abweisung(400, t('abw.termin_vorbei', 'Wähle einen Tag und eine Zeit, die noch kommen.'))
  }
  return termine
}

function orteLesen(zustand: Zustand, wert: unknown): Anlass['orte'] {
  const orte = liste(wert).map((ort) => {
    const { name, partner_id } = Object(ort)
    const { name: gelesen, betrieb } = stelleLesen(zustand, { name, partner_id })
    return { name: gelesen, ...(betrieb && { betrieb }) }
  })
  if (orte.length > ORTE_MAX) throw unlesbar()
  if (orte.length) return orte
  throw new Abweisung(400, t('abw.treffpunkt', 'Sag den Leuten, wo ihr euch trefft.'))
}

function geladenLesen({ leute }: Chat, ich: string, wert: unknown): Record<string, true> {
  const geladen = liste(wert)
    .map(text)
    .filter((wer) => wer !== ich && leute.includes(wer))
  if (geladen.length) return Object.fromEntries(geladen.map((wer) => [wer, true]))
  throw new Abweisung(400, t('abw.anlass_leute', 'Wähle aus, wen du einlädst.'))
}

/** The place in a list that an id from outside names. */
export function stelleIn(alle: readonly unknown[], id: unknown): number {
  const stelle = alle.findIndex((_, i) => String(i) === id)
  if (stelle < 0) throw unlesbar()
  return stelle
}

/** What a member answers to some of the dates, and where they would like to meet. */
export function stimmeLesen(anlass: Anlass, termine: unknown, ort: unknown): Stimme {
  const antworten = Object.entries(Object(termine)).map(([id, wert]) => {
    const antwort = TERMINANTWORTEN.find((eine) => eine === wert)
    if (!antwort) throw unlesbar()
    return [stelleIn(anlass.termine, id), antwort] as const
  })
  return {
    termine: Object.fromEntries(antworten),
    ...(text(ort) && { ort: stelleIn(anlass.orte, ort) }),
  }
}
