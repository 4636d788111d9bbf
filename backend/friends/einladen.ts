import type { Einladewege } from '../../src/friends/typen'
import { freundeslink } from '../promoter/freundeslink'
import { qrAdresse } from '../qrBild'
import { t } from '../texte'
import { modul } from '../umgebung'

/** The member's ways to invite. We write to nobody: the member sends it all. */
export const einladen = modul()

einladen.get('/me/kontakte/einladen', (c) => {
  // Whoever joins by it asks the member for friendship with it.
  const link = `${freundeslink(c)}?fr=1`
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
    // Among whom to send it to, WhatsApp offers the status first. The app's own address would do nothing in a browser.
    status: `https://wa.me/?text=${worte}`,
    snapchat: text,
    qr: qrAdresse(link),
  })
})
