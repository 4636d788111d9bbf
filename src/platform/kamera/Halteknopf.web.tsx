import type { KeyboardEvent } from 'react'
import { View } from 'react-native'
import type { HalteknopfProps } from './Halteknopf'

/** A browser takes a long touch for a wish to see its menu, and ends the press of any other button with it. */
export const Halteknopf = ({ label, disabled, onDruck, onLos, onTipp, style, children }: HalteknopfProps) => {
  const taste = (tun: () => void) => (ereignis: KeyboardEvent) => {
    if (ereignis.repeat || (ereignis.key !== ' ' && ereignis.key !== 'Enter')) return
    ereignis.preventDefault()
    tun()
  }
  return (
    <View style={style}>
      {children}
      <button
        type="button"
        aria-label={label}
        disabled={disabled}
        onPointerDown={(ereignis) => {
          // Chromium tells a disabled button of it all the same.
          if (disabled) return
          ereignis.currentTarget.setPointerCapture(ereignis.pointerId)
          onDruck()
        }}
        onPointerUp={onLos}
        onPointerCancel={onLos}
        onContextMenu={(ereignis) => ereignis.preventDefault()}
        onKeyDown={taste(onDruck)}
        onKeyUp={taste(onLos)}
        // No finger, mouse or key has made this one.
        onClick={({ detail }) => detail === 0 && onTipp()}
        style={{
          position: 'absolute',
          inset: 0,
          padding: 0,
          border: 0,
          borderRadius: '50%',
          background: 'none',
          touchAction: 'none',
          WebkitTouchCallout: 'none',
          cursor: 'pointer',
        }}
      />
    </View>
  )
}
