export const tfb = {
  zeile: 'Freunde, die deine Nummer haben, finden dich auf VELUN — jederzeit im Konto änderbar',
}
