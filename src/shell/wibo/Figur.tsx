import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Gleitend } from '@/platform/bewegung/Gleitend'
import { Bild } from '@/platform/medien/Bild'
import { adresse } from '../daten/adresse'
import { Farbverlauf } from '../kit/bild/Farbverlauf'
import { t } from '../texte'
import { F, R } from '../thema'
import { useStill } from '../useStill'
import { Film } from './Film'
import { rollkreis } from './rahmen'
import type { WiboStand } from './typen'
import { useRollt } from './useRollt'
import type { Sprecher } from './useSprecher'

const KLEIN = 44
const GLEITET_MS = 220
const ZURUECK_MS = 700

interface Props {
  stand: WiboStand
  klein: boolean
  sprecher: Sprecher
  onZeigen: () => void
}

/** Pimo: small after being sent away, and large while speaking. */
export function Figur({ stand: { label, portrait }, klein, sprecher, onZeigen }: Props) {
  const { film, lauf, tonAn, enden } = sprecher
  const rollt = useRollt(klein ? rollkreis : undefined, ZURUECK_MS)
  const still = useStill()
  const groesse = klein ? KLEIN : film ? 84 : 48
  const innen = groesse - 6
  const beiseite = rollt && { transform: [{ translateX: 0.62 * KLEIN + 12 }], opacity: 0.7 }
  return (
    <Gleitend ms={still ? undefined : { platz: GLEITET_MS, deckung: GLEITET_MS }} style={beiseite}>
      <Pressable
        role={klein ? 'button' : 'img'}
        aria-label={klein ? t('wibo.einblenden', 'PIMO zeigen') : label}
        disabled={!klein}
        hitSlop={6}
        onPress={onZeigen}
        style={[stil.ring, { width: groesse, height: groesse }]}
      >
        <Farbverlauf />
        <View style={[stil.innen, { width: innen, height: innen, backgroundColor: F.pflaume }]}>
          {/* Seen until the film begins. */}
          <Portraet portrait={portrait} groesse={innen} />
          {film ? <Film key={lauf} uri={film} stumm={!tonAn} onEnde={enden} /> : null}
        </View>
      </Pressable>
    </Gleitend>
  )
}

function Portraet({ portrait, groesse }: { portrait: string; groesse: number }) {
  const [fehlt, setFehlt] = useState(!portrait || /\.svg($|\?)/.test(portrait))
  const farbe = { backgroundColor: F.nebel }
  if (!fehlt) {
    const uri = portrait.startsWith('http') ? portrait : adresse(portrait)
    return (
      <Bild
        ganz
        source={{ uri }}
        weich={0}
        label=""
        onFehler={() => setFehlt(true)}
        style={{ width: groesse, height: groesse }}
      />
    )
  }
  return (
    <>
      <View style={[farbe, stil.kopf, { width: groesse * 0.36, height: groesse * 0.36 }]} />
      <View style={[farbe, stil.schultern, { width: groesse * 0.7, height: groesse * 0.32 }]} />
    </>
  )
}

const stil = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  innen: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: R.pille },
  kopf: { borderRadius: R.pille },
  schultern: { marginTop: 2, borderTopLeftRadius: R.pille, borderTopRightRadius: R.pille },
})
