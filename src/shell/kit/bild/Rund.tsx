import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { bildQuelle } from '../../daten/bildQuelle'
import { pfad } from '../../daten/pfad'
import { useKonto } from '../../konto/KontoProvider'
import { F, VERLAUF } from '../../thema'
import { Bildtext } from './Bildtext'
import { Schutzbild } from './Schutzbild'

interface Props {
  name?: string
  uid?: string
  foto?: string | null
  groesse?: number
  /** As a square. */
  eckig?: boolean
  /** For the screen reader, where the name does not stand beside it. */
  label?: string
}

/** Up to here the small picture that lists share is fine enough. */
const LISTE = 80

/** A person in a circle: their photo, or their name's first letter. */
export function Rund({ name = '', uid, foto, groesse = 56, eckig, label = '' }: Props) {
  const { token } = useKonto()
  const kreis = { width: groesse, height: groesse, borderRadius: eckig ? 0 : groesse / 2 }
  // Whoever has blocked the member shows them no photo any more.
  const [fehlt, setFehlt] = useState<string>()
  if (uid && foto && foto !== fehlt) {
    const weg = pfad`/profile/${uid}/fotos/${foto}`
    return (
      <Schutzbild
        quelle={bildQuelle(groesse > LISTE ? weg : `${weg}?kreis=1`, token)}
        label={label}
        onFehler={() => setFehlt(foto)}
        style={[kreis, { backgroundColor: F.pflaumeHell }]}
      />
    )
  }
  const [anfang = '?'] = name.trim()
  return (
    <LinearGradient
      role={label ? 'img' : undefined}
      aria-label={label || undefined}
      colors={VERLAUF()}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[stil.mitte, kreis]}
    >
      <Bildtext aria-hidden style={[stil.buchstabe, { fontSize: groesse * 0.36 }]}>
        {anfang.toUpperCase()}
      </Bildtext>
    </LinearGradient>
  )
}

const stil = StyleSheet.create({
  mitte: { alignItems: 'center', justifyContent: 'center' },
  buchstabe: { color: '#fff', fontWeight: '800' },
})
