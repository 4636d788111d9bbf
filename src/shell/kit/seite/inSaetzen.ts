/** For a `Leer` whose words are one text: its first sentence is the title, what follows says more. */
export function inSaetzen(worte: string): { titel: string; text: string } {
  const [, titel = worte, text = ''] = /^(.+?[.!?।])\s+(.+)$/s.exec(worte) ?? []
  return { titel, text }
}
