/** Made by `scripts/wege.ts`; the compiler does without it. */
declare module '@/shell/wege/gemacht/offen.json' {
  const routen: string[]
  export default routen
}
