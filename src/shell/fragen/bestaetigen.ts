import { jaNein } from './jaNein'

/** Asks before something that can't be taken back; `ja` stands on the button that does it. */
export const bestaetigen = (titel: string, ja: string, text?: string): Promise<boolean> =>
  jaNein({ titel, text, ja, gefahr: true })
