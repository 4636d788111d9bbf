import { Pressable, StyleSheet, Text, View } from 'react-native'
import { fragen } from '@/shell/fragen/frage'
import { Icon } from '@/shell/kit/Icon'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { ChatAnruf } from '../typen'
import { anrufTitel, anrufUnter } from './anrufText'

/** A call between the two, where it happened in their talk. */
export function AnrufZeile({ anruf }: { anruf: ChatAnruf }) {
  const { video, verpasst, richtung, at } = anruf
  const [titel, unter, zeit] = [anrufTitel(anruf), anrufUnter(anruf), uhr(at)]
  const mehr = () =>
    fragen({
      titel,
      text: [zeit, unter].filter(Boolean).join(' · '),
      knoepfe: [{ wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' }],
    })
  return (
    <Pressable
      role="button"
      aria-label={[titel, unter, zeit].filter(Boolean).join(', ')}
      onPress={mehr}
      style={({ pressed }) => [
        stil.zeile,
        { alignSelf: richtung === 'raus' ? 'flex-end' : 'flex-start', borderColor: F.linie },
        pressed && { backgroundColor: F.pflaumeHell },
      ]}
    >
      <Icon name={video ? 'videocam' : 'call'} size={20} color={verpasst ? F.rot : F.nebel} />
      <View style={stil.text}>
        <Text style={[stil.titel, { color: F.milch }]}>{titel}</Text>
        {unter ? <Text style={[stil.unter, { color: F.nebel }]}>{unter}</Text> : null}
      </View>
      <Text style={[stil.unter, { color: F.nebel }]}>{zeit}</Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    maxWidth: '80%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: R.mittel,
    borderWidth: 1,
  },
  text: { flexShrink: 1 },
  titel: { fontSize: 15, fontWeight: '600' },
  unter: { fontSize: 12 },
})
