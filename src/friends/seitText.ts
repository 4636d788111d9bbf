import { geschrieben } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'

export const seitText = (seit: string): string =>
  t('pb.freunde_seit', 'Freunde seit {datum}', {
    datum: geschrieben(seit, { day: 'numeric', month: 'long', year: 'numeric' }) || seit,
  })
