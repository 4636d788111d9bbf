import { dateiTeil } from './dateiTeil'
import type { Verwahrt } from './verwahrung'

const FACH = 'verwahrt'

let offen: Promise<IDBDatabase> | undefined

function lager(): Promise<IDBDatabase> {
  offen ??= new Promise<IDBDatabase>((fertig, gescheitert) => {
    const anfrage = indexedDB.open('velun', 1)
    anfrage.onupgradeneeded = () => anfrage.result.createObjectStore(FACH)
    anfrage.onerror = () => gescheitert(anfrage.error)
    anfrage.onsuccess = () => {
      // The browser may clear a site's data under an open page.
      anfrage.result.onclose = () => {
        offen = undefined
      }
      fertig(anfrage.result)
    }
  })
  // The next one tries again.
  offen.catch(() => {
    offen = undefined
  })
  return offen
}

/** Runs in one transaction: all of it holds, or nothing. */
async function handeln<T>(
  art: IDBTransactionMode,
  tun: (fach: IDBObjectStore) => IDBRequest<T> | undefined,
): Promise<T | undefined> {
  const vorgang = (await lager()).transaction(FACH, art)
  const anfrage = tun(vorgang.objectStore(FACH))
  return new Promise((fertig, gescheitert) => {
    vorgang.oncomplete = () => fertig(anfrage?.result)
    vorgang.onabort = () => gescheitert(vorgang.error)
    // At once: a page that goes takes along what it has not committed.
    vorgang.commit()
  })
}

const kanal = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('velun')

const bereich = (anfang: string) => IDBKeyRange.bound(anfang, `${anfang}\uFFFF`)

export async function verwahren(neu: Record<string, Verwahrt>): Promise<void> {
  const inhalte: [string, string | Blob | null][] = []
  for (const [schluessel, was] of Object.entries(neu)) {
    const datei = was !== null && typeof was === 'object'
    inhalte.push([schluessel, datei ? await dateiTeil(was) : was])
  }
  await handeln('readwrite', (fach) => {
    for (const [schluessel, inhalt] of inhalte) {
      if (inhalt === null) fach.delete(schluessel)
      else fach.put(inhalt, schluessel)
    }
    return undefined
  })
  for (const [schluessel] of inhalte) kanal?.postMessage(schluessel)
}

export async function verwahrteTexte(anfang: string): Promise<Map<string, string>> {
  const texte = new Map<string, string>()
  const fach = (await lager()).transaction(FACH).objectStore(FACH)
  const [schluessel, werte] = await Promise.all([
    ergebnis(fach.getAllKeys(bereich(anfang))),
    ergebnis(fach.getAll(bereich(anfang))),
  ])
  werte.forEach((wert, i) => {
    if (typeof wert === 'string') texte.set(String(schluessel[i]), wert)
  })
  return texte
}

const ergebnis = <T>(anfrage: IDBRequest<T>): Promise<T> =>
  new Promise((fertig, gescheitert) => {
    anfrage.onsuccess = () => fertig(anfrage.result)
    anfrage.onerror = () => gescheitert(anfrage.error)
  })

export async function verwahrteDatei(schluessel: string): Promise<string | undefined> {
  const inhalt: unknown = await handeln('readonly', (fach) => fach.get(schluessel))
  return inhalt instanceof Blob ? URL.createObjectURL(inhalt) : undefined
}

export async function wegwerfen(anfang: string): Promise<void> {
  await handeln('readwrite', (fach) => fach.delete(bereich(anfang)))
  kanal?.postMessage(anfang)
}

/** Of all windows of this browser one at a time does what bears this name. */
export const allein = async <T>(name: string, tun: () => Promise<T>): Promise<T> =>
  // Missing on a page without https.
  navigator.locks ? await navigator.locks.request(name, tun) : tun()

/** Tells which key another window has changed, until the answer is called. */
export function anderswoVerwahrt(melden: (schluessel: string) => void): () => void {
  const hoeren = ({ data }: MessageEvent<string>) => melden(data)
  kanal?.addEventListener('message', hoeren)
  return () => kanal?.removeEventListener('message', hoeren)
}
