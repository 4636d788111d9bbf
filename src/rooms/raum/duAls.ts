import { t } from '@/shell/texte'

/** As whom the member writes among so many. */
export const duAls = (name = '', n = 0): string =>
  n === 1
    ? t('ui.du_als_allein', 'Du schreibst als {name} · noch allein hier', { name })
    : t('ui.du_als', 'Du schreibst als {name} · {n} Leute', { name, n })
