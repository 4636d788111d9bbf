export const km = {
  ansehen: 'Kontakt ansehen',
}
