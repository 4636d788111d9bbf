import { t } from '@/shell/texte'
import type { Filter } from './stapel'

export const filterText = (filter: Filter): string =>
  ({
    alle: t('ent.t_alle', 'Alle'),
    neu: t('ui.f_neu', 'Neu'),
    nah: t('ui.f_nah', 'In der Nähe'),
    lust: t('lust.filter', 'Gleiche Lust wie ich'),
    kinder: `👨‍👩‍👧 ${t('ewz.nur_kinder', 'Nur kindertauglich')}`,
  })[filter]
