import type { Uebersetzung } from '../de'

export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} wants to message you',
  nur_name: "Until you accept, you only see each other's name and photo.",
  annehmen: 'Accept · add to contacts',
  ignorieren: 'Ignore',
  nicht_kontakt: 'Not in your contacts',
  gemeinsam_1: '1 mutual contact',
  gemeinsam_n: '{n} mutual contacts',
  blockiert_ok: "Blocked. {name} can't message you any more.",
  label: 'Message request',
}
