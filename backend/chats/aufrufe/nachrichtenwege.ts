import { Abweisung } from '../../Abweisung'
import { nichtMehrZaehlen } from '../../media/snaps/serien'
import { t } from '../../texte'
import { koerper, type modul, type Ruf } from '../../umgebung'
import { mitmachenPruefen, schreibenPruefen } from '../chat'
import { belegVon } from '../meldungen/belegVon'
import { melden } from '../meldungen/melden'
import { leeren } from '../nachricht'
import type { Chat, Gespeichert } from '../typen'
import { eigenePruefen, reagieren, umschreiben, vorhanden } from '../umgang'

/** How the messages of a kind of chat are called. An address without `:nachricht` finds its id in the body. */
interface Nachrichtenart {
  /** Where one is changed, and deleted for all. */
  weg?: string
  reaktion: string
  /** Where one is reported; between two, the other is. */
  melden?: string
  /** A message by its id from outside, in a chat of the member's. */
  finden: (c: Ruf, id: unknown) => { chat: Chat; nachricht?: Gespeichert }
}

/** Enters what members do with a message before all who see it. */
export function nachrichtenwege(wege: ReturnType<typeof modul>, art: Nachrichtenart): void {
  function diese(c: Ruf, id: unknown = c.req.param('nachricht')) {
    const { chat, nachricht } = art.finden(c, id)
    return { zustand: c.get('zustand'), ich: c.get('ich'), chat, nachricht: vorhanden(nachricht) }
  }

  wege.post(art.reaktion, async (c) => {
    const { nachricht_id, emoji } = await koerper<{ nachricht_id: number; emoji: string }>(c)
    const { zustand, chat, ich, nachricht } = diese(c, c.req.param('nachricht') ?? nachricht_id)
    mitmachenPruefen(zustand, chat, ich)
    return c.json(reagieren(zustand, chat, nachricht, ich, emoji))
  })

  if (art.weg) aendernwege(art.weg)
  if (!art.melden) return
  wege.post(art.melden, async (c) => {
    const { nachricht_id, grund } = await koerper<{ nachricht_id: number; grund: string }>(c)
    const { chat, ich, nachricht, zustand } = diese(c, nachricht_id)
    if (nachricht.von === ich.id) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
    melden(c, nachricht.von, grund, nachricht.text, { belege: [belegVon(zustand, nachricht)], chat: chat.id })
    return c.json({ ok: true })
  })

  function aendernwege(weg: string) {
    wege.patch(weg, async (c) => {
      const { text } = await koerper<{ text: string }>(c)
      const { zustand, chat, ich, nachricht } = diese(c)
      schreibenPruefen(zustand, chat, ich)
      umschreiben(zustand, nachricht, ich, text)
      delete zustand.chats.tippt[chat.id]?.[ich.id]
      return c.json({ text: nachricht.text, bearbeitet: true })
    })

    /** One's own words can be taken back after the end too. */
    wege.delete(weg, (c) => {
      const { zustand, chat, ich, nachricht } = diese(c)
      eigenePruefen(
        nachricht,
        ich,
        t('abw.loeschen_fremd', 'Für alle löschen kannst du nur deine eigenen Nachrichten.'),
      )
      if (nachricht.medium) nichtMehrZaehlen(zustand, chat, zustand.media.medien[nachricht.medium.id])
      leeren(zustand, chat, nachricht)
      return c.json({ ok: true })
    })
  }
}
