import type { NachrichtInfo } from '../../src/chats/typen'
import type { Abschrift } from '../../src/media/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { istSprache } from '../../src/texts/sprachen'
import { Abweisung } from '../Abweisung'
import { abschriftVon } from '../media/chatmedien/abschrift'
import { meins } from '../profile/meinProfil'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { nachrichtenwege } from './aufrufe/nachrichtenwege'
import { beideWollen, meineNachricht, schreibenPruefen } from './chat'
import { fixierte } from './fixierte'
import { codePruefen } from './schloss'
import type { Gespeichert } from './typen'
import { uebersetzen } from './uebersetzen/uebersetzen'
import { vorhanden } from './umgang'

/** What members do with the messages of their chats. */
export const nachrichten = modul()

/** For the member alone; what goes for both comes after it. */
nachrichten.delete('/me/nachrichten/:nachricht', async (c, next) => {
  const fuer = c.req.query('fuer')
  if (fuer === 'alle') return next()
  if (fuer !== 'mich')
    throw new Abweisung(400, t('abw.loeschen_wer', 'Für wen soll die Nachricht gelöscht werden?'))
  const { ich, nachricht } = diese(c)
  nachricht.entferntVon[ich.id] = jetzt()
  return c.json({ ok: true })
})

nachrichtenwege(nachrichten, {
  weg: '/me/nachrichten/:nachricht',
  reaktion: '/me/nachrichten/:nachricht/reaktion',
  finden: (c, id) => meineNachricht(c.get('zustand'), c.get('ich'), id),
})

nachrichten.post('/me/nachrichten/:nachricht/fixieren', async (c) => {
  const { chat, ich, nachricht } = diese(c)
  schreibenPruefen(c.get('zustand'), chat, ich)
  vorhanden(nachricht)
  const { an } = await koerper<{ an: boolean }>(c)
  const andere = chat.fixiert.filter((id) => id !== nachricht.id)
  chat.fixiert = an === true ? [nachricht.id, ...andere] : andere
  return c.json({ fixiert_liste: fixierte(chat, ich) })
})

/** Only the member sees their stars. */
nachrichten.post('/me/nachrichten/:nachricht/markieren', async (c) => {
  const { ich, nachricht } = diese(c)
  const { an } = await koerper<{ an: boolean }>(c)
  const markiert = an === true && !nachricht.geloescht
  const andere = nachricht.markiertVon.filter((wer) => wer !== ich.id)
  nachricht.markiertVon = markiert ? [...andere, ich.id] : andere
  return c.json({ markiert })
})

nachrichten.post('/me/nachrichten/:nachricht/uebersetzen', async (c) => {
  const { ich, nachricht } = diese(c)
  const { ziel } = await koerper<{ ziel: string }>(c)
  kiPruefen(c)
  if (!istSprache(ziel)) throw new Abweisung(400, t('abw.sprache', 'Diese Sprache kennen wir nicht.'))
  const text = uebersetzen(nachricht.text || abschreiben(c, nachricht).text, ziel)
  const bisher = nachricht.uebersetztFuer
  nachricht.uebersetztFuer = { ...bisher, [ich.id]: { ...bisher?.[ich.id], [ziel]: text } }
  return c.json({ text })
})

/** What was said, in writing; only who asks for it sees it. */
nachrichten.post('/me/nachrichten/:nachricht/abschrift', (c) => {
  const { nachricht } = diese(c)
  kiPruefen(c)
  return c.json<Abschrift>(abschreiben(c, nachricht))
})

nachrichten.get('/me/nachrichten/:nachricht/info', (c) => {
  const { chat, ich, nachricht } = diese(c)
  if (nachricht.von !== ich.id)
    throw new Abweisung(403, t('abw.info_fremd', 'Das steht nur bei deinen eigenen Nachrichten.'))
  const { at, zugestellt, gelesen, lesenGezeigt } = nachricht
  return c.json<NachrichtInfo>({
    gesendet: serverZeit(at),
    zugestellt: zugestellt ? serverZeit(zugestellt) : '',
    gelesen: gelesen && lesenGezeigt ? serverZeit(gelesen) : '',
    lesebestaetigung: beideWollen(c.get('zustand'), chat, 'read_receipts'),
  })
})

function kiPruefen(c: Hier): void {
  if (meins(c).einwilligungen.ki) return
  throw new Abweisung(403, t('abw.uebersetzen_ki', 'Übersetzen braucht die KI-Einwilligung.'))
}

function abschreiben(c: Hier, { medium }: Gespeichert): Abschrift {
  const stimme = medium && c.get('zustand').media.medien[medium.id]
  if (stimme?.art !== 'sprache') throw new Abweisung(400, t('abw.hier_nicht', 'Das geht hier nicht.'))
  const abschrift = abschriftVon(stimme)
  if (!abschrift) {
    throw new Abweisung(422, t('abw.abschrift', 'Diese Aufnahme können wir leider nicht als Text schreiben.'))
  }
  stimme.abgeschrieben = { ...stimme.abgeschrieben, [c.get('ich').id]: jetzt() }
  return abschrift
}

type Hier = Ruf<'/me/nachrichten/:nachricht'>

/** The message that the call is about, in a chat of the member's. */
function diese(c: Hier) {
  const ich = c.get('ich')
  const gefunden = meineNachricht(c.get('zustand'), ich, c.req.param('nachricht'))
  codePruefen(c, gefunden.chat)
  return { ich, ...gefunden }
}
