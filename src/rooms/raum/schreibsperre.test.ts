import { schreibsperre } from './schreibsperre'

test.each([
  ['a channel, for whoever is no host', /Kanal/, {}, { kanal: true, darf_schreiben: false }],
  ['a channel, for its hosts', /^$/, {}, { kanal: true, darf_schreiben: true }],
  ['a room that says nothing of it', /^$/, {}, { kanal: true }],
  ['whoever is silenced', /stummgeschaltet/, { stumm_bis: '2030-01-01 00:00:00' }, undefined],
  ['a frozen room', /nur lesen/, {}, { eingefroren: true }],
  ['a topic', /^$/, {}, undefined],
])('who may write: %s', (_, worte, chat, eigener) => {
  expect(schreibsperre(chat, eigener)).toMatch(worte)
})
