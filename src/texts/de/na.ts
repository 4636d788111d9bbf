export const na = {
  anfrage_text: '{name} möchte dir schreiben',
  nur_name: 'Bis du annimmst, seht ihr voneinander nur Name und Bild.',
  annehmen: 'Annehmen · zu Kontakten',
  ignorieren: 'Ignorieren',
  nicht_kontakt: 'Nicht in deinen Kontakten',
  gemeinsam_1: '1 gemeinsamer Kontakt',
  gemeinsam_n: '{n} gemeinsame Kontakte',
  blockiert_ok: 'Blockiert. {name} kann dir nicht mehr schreiben.',
  label: 'Nachrichtenanfrage',
}
