/** Made by `npm run texte`; the compiler does without them. */
declare module '@/texts/gemacht/backend.json' {
  const pakete: Record<import('./sprachen').Sprache, Record<string, string>>
  export default pakete
}

declare module '@/texts/gemacht/*' {
  const paket: import('./pakete').Texte
  export default paket
}
