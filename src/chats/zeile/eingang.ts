import { useDaten } from '@/shell/daten/useDaten'
import type { ChatZeile, Direktanfrage, Posteingang, Posteingangssatz } from './typen'

export const POSTEINGANG = '/me/posteingang'

/** The inbox with nothing missing of its lists, and with ids as addresses have them. */
export const eingangLesen = (satz: Posteingangssatz | null): Posteingang => ({
  ...satz,
  chats: (satz?.chats ?? []).map((zeile) => mitTextIds<ChatZeile>({ ungelesen: 0, ...zeile })),
  anfragen: (satz?.anfragen ?? []).map(mitTextIds<Direktanfrage>),
  ungelesen: satz?.ungelesen ?? 0,
  ungelesen_je: satz?.ungelesen_je ?? {},
})

/** For all who read it beside its own screen: they share its record. */
export const useEingang = (an = true) =>
  useDaten<Posteingang>(an ? POSTEINGANG : null, { lesen: eingangLesen })

const istId = (feld: string) => feld === 'id' || feld.endsWith('_id')

const mitTextIds = <Z extends object>(zeile: object): Z =>
  Object.fromEntries(
    Object.entries(zeile).map(([feld, wert]) => [feld, istId(feld) && wert != null ? String(wert) : wert]),
  ) as Z
