import type { Page } from '@playwright/test'

/** To another screen without loading the page anew, as links within the app lead. */
export const gehen = (page: Page, weg: string): Promise<void> =>
  page.evaluate((ziel) => {
    history.pushState({}, '', ziel)
    dispatchEvent(new PopStateEvent('popstate', { state: {} }))
  }, weg)
