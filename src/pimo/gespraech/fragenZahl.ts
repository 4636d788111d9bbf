import { t } from '@/shell/texte'

export const fragenZahl = (n: number): string =>
  n === 1 ? t('pimo.eine_frage', '1 Frage') : t('app.fragen_n', '{n} Fragen', { n })
