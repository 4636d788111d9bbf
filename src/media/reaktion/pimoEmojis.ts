import type { ImageSource } from 'expo-image'
import { eintrag } from '@/shell/eintrag'
import { t } from '@/shell/texte'

interface PimoEmoji {
  name: string
  bild: ImageSource
}

/** Pimo's pictures by the id with which they travel as reactions. */
export const PIMO_EMOJIS: Readonly<Record<string, PimoEmoji>> = {
  pimo_hallo: { name: 'Hallo', bild: require('../../../assets/pimo/hallo.png') },
  pimo_verliebt: { name: 'Verliebt', bild: require('../../../assets/pimo/verliebt.png') },
  pimo_kuss: { name: 'Kuss', bild: require('../../../assets/pimo/kuss.png') },
  pimo_lachen: { name: 'Lachen', bild: require('../../../assets/pimo/lachen.png') },
  pimo_frech: { name: 'Frech', bild: require('../../../assets/pimo/frech.png') },
  pimo_liebe: { name: 'Liebe', bild: require('../../../assets/pimo/liebe.png') },
  pimo_muede: { name: 'Müde', bild: require('../../../assets/pimo/muede.png') },
  pimo_daumen: { name: 'Daumen hoch', bild: require('../../../assets/pimo/daumen.png') },
  pimo_wow: { name: 'Wow', bild: require('../../../assets/pimo/wow.png') },
  pimo_traurig: { name: 'Traurig', bild: require('../../../assets/pimo/traurig.png') },
  pimo_party: { name: 'Party', bild: require('../../../assets/pimo/party.png') },
  pimo_danke: { name: 'Danke', bild: require('../../../assets/pimo/danke.png') },
}

export const pimoBild = (id: string): ImageSource | undefined => eintrag(PIMO_EMOJIS, id)?.bild

/** The picture's name, "" for any other text. */
export function pimoName(id: string): string {
  const eines = eintrag(PIMO_EMOJIS, id)
  return eines ? t(`pimo_emoji.${id.replace('pimo_', '')}`, eines.name) : ''
}

/** A picture that only a newer version has. */
export const istUnbekanntePimo = (id: string): boolean => id.startsWith('pimo_') && !eintrag(PIMO_EMOJIS, id)
