/*
 * Holds the Spanish confidentiality statement and the sentence that confirms it.
 */
import type { Uebersetzung } from '../de'

/**
 * vertraulich_ok agrees to what vertraulich_text says, so keep their meaning aligned.
 */
export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    'Lo que ves aquí se queda aquí: no se pasan ideas, cifras ni nombres a terceros. Solo ves los detalles de los demás después de esta confirmación; algunos, solo después de una conexión. Ni asesoramiento de inversión ni oferta pública.',
  vertraulich_ok: 'Confirmo la confidencialidad.',
}
