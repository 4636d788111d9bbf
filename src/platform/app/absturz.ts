type Haendler = (fehler: unknown, fatal?: boolean) => void

interface Laufzeit {
  ErrorUtils?: { getGlobalHandler: () => Haendler; setGlobalHandler: (haendler: Haendler) => void }
}

/** Hears of every failure that nothing else has caught; `weiter` hands it to the system, which ends the app if it was fatal. */
export function abstuerzeFangen(tun: (fehler: unknown, fatal: boolean, weiter: () => void) => void): void {
  const { ErrorUtils } = globalThis as Laufzeit
  const bisher = ErrorUtils?.getGlobalHandler()
  ErrorUtils?.setGlobalHandler((fehler, fatal = false) => tun(fehler, fatal, () => bisher?.(fehler, fatal)))
}

/** Starts the app anew where that can be done from within; answers whether it does. */
export const neuStarten = async (): Promise<boolean> => false
