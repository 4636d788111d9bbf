import { bremsen, MINUTE } from '../bremsen'
import type { Anfrage } from '../umgebung'

/** Nobody writes so many messages by hand; what waited for a connection still gets through. */
const JE_MINUTE = 120

/** Called by all that sends a message. */
export const tempoPruefen = (c: Anfrage): void => bremsen(c, 'nachricht', JE_MINUTE, MINUTE)
