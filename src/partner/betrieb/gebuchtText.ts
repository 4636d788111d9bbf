import { t } from '@/shell/texte'

export const gebuchtText = () =>
  t('partnerkarte.gebucht', 'Gebucht — der Betrieb bestätigt dir per E-Mail und in VELUN.')
