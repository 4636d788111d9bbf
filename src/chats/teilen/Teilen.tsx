import { useNavigation, useRouter } from 'expo-router'
import { useEffect, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { dateiTeil } from '@/platform/datei/dateiTeil'
import { kommtNoch } from '@/platform/teilen/empfang'
import { apiForm } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { inSaetzen } from '@/shell/kit/seite/inSaetzen'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { teilenBeobachten, teilenHolen, teilenVergessen } from './geteilt'
import { Senden } from './Senden'
import type { TeilenInhalt } from './typen'

/** Where the member sends what another app has shared: it is uploaded first, and then has an address of its own. */
export function Teilen() {
  const { id } = useParameter<{ id?: string }>()
  return id ? <Senden key={id} id={id} /> : <Hochladen />
}

function Hochladen() {
  const router = useRouter()
  const navigation = useNavigation<{ setParams: (neu: { id: string }) => void }>()
  const inhalt = useSyncExternalStore(teilenBeobachten, teilenHolen)
  const { tu, laeuft, fehler } = useTun()

  const hochladen = () =>
    tu(async () => {
      if (!inhalt) return
      const { id } = await apiForm<{ id: string }>('/me/teilen', await formular(inhalt))
      navigation.setParams({ id })
      teilenVergessen(inhalt)
    })

  // biome-ignore lint/correctness/useExhaustiveDependencies: Each share is uploaded once by itself.
  useEffect(() => {
    if (inhalt) hochladen()
  }, [inhalt])

  function zuDenChats() {
    teilenVergessen(inhalt)
    router.replace('/(tabs)/matches')
  }

  const worte =
    inhalt || laeuft || kommtNoch()
      ? { titel: t('teilen.laedt', 'Wird vorbereitet …') }
      : inSaetzen(
          t(
            'teilen.nichts',
            'Hier kam nichts an. Teile ein Foto, Video oder einen Link aus einer anderen App mit VELUN.',
          ),
        )
  const weiter = <Knopf klein leise titel={t('teilen.zu_chats', 'Zu den Chats')} onPress={zuDenChats} />

  return (
    <Seite titel={t('teilen.titel', 'Senden an …')} zurueck="/(tabs)/matches">
      {fehler ? (
        <>
          <Fehler text={fehler} nochmal={hochladen} />
          <View style={{ alignItems: 'flex-start' }}>{weiter}</View>
        </>
      ) : (
        <Leer icon="share-outline" {...worte}>
          {weiter}
        </Leer>
      )}
    </Seite>
  )
}

async function formular({ dateien, text, url, titel }: TeilenInhalt): Promise<FormData> {
  const form = new FormData()
  for (const { uri, name, mime } of dateien) {
    form.append('dateien', await dateiTeil({ uri, name, typ: mime }))
  }
  for (const [name, wert] of Object.entries({ text, url, titel })) form.append(name, wert)
  return form
}
