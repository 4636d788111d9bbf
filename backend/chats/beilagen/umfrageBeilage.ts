import type { UmfrageBeilage } from '../../../src/chats/beilage/typen'
import { ANTWORT_MAX, ANTWORTEN_MAX, FRAGE_MAX, UMFRAGE_STUNDEN } from '../../../src/chats/grenzen'
import { eintrag } from '../../../src/shell/eintrag'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { neueId } from '../../kennung'
import type { NurLesbar } from '../../lager/beobachten'
import { fristen } from '../../lager/fristen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Umfrage } from '../typen'
import { beilageGeaendert } from './beilageGeaendert'
import type { Beilagenart } from './beilagen'

const STUNDE_MS = 3600_000

export const umfrageBeilage: Beilagenart<UmfrageBeilage> = {
  lesen(c, chat, gesendet) {
    const gelesen = umfrageLesen(gesendet, UMFRAGE_STUNDEN)
    const id = neueId()
    c.get('zustand').chats.umfragen[id] = {
      ...gelesen,
      chat: chat.id,
      von: c.get('ich').id,
      stimmen: {},
    }
    return { art: 'umfrage', id }
  },
  fuer: (zustand, ich, { id }) => umfrageFuer(zustand, ich.id, id),
  worte: () => `📊 ${t('cb.umfrage', 'Umfrage')}`,
  loeschen({ chats }, { id }) {
    delete chats.umfragen[id]
  },
}

/** What somebody would like to know, and for how long they ask. */
export function umfrageLesen(
  gesendet: { frage?: unknown; antworten?: unknown; dauer_stunden?: unknown },
  dauern: readonly number[],
): Pick<Umfrage, 'frage' | 'antworten' | 'endet'> {
  const frage = text(gesendet.frage).trim().slice(0, FRAGE_MAX)
  const antworten = (Array.isArray(gesendet.antworten) ? gesendet.antworten : [])
    .map((eine) => text(eine).trim().slice(0, ANTWORT_MAX))
    .filter(Boolean)
  if (!frage) throw new Abweisung(400, t('abw.umfrage_frage', 'Schreib zuerst deine Frage.'))
  if (antworten.length < 2 || antworten.length > ANTWORTEN_MAX) {
    throw new Abweisung(400, t('abw.umfrage_antworten', 'Eine Umfrage braucht mindestens zwei Antworten.'))
  }
  const stunden = dauern.find((eine) => eine === gesendet.dauer_stunden)
  if (!stunden) throw new Abweisung(400, t('abw.umfrage_dauer', 'So lange kann eine Umfrage nicht laufen.'))
  return { frage, antworten, endet: jetzt() + stunden * STUNDE_MS }
}

/** Only its author sees the result before the end: nobody shall vote as the others did. */
export function umfrageFuer({ chats }: Zustand, ich: string, id: string): UmfrageBeilage {
  const umfrage = eintrag(chats.umfragen, id)
  if (!umfrage) return { art: 'umfrage', id, weg: true }
  const { ergebnis, ...stand } = umfrageStand(id, umfrage, ich, umfrage.von === ich)
  return { art: 'umfrage', ...stand, ...(stand.ergebnis_sichtbar && { ergebnis }) }
}

/** A poll as this member may know it; `vorher` shows them the result before the end. */
export function umfrageStand(id: string, umfrage: NurLesbar<Umfrage>, ich: string, vorher = false) {
  const { frage, antworten, endet } = umfrage
  const offen = endet > jetzt()
  const alle = Object.values(umfrage.stimmen)
  const stimmen = antworten.map((_, i) => alle.filter((eine) => eine === i).length)
  const ergebnis_sichtbar = !offen || vorher
  return {
    id,
    frage,
    antworten: antworten.map((eine, i) => ({ id: String(i), text: eine })),
    ergebnis_sichtbar,
    ergebnis: (ergebnis_sichtbar ? stimmen : []).map((n, i) => ({
      id: String(i),
      stimmen: n,
      anteil: Math.round((100 * n) / (alle.length || 1)),
      platz: 1 + stimmen.filter((andere) => andere > n).length,
    })),
    meine_stimme: String(umfrage.stimmen[ich] ?? ''),
    status: offen ? 'offen' : 'beendet',
    stimmen_gesamt: alle.length,
    endet_at: serverZeit(endet),
  }
}

/** A vote is final, and counts while the poll runs. */
export function abstimmen(umfrage: Umfrage, ich: string, antwort: unknown): void {
  const wahl = umfrage.antworten.findIndex((_, i) => String(i) === antwort)
  if (wahl < 0) throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  if (umfrage.endet <= jetzt()) {
    throw new Abweisung(409, t('abw.umfrage_vorbei', 'Diese Umfrage ist schon beendet.'))
  }
  // A second try finds the first vote.
  if (umfrage.stimmen[ich] === wahl) return
  if (umfrage.stimmen[ich] !== undefined) {
    throw new Abweisung(409, t('abw.umfrage_gestimmt', 'Du hast schon abgestimmt.'))
  }
  umfrage.stimmen[ich] = wahl
}

const beendete = fristen<Umfrage>(({ endet, gezeigt }) => (gezeigt ? undefined : endet))

/** Those whose time is up show their result in every open chat. */
export function umfragenBeenden(zustand: Zustand): void {
  const { umfragen } = zustand.chats
  for (const [id, { chat }] of beendete(umfragen)) {
    const umfrage = umfragen[id]
    if (!umfrage) continue
    umfrage.gezeigt = true
    beilageGeaendert(zustand, chat, id)
  }
}
