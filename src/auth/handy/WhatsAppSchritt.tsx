import { useEffect, useEffectEvent, useState } from 'react'
import { api } from '@/shell/daten/api'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Titel } from '@/shell/kit/seite/Titel'
import { t } from '@/shell/texte'
import { codes } from '../beitritt/einladungsfelder'
import { GERAET } from '../geraet/geraet'
import type { Bestaetigt, WhatsAppAuftrag, WhatsAppStand } from '../typen'
import { Auftragstext, anfangVon } from './Auftragstext'
import { aufNachrichtWarten } from './aufNachrichtWarten'

const PAUSE_MS = 6500

interface Props {
  auftrag: WhatsAppAuftrag
  fehler: string
  laeuft: boolean
  /** Opens WhatsApp with the text ready to be sent. */
  oeffnen: () => void
  bestaetigt: (ergebnis: Bestaetigt) => void
  gescheitert: (grund: string) => void
  perSms: () => void
  zurueck: () => void
}

/** Waits for the WhatsApp message that the person sends from their own phone. */
export function WhatsAppSchritt({ auftrag: { auftrag, text }, fehler, laeuft, ...tun }: Props) {
  const [wartet, setWartet] = useState(true)

  const warten = useEffectEvent(() =>
    aufNachrichtWarten({
      pause: PAUSE_MS,
      fragen: async () =>
        api<WhatsAppStand>('/auth/telefon/whatsapp-auftrag/stand', 'POST', {
          auftrag,
          ...GERAET,
          ...(await codes()),
        }),
      bestaetigt: tun.bestaetigt,
      gescheitert: (grund) => {
        setWartet(false)
        tun.gescheitert(grund)
      },
    }),
  )
  useEffect(() => (wartet ? warten() : undefined), [wartet])

  function nochmal() {
    // The wait may have ended: it lasts ten minutes.
    setWartet(true)
    tun.oeffnen()
  }

  function perSms() {
    setWartet(false)
    tun.perSms()
  }

  return (
    <>
      <Titel
        text={t('wa.knopf', 'Per WhatsApp bestätigen')}
        unter={t(
          'wa.warten',
          'In WhatsApp steht «{text}» schon bereit — tippe dort auf «Senden» und komm zurück. Wir warten hier auf dich.',
          { text: anfangVon(text) },
        )}
      />
      <Auftragstext text={text} />
      {fehler ? (
        <Hinweis art="fehler" text={fehler} />
      ) : (
        <Hinweis text={t('wa.wartet', 'Wartet auf deine WhatsApp-Nachricht …')} />
      )}
      <Knopf titel={t('wa.nochmal', 'WhatsApp nochmals öffnen')} icon="logo-whatsapp" onPress={nochmal} />
      <Knopf leise klein titel={t('hy.per_sms', 'Code per SMS senden')} onPress={perSms} disabled={laeuft} />
      <Knopf
        leise
        klein
        titel={t('hy.nummer_aendern', 'Nummer ändern')}
        onPress={tun.zurueck}
        disabled={laeuft}
      />
    </>
  )
}
