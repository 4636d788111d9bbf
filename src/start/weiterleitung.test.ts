import type { Me } from '@/shell/typen'
import { startZiel } from './startZiel'
import { weiterleitung } from './weiterleitung'

const me = (felder: Partial<Me>) => felder as Me

test.each([
  ['', null, '(auth)', null],
  ['', null, 'chat', '/(auth)/handy'],
  ['', null, '+not-found', null],
  ['t', null, '(auth)', '/'],
  ['t', null, 'chat', null],
  ['t', me({ nur_promoter: true }), '(auth)', '/promoter'],
  ['t', me({ handy_pflicht: true }), '(tabs)', { pathname: '/handy-bestaetigen', params: { pflicht: '1' } }],
  ['t', me({ handy_pflicht: true }), 'handy-bestaetigen', null],
  ['t', me({ geburt_offen: true }), '(tabs)', '/geburtsdatum'],
  ['t', me({ geburt_offen: true, nur_chat: true }), '(tabs)', null],
  ['t', me({ nur_promoter: true }), '(tabs)/promoterbereich', '/promoter'],
  ['t', me({ nur_promoter: true }), '(tabs)', { pathname: '/promoter', params: { hinweis: 'kunde' } }],
  ['t', me({ nur_promoter: true }), 'chat', null],
  ['t', null, '(auth)/code', null],
  ['t', me({ geburt_offen: true }), '(auth)/passwort', null],
])('token %p and account %j on %s lead to %j', (token, konto, segment, ziel) => {
  expect(weiterleitung(token, konto, segment.split('/'))).toEqual(ziel)
})

test.each([
  [{ nur_chat: true, promoter_aktiv: true }, true, 'promoter', '/(tabs)/matches'],
  [{ einfache_ansicht: true }, false, 'kunde', '/(tabs)/matches'],
  [{ promoter_aktiv: true }, true, 'promoter', '/(tabs)/promoterbereich'],
  [{ promoter_aktiv: true, promoter_pausiert: true }, true, 'promoter', '/(tabs)/matches'],
  [{}, false, 'kunde', '/(tabs)/pimo'],
] as const)('%j with free chat %p and view %s starts at %s', (konto, gratis, ansicht, ziel) => {
  expect(startZiel(me(konto), gratis, ansicht)).toBe(ziel)
})
