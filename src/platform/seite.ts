import { setBackgroundColorAsync } from 'expo-system-ui'

/** Where the build sets no addresses a phone can't know them. */
export const backendFinden = (): string => ''
export const websiteFinden = (): string => ''

/** What the screens after the first say. */
export interface AlleTexte {
  laden: () => Promise<void>
  da: () => boolean
}

/** A phone has every screen's code and texts from the start. */
export const NACH_UND_NACH: boolean = false
export const geduldigNachladen = (_texte: AlleTexte): void => undefined
export const ruhe = async (): Promise<unknown> => undefined

/** Colours what lies behind the screens, which is also what the next start shows first. */
export function fensterFaerben(grund: string, _hell: boolean): void {
  setBackgroundColorAsync(grund).catch(() => undefined)
}

/** On a phone the app has one window. */
export const anderswoGeaendert = (_schluessel: string, _melden: () => void) => (): void => undefined
