import { eingeblendet } from './eingeblendet'
import type { Gemeldet, Kanal, PushAntwort, PushErlaubnis, PushKnopf } from './typen'

/** No push service reaches the page: it asks for news, and draws them itself. */
export const ZEIGT_SELBST = true

export const pushErlaubnis = async (): Promise<PushErlaubnis> => 'geraet'

export const pushErbitten = async (): Promise<boolean> => false

export const pushToken = async (): Promise<string> => ''

export const systemEinstellungen = async (): Promise<void> => undefined

export const imVordergrund = eingeblendet.regeln

export const kanalSetzen = async (_kanal: Kanal): Promise<void> => undefined

export const hatKanal = async (_id: string): Promise<boolean> => true

export const kanalLoeschen = async (_id: string): Promise<void> => undefined

export const knoepfeSetzen = async (_kategorie: string, _knoepfe: readonly PushKnopf[]): Promise<void> =>
  undefined

export const gemeldete = async (): Promise<readonly Gemeldet[]> => eingeblendet.alle()

export const meldungWeg = async (kennung: string): Promise<void> => eingeblendet.weg(kennung)

export const alleMeldungenWeg = async (): Promise<void> => eingeblendet.leeren()

/** The browser's own sign for it is a number on the installed app. */
export async function zahlAmIcon(zahl: number): Promise<void> {
  await navigator.setAppBadge?.(zahl).catch(() => undefined)
}

export const beiPush = eingeblendet.beiAnkunft

/** What the page draws by itself answers by itself. */
export const beiPushAntwort = (_tun: (antwort: PushAntwort) => void) => (): void => undefined
