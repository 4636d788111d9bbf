import { compress } from 'hono/compress'
import type { Direktanfrage, LetzteNachricht, Posteingang } from '../../../src/chats/zeile/typen'
import { gemeinsameZahl } from '../../friends/gemeinsames'
import { medienAblauf } from '../../media/chatmedien/ablauf'
import type { Mitglied } from '../../mitglied'
import { pimoZeile } from '../../pimo/faden/nachrichten'
import { hauptfoto } from '../../profile/hauptfoto'
import { einstiegOffen } from '../../promoter/einstieg'
import { abwesend, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { chatId, offeneAnfragen, raumHerkunft } from '../anfragen/anfrage'
import { betrugsmuster } from '../anfragen/betrugsmuster'
import { offeneChats, zuZweit } from '../chat'
import { schlossAuf } from '../schloss'
import type { Anfrage } from '../typen'
import { zustellen } from '../ungelesen'
import { chatZeilen, wartet, zaehlt } from './zeilen'

/** All conversations of a member in one list. */
export const posteingang = modul()

posteingang.get('/me/posteingang', compress(), (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  // Whoever loads the inbox has got the messages, though not read them.
  for (const chat of offeneChats(zustand, ich).filter(zuZweit)) zustellen(chat, ich)
  // Back in the list, the member has no chat before them, unless the list stands beside it.
  if (!abwesend(c) && c.req.query('daneben') !== '1') delete zustand.push.vorAugen[ich.id]
  const chats = chatZeilen(zustand, ich).map((zeile) =>
    zeile.gesperrt && zeile.letzte && !schlossAuf(c)
      ? { ...zeile, letzte: ohneWorte(zeile.letzte), snap_letzte: undefined, snaps_neu: undefined }
      : zeile,
  )
  const { archivBehalten = false, listen = [] } = zustand.chats.ordnung[ich.id] ?? {}
  const wartende = chats.filter(zaehlt)
  return c.json<Posteingang>({
    chats,
    anfragen: offeneAnfragen(zustand, ich)
      .filter(({ an }) => an === ich.id)
      .sort((a, b) => b.at - a.at)
      .map((anfrage) => anMich(zustand, ich, anfrage)),
    ungelesen: wartende.length,
    archiv: {
      behalten: archivBehalten,
      ungelesen: chats.filter((zeile) => zeile.im_archiv && !zeile.gesperrt && wartet(zeile)).length,
    },
    medien_ablauf: medienAblauf(zustand, ich),
    pimo: pimoZeile(zustand, ich),
    einstieg: einstiegOffen(zustand, ich),
    ungelesen_je: {
      direkt: wartende.filter(({ art }) => art === 'direkt').length,
      event: wartende.filter(({ art }) => art === 'event').length,
      ...Object.fromEntries(
        listen.map(({ id }) => [
          `liste:${id}`,
          wartende.filter((zeile) => zeile.listen?.includes(id)).length,
        ]),
      ),
    },
  })
})

const ohneWorte = ({ at, von_mir }: LetzteNachricht): LetzteNachricht => ({ at, von_mir, text: '' })

function anMich(zustand: Zustand, ich: Mitglied, anfrage: Anfrage): Direktanfrage {
  const { id, von, raum, text, gesehen } = anfrage
  return {
    id,
    anfrage_id: id,
    user_id: von,
    name: zustand.mitglieder[von]?.konto.display_name ?? '',
    foto: hauptfoto(zustand, von),
    chat_id: chatId(anfrage),
    kontakt: !raum,
    gemeinsame: raum ? undefined : gemeinsameZahl(zustand, ich.id, von),
    herkunft: raumHerkunft(zustand, raum),
    text,
    hinweis: betrugsmuster(text),
    neu: !gesehen,
  }
}
