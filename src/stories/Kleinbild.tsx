import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TextStatus } from '@/media/kreativ/story/TextStatus'
import type { Textstatus } from '@/media/kreativ/story/typen'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Icon } from '@/shell/kit/Icon'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'
import type { Story } from './typen'

interface Props extends Pick<Story, 'id' | 'art' | 'status'> {
  textstatus?: Textstatus
  /** It lies in the private area: no cache gets it. */
  einmal?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A story among others. */
export function Kleinbild({ id, art, status, textstatus, einmal, style, children }: Props) {
  const { token } = useKonto()
  return (
    <View style={[stil.bild, { backgroundColor: F.pflaumeHell }, style]}>
      {textstatus ? (
        <View aria-hidden style={stil.text}>
          <TextStatus ts={textstatus} />
        </View>
      ) : status === 'rejected' ? null : (
        <Schutzbild
          einmal={einmal}
          quelle={bildQuelle(pfad`/stories/${id}/medien?vorschau=1&fertig=1`, token)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {art === 'video' ? (
        <View style={stil.film}>
          <Icon name="play" size={14} color="#fff" />
        </View>
      ) : null}
      {children}
    </View>
  )
}

/** What stands in a corner of it. */
export const MARKE = {
  position: 'absolute',
  top: ABSTAND.s,
  width: 26,
  height: 26,
  borderRadius: 13,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0,0,0,.55)',
} as const

const stil = StyleSheet.create({
  bild: { aspectRatio: 9 / 14, borderRadius: R.mittel, overflow: 'hidden' },
  // Drawn as large as the viewer does, and made small.
  text: { width: '200%', height: '200%', transform: [{ scale: 0.5 }], transformOrigin: 'top left' },
  film: { ...MARKE, left: ABSTAND.s },
})
