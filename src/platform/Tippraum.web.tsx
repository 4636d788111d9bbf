import type { CSSProperties } from 'react'
import { Pressable } from 'react-native'
import type { TippraumProps } from './Tippraum'

/** A browser knows no `hitSlop`: an empty box, never smaller than a finger, lies around the thing's middle. */
export function Tippraum({ mindestens, dicht, children, ...druck }: TippraumProps) {
  const raum = { ...RAUM, minWidth: dicht ? 0 : mindestens, minHeight: mindestens }
  return (
    <Pressable {...druck}>
      {(stand) => (
        <>
          <div style={raum} />
          {typeof children === 'function' ? children(stand) : children}
        </>
      )}
    </Pressable>
  )
}

const RAUM: CSSProperties = {
  position: 'absolute',
  top: '50%',
  left: '50%',
  width: '100%',
  height: '100%',
  transform: 'translate(-50%, -50%)',
}
