import { useRef } from 'react'
import { jaNein } from '../fragen/jaNein'
import { t } from '../texte'
import { kennt } from './senden/kenntnis'
import { useVersuch } from './useVersuch'
import { voruebergehend } from './voruebergehend'

export type Einmal = ReturnType<typeof useEinmal>

/**
 * Sends what must not be there twice, though its member tries again after a lost reply. A back end that counts a name
 * once gets the first one; with any other `finden` looks first for what that try has left. So it does in any case when
 * the member has changed a word meanwhile: they are asked whether they want both.
 */
export function useEinmal() {
  const versuch = useVersuch()
  const fraglich = useRef<{ was: string; finden: () => Promise<unknown> }>(undefined)
  return async <T>(
    was: string,
    senden: (name: string) => Promise<T>,
    finden: () => Promise<T | undefined>,
  ): Promise<T> => {
    const bisher = fraglich.current
    const geaendert = bisher !== undefined && bisher.was !== was
    if (geaendert || (bisher && !kennt('X-Velun-Vorgang'))) {
      const da = (await bisher.finden()) as T | undefined
      if (da !== undefined && !(geaendert && (await auchDas()))) {
        fraglich.current = undefined
        return da
      }
    }
    fraglich.current = { was, finden }
    try {
      const neu = await senden(versuch(was))
      fraglich.current = undefined
      return neu
    } catch (grund) {
      if (!voruebergehend(grund)) fraglich.current = undefined
      throw grund
    }
  }
}

const auchDas = (): Promise<boolean> =>
  jaNein({
    titel: t('g.doch_da', 'Dein erster Versuch ist doch angekommen'),
    text: t('g.doch_da_t', 'Soll das, was du jetzt geändert hast, als Zweites dazukommen?'),
    ja: t('g.doch_da_ja', 'Ja, beides'),
    nein: t('g.doch_da_nein', 'Nein, das Erste genügt'),
  })
