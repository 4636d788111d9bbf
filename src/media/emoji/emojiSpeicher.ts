import { lesen, schreiben } from '@/platform/speicher/speicher'
import { nacheinander } from '@/shell/daten/senden/nacheinander'

const ZULETZT = 'velun_emoji_zuletzt'
const HAUT = 'velun_emoji_haut'
const HOECHSTENS = 32

/** Which tone the member has chosen for which emoji. */
export type Hauttoene = Readonly<Record<string, string>>

/** The emojis that the member has used last, the newest first. */
export async function zuletztLesen(): Promise<string[]> {
  try {
    const liste: unknown = JSON.parse((await lesen(ZULETZT)) ?? '[]')
    return Array.isArray(liste) ? liste.filter((emoji) => typeof emoji === 'string') : []
  } catch {
    return []
  }
}

/** Never fails: a pick must go through all the same. */
export const zuletztMerken = (emoji: string): Promise<void> =>
  nacheinander(ZULETZT, async () => {
    const andere = (await zuletztLesen()).filter((anderes) => anderes !== emoji)
    await schreiben(ZULETZT, JSON.stringify([emoji, ...andere].slice(0, HOECHSTENS))).catch(() => undefined)
  })

export async function toeneLesen(): Promise<Hauttoene> {
  const toene: unknown = JSON.parse((await lesen(HAUT)) ?? '{}')
  return toene && typeof toene === 'object' ? (toene as Hauttoene) : {}
}

export const toeneMerken = (toene: Hauttoene): Promise<void> =>
  schreiben(HAUT, JSON.stringify(toene)).catch(() => undefined)
