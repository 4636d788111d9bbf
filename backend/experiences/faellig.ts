import { kommtNicht } from '../auth/abschied/absage'
import { TAG } from '../bremsen'
import { geht } from '../friends/zeigen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { mitteilen } from '../mitteilungen/mitteilen'
import { angekreuzte } from '../rooms/angekreuzt'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { eventchatAngleichen } from './eventchat'
import { heimwegeFaellig } from './sicher/heimweg'
import { geschuetzt, getrennt } from './sichtbar'
import { absagen, austragen, belegt, mitStand, nachruecken, rueckenNach, verlassen } from './teilnehmen'
import { titelAussen } from './titelAussen'
import type { Ereignis } from './typen'

/** After this nothing happens any more by itself. */
const RUHE_MS = 2 * TAG

/** Does what was promised to those who take part, whether anybody has the app open or not. */
export function erlebnisseFaellig(zustand: Zustand): void {
  for (const [id, eines] of Object.entries(nurLesen(zustand.experiences.erlebnisse))) {
    if (eines.ende + RUHE_MS < jetzt()) continue
    if (eines.ende <= jetzt()) nachher(zustand, id, eines)
    else if (eines.status === 'offen') vorher(zustand, id, eines)
    // Last, as the latest notice covers the others.
    heimwegeFaellig(zustand, id, eines)
    eventchatAngleichen(zustand, id, eines)
  }
}

function vorher(zustand: Zustand, id: string, eines: NurLesbar<Ereignis>): void {
  const selbst = () => zustand.experiences.erlebnisse[id] as Ereignis
  const { gastgeber, leute, mindestens = 0, frist, start, runde } = eines
  const zuWenigen = eines.nurGeladene && runde === undefined
  const ohneGastgeber = gastgeber && start > jetzt() && getrennt(zustand, gastgeber, eines)
  if (gastgeber && (kommtNicht(zustand, gastgeber, start) || ohneGastgeber)) {
    absagen(zustand, id, selbst())
    return
  }
  const getrennte = Object.keys(leute).filter(
    (wer) => kommtNicht(zustand, wer, start) || getrennt(zustand, wer, eines),
  )
  for (const wer of getrennte) {
    if (zuWenigen && leute[wer]?.stand === 'dabei') nichtWarten(zustand, id, eines, wer)
    austragen(selbst(), wer)
  }
  // Who leaves a protected topic leaves what is planned in it.
  if (geschuetzt(eines) && runde === undefined && start > jetzt()) {
    const draussen = mitStand(eines, 'dabei', 'angefragt', 'warteliste').filter(
      (wer) => !angekreuzte(zustand, wer).includes(eines.raum),
    )
    for (const wer of draussen) verlassen(zustand, wer, id, selbst())
  }
  // Also when two accounts have become one.
  if (start > jetzt() && rueckenNach(eines)) nachruecken(zustand, id, selbst())

  if (frist && frist <= jetzt()) {
    if (belegt(eines) < mindestens) {
      absagen(zustand, id, selbst(), 'mindestzahl')
      return
    }
    delete selbst().frist
  }
  if (start <= jetzt()) {
    // Nobody waits for a seat any more.
    for (const wer of mitStand(eines, 'warteliste')) austragen(selbst(), wer)
  } else if (!eines.gesagt && start - jetzt() <= TAG) {
    selbst().gesagt = 'bald'
    // What was planned for the same day needs no reminder of it.
    if (start - eines.seit <= TAG) return
    allen(zustand, id, eines, 'erlebnis.erinnerung', () =>
      t('push.bald', 'Bald ist es so weit: {titel}', { titel: titelAussen(eines) }),
    )
  }
}

/** Among a few one of the two would wait for the other. Neither learns from it who has parted from whom, or how. */
function nichtWarten(zustand: Zustand, erlebnis_id: string, eines: NurLesbar<Ereignis>, wer: string): void {
  const { gastgeber } = eines
  if (gastgeber) {
    mitteilen(zustand, gastgeber, { art: 'erlebnis.verlassen', erlebnis_id }, () =>
      t('push.jemand_nicht', 'Jemand kommt doch nicht: {titel}', { titel: titelAussen(eines) }),
    )
  }
  if (geht(zustand, wer)) return
  mitteilen(zustand, wer, { art: 'erlebnis.abgesagt', erlebnis_id }, () =>
    t('push.nicht_mehr_dabei', 'Du bist nicht mehr dabei: {titel}', { titel: titelAussen(eines) }),
  )
}

function nachher(zustand: Zustand, id: string, eines: NurLesbar<Ereignis>): void {
  if (eines.status !== 'offen' || eines.gesagt === 'wie_wars') return
  const selbst = zustand.experiences.erlebnisse[id] as Ereignis
  selbst.gesagt = 'wie_wars'
  for (const wer of mitStand(eines, 'angefragt')) {
    austragen(selbst, wer)
    mitteilen(zustand, wer, { art: 'erlebnis.ohne_antwort', erlebnis_id: id, wer: eines.gastgeber }, () =>
      t('push.ohne_antwort', 'Vorbei, und deine Anfrage blieb ohne Antwort: {titel}', {
        titel: titelAussen(eines),
      }),
    )
  }
  allen(zustand, id, eines, 'erlebnis.wie_wars', () =>
    t('push.wie_wars', 'Wie war’s? {titel}', { titel: titelAussen(eines) }),
  )
}

function allen(
  zustand: Zustand,
  erlebnis_id: string,
  eines: NurLesbar<Ereignis>,
  art: 'erlebnis.erinnerung' | 'erlebnis.wie_wars',
  worte: () => string,
): void {
  const dabei = [...(eines.gastgeber ? [eines.gastgeber] : []), ...mitStand(eines, 'dabei')]
  for (const wer of dabei) mitteilen(zustand, wer, { art, erlebnis_id, wer: eines.gastgeber }, worte)
}
