import { antwortet } from './antwortet.web'

/** A browser gets the newer app with the page itself. */
export async function neueVersionHolen(_url: string): Promise<void> {
  if (await antwortet()) window.location.reload()
}
