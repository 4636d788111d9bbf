/** An address, and what must go along to it. */
export interface Quelle {
  uri: string
  headers?: Record<string, string>
}

interface Wie {
  /** It is shown now and never again. */
  einmal?: boolean
  onFehler?: () => void
}

/** A phone's picture fetches its bytes by itself, headers and all, and keeps them for the next time. */
export const useGeschuetzt = (quelle: Quelle | undefined, _wie: Wie): Quelle | undefined => quelle
