import { StyleSheet, Text } from 'react-native'
import gemacht from '@/platform/zeichen/gemacht/zeichen.json'
import { mitGeduld } from '../app/nachladen.web'
import type { ZeichenProps } from './Zeichen'

const { familie, zeichen } = gemacht

// In development the file keeps its address when its signs change.
const quelle = `url(${require('./gemacht/zeichen.woff2')}?${familie})`

mitGeduld(() => new FontFace(familie, quelle).load()).then((schrift) => {
  document.fonts.add(schrift)
  document.documentElement.style.setProperty('--zeichen', '1')
})

export const Zeichen = ({ name, size, color }: ZeichenProps) => (
  <Text aria-hidden selectable={false} style={[stil.zeichen, { fontSize: size, color }]}>
    {zeichen[name]}
  </Text>
)

const stil = StyleSheet.create({
  zeichen: {
    fontFamily: familie,
    // Without its font a browser shows a box.
    opacity: 'var(--zeichen, 0)' as unknown as number,
  },
})
