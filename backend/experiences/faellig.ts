import { kommtNicht } from '../auth/abschied/absage'
import { TAG } from '../bremsen'
import type { NurLesbar } from '../lager/beobachten'
import { geaendert, nachsehen } from '../lager/nachsehen'
import { veraenderte } from '../mitglieder/veraendert'
import { mitteilen } from '../mitteilungen/mitteilen'
import { angekreuzte } from '../rooms/angekreuzt'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { absagen, austragen, hinausnehmen } from './ende'
import { eventchatAngleichen, eventchatId } from './eventchat'
import { heimwegeFaellig } from './sicher/heimweg'
import { geschuetzt, getrennt } from './sichtbar'
import { belegt, mitStand, nachruecken, rueckenNach } from './teilnehmen'
import { titelAussen } from './titelAussen'
import type { Ereignis } from './typen'

/** After this nothing happens any more by itself. */
const RUHE_MS = 2 * TAG

const erlebnisseNachsehen = nachsehen(
  ({ experiences }: Zustand) => experiences.erlebnisse,
  ({ gastgeber = '', leute, runde = '' }, id) => [gastgeber, ...Object.keys(leute), runde, eventchatId(id)],
  veraenderte(),
  geaendert(({ chats }) => chats.chats),
)

/** Does what was promised to those who take part, whether anybody has the app open or not. */
export const erlebnisseFaellig = (zustand: Zustand): void =>
  erlebnisseNachsehen(zustand, (id, eines) => {
    if (eines.ende + RUHE_MS < jetzt()) return
    if (eines.ende <= jetzt()) nachher(zustand, id, eines)
    else if (eines.status === 'offen') vorher(zustand, id, eines)
    // Last, as the latest notice covers the others.
    heimwegeFaellig(zustand, id, eines)
    eventchatAngleichen(zustand, id, eines)
  })

function vorher(zustand: Zustand, id: string, eines: NurLesbar<Ereignis>): void {
  const selbst = () => zustand.experiences.erlebnisse[id] as Ereignis
  const { gastgeber, leute, mindestens = 0, frist, start, runde } = eines
  // Who leaves a protected topic leaves what is planned in it, as they leave what their room plans.
  const draussen = (wer: string) =>
    start > jetzt() &&
    geschuetzt(eines) &&
    runde === undefined &&
    !angekreuzte(zustand, wer).includes(eines.raum)
  const weg = (wer: string) => kommtNicht(zustand, wer, start) || draussen(wer)
  // Once it has begun it goes on without them.
  if (gastgeber && (weg(gastgeber) || (start > jetzt() && getrennt(zustand, gastgeber, eines)))) {
    absagen(zustand, id, selbst(), 'getrennt')
    return
  }
  for (const wer of Object.keys(leute)) {
    if (weg(wer) || getrennt(zustand, wer, eines)) hinausnehmen(zustand, wer, id, selbst())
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
    for (const wer of mitStand(eines, 'warteliste')) austragen(zustand, wer, id, selbst())
  } else if (!eines.gesagt && start - jetzt() <= TAG) {
    selbst().gesagt = 'bald'
    // What was planned for the same day needs no reminder of it.
    if (start - eines.seit <= TAG) return
    allen(zustand, id, eines, 'erlebnis.erinnerung', () =>
      t('push.bald', 'Bald ist es so weit: {titel}', { titel: titelAussen(eines) }),
    )
  }
}

function nachher(zustand: Zustand, id: string, eines: NurLesbar<Ereignis>): void {
  if (eines.status !== 'offen' || eines.gesagt === 'wie_wars') return
  const selbst = zustand.experiences.erlebnisse[id] as Ereignis
  selbst.gesagt = 'wie_wars'
  for (const wer of mitStand(eines, 'angefragt')) {
    austragen(zustand, wer, id, selbst)
    mitteilen(zustand, wer, { art: 'erlebnis.ohne_antwort', erlebnis_id: id, wer: eines.gastgeber }, () =>
      t('push.ohne_antwort', 'Vorbei, und deine Anfrage blieb ohne Antwort: {titel}', {
        titel: titelAussen(eines),
      }),
    )
  }
  // A host whom nobody has joined has nothing to tell.
  if (eines.gastgeber && belegt(eines) === 1) return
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
