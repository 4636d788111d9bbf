import type { Quelle } from '../medien/geschuetzt'

/** A phone's player sends the headers by itself. */
export const spielbar = async (quelle: Quelle): Promise<Quelle> => quelle
