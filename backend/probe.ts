import { app } from './app'
import { anmelden } from './auth/sitzungen'
import { finden } from './finden'
import { lagerImSpeicher } from './lager'

/** For tests: a fresh back end in memory, and calls to it as one of the demo members. */
export function probe() {
  const lager = lagerImSpeicher()
  const alles = app(lager)

  /** Calls as this member, or signed out without one; answers with status and body. */
  function als(mitglied?: string) {
    const { zustand } = lager
    const token = mitglied && anmelden(zustand, finden(zustand.mitglieder, mitglied), 'Test').token
    return async (method: string, weg: string, body?: unknown) => {
      const antwort = await alles.request(weg, {
        method,
        headers: token ? { Authorization: `Bearer ${token}` } : {},
        body: body instanceof FormData || body === undefined ? (body as FormData) : JSON.stringify(body),
      })
      const text = await antwort.text()
      return {
        status: antwort.status,
        daten: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text,
      }
    }
  }
  return { als, zustand: lager.zustand, lager }
}
