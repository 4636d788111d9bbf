import { benutzt } from '@/platform/sichtbar'
import { geraetekennung } from '../konto/geraetekennung'
import { handyPflicht } from '../konto/handyPflicht'
import { tokenLesen } from '../konto/token'
import { sprache, t } from '../texte'
import { ApiFehler } from './ApiFehler'
import { abgewiesenMelden } from './abgewiesen'
import { APP_SCHLUESSEL, VERTRIEB } from './einstellungen'
import { leitung } from './leitung'
import { alsJson } from './senden/alsJson'
import { gebuendelt } from './senden/buendel'
import { hochladen } from './senden/hochladen'
import { kennt, kenntnisMerken } from './senden/kenntnis'
import { loeschen } from './senden/loeschen'
import { neuerName } from './senden/neuerName'
import { type Antwort, keineVerbindung, senden } from './senden/senden'

const KANN = 'zusammen,einlader,vertrag,whatsapp,heute'

/** Whoever first asks for the time zone waits for all that the device knows of dates: no call of the start does. */
const ERSTES_BILD_MS = 3000

/** With many chats this reply is large. By itself it comes compressed, which a bundle does not. */
const ALLEIN = /^\/me\/posteingang(\?|$)/

/** What sets a call apart that goes by itself, perhaps long after the member's tap. */
interface Umstaende {
  /** Of the first try: then all of them count once, even if only the reply was lost. */
  name?: string
  /** Of the account it belongs to, whoever is signed in by now. */
  token?: string
  abbruch?: AbortSignal
  /** It still goes out when the page is closing. */
  zuletzt?: boolean
}

/** Without `json` the platform sets the content type, as multipart needs its boundary in it. */
async function kopfzeilen(
  method: string,
  json: boolean,
  { name = neuerName(), token: eigenes }: Umstaende,
): Promise<Record<string, string>> {
  const token = eigenes ?? (await tokenLesen())
  const geraet = method !== 'GET' && (await geraetekennung(token))
  const zone = performance.now() > ERSTES_BILD_MS && zeitzone()
  return {
    'X-Velun-App': APP_SCHLUESSEL,
    'X-Velun-Vertrieb': VERTRIEB,
    'X-Velun-Kann': KANN,
    Accept: 'application/json',
    'Accept-Language': sprache,
    ...(json && { 'Content-Type': 'application/json' }),
    ...(zone && { 'X-Velun-Zeitzone': zone }),
    ...(token && { Authorization: `Bearer ${token}` }),
    ...(method !== 'GET' && kennt('X-Velun-Vorgang') && { 'X-Velun-Vorgang': name }),
    ...(geraet && kennt('X-Velun-Geraet') && { 'X-Velun-Geraet': geraet }),
    // What the app does by itself is no sign of the member.
    ...(!benutzt() && kennt('X-Velun-Abwesend') && { 'X-Velun-Abwesend': '1' }),
  }
}

function zeitzone(): string {
  try {
    return new Intl.DateTimeFormat().resolvedOptions().timeZone
  } catch {
    return ''
  }
}

/**
 * The reply's JSON, or null where it has none; of a change at least an empty record, as it has succeeded whatever the
 * back end says to it. Build `weg` with `pfad` when it holds a value.
 */
export async function api<T>(weg: string, method = 'GET', body?: unknown, wie: Umstaende = {}): Promise<T> {
  const text = body === undefined ? undefined : JSON.stringify(body)
  const headers = await kopfzeilen(method, true, wie)
  if (method === 'GET' && !wie.abbruch && !ALLEIN.test(weg))
    return auswerten<T>(await gebuendelt(weg, headers), method)
  const anfrage = { method, headers, body: text, signal: wie.abbruch, keepalive: wie.zuletzt }
  const rufen = async () => auswerten<T>(await senden(weg, anfrage), method)
  return method === 'DELETE' ? loeschen(weg, rufen) : rufen()
}

/** A reply that is a plain text, as it comes. */
export async function apiText(weg: string): Promise<string> {
  const antwort = await senden(weg, { headers: await kopfzeilen('GET', false, {}) })
  if (!gut(antwort)) auswerten(antwort, 'GET')
  return antwort.text
}

/** A multipart upload; `fortschritt` hears the sent fraction from 0 to 1. */
export async function apiForm<T>(
  weg: string,
  form: FormData,
  method = 'POST',
  fortschritt?: (anteil: number) => void,
  wie: Umstaende = {},
): Promise<T> {
  const headers = await kopfzeilen(method, false, wie)
  const antwort = await hochladen(weg, form, { method, headers, fortschritt, abbruch: wie.abbruch })
  const inhalt = auswerten<T>(antwort, method, false)
  fortschritt?.(1)
  return inhalt
}

const gut = ({ status }: Antwort): boolean => status >= 200 && status < 300

function auswerten<T>(antwort: Antwort, method: string, mitDetails = true): T {
  const { status, text, kopf } = antwort
  const inhalt = alsJson(text)
  // A page in the reply's place is a network's or a host's own: the back end has not heard of the call.
  const fremd = gut(antwort) && inhalt === undefined && text.trimStart().startsWith('<')
  leitung.steht(!fremd)
  if (fremd) throw keineVerbindung()
  kenntnisMerken(kopf('x-velun-kennt'))
  if (gut(antwort)) return (method === 'GET' ? (inhalt ?? null) : alsSatz(inhalt)) as T
  if (status === 403) (kopf('x-velun-handy') === '1' ? handyPflicht : abgewiesenMelden)()
  const { fehler, detail, details } = (inhalt ?? {}) as Record<string, unknown>
  throw new ApiFehler(
    status,
    String(fehler || detail || t('ui.fehler_nummer', 'Fehler {status}', { status })),
    mitDetails ? details : undefined,
  )
}

const alsSatz = (inhalt: unknown): object => (typeof inhalt === 'object' && inhalt ? inhalt : {})
