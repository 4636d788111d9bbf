import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { landName } from '@/shell/schreibweise/laender'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { VerknuepftesGeraet } from '../typen'
import { Geraeteende } from './Geraeteende'
import { geraetezeit } from './geraetezeit'

interface Props {
  geraete: readonly VerknuepftesGeraet[]
  onAbmelden: (id: string) => void
}

export const Computerliste = ({ geraete, onAbmelden }: Props) => (
  <Karte titel={t('wn.geraete_titel', 'Verknüpfte Geräte')} icon="laptop-outline">
    {geraete.map(({ id, geraet, land, zuletzt }) => (
      <View key={id} style={stil.zeile}>
        <Icon name="desktop-outline" size={20} color={F.nebel} />
        <View style={stil.worte}>
          <Schrift staerke={700}>{geraet}</Schrift>
          <Schrift art="klein" farbe="nebel">
            {[land && landName(land), `${t('konto.zuletzt', 'zuletzt')} ${geraetezeit(zuletzt)}`]
              .filter(Boolean)
              .join(' · ')}
          </Schrift>
        </View>
        <Geraeteende geraet={geraet} onPress={() => onAbmelden(id)} />
      </View>
    ))}
    {geraete.length ? null : (
      <Schrift art="neben" farbe="nebel">
        {t('wn.geraete_leer', 'Noch kein Gerät verknüpft.')}
      </Schrift>
    )}
  </Karte>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  worte: { flex: 1 },
})
