import { useRef } from 'react'
import { kennt } from './senden/kenntnis'
import { useVersuch } from './useVersuch'
import { voruebergehend } from './voruebergehend'

export type Einmal = ReturnType<typeof useEinmal>

/**
 * Sends what must not be there twice, though its member tries again after a lost reply. A back end that counts a name
 * once gets the first one; with any other `finden` looks first for what that try has left.
 */
export function useEinmal() {
  const versuch = useVersuch()
  const fraglich = useRef('')
  return async <T>(
    was: string,
    senden: (name: string) => Promise<T>,
    finden: () => Promise<T | undefined>,
  ): Promise<T> => {
    const da = fraglich.current === was && !kennt('X-Velun-Vorgang') ? await finden() : undefined
    fraglich.current = da === undefined ? was : ''
    if (da !== undefined) return da
    try {
      const neu = await senden(versuch(was))
      fraglich.current = ''
      return neu
    } catch (grund) {
      if (!voruebergehend(grund)) fraglich.current = ''
      throw grund
    }
  }
}
