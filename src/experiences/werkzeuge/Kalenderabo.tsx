import { useState } from 'react'
import { Linking } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { kopieren } from '@/shell/kopieren'
import { t } from '@/shell/texte'

interface Abo {
  webcal: string
  url: string
}

/** All that the member takes part in, in their own calendar. */
export function Kalenderabo() {
  const [abo, setAbo] = useState<Abo>()
  const [kopiert, setKopiert] = useState(false)
  const { tu, laeuft, fehler } = useTun()

  const abonnieren = () =>
    void tu(async () => {
      const neu = await api<Abo>('/me/erlebnis-kalender-abo', 'POST')
      setKopiert(false)
      setAbo(neu)
      // Whether an app took it a browser doesn't tell: the link stays here to be copied.
      await Linking.openURL(neu.webcal).catch(() => undefined)
    })

  return (
    <>
      <Knopf
        leise
        klein
        icon="calendar"
        titel={t('ewz.kalender', 'Alle meine Erlebnisse im Kalender abonnieren')}
        laedt={laeuft}
        onPress={abonnieren}
      />
      {abo ? (
        <>
          <Hinweis
            art="ok"
            text={t(
              'ewz.kalender_ok',
              'Ein neuer Link macht den alten ungültig. Geschützte Räume erscheinen als «VELUN-Treffen».',
            )}
          />
          <Schrift art="klein" farbe="nebel" selectable>
            {abo.url}
          </Schrift>
          <Knopf
            leise
            klein
            icon={kopiert ? 'checkmark' : 'copy'}
            titel={kopiert ? t('ewz.kopiert', 'Kopiert') : t('ewz.link_kopieren', 'Link kopieren')}
            onPress={() =>
              void tu(async () => {
                await kopieren(abo.url)
                setKopiert(true)
              })
            }
          />
        </>
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}
