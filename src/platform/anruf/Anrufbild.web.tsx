import { useEffect, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  strom: MediaStream
  /** As a mirror, which is how people know themselves. */
  gespiegelt?: boolean
  ganz?: boolean
  /** It lies on another one. */
  vorn?: boolean
  style?: StyleProp<ViewStyle>
}

/** The moving picture of a call, without its sound. */
export function Anrufbild({ strom, gespiegelt, ganz, style }: Props) {
  const ref = useQuelle<HTMLVideoElement>(strom)
  return (
    <View style={style}>
      <video
        ref={ref}
        autoPlay
        playsInline
        muted
        style={{
          width: '100%',
          height: '100%',
          objectFit: ganz ? 'contain' : 'cover',
          transform: gespiegelt ? 'scaleX(-1)' : undefined,
        }}
      />
    </View>
  )
}

/** Apart from the picture, which comes and goes. */
export function Anrufton({ strom }: { strom: MediaStream }) {
  const ref = useQuelle<HTMLAudioElement>(strom)
  // biome-ignore lint/a11y/useMediaCaption: Nobody can write down beforehand what somebody will say.
  return <audio ref={ref} autoPlay />
}

function useQuelle<E extends HTMLMediaElement>(strom: MediaStream) {
  const ref = useRef<E>(null)
  useEffect(() => {
    if (ref.current) ref.current.srcObject = strom
  }, [strom])
  return ref
}
