import { HonoRequest } from 'hono/request'
import { jetzt } from '../uhr'

/** What the app sends besides whom or what a call is about. */
const UEBLICHES = {
  ...{
    an: true,
    ja: true,
    video: false,
    zeigen: true,
    emoji: '❤️',
    grund: 'betrug',
    sterne: 4,
    sekunden: 86_400,
  },
  ...{
    frage: 'Wohin?',
    antworten: ['Ja', 'Nein'],
    titel: 'Jass',
    name: 'Jass',
    lat: 46.9,
    lng: 7.4,
    lon: 7.4,
  },
  ...{
    wann: 'Heute um acht',
    wo: 'Am See',
    an_email: 'mia@velun.example',
    option: 0,
    abfahrt: 'Bern',
    plaetze: 1,
  },
  ...{
    antwort_auf: undefined,
    erwaehnt: undefined,
    versand: undefined,
    nachricht: undefined,
    an_kennung: undefined,
  },
  get start() {
    return new Date(jetzt() + 86_400_000).toISOString()
  },
}

/** The same where the address holds this word. */
const JE_WEG: Record<string, object> = {
  beilage: { art: 'ort' },
  signal: { art: 'ice', daten: '{}' },
  mitfahrt: { art: 'biete' },
  wischen: { art: 'ja' },
  'anrufe-geplant': { art: 'freund' },
  'direkt-anfrage': { raum: 'k_88' },
  '/merken': { art: 'gemerkt' },
  anlaesse: { termine: { 0: 'ja' }, ort_id: undefined },
  'einladung/wer': { art: 'p' },
  'me/einlader': { art: 'p' },
  '/freigabe': { modus: 'alle', dauer: 'immer' },
}

/** What stands in the next call: `wert` in each field that may name somebody or something. */
let hier: { felder: object; wert: string } | undefined
let gelesen = new Set<string>()

export function fuellen(path: string, wert: string): void {
  const besondere = Object.entries(JE_WEG).flatMap(([wort, felder]) => (path.includes(wort) ? felder : []))
  // Words are free to name somebody only where the address doesn't: Pimo answers to them.
  const text = path.includes(':') ? { text: 'Hoi' } : {}
  hier = { felder: Object.assign({}, UEBLICHES, text, ...besondere), wert }
  gelesen = new Set()
}

/** The fields that the call has asked for, as far as they may name something. */
export function geleert(): string[] {
  hier = undefined
  return [...gelesen]
}

function feld(name: string | symbol): unknown {
  if (!hier) return undefined
  if (name in hier.felder) return Reflect.get(hier.felder, name)
  if (name !== 'then') gelesen.add(String(name))
  return /_ids$|mitglieder/.test(String(name)) ? [hier.wert] : hier.wert
}

/** Before the calls: whatever field a route asks for is there. */
export function felderFuellen(): void {
  const { parse } = JSON
  const koerper = () => new Proxy(hier?.felder ?? {}, { get: (_, name) => feld(name) })
  jest
    .spyOn(JSON, 'parse')
    .mockImplementation((text: string, wie) => (text === '"jedes"' ? koerper() : parse(text, wie as never)))
  const query: (this: HonoRequest, name: string) => unknown = HonoRequest.prototype.query
  jest.spyOn(HonoRequest.prototype, 'query').mockImplementation(function (this: HonoRequest, name = '') {
    if (!hier) return query.call(this, name) as never
    // Nothing could make a smaller picture of what stands for one here.
    return (name === 'kreis' ? undefined : name === 'offen' ? '1' : feld(name)) as never
  })
}
