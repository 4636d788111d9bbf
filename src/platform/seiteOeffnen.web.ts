/** In a tab of its own, and in this one where the browser allows none after a wait. */
export async function seiteOeffnen(ziel: string): Promise<unknown> {
  return window.open(ziel, '_blank', 'noopener') ?? window.location.assign(ziel)
}
