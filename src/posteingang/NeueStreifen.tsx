import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet } from 'react-native'
import type { ChatZeile } from '@/chats/zeile/typen'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { VERLAUF } from '@/shell/thema'
import { ZeilenBild } from './ZeilenBild'

interface Props {
  neue: readonly ChatZeile[]
  onOeffnen: (zeile: ChatZeile) => void
}

/** New connections that still wait for a first word. */
export function NeueStreifen({ neue, onOeffnen }: Props) {
  if (!neue.length) return null
  return (
    <>
      <Zwischentitel text={t('app.neu_kein_wort', 'Neu — noch kein Wort gewechselt')} />
      <Rollreihe contentContainerStyle={stil.reihe}>
        {neue.map((zeile) => (
          <Pressable key={zeile.id} role="button" onPress={() => onOeffnen(zeile)} style={stil.person}>
            <LinearGradient colors={VERLAUF()} style={stil.ring}>
              <ZeilenBild zeile={zeile} groesse={66} />
            </LinearGradient>
            <Schrift art="neben" numberOfLines={1} style={stil.name}>
              {zeile.name}
            </Schrift>
          </Pressable>
        ))}
      </Rollreihe>
    </>
  )
}

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s, paddingHorizontal: RAND - 3, paddingBottom: ABSTAND.s },
  person: { width: 78, alignItems: 'center', gap: 5 },
  ring: { padding: 3, borderRadius: 36 },
  name: { maxWidth: '100%' },
})
