export const abu = {
  titel: 'Meine Buchungen & Anfragen',
  hinweis: 'Reservierungen bei VELUN-Partnern — Stand, Stornieren, Vorschläge',
}
