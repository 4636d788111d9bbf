import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { hatWorte } from '../hatWorte'
import type { Nachricht } from '../typen'

/** Messages as they go to the clipboard: one alone with its words only, several as a talk. */
export function kopie(nachrichten: readonly Nachricht[], anderer = ''): string {
  const zeile = ({ at, von_mir, name = anderer, text }: Nachricht) =>
    nachrichten.length > 1 ? `[${uhr(at)}] ${von_mir ? t('gc.du', 'Du') : name}: ${text}` : text
  return nachrichten.filter(hatWorte).map(zeile).join('\n')
}
