export const cw = {
  verpasst_video: 'Verpasster Videoanruf',
  verpasst_sprache: 'Verpasster Sprachanruf',
  sprachanruf: 'Sprachanruf',
  abgelehnt: 'Abgelehnt',
  keine_antwort: 'Keine Antwort',
  sek: '{n} Sek.',
  min: '{n} Min.',
  std: '{h} Std. {m} Min.',
  nachricht: 'Nachricht',
}
