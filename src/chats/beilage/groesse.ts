import { t } from '@/shell/texte'

const KB = 1024
const MB = KB * KB

/** How large a file is: "12 KB", "1.5 MB". */
export const groesse = (bytes = 0): string =>
  bytes >= MB
    ? t('dok.mb', '{n} MB', { n: Math.round((bytes / MB) * 10) / 10 })
    : t('dok.kb', '{n} KB', { n: Math.max(1, Math.round(bytes / KB)) })
