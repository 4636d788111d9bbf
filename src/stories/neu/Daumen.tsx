import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import type { GewaehltesMedium } from '@/media/senden/gewaehlt'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  medium: Pick<GewaehltesMedium, 'art' | 'uri'>
  nr: number
  von: number
  /** How it stands, at a glance and in words. */
  stand?: readonly [zeichen: string, worte: string]
  schlecht?: boolean
  aktiv?: boolean
  onPress?: () => void
}

/** One story of several, small. */
export function Daumen({ medium: { art, uri }, nr, von, stand, schlecht, aktiv, onPress }: Props) {
  const name = [t('ew.seg_nr', 'Story {n} von {von}', { n: nr, von }), stand?.[1]].filter(Boolean).join(', ')
  const inhalt = (
    <>
      {art === 'foto' ? (
        <Image source={uri} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      ) : (
        <Icon name="videocam" size={22} color="#fff" />
      )}
      <View style={stil.marke}>
        <Schrift art="leiste" farbe={schlecht ? '#ff9db3' : '#ffffff'}>
          {stand?.[0] ?? nr}
        </Schrift>
      </View>
    </>
  )
  const style = [stil.kachel, { borderColor: aktiv ? F.korall : 'transparent' }]
  return onPress ? (
    <Tippflaeche role="button" aria-label={name} aria-pressed={aktiv} onPress={onPress} style={style}>
      {inhalt}
    </Tippflaeche>
  ) : (
    <View accessible role="img" aria-label={name} style={style}>
      {inhalt}
    </View>
  )
}

const stil = StyleSheet.create({
  kachel: {
    width: 46,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: R.klein,
    backgroundColor: '#2a1a33',
  },
  marke: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    backgroundColor: 'rgba(10,4,14,.65)',
  },
})
