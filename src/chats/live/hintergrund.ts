import type { ChatLive } from '@/map/typen'
import { imHintergrund, kannHintergrund, nichtMehrOrten, orten } from '@/platform/standort/hintergrund'
import { darfOrten } from '@/platform/standort/stelle'
import marke from '@/shell/marke.json'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { laeuftNoch, laufendeLaden, stelleMelden } from './laufende'

const LIVE_AUFGABE = 'velun-chat-live-standort'

imHintergrund(LIVE_AUFGABE, async (stelle) => {
  const laufende = (await laufendeLaden())?.filter(laeuftNoch)
  // Without an answer the question stays open.
  if (!laufende) return
  const weiter = stelle ? await stelleMelden(laufende, stelle) : laufende
  if (!weiter.length) await hintergrundStoppen()
})

export const hintergrundMoeglich = (): Promise<boolean> => kannHintergrund().catch(() => false)

/** Goes on reporting when the app is out of sight, until `bis`. */
export async function hintergrundStarten(bis: string): Promise<'an' | 'keine_erlaubnis' | 'nicht_moeglich'> {
  try {
    if (!(await kannHintergrund())) return 'nicht_moeglich'
    if (!(await darfOrten(false))) return 'keine_erlaubnis'
    await orten(
      LIVE_AUFGABE,
      t('lh.mitteilung_titel', 'Du teilst deinen Standort'),
      t(
        'lh.mitteilung_text',
        'Live-Standort im Chat bis {zeit}. Öffne VELUN und tippe «Beenden», um früher aufzuhören.',
        { zeit: uhr(bis) },
      ),
      marke.korall,
    )
    return 'an'
  } catch {
    return 'nicht_moeglich'
  }
}

/** Stops it when no share runs any more; a list that could not be loaded decides nothing. */
export async function hintergrundPruefen(liste?: readonly ChatLive[]): Promise<void> {
  if (!(await hintergrundMoeglich())) return
  const laufende = liste ?? (await laufendeLaden())
  if (laufende && !laufende.some(laeuftNoch)) await hintergrundStoppen()
}

const hintergrundStoppen = (): Promise<void> => nichtMehrOrten(LIVE_AUFGABE).catch(() => undefined)
