import { t } from '@/shell/texte'

export const laedtNicht = () => t('cm.laedt_nicht', 'Das Bild lädt gerade nicht — später nochmals öffnen.')
