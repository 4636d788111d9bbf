export const pg = {
  st_angesprochen: 'angesprochen',
  st_interessiert: 'interessiert',
  st_angemeldet: 'angemeldet',
  st_in_pruefung: 'in Prüfung',
  st_aktiv: 'aktiv',
  st_abgesagt: 'abgesagt',
}
