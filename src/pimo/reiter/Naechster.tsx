import type { Href } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Schritt } from './schritte'

/** The one thing to do next; with nothing left, people to meet. */
export function Naechster({ schritt }: { schritt?: Schritt }) {
  const gehen = useGehen()
  const karte: { icon: IconName; titel: string; text: string; ziel: Href } = schritt ?? {
    icon: 'sparkles',
    titel: t('app.alles_bereit', 'Alles bereit.'),
    text: t('app.alles_bereit_t', 'Dein Profil steht — schau dir deine Vorschläge an.'),
    ziel: '/(tabs)/entdecken',
  }
  return (
    <Tippflaeche
      role="button"
      onPress={() => gehen(karte.ziel)}
      style={[stil.karte, { backgroundColor: F.pflaume, borderColor: F.korall }]}
    >
      <View style={stil.scheibe}>
        <Farbverlauf />
        <Icon name={karte.icon} size={22} color="#fff" />
      </View>
      <View style={stil.worte}>
        {schritt ? (
          <Schrift art="leiste" farbe="korall">
            {t('app.naechster_schritt', 'DEIN NÄCHSTER SCHRITT')}
          </Schrift>
        ) : null}
        <Schrift art="blatt">{karte.titel}</Schrift>
        <Schrift art="neben" farbe="nebel">
          {karte.text}
        </Schrift>
      </View>
      <Icon name="chevron-forward" size={20} color={F.korallText} />
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  karte: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    padding: ABSTAND.l,
    borderRadius: R.gross,
    borderWidth: 1,
  },
  scheibe: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  worte: { flex: 1, gap: 2 },
})
