import type { Direktanfrage, Posteingang } from '../../src/chats/typen'
import { finden } from '../finden'
import { gemeinsameZahl } from '../friends/gemeinsames'
import { text } from '../lesen'
import { medienAblauf } from '../media/chatmedien/ablauf'
import type { Mitglied } from '../mitglied'
import { pimoZeile } from '../pimo/faden/nachrichten'
import { hauptfoto } from '../profile/hauptfoto'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { type Anfrage as Aufruf, abwesend, koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { chatId, offeneAnfragen, raumHerkunft } from './anfrage'
import { betrugsmuster } from './betrugsmuster'
import { eigenes, meinChat, offeneChats, zuZweit } from './chat'
import type { Anfrage, Eigenes } from './typen'
import { ausstehend } from './ungelesen'
import { chatZeilen, wartet } from './zeilen'

/** All conversations of a member in one list, and what the member has set for each. */
export const posteingang = modul()

posteingang.get('/me/posteingang', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  zustellen(zustand, ich)
  // Back in the list, the member has no chat before them.
  if (!abwesend(c)) delete zustand.push.vorAugen[ich.id]
  const chats = chatZeilen(zustand, ich)
  const wartende = chats.filter(wartet)
  return c.json<Posteingang>({
    chats,
    anfragen: offeneAnfragen(zustand, ich)
      .filter(({ an }) => an === ich.id)
      .sort((a, b) => b.at - a.at)
      .map((anfrage) => anMich(zustand, ich, anfrage)),
    ungelesen: wartende.length,
    medien_ablauf: medienAblauf(zustand, ich),
    pimo: pimoZeile(zustand, ich.id),
    ungelesen_je: {
      direkt: wartende.filter(({ art }) => art === 'direkt').length,
      event: wartende.filter(({ art }) => art === 'event').length,
    },
  })
})

posteingang.post('/me/posteingang/favorit', async (c) => {
  const { schluessel, favorit } = await koerper<{ schluessel: string; favorit: boolean }>(c)
  eingestellt(c, schluessel).favorit = favorit === true
  return c.json({ ok: true })
})

posteingang.post('/me/posteingang/gesperrt', async (c) => {
  const { schluessel, gesperrt } = await koerper<{ schluessel: string; gesperrt: boolean }>(c)
  eingestellt(c, schluessel).gesperrt = gesperrt === true
  return c.json({ ok: true })
})

const STUMM_MS: Record<string, number> = {
  '8h': 8 * 3600_000,
  '1w': 7 * 24 * 3600_000,
  immer: Number.MAX_SAFE_INTEGER,
}

posteingang.post('/me/posteingang/stumm', async (c) => {
  const { schluessel, stumm, dauer } = await koerper<{ schluessel: string; stumm: boolean; dauer: string }>(c)
  const eines = eingestellt(c, schluessel)
  if (stumm)
    eines.stummBis = jetzt() + finden(STUMM_MS, dauer, t('abw.stumm_dauer', 'So lange geht das nicht.'))
  else delete eines.stummBis
  return c.json({ ok: true })
})

/** What the member has set for a row, found by the row's key. */
function eingestellt(c: Aufruf, schluessel: unknown): Eigenes {
  const ich = c.get('ich')
  const [, id] = /^[dr]:(.+)$/.exec(text(schluessel)) ?? []
  return eigenes(
    meinChat(c.get('zustand'), ich, id, () => true),
    ich,
  )
}

/** Whoever loads the inbox has got the messages, though not read them. */
function zustellen(zustand: Zustand, ich: Mitglied): void {
  for (const chat of offeneChats(zustand, ich).filter(zuZweit)) {
    for (const nachricht of ausstehend(chat, ich, 'zugestellt')) nachricht.zugestellt = jetzt()
  }
}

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
    herkunft: raumHerkunft(raum),
    text,
    hinweis: betrugsmuster(text),
    neu: !gesehen,
  }
}
