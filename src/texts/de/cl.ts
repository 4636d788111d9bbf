export const cl = {
  kamera: 'Kamera',
  freunde: 'Freunde',
  entdecken_text:
    'Du chattest gratis mit deinen Freunden. Mit dem vollen VELUN-Profil lernst du dazu neue Leute kennen, die zu dir passen — mit Räumen, Events und PIMO.',
}
