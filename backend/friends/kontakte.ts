import type { ErsteNachricht, Fund, Suchergebnis } from '../../src/friends/typen'
import { bremsen, heuteGenug, TAG } from '../bremsen'
import { anfragenZwischen } from '../chats/anfragen/anfrage'
import { anschreiben } from '../chats/anfragen/anschreiben'
import { chatZuZweit } from '../chats/chat'
import { handyPruefen } from '../chats/schreiben/sendenPruefen'
import { textPruefen } from '../chats/schreiben/textPruefen'
import { text } from '../lesen'
import { nummerIn } from '../promoter/einladerSuchen'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { beweisen, beweisPruefen } from './beweis'
import { status } from './freundschaft'
import { gefundenMerken } from './gefunden'
import { gemeinsameZahl } from './gemeinsames'
import { heuteNoch, nummerPruefen } from './nachNummern'
import { gemeinter, personFuer } from './person'
import { type Gefunden, suchen } from './suchen'

const SUCHEN_JE_TAG = 200
/** Nobody shall learn from us which of many numbers or addresses have an account. */
const GENAUE_JE_TAG = 40

/** Finding somebody, and the first word to them. */
export const kontakte = modul()

kontakte.post('/me/kontakte/finden', async (c) => {
  const { q, land } = await koerper<{ q: string; land: string }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const worte = text(q).trim().slice(0, 200)
  const nummer = nummerIn(worte, text(land))
  bremsen(c, 'kontaktsuche', SUCHEN_JE_TAG, TAG)
  if (nummer) nummerPruefen(c)
  if ((nummer || /.@/.test(worte)) && !heuteNoch(c, 'kontaktsuche genau', GENAUE_JE_TAG)) throw heuteGenug()
  return c.json<Suchergebnis>({
    personen: worte ? suchen(zustand, ich, worte, nummer).map((wer) => fund(zustand, ich.id, wer)) : [],
    art: nummer ? 'nummer' : 'name',
    nummer,
  })
})

/** Reaches a stranger as a request; whoever has a chat with the member already finds it there. */
kontakte.post('/me/kontakte/nachricht', async (c) => {
  const { text: worte, ...such } = await koerper<{ text: string; an: string; bis: number; siegel: string }>(c)
  handyPruefen(c)
  const wer = gemeinter(c, beweisPruefen(c.get('ich').id, such)).id
  const inhalt = textPruefen(worte)
  const match_id = anschreiben(c, wer, inhalt)
  return c.json<ErsteNachricht>(match_id ? { status: 'chat', match_id } : { status: 'gesendet' })
})

function fund(zustand: Zustand, ich: string, { id, benutzername, findbar_benutzername }: Gefunden): Fund {
  gefundenMerken(zustand, ich, id)
  return {
    ...personFuer(zustand, ich, id),
    benutzername: findbar_benutzername === false ? undefined : benutzername,
    gemeinsame_freunde: gemeinsameZahl(zustand, ich, id),
    status: status(zustand, ich, id),
    chat_id: chatZuZweit(zustand, ich, id)?.id,
    nachricht_gesendet: anfragenZwischen(zustand, ich, id).some(({ von, text }) => von === ich && text),
    such: beweisen(ich, id),
  }
}
