import { Anrufe } from './Anrufe'

/** The calls as a tab. */
export const AnrufenReiter = () => <Anrufe reiter />
