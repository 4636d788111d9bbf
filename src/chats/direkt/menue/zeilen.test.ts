import { menuezeilen } from './zeilen'

const match = { anfrage: false, freund: false, bekannt: true, beendet: false, gratis: true, design: true }

test.each([
  [
    'a match',
    {},
    'ansehen suchen export design empfehlen coach treffen quiz paar freundschaft loeschen beenden blockieren melden',
  ],
  [
    'a friend',
    { freund: true },
    'ansehen suchen export design stumm favorit empfehlen freundschaft loeschen blockieren melden',
  ],
  [
    'somebody who has ended the connection',
    { beendet: true },
    'ansehen suchen export design freundschaft loeschen blockieren melden',
  ],
  ['a request out of a room', { anfrage: true }, 'suchen coach treffen loeschen beenden blockieren melden'],
  ['a request of a contact', { anfrage: true, freund: true }, 'suchen loeschen beenden blockieren melden'],
  [
    'a match without the free chat',
    { gratis: false, design: false },
    'ansehen export treffen quiz paar freundschaft loeschen beenden blockieren melden',
  ],
  ['somebody not known yet', { bekannt: false }, 'suchen export design coach treffen quiz loeschen beenden'],
])('the menu with %s', (_wer, chat, zeilen) => {
  expect(menuezeilen({ ...match, ...chat }).join(' ')).toBe(zeilen)
})
