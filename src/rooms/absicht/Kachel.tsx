import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Absichtswahl } from '../typen'

interface Props {
  kachel: Absichtswahl['kacheln'][number]
  an: boolean
  onPress: () => void
}

/** A broad choice. */
export function Kachel({ kachel: { id, titel: vonAussen }, an, onPress }: Props) {
  const [icon, titel = vonAussen, unter] = bekannte()[id] ?? ['ellipse']
  return (
    <Wahl
      an={an}
      aria-label={[titel, unter].filter(Boolean).join('. ')}
      onPress={onPress}
      style={({ pressed }) => [
        stil.kachel,
        { backgroundColor: F.pflaume, borderColor: an ? 'transparent' : F.linie },
        pressed && stil.gedrueckt,
      ]}
    >
      {an && (
        <View style={stil.grund}>
          <Farbverlauf eckig abwaerts />
        </View>
      )}
      <View style={stil.kopf}>
        <Icon name={icon} size={26} color={an ? '#fff' : F.korallText} />
        {an && <Icon name="checkmark-circle" size={20} color="#fff" />}
      </View>
      <Schrift staerke={700} farbe={an ? '#fff' : 'milch'}>
        {titel}
      </Schrift>
      {unter ? (
        <Schrift art="klein" farbe={an ? '#fff' : 'nebel'}>
          {unter}
        </Schrift>
      ) : null}
    </Wahl>
  )
}

const bekannte = (): Record<string, [icon: IconName, titel?: string, unter?: string]> => ({
  daten: ['heart', t('ui.k_daten', 'Liebe & Partnerschaft'), t('ui.k_daten_t', 'Fest, locker oder langsam')],
  leute_treffen: ['people', t('ui.k_leute', 'Leute treffen'), t('ui.k_leute_t', 'Essen, Ausgehen, Konzerte')],
  touren_reisen: [
    'bicycle',
    t('ui.k_touren', 'Touren & Reisen'),
    t('ui.k_touren_t', 'Motorrad, Fahrrad, Wandern, Roadtrip'),
  ],
  jassen_spiele: [
    'dice',
    t('ui.k_jassen', 'Karten & Spiele'),
    t('ui.k_jassen_t', 'Kartenspiele, Brettspiele, Hobby'),
  ],
  business: ['briefcase', t('ui.k_business', 'Business'), t('ui.k_business_t', 'Gründen, KMU, Vertrieb')],
  mehr: ['add-circle', t('ui.k_mehr', '+ mehr'), t('ui.k_mehr_t', 'Geschützte Räume — nur selbst geöffnet')],
})

const stil = StyleSheet.create({
  kachel: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: ABSTAND.xs,
    paddingVertical: ABSTAND.l,
    // The longest word stays whole on the smallest phones.
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.gross,
  },
  grund: { position: 'absolute', inset: -1, borderRadius: R.gross, overflow: 'hidden' },
  gedrueckt: { transform: [{ scale: 0.97 }] },
  kopf: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 28 },
})
