import type { Beilagensatz } from './typen'

/** What an attachment says itself, as far as its reader sees it: a search finds it by these words. */
export function beilagenworte(beilage?: Beilagensatz | null): string {
  switch (beilage?.art) {
    case 'umfrage':
      return [beilage.frage, ...(beilage.antworten ?? []).map(({ text }) => text)].filter(Boolean).join(' · ')
    case 'dokument':
    case 'kontakt':
    case 'ort':
      return beilage.name ?? ''
    case 'erlebnis':
      return beilage.titel ?? ''
    default:
      return ''
  }
}
