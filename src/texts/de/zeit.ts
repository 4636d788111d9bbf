import type { ZEITEN } from '../kennungen/profilauswahl'

export const zeit = {
  werktags_tag: 'Werktags tagsüber',
  werktags_abends: 'Werktags abends',
  wochenende: 'Am Wochenende',
  spontan: 'Spontan',
} satisfies Record<(typeof ZEITEN)[number], string>
