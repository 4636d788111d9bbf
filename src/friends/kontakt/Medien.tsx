/*
 * Draws a row with the counts of what was sent and, if there are previews, a strip of pictures
 * under it. Each picture is loaded by its id through bildQuelle, with the account's token. Only
 * the row reacts to a press; the pictures have no handler of their own.
 */
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Kontakt } from '../typen'
import { medienText } from './kontakttexte'

interface Props {
  /**
   * Absent media are ruled out by the type, so the caller checks first, as KontaktInfo does.
   */
  medien: NonNullable<Kontakt['medien']>
  /** Opens the chat that they lie in. */
  onPress: () => void
}

/** How much the two have sent each other, and the last pictures of it. */
export function Medien({ medien, onPress }: Props) {
  const { token } = useKonto()
  const { vorschau = [] } = medien
  return (
    <Einstellungen>
      <Einstellung
        letzte
        icon="images-outline"
        titel={t('ko.medien', 'Medien, Links und Doks')}
        unter={medienText(medien)}
        onPress={onPress}
      />
      {vorschau.length ? (
        <View style={stil.reihe}>
          {vorschau.map((id) => (
            <Image
              key={id}
              source={bildQuelle(pfad`/me/chatmedien/${id}/datei?v=vorschau&fertig=1`, token)}
              accessibilityLabel=""
              style={[stil.bild, { backgroundColor: F.pflaumeHell }]}
            />
          ))}
        </View>
      ) : null}
    </Einstellungen>
  )
}

/**
 * The pictures share the row equally but take a quarter at most: a single one doesn't grow to the
 * full width, and four shrink a little below 25% to leave room for the gaps.
 */
const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', gap: ABSTAND.s, paddingTop: ABSTAND.xs, paddingBottom: ABSTAND.s },
  bild: { flex: 1, maxWidth: '25%', aspectRatio: 1, borderRadius: R.klein },
})
