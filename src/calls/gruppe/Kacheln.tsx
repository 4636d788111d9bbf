import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Anrufbild } from '@/platform/anruf/Anrufbild'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import type { Person } from '@/shell/typen'
import { Balken } from '../Balken'
import type { Gruppenstand } from './neuerGruppenanruf'
import { reihen } from './reihen'

interface Kachel extends Person {
  titel: string
  strom?: MediaStream
  /** How many tracks it has: the picture begins anew with a further one. */
  spuren?: number
  /** The member's own. */
  ich?: 'front' | 'hinten'
  stufe?: number
}

/** Everybody in the call, as large as there is room for. */
export function Kacheln({ stand }: { stand: Gruppenstand }) {
  const { me } = useKonto()
  const { width, height } = useWindowDimensions()
  return (
    <View role="group" aria-label={t('ga.teilnehmer', 'Im Anruf')} style={stil.alle}>
      {reihen(kacheln(stand, me?.display_name ?? ''), width > height).map((reihe) => (
        <View key={reihe[0]?.user_id} style={stil.reihe}>
          {reihe.map((kachel) => (
            <Einer key={kachel.user_id} {...kachel} />
          ))}
        </View>
      ))}
    </View>
  )
}

function kacheln({ bild, front, stumm, andere, foto }: Gruppenstand, name: string): Kachel[] {
  const ich = t('meet.du', 'du')
  return [
    {
      user_id: 'ich',
      name,
      foto,
      titel: stumm ? `${ich} 🔇` : ich,
      strom: bild,
      ich: front ? 'front' : 'hinten',
    },
    ...andere.map(({ user_id, name, foto, leitung }) => ({
      user_id,
      name,
      foto,
      titel: leitung.verbunden ? name : `${name} …`,
      strom: leitung.drueben.video && leitung.spuren ? leitung.fern : undefined,
      spuren: leitung.spuren,
      stufe: leitung.verbunden ? leitung.gemessen?.stufe : undefined,
    })),
  ]
}

function Einer({ user_id, name, foto, titel, strom, spuren, ich, stufe }: Kachel) {
  return (
    <View style={stil.kachel}>
      {strom ? (
        <Anrufbild
          key={spuren}
          strom={strom}
          vorn={ich !== undefined}
          gespiegelt={ich === 'front'}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Rund name={name} uid={ich ? undefined : user_id} foto={foto} groesse={84} />
      )}
      <View style={stil.schild}>
        <Schrift art="klein" numberOfLines={1} farbe="#ffffff" style={stil.name}>
          {titel}
        </Schrift>
        {stufe === undefined ? null : <Balken stufe={stufe} />}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  alle: { flex: 1, gap: ABSTAND.s },
  reihe: { flex: 1, flexDirection: 'row', gap: ABSTAND.s },
  kachel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.mittel,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,.07)',
  },
  schild: {
    position: 'absolute',
    left: ABSTAND.s,
    bottom: ABSTAND.s,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingHorizontal: ABSTAND.s,
    paddingVertical: ABSTAND.xs,
    borderRadius: R.mittel,
    backgroundColor: 'rgba(12,5,17,.7)',
  },
  name: { flexShrink: 1 },
})
