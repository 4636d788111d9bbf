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
  expect(bereinigt(text, 1000)).toBe(bericht)
})

const vorher = 'Zeile eins\n'

test.each([
  ['a quote', `${vorher}Unexpected "Treffen wir uns ${'am See '.repeat(900)}"`, `${vorher}Unexpected `],
  ['an address', `«${'x'.repeat(2900)}» und ${'lea.'.repeat(40)}muster@velun.example`, '«…» und'],
])('%s through which the cut goes is not told by halves', (_, text, bericht) => {
  expect(bereinigt(text, 1000)).toBe(bericht)
})

test.each(['a', '„', 'a-', 'a1-', '1', '1 ', '+1', "'`"])('a report full of "%s" holds nobody up', (was) => {
  const beginn = performance.now()
  bereinigt(was.repeat(500_000), 6000)
  expect(performance.now() - beginn).toBeLessThan(500)
})
