import { toDataURL } from 'qrcode'
import type { Einladewege } from '../../src/friends/typen'
import { codeVergeben, codeVon } from '../promoter/codes'
import { t } from '../texte'
import { type Anfrage, modul } from '../umgebung'
import { websiteAdresse } from '../website'

/** The member's ways to invite. We write to nobody: the member sends it all. */
export const einladen = modul()

einladen.get('/me/kontakte/einladen', async (c) => {
  const link = persoenlicherLink(c)
  const text = t(
    'gb.t_whatsapp',
    'Hallo! Ich chatte jetzt auf VELUN — gratis, und jedes Konto ist echt. Nummer eingeben, Code aus der SMS, fertig: {link}',
    { link },
  )
  const worte = encodeURIComponent(text)
  return c.json<Einladewege>({
    text,
    link,
    whatsapp: `https://wa.me/?text=${worte}`,
    sms: `sms:?body=${worte}`,
    status: `whatsapp://send?text=${worte}`,
    snapchat: text,
    qr: await toDataURL(link, { margin: 2, width: 480 }),
  })
})

/** Whoever joins by it asks the member for friendship with it. */
function persoenlicherLink(c: Anfrage): string {
  const { id } = c.get('ich')
  const zustand = c.get('zustand')
  const code = codeVon(zustand, 'f', id) ?? codeVergeben(zustand, 'f', id)
  return `${websiteAdresse(c)}/f/${code}?fr=1`
}
