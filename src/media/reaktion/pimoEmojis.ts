import type { ImageSource } from 'expo-image'
import { eintrag } from '@/shell/eintrag'
import { t } from '@/shell/texte'
import { PIMO_EMOJIS, type PimoEmoji } from '@/texts/kennungen/pimoEmojis'

const BILDER: Readonly<Record<PimoEmoji, ImageSource>> = {
  pimo_hallo: require('../../../assets/pimo/hallo.png'),
  pimo_verliebt: require('../../../assets/pimo/verliebt.png'),
  pimo_kuss: require('../../../assets/pimo/kuss.png'),
  pimo_lachen: require('../../../assets/pimo/lachen.png'),
  pimo_frech: require('../../../assets/pimo/frech.png'),
  pimo_liebe: require('../../../assets/pimo/liebe.png'),
  pimo_muede: require('../../../assets/pimo/muede.png'),
  pimo_daumen: require('../../../assets/pimo/daumen.png'),
  pimo_wow: require('../../../assets/pimo/wow.png'),
  pimo_traurig: require('../../../assets/pimo/traurig.png'),
  pimo_party: require('../../../assets/pimo/party.png'),
  pimo_danke: require('../../../assets/pimo/danke.png'),
}

export const pimoBild = (id: string): ImageSource | undefined => eintrag(BILDER, id)

/** The picture's name, "" for any other text. */
export function pimoName(id: string): string {
  const name = eintrag(PIMO_EMOJIS, id)
  return name ? t(`pimo_emoji.${id.replace('pimo_', '')}`, name) : ''
}

/** A picture that only a newer version has. */
export const istUnbekanntePimo = (id: string): boolean => id.startsWith('pimo_') && !eintrag(PIMO_EMOJIS, id)
