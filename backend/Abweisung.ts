import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Uebersetzt } from './texte'

/** Ends a call with an error; `fehler` is a sentence that the member reads, in their language: `t` makes it. */
export class Abweisung extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    fehler: Uebersetzt,
    readonly details?: unknown,
  ) {
    super(fehler)
  }
}
