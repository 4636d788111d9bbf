import { sichern } from '@/platform/medien/sichern'
import { adresse } from '@/shell/daten/adresse'
import { t } from '@/shell/texte'
import type { Medium } from '../typen'
import { mediumLink } from './mediumLink'

type Melden = (text: string) => void

/** Saves a medium to the phone. It never fails: both ends are told in words. */
export async function mediumSpeichern(medium: Medium, onFehler: Melden, onGesichert?: Melden): Promise<void> {
  const { id, art, snap, einmal } = medium
  if (snap || einmal) return
  try {
    const wie = await sichern({
      adresse: `${adresse(await mediumLink(id))}&laden=1`,
      name: `velun_${id.slice(0, 8)}`,
      art,
      titel: t('cm.speichern', 'Speichern'),
    })
    if (wie === 'gesichert') onGesichert?.(t('cm.gespeichert', 'In deinen Fotos gespeichert ✓'))
    if (wie === 'verboten') {
      onFehler(
        t(
          'cm.speichern_recht',
          'Zum Speichern braucht VELUN die Erlaubnis, Fotos hinzuzufügen. Du findest sie in den Einstellungen deines Handys.',
        ),
      )
    }
  } catch (fehler) {
    onFehler((fehler as Error).message)
  }
}
