import { setBackgroundColorAsync } from 'expo-system-ui'

/** Where the build sets no addresses a phone can't know them. */
export const backendFinden = (): string => ''
export const websiteFinden = (): string => ''

/** Colours what lies behind the screens, which is also what the next start shows first. */
export function fensterFaerben(grund: string, _hell: boolean): void {
  setBackgroundColorAsync(grund).catch(() => undefined)
}

/** On a phone the app has one window. */
export const anderswoGeaendert = (_schluessel: string, _melden: () => void) => (): void => undefined
