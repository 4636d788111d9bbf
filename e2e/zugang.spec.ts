import AxeBuilder from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { expect, test } from './velun'

/** Every main screen, by its address and something that it shows; `tipp` opens a sheet on it. */
const ORTE: { wer?: string; weg: string; zeigt: string; tipp?: string }[] = [
  { weg: '/matches', zeigt: 'Noah' },
  { weg: '/neu', zeigt: 'Was möchtest du starten?' },
  { weg: '/profil', zeigt: 'Dein Profil' },
  { weg: '/profil', zeigt: 'Übernehmen', tipp: 'Grösse' },
  { weg: '/profil', zeigt: 'Fertig', tipp: 'Sprachen' },
  { weg: '/profil', zeigt: 'Antippen — 1 bis 5', tipp: 'Persönlichkeit' },
  { weg: '/konto', zeigt: 'Erscheinungsbild' },
]

for (const hell of [false, true]) {
  test(`everybody can use every main screen in the ${hell ? 'light' : 'dark'} theme`, async ({ fenster }) => {
    const page = await fenster('lea', '/', { hell })
    for (const ort of ORTE) {
      await test.step(`${ort.weg} ${ort.tipp ?? ''}`, async () => {
        await gehen(page, ort.weg)
        if (ort.tipp) await page.getByRole('button', { name: ort.tipp }).click()
        await expect(page.getByText(ort.zeigt).filter({ visible: true }).first()).toBeVisible()
        expect(await maengel(page)).toEqual([])
      })
    }
  })
}

/** To another screen without loading the page anew. */
const gehen = (page: Page, weg: string) =>
  page.evaluate((ziel) => {
    history.pushState({}, '', ziel)
    dispatchEvent(new PopStateEvent('popstate', { state: {} }))
  }, weg)

async function maengel(page: Page): Promise<string[]> {
  // What still fades in is paler than it will be.
  await page.evaluate(() =>
    Promise.all(
      document
        .getAnimations()
        .filter((lauf) => lauf.effect?.getComputedTiming().endTime !== Infinity)
        .map((lauf) => lauf.finished.catch(() => undefined)),
    ),
  )
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze()
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
  )
}
