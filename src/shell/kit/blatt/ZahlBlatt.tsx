import { useRef, useState } from 'react'
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native'
import { RASTER } from '@/platform/raster'
import { t } from '../../texte'
import { F } from '../../thema'
import { Knopf } from '../Knopf'
import { Rundknopf } from '../Rundknopf'
import { Schrift } from '../Schrift'
import { BLATT_BREITE, Blatt } from './Blatt'
import { anfangszahl, gehalten } from './zahlwahl'

interface Props {
  offen: boolean
  titel: string
  min: number
  max: number
  onChange: (zahl: number) => void
  onClose: () => void
  wert?: number | null
  einheit?: string
}

/** A whole number from a ruler; only "Übernehmen" applies it. */
export function ZahlBlatt({ offen, titel, onClose, ...wahl }: Props) {
  const { wert, min, max, onChange } = wahl
  const uebernehmen = (zahl: number) => {
    onChange(zahl)
    onClose()
  }
  return (
    <Blatt offen={offen} titel={titel} onClose={onClose}>
      <Zahlwahl key={`${wert} ${min} ${max}`} {...wahl} onChange={uebernehmen} />
    </Blatt>
  )
}

function Zahlwahl({ wert, min, max, einheit, onChange }: Omit<Props, 'offen' | 'titel' | 'onClose'>) {
  const [zahl, setZahl] = useState(() => anfangszahl(wert, min, max))
  const schritt = (um: number) => setZahl(gehalten(zahl + um, min, max))
  return (
    <View style={stil.inhalt}>
      <Text aria-live="polite" style={[stil.zahl, { color: F.milch }]}>
        {zahl}
        {einheit && <Text style={[stil.einheit, { color: F.nebel }]}> {einheit}</Text>}
      </Text>
      <Lineal zahl={zahl} min={min} max={max} onChange={setZahl} />
      <View style={stil.schritte}>
        <Rundknopf icon="remove" label={t('app.weniger', 'Weniger')} {...GROSS} onPress={() => schritt(-1)} />
        <Rundknopf icon="add" label={t('app.mehr', 'Mehr')} {...GROSS} onPress={() => schritt(1)} />
      </View>
      <Knopf
        titel={t('profil.uebernehmen', 'Übernehmen')}
        onPress={() => onChange(zahl)}
        style={stil.fertig}
      />
    </View>
  )
}

const GROSS = { groesse: 48, iconGroesse: 24 }

interface LinealProps {
  zahl: number
  min: number
  max: number
  onChange: (zahl: number) => void
}

function Lineal({ zahl, min, max, onChange }: LinealProps) {
  const [anfang] = useState(zahl)
  const ruhe = useRef<ReturnType<typeof setTimeout>>(undefined)
  const breite = Math.min(useWindowDimensions().width, BLATT_BREITE)
  const zahlen = Array.from({ length: Math.max(0, max - min + 1) }, (_, i) => min + i)

  // Browsers never tell that a list has come to rest, so a pause in its movement counts on all platforms.
  function gerollt({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset
    clearTimeout(ruhe.current)
    ruhe.current = setTimeout(() => onChange(gehalten(min + Math.round(x / ZELLE), min, max)), 100)
  }

  return (
    <FlatList
      horizontal
      data={zahlen}
      extraData={zahl}
      keyExtractor={String}
      renderItem={({ item }) => <Zelle zahl={item} an={item === zahl} onPress={() => onChange(item)} />}
      getItemLayout={(_, index) => ({ index, length: ZELLE, offset: ZELLE * index })}
      initialScrollIndex={gehalten(anfang - min, 0, Math.max(0, max - min))}
      snapToInterval={ZELLE}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={gerollt}
      style={[stil.lineal, RASTER.liste]}
      contentContainerStyle={{ paddingHorizontal: (breite - ZELLE) / 2 }}
    />
  )
}

const ZELLE = 56

function Zelle({ zahl, an, onPress }: { zahl: number; an: boolean; onPress: () => void }) {
  const strich = { height: strichhoehe(zahl), width: an ? 4 : 2, backgroundColor: an ? F.korall : F.linie }
  return (
    // Two buttons do the same for the keyboard, without a stop at every number.
    <Pressable tabIndex={-1} onPress={onPress} style={[stil.zelle, RASTER.zelle]}>
      <View style={[stil.strich, strich]} />
      <Schrift art="klein" farbe={an ? 'milch' : 'nebel'} numberOfLines={1} style={stil.marke}>
        {zahl}
      </Schrift>
    </Pressable>
  )
}

function strichhoehe(zahl: number): number {
  if (zahl % 10 === 0) return 34
  return zahl % 5 === 0 ? 24 : 14
}

const stil = StyleSheet.create({
  inhalt: { alignItems: 'center', gap: 16 },
  zahl: { fontSize: 52, fontWeight: '800', letterSpacing: -1 },
  einheit: { fontSize: 22, fontWeight: '600', letterSpacing: 0 },
  lineal: { flexGrow: 0, alignSelf: 'stretch' },
  zelle: { width: ZELLE, height: 64, alignItems: 'center', justifyContent: 'flex-end' },
  strich: { borderRadius: 2 },
  marke: { marginTop: 6 },
  schritte: { flexDirection: 'row', gap: 12 },
  fertig: { alignSelf: 'stretch', marginHorizontal: 20 },
})
