import { ablageSchreiben } from '@/platform/speicher/ablage'
import { t } from './texte'

/** Puts a text on the clipboard; where the system refuses, it says so in our words. */
export async function kopieren(text: string): Promise<void> {
  try {
    await ablageSchreiben(text)
  } catch {
    throw new Error(t('gc.kopieren_app_nicht', 'Kopieren hat nicht geklappt.'))
  }
}
