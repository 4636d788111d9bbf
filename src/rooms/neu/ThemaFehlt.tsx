import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { RAUMNAME_MAX } from '@/shell/grenzen'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

/** Tells the team of a topic that the member misses beside this one. */
export function ThemaFehlt({ raum }: { raum: string }) {
  const [offen, setOffen] = useState(false)
  const [text, setText] = useState('')
  const [gesendet, setGesendet] = useState(false)
  const { tu, laeuft, fehler } = useTun()
  const vorschlagen = () =>
    tu(async () => {
      await api('/me/raum-themen/vorschlag', 'POST', { raum, text: text.trim() })
      setText('')
      setGesendet(true)
    })
  return (
    <View style={stil.fehlt}>
      <Textknopf titel={t('rs.thema_fehlt', 'Thema fehlt?')} onPress={() => setOffen(!offen)} />
      {offen && gesendet && (
        <Hinweis art="ok" text={t('rs.thema_fehlt_ok', 'Danke — dein Vorschlag ist beim VELUN-Team.')} />
      )}
      {offen && !gesendet && (
        <>
          <Eingabe
            aria-label={t('rs.thema_fehlt', 'Thema fehlt?')}
            placeholder={t('rs.thema_fehlt_platz', 'z. B. Rommé-Runde')}
            value={text}
            maxLength={RAUMNAME_MAX}
            onChangeText={setText}
          />
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          <Knopf
            klein
            leise
            titel={t('rs.thema_fehlt_senden', 'Vorschlagen')}
            disabled={text.trim().length < 3}
            laedt={laeuft}
            onPress={vorschlagen}
            style={stil.links}
          />
        </>
      )}
    </View>
  )
}

const stil = StyleSheet.create({ fehlt: { gap: ABSTAND.s }, links: { alignSelf: 'flex-start' } })
