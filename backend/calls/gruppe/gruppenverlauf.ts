import type { Anrufeintrag } from '../../../src/calls/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { blockiert, chatZuZweit } from '../../chats/chat'
import { personFuer } from '../../friends/person'
import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'
import type { Gruppenanruf } from '../typen'
import { gehoertDazu } from './gruppenanruf'

type Gegenueber = Pick<Anrufeintrag, 'name' | 'user_id' | 'gruppe_id' | 'foto' | 'match_id' | 'favorit'>

/** The calls of several that have ended since then, for whoever began them or was rung. */
export const gruppenverlauf = (zustand: Zustand, ich: string, seit = 0): Anrufeintrag[] =>
  Object.values(nurLesen(zustand.calls.gruppenanrufe)).flatMap((anruf) => {
    const wer = (anruf.ende ?? 0) > seit && gegenueber(zustand, anruf, ich)
    if (!wer) return []
    const { status, gekommen, gegangen = 0 } = eintrag(anruf.leute, ich) ?? {}
    const vonMir = anruf.von === ich
    return {
      anruf_id: anruf.id,
      ...wer,
      video: anruf.video,
      richtung: vonMir ? 'raus' : 'rein',
      verpasst: !vonMir && !gekommen && status !== 'abgelehnt',
      zeit: serverZeit(anruf.beginn),
      dauer_s: gekommen ? Math.round((gegangen - gekommen) / 1000) : 0,
    }
  })

/** The group; for whoever does not belong to it, the one who has added them. What is locked shows nowhere else. */
function gegenueber(zustand: Zustand, anruf: Gruppenanruf, ich: string): Gegenueber | undefined {
  const mein = eintrag(anruf.leute, ich)
  if (!mein && anruf.von !== ich) return undefined
  const { von = '' } = mein ?? {}
  const gruppe = gehoertDazu(zustand, anruf, ich)
  const chat = gruppe ? zustand.chats.chats[anruf.gruppe ?? ''] : chatZuZweit(zustand, ich, von)
  const { gesperrt, favorit = false } = chat?.je[ich] ?? {}
  if (gesperrt) return undefined
  if (gruppe) return { name: chat?.name ?? '', gruppe_id: chat && raumnummer(chat.id), favorit }
  if (!zustand.mitglieder[von] || blockiert(zustand, ich, von)) return undefined
  return { ...personFuer(zustand, ich, von), match_id: chat?.ruht ? undefined : chat?.id, favorit }
}
