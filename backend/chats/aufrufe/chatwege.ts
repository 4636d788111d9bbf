import type { TeilbareErlebnisse } from '../../../src/chats/beilage/typen'
import type { MediumGesendet } from '../../../src/media/typen'
import { Abweisung } from '../../Abweisung'
import { teilbareErlebnisse } from '../../experiences/erlebnisBeilage'
import type { NurLesbar } from '../../lager/beobachten'
import { mediumAnnehmen } from '../../media/chatmedien/annehmen'
import { mediumSenden } from '../../media/chatmedien/mediumSenden'
import { dokumentAnnehmen, dokumentSenden } from '../../media/dokumente/annehmen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { koerper, type modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { beilageLesen } from '../beilagen/beilagen'
import { schreibenPruefen, sichtbare } from '../chat'
import { schonGesendet, senden } from '../nachricht'
import { codePruefen, schlossPruefen } from '../schloss'
import { handyPruefen, sendenPruefen } from '../schreiben/sendenPruefen'
import { sendungPruefen, versandPruefen } from '../schreiben/textPruefen'
import { istStelle, seite, type Wunsch, wunschVon } from '../seite'
import { timerSetzen } from '../timer'
import type { Chat, Gespeichert } from '../typen'

type Finden = (c: Ruf) => Chat

/** A kind of chat, by what its calls differ in. */
interface Chatart {
  /** The address of one chat; the others lie below it. */
  weg: string
  /** Where a new text goes. */
  senden: string
  /** The chat of the member's that a call is about. */
  finden: Finden
  /** The chat as it stands, or what is new in it. */
  stand: (zustand: Zustand, chat: Chat, ich: Mitglied, wunsch: Wunsch) => object
  nachricht: (zustand: Zustand, chat: Chat, ich: Mitglied, nachricht: NurLesbar<Gespeichert>) => object
  /** What is sent is answered with the chat as it stands, rather than by itself. */
  antwortetGanz?: boolean
  /** It takes texts, media and stickers, and nothing else. */
  schlicht?: true
  /** Whom a new text mentions. */
  erwaehnt?: (zustand: Zustand, chat: Chat, ich: Mitglied, text: string, gewaehlt: unknown) => string[]
}

/** Enters the calls by which a kind of chat is read and written in. */
export function chatwege(wege: ReturnType<typeof modul>, art: Chatart): void {
  const { weg } = art
  // What is written is answered with what the chat holds.
  const finden: Finden = (c) => {
    const chat = art.finden(c)
    codePruefen(c, chat)
    return chat
  }
  const umstaende = (c: Ruf) => [c.get('zustand'), finden(c), c.get('ich')] as const
  const ganz = (c: Ruf) => (art.antwortetGanz ? art.stand(...umstaende(c), wunschVon(c)) : undefined)
  const gesendet = (c: Ruf, neu: Gespeichert) => c.json(ganz(c) ?? art.nachricht(...umstaende(c), neu))

  wege.get(weg, (c) => {
    const [zustand, chat, ich] = umstaende(c)
    schlossPruefen(c, chat)
    const wunsch = wunschVon(c)
    if (!istStelle(wunsch)) return c.json(art.stand(zustand, chat, ich, wunsch))
    return c.json(seite(chat, ich, wunsch, (eine) => art.nachricht(zustand, chat, ich, eine)))
  })

  wege.post(art.senden, async (c) => {
    const { antwort_auf, erwaehnt, ...rest } = await koerper<Record<string, unknown>>(c)
    const [zustand, chat, ich] = umstaende(c)
    schreibenPruefen(zustand, chat, ich)
    sendenPruefen(c)
    const neu = sendungPruefen(rest)
    const nachricht = senden(zustand, chat, ich.id, {
      ...neu,
      antwortAuf: sichtbare(chat, ich.id, antwort_auf)?.id,
      erwaehnt: art.erwaehnt?.(zustand, chat, ich, neu.text, erwaehnt),
    })
    delete zustand.chats.tippt[chat.id]?.[ich.id]
    return gesendet(c, nachricht)
  })

  wege.post(`${weg}/beilage`, async (c) => {
    const felder = await koerper<Record<string, unknown>>(c)
    const [zustand, chat, ich] = umstaende(c)
    schreibenPruefen(zustand, chat, ich)
    sendenPruefen(c)
    const versand = versandPruefen(felder.versand)
    // Before anything is kept for it: a second poll or place would belong to no message.
    const schon = schonGesendet(chat, ich.id, versand)
    if (schon) return gesendet(c, schon)
    const neu = { versand, beilage: beilageLesen(c, chat, felder) }
    return gesendet(c, senden(zustand, chat, ich.id, neu))
  })

  wege.post(`${weg}/medium`, async (c) => {
    const medium = await hochladen(c, finden, mediumAnnehmen, mediumSenden)
    return c.json<MediumGesendet>({ medium, ...ganz(c) })
  })

  if (art.schlicht) return

  wege.get(`${weg}/erlebnisse`, (c) => {
    const [zustand, chat, ich] = umstaende(c)
    schlossPruefen(c, chat)
    return c.json<TeilbareErlebnisse>(teilbareErlebnisse(zustand, chat, ich))
  })

  wege.put(`${weg}/timer`, async (c) => {
    const { sekunden } = await koerper<{ sekunden: number }>(c)
    const [zustand, chat, ich] = umstaende(c)
    schreibenPruefen(zustand, chat, ich)
    sendenPruefen(c)
    timerSetzen(zustand, chat, ich, sekunden)
    return c.json(ganz(c) ?? { ok: true })
  })

  wege.post(`${weg}/dokument`, async (c) => {
    // Among strangers nobody knows whose file they open.
    if (finden(c).art === 'thema')
      throw new Abweisung(400, t('abw.beilage', 'Das geht in diesem Chat nicht.'))
    await hochladen(c, finden, dokumentAnnehmen, dokumentSenden)
    return c.json(ganz(c) ?? { ok: true })
  })
}

/** Takes a file in, and sends it into the chat. */
export async function hochladen<Was, Gesendet>(
  c: Ruf,
  finden: Finden,
  annehmen: (c: Ruf) => Promise<Was>,
  schicken: (c: Ruf, chat: Chat, was: Was) => Gesendet,
): Promise<Gesendet> {
  const offen = () => {
    const chat = finden(c)
    schreibenPruefen(c.get('zustand'), chat, c.get('ich'))
    return chat
  }
  offen()
  handyPruefen(c)
  const angenommen = await annehmen(c)
  // The connection may have ended while it came in.
  return schicken(c, offen(), angenommen)
}
