import { readFileSync, writeFileSync } from 'node:fs'
import { type Gewicht, geladen, gewachsen } from './gewicht'
import { expect, test } from './velun'

/** What each start held when the limits were set. */
const STAND = 'e2e/gewicht.json'

/** Bytes of compressed script. An empty app on the same framework, all of it, has 308,000. */
const GRENZEN = { anmeldung: 350_000, posteingang: 390_000 }

test('a start loads only what its first screen needs', async ({ page, fenster }) => {
  await page.goto('/')
  await expect(page.getByLabel('Handynummer')).toBeVisible()
  const leas = await fenster('lea')
  await expect(leas.getByRole('heading', { name: 'Chats' })).toBeVisible()

  const jetzt = { anmeldung: await geladen(page), posteingang: await geladen(leas) }
  if (process.env.GEWICHT === 'neu') {
    const { anmeldung, posteingang } = jetzt
    const stand = { anmeldung: anmeldung.gewicht, posteingang: posteingang.gewicht }
    writeFileSync(STAND, `${JSON.stringify(stand, null, 2)}\n`)
  }
  const vorher: Record<keyof typeof GRENZEN, Gewicht> = JSON.parse(readFileSync(STAND, 'utf8'))
  for (const start of ['anmeldung', 'posteingang'] as const) {
    const { bytes, gewicht } = jetzt[start]
    expect(
      bytes,
      `${start} loads too much. Let a sheet or a step load by itself (\`nachgeladen\`), or raise the limit and run this with GEWICHT=neu.\n${gewachsen(gewicht, vorher[start])}\n`,
    ).toBeLessThan(GRENZEN[start])
    expect(bytes, 'No script was found: this measures nothing.').toBeGreaterThan(GRENZEN[start] / 2)
  }
})
