export const pe = {
  annehmen: 'Annehmen',
  ablehnen: 'Ablehnen',
  aus_raum: 'aus Raum {raum}',
  haken_gelesen: 'gelesen',
  haken_zugestellt: 'zugestellt',
  haken_gesendet: 'gesendet',
  foto: '📷 Foto',
  match: 'Verbindung',
  kontakt: 'Kontakt',
  chat_warten: 'Wartet, bis {name} annimmt.',
  chat_an_mich: '{name} aus {raum} möchte dir schreiben. Antwortest du, nimmst du an.',
  chat_frei:
    'Schreib {name} eine erste Nachricht — sie geht mit deiner Anfrage mit. Mehr geht erst, wenn {name} annimmt.',
  chat_von_mir: 'Anfrage gesendet. Sobald {name} annimmt, könnt ihr schreiben.',
}
