import type { DISKRET } from '../kennungen/themen'

export const rk = {
  abenteuer: '🔒 Abenteuer',
  neigungen: '🔒 Neigungen',
} satisfies Record<(typeof DISKRET)[number], string>
