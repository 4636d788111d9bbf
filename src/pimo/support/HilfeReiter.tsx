import { Support } from './Support'

/** The help tab of simple mode. */
export const HilfeReiter = () => <Support imReiter />
