import { ALTER_BIS } from '../../src/experiences/grenzen'
import { MINDESTALTER } from '../../src/shell/grenzen'
import { Abweisung } from '../Abweisung'
import { blockiert } from '../chats/chat'
import { nameVon } from '../chats/wer'
import type { NurLesbar } from '../lager/beobachten'
import { alterVon } from '../mitglieder/alter'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { wiederDabei } from './sicher/netz'
import { titelAussen } from './titelAussen'
import type { Ereignis, Teilnahme } from './typen'

type Stand = Teilnahme['stand']

export const mitStand = ({ leute, gastgeber }: NurLesbar<Ereignis>, ...staende: Stand[]): string[] =>
  Object.keys(leute).filter((wer) => wer !== gastgeber && staende.includes(leute[wer]?.stand ?? 'abgelehnt'))

/** The host has a seat too. */
export const belegt = (eines: NurLesbar<Ereignis>): number =>
  mitStand(eines, 'dabei').length + Number(Boolean(eines.gastgeber))

export const istDabei = ({ gastgeber, leute }: NurLesbar<Ereignis>, wer: string): boolean =>
  gastgeber === wer || leute[wer]?.stand === 'dabei'

/**
 * Takes part without telling the others a name; the host has to know all of them. Whom the host has asked in as a friend
 * or a match is known there.
 */
export const ohneNamen = (
  { gastgeber, leute, nurGeladene, runde }: NurLesbar<Ereignis>,
  wer: string,
): boolean => gastgeber !== wer && !leute[wer]?.zeigen && (!nurGeladene || runde !== undefined)

/** Whom the host has asked, the host need not be asked about. */
function kommtSofort({ teilnahme, eingeladen, gastgeber = '' }: Ereignis, wer: string): boolean {
  const { von = [], nein } = eingeladen[wer] ?? {}
  return teilnahme === 'sofort' || (!nein && von.includes(gastgeber))
}

const ausgebucht = () => new Abweisung(409, t('abw.ausgebucht', 'Inzwischen sind alle Plätze vergeben.'))

/** `von` has invited the member by a link. */
export function beitreten(
  zustand: Zustand,
  wer: string,
  id: string,
  eines: Ereignis,
  { zeigen, von }: { zeigen: boolean; von?: string },
): void {
  const { gastgeber } = eines
  const getrennt = gastgeber !== undefined && blockiert(zustand, wer, gastgeber)
  if (eines.status !== 'offen' || eines.ende <= jetzt() || getrennt) {
    throw new Abweisung(409, t('abw.erlebnis_vorbei', 'Da kannst du nicht mehr mitmachen.'))
  }
  // The host may have turned them down: nobody asks again by leaving and coming back.
  if (istDabei(eines, wer) || eines.leute[wer]) return
  alterPruefen(zustand, wer, eines)
  if (von) {
    einladungMerken(eines, von, wer)
    // Whoever comes by a link has thought better of it.
    delete eines.eingeladen[wer]?.nein
  }
  // Nobody overtakes those who wait.
  const voll = belegt(eines) >= eines.plaetze || mitStand(eines, 'warteliste').length > 0
  // Once it has begun nobody waits for a seat any more.
  if (voll && (!eines.warteliste || eines.start <= jetzt())) throw ausgebucht()
  const stand = voll ? 'warteliste' : kommtSofort(eines, wer) ? 'dabei' : 'angefragt'
  eines.leute[wer] = { stand, zeigen }
  if (stand === 'dabei') wiederDabei(eines, wer)
  // Who comes along has thought better of not wanting to see it.
  if (eines.gemerkt[wer] === 'weg') delete eines.gemerkt[wer]
  if (stand !== 'warteliste') demGastgeber(zustand, wer, id, eines, stand)
}

function alterPruefen(zustand: Zustand, wer: string, { alter: [von, bis] = [0, 999] }: Ereignis): void {
  const fuerAlle = von <= MINDESTALTER && bis >= ALTER_BIS
  const jahre = alterVon(zustand.mitglieder[wer]?.geburtsdatum ?? '')
  if (fuerAlle || (von <= jahre && (jahre <= bis || bis >= ALTER_BIS))) return
  // Accounts that came by a provider, or for chats alone, have yet to say it.
  if (!jahre) {
    throw new Abweisung(
      403,
      t(
        'abw.erlebnis_geburtsdatum',
        'Dieses Event ist für Leute von {von} bis {bis} Jahren. Sag uns zuerst im Profil, wann du geboren bist.',
        { von, bis },
      ),
    )
  }
  throw new Abweisung(
    403,
    t('abw.erlebnis_alter', 'Dieses Event ist für Leute von {von} bis {bis} Jahren.', { von, bis }),
  )
}

function einladungMerken({ eingeladen, gemerkt }: Ereignis, von: string, wer: string): void {
  eingeladen[wer] ??= { von: [] }
  const { von: bisher } = eingeladen[wer]
  if (bisher.includes(von)) return
  bisher.push(von)
  // It is news again, even to who had put it aside.
  if (gemerkt[wer] === 'weg') delete gemerkt[wer]
}

/** Notes whom somebody asks along; answers whether that is news to them. */
export function dazubitten(eines: Ereignis, ich: string, wer: string): boolean {
  const schon = eines.eingeladen[wer] !== undefined
  // The host may think better of it.
  const doch = eines.gastgeber === ich && eines.leute[wer]?.stand === 'abgelehnt'
  if (doch) delete eines.leute[wer]
  einladungMerken(eines, ich, wer)
  // Among a few, everybody whom the host asks has a seat.
  if (eines.nurGeladene && eines.gastgeber === ich) {
    const geladene = Object.values(eines.eingeladen).filter(({ nein }) => !nein)
    eines.plaetze = Math.max(eines.plaetze, geladene.length + 1)
  }
  if (doch) delete eines.eingeladen[wer]?.nein
  return (!schon || doch) && !eines.leute[wer]
}

/** Seats that neither anybody has nor the host is being asked for. */
const frei = (eines: NurLesbar<Ereignis>): number =>
  eines.plaetze - belegt(eines) - mitStand(eines, 'angefragt').length

export const rueckenNach = (eines: NurLesbar<Ereignis>): boolean =>
  frei(eines) > 0 && mitStand(eines, 'warteliste').length > 0

/** Gives free seats to those who wait, in their order. On request it is the host who decides about each. */
export function nachruecken(zustand: Zustand, id: string, eines: Ereignis): void {
  if (eines.status !== 'offen' || eines.start <= jetzt()) return
  let noch = frei(eines)
  for (const wer of mitStand(eines, 'warteliste')) {
    if (noch-- <= 0) return
    const einer = eines.leute[wer]
    if (!einer) continue
    einer.stand = kommtSofort(eines, wer) ? 'dabei' : 'angefragt'
    demGastgeber(zustand, wer, id, eines, einer.stand)
    mitteilen(zustand, wer, { art: 'erlebnis.nachgerueckt', erlebnis_id: id, wer: eines.gastgeber }, () =>
      einer.stand === 'dabei'
        ? t('push.nachgerueckt', 'Ein Platz ist frei geworden, du bist dabei: {titel}', {
            titel: titelAussen(eines),
          })
        : t('push.platz_frei', 'Ein Platz ist frei geworden. Der Gastgeber entscheidet: {titel}', {
            titel: titelAussen(eines),
          }),
    )
  }
}

/** The host's answer to a request. */
export function entscheiden(zustand: Zustand, wer: string, id: string, eines: Ereignis, ja: boolean): void {
  const einer = eines.leute[wer]
  // A second tap, or the request was taken back.
  if (einer?.stand !== 'angefragt') return
  if (eines.status !== 'offen' || eines.ende < jetzt()) {
    throw new Abweisung(409, t('abw.schon_gewesen', 'Das Event ist schon vorbei.'))
  }
  if (ja && belegt(eines) >= eines.plaetze) throw ausgebucht()
  einer.stand = ja ? 'dabei' : 'abgelehnt'
  if (ja) wiederDabei(eines, wer)
  const art = ja ? 'erlebnis.angenommen' : 'erlebnis.abgelehnt'
  mitteilen(zustand, wer, { art, erlebnis_id: id, wer: eines.gastgeber }, () =>
    ja
      ? t('push.angenommen', 'Du bist dabei: {titel}', { titel: titelAussen(eines) })
      : t('push.nicht_angenommen', 'Diesmal klappt es nicht: {titel}', { titel: titelAussen(eines) }),
  )
  if (!ja) nachruecken(zustand, id, eines)
}

function demGastgeber(
  zustand: Zustand,
  wer: string,
  erlebnis_id: string,
  eines: Ereignis,
  stand: Stand,
): void {
  const { gastgeber } = eines
  if (!gastgeber) return
  const dabei = stand === 'dabei'
  const name = nameVon(zustand, wer)
  const art = dabei ? 'erlebnis.neu_dabei' : 'erlebnis.anfrage'
  mitteilen(zustand, gastgeber, { art, erlebnis_id, wer }, () =>
    dabei
      ? t('push.dabei', '{name} ist dabei: {titel}', { name, titel: titelAussen(eines) })
      : t('push.will_dabei', '{name} möchte mitmachen: {titel}', { name, titel: titelAussen(eines) }),
  )
}
