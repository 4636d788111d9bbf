import { vorteilZeilen } from './vorteilZeilen'

const team = { promoter_ebene2: 1, promoter_ebene3: 2, kunden_ebene2: 3, kunden_ebene3: 4 }
const promoter = { rolle: 'promoter', klicks: 9, registriert: 2, zahlend: 1, team } as const

test('tells of money only where some would have come', () => {
  const kunde = { rolle: 'kunde', eingeladen: 3, zahlend: 1, je_freund_monat_rappen: 500 } as const
  expect(vorteilZeilen({ ...kunde, haettest_rappen: 0 })).toEqual([
    'Eingeladen: 3 · davon zahlend: 1',
    'Als Promoter wären das ca. CHF 5.00 pro Monat je zahlendem Freund.',
  ])
  expect(vorteilZeilen({ ...kunde, haettest_rappen: 12345 })[1]).toContain('CHF 123.45')
  const monate = { aktuell_monat_rappen: 500, dieser_monat_rappen: 1000 }
  const zeilen = vorteilZeilen({ ...promoter, ...monate, vorher: { haettest_rappen: 0 } })
  expect(zeilen).toHaveLength(3)
  expect(zeilen[2]).toBe('Team: 1 Promoter (Stufe 1), 2 (Stufe 2) · 7 Kunden')
})
