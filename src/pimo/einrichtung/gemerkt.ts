let gemerkt: string | undefined

/** The step that was due when any card last loaded. All cards share it, so that a step is praised once. */
export const gemerkterSchritt = (): string | undefined => gemerkt

export function geschafftMerken(schritt: string): void {
  gemerkt = schritt
}
