/*
 * Lists the situations after which somebody must no longer find or change certain things, mostly
 * Lea's, as data for the table test in einblick.test.ts. For each one blick.ts lets the viewer
 * keep ids and addresses, runs `geschehen`, and then makes the calls; the patterns here are held
 * against what those calls bring to light. `LAGEN` is keyed by every `Art` of parting and wants at
 * least one entry for each, so a new kind without a situation doesn't compile.
 */
import type { Art as Nachricht } from '../../src/mitteilungen/arten'
import { app } from '../app/app'
import { vereinen } from '../auth/konto/vereinen'
import { ueberallAbmelden } from '../auth/sitzungen'
import { finden } from '../finden'
import type { Art } from '../trennung'
import type { Geschehen } from './blick'

/**
 * A find is a line such as "leas_karte_1: GET /me/...", so a pattern can aim at the thing, the
 * method or the address. `weg` must match something before the event and nothing after it, save
 * what `darf` lets through; a pattern that never matches therefore fails the test too. `bleibt` is
 * plain text to be found afterwards, which shows that the viewer still sees something. The
 * patterns are used over and over, so none may carry the g flag, which would make `test` start in
 * the middle of the next line.
 */
interface Lage {
  /**
   * The one who looks, which need not be the one who acts. They are signed in after the event, but
   * use the ids and addresses kept before it.
   */
  wer: string
  /** What has happened, in their words. */
  sagt: string
  /**
   * Runs once, between two rounds of what is due. News from the first round doesn't count for
   * `hoeren`, while news that follows from the event in the second does. What it returns is
   * ignored; only throwing makes it fail.
   */
  geschehen: Geschehen
  /** What of Lea's they neither find nor change any more, whatever they call. */
  weg: RegExp
  /** What they may do all the same. */
  darf?: RegExp
  /** Something that they do find. */
  bleibt?: string
  /** Who hears of it, and by which news; without it nobody. */
  hoeren?: Record<string, Nachricht[]>
}

/** Somebody makes these calls. */
const tut =
  (wer: string, ...rufe: [method: string, weg: string, inhalt?: object][]): Geschehen =>
  async ({ als }) => {
    const ruf = als(wer)
    // One after the other, in the order given, as a later call may build on an earlier one.
    for (const [method, weg, inhalt] of rufe) {
      const { status, daten } = await ruf(method, weg, inhalt)
      // A refused call ends the test here and names the route. Otherwise the check would go on in
      // a world where the event hadn't happened, and would fail further down with a long list of
      // finds.
      if (status !== 200) throw new Error(`${weg}: ${status} ${JSON.stringify(daten)}`)
    }
  }

/**
 * Group 77, room 88, the trip and the topic, one call each. It serves both directions: Noah
 * leaving Lea's company, and Lea leaving his.
 */
const verlaesstAlles = (wer: string) =>
  tut(
    wer,
    ['POST', '/me/kunden-raeume/77/verlassen'],
    ['POST', '/me/kunden-raeume/88/verlassen'],
    ['POST', '/me/erlebnisse/fahrt/verlassen'],
    ['PUT', '/me/raeume', { raum: 'wandern', aktiv: false }],
  )

/**
 * Mia does the sending away and Noah is always the one who goes; only the rooms vary. With '77'
 * and '88' it makes two calls, in that order.
 */
const schicktWeg = (...raeume: string[]) =>
  tut(
    'mia',
    ...raeume.map(
      (raum) =>
        ['POST', `/me/kunden-raeume/${raum}/entfernen`, { user_id: 'noah' }] as [string, string, object],
    ),
  )

/**
 * Only asks for the deletion: the account is still there afterwards. `geloescht` starts from this
 * same step and then brings the date forward.
 */
const willGehen = tut('lea', ['POST', '/me/loeschung', {}])
/**
 * Sets somebody's own visibility through the route. It shares nothing but the name with the check
 * in zeigbar.ts.
 */
const zeigtSich = (wer: string, sichtbarkeit: string) => tut(wer, ['PUT', '/me/suche', { sichtbarkeit }])
/**
 * Both lists are sent each time, empty unless `mit` replaces them, because it is spread last: `{
 * ausser: ['vera'] }` goes out with `nur` still empty.
 */
const teiltStatus = (modus: string, mit: object) =>
  tut('lea', ['PUT', '/me/status/privat', { modus, ausser: [], nur: [], ...mit }])

/** A promoter's page for businesses is for everybody. */
const ALLES = /^leas_(?!.*partner-werden)/
/** Anybody may ask her to be friends, block her, and come to what is open to all; a promoter is found by her code. */
const JEDER = /blockieren|anfragen?.* .lea.|fahrt.(teilnehmen|merken)|party|LEAPRO|GET .me.erlebnisse$/
/** A picture opens by its address: whoever is in a chat with a stranger sees it there. */
const FREMD = /^leas_(?!profilfoto_1: GET .profile)/
/** Who hides is still found by the name that they give out, or a friend does. */
const VERSTECKT = /^leas_(?!profilfoto_1: GET .profile|.*( .lea_in_wil|mia-samuel))/
/** Her way home is safe; and who proves a number is its owner, whomever they have blocked. */
const HEIMWEG = /erlebnisse.party|konto-zusammenfuehren/
/** Addresses that were handed out before open without a sign-in: they know of no lock. A call says who calls. */
const HINTER_SCHLOSS =
  /^(leas_(direkt|gruppe)_|mias_gruppe_name(?!.*(posteingang|gruppenanruf|push)))(?!.*(schluessel|fuer)=)/
/** What has been fixed there is a plan by itself. The inbox tells which chats there are. */
const RAUM_HINTER_SCHLOSS = /^(leas_raum_(?!treffen)|mias_raum_name)(?!.*posteingang)/
/**
 * Covers names like leas_story, leas_raumstory and leas_status alike, since in both situations
 * that use it the one setting sent by `teiltStatus` has to hide them all from Vera.
 */
const STORYS = /^leas_(raum)?(stor|status)/

/**
 * Shared by the situations in which Lea asks for deletion and the one in which her account is
 * gone: the end itself brings no further news. It names everybody who hears, whoever is looking,
 * so it holds for Samuel as well as for Noah. The kinds must stand in alphabetical order and once
 * each, because `geschehenLassen` sorts them and drops repeats before the test compares the lists.
 */
const WER_MIT_IHR_RECHNET: Lage['hoeren'] = {
  mia: ['anrufplan.abgesagt', 'erlebnis.abgesagt', 'erlebnis.mitfahrt', 'erlebnis.verlassen'],
  noah: ['anrufplan.abgesagt', 'erlebnis.abgesagt', 'erlebnis.mitfahrt'],
  vera: ['erlebnis.abgesagt'],
  kims_id_1: ['erlebnis.mitfahrt'],
  ruth: ['erlebnis.abgesagt'],
}

/**
 * Noah shares everything with Lea, Vera is her friend, and Samuel a stranger. What is Mia's is the company that they
 * share. Each way to part has its own, and so has whatever else hides somebody.
 */
export const LAGEN: Record<Art | 'verborgen', [Lage, ...Lage[]]> = {
  block: [
    {
      wer: 'noah',
      sagt: 'I have blocked her',
      geschehen: tut('noah', ['POST', '/me/blockieren/lea']),
      weg: ALLES,
      bleibt: 'kims_worte_1',
      hoeren: {
        lea: ['anrufplan.abgesagt', 'erlebnis.verlassen'],
        noah: ['anrufplan.abgesagt', 'erlebnis.draussen'],
      },
    },
    {
      wer: 'noah',
      sagt: 'she has blocked me',
      geschehen: tut('lea', ['POST', '/me/blockieren/noah']),
      weg: ALLES,
      bleibt: 'kims_worte_1',
      hoeren: {
        lea: ['anrufplan.abgesagt', 'erlebnis.verlassen'],
        noah: ['anrufplan.abgesagt', 'erlebnis.draussen', 'erlebnis.mitfahrt'],
      },
    },
    {
      wer: 'ruth',
      sagt: 'she has asked me much, and I have blocked her',
      geschehen: tut('ruth', ['POST', '/me/blockieren/lea']),
      weg: ALLES,
      darf: HEIMWEG,
      hoeren: { lea: ['erlebnis.verlassen'], ruth: ['erlebnis.draussen'] },
    },
    {
      wer: 'ruth',
      sagt: 'she has asked me much, and then blocked me',
      geschehen: tut('lea', ['POST', '/me/blockieren/ruth']),
      weg: ALLES,
      darf: HEIMWEG,
      hoeren: { lea: ['erlebnis.verlassen'], ruth: ['erlebnis.draussen'] },
    },
  ],
  ende: [
    {
      wer: 'vera',
      sagt: 'she is no friend of mine any more',
      geschehen: tut('lea', ['DELETE', '/me/freundschaften/vera']),
      weg: /^leas_(?!(vera_worte|name|profilfoto)_1)|vorschlaege/,
      // Her own copy of what was.
      darf: new RegExp(`${JEDER.source}|DELETE .*lea-vera|markieren`),
      bleibt: 'leas_vera_worte_1',
      hoeren: { lea: ['erlebnis.verlassen'], vera: ['erlebnis.draussen'] },
    },
    {
      wer: 'noah',
      sagt: 'she has ended our match',
      geschehen: tut('lea', ['DELETE', '/me/matches/lea-noah']),
      weg: /^leas_(karte|direkt_live)/,
      bleibt: 'leas_direkt_worte_1',
      hoeren: { lea: ['anrufplan.abgesagt'], noah: ['anrufplan.abgesagt'] },
    },
  ],
  hinaus: [
    {
      wer: 'noah',
      sagt: 'Mia has sent me away from group and room',
      geschehen: schicktWeg('77', '88'),
      weg: /^leas_(gruppe|raum)_|^mias_.*(77|88)/,
      bleibt: 'leas_direkt_worte_2',
      hoeren: { lea: ['erlebnis.verlassen'], noah: ['erlebnis.draussen'] },
    },
    {
      wer: 'noah',
      sagt: 'I have left group, room, trip and topic',
      geschehen: verlaesstAlles('noah'),
      weg: /^leas_(gruppe|raum|fahrt|thema|raumst[a-z]+)_|^mias_.*(77|88|fahrt)/,
      darf: JEDER,
      bleibt: 'leas_direkt_worte_2',
      hoeren: { lea: ['erlebnis.verlassen'], mia: ['erlebnis.verlassen'], noah: ['erlebnis.draussen'] },
    },
    {
      wer: 'noah',
      sagt: 'she has left them',
      geschehen: verlaesstAlles('lea'),
      weg: /^leas_(gruppe_(live|anrufplan)|fahrt_(abfahrt|foto)|raumst)/,
      bleibt: 'leas_gruppe_worte_1',
      hoeren: {
        lea: ['anrufplan.abgesagt', 'erlebnis.abgesagt'],
        mia: ['anrufplan.abgesagt', 'erlebnis.abgesagt', 'erlebnis.mitfahrt', 'erlebnis.verlassen'],
        noah: ['anrufplan.abgesagt', 'erlebnis.abgesagt', 'erlebnis.mitfahrt'],
        kims_id_1: ['erlebnis.mitfahrt'],
      },
    },
  ],
  raumWeg: [
    {
      wer: 'noah',
      sagt: 'she was alone in the room to which she had asked me, and has left it',
      geschehen: tut('lea', ['POST', '/me/kunden-raeume/99/verlassen']),
      weg: /kunden-raeume.99/,
    },
  ],
  abgesagt: [
    {
      wer: 'noah',
      sagt: 'she has called off what we had planned',
      geschehen: tut(
        'lea',
        ['POST', '/me/erlebnisse/essen/absagen'],
        ['POST', '/me/erlebnisse/treffen/absagen'],
      ),
      weg: /^leas_(push.*treffen.verlassen|experiences.*essen.teilnehmen)/,
      hoeren: { mia: ['erlebnis.abgesagt'], noah: ['erlebnis.abgesagt'], vera: ['erlebnis.abgesagt'] },
    },
  ],
  abgemeldet: [
    {
      wer: 'noah',
      sagt: 'she has signed out everywhere',
      // Calls the function itself, not a route. With no `hoeren` given, the test expects that
      // nobody is told; her live places have to vanish while her status stays.
      geschehen: async ({ zustand }) => ueberallAbmelden(zustand, 'lea'),
      weg: /^leas_(karte|[a-z]+_live)/,
      bleibt: 'leas_status_text_1',
    },
    {
      wer: 'noah',
      sagt: 'she has asked for deletion',
      geschehen: willGehen,
      weg: /^leas_(karte|kurzvideo|(raum)?(story|status)|[a-z]+_live)/,
      bleibt: 'leas_direkt_worte_1',
      hoeren: WER_MIT_IHR_RECHNET,
    },
    {
      wer: 'samuel',
      sagt: 'I don’t know her, and she has asked for deletion',
      geschehen: willGehen,
      weg: FREMD,
      darf: JEDER,
      hoeren: WER_MIT_IHR_RECHNET,
    },
    {
      wer: 'ruth',
      sagt: 'I have typed her number into my account, and she has signed out everywhere',
      // The same event as Noah's above, seen from the joining of accounts. Here `weg` names a
      // route, not a thing: after it no find at all may come from that address.
      geschehen: async ({ zustand }) => ueberallAbmelden(zustand, 'lea'),
      weg: /konto-zusammenfuehren/,
    },
  ],
  promoterende: [
    {
      wer: 'samuel',
      sagt: 'I have a code of hers, and she is no promoter any more',
      // Sent without a token, with an Origin that equals the address called. The status isn't
      // looked at as in `tut`; a refusal would show in the missing "promoter.rolle" for Lea.
      geschehen: async ({ lager }) =>
        app(lager).request('http://localhost/dev/promoter/lea/beenden', {
          method: 'POST',
          headers: { Origin: 'http://localhost' },
        }),
      weg: /LEAPRO/,
      hoeren: { lea: ['promoter.rolle'] },
    },
  ],
  geloescht: [
    {
      wer: 'noah',
      sagt: 'her account is gone',
      geschehen: async (alle) => {
        await willGehen(alle)
        await tut('mia', ['GET', '/me'])(alle)
        // Puts the date far into the past, so that the deletion is already due when blick.ts runs
        // `faelligesTun` right after this event. It has to come after the request, which is what
        // starts the deletion.
        finden(alle.zustand.mitglieder, 'lea').konto.deletion_at = '2000-01-01 00:00:00'
      },
      hoeren: WER_MIT_IHR_RECHNET,
      weg: ALLES,
      // What they have been to, and what is off.
      darf: /^leas_(fest_titel|raum_treffen)/,
    },
  ],
  vereint: [
    {
      wer: 'noah',
      sagt: 'her account has become part of a stranger’s',
      // Lotte's account comes first and is the one that remains; Lea's is taken into it.
      // Accordingly only Lotte hears of it, and for Noah only Lea's place on the map has to be
      // gone.
      geschehen: async ({ lager, mitglied }) => vereinen(lager, mitglied('lotte'), mitglied('lea')),
      weg: /^leas_karte/,
      hoeren: { lotte: ['konto.vereinen'] },
    },
  ],
  verborgen: [
    {
      wer: 'noah',
      sagt: 'she has deleted the message that asked me along',
      geschehen: async ({ als, zustand }) => {
        // The message has to be looked up by what is attached to it, since ids differ from run to
        // run. `find` takes the first one in the chat that carries an "erlebnis".
        const hier = finden(zustand.chats.chats, 'lea-noah').nachrichten
        const karte = hier.find(({ beilage }) => beilage?.art === 'erlebnis')
        // Deleted by Lea for both sides, so it has to disappear from Noah's chat too, and with it
        // the plan it led to. The status isn't checked here: if the message stayed, the finds
        // matched by `weg` would give it away.
        await als('lea')('DELETE', `/me/nachrichten/${karte?.id}?fuer=alle`)
      },
      weg: /gesandt_plan|kino/,
    },
    {
      wer: 'samuel',
      sagt: 'I don’t know her, and she makes a pause',
      geschehen: zeigtSich('lea', 'verborgen'),
      weg: VERSTECKT,
      darf: JEDER,
    },
    {
      wer: 'samuel',
      sagt: 'I don’t know her, and she is anonymous',
      geschehen: zeigtSich('lea', 'anonym'),
      weg: VERSTECKT,
      darf: JEDER,
    },
    {
      wer: 'samuel',
      sagt: 'I don’t know her, and make a pause',
      geschehen: zeigtSich('samuel', 'verborgen'),
      weg: VERSTECKT,
      darf: JEDER,
    },
    {
      wer: 'noah',
      sagt: 'I have locked the chats with her, and somebody else sits at my browser',
      geschehen: tut(
        'noah',
        ['POST', '/me/posteingang/gesperrt', { schluessel: 'd:lea-noah', gesperrt: true }],
        ['POST', '/me/posteingang/gesperrt', { schluessel: 'r:k_77', gesperrt: true }],
      ),
      weg: HINTER_SCHLOSS,
      bleibt: 'leas_raum_worte_2',
    },
    {
      wer: 'noah',
      sagt: 'I have locked our room, and somebody else sits at my browser',
      geschehen: tut('noah', ['POST', '/me/posteingang/gesperrt', { schluessel: 'r:k_88', gesperrt: true }]),
      weg: RAUM_HINTER_SCHLOSS,
      bleibt: 'leas_gruppe_worte_2',
    },
    {
      wer: 'vera',
      sagt: 'her stories lie in her private area',
      geschehen: tut(
        'lea',
        ['PUT', '/me/stories/tagebuch/privat', { privat: true }],
        ['PUT', '/me/stories/wanderung/privat', { privat: true }],
      ),
      weg: /^leas_(raum)?story/,
      bleibt: 'leas_status_text_1',
    },
    {
      wer: 'vera',
      sagt: 'she has kept me out of her status',
      geschehen: teiltStatus('ausser', { ausser: ['vera'] }),
      weg: STORYS,
    },
    {
      wer: 'vera',
      sagt: 'her status is for others',
      geschehen: teiltStatus('nur', { nur: ['noah'] }),
      weg: STORYS,
    },
    {
      wer: 'vera',
      sagt: 'she shows others where she is',
      geschehen: tut('lea', [
        'PUT',
        '/me/karte/freigabe',
        { modus: 'auswahl', dauer: 'immer', freunde: ['noah'] },
      ]),
      weg: /^leas_karte/,
    },
  ],
}
