import type { Teil } from '../../Teil'
import { faelligeLoeschen } from './faellig'
import { loeschung } from './loeschung'

/** Members who leave, and have 30 days to change their mind. */
export const abschied: Teil = { routen: [loeschung], faellig: faelligeLoeschen }
