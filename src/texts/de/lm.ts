export const lm = {
  titel: 'Mehr',
}
