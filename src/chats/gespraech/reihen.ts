import { serverZeit } from '@/shell/schreibweise/serverZeit'
import { alsDatum } from '@/shell/schreibweise/zeit'
import type { ChatAnruf, Nachricht } from '../typen'
import type { Seite } from '../verlauf/typen'

/** Where a new day begins; it holds the time of the first entry on it. */
interface Tagesbeginn {
  tag: string
}

/** What a timeline shows, one below the other. */
export type Reihe = Tagesbeginn | Nachricht

/**
 * The rows of a part of a chat, oldest first. Messages keep their order; a call stands before what was written after
 * it. Where the chat goes on, its next page brings the day's beginning and the calls in between.
 */
export function reihen(
  {
    nachrichten,
    frueher,
    spaeter,
  }: Pick<Seite, 'frueher' | 'spaeter'> & { nachrichten: readonly Nachricht[] },
  anrufe: readonly ChatAnruf[] = [],
): Reihe[] {
  const alle: Reihe[] = []
  const erste = nachrichten[0]?.at ?? ''
  const letzte = nachrichten.at(-1)?.at ?? ''
  const offen = anrufe
    .filter(({ at }) => !(frueher && at <= erste) && !(spaeter && at > letzte))
    .map(alsNachricht)
    .values()
  let anruf = offen.next().value
  let tag = frueher ? ortstag(erste) : { von: '', bis: '' }

  const anreihen = (eintrag: Nachricht) => {
    // Server times compare as text: thousands of messages cost one calendar date a day.
    if (eintrag.at < tag.von || eintrag.at >= tag.bis) {
      const neuer = ortstag(eintrag.at)
      if (neuer.von !== tag.von) alle.push({ tag: eintrag.at })
      tag = neuer
    }
    alle.push(eintrag)
  }

  for (const nachricht of nachrichten) {
    for (; anruf && anruf.at <= nachricht.at; anruf = offen.next().value) anreihen(anruf)
    anreihen(nachricht)
  }
  for (; anruf; anruf = offen.next().value) anreihen(anruf)
  return alle
}

const alsNachricht = (anruf: ChatAnruf): Nachricht => ({
  id: `anruf_${anruf.id}`,
  at: anruf.at,
  von_mir: anruf.richtung === 'raus',
  text: '',
  anruf,
})

/** The bounds of a moment's day on this device's calendar, as server times. */
function ortstag(at: string): { von: string; bis: string } {
  const datum = alsDatum(at) ?? new Date(0)
  const mitternacht = (spaeter: number) =>
    serverZeit(new Date(datum.getFullYear(), datum.getMonth(), datum.getDate() + spaeter).getTime())
  return { von: mitternacht(0), bis: mitternacht(1) }
}
