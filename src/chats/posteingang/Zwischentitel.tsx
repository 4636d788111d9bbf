/*
 * Draws a heading between parts of a list, marked as level 2 for screen readers, with a size that
 * follows simple mode.
 */
import { StyleSheet, Text } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { F } from '@/shell/thema'

/** Names a stretch of the list. */
export function Zwischentitel({ text }: { text: string }) {
  const fontSize = sg(13, useEinfach())
  return (
    <Text role="heading" aria-level={2} style={[stil.titel, { color: F.nebel, fontSize }]}>
      {text}
    </Text>
  )
}

const stil = StyleSheet.create({
  titel: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 6, fontWeight: '700' },
})
