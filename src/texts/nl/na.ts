import type { Uebersetzung } from '../de'

export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} wil je schrijven',
  nur_name: 'Tot je accepteert, zien jullie van elkaar alleen naam en foto.',
  annehmen: 'Accepteren · bij contacten',
  ignorieren: 'Negeren',
  nicht_kontakt: 'Niet in je contacten',
  gemeinsam_1: '1 gemeenschappelijk contact',
  gemeinsam_n: '{n} gemeenschappelijke contacten',
  blockiert_ok: 'Geblokkeerd. {name} kan je niet meer schrijven.',
  label: 'Berichtverzoek',
}
