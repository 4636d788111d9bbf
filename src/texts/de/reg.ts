export const reg = {
  agb_name: 'AGB',
  agb_und: 'und',
  datenschutz: 'Datenschutzerklärung',
}
