import { eintrag } from './eintrag'
import { NAMEN } from './namen'
import { TEXTE, t } from './texte'

/** The label of an option key; a member's own option shows the member's words. */
export function name(option: string): string {
  const vorgabe = eintrag(NAMEN, option) || eintrag(TEXTE, option) || option.replace('eigene:', '')
  return t(`k.${option}`, vorgabe)
}
