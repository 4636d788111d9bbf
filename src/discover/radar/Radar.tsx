import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { useEinfach } from '@/shell/einfach/einfach'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { PersonFoto } from '../PersonFoto'
import type { Nahe } from '../typen'
import { bildgroesse, plaetze, RADIEN } from './lage'

interface Props {
  personen: readonly Nahe[]
  ringe: readonly number[]
  /** The path of the member's own picture. */
  meinBild?: string
  groesse: number
  onPress: (person: Nahe) => void
}

/** Who is near: the ring tells how far, the direction nothing. */
export function Radar({ personen, ringe, meinBild, groesse, onPress }: Props) {
  const { token } = useKonto()
  const einfach = useEinfach()
  const bild = bildgroesse(groesse)
  const farben = [F.korall, F.violett, F.linie]
  return (
    <View style={{ width: groesse, height: groesse, alignSelf: 'center' }}>
      {RADIEN.map((anteil, i) => {
        const r = anteil * groesse
        const kreis = {
          left: groesse / 2 - r,
          top: groesse / 2 - r,
          width: 2 * r,
          height: 2 * r,
          borderRadius: r,
        }
        return <View key={anteil} style={[stil.ring, kreis, { borderColor: farben[i] }]} />
      })}
      {RADIEN.map((anteil, i) => (
        <View key={anteil} style={[stil.weite, { top: groesse / 2 - anteil * groesse - 9 }]}>
          <Schrift groesse={11} farbe="nebel" style={{ backgroundColor: F.nacht, paddingHorizontal: 6 }}>
            {ringe[i] && kmText(ringe[i])}
          </Schrift>
        </View>
      ))}
      <View
        style={[
          stil.ich,
          { left: groesse / 2 - 31, top: groesse / 2 - 31, boxShadow: `0 0 18px ${F.korall}80` },
        ]}
      >
        <Farbverlauf />
        <View style={[stil.meins, { backgroundColor: F.pflaume }]}>
          {meinBild ? (
            <Schutzbild quelle={bildQuelle(meinBild, token)} style={StyleSheet.absoluteFill} />
          ) : (
            <Schrift staerke={700}>{t('app.du', 'Du')}</Schrift>
          )}
        </View>
      </View>
      {plaetze(personen, groesse).map(({ person, x, y }) => (
        <Tippflaeche
          key={person.user_id}
          role="button"
          aria-label={`${person.name}, ${kmText(person.distanz_km)}`}
          onPress={() => onPress(person)}
          style={({ pressed }) => [
            stil.person,
            { left: x - bild / 2, top: y - bild / 2, width: bild },
            pressed && stil.gedrueckt,
          ]}
        >
          <PersonFoto
            klein
            uid={person.user_id}
            foto={person.foto}
            style={{
              width: bild,
              height: bild,
              borderRadius: bild / 2,
              borderWidth: 2,
              borderColor: farben[person.ring - 1],
              backgroundColor: F.pflaumeHell,
            }}
          />
          <View style={[stil.name, { transform: [{ translateX: hinein(x, groesse) }] }]}>
            <Schrift groesse={9} staerke={600} farbe="#fff" numberOfLines={1}>
              {/* Large letters have room for the name alone; how far it is, the ring tells. */}
              {einfach ? person.name : `${person.name} · ${kmText(person.distanz_km)}`}
            </Schrift>
          </View>
        </Tippflaeche>
      ))}
    </View>
  )
}

/** Half of the widest name. */
const HALB = 38

/** So far a name near the edge moves inward, to be read whole. */
const hinein = (x: number, groesse: number): number => Math.max(0, HALB - x) - Math.max(0, x + HALB - groesse)

const stil = StyleSheet.create({
  ring: { position: 'absolute', borderWidth: 1.5 },
  weite: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  ich: {
    position: 'absolute',
    width: 62,
    height: 62,
    borderRadius: 31,
    alignItems: 'center',
    justifyContent: 'center',
  },
  meins: {
    width: 56,
    height: 56,
    borderRadius: 28,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  person: { position: 'absolute', alignItems: 'center', overflow: 'visible' },
  gedrueckt: { transform: [{ scale: 0.92 }] },
  name: {
    maxWidth: 2 * HALB,
    minWidth: 60,
    alignItems: 'center',
    marginTop: -6,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.8)',
  },
})
