/*
 * Lets members fix a call for later, with a friend or a group, and looks after it until it is
 * over. The routes list, add and remove plans in `calls.plaene`, while `plaeneFaellig` reminds
 * people once and clears away plans that are past or have nobody left. Who takes part isn't
 * stored: `beteiligte` works it out anew from friendships, group members, blocks and deletions, so
 * a plan follows those changes. Notices go out through `sagen`, and their words depend on whether
 * the receiver's chat is to stay hidden.
 */
import { NOTIZ_MAX } from '../../src/calls/grenzen'
import type { GeplanteAnrufe, GeplanterAnruf, NeuerPlan } from '../../src/calls/typen'
import { eigenerRaum, raumnummer } from '../../src/shell/eigenerRaum'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../Abweisung'
import { kommtNicht } from '../auth/abschied/absage'
import { bremsen, MINUTE, TAG } from '../bremsen'
import { verdeckt } from '../chats/ankuendigung'
import { blockiert, chatZuZweit, meinChat } from '../chats/chat'
import type { Chat } from '../chats/typen'
import { finden } from '../finden'
import { status } from '../friends/freundschaft'
import { gemeinter, person } from '../friends/person'
import { geht } from '../friends/zeigen'
import { neueId } from '../kennung'
import { faellige, geaendert, nachsehen } from '../lager/nachsehen'
import { text, wahr } from '../lesen'
import { veraenderte } from '../mitglieder/veraendert'
import { mitteilen } from '../mitteilungen/mitteilen'
import { funktionAn } from '../shell/funktionenAn'
import { uhrUm } from '../tage'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import type { Plan } from './typen'

/** So long before the start everybody is reminded, and can begin. */
const VORHER_MS = 10 * MINUTE
/** Whoever is late can still begin. */
const DANACH_MS = 60 * MINUTE

/** Calls that members have fixed for a later time. */
export const geplant = modul()

geplant.get('/me/anrufe-geplant', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  // A member who has locked the chat doesn't see its plans here, while the others still do.
  return c.json<GeplanteAnrufe>({
    an: funktionAn('gratis_chat', ich),
    geplant: Object.entries(zustand.calls.plaene)
      .filter(([, plan]) => beteiligte(zustand, plan).includes(ich.id) && !gesperrt(zustand, plan, ich.id))
      .sort(([, a], [, b]) => a.start - b.start)
      .map(([id, plan]) => fuer(zustand, id, plan, ich.id)),
  })
})

geplant.post('/me/anrufe-geplant', async (c) => {
  const { art, ziel, start, video, notiz } = await koerper<NeuerPlan>(c)
  const wann = Date.parse(text(start))
  // Written as a negation on purpose: an unreadable time parses to NaN, for which both comparisons
  // are false, and so it is refused too.
  if (!(wann > jetzt() && wann < jetzt() + 365 * TAG)) {
    throw new Abweisung(400, t('abw.plan_zeit', 'Wähle einen Zeitpunkt, der noch kommt.'))
  }
  // Both helpers throw for a target the member may not plan with, before the brake and before
  // anything is stored. A plan gets either `gruppe` or `mit`, and the functions below tell the two
  // kinds apart by that.
  const wen = art === 'gruppe' ? { gruppe: gruppe(c, ziel) } : { mit: freund(c, ziel) }
  bremsen(c, 'anrufplan', 60)
  c.get('zustand').calls.plaene[neueId()] = {
    art: art === 'gruppe' ? 'gruppe' : 'freund',
    von: c.get('ich').id,
    ...wen,
    start: wann,
    video: wahr(video),
    notiz: text(notiz).trim().slice(0, NOTIZ_MAX),
  }
  return c.json({ ok: true })
})

geplant.delete('/me/anrufe-geplant/:id', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const id = c.req.param('id')
  const plan = eintrag(zustand.calls.plaene, id)
  // A plan that is missing gives undefined here, which equals no id, so it ends in the same 404 as
  // somebody else's.
  if (plan?.von !== ich.id) {
    throw new Abweisung(404, t('abw.plan_weg', 'Diesen geplanten Anruf gibt es nicht mehr.'))
  }
  const name = ich.konto.display_name
  // The planner knows already and is left out. Whoever has the chat hidden gets the words without
  // a name.
  for (const wer of beteiligte(zustand, plan).filter((einer) => einer !== ich.id)) {
    sagen(zustand, plan, { an: wer, wer: ich.id }, 'abgesagt', () =>
      verschwiegen(zustand, plan, wer)
        ? entfaellt()
        : t('push.anruf_abgesagt', '{name} hat den geplanten Anruf abgesagt.', { name }),
    )
  }
  delete zustand.calls.plaene[id]
  return c.json({ ok: true })
})

function freund(c: Ruf, id: unknown): string {
  const wer = gemeinter(c, id).id
  if (status(c.get('zustand'), c.get('ich').id, wer) !== 'freunde') {
    throw new Abweisung(403, t('abw.nicht_verbunden', 'Ihr seid noch nicht verbunden.'))
  }
  return wer
}

/**
 * The request names the group by its short number, from which `eigenerRaum` makes the chat's id.
 * The last argument keeps chats that are no groups from being accepted.
 */
const gruppe = (c: Ruf, id: unknown): string =>
  meinChat(c.get('zustand'), c.get('ich'), eigenerRaum(text(id)), ({ art }) => art === 'gruppe').id

/**
 * Takes the people as they are written down, without asking whether they can still come. A group
 * that no longer exists gives an empty list.
 */
const leuteVon = ({ chats }: Zustand, { von, mit, gruppe = '' }: Plan): string[] =>
  mit ? [von, mit] : (chats.chats[gruppe]?.leute ?? [])

/** Nobody any more once who has planned it is out of the group or leaves us, or the two have parted. */
function beteiligte(zustand: Zustand, plan: Plan): string[] {
  const { von, mit, start } = plan
  if (mit && status(zustand, von, mit) !== 'freunde') return []
  // Measured at the start of the call, not now: a member whose deletion takes effect only after it
  // still takes part. A block between planner and member removes that member.
  const dabei = leuteVon(zustand, plan).filter(
    (wer) => !kommtNicht(zustand, wer, start) && !blockiert(zustand, von, wer),
  )
  // If Lea and Ruth are a group and Ruth is leaving, only Lea is left, which is no call, so the
  // answer is empty.
  return dabei.includes(von) && dabei.length > 1 ? dabei : []
}

function fuer(zustand: Zustand, id: string, plan: Plan, ich: string): GeplanterAnruf {
  const { art, von, mit = '', gruppe, start, video, notiz } = plan
  const von_mir = von === ich
  const wer = gruppe ? { gruppe_id: raumnummer(gruppe) } : person(zustand, von_mir ? mit : von)
  // `jetzt` turns true ten minutes before the start and stays so afterwards; it ends when
  // `plaeneFaellig` removes the plan an hour past the start.
  return {
    id,
    art,
    name: name(zustand, plan, ich),
    ...wer,
    start: serverZeit(start),
    video,
    von_mir,
    ...(!von_mir && { von_name: person(zustand, von).name }),
    ...(notiz && { notiz }),
    jetzt: start - jetzt() <= VORHER_MS,
  }
}

/** Of the one whom the member will talk with, or of the group. */
const name = (zustand: Zustand, plan: Plan, ich: string): string =>
  plan.gruppe
    ? (zustand.chats.chats[plan.gruppe]?.name ?? '')
    : person(zustand, gegenueber(plan, ich) ?? '').name

/**
 * In a group this is undefined for the planner, and the planner for anybody else.
 */
const gegenueber = ({ von, mit }: Plan, ich: string): string | undefined => (von === ich ? mit : von)

/**
 * Friends who have no chat give undefined, which counts as neither locked nor hidden.
 */
const chatVon = (zustand: Zustand, { von, mit, gruppe = '' }: Plan): Chat | undefined =>
  mit ? chatZuZweit(zustand, von, mit) : zustand.chats.chats[gruppe]

/** A locked chat names nobody outside of it, and neither do its calls. */
const gesperrt = (zustand: Zustand, plan: Plan, ich: string): boolean =>
  chatVon(zustand, plan)?.je[ich]?.gesperrt === true

/** On the phone's screen. */
function verschwiegen(zustand: Zustand, plan: Plan, ich: string): boolean {
  const chat = chatVon(zustand, plan)
  return chat !== undefined && verdeckt(chat, ich)
}

/** Whoever leaves us may have been the last to talk with in a group. */
const GEHT = 'geht'

/**
 * Files a plan under the ids on which it depends, so that a change to one of them leads back to
 * it. A group's plan names the group but not its people, hence the shared key `GEHT` for any
 * member who is leaving. A start at 15:00 falls due at 14:50 and, once reminded, again at 16:00.
 */
const plaeneNachsehen = nachsehen(
  ({ calls }: Zustand) => calls.plaene,
  ({ von, mit = '', gruppe }) => (gruppe ? [von, gruppe, GEHT] : [von, mit]),
  veraenderte(),
  geaendert(
    ({ mitglieder }) => mitglieder,
    ({ konto }) => (konto.deletion_at ? [GEHT] : []),
  ),
  geaendert(({ chats }) => chats.chats),
  faellige(
    ({ calls }) => calls.plaene,
    ({ start, erinnert }) => start + (erinnert ? DANACH_MS : -VORHER_MS),
  ),
)

export const plaeneFaellig = (zustand: Zustand): void =>
  plaeneNachsehen(zustand, (id) => {
    const { plaene } = zustand.calls
    const plan = finden(plaene, id)
    // Milliseconds until the start, negative once it has passed.
    const noch = plan.start - jetzt()
    const leute = beteiligte(zustand, plan)
    if (noch < -DANACH_MS || !leute.length) {
      // None of them learns who has parted from whom.
      for (const wer of noch > 0 ? new Set([plan.von, ...leuteVon(zustand, plan)]) : []) {
        // `beteiligte` may be empty by now, so the people come from `leuteVon`, with the planner
        // added in case they have left the group. The set keeps anybody from being told twice,
        // those who are leaving hear nothing, and a plan already past its start goes silently.
        if (!geht(zustand, wer)) sagen(zustand, plan, { an: wer }, 'abgesagt', entfaellt)
      }
      delete plaene[id]
    } else if (noch <= VORHER_MS && !plan.erinnert) {
      // Stops a second reminder and also moves the plan's next due time from before the start to
      // an hour after it.
      plan.erinnert = true
      for (const wer of leute) {
        sagen(zustand, plan, { an: wer, wer: gegenueber(plan, wer) }, 'erinnerung', () =>
          // Under the bell it is still read hours later.
          verschwiegen(zustand, plan, wer)
            ? t('push.neutral_geplant', 'Gleich beginnt ein geplanter Anruf.')
            : t('push.anruf_um', 'Um {zeit}: dein geplanter Anruf mit {name}.', {
                zeit: uhrUm(plan.start),
                name: name(zustand, plan, wer),
              }),
        )
      }
    }
  })

/**
 * Names neither a person nor a group, so it can go to people who have parted and to those with a
 * hidden chat.
 */
const entfaellt = () => t('push.neutral_abgesagt', 'Ein geplanter Anruf ist abgesagt.')

/**
 * `wer` stays unset when a plan falls away by itself, so the notice carries nobody's id.
 */
const sagen = (
  zustand: Zustand,
  { start: beginnt }: Plan,
  { an, wer }: { an: string; wer?: string },
  was: 'abgesagt' | 'erinnerung',
  worte: () => string,
): void =>
  mitteilen(
    zustand,
    an,
    {
      ...{ art: `anrufplan.${was}`, ziel: '/chats#anrufe', wer, beginnt },
      ...(was === 'abgesagt' && { ohneWer: entfaellt }),
    },
    worte,
  )
