import { StyleSheet } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { pushFragen, pushLage } from '../push/geraet'
import { usePushErlaubnis } from '../push/usePushErlaubnis'
import type { PushStand } from '../typen'

/** What notifications tell of the member's chats, and the way to their settings. */
export function PushKarte() {
  const { daten, laedt, neuLaden } = useDaten<PushStand>('/me/push/einstellungen')
  const [erlaubnis] = usePushErlaubnis()
  const gehen = useGehen()
  const kopf = {
    name: 'push',
    titel: t('push.titel', 'Benachrichtigungen'),
    icon: 'notifications',
  } as const
  if (!daten) return laedt ? <Faltkarte {...kopf} /> : null
  const hierAus = daten.geraete === 0 && erlaubnis !== 'geraet'

  async function einschalten() {
    await pushFragen(true)
    await neuLaden()
    // There it says why.
    if ((await pushLage()) === 'unerreicht') gehen('/push-einstellungen')
  }
  return (
    <Faltkarte
      {...kopf}
      stand={daten.geraete === 0 ? t('push.stand_aus', 'Aus') : t('push.stand_an', 'Aktiv')}
    >
      <Schrift art="neben" farbe="nebel">
        {daten.kategorien.vorschau
          ? t(
              'push.text_an',
              'Nachrichten, Gruppen und Anrufe melden sich auch bei geschlossener App — mit Name und Vorschau auf dem Sperrbildschirm.',
            )
          : t(
              'push.text_aus',
              'Nachrichten, Gruppen und Anrufe melden sich auch bei geschlossener App. Auf dem Sperrbildschirm steht kein Name und kein Text, solange «Vorschau anzeigen» aus ist.',
            )}
      </Schrift>
      {hierAus ? (
        <Knopf
          klein
          titel={t('push.einschalten', 'Auf diesem Handy einschalten')}
          onPress={einschalten}
          style={stil.knopf}
        />
      ) : null}
      <Knopf
        klein
        leise
        icon="options"
        titel={t('push.alle', 'Benachrichtigungen einstellen')}
        onPress={() => gehen('/push-einstellungen')}
        style={stil.knopf}
      />
    </Faltkarte>
  )
}

const stil = StyleSheet.create({ knopf: { alignSelf: 'flex-start' } })
