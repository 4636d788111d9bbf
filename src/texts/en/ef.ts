import type { Uebersetzung } from '../de'

export const ef: Uebersetzung['ef'] = {
  ablage: 'Were you invited?',
  ablage_t:
    'Did you get VELUN through an invitation link? Then your invitation code is on the clipboard. VELUN looks once — only for this code, nothing else.',
  aendern: 'change',
  doch: 'Yes, {name} after all',
  frage: 'Who invited you?',
  gewaehlt: 'Invited by {name}',
  link_stimmt: 'Invited by {name} — is that right?',
  nachsehen: 'Have a look',
  nein_anderer: 'No, someone else',
  nein_danke: 'No thanks',
  nichts: 'Nobody found. Check the name, @name, code or number.',
  niemand: "Nobody / don't know",
  pflicht: "Please tell us who invited you — or tap «Nobody / don't know».",
  platz: 'Name, @name, code or mobile number',
  von: 'Were you invited by {name}?',
}
