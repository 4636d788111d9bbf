export const reg = {
  agb_name: 'AGB',
  agb_und: 'und',
  code_kurz: 'Code',
  datenschutz: 'Datenschutzerklärung',
}
