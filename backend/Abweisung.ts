import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** Ends a call with an error; `fehler` is a sentence that the member reads. */
export class Abweisung extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    fehler: string,
    readonly details?: unknown,
  ) {
    super(fehler)
  }
}
