import { offeneZuerst } from './reihenfolge'

test.each([
  [['storniert', 'offen', 'bestaetigt', 'abgelehnt'], 'offen bestaetigt storniert abgelehnt'],
  [['angenommen', 'offen', 'abgelehnt', 'offen'], 'offen offen angenommen abgelehnt'],
] as const)('%j', (liste, gelegt) => {
  expect(
    offeneZuerst(liste.map((status) => ({ status })))
      .map(({ status }) => status)
      .join(' '),
  ).toBe(gelegt)
})
