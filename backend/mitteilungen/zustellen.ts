import type { PushNeues } from '../../src/mitteilungen/typen'
import { eintrag } from '../../src/shell/eintrag'
import { ankuendigung } from '../chats/ankuendigung'
import { getrennt } from '../chats/chat'
import { ungelesene, zustellen } from '../chats/ungelesen'
import { verzeichnis } from '../lager/verzeichnis'
import { zahl } from '../lesen'
import { stehtOffen } from '../rooms/runden/runde'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { chatVon } from './chatVon'
import { kategorien } from './einstellungen'
import { fuerMitglied, type Mitteilung, thema } from './mitteilen'
import { nachAussen } from './nachAussen'
import { nochNeu } from './nochNeu'
import { ruht } from './ruhe'
import { versenden, zuruecknehmen } from './versenden'

/** What is written in chats; reading it there is enough. */
const VON_NACHRICHTEN = ['nachricht', 'gruppe', 'raum_chat']

const nachStand = verzeichnis<Mitteilung>(({ raus }) => (raus === undefined ? 'wartet' : undefined))

/** Lets out in the morning what came at night, if the member still has to hear of it. */
export function morgens(zustand: Zustand): void {
  if (ruht()) return
  const { mitteilungen } = zustand
  const wartende = nachStand(mitteilungen, 'wartet')
  // Two accounts that became one may both have been told of the same chat.
  const letzte = new Map(wartende.map(([nummer, eine]) => [thema(eine) ?? nummer, nummer]))
  // What one still says may depend on another.
  const alle = wartende.map(([nummer, eine]) => {
    const spaeter = letzte.get(thema(eine) ?? nummer) !== nummer
    return [nummer, spaeter ? 'still' : nunNoch(zustand, eine)] as const
  })
  for (const [nummer, wie] of alle) {
    if (wie === 'still') delete mitteilungen[nummer]
    else hinaus(zustand, nummer, wie === 'verdeckt')
  }
}

const nachAnruf = verzeichnis<Mitteilung>(({ daten: { art }, vorbei }) =>
  art === 'anruf' && !vorbei ? 'klingelt' : undefined,
)

/** Phones fall silent once a call is answered, by whatever device, or over. */
export function anrufeVorbei(zustand: Zustand): void {
  for (const [nummer, { an, daten }] of nachAnruf(zustand.mitteilungen, 'klingelt')) {
    const { anruf_id } = daten
    const da = anruf_id
      ? eintrag(zustand.calls.laufend, anruf_id)?.status === 'klingelt'
      : klingelt(zustand, { an, daten })
    if (!da) zuruecknehmen(zustand, an, [nummer], daten)
  }
}

/** The member's devices show it from now on; `verdeckt` keeps its words back. */
function hinaus(zustand: Zustand, nummer: string, verdeckt = false): void {
  const eine = zustand.mitteilungen[nummer]
  if (!eine) return
  if (verdeckt) eine.text = ''
  eine.raus = jetzt()
  versenden(zustand, nummer, eine)
}

/** How to tell of it by now: the member may have read, muted, locked, left or switched off what it is about. */
function nunNoch(zustand: Zustand, eine: Mitteilung) {
  const { an, wer: von, daten, kategorie = '' } = eine
  const { art, match_id } = daten
  if (kategorie && !kategorien(zustand, an)[kategorie]) return 'still'
  if (!nochNeu(zustand, eine)) return 'still'
  const chat = chatVon(zustand, eine)
  const wer = zustand.mitglieder[an]
  if (!chat && art === 'raum_chat') return 'still'
  if (!chat || !wer) return 'ganz'
  // It speaks of a room that somebody has opened: asks the member in, or tells its host of it.
  if (chat.art === 'gruppe' && art === 'raum_chat') {
    const drin = chat.leute.includes(an)
    return (von ? !drin && stehtOffen(zustand, chat, an) : drin) ? 'ganz' : 'still'
  }
  if (!chat.leute.includes(an) || getrennt(zustand, chat)) return 'still'
  // Whoever was taken into a group hears of it before anybody has written there.
  const kennt = match_id !== undefined || chat.je[an]?.gelesen !== undefined
  const gelesen = kennt && VON_NACHRICHTEN.includes(kategorie) && !ungelesene(chat, wer).length
  return gelesen ? 'still' : ankuendigung(chat, an)
}

export const neue = modul()

/** What a browser has to show since it last asked. Its first call learns where to go on, and what still rings. */
neue.get('/me/push/neue', (c) => {
  const zustand = c.get('zustand')
  const { id } = c.get('ich')
  const seit = zahl(c.req.query('seit'))
  const bis = jetzt()
  const passt = (eine: Mitteilung) => {
    const { raus = 0 } = eine
    if (eine.vorbei || ausVerlassenem(zustand, eine)) return false
    if (eine.daten.gruppenanruf_id && !klingelt(zustand, eine)) return false
    return seit ? raus >= seit && raus < bis : eine.daten.gruppenanruf_id !== undefined
  }
  const seine = fuerMitglied(zustand.mitteilungen, id)
  const neue = seine.filter(([, eine]) => passt(eine))
  for (const [, { daten, nachricht }] of neue) {
    const chat = eintrag(zustand.chats.chats, daten.match_id)
    if (chat && typeof nachricht === 'number') zustellen(chat, c.get('ich'), nachricht)
  }
  return c.json<PushNeues>({
    neue: neue.map(([nummer, eine]) => nachAussen(zustand, nummer, eine, nenntInApp(zustand, eine))),
    klingeln: seine.flatMap(([nummer, eine]) => (klingelt(zustand, eine) ? nummer : [])),
    bis,
  })
})

/** It quotes a chat to which the member no longer belongs. */
const ausVerlassenem = (zustand: Zustand, eine: Mitteilung): boolean =>
  typeof eine.nachricht === 'number' && !chatVon(zustand, eine)?.leute.includes(eine.an)

/** The open app names whom and what it tells of, as the inbox does: only while the member still finds that there. */
const nenntInApp = (zustand: Zustand, eine: Mitteilung): boolean =>
  klingelt(zustand, eine) || nunNoch(zustand, eine) === 'ganz'

/** A call of several has no other sign in the app than this; those of two ring by themselves. */
function klingelt(
  { calls }: Zustand,
  { an, daten: { gruppenanruf_id } }: Pick<Mitteilung, 'an' | 'daten'>,
): boolean {
  const anruf = eintrag(calls.gruppenanrufe, gruppenanruf_id)
  return anruf !== undefined && !anruf.ende && anruf.leute[an]?.status === 'klingelt'
}
