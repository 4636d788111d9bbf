export const mf = {
  leer_kurz: 'Deine Begleiterin bei VELUN',
}
