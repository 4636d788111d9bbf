import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'

const SCHLUESSEL = 'velun_sprache'

/** The language in which the signed-in member last used the app: a start without a connection knows no account. */
export const kontospracheLesen = (): Promise<string | null> => lesen(SCHLUESSEL).catch(() => null)

export const kontospracheMerken = (sprache: string): Promise<void> =>
  schreiben(SCHLUESSEL, sprache).catch(() => undefined)

export const kontospracheVergessen = (): Promise<void> => loeschen(SCHLUESSEL).catch(() => undefined)
