import type { Weiterleitungsziele } from '../../../src/chats/weiterleiten/typen'
import { weiterbar } from '../../../src/chats/weiterleiten/weiterbar'
import { MAX_ZIELE } from '../../../src/chats/weiterleiten/zielSchluessel'
import { Abweisung } from '../../Abweisung'
import { hash } from '../../kennung'
import { zahl } from '../../lesen'
import { mediumSenden } from '../../media/chatmedien/mediumSenden'
import { zweitmedium } from '../../media/chatmedien/zweitmedium'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { meineNachricht, nachrichtIn } from '../chat'
import { nachrichtFuer, schonGesendet, senden } from '../nachricht'
import { codePruefen } from '../schloss'
import { versandPruefen } from '../schreiben/textPruefen'
import { ohneChat, restStunde, verteilen, zieleVon } from './verteilen'

/** Messages that members pass on to other chats. */
export const weiterleiten = modul()

weiterleiten.get('/me/weiterleiten/ziele', (c) => {
  const nachricht = zahl(c.req.query('nachricht'))
  return c.json<Weiterleitungsziele>({
    ziele: zieleVon(c.get('zustand'), c.get('ich'))
      // There it stands already.
      .filter(({ chat }) => !nachrichtIn(chat, nachricht))
      .map(ohneChat),
    max: MAX_ZIELE,
    rest_stunde: restStunde(c),
  })
})

weiterleiten.post('/me/nachrichten/:id/weiterleiten', async (c) => {
  const { ziele, versand } = await koerper<{ ziele: object[]; versand: string }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { chat: woher, nachricht } = meineNachricht(zustand, ich, c.req.param('id'))
  codePruefen(c, woher)
  if (!weiterbar(nachrichtFuer(zustand, woher, ich, nachricht))) {
    throw new Abweisung(403, t('abw.weiter_nicht', 'Diese Nachricht bleibt in ihrem Chat.'))
  }
  const name = versandPruefen(versand)
  const neu = {
    text: nachricht.text,
    versand: name && `${nachricht.id} ${name}`,
    weitergeleitet: true,
  }
  const medium = nachricht.medium && zustand.media.medien[nachricht.medium.id]
  // What was sent together, and is passed on together, stays together.
  const album = medium?.album && name && { album: hash(`${name} ${medium.album}`).slice(0, 24) }
  return c.json(
    verteilen(c, ziele, {
      schon: (chat) => schonGesendet(chat, ich.id, neu.versand) !== undefined,
      senden: (chat) => {
        if (medium) mediumSenden(c, chat, { ...neu, medium: { ...zweitmedium(c, medium), ...album } })
        else senden(zustand, chat, ich.id, neu)
      },
    }),
  )
})
