import { useCallback, useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { systemEinstellungen } from '@/platform/push/push'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { useFokus } from '@/platform/useFokus'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { pushFragen } from './geraet'
import { usePushErlaubnis } from './usePushErlaubnis'

const WEG = 'velun_push_hinweis_weg'
const RUHE_MS = 7 * 24 * 3600_000

let gefragt = false

/**
 * Asks once whether notifications may come, as soon as there is something to tell of; then says above the chats where
 * they are off. Closed, that stays away for a week.
 */
export function PushHinweis({ anlass }: { anlass: boolean }) {
  const [erlaubnis, nachsehen] = usePushErlaubnis()
  const [ruht, setRuht] = useState(true)
  const gehen = useGehen()

  useFokus(
    useCallback(() => {
      lesen(WEG)
        .catch(() => null)
        .then((zuletzt) => setRuht(Date.now() - (Number(zuletzt) || 0) < RUHE_MS))
    }, []),
  )

  useEffect(() => {
    if (!anlass || gefragt) return
    gefragt = true
    pushFragen().then(nachsehen)
  }, [anlass, nachsehen])

  if (ruht || (erlaubnis !== 'aus' && erlaubnis !== 'fragen')) return null

  async function einschalten() {
    await (erlaubnis === 'fragen' ? pushFragen(true) : systemEinstellungen())
    await nachsehen()
  }
  function schliessen() {
    setRuht(true)
    schreiben(WEG, String(Date.now())).catch(() => undefined)
  }

  return (
    <View style={[stil.karte, { backgroundColor: F.pflaume }]}>
      <Icon name="notifications-off" size={22} color={F.korallText} />
      <Pressable role="button" onPress={einschalten} style={stil.text}>
        <Schrift groesse={15} staerke={700}>
          {t('push.hinweis_titel', 'Benachrichtigungen sind aus')}
        </Schrift>
        <Schrift art="klein" farbe="nebel">
          {t('push.hinweis_text', 'Du merkst sonst nicht, wenn dir jemand schreibt. Tippe zum Einschalten.')}
        </Schrift>
      </Pressable>
      <Rundknopf
        icon="settings-outline"
        label={t('push.titel', 'Benachrichtigungen')}
        onPress={() => gehen('/push-einstellungen')}
      />
      <Rundknopf icon="close" label={t('g.schliessen', 'Schliessen')} onPress={schliessen} />
    </View>
  )
}

const stil = StyleSheet.create({
  karte: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    marginHorizontal: RAND,
    marginTop: ABSTAND.s,
    padding: ABSTAND.m,
    borderRadius: R.mittel,
  },
  text: { flex: 1, gap: 2 },
})
