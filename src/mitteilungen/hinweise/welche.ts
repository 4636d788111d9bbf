import type { ServerHinweis } from '../typen'

/** So many news at most the app shows in one run. */
const NEUHEITEN = 2

const gezeigt = new Set<string>()

/** A piece of news has been on the screen. */
export function neuheitGezeigt({ id, neuheit }: ServerHinweis): void {
  if (neuheit) gezeigt.add(id)
}

/** Which notices a screen shows: above the chats only those that prompt to something; news as long as they are few. */
export function welche(alle: readonly ServerHinweis[], nurAnstoss = false): ServerHinweis[] {
  let frei = NEUHEITEN - gezeigt.size
  return alle.filter(({ pflicht, anstoss, neuheit }) => {
    if (pflicht || (nurAnstoss && !anstoss)) return false
    return nurAnstoss || !neuheit || frei-- > 0
  })
}
