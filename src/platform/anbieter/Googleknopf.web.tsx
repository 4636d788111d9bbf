import { useEffect, useEffectEvent, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import type { GoogleknopfProps } from './Googleknopf'

/** What we use of Google's script for browsers. */
interface Google {
  initialize: (wie: {
    client_id: string
    nonce: string
    callback: (antwort: { credential: string }) => void
  }) => void
  renderButton: (ort: HTMLElement, wie: Record<string, string | number>) => void
}

const HOEHE = 44
/** Google draws none wider. */
const BREITE_MAX = 400

/** A browser gives the token to Google's own button alone, so that one stands here in place of ours. */
export function Googleknopf({ client, nonce, skript, sprache, onToken, onFehler }: GoogleknopfProps) {
  const ort = useRef<ViewInstance>(null)
  const fertig = useEffectEvent(onToken)
  const gescheitert = useEffectEvent(onFehler)

  useEffect(() => {
    let da = true
    skriptLaden(skript)
      .then((google) => {
        const hier = ort.current as unknown as HTMLElement | null
        if (!da || !hier) return
        google.initialize({
          client_id: client,
          nonce,
          callback: ({ credential }) => {
            if (da) fertig(credential)
          },
        })
        google.renderButton(hier, {
          text: 'continue_with',
          shape: 'pill',
          size: 'large',
          locale: sprache,
          width: Math.min(hier.clientWidth, BREITE_MAX),
        })
      })
      .catch((grund: Error) => da && grund.message && gescheitert(grund.message))
    return () => {
      da = false
    }
  }, [client, nonce, skript, sprache])

  return <View ref={ort} style={{ minHeight: HOEHE, alignItems: 'center' }} />
}

let geladen: Promise<Google> | undefined

function skriptLaden(adresse: string): Promise<Google> {
  geladen ??= new Promise<Google>((fertig, gescheitert) => {
    const skript = document.createElement('script')
    skript.src = adresse
    skript.onload = () =>
      fertig((window as unknown as { google: { accounts: { id: Google } } }).google.accounts.id)
    // Nobody has asked for it yet: the other ways in stay, and the next visit tries again.
    skript.onerror = () => {
      geladen = undefined
      skript.remove()
      gescheitert(new Error(''))
    }
    document.head.append(skript)
  })
  return geladen
}
