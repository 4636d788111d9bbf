import { beilagenworte } from '../../../src/chats/beilage/beilagenworte'
import { LOCALE } from '../../../src/texts/sprachen'
import { bremsen } from '../../bremsen'
import { sprache, t } from '../../texte'
import { modul } from '../../umgebung'
import { beilageFuer } from '../beilagen/beilagen'
import { anderer, meinChat } from '../chat'
import { inWorten } from '../nachricht'
import { codePruefen } from '../schloss'
import { werHier } from '../wer'

/** A chat as a text to keep. */
export const ausfuhr = modul()

/** Only what the member still sees: what was deleted stays so. */
ausfuhr.get('/me/chats/:id/export', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const chat = meinChat(zustand, ich, c.req.param('id'))
  codePruefen(c, chat)
  bremsen(c, 'export', 30)
  const { name } = werHier(zustand, chat, anderer(zustand, chat, ich).id)
  const zeit = new Intl.DateTimeFormat(LOCALE[sprache()], {
    timeZone: 'Europe/Zurich',
    dateStyle: 'medium',
    timeStyle: 'short',
  })
  const zeilen = chat.nachrichten
    .filter(({ geloescht, entferntVon }) => !geloescht && !entferntVon[ich.id])
    .map((eine) => {
      const wer = werHier(zustand, chat, eine.von).name
      const beilage = eine.beilage && beilagenworte(beilageFuer(zustand, ich, eine.beilage, wer))
      return `[${zeit.format(eine.at)}] ${wer}: ${[inWorten(eine), beilage].filter(Boolean).join(' · ')}`
    })
  return c.text([t('export.titel', 'VELUN-Chat mit {name}', { name }), '', ...zeilen, ''].join('\n'))
})
