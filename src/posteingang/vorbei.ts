import type { ChatZeile } from '@/chats/zeile/typen'

/** Between the two nothing begins any more. */
export const vorbei = ({ beendet, aktiv }: ChatZeile): boolean => beendet === true || aktiv === false
