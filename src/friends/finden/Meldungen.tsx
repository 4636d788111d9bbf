import { StyleSheet, View } from 'react-native'
import { systemEinstellungen } from '@/platform/push/push'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Einladen } from './einladen/useEinladen'
import type { useFinden } from './useFinden'

interface Props {
  finden: ReturnType<typeof useFinden>
  wege: Einladen
}

export const fehlerVon = ({ finden, wege }: Props): string =>
  finden.fehler || wege.fehler || finden.satz.fehler || wege.wege.fehler

/** How the last tap went, above all that scrolls: the tap may have been far down. */
export function Meldungen({ finden, wege }: Props) {
  const gut = finden.dank || wege.dank
  if (!gut && !finden.verboten && !wege.wege.fehler) return null
  return (
    <View style={stil.meldungen}>
      {gut ? <Hinweis art="ok" text={gut} /> : null}
      {finden.verboten ? (
        <Knopf leise titel={t('meet.einstellungen', 'Einstellungen')} onPress={systemEinstellungen} />
      ) : null}
      {wege.wege.fehler ? (
        <Knopf leise titel={t('g.nochmal', 'Erneut versuchen')} onPress={wege.wege.neuLaden} />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  meldungen: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingTop: ABSTAND.m },
})
