export const lf = {
  warum: 'Das Land bestimmt Preis, Währung und Steuer — darum fragen wir einmal.',
}
