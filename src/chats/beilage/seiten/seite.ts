import { darfOrten, type Stelle, stelle } from '@/platform/standort/stelle'
import { t } from '@/shell/texte'
import type { Beilage } from '../typen'

/** Sends an attachment, and resolves once the chat has it. */
export type BeilageSenden = (beilage: Pick<Beilage, 'art'> & Record<string, unknown>) => Promise<void>

export interface SeiteProps {
  /** The chat's path. */
  chat: string
  senden: BeilageSenden
  onZu: () => void
}

/** Where the member is; fails with what they are told. */
export async function meineStelle(): Promise<Stelle> {
  if (!(await darfOrten(true))) {
    throw new Error(
      t(
        'cb.ort_verweigert',
        'Kein Zugriff auf den Standort — erlaube ihn in den Einstellungen, wenn du ihn senden willst.',
      ),
    )
  }
  return stelle().catch(() => {
    // The system's own words are English, and for developers.
    throw new Error(t('app.standort_unbekannt', 'Dein Gerät findet gerade keinen Standort.'))
  })
}
