export const ef = {
  frage: 'Wer hat dich eingeladen?',
  platz: 'Name, @Name, Code oder Handynummer',
  nichts: 'Niemanden gefunden. Prüfe Name, @Name, Code oder Nummer.',
  niemand: 'Niemand / weiss nicht',
  pflicht: 'Bitte sag uns, wer dich eingeladen hat — oder tippe «Niemand / weiss nicht».',
  link_stimmt: 'Eingeladen von {name} — stimmt das?',
  nein_anderer: 'Nein, jemand anderes',
  doch: 'Doch {name}',
  gewaehlt: 'Eingeladen von {name}',
  aendern: 'ändern',
  ablage: 'Eingeladen worden?',
  ablage_t:
    'Hast du VELUN über einen Einladungslink geladen? Dann liegt dein Einladungs-Code in der Zwischenablage. VELUN schaut einmal nach — nur nach diesem Code, sonst nichts.',
  nachsehen: 'Nachsehen',
  nein_danke: 'Nein danke',
  von: 'Wurdest du von {name} eingeladen?',
}
