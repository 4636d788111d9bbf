import { bereinigt } from './bereinigt'

test.each([
  ['TypeError: x is not a function', 'TypeError: x is not a function'],
  [
    "Cannot read properties of undefined (reading 'name')",
    "Cannot read properties of undefined (reading 'name')",
  ],
  ['Unexpected token in "Treffen wir uns am See?"', 'Unexpected token in «…»'],
  ['https://velun.example/einladung?token=abc', 'https://velun.example/einladung?…'],
  ['Bearer dGhpc2lzYXRva2Vu1234567890', 'Bearer …'],
  ['Code 482913 für lea@velun.example und +41 79 111 11 01', 'Code # für @… und #'],
  [
    '    at Seite (https://velun.example/_expo/entry.js:1204:118)',
    '    at Seite (https://velun.example/_expo/entry.js:1204:118)',
  ],
])('%s is reported as %s', (text, bericht) => {
  expect(bereinigt(text)).toBe(bericht)
})
