/** Made by `scripts/zeichen.ts`; the compiler does without it. */
declare module '@/platform/zeichen/gemacht/zeichen.json' {
  const made: { familie: string; zeichen: Record<string, string> }
  export default made
}
