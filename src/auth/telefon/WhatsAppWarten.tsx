import { useEffect, useEffectEvent } from 'react'
import { api } from '@/shell/daten/api'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { Auftragstext, anfangVon } from '../handy/Auftragstext'
import { aufNachrichtWarten } from '../handy/aufNachrichtWarten'
import type { NummerBestaetigt, NummerStand, WhatsAppAuftrag } from '../typen'

const PAUSE_MS = 2500

interface Props {
  auftrag: WhatsAppAuftrag
  laeuft: boolean
  oeffnen: () => void
  bestaetigt: (ergebnis: NummerBestaetigt) => void
  gescheitert: (grund: string) => void
  perSms: () => void
}

/** Waits for the WhatsApp message that the member sends from their own phone. */
export function WhatsAppWarten({ auftrag: { auftrag, text }, laeuft, oeffnen, perSms, ...tun }: Props) {
  const warten = useEffectEvent(() =>
    aufNachrichtWarten<NummerStand>({
      pause: PAUSE_MS,
      fragen: () => api<NummerStand>('/me/telefon/whatsapp-auftrag/stand', 'POST', { auftrag }),
      bestaetigt: tun.bestaetigt,
      gescheitert: tun.gescheitert,
    }),
  )
  useEffect(() => warten(), [])

  return (
    <>
      <Schrift>
        {t(
          'wa.warten',
          'In WhatsApp steht «{text}» schon bereit — tippe dort auf «Senden» und komm zurück. Wir warten hier auf dich.',
          { text: anfangVon(text) },
        )}
      </Schrift>
      <Auftragstext text={text} />
      <Hinweis text={t('wa.wartet', 'Wartet auf deine WhatsApp-Nachricht …')} />
      <Knopf titel={t('wa.nochmal', 'WhatsApp nochmals öffnen')} icon="logo-whatsapp" onPress={oeffnen} />
      <Knopf
        leise
        klein
        titel={t('hp.kein_whatsapp', 'Ich habe kein WhatsApp — Code per SMS')}
        onPress={perSms}
        disabled={laeuft}
      />
    </>
  )
}
