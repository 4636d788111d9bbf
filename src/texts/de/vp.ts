export const vp = {
  text: 'Mit dem vollen VELUN-Profil lernst du neue Leute kennen: Vorschläge, Räume, Events, PIMO. Deine Chats und Freunde bleiben, wie sie sind.',
}
