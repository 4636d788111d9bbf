import { ApiFehler } from './ApiFehler'

/** No answer to the question: the line, a crowd or the back end itself. The next try may bring one. */
export const voruebergehend = (grund: unknown): boolean =>
  !(grund instanceof ApiFehler) || grund.status === 0 || grund.status === 429 || grund.status >= 500
