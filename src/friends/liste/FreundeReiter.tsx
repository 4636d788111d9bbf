import { Freunde } from './Freunde'

/** The friends as a tab. */
export const FreundeReiter = () => <Freunde reiter />
