import { StyleSheet, Text } from 'react-native'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Zustellung } from '../typen'

/** The ticks in words, for simple mode. */
export function LeseInWorten({ status }: { status: Zustellung }) {
  return <Text style={[stil.zeile, { color: F.milch, backgroundColor: F.nacht }]}>{text(status)}</Text>
}

function text(status: Zustellung): string {
  if (status === 'gelesen') {
    return `✓✓ ${t('ea.gelesen', 'Gelesen — die Person hat deine Nachricht gesehen.')}`
  }
  // Whether it has been read stays open: one of the two may have receipts off.
  if (status === 'zugestellt') return `✓✓ ${t('ea.angekommen', 'Angekommen.')}`
  return `✓ ${t('ea.gesendet', 'Gesendet — noch nicht angekommen.')}`
}

const stil = StyleSheet.create({
  zeile: {
    alignSelf: 'flex-end',
    paddingHorizontal: ABSTAND.xs,
    borderRadius: R.klein,
    overflow: 'hidden',
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'right',
  },
})
