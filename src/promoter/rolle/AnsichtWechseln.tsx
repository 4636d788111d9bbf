import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Schrift } from '@/shell/kit/Schrift'
import { type Ansicht, ansichtLesen, ansichtSetzen } from '@/shell/konto/ansicht'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { gehenNach } from '@/shell/wege/zielFolgen'

/** In which of the two areas the app opens on this device. A choice leads there at once. */
export function AnsichtWechseln() {
  const { me } = useKonto()
  const [ansicht, setAnsicht] = useState<Ansicht>('kunde')
  useEffect(() => {
    ansichtLesen().then(setAnsicht)
  }, [])

  async function waehlen(neu: Ansicht) {
    await ansichtSetzen(neu)
    setAnsicht(neu)
    gehenNach(
      neu === 'promoter' ? '/(tabs)/promoterbereich' : me?.nur_chat ? '/(tabs)/matches' : '/(tabs)/entdecken',
    )
  }

  return (
    <>
      <View role="radiogroup" style={stil.wahl}>
        {(
          [
            ['kunde', t('rolle.kunden_bereich', 'Kunden-Bereich')],
            ['promoter', t('rolle.promoter_bereich', 'Promoter-Bereich')],
          ] as const
        ).map(([wert, text]) => (
          <View key={wert} style={stil.hoch}>
            <Chip rolle="radio" text={text} an={wert === ansicht} onPress={() => void waehlen(wert)} />
          </View>
        ))}
      </View>
      <Schrift art="klein" farbe="nebel">
        {t('rolle.ansicht_text', 'Ein Konto, zwei Bereiche. Dieses Gerät merkt sich, wo du zuletzt warst.')}
      </Schrift>
    </>
  )
}

const stil = StyleSheet.create({
  wahl: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ABSTAND.s },
  hoch: { minHeight: TIPP, justifyContent: 'center' },
})
