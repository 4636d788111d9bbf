import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'Spotkajmy się',
  kaffee: 'Kawa albo jedzenie',
  ausgang: 'Koncert albo wyjście',
  sport: 'Sport albo wędrówka',
  reise: 'Towarzystwo w podróży',
  chat: 'Miłe rozmowy',
  freundschaft: 'Otwartość na przyjaźnie',
  fest: 'Coś na stałe',
}
