import { Linking } from 'react-native'
import { WHATSAPP_NUMMER } from '@/shell/daten/einstellungen'
import { t } from '@/shell/texte'
import type { WhatsAppAuftrag } from '../typen'

/** Opens WhatsApp with the text ready to be sent; a failure tells how to send it by hand. */
export async function whatsAppOeffnen({ wa_link, text }: WhatsAppAuftrag): Promise<void> {
  try {
    await Linking.openURL(wa_link)
  } catch {
    throw new Error(
      t(
        'wa.kein_whatsapp',
        'WhatsApp liess sich nicht öffnen. Schick «{text}» an {nummer} — oder nimm «Code per SMS».',
        { text, nummer: WHATSAPP_NUMMER },
      ),
    )
  }
}
