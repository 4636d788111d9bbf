import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnfragen } from '@/friends/useAnfragen'
import { Punkt } from '@/shell/kit/Punkt'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { useReiterZiele } from './useReiterZiele'

const ChatsMenueListe = nachgeladen(
  async () => (await import('./ChatsMenueListe')).ChatsMenueListe,
  ({ offen }) => offen,
)

/** Opens the ways on from the inbox, and counts what waits there. */
export function ChatsMenue({ onKontakt }: { onKontakt: () => void }) {
  const [offen, setOffen] = useState(false)
  const anfragen = useAnfragen()
  const ziele = useReiterZiele()
  const wartet = ziele.reduce((summe, { zahl = 0 }) => summe + zahl, anfragen)
  const mehr = t('ea.mehr', 'Mehr')
  return (
    <>
      <Rundknopf
        icon="ellipsis-vertical"
        label={wartet ? `${mehr}, ${wartet}` : mehr}
        onPress={() => setOffen(true)}
      >
        <View style={stil.punkt}>
          <Punkt n={wartet} />
        </View>
      </Rundknopf>
      <ChatsMenueListe {...{ offen, anfragen, ziele, onKontakt }} onZu={() => setOffen(false)} />
    </>
  )
}

const stil = StyleSheet.create({ punkt: { position: 'absolute', top: -6, right: -6 } })
