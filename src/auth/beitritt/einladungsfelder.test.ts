import { einladungsfelder } from './einladungsfelder'

const LINK = { art: 'p', code: 'ELIFPRO', seit: 0, k: 'wa', fr: true } as const

test('a stored invitation outweighs "nobody", and only the code of its kind is filled', () => {
  expect(einladungsfelder(LINK, true, 'LEA24')).toEqual({
    promoter_code: 'ELIFPRO',
    freunde_code: null,
    einladung_kanal: 'wa',
    einladung_freund: true,
    einlader_niemand: false,
    einlader_ueberstimmt: 'LEA24',
  })
  expect(einladungsfelder(null, true, null)).toMatchObject({ einladung_kanal: null, einlader_niemand: true })
})
