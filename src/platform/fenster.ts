import { setBackgroundColorAsync } from 'expo-system-ui'

/** Colours what lies behind the screens, which is also what the next start shows first. */
export function fensterFaerben(grund: string, _hell: boolean): void {
  setBackgroundColorAsync(grund).catch(() => undefined)
}
