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
  /** Offers the code by SMS instead, once `smsNachS` seconds have passed. */
  perSms?: () => void
  smsNachS?: number
  zurueck?: () => void
}

/** Asks for a six-digit code and sends it off as soon as it is whole. */
export function CodeSchritt({ unter, fehler, laeuft, bestaetigen, perSms, smsNachS, zurueck }: Props) {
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
      <CodeFeld wert={code} tippen={tippen} perSms={Boolean(perSms)} />
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf
        titel={t('code.bestaetigen', 'Bestätigen')}
        onPress={() => bestaetigen(code)}
        laedt={laeuft}
        disabled={code.length !== CODE_ZIFFERN}
      />
      {perSms && smsBereit ? (
        <Knopf leise titel={t('hy.per_sms', 'Code per SMS senden')} onPress={perSms} disabled={laeuft} />
      ) : null}
      {zurueck ? <NummerAendern onPress={zurueck} disabled={laeuft} /> : null}
    </>
  )
}
