import { t } from '../texte'

export function geschlechtname(geschlecht: string): string {
  if (geschlecht === 'frau') return t('g.frau', 'Frau')
  if (geschlecht === 'mann') return t('g.mann', 'Mann')
  return geschlecht === 'andere' ? t('g.andere', 'Divers') : geschlecht
}
