import type { Teil } from '../../Teil'
import { kontoseite } from './kontoseite'

/** The member's page on the website, with all that is kept of them. */
export const ausfuhr: Teil = { routen: [kontoseite] }
