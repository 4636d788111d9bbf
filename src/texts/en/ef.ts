import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  frage: 'Who invited you?',
  platz: 'Name, @name, code or mobile',
  nichts: 'Nobody found. Check the name, @name, code or number.',
  niemand: "Nobody / don't know",
  pflicht: "Please tell us who invited you — or tap «Nobody / don't know».",
  link_stimmt: 'Invited by {name} — is that right?',
  nein_anderer: 'No, someone else',
  doch: 'Yes, {name} after all',
  gewaehlt: 'Invited by {name}',
  aendern: 'change',
  ablage: 'Were you invited?',
  ablage_t:
    'Did you get VELUN through an invitation link? Then your invitation code is on the clipboard. VELUN looks once — only for this code, nothing else.',
  nachsehen: 'Have a look',
  nein_danke: 'No thanks',
  von: 'Were you invited by {name}?',
  nachtrag_t: 'Did someone invite you to VELUN? Name them here — then you belong to their team.',
  nachtrag_ok: 'Thank you — {name} is now noted as the person who invited you.',
}
