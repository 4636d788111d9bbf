import type { CSSProperties } from 'react'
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

/** The plain element: a screen shows dozens of signs, and a `Text` takes far longer to draw. */
export const Zeichen = ({ name, size, color }: ZeichenProps) => (
  <span aria-hidden style={{ ...ZEICHEN, fontSize: size, color: String(color) }}>
    {zeichen[name]}
  </span>
)

const ZEICHEN: CSSProperties = {
  // Else the ground of a button, which has a place of its own, would lie above it.
  position: 'relative',
  fontFamily: familie,
  userSelect: 'none',
  // Without its font a browser shows a box.
  opacity: 'var(--zeichen, 0)',
}
