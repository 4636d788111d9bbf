import { StyleSheet } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

const regeln = () => [
  t('rs.regel_1', 'Ich wähle ein Thema aus der Liste und halte mich daran.'),
  t('rs.regel_2', 'Gibt es den Raum schon, trete ich bei, statt einen zweiten zu machen.'),
  t('rs.regel_3', 'Keine Werbung, kein Verkauf, keine Parteiwerbung ohne Kennzeichnung.'),
  t('rs.regel_4', 'Kein Hass, keine Belästigung, nichts gegen Geld im geschützten Bereich.'),
  t('rs.regel_5', 'Ich schaue Meldungen innerhalb von 24 Stunden an.'),
  t('rs.regel_6', 'Ist der Raum still, wird er archiviert. Bei Verstössen: Verwarnung, Sperre, Entfernen.'),
]

/** What a host agrees to. */
export const Regeln = ({ ja, setzen }: { ja: boolean; setzen: (ja: boolean) => void }) => (
  <Karte titel={t('rs.regeln_titel', 'Bevor du einen Raum eröffnest')}>
    {regeln().map((regel, i) => (
      <Schrift key={regel} art="neben">
        {`${i + 1}. ${regel}`}
      </Schrift>
    ))}
    <Wahl an={ja} onPress={() => setzen(!ja)} style={stil.ja}>
      <Icon name={ja ? 'checkbox' : 'square-outline'} size={24} color={ja ? F.korallText : F.nebel} />
      <Schrift staerke={600} style={stil.worte}>
        {t('rs.regeln_ok', 'Ich habe die Regeln gelesen und halte mich daran.')}
      </Schrift>
    </Wahl>
  </Karte>
)

const stil = StyleSheet.create({
  ja: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  worte: { flex: 1 },
})
