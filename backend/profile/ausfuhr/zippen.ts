import { Zip, ZipPassThrough } from 'fflate'

export type Stueck = [name: string, inhalt: Uint8Array]

/** A ZIP of these files that grows as it is read: no more than one of them is in memory. */
export function zippen(stuecke: AsyncIterator<Stueck>): ReadableStream<Uint8Array> {
  const zip = new Zip()
  return new ReadableStream({
    start: (ziel) => {
      zip.ondata = (fehler, teil, ende) => {
        if (fehler) return ziel.error(fehler)
        ziel.enqueue(teil)
        if (ende) ziel.close()
      }
    },
    pull: async () => {
      const { value, done } = await stuecke.next()
      if (done) return zip.end()
      const [name, inhalt] = value
      const datei = new ZipPassThrough(name)
      zip.add(datei)
      datei.push(inhalt, true)
    },
  })
}
