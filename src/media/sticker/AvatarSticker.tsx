import { StyleSheet, View } from 'react-native'
import { Bewegt } from '@/platform/bewegung/Bewegt'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useStill } from '@/shell/useStill'
import { laufVon, ZEICHEN_LAUF, zeichenVon } from './bewegungen'

interface Props {
  /** The avatar picture's path on the back end. */
  pfad: string
  bewegung?: string
  groesse?: number
}

/** A member's avatar, moving. */
export function AvatarSticker({ pfad, bewegung = 'huepfen', groesse = 120 }: Props) {
  const { token } = useKonto()
  const still = useStill()
  const zeichen = still ? undefined : zeichenVon(bewegung)
  const bild = { width: groesse * 0.92, height: groesse * 0.92 }
  return (
    <View style={[stil.mitte, { width: groesse, height: groesse }]}>
      {token ? (
        <Bewegt lauf={still ? undefined : laufVon(bewegung)}>
          <Schutzbild quelle={bildQuelle(pfad, token)} ganz style={bild} />
        </Bewegt>
      ) : (
        <Bildtext style={{ fontSize: groesse / 2 }}>🧍</Bildtext>
      )}
      {zeichen && (
        <View style={stil.ecke}>
          <Bewegt lauf={ZEICHEN_LAUF}>
            <Bildtext style={{ fontSize: groesse * 0.2 }}>{zeichen}</Bildtext>
          </Bewegt>
        </View>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  mitte: { alignItems: 'center', justifyContent: 'center' },
  ecke: { position: 'absolute', top: 0, right: 0 },
})
