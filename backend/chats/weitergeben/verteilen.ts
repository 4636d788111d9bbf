import type { Verteilt, Weiterleitungsziel } from '../../../src/chats/weiterleiten/typen'
import { MAX_ZIELE, zielSchluessel } from '../../../src/chats/weiterleiten/zielSchluessel'
import { eigenerRaum } from '../../../src/shell/eigenerRaum'
import { Abweisung } from '../../Abweisung'
import { darfNoch, MINUTE, nochFrei } from '../../bremsen'
import type { Mitglied } from '../../mitglied'
import { t, type Uebersetzt } from '../../texte'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { getrennt } from '../chat'
import { chatZeilen } from '../posteingang/zeilen'
import { schreibsperre } from '../schreiben/schreibsperre'
import { selfieFehlt } from '../schreiben/selfieFehlt'
import { handyPruefen } from '../schreiben/sendenPruefen'
import type { Chat } from '../typen'

/** Among so many chats an hour nobody spreads by hand what is worth reading. */
export const JE_STUNDE = 60

const STUNDE = 60 * MINUTE

interface Ziel extends Weiterleitungsziel {
  chat: Chat
}

/** Where the member may write right now, in the order of the inbox. What lies behind the phone's lock stays there. */
export const zieleVon = (zustand: Zustand, ich: Mitglied): Ziel[] =>
  chatZeilen(zustand, ich)
    .filter(({ gesperrt }) => !gesperrt)
    .flatMap(({ art, chat_id = '', kunden_id = '', name }): Ziel[] => {
      const gruppe = art === 'gruppe'
      const chat = zustand.chats.chats[gruppe ? eigenerRaum(kunden_id) : chat_id]
      if ((!gruppe && art !== 'direkt') || !chat) return []
      if (getrennt(zustand, chat) || selfieFehlt(zustand, chat, ich)) return []
      if (schreibsperre(zustand, chat, ich.id)) return []
      return [{ art: gruppe ? 'gruppe' : 'direkt', id: gruppe ? kunden_id : chat_id, name, chat }]
    })

export const ohneChat = ({ art, id, name }: Ziel): Weiterleitungsziel => ({ art, id, name })

export const restStunde = (c: Ruf): number => nochFrei(c, 'weitergeben', JE_STUNDE, STUNDE)

export interface Sendung {
  /** A try before has brought it there. */
  schon: (chat: Chat) => boolean
  senden: (chat: Chat) => void
  /** Why this chat doesn't get what others do. */
  grund?: (chat: Chat) => Uebersetzt | undefined
}

/** Sends something to each target that the call names, as far as the hour allows. */
export function verteilen(c: Ruf, gewuenscht: unknown, { schon, senden, grund }: Sendung): Verteilt {
  handyPruefen(c)
  const moegliche = new Map(
    zieleVon(c.get('zustand'), c.get('ich')).map((ziel) => [zielSchluessel(ziel), ziel]),
  )
  const ziele = zieleLesen(gewuenscht)
  if (!restStunde(c) && !ziele.some((eines) => gesendet(moegliche.get(zielSchluessel(eines))))) {
    throw new Abweisung(429, genug())
  }
  function gesendet(ziel?: Ziel): boolean {
    return ziel !== undefined && schon(ziel.chat)
  }
  const ergebnisse = ziele.map(({ art, id }) => {
    const ziel = moegliche.get(zielSchluessel({ art, id }))
    if (!ziel) {
      return { art, id, ok: false, grund: t('abw.ziel_zu', 'Dieser Chat nimmt gerade nichts an.') }
    }
    if (gesendet(ziel)) return { art, id, ok: true }
    const warum = grund?.(ziel.chat)
    if (warum) return { art, id, ok: false, grund: warum }
    if (!darfNoch(c, 'weitergeben', JE_STUNDE, STUNDE)) return { art, id, ok: false, grund: genug() }
    senden(ziel.chat)
    return { art, id, ok: true }
  })
  const ok = ergebnisse.filter((eines) => eines.ok).length
  return { ok, fehler: ergebnisse.length - ok, ergebnisse, rest_stunde: restStunde(c) }
}

const genug = () => t('abw.weiter_stunde', 'Für diese Stunde ist es genug. Versuch es später noch einmal.')

function zieleLesen(gewuenscht: unknown): Pick<Weiterleitungsziel, 'art' | 'id'>[] {
  const ziele = new Map<string, Pick<Weiterleitungsziel, 'art' | 'id'>>()
  for (const eines of Array.isArray(gewuenscht) ? gewuenscht : []) {
    const { art, id } = (eines ?? {}) as Record<string, unknown>
    if ((art !== 'direkt' && art !== 'gruppe') || typeof id !== 'string') continue
    ziele.set(zielSchluessel({ art, id }), { art, id })
  }
  if (ziele.size > 0 && ziele.size <= MAX_ZIELE) return [...ziele.values()]
  throw new Abweisung(
    400,
    t('abw.ziele', 'Wähle mindestens einen Chat und höchstens {max}.', { max: MAX_ZIELE }),
  )
}
