import { GoogleSignin, isSuccessResponse } from '@react-native-google-signin/google-signin'
import type { ReactNode } from 'react'

export interface GoogleknopfProps {
  /** The app's id for browsers. Phones name it too: the token is for the same back end. */
  client: string
  /** Must come back in the token that a browser brings. */
  nonce: string
  /** Where the provider's script lies, for browsers. */
  skript: string
  sprache: string
  onToken: (id_token: string) => void
  onFehler: (fehler: string) => void
  /** Our own button, with what its tap does; a browser has the provider's. */
  children: (fragen: () => void) => ReactNode
}

/** Asks the phone for one of its Google accounts. */
export function Googleknopf({ client, onToken, onFehler, children }: GoogleknopfProps) {
  async function fragen() {
    try {
      GoogleSignin.configure({ webClientId: client })
      await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true })
      const antwort = await GoogleSignin.signIn()
      if (!isSuccessResponse(antwort)) return
      // Else the next tap would take the same account without asking.
      await GoogleSignin.signOut()
      if (antwort.data.idToken) onToken(antwort.data.idToken)
    } catch (grund) {
      onFehler((grund as Error).message)
    }
  }
  return children(fragen)
}
