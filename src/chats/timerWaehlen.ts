import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import { TIMER_SEKUNDEN } from './grenzen'

const TEXTE: Record<string, () => string> = {
  0: () => t('cb.t_aus', 'Aus'),
  86400: () => t('cb.u_24h', '24 Stunden'),
  604800: () => t('cb.u_7t', '7 Tage'),
  7776000: () => t('cb.t_90', '90 Tage'),
}

export const timerText = (sekunden: number): string => TEXTE[sekunden]?.() ?? ''

/**
 * Lets the member choose after how long new messages of a chat vanish. `chat` is its path; answers whether anything is
 * new.
 */
export async function timerWaehlen(chat: string, bisher?: number): Promise<boolean> {
  const antwort = await fragen({
    titel: t('cb.timer_titel', 'Selbstlöschende Nachrichten'),
    text: t(
      'cb.timer_text',
      'Neue Nachrichten in diesem Chat verschwinden nach der gewählten Zeit — für alle, auch auf dem Server. Was schon geschrieben ist, bleibt. Im Chat steht, wer es eingestellt hat.',
    ),
    knoepfe: TIMER_SEKUNDEN.map((sekunden) => ({
      wahl: String(sekunden),
      titel: timerText(sekunden),
      art: 'leise',
      ...(sekunden === bisher && { icon: 'checkmark' }),
    })),
  })
  if (!antwort || Number(antwort.wahl) === bisher) return false
  const weg = `${chat}/timer`
  await api(weg, 'PUT', { sekunden: Number(antwort.wahl) })
  return true
}
