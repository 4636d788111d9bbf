import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { beilageVor } from '../../chats/beilagen/beilageGeaendert'
import { meinChat } from '../../chats/chat'
import { codePruefen } from '../../chats/schloss'
import { t } from '../../texte'
import { modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { teilAntwort } from '../chatmedien/teilAntwort'
import { linkVon, schluesselGeben } from '../links'
import { DOKUMENTTYP } from './dokumentart'
import type { Dokument } from './typen'

/** The documents of chats. They leave as downloads alone: a page of ours must show nothing that members have made. */
export const dokumente = modul()

dokumente.post('/me/chat-dokumente/:id/link', (c) => {
  const id = c.req.param('id')
  const { chat } = dokumentFuer(c.get('zustand'), id, c.get('ich').id)
  codePruefen(
    c,
    meinChat(c.get('zustand'), c.get('ich'), chat, () => true),
  )
  return c.json({ url: `/chatdokumente/${id}${schluesselGeben(c, id)}` })
})

dokumente.get('/chatdokumente/:id', (c) => {
  const id = c.req.param('id')
  const { name, endung, datei } = dokumentFuer(c.get('zustand'), id, linkVon(c, id))
  return teilAntwort(c, datei, {
    'Content-Type': DOKUMENTTYP[endung],
    'Content-Disposition': `attachment; filename="dokument.${endung}"; filename*=UTF-8''${kodiert(`${name}.${endung}`)}`,
    'Content-Security-Policy': "default-src 'none'; sandbox",
    'Cache-Control': 'private, no-store',
  })
})

/** What an address leaves as it is, but a header doesn't. */
const kodiert = (name: string): string =>
  encodeURIComponent(name.toWellFormed()).replace(
    /['()*]/g,
    (zeichen) => `%${zeichen.charCodeAt(0).toString(16)}`,
  )

/** A document that still lies in a message which this member sees. */
function dokumentFuer(zustand: Zustand, id: string, wer = ''): Dokument {
  const dokument = eintrag(zustand.media.dokumente, id)
  const nachricht = dokument && beilageVor(zustand, wer, dokument.chat, id)
  if (dokument?.datei && nachricht) return dokument
  throw new Abweisung(404, t('abw.dokument_weg', 'Dieses Dokument gibt es nicht (mehr).'))
}
