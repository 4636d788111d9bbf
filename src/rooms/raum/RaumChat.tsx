import { useMemo, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Gespraech } from '@/chats/gespraech/Gespraech'
import { useBildschutz } from '@/media/useBildschutz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { raumart } from './raumart'
import { useRaumchat } from './useRaumchat'

/** All who are in a room talk. */
export function RaumChat({ raum }: { raum: string }) {
  const { stand, fehler: ladefehler, status = 0, angekommen, nachrichtAendern } = useRaumchat(raum)
  const art = useMemo(
    () => raumart({ raum, angekommen, nachrichtAendern }),
    [raum, angekommen, nachrichtAendern],
  )
  const [fehler, setFehler] = useState('')
  useBildschutz(stand?.bildschutz === true)

  // Out of reach the talk stays in sight; who may no longer see it does not.
  const verwehrt = status >= 400 && status < 500
  if (ladefehler && (verwehrt || !stand)) {
    return (
      <View style={stil.hinweis}>
        <Hinweis art="warn" text={ladefehler} />
      </View>
    )
  }
  if (!stand) return <Text style={[stil.still, { color: F.nebel }]}>{t('app.laedt', 'Lädt …')}</Text>
  const { nachrichten, ich, leute } = stand
  return (
    <Gespraech
      id={`raum ${raum}`}
      art={art}
      nachrichten={nachrichten}
      kopf={
        <Text style={[stil.wer, { color: F.nebel }]}>
          {t('ui.du_als', 'Du schreibst als {name} · {n} Leute', { name: ich?.name ?? '', n: leute })}
        </Text>
      }
      leer={
        <Text style={[stil.still, { color: F.nebel }]}>
          {t('ui.chat_leer', 'Noch still hier. Sag hallo!')}
        </Text>
      }
      platz={t('ui.an_alle', 'An alle im Raum …')}
      fehler={fehler || ladefehler}
      onFehler={setFehler}
    />
  )
}

const stil = StyleSheet.create({
  hinweis: { padding: 12 },
  still: { padding: 24, fontSize: 15, textAlign: 'center' },
  wer: { paddingHorizontal: 14, paddingVertical: 8, fontSize: 13 },
})
