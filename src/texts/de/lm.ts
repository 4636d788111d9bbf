export const lm = {
  titel: 'Mehr',
  leer: 'Alles hat in der Leiste Platz.',
}
