/*
 * Takes a member's answer to somebody they were shown and keeps it in `discover.antworten`, first
 * under who answered, then under whom. A call is read and checked, then held against the former
 * answer, and only then stored. Two likes become one chat through `verbinden`, while a lone double
 * heart is announced by `sagen` and withdrawn by `zuruecknehmen` once it is lowered or taken back.
 * `neuMischen` clears answers in bulk.
 */
import { KURZTEXT_MAX } from '../../../src/discover/grenzen'
import type { Antwortart, Wischergebnis } from '../../../src/discover/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { annehmen } from '../../chats/anfragen/anfrage'
import { bescheidGeben } from '../../chats/bescheid'
import { chatZuZweit } from '../../chats/chat'
import { schreiben } from '../../chats/nachricht'
import { textPruefen } from '../../chats/schreiben/textPruefen'
import { gemeinter, personWeg } from '../../friends/person'
import { machtPause } from '../../friends/zeigen'
import { zueinander } from '../../friends/zueinander'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { personVergessen } from '../../mitteilungen/personVergessen'
import { beobachten } from '../../pimo/lernen/gelerntes'
import { freigegebeneFotos } from '../../profile/hauptfoto'
import { meinProfil } from '../../profile/meinProfil'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { antwortenVon, mag } from '../deck'
import { pausentext, vorschau } from '../seite'
import type { Antwort } from '../typen'
import { neueFuer } from '../zeigbar'
import { sehrUebrig } from './doppelherzen'
import { ansicht } from './zweiterBlick'

const ARTEN: readonly Antwortart[] = ['ja', 'nein', 'sehr']
const GRUENDE = ['zu_weit', 'anderes_ziel', 'spricht_mich_nicht_an']

/** Whoever takes double hearts back gets them again, yet each has rung at somebody's. */
const DOPPELHERZEN_MAX = 12

/** What members answer to those whom they are shown. */
export const wischen = modul()

wischen.post('/me/wischen', async (c) => {
  const gesagt = await koerper<{
    user_id: string
    art: string
    nachricht: string
    grund: string
    bezug: string
  }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const wer = gemeinter(c, gesagt.user_id)
  const art = ARTEN.find((eine) => eine === gesagt.art)
  if (!art) throw new Abweisung(400, t('abw.antwort', 'Diese Antwort kennen wir nicht.'))
  const nachricht = nachrichtLesen(gesagt.nachricht)
  // An unknown reason is dropped without a word, while an unknown `art` above refuses the call.
  const grund = GRUENDE.find((einer) => einer === gesagt.grund)
  const bezug = bezugLesen(zustand, wer.id, text(gesagt.bezug))
  bremsen(c, 'wischen', 1500)
  if (machtPause(ich)) throw new Abweisung(403, pausentext())
  const fehlt = vorschau(zustand, ich.id)
  if (fehlt) {
    throw new Abweisung(
      403,
      fehlt === 'foto'
        ? t('abw.vorschau', 'Das geht, sobald dein Foto freigegeben ist.')
        : t('abw.vorschau_selfie', 'Das geht, sobald du ein Selfie gemacht hast.'),
    )
  }

  const antworten = antwortenVon(zustand, ich.id)
  const bisher = antworten[wer.id]
  // A reason sent after a no is added to the stored answer in place: `wann` and `damals` stay as
  // they were at the first no, and nothing is learned a second time.
  if (art === 'nein' && bisher?.art === 'nein' && grund) {
    bisher.grund = grund
    return c.json(ergebnis(zustand, ich.id))
  }
  // Has to come before `neueFuer`, which refuses whoever shares a chat for two with the member: a
  // repeated call would otherwise end in `personWeg` instead of the same chat id. Nothing is
  // written here, whatever `art` the call brings.
  const verbunden =
    mag(zustand, ich.id, wer.id) &&
    mag(zustand, wer.id, ich.id) &&
    zueinander(zustand, ich.id, wer.id) === 'verbunden' &&
    chatZuZweit(zustand, ich.id, wer.id)
  // The reply to the first try may have been lost.
  if (verbunden) return c.json(ergebnis(zustand, ich.id, verbunden.id))
  if (!neueFuer(zustand, ich.id)(wer.id)) throw personWeg()
  // Only the step up to a double heart costs one; sending "sehr" over a stored "sehr" passes
  // freely. Both limits are asked before anything is stored, so a refusal leaves the former answer
  // as it was.
  if (art === 'sehr' && bisher?.art !== 'sehr') {
    if (!sehrUebrig(zustand, ich.id)) {
      throw new Abweisung(
        409,
        t('abw.doppelherzen', 'Für heute hast du alle Doppelherzen verschenkt. Ein Herz geht immer.'),
      )
    }
    bremsen(c, 'doppelherz', DOPPELHERZEN_MAX, TAG)
  }
  // Replaces the former answer as a whole, so an old message or reason doesn't live on. A no keeps
  // what the person showed at that moment, for `neuigkeiten` to compare with later; a like keeps
  // the message and what it refers to. `bisher` still holds the former answer for the steps below.
  antworten[wer.id] = {
    art,
    wann: jetzt(),
    grund,
    ...(art === 'nein' ? { damals: ansicht(zustand, wer.id) } : { nachricht, ...bezug }),
  }
  // Once a person: whoever changes their mind has not seen two.
  if (!bisher)
    beobachten(zustand, ich.id, meinProfil(zustand, wer.id).angaben.erleben ?? [], art === 'nein' ? -1 : 1)
  // Returns before `sagen`: a double heart that completes a match brings the other the news of the
  // match, not that of the interest as well.
  if (art !== 'nein' && mag(zustand, wer.id, ich.id)) {
    return c.json(ergebnis(zustand, ich.id, verbinden(zustand, ich, wer)))
  }
  if (art === 'sehr' && bisher?.art !== 'sehr') sagen(zustand, ich, wer)
  if (art !== 'sehr') zuruecknehmen(zustand, ich.id, wer.id)
  return c.json(ergebnis(zustand, ich.id))
})

wischen.delete('/me/wischen/:user', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const wer = gemeinter(c, c.req.param('user')).id
  // Once both like each other there is nothing to take back here, as the answers of both are what
  // the repeated call above recognises a match by.
  if (mag(zustand, ich, wer) && mag(zustand, wer, ich)) {
    throw new Abweisung(409, t('abw.schon_verbunden', 'Ihr seid schon verbunden.'))
  }
  delete antwortenVon(zustand, ich)[wer]
  zuruecknehmen(zustand, ich, wer)
  return c.json(ergebnis(zustand, ich))
})

const ergebnis = (zustand: Zustand, ich: string, match_id?: string): Wischergebnis => ({
  sehr_uebrig: sehrUebrig(zustand, ich),
  match: match_id !== undefined,
  match_id,
})

/**
 * Blank text counts as no message. The length is taken after trimming and in UTF-16 units, so an
 * emoji may count as two or more. The refusal spells out 140 itself and has to change along with
 * `KURZTEXT_MAX`.
 */
function nachrichtLesen(wert: unknown): string | undefined {
  const nachricht = text(wert).trim()
  if (!nachricht) return undefined
  if (nachricht.length > KURZTEXT_MAX) {
    throw new Abweisung(400, t('abw.kurz_fassen', 'Höchstens 140 Zeichen, bitte.'))
  }
  return textPruefen(nachricht)
}

/** Only what the person really shows can be liked. */
function bezugLesen(zustand: Zustand, wer: string, bezug: string): Pick<Antwort, 'bezug' | 'satz'> {
  // Numbers count from zero: "foto:2" means the third approved photo. Anything else, such as
  // "foto:123" or an empty text, leaves `art` undefined and ends in an empty object, so the like
  // is kept without a reference. For a prompt the sentence is stored too, and outlasts a later
  // change of the profile.
  const [, art, nummer] = /^(foto|prompt):(\d{1,2})$/.exec(bezug) ?? []
  const satz = meinProfil(zustand, wer).angaben.prompts?.[Number(nummer)]?.t
  if (art === 'prompt' && satz) return { bezug, satz }
  return art === 'foto' && freigegebeneFotos(zustand, wer)[Number(nummer)] ? { bezug } : {}
}

/** Two like each other: they get one chat, which begins with what each had written along. */
function verbinden(zustand: Zustand, ich: Mitglied, wer: Mitglied): string {
  const chat = annehmen(zustand, { von: wer.id, an: ich.id }, 'match')
  chat.art = 'match'
  // The other's words come first, then those of the member whose call made the match. The index
  // below relies on this order: 0 is `wer`, 1 is `ich`.
  const gesagt = [antwortAn(zustand, wer.id, ich.id), antwortAn(zustand, ich.id, wer.id)]
  gesagt.forEach((antwort, i) => {
    const von = i ? ich.id : wer.id
    if (antwort?.nachricht) schreiben(zustand, chat, von, { text: antwort.nachricht })
  })
  bescheidGeben(zustand, chat, { von: ich.id, an: wer.id }, 'match', () =>
    t('push.match', 'Ihr seid verbunden: {name} mag dich auch.', { name: ich.konto.display_name }),
  )
  return chat.id
}

const antwortAn = ({ discover }: Zustand, von: string, an: string): Antwort | undefined =>
  discover.antworten[von]?.[an]

/**
 * The kind "tagesauswahl" and the sender's id have to match what `zuruecknehmen` passes on, or the
 * news couldn't be found again.
 */
const sagen = (zustand: Zustand, ich: Mitglied, { id }: Mitglied): void =>
  mitteilen(zustand, id, { art: 'tagesauswahl', wer: ich.id }, () =>
    t('push.sehr', '{name} ist sehr interessiert an dir.', { name: ich.konto.display_name }),
  )

/** They would look for somebody who is not there. */
const zuruecknehmen = (zustand: Zustand, ich: string, wer: string): void =>
  personVergessen(zustand, wer, ich, 'tagesauswahl')

/** Forgets all that led to nothing, for whoever tries the deck again and again. */
export function neuMischen(c: Ruf): void {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const antworten = antwortenVon(zustand, ich)
  // Likes without a chat go as well as noes. `Object.keys` has made its list beforehand, so
  // deleting inside the loop skips nobody.
  for (const wer of Object.keys(antworten)) if (!chatZuZweit(zustand, ich, wer)) delete antworten[wer]
}
