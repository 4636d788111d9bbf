import { t } from '@/shell/texte'

export const pruefhinweis = () =>
  t(
    'cm.schleuse',
    'Bevor jemand es sieht, prüfen wir es wie jedes Bild auf VELUN. Chat-Medien werden nach 30 Tagen gelöscht.',
  )
