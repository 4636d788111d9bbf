import { useEffect, useState } from 'react'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { neuerLader } from './lader'
import type { Kreativ, Saison } from './typen'

/** Stands in until the catalogue is there, and where it is switched off. */
const LEER: Kreativ = {
  an: false,
  saison: '',
  wahl: { look: [], verlauf: [], schrift: [], sticker: [], rahmen: [], linse: [] },
  alle: { looks: {}, verlaeufe: {}, schriften: {}, sticker: {}, rahmen: {}, linsen: {} },
  sticker_emoji: {},
}

const KEINE_SAISON: Saison = {
  an: false,
  schluessel: '',
  bis: '',
  quelle: 'schalter',
  sticker: [],
  gruss: '',
  sticker_emoji: {},
  farben: { a: '#ff4f7a', b: '#8b3dff' },
}

const katalog = neuerLader<Kreativ>({
  holen: async (sprache) => {
    const { wahl, alle, ...rest } = await api<Partial<Kreativ>>(pfad`/snap/kreativ?lang=${sprache}`)
    // A list or a map that is missing counts as empty.
    return { ...LEER, ...rest, wahl: { ...LEER.wahl, ...wahl }, alle: { ...LEER.alle, ...alle } }
  },
  ersatz: (vorher) => vorher ?? LEER,
  // The next picture shown tries again.
  fehlerMs: 30_000,
})

const saison = neuerLader<Saison>({
  holen: async (sprache) =>
    mitLeerem(await api<Partial<Saison>>(pfad`/saison?lang=${sprache}`), KEINE_SAISON),
  ersatz: () => KEINE_SAISON,
  fehlerMs: Number.POSITIVE_INFINITY,
})

const kreativLaden = katalog.laden
const saisonLaden = saison.laden

/** The catalogue; `neu` loads it again. */
export function useKreativ(neu = false): Kreativ {
  const [k, setK] = useState(() => katalog.jetzt() ?? LEER)
  useEffect(() => {
    let da = true
    kreativLaden(neu).then((geladen) => da && setK(geladen))
    return () => {
      da = false
    }
  }, [neu])
  return k
}

/** The season's stickers, greeting and emojis; nothing until they are there. */
export function useSaison(): Saison {
  const [s, setS] = useState(() => saison.jetzt() ?? KEINE_SAISON)
  useEffect(() => {
    let da = true
    saisonLaden().then((geladen) => da && setS(geladen))
    return () => {
      da = false
    }
  }, [])
  return s
}
