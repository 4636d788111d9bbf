import { leasDinge } from './leute'
import { allesVersuchen, felderFuellen, findetNach, type Geschehen, offenes } from './rufe'

// What stands in a field here may be of another kind than the route asks for: it then counts as missing.
jest.mock('../lesen', () => {
  const lesen = jest.requireActual('../lesen')
  const sonst = (wie: (wert: unknown) => unknown) => (wert: unknown) => {
    try {
      return wie(wert)
    } catch {
      return wie(undefined)
    }
  }
  return { ...lesen, text: sonst(lesen.text), zahl: sonst(lesen.zahl), wahr: sonst(lesen.wahr) }
})

// Drawing and speaking would take most of the time.
jest.mock('qrcode', () => ({ ...jest.requireActual('qrcode'), toString: async () => '' }))
jest.mock('../pimo/sprechen', () => ({
  kannSprechen: async () => true,
  sprechen: async () => Buffer.from('Hoi'),
}))

beforeAll(felderFuellen)

/** Somebody makes these calls. */
const tut =
  (wer: string, ...rufe: [method: string, weg: string, inhalt?: object][]): Geschehen =>
  async ({ als }) => {
    const ruf = als(wer)
    for (const [method, weg, inhalt] of rufe) {
      const { status, daten } = await ruf(method, weg, inhalt)
      if (status !== 200) throw new Error(`${weg}: ${status} ${JSON.stringify(daten)}`)
    }
  }

const verlaesstAlles = (wer: string) =>
  tut(
    wer,
    ['POST', '/me/kunden-raeume/77/verlassen'],
    ['POST', '/me/kunden-raeume/88/verlassen'],
    ['POST', '/me/erlebnisse/fahrt/verlassen'],
    ['PUT', '/me/raeume', { raum: 'wandern', aktiv: false }],
  )

const zeigtSich = (wer: string, sichtbarkeit: string) => tut(wer, ['PUT', '/me/suche', { sichtbarkeit }])
const teiltStatus = (modus: string, mit: object) =>
  tut('lea', ['PUT', '/me/status/privat', { modus, ausser: [], nur: [], ...mit }])

const ALLES = /^leas/
/** A picture opens by its address: whoever is in a chat with a stranger sees it there. */
const FREMD = /^leas_(?!profilfoto_1: GET .profile)/
/** Who hides is still found by the name that they give out, or a friend does. */
const VERSTECKT = /^leas_(?!profilfoto_1: GET .profile|.*( .lea_in_wil|mia-samuel))/
/** Addresses that were handed out before open without a sign-in: they know of no lock. */
const HINTER_SCHLOSS = /^leas_(direkt|gruppe)_(?!.*(schluessel|fuer)=)/
const STORYS = /^leas_(raum)?(story|status)/

/** Where they had a seat they are told, by its title, that it is gone. */
const ABSAGE = /_(treffen|plan)_1: GET .*(benachrichtigungen|daten\.zip)/

/**
 * Who no longer finds what of Lea's, and what they still do. Noah shares everything with her, Vera is her friend, and
 * Samuel a stranger. What is Mia's are the names of group and room.
 */
const LAGEN: [lage: string, wer: string, geschehen: Geschehen, weg: RegExp, bleibt?: string][] = [
  ['who has blocked her', 'noah', tut('noah', ['POST', '/me/blockieren/lea']), ALLES, 'kims_worte_1'],
  [
    'who was sent away from group and room',
    'noah',
    tut(
      'mia',
      ['POST', '/me/kunden-raeume/77/entfernen', { user_id: 'noah' }],
      ['POST', '/me/kunden-raeume/88/entfernen', { user_id: 'noah' }],
    ),
    /^leas_(gruppe|raum)_|^mias_.*GET .me/,
    'leas_direkt_worte_2',
  ],
  [
    'who has left group, room, trip and topic',
    'noah',
    verlaesstAlles('noah'),
    /^leas_(gruppe|raum|fahrt|thema|raumst[a-z]+)_|^mias_.*GET .me/,
    'leas_direkt_worte_2',
  ],
  [
    'whom she has left there',
    'noah',
    verlaesstAlles('lea'),
    /^leas_(gruppe_(live|anrufplan)|fahrt_(abfahrt|foto)|raumst)/,
    'leas_gruppe_worte_1',
  ],
  [
    'who is no friend of hers any more',
    'vera',
    tut('lea', ['DELETE', '/me/freundschaften/vera']),
    /^leas_(?!(vera_worte|name|profilfoto)_1)|vorschlaege/,
    'leas_vera_worte_1',
  ],
  ['a stranger, while she makes a pause', 'samuel', zeigtSich('lea', 'verborgen'), VERSTECKT],
  ['a stranger, while she is anonymous', 'samuel', zeigtSich('lea', 'anonym'), VERSTECKT],
  ['a stranger who makes a pause', 'samuel', zeigtSich('samuel', 'verborgen'), VERSTECKT],
  ['a stranger, once she has asked for deletion', 'samuel', tut('lea', ['POST', '/me/loeschung', {}]), FREMD],
  [
    'a friend, once she has asked for deletion',
    'noah',
    tut('lea', ['POST', '/me/loeschung', {}]),
    /^leas_(karte|kurzvideo|(raum)?(story|status)|[a-z]+_live)/,
    'leas_direkt_worte_1',
  ],
  [
    'a friend, once she has signed out everywhere',
    'noah',
    async ({ zustand: { auth } }) => {
      for (const [id, { mitglied }] of Object.entries(auth.sitzungen))
        if (mitglied === 'lea') delete auth.sitzungen[id]
    },
    /^leas_(karte|[a-z]+_live)/,
    'leas_status_text_1',
  ],
  [
    'whoever sits at the browser of a friend who has locked the chats with her',
    'noah',
    tut(
      'noah',
      ['POST', '/me/posteingang/gesperrt', { schluessel: 'd:lea-noah', gesperrt: true }],
      ['POST', '/me/posteingang/gesperrt', { schluessel: 'r:k_77', gesperrt: true }],
    ),
    HINTER_SCHLOSS,
    'leas_raum_worte_2',
  ],
  [
    'a friend, of what lies in her private area',
    'vera',
    tut(
      'lea',
      ['PUT', '/me/stories/tagebuch/privat', { privat: true }],
      ['PUT', '/me/stories/wanderung/privat', { privat: true }],
    ),
    /^leas_(raum)?story/,
    'leas_status_text_1',
  ],
  ['a friend kept out of her status', 'vera', teiltStatus('ausser', { ausser: ['vera'] }), STORYS],
  ['a friend not among those chosen for it', 'vera', teiltStatus('nur', { nur: ['noah'] }), STORYS],
  [
    'a friend not among those chosen for the map',
    'vera',
    tut('lea', ['PUT', '/me/karte/freigabe', { modus: 'auswahl', dauer: 'immer', freunde: ['noah'] }]),
    /^leas_karte/,
  ],
]

test('friends find all that she says and shows', async () => {
  const { funde } = await offenes('noah')
  const fehlt = [...leasDinge].filter((was) => !funde.some((fund) => fund.startsWith(`leas_${was}_`)))
  expect(fehlt).toEqual(['vera_worte'])
}, 300_000)

test.each(LAGEN)(
  '%s finds no more than they should',
  async (_, wer, geschehen, weg, bleibt = '') => {
    const { funde: vorher } = await offenes(wer)
    const nachher = await findetNach(wer, geschehen)
    // Who takes part under an alias, or reads along during a pause, is named to nobody at any time.
    const verraten = nachher.filter(
      (fund) => !ABSAGE.test(fund) && (weg.test(fund) || /^(kims|toms)_(?!worte)/.test(fund)),
    )
    expect(verraten).toEqual([])
    expect(nachher.join()).toContain(bleibt)
    expect(vorher.filter((fund) => weg.test(fund))).not.toEqual([])
  },
  300_000,
)

test('who was blocked finds nothing of the other, whatever they call', async () => {
  const funde = await allesVersuchen('noah', tut('lea', ['POST', '/me/blockieren/noah']))
  expect(funde.filter((fund) => !/^(kims_worte|mias)/.test(fund) && !ABSAGE.test(fund))).toEqual([])
}, 300_000)
