export const cst = {
  titel: 'Sticker',
  suchen: 'Sticker suchen (z. B. Prost, Herz, Hallo)',
  nichts: 'Kein Sticker gefunden.',
  weg: 'Sticker nicht mehr verfügbar',
  avatar: 'Mein Avatar bewegt',
  avatar_hinweis:
    'Geht in Direktchats und deinen Gruppen. Löschst du deinen Avatar, verschwindet er auch hier.',
  b_huepfen: 'Hüpfen',
  b_winken: 'Winken',
  b_herz: 'Herz',
  b_drehen: 'Drehen',
  b_wackeln: 'Wackeln',
  b_jubeln: 'Jubeln',
}
