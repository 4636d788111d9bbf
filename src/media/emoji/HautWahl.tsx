import { useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { useFokusHierher } from '@/platform/bedienung'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { HAUTTOENE, mitTon } from './emojiWahl'

interface Props {
  emoji: string
  onWahl: (ton: string) => void
  onZu: () => void
}

/** The skin tones of one emoji, over the board; a tap beside them closes. */
export function HautWahl({ emoji, onWahl, onZu }: Props) {
  const reihe = useRef<ViewInstance>(null)
  useFokusHierher(reihe)
  return (
    <>
      <Daneben onZu={onZu} />
      <View
        ref={reihe}
        role="toolbar"
        aria-label={t('emoji.hautfarbe', 'Hautfarbe')}
        tabIndex={-1}
        style={[stil.reihe, { backgroundColor: F.pflaumeHell, borderColor: F.linie }]}
      >
        {HAUTTOENE.map((ton) => (
          <Pressable key={ton} role="button" onPress={() => onWahl(ton)} style={stil.zelle}>
            <Bildtext style={stil.emoji}>{mitTon(emoji, ton)}</Bildtext>
          </Pressable>
        ))}
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  reihe: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    flexDirection: 'row',
    padding: 4,
    borderWidth: 1,
    borderRadius: 16,
    boxShadow: '0 8px 24px rgba(0,0,0,.35)',
    outlineWidth: 0,
  },
  zelle: { width: 46, height: 48, alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 30, lineHeight: 40 },
})
