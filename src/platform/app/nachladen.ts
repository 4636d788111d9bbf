/** What the screens after the first say. */
export interface AlleTexte {
  laden: () => Promise<void>
  da: () => boolean
}

/** A phone has every screen's code and texts from the start. */
export const NACH_UND_NACH: boolean = false
export const geduldigNachladen = (_texte: AlleTexte): void => undefined
export const imVoraus = <T>(holen: () => Promise<T>): Promise<T> => holen()
export const ruhe = async (): Promise<unknown> => undefined
export const langeRuhe = ruhe
