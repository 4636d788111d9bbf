import { Aktuelles } from './Aktuelles'

/** The same feed among the tabs. */
export const StatusReiter = () => <Aktuelles imReiter />
