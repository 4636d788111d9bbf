/** The one error of the REST client. `status` is 0 when the back end was out of reach. */
export class ApiFehler extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly details?: unknown,
  ) {
    super(message)
    this.name = 'ApiFehler'
  }
}
