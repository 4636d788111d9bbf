import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import type { PushStand } from '../typen'

interface Gruppe {
  titel: string
  icon: IconName
  kategorien: string[]
  /** What belongs below its switches. */
  hinweis?: string
}

/** The switches that the back end knows, card by card; kinds that the app has no place for come last. */
export function gruppen({ kategorien, reihenfolge }: PushStand, promoter: boolean): Gruppe[] {
  const feste: Gruppe[] = [
    {
      titel: t('push.g_nachrichten', 'Nachrichten'),
      icon: 'chatbubble',
      kategorien: ['nachricht', 'vorschau', 'reaktion', 'anfrage'],
      hinweis: kategorien.vorschau
        ? t(
            'push.vorschau_an',
            'Auf dem Sperrbildschirm: «Lea — Bringst du Brot mit?» Snaps zeigen nie, was drauf ist.',
          )
        : t(
            'push.vorschau_aus',
            'Auf dem Sperrbildschirm: «VELUN — Du hast eine neue Nachricht». Name und Text gehen gar nicht erst ans Handy.',
          ),
    },
    { titel: t('push.g_gruppen', 'Gruppen'), icon: 'people', kategorien: ['gruppe', 'raum_chat'] },
    {
      titel: t('push.g_toene', 'Ton und Vibration'),
      icon: 'volume-high',
      kategorien: ['ton', 'vibration'],
      hinweis: t(
        'push.toene_text',
        'Gilt für Nachrichten und Gruppen. Klingelton, Sperrbildschirm und «Nicht stören» stellst du in den Systemeinstellungen ein.',
      ),
    },
    { titel: t('push.g_anrufe', 'Anrufe'), icon: 'call', kategorien: ['anruf'] },
  ]
  const verteilt = feste.flatMap((eine) => eine.kategorien)
  const weitere = reihenfolge.filter((eine) => !verteilt.includes(eine) && (eine !== 'promoter' || promoter))
  return [
    ...feste,
    { titel: t('push.g_weitere', 'Weitere'), icon: 'notifications' as const, kategorien: weitere },
  ].map((gruppe) => ({
    ...gruppe,
    kategorien: gruppe.kategorien.filter((eine) => Object.hasOwn(kategorien, eine)),
  }))
}

/** On their own screen two of them say more than in a list of all. */
export const kategorieName = (eine: string): string =>
  t(`push.k_${eine}${['nachricht', 'vorschau'].includes(eine) ? '2' : ''}`, eine)

/** Changing these rebuilds the channels of a phone. */
export const amGeraet = (eine: string): boolean => ['ton', 'vibration'].includes(eine)
