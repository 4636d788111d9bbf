import { app } from './app/app'
import { anmelden } from './auth/sitzungen'
import { gegeben } from './gegeben'
import { lagerImSpeicher } from './lager/lager'

/** For tests: a back end in memory that is empty, or holds the demo data, what fills it, and calls to it. */
export function probe({ demo = false } = {}) {
  const lager = lagerImSpeicher(demo)
  const { zustand } = lager
  const alles = app(lager)
  const mitglieder = gegeben(zustand)

  /**
   * Calls as this member, or signed out without one; answers with status, headers and body. A call's `name` makes it the
   * same one again. `von` is the internet address, `geraet` the device's secret.
   */
  const als = (wer?: string, von?: string, geraet?: string) =>
    mitToken(wer && anmelden(zustand, mitglieder.mitglied(wer), 'beweis', 'Test').token, von, geraet)

  function mitToken(token = '', von = '127.0.0.1', geraet = '') {
    return async (method: string, weg: string, body?: unknown, name?: string) => {
      const headers = {
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(name && { 'X-Velun-Vorgang': name }),
        ...(geraet && { 'X-Velun-Geraet': geraet }),
      }
      const inhalt =
        body instanceof FormData || body === undefined ? (body as FormData) : JSON.stringify(body)
      const verbindung = { incoming: { socket: { remoteAddress: von } } }
      const antwort = await alles.request(weg, { method, headers, body: inhalt }, verbindung)
      const text = await antwort.text()
      return {
        status: antwort.status,
        koepfe: antwort.headers,
        daten: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text,
      }
    }
  }
  return { als, mitToken, ...mitglieder, zustand, lager }
}
