import { useState } from 'react'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Titel } from '@/shell/kit/seite/Titel'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useNach } from '@/shell/useNach'
import { CodeFeld } from '../CodeFeld'
import { CODE_ZIFFERN, nurZiffern } from '../codeAusText'
import { NummerAendern } from './NummerAendern'

interface Props {
  unter: string
  fehler: string
  laeuft: boolean
  bestaetigen: (code: string) => void
  /** Sends a new one the same way. */
  nochmal?: () => void
  /** It has been. */
  unterwegs?: boolean
  /** Offers the code by SMS instead, once `smsNachS` seconds have passed. */
  perSms?: () => void
  smsNachS?: number
  /** The account to which the code went is somebody else's. */
  fremd?: () => void
  zurueck: () => void
}

/** Asks for a six-digit code and sends it off as soon as it is whole. */
export function CodeSchritt({ unter, fehler, laeuft, bestaetigen, unterwegs, smsNachS, ...tun }: Props) {
  const [code, setCode] = useState('')
  const smsBereit = useNach(smsNachS)

  function tippen(eingabe: string) {
    const neu = nurZiffern(eingabe)
    setCode(neu)
    // A change that leaves the whole code as it was must not send it again.
    if (neu !== code && neu.length === CODE_ZIFFERN) bestaetigen(neu)
  }

  return (
    <>
      <Titel text={t('hy.code', '6-stelliger Code')} unter={unter} />
      <CodeFeld wert={code} tippen={tippen} perSms={Boolean(tun.perSms)} />
      <Platz luecke={ABSTAND.m}>
        {fehler ? (
          <Hinweis art="fehler" text={fehler} />
        ) : unterwegs ? (
          <Hinweis art="ok" text={t('app.code_unterwegs', 'Neuer Code ist unterwegs.')} />
        ) : null}
      </Platz>
      <Knopf
        titel={t('code.bestaetigen', 'Bestätigen')}
        onPress={() => bestaetigen(code)}
        laedt={laeuft}
        disabled={code.length !== CODE_ZIFFERN}
      />
      {tun.perSms && smsBereit ? (
        <Knopf leise titel={t('hy.per_sms', 'Code per SMS senden')} onPress={tun.perSms} disabled={laeuft} />
      ) : null}
      {tun.nochmal ? (
        <Knopf
          leise
          klein
          titel={t('app.code_nochmals', 'Code nochmals senden')}
          onPress={tun.nochmal}
          disabled={laeuft}
        />
      ) : null}
      {tun.fremd ? (
        <Knopf
          leise
          klein
          titel={t('az.nein', 'Nein, das bin nicht ich')}
          onPress={tun.fremd}
          disabled={laeuft}
        />
      ) : null}
      <NummerAendern onPress={tun.zurueck} disabled={laeuft} />
    </>
  )
}
