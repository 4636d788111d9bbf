import { useState } from 'react'
import { Text, View } from 'react-native'
import { F } from '@/shell/thema'
import { ChatStickerAnsicht } from './ChatStickerAnsicht'
import { Reaktionen } from './Reaktionen'
import { ReaktionLeiste } from './ReaktionLeiste'
import { ReaktionWahl } from './ReaktionWahl'
import { Verfasser } from './Verfasser'

export function SchaukastenChat() {
  const [wahl, setWahl] = useState<string | null>(null)
  const [sagt, setSagt] = useState('')
  const [wert, setWert] = useState('')
  const [laeuft, setLaeuft] = useState(false)
  const liste = [
    { emoji: '❤️', n: 2, meine: true },
    { emoji: 'pimo_hallo', n: 1, meine: false },
    { emoji: 'pimo_neu', n: 3, meine: false },
    { emoji: '👩🏽‍⚕️', n: 12, meine: false },
  ]
  return (
    <View style={{ flex: 1, backgroundColor: F.nacht, padding: 8, gap: 14 }}>
      <Text testID="sagt" style={{ color: F.milch }}>
        {sagt}
      </Text>
      <View style={{ alignSelf: 'flex-end' }}>
        <Text style={{ color: F.milch, backgroundColor: F.pflaumeHell, padding: 12, borderRadius: 16 }}>
          Eine Nachricht mit vielen Reaktionen darunter
        </Text>
        <Reaktionen liste={liste} rechts onTipp={setSagt} />
      </View>
      <ReaktionLeiste aktuell="❤️" onWahl={setSagt} onMehr={() => setSagt('mehr')} seite="rechts" kompakt />
      <Text role="button" onPress={() => setWahl('pimo_wow')} style={{ color: F.milch }}>
        Reagieren
      </Text>
      <ReaktionWahl
        aktuell={wahl}
        onWahl={(e) => {
          setWahl(null)
          setSagt(e)
        }}
        onZu={() => setWahl(null)}
      />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
        <ChatStickerAnsicht b={{ art: 'sticker', bild: '/sticker/wow.webp', id: 'wow' }} />
        {['huepfen', 'herz', 'jubeln', 'drehen', 'neu'].map((bewegung) => (
          <ChatStickerAnsicht
            key={bewegung}
            b={{ art: 'sticker', avatar: true, bild: '/profile/lea/avatar/avatar-0', bewegung }}
          />
        ))}
        <ChatStickerAnsicht b={{ art: 'sticker', bild: '', weg: true }} />
        <ChatStickerAnsicht b={{ art: 'sticker', bild: '', avatar: true, weg: true }} />
      </View>
      <Verfasser
        wert={wert}
        setWert={setWert}
        onSenden={() => setWert('')}
        onFehler={setSagt}
        platz="Schreib"
        plus={() => setSagt('plus')}
        mikro={{
          laeuft,
          sekunden: 75,
          starten: () => setLaeuft(true),
          stoppen: (s) => {
            setLaeuft(false)
            setSagt(String(s))
          },
        }}
      />
    </View>
  )
}
