import { StyleSheet, View } from 'react-native'
import { KAMERA_DA } from '@/platform/kamera/erlaubnis'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { Titel } from '@/shell/kit/seite/Titel'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  fehler: string
  /** With the system's own camera, or from the gallery. */
  onWaehlen: (kamera: boolean) => void
  onZu: () => void
}

/** The ways to a picture that are left where the app may not see. */
export const OhneKamera = ({ fehler, onWaehlen, onZu }: Props) => (
  <Seite fehler={fehler}>
    <View style={stil.kopf}>
      <Titel text={t('cl.kamera', 'Kamera')} />
      <Rundknopf icon="close" label={t('g.schliessen', 'Schliessen')} groesse={44} onPress={onZu} />
    </View>
    {KAMERA_DA ? (
      <Hinweis
        art="warn"
        text={t(
          'snap.kein_kamerazugriff',
          'VELUN darf die Kamera nicht benutzen. Erlaube es in den Einstellungen deines Handys — oder wähle ein Foto aus der Galerie.',
        )}
      />
    ) : null}
    <View style={stil.knoepfe}>
      <Knopf icon="camera" titel={t('app.kamera', 'Kamera')} onPress={() => onWaehlen(true)} />
      <Knopf
        leise
        icon="images"
        titel={t('app.galerie', 'Aus der Galerie')}
        onPress={() => onWaehlen(false)}
      />
    </View>
  </Seite>
)

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: ABSTAND.m },
  knoepfe: { gap: ABSTAND.s },
})
