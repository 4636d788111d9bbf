import type { Href, ImperativeRouter } from 'expo-router'

/** One screen back, or to `weg` where a link or notification opened this screen with none below it. */
export function zurueckOder(
  router: Pick<ImperativeRouter, 'canGoBack' | 'back' | 'replace'>,
  weg: Href,
): void {
  if (router.canGoBack()) router.back()
  else router.replace(weg)
}
