import { type Datei, dateiTeil } from '../datei/dateiTeil'
import type { Verwahrt } from './verwahrung'

const FACH = 'verwahrt'

/** A file as it lies in the store: a private window's takes no Blob. */
interface Bytes {
  name: string
  typ: string
  bytes: ArrayBuffer | Blob
}

type Inhalt = [schluessel: string, was: string | Bytes | null]

/** Chromium takes no more than 127 MB but as a Blob. */
const GROSS = 120_000_000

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

const kanal = kanalOeffnen()

function kanalOeffnen(): BroadcastChannel | undefined {
  try {
    return new BroadcastChannel('velun')
  } catch {
    // Missing, or barred together with the site's data: this window hears nothing of others.
    return undefined
  }
}

const bereich = (anfang: string) => IDBKeyRange.bound(anfang, `${anfang}\uFFFF`)

export async function verwahren(neu: Record<string, Verwahrt>): Promise<void> {
  const inhalte: Inhalt[] = []
  for (const [schluessel, was] of Object.entries(neu)) {
    const datei = was !== null && typeof was === 'object'
    inhalte.push([schluessel, datei ? await bytesVon(was) : was])
  }
  await ablegen(inhalte).catch((grund) => {
    // A private window lacks the room, and would never be done with a Blob.
    if (grund.name === 'QuotaExceededError') throw grund
    return ablegen(inhalte.map(grossAlsBlob))
  })
  for (const [schluessel] of inhalte) kanal?.postMessage(schluessel)
}

const ablegen = (inhalte: readonly Inhalt[]) =>
  handeln('readwrite', (fach) => {
    for (const [schluessel, was] of inhalte) {
      if (was === null) fach.delete(schluessel)
      else fach.put(was, schluessel)
    }
    return undefined
  })

function grossAlsBlob([schluessel, was]: Inhalt): Inhalt {
  if (was === null || typeof was === 'string') return [schluessel, was]
  const blob = new Blob([was.bytes])
  return [schluessel, blob.size > GROSS ? { ...was, bytes: blob } : was]
}

async function bytesVon(datei: Datei): Promise<Bytes> {
  const { name, typ } = datei
  return { name, typ, bytes: await (await dateiTeil(datei)).arrayBuffer() }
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
  const inhalt: Bytes | undefined = await handeln('readonly', (fach) => fach.get(schluessel))
  if (!inhalt) return undefined
  return URL.createObjectURL(new File([inhalt.bytes], inhalt.name, { type: inhalt.typ }))
}

export async function wegwerfen(anfang: string): Promise<void> {
  await handeln('readwrite', (fach) => fach.delete(bereich(anfang)))
  kanal?.postMessage(anfang)
}

/** Of all windows of this browser one at a time does what bears this name. */
export async function allein<T>(name: string, tun: () => Promise<T>): Promise<T> {
  let begonnen = false
  const dran = () => {
    begonnen = true
    return tun()
  }
  try {
    return await navigator.locks.request(name, dran)
  } catch (grund) {
    // No locks on a page without https, nor where the site's data are barred.
    if (begonnen) throw grund
    return tun()
  }
}

/** Tells which key another window has changed, until the answer is called. */
export function anderswoVerwahrt(melden: (schluessel: string) => void): () => void {
  const hoeren = ({ data }: MessageEvent<string>) => melden(data)
  kanal?.addEventListener('message', hoeren)
  return () => kanal?.removeEventListener('message', hoeren)
}
