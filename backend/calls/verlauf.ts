import type { Anrufeintrag } from '../../src/calls/typen'
import type { ChatAnruf } from '../../src/chats/typen'
import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { blockiert, chatsMit, chatZuZweit, zuZweit } from '../chats/chat'
import { selfieFehlt } from '../chats/schreiben/selfieFehlt'
import { personFuer } from '../friends/person'
import { zueinander } from '../friends/zueinander'
import { nurLesen } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { gruppenverlauf } from './gruppe/gruppenverlauf'
import type { Anruf } from './typen'

const HOECHSTENS = 100

/** The calls that are over. */
export const anrufliste = modul()

anrufliste.get('/me/anrufliste', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const anrufe = gezeigte(zustand, ich.id)
    .sort((a, b) => b.beginn - a.beginn)
    .slice(0, HOECHSTENS)
    .map((anruf) => eintragFuer(zustand, anruf, ich))
  return c.json({
    anrufe: [...anrufe, ...gruppenverlauf(zustand, ich.id)]
      .sort((a, b) => b.zeit.localeCompare(a.zeit))
      .slice(0, HOECHSTENS),
  })
})

anrufliste.post('/me/anrufliste/gesehen', (c) => {
  c.get('zustand').calls.gesehen[c.get('ich').id] = { bis: jetzt() }
  return c.json({ ok: true })
})

/** How many calls the member has missed since they last looked. */
export function verpasste(zustand: Zustand, ich: string): number {
  const { bis = 0 } = zustand.calls.gesehen[ich] ?? {}
  const zweier = gezeigte(zustand, ich).filter((anruf) => (anruf.ende ?? 0) > bis && verpasst(anruf, ich))
  return zweier.length + gruppenverlauf(zustand, ich, bis).filter((anruf) => anruf.verpasst).length
}

/** The calls between two since then, as their chat shows them. */
export const anrufeMit = (zustand: Zustand, ich: string, wer: string, seit = 0): ChatAnruf[] =>
  vergangene(zustand, ich)
    .filter((anruf) => andere(anruf, ich) === wer && anruf.beginn > seit)
    .sort((a, b) => a.beginn - b.beginn)
    .map((anruf) => ({
      id: anruf.id,
      at: serverZeit(anruf.beginn),
      status: anruf.status,
      ...inKuerze(zustand, anruf, ich),
    }))

function eintragFuer(zustand: Zustand, anruf: Anruf, ich: Mitglied): Anrufeintrag {
  const wer = andere(anruf, ich.id)
  const chat = chatZuZweit(zustand, ich.id, wer)
  return {
    anruf_id: anruf.id,
    ...personFuer(zustand, ich.id, wer),
    match_id: chat?.ruht ? undefined : chat?.id,
    erst_selfie: chat !== undefined && selfieFehlt(zustand, chat, ich),
    beendet: zueinander(zustand, ich.id, wer) !== 'verbunden' && !zustand.mitglieder[wer]?.teamrolle,
    zeit: serverZeit(anruf.beginn),
    favorit: chat?.je[ich.id]?.favorit === true,
    ...inKuerze(zustand, anruf, ich.id),
  }
}

const inKuerze = (zustand: Zustand, anruf: Anruf, ich: string) => ({
  richtung: anruf.von === ich ? ('raus' as const) : ('rein' as const),
  video: anruf.video,
  verpasst: verpasst(anruf, ich),
  dauer_s:
    anruf.angenommen && anruf.ende
      ? Math.round(((bisWann(zustand, anruf, ich) ?? anruf.ende) - anruf.angenommen) / 1000)
      : 0,
})

/** Where others came along, the member stayed on in the call of several. */
function bisWann({ calls }: Zustand, { id }: Anruf, ich: string): number | undefined {
  const weiter = Object.values(nurLesen(calls.gruppenanrufe)).find(({ aus }) => aus === id)
  return eintrag(weiter?.leute ?? {}, ich)?.gegangen
}

/** It rang, or would have, and the member did not say anything to it. */
const verpasst = ({ an, angenommen, status }: Anruf, ich: string): boolean =>
  an === ich && !angenommen && status !== 'abgelehnt'

const andere = ({ von, an }: Anruf, ich: string): string => (von === ich ? an : von)

/** Without those of a locked chat: outside of it nothing gives the other away. */
function gezeigte(zustand: Zustand, ich: string): Anruf[] {
  const verschlossen = new Set(
    chatsMit(zustand, ich).flatMap(([, chat]) => (zuZweit(chat) && chat.je[ich]?.gesperrt ? chat.leute : [])),
  )
  return vergangene(zustand, ich).filter((anruf) => {
    const wer = andere(anruf, ich)
    return zustand.mitglieder[wer] && !verschlossen.has(wer) && !blockiert(zustand, ich, wer)
  })
}

const vergangene = ({ calls }: Zustand, ich: string): Anruf[] =>
  Object.values(nurLesen(calls.anrufe)).filter(({ von, an }) => von === ich || an === ich)
