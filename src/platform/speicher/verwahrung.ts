import { Directory, File, Paths } from 'expo-file-system'
import type { Datei } from '../datei/dateiTeil'

/** What a key holds: a text, a file, or nothing any more. */
export type Verwahrt = string | Datei | null

function ordner(): Directory {
  const ort = new Directory(Paths.document, 'verwahrt')
  ort.create({ idempotent: true, intermediates: true })
  return ort
}

const platz = (schluessel: string): File => new File(ordner(), encodeURIComponent(schluessel))

/**
 * Keeps texts and files of any size until they are removed, through the end of the app. Settings lie in `speicher`.
 * What is handed over together is kept together; here one after the other, so what replaces another comes first.
 */
export async function verwahren(neu: Record<string, Verwahrt>): Promise<void> {
  for (const [schluessel, was] of Object.entries(neu)) {
    const ziel = platz(schluessel)
    if (was === null) {
      if (ziel.exists) ziel.delete()
    } else if (typeof was === 'string') {
      // The app may end at any moment: a text is never there in part. Only between two steps of the move is it away.
      const entwurf = new File(Paths.cache, `${encodeURIComponent(schluessel)}.neu`)
      entwurf.writeSync(was)
      entwurf.moveSync(ziel, { overwrite: true })
    } else {
      await new File(was.uri).copy(ziel, { overwrite: true })
    }
  }
}

const mitAnfang = (anfang: string): [string, File][] =>
  ordner()
    .list()
    .flatMap((eines): [string, File][] => {
      const schluessel = decodeURIComponent(eines.name)
      return eines instanceof File && schluessel.startsWith(anfang) ? [[schluessel, eines]] : []
    })

/** The texts whose keys begin so; files have keys of their own. */
export async function verwahrteTexte(anfang: string): Promise<Map<string, string>> {
  return new Map(mitAnfang(anfang).map(([schluessel, datei]) => [schluessel, datei.textSync()]))
}

/** Where the file lies in this run: an update of the app may move it. */
export async function verwahrteDatei(schluessel: string): Promise<string | undefined> {
  const datei = platz(schluessel)
  return datei.exists ? datei.uri : undefined
}

/** Removes all whose keys begin so. */
export async function wegwerfen(anfang: string): Promise<void> {
  for (const [, datei] of mitAnfang(anfang)) datei.delete()
}

/** On a phone the app has one window: nobody else does the same. */
export const allein = <T>(_name: string, tun: () => Promise<T>): Promise<T> => tun()

export const anderswoVerwahrt = (_melden: (schluessel: string) => void) => (): void => undefined
