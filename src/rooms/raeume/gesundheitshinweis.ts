import { t } from '@/shell/texte'

/** Who helps at once, where members speak of their health. */
export const gesundheitshinweis = (): string =>
  t(
    'ges.hinweis',
    'VELUN ersetzt keine ärztliche Beratung. Im Notfall: Schweiz 144 (Notruf), 143 (Die Dargebotene Hand), 147 (Kinder und Jugendliche) · Deutschland 112, 0800 111 0 111 (Telefonseelsorge) · Österreich 144, 142 (Telefonseelsorge).',
  )
