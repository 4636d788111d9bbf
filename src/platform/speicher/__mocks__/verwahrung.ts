import type { Verwahrt } from '../verwahrung'

const inhalt = new Map<string, Verwahrt>()
const fenster = new Set<(schluessel: string) => void>()
const schlangen = new Map<string, Promise<unknown>>()

const mitAnfang = (anfang: string) => [...inhalt].filter(([schluessel]) => schluessel.startsWith(anfang))

export const verwahren = jest.fn(async (neu: Record<string, Verwahrt>) => {
  for (const [schluessel, was] of Object.entries(neu)) {
    if (was === null) inhalt.delete(schluessel)
    else inhalt.set(schluessel, was)
  }
  for (const schluessel of Object.keys(neu)) for (const melden of fenster) melden(schluessel)
})

export const verwahrteTexte = async (anfang: string) =>
  new Map(mitAnfang(anfang).filter(([, was]) => typeof was === 'string'))

export const verwahrteDatei = async (schluessel: string) => {
  const was = inhalt.get(schluessel)
  return was && typeof was === 'object' ? `verwahrt:${was.uri}` : undefined
}

export const wegwerfen = async (anfang: string) => {
  for (const [schluessel] of mitAnfang(anfang)) inhalt.delete(schluessel)
}

/** One at a time by name, as among the windows of a browser. */
export function allein<T>(name: string, tun: () => Promise<T>): Promise<T> {
  const dran = (schlangen.get(name) ?? Promise.resolve()).then(tun, tun)
  schlangen.set(name, dran)
  return dran
}

export function anderswoVerwahrt(melden: (schluessel: string) => void) {
  fenster.add(melden)
  return () => void fenster.delete(melden)
}
