import { type TextStyle, View } from 'react-native'
import { FAMILIEN } from '@/platform/zeichen/familien'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { uhrZeiger } from '../kreativ/formen'
import { infobreite, infogroesse } from './masse'
import type { Stickerstueck } from './typen'

const DUNKEL = '#160a1c'

/** What a sticker tells: a time, a day or a place, as a pill, a stamp, a label or a clock. */
export function InfoAnsicht({ s, w }: { s: Stickerstueck; w: number }) {
  const { motiv, stil = 'digital', text = '' } = s
  const f = infogroesse(s, w)
  const gezeigt = motiv === 'ort' ? `📍 ${text}` : text
  if (stil === 'analog' && motiv === 'uhr') return <Uhr f={f} text={gezeigt} />
  const { box, schrift } = (STILE[stil] ?? STILE.digital)(f)
  return (
    <View style={[box, { maxWidth: infobreite(s, w) }]}>
      <Bildtext numberOfLines={2} style={[schrift, { textAlign: 'center' }]}>
        {stil === 'stempel' ? gezeigt.toUpperCase() : gezeigt}
      </Bildtext>
    </View>
  )
}

interface Aussehen {
  box: object
  schrift: TextStyle
}

const HANDSCHRIFT: TextStyle = { fontFamily: FAMILIEN.serif, fontStyle: 'italic', fontWeight: '700' }

const STILE: Record<string, (f: number) => Aussehen> & { digital: (f: number) => Aussehen } = {
  stempel: (f) => ({
    box: {
      paddingHorizontal: f * 0.5,
      paddingVertical: f * 0.2,
      borderWidth: Math.max(2, 0.12 * f),
      borderColor: '#d6284f',
      borderRadius: 0.2 * f,
      backgroundColor: 'rgba(255,255,255,.88)',
    },
    schrift: { color: '#d6284f', fontFamily: FAMILIEN.mono, fontWeight: '900', fontSize: f },
  }),
  analog: (f) => ({
    box: {
      paddingHorizontal: f * 0.6,
      paddingVertical: f * 0.25,
      borderRadius: 0.3 * f,
      backgroundColor: 'rgba(255,250,240,.92)',
    },
    schrift: { ...HANDSCHRIFT, color: '#3b2412', fontSize: 0.8 * f },
  }),
  digital: (f) => ({
    box: {
      paddingHorizontal: f * 0.7,
      paddingVertical: f * 0.25,
      borderRadius: 999,
      backgroundColor: 'rgba(22,10,28,.72)',
    },
    schrift: { color: '#fff', fontWeight: '800', fontSize: f },
  }),
}

function Uhr({ f, text }: { f: number; text: string }) {
  const r = 1.25 * f
  const { h, m } = uhrZeiger(text)
  return (
    <View style={{ alignItems: 'center', gap: 0.15 * f }}>
      <View
        style={{
          width: 2 * r,
          height: 2 * r,
          borderRadius: r,
          borderWidth: 0.14 * r,
          borderColor: DUNKEL,
          backgroundColor: '#fff',
        }}
      >
        <Zeiger r={r} laenge={0.5 * r} breite={0.17 * r} farbe={DUNKEL} grad={h} />
        <Zeiger r={r} laenge={0.75 * r} breite={0.11 * r} farbe="#ff4f7a" grad={m} />
      </View>
      <Bildtext
        style={{
          ...HANDSCHRIFT,
          color: '#fff',
          fontSize: 0.8 * f,
          textShadowColor: 'rgba(0,0,0,.6)',
          textShadowRadius: 4,
          textShadowOffset: { width: 0, height: 1 },
        }}
      >
        {text}
      </Bildtext>
    </View>
  )
}

interface ZeigerProps {
  r: number
  laenge: number
  breite: number
  farbe: string
  grad: number
}

/** Twice as long as it shows, so that it turns about its own middle: that of the clock. */
function Zeiger({ r, laenge, breite, farbe, grad }: ZeigerProps) {
  // Within the rim.
  const mitte = r - 0.14 * r
  return (
    <View
      style={{
        position: 'absolute',
        left: mitte - breite / 2,
        top: mitte - laenge,
        width: breite,
        height: 2 * laenge,
        transform: [{ rotate: `${grad}deg` }],
      }}
    >
      <View style={{ height: laenge, borderRadius: breite / 2, backgroundColor: farbe }} />
    </View>
  )
}
