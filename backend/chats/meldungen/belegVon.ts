import { eintrag } from '../../../src/shell/eintrag'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { FORMATE } from '../../media/chatmedien/formate'
import { quelleVon } from '../../media/chatmedien/zweitmedium'
import { DOKUMENTTYP } from '../../media/dokumente/dokumentart'
import type { Zustand } from '../../zustand'
import { chatZuZweit } from '../chat'
import { inWorten } from '../nachricht'
import type { Beleg, Gespeichert } from '../typen'
import { anonym } from '../wer'

/** A message as a report keeps it: what it says, also on its picture, and its file. */
export function belegVon({ media }: Zustand, nachricht: NurLesbar<Gespeichert>): Beleg {
  const { at, medium: lage, beilage } = nachricht
  const medium = lage && media.medien[lage.id]
  const dokument = beilage?.art === 'dokument' ? eintrag(media.dokumente, beilage.id) : undefined
  const datei = medium?.dateien.ganz || dokument?.datei
  const typ = medium ? FORMATE[medium.art].typ : dokument && DOKUMENTTYP[dokument.endung]
  const darauf = medium?.overlay?.texte?.map(({ text }) => text) ?? []
  return {
    at,
    worte: [inWorten(nachricht), medium?.worte, dokument?.name, ...darauf].filter(Boolean).join(' · '),
    ...(datei && { datei, typ }),
    ...(medium && { was: { art: 'medium', id: medium.id, quelle: quelleVon(medium) } as const }),
  }
}

const LETZTE = 10

/**
 * What a member has sent another last, or wrote where both are: it stands for whatever a report of the person is about.
 */
export function letzteBelege(zustand: Zustand, von: string, an: string): Beleg[] {
  const gefragt = Object.values(zustand.chats.anfragen).filter(
    (anfrage) => anfrage.von === von && anfrage.an === an && anfrage.text && !anfrage.chat,
  )
  const zuZweit = chatZuZweit(zustand, von, an)
  const gemeinsame = Object.values(nurLesen(zustand.chats.chats)).filter(
    // What they write under an alias must not lie with their name.
    (chat) => chat.leute.includes(von) && chat.leute.includes(an) && !anonym(chat, von),
  )
  const geschrieben = (zuZweit ? [zuZweit] : gemeinsame).flatMap(({ nachrichten }) => nachrichten)
  return [
    ...gefragt.map(({ at, text = '' }) => ({ at, worte: text })),
    ...geschrieben
      .filter((nachricht) => nachricht.von === von && !nachricht.geloescht)
      .sort((eine, andere) => eine.id - andere.id)
      .slice(-LETZTE)
      .map((nachricht) => belegVon(zustand, nachricht)),
  ]
}
