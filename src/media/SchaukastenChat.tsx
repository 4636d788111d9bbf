import { useState } from 'react'
import { ScrollView, Text, View } from 'react-native'
import { F } from '@/shell/thema'
import { Reaktionen } from './Reaktionen'
import { Verfasser } from './Verfasser'

export function SchaukastenChat() {
  const [wert, setWert] = useState('')
  const [zeilen, setZeilen] = useState<string[]>(['Hoi'])
  const dazu = (text: string) => setZeilen((alte) => [...alte, text])
  return (
    <View style={{ flex: 1, backgroundColor: F.nacht }}>
      <ScrollView style={{ flex: 1 }}>
        {zeilen.map((zeile, i) => (
          <View key={i} style={{ alignSelf: 'flex-start', margin: 8 }}>
            <Text style={{ color: F.milch, backgroundColor: F.pflaumeHell, padding: 12, borderRadius: 16 }}>
              {zeile}
            </Text>
            <Reaktionen
              liste={[
                { emoji: '❤️', n: 2, meine: true },
                { emoji: 'pimo_hallo', n: 1, meine: false },
                { emoji: '😂', n: 12, meine: false },
              ]}
              onTipp={dazu}
            />
          </View>
        ))}
      </ScrollView>
      <Verfasser
        wert={wert}
        setWert={setWert}
        onSenden={() => {
          dazu(wert)
          setWert('')
        }}
        onFehler={dazu}
        platz="Schreib Noah …"
        mediumPfad="/me/chats/lea-noah/medium"
        onMedium={(antwort) => dazu(JSON.stringify(antwort))}
      />
    </View>
  )
}
