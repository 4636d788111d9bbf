import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { adresse } from '@/shell/daten/adresse'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { anhalten, spielen, useKlang } from '@/shell/ton/spieler'
import { istUnterwegs, stattBild } from '../medium/lage'
import { mediumLink } from '../medium/mediumLink'
import type { Medium } from '../typen'
import { schneller, tempoText, useTempo } from './tempo'

interface Props {
  md: Medium
  vonMir: boolean
  onFehler: (text: string) => void
  onLongPress?: () => void
}

/** A voice message: a tap plays it, or stops it for a while. */
export function SprachNachricht({ md, vonMir, onFehler, onLongPress }: Props) {
  const { id, url, dauer = 0, abgelaufen } = md
  const klang = useKlang(id)
  const tempo = useTempo()
  const farben = useBlase(vonMir)
  const farbe = farben.zeichen
  const spielt = klang?.spielt === true
  useLaeuft(spielt, true)
  // What a browser has recorded doesn't know its own length.
  const anteil = Math.min(1, (klang?.stelle ?? 0) / (klang?.dauer || dauer || 1))

  if (abgelaufen) return <Schrift farbe={farben.neben}>{stattBild(md)}</Schrift>

  const quelle = async () => ({ uri: istUnterwegs(md) ? url : adresse(await mediumLink(id)) })
  const tippen = () =>
    spielt ? anhalten(id) : spielen(id, quelle, tempo).catch((fehler: Error) => onFehler(fehler.message))

  return (
    <View style={stil.zeile}>
      <Tippflaeche
        role="button"
        aria-label={`${t('gc.sprache', 'Sprachnachricht')} ${laufzeit(dauer)}`}
        aria-pressed={spielt}
        onPress={tippen}
        delayLongPress={300}
        onLongPress={onLongPress}
        style={stil.spielen}
      >
        <Icon name={spielt ? 'pause' : 'play'} size={26} color={farbe} />
        <View style={[stil.bahn, { backgroundColor: farben.linie }]}>
          <View style={[stil.stand, { width: `${anteil * 100}%`, backgroundColor: farbe }]} />
        </View>
        <Schrift art="neben" numberOfLines={1} farbe={farben.neben} style={stil.zeit}>
          {laufzeit(dauer)}
        </Schrift>
      </Tippflaeche>
      <Tippflaeche
        role="button"
        aria-label={`${t('gc.tempo', 'Abspieltempo')} ${tempoText(tempo)}`}
        onPress={schneller}
        style={[stil.tempo, { backgroundColor: vonMir ? farben.abgesetzt : F.nacht }]}
      >
        <Schrift art="neben" staerke={700} numberOfLines={1} farbe={farben.schrift}>
          {tempoText(tempo)}
        </Schrift>
      </Tippflaeche>
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, minWidth: 220, minHeight: 44 },
  spielen: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, minHeight: 44 },
  bahn: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  stand: { height: 4 },
  zeit: { fontVariant: ['tabular-nums'] },
  // As wide at every speed.
  tempo: { alignItems: 'center', minWidth: 46, paddingVertical: 5, borderRadius: R.pille },
})
