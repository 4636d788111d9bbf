import type { NachrichtId } from './typen'

/** The back end does not have the message yet: nothing can be done with it but to send it or give it up. */
export const istNeu = (id: NachrichtId): boolean => String(id).startsWith('neu_')
