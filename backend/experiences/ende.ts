import { Abweisung } from '../Abweisung'
import { nameVon } from '../chats/wer'
import { geht } from '../friends/zeigen'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import { getrennt } from '../trennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { entwarnen } from './sicher/entwarnen'
import { alleinHeim } from './sicher/netz'
import { eingeladenVon } from './sichtbar'
import { belegt, mitStand, nachruecken } from './teilnehmen'
import { titelAussen } from './titelAussen'
import type { Ereignis } from './typen'
import { fahrtAbsagen } from './unterwegs/fahrtAbsagen'

/** Takes back a request, a place on the waiting list or a yes. Who was turned down stays so. */
export function verlassen(zustand: Zustand, wer: string, id: string, eines: Ereignis): void {
  const stand = eines.leute[wer]?.stand
  if (!stand || stand === 'abgelehnt') return
  if (stand === 'dabei' && eines.ende < jetzt()) {
    throw new Abweisung(409, t('abw.schon_gewesen', 'Das Event ist schon vorbei.'))
  }
  austragen(zustand, wer, id, eines)
  if (stand === 'dabei') gastgeberSagen(zustand, id, eines, wer)
  nachruecken(zustand, id, eines)
}

/** Takes back a yes of a moment ago: whoever was invited still is. */
export function zuruecknehmen(zustand: Zustand, wer: string, id: string, eines: Ereignis): void {
  const { nein } = eines.eingeladen[wer] ?? {}
  verlassen(zustand, wer, id, eines)
  if (!nein) delete eines.eingeladen[wer]?.nein
}

/** Somebody no longer belongs there. Neither side learns from it who has parted from whom, or how. */
export function hinausnehmen(zustand: Zustand, wer: string, id: string, eines: Ereignis): void {
  const { stand } = eines.leute[wer] ?? {}
  austragen(zustand, wer, id, eines)
  if (stand !== 'dabei') return
  gastgeberSagen(zustand, id, eines)
  if (geht(zustand, wer)) return
  // Its page is closed to them.
  mitteilen(zustand, wer, { art: 'erlebnis.draussen', beginnt: eines.start }, () =>
    t('push.nicht_mehr_dabei', 'Du bist nicht mehr dabei: {titel}', { titel: titelAussen(eines) }),
  )
}

/** Else the host would wait, but for what is off anyway; whoever goes before the end has been there. */
function gastgeberSagen(zustand: Zustand, erlebnis_id: string, eines: Ereignis, wer?: string): void {
  const { gastgeber, status, start, sicher } = eines
  if (!gastgeber || status !== 'offen') return
  const kam = start <= jetzt()
  const name = wer ? nameVon(zustand, wer) : ''
  // Whom they trust would be alarmed about an evening that never was.
  const vergebens = !kam && sicher[gastgeber] !== undefined && belegt(eines) === 1
  const worte = (name: string) => () =>
    [
      satz(kam, name, titelAussen(eines)),
      vergebens && t('push.allein', 'Sonst ist niemand dabei: Sag es ab, wenn du nicht gehst.'),
    ]
      .filter(Boolean)
      .join('. ')
  mitteilen(
    zustand,
    gastgeber,
    { art: 'erlebnis.verlassen', erlebnis_id, wer, ohneWer: worte('') },
    worte(name),
  )
}

function satz(kam: boolean, name: string, titel: string): string {
  if (!name) {
    return kam
      ? t('push.jemand_gegangen', 'Jemand ist nicht mehr dabei: {titel}', { titel })
      : t('push.jemand_nicht', 'Jemand kommt doch nicht: {titel}', { titel })
  }
  return kam
    ? t('push.gegangen', '{name} ist nicht mehr dabei: {titel}', { name, titel })
    : t('push.verlassen', '{name} kommt doch nicht: {titel}', { name, titel })
}

/** Ends their participation and invitation, and what others had of it. */
export function austragen(zustand: Zustand, wer: string, id: string, eines: Ereignis): void {
  const { stand } = eines.leute[wer] ?? {}
  entwarnen(zustand, wer, eines)
  alleinHeim(eines, wer)
  delete eines.leute[wer]
  fahrtAbsagen(zustand, wer, id, eines)
  const einladung = eines.eingeladen[wer]
  if (einladung) einladung.nein = true
  if (stand === 'dabei') getrennt(zustand, 'hinaus', { wer, erlebnis: id })
}

/**
 * Everybody who counted on it, or was asked along, hears that it does not take place, and no more. With `warum` it was
 * not the host who called it off.
 */
export function absagen(
  zustand: Zustand,
  id: string,
  eines: Ereignis,
  warum?: 'mindestzahl' | 'getrennt',
): void {
  if (eines.status !== 'offen') return
  eines.status = 'abgesagt'
  if (warum === 'mindestzahl') eines.abgesagt_grund = warum
  const { gastgeber = '', eingeladen } = eines
  const gefragte = Object.keys(eingeladen).filter((wer) => eingeladenVon(zustand, wer, eines).length)
  const leute = [...mitStand(eines, 'dabei', 'angefragt', 'warteliste'), ...gefragte]
  if (warum && !geht(zustand, gastgeber)) leute.push(gastgeber)
  for (const wer of new Set(leute)) {
    mitteilen(zustand, wer, { art: 'erlebnis.abgesagt', erlebnis_id: id }, () =>
      t('push.abgesagt', 'Das findet nicht statt: {titel}', { titel: titelAussen(eines) }),
    )
  }
  for (const wer of mitStand(eines, 'angefragt', 'warteliste')) delete eines.leute[wer]
  getrennt(zustand, 'abgesagt', { erlebnis: id })
  for (const wer of Object.keys(eines.sicher)) {
    entwarnen(zustand, wer, eines)
    alleinHeim(eines, wer)
  }
}
