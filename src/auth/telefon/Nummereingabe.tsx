import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { Nummernfeld } from './Nummernfeld'

interface Props {
  nummer: string
  tippen: (nummer: string) => void
  laeuft: boolean
  /** Without a channel the back end chooses. */
  senden: (kanal?: 'sms') => void
  perWhatsApp?: () => void
  findbar?: boolean
  findbarSetzen: (an: boolean) => void
}

export function Nummereingabe({ nummer, tippen, laeuft, senden, perWhatsApp, ...rest }: Props) {
  const { findbar, findbarSetzen } = rest
  return (
    <>
      <Nummernfeld value={nummer} onChangeText={tippen} onSubmitEditing={() => senden()} autoFocus />
      {perWhatsApp ? (
        <Knopf
          titel={t('wa.knopf', 'Per WhatsApp bestätigen')}
          icon="logo-whatsapp"
          onPress={perWhatsApp}
          laedt={laeuft}
        />
      ) : (
        <Knopf titel={t('hy.code_senden', 'Code senden')} onPress={() => senden()} laedt={laeuft} />
      )}
      <Knopf
        leise
        klein
        titel={
          perWhatsApp
            ? t('hy.per_sms', 'Code per SMS senden')
            : t('hp.kein_whatsapp', 'Ich habe kein WhatsApp — Code per SMS')
        }
        onPress={() => senden('sms')}
        disabled={laeuft}
      />
      {findbar === undefined ? null : (
        <SchalterZeile
          label={t(
            'tfb.zeile',
            'Freunde, die deine Nummer haben, finden dich auf VELUN — jederzeit im Konto änderbar',
          )}
          wert={findbar}
          setzen={findbarSetzen}
        />
      )}
    </>
  )
}
