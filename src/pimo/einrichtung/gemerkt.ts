import { kontofach } from '@/shell/konto/kontofach'

/** By account, the step that was due when any card last loaded. All cards share it, so that a step is praised once. */
const gemerkt = new Map<string, string>()

export const gemerkterSchritt = (token: string): string | undefined => gemerkt.get(kontofach(token))

export const geschafftMerken = (token: string, schritt: string): void =>
  void gemerkt.set(kontofach(token), schritt)
