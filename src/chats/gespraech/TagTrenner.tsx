import { StyleSheet, Text } from 'react-native'
import { tagText } from '@/shell/schreibweise/zeit'
import { F, R } from '@/shell/thema'

/** Heads the messages of a day. */
export function TagTrenner({ at }: { at: string }) {
  return (
    <Text role="heading" aria-level={2} style={[stil.tag, { color: F.nebel, backgroundColor: F.pflaume }]}>
      {tagText(at)}
    </Text>
  )
}

const stil = StyleSheet.create({
  tag: {
    alignSelf: 'center',
    marginVertical: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    fontSize: 12,
    fontWeight: '700',
    borderRadius: R.pille,
    overflow: 'hidden',
  },
})
