import { useState } from 'react'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useNach } from '@/shell/useNach'
import { CodeZeile } from '../CodeZeile'
import { codeUnterwegs } from '../handy/codeUnterwegs'
import type { CodeGesendet } from '../typen'

interface Props {
  gesendet: CodeGesendet
  laeuft: boolean
  bestaetigen: (code: string) => void
  /** Sends a new one the same way. */
  nochmal: () => void
  perSms: () => void
  zurueck: () => void
}

export function Codeeingabe({ gesendet, laeuft, bestaetigen, nochmal, perSms, zurueck }: Props) {
  const [code, setCode] = useState('')
  const smsBereit = useNach(gesendet.kanal === 'whatsapp' ? gesendet.sms_nach_s : 0)
  return (
    <>
      <Schrift>{codeUnterwegs(gesendet)}</Schrift>
      <CodeZeile wert={code} setzen={setCode} perSms autoFocus />
      <Knopf titel={t('code.bestaetigen', 'Bestätigen')} onPress={() => bestaetigen(code)} laedt={laeuft} />
      {smsBereit ? (
        <Knopf
          leise
          klein
          titel={t('hp.kein_whatsapp', 'Ich habe kein WhatsApp — Code per SMS')}
          onPress={perSms}
          disabled={laeuft}
        />
      ) : null}
      <Knopf
        leise
        klein
        titel={t('app.code_nochmals', 'Code nochmals senden')}
        onPress={nochmal}
        disabled={laeuft}
      />
      <Knopf leise titel={t('hy.nummer_aendern', 'Nummer ändern')} onPress={zurueck} disabled={laeuft} />
    </>
  )
}
