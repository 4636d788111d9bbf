import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { hoechstens } from '@/media/kreativ/story/masse'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { F, VERLAUF } from '@/shell/thema'
import type { Vorschau } from '../typen'

interface Props {
  /** Whose it is. */
  name: string
  uid?: string
  foto?: string | null
  vorschau?: Vorschau
  /** What stands on the card, where that is not the person's name. */
  titel?: string
  label: string
  neu: boolean
  gedimmt?: boolean
  onPress: () => void
  /** On top of the card, such as a button of its own. */
  children?: ReactNode
}

/** Somebody's status as a card: a look at what is newest, with a glowing ring while that is unseen. */
export function StatusKarte(props: Props) {
  const { name, uid, foto, vorschau, titel = name, label, neu, gedimmt, onPress, children } = props
  const ring = neu ? VERLAUF() : HELL
  return (
    <View style={[stil.karte, { backgroundColor: F.pflaume }]}>
      <View aria-hidden style={[stil.bild, gedimmt && stil.gedimmt]}>
        <Grund {...{ vorschau, uid, foto }} />
        <LinearGradient colors={SCHATTEN} style={stil.schatten} />
        <LinearGradient colors={ring} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={stil.ring}>
          <View style={stil.innen}>
            <Rund name={name} uid={uid} foto={foto} groesse={34} />
          </View>
        </LinearGradient>
        <Schrift groesse={13} staerke={800} farbe="#ffffff" numberOfLines={2} style={stil.name}>
          {titel}
        </Schrift>
      </View>
      {/* Above the picture, whose words it would else have to say. */}
      <Tippflaeche
        role="button"
        aria-label={label}
        onPress={onPress}
        style={({ pressed }) => [stil.flaeche, pressed && stil.gedrueckt]}
      />
      {children}
    </View>
  )
}

function Grund({ vorschau, uid, foto }: Pick<Props, 'vorschau' | 'uid' | 'foto'>) {
  const { token } = useKonto()
  if (vorschau?.art === 'text') {
    return (
      <View style={[stil.text, { backgroundColor: vorschau.hintergrund ?? F.violett }]}>
        <Schrift
          allowFontScaling={false}
          groesse={Math.max(9, hoechstens(13, vorschau.text ?? '', KARTE_B - 2 * ABSTAND.s))}
          staerke={800}
          farbe="#ffffff"
          numberOfLines={4}
          style={stil.worte}
        >
          {vorschau.text}
        </Schrift>
      </View>
    )
  }
  const weg = vorschau
    ? pfad`/stories/${vorschau.id}/medien?vorschau=1&fertig=1`
    : uid && foto && pfad`/profile/${uid}/fotos/${foto}`
  if (weg) {
    return (
      <Schutzbild
        quelle={bildQuelle(weg, token)}
        style={[StyleSheet.absoluteFill, !vorschau && stil.profilfoto]}
      />
    )
  }
  return <LinearGradient colors={[F.pflaumeHell, F.pflaume]} style={StyleSheet.absoluteFill} />
}

const HELL = ['rgba(255,255,255,.45)', 'rgba(255,255,255,.45)'] as const
const SCHATTEN = ['transparent', 'rgba(0,0,0,.78)'] as const

const KARTE_B = 104
const KARTE_H = 172

const stil = StyleSheet.create({
  karte: {
    width: KARTE_B,
    height: KARTE_H,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,.07)',
    overflow: 'hidden',
  },
  bild: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // A browser draws the focus ring along its corners.
  flaeche: { ...StyleSheet.absoluteFill, borderRadius: 17 },
  gedrueckt: { backgroundColor: 'rgba(0,0,0,.25)' },
  gedimmt: { opacity: 0.55 },
  schatten: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 72 },
  ring: { position: 'absolute', left: 8, top: 8, width: 44, height: 44, padding: 3, borderRadius: 22 },
  innen: { width: 38, height: 38, borderRadius: 19, borderWidth: 2, borderColor: '#000' },
  name: {
    position: 'absolute',
    left: 9,
    right: 9,
    bottom: 9,
    textShadowColor: 'rgba(0,0,0,.6)',
    textShadowRadius: 3,
  },
  // Kept clear of the ring above and the name below.
  text: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingTop: 58,
    paddingBottom: 40,
    paddingHorizontal: ABSTAND.s,
  },
  worte: { textAlign: 'center' },
  profilfoto: { opacity: 0.75 },
})
