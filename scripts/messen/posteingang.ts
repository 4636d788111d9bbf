/*
 * Fills the back end's state with a small, then a large number of conversations for one member,
 * and measures her inbox in a browser each time. For each case two pages run side by side: one is
 * left alone to count its idle work, the other is opened, scrolled and searched. Both read the
 * same state, so it has to be filled before either loads. The figures of both are merged into one
 * run, from which `messungen` sets the cases next to each other.
 */
import type { Browser, Page } from '@playwright/test'
import { schreiben } from '../../backend/chats/nachricht'
import { finden } from '../../backend/finden'
import type { Velun } from '../../e2e/starten'
import { type Fenster, fensterOeffnen } from './fenster'
import { type Messung, messungen, reihum } from './messung'

/**
 * The order counts: the first is the base, and the last is held against the goal.
 */
const FAELLE = [
  { fall: '8 conversations', anzahl: 8 },
  { fall: '1,000', anzahl: 1000 },
]
/**
 * The label in `lassen` spells this out as 10 s, so both change together.
 */
const TAKT_MS = 10_000

const ELEMENTE = 'elements in the page at its end'
// Some screens' worth.
const ZIELE = { [ELEMENTE]: { hoechstens: 1500 } }

/** How the inbox opens, scrolls, searches, and what a poll costs that brings nothing new. */
export async function posteingangMessen(browser: Browser, velun: Velun): Promise<Messung[]> {
  const laeufe = await reihum(FAELLE, async ({ anzahl }) => {
    bevoelkern(velun, anzahl)
    // Not awaited yet, so that it runs while the other page is used. The spread below waits for
    // it, and so the next case replaces the chats only when both pages are done.
    const stille = lassen(browser, velun)
    const werte = await benutzen(browser, velun)
    return { ...werte, ...(await stille) }
  })
  return messungen(
    laeufe,
    FAELLE.map(({ fall }) => fall),
    ZIELE,
  )
}

const oeffnen = ({ page, bis }: Fenster): Promise<number> =>
  bis('Freund 1', () => page.getByRole('button', { name: 'Zurück', exact: true }).click())

async function lassen(browser: Browser, velun: Velun): Promise<Record<string, number>> {
  const fenster = await fensterOeffnen(browser, velun, 'lea')
  await oeffnen(fenster)
  // What a start brings later has come by then.
  await fenster.page.waitForTimeout(5000)
  const arbeit = await fenster.arbeit(() => fenster.page.waitForTimeout(TAKT_MS))
  await fenster.page.close()
  return { 'work for 10 s without news, ms': arbeit }
}

async function benutzen(browser: Browser, velun: Velun): Promise<Record<string, number>> {
  const fenster = await fensterOeffnen(browser, velun, 'lea')
  const { page, arbeit, stillstand } = fenster
  const suche = page.getByLabel('Suchen')
  // The entries are awaited from top to bottom: the inbox has to be open before it can be
  // scrolled, and the search comes last.
  const werte: Record<string, number> = {
    'inbox opening, ms': await oeffnen(fenster),
    'longest frame while scrolling the inbox, ms': (
      await stillstand(async () => {
        await page.mouse.move(180, 400)
        // 60 turns of 100 pixels, about one for each frame: 6000 pixels in roughly a second.
        for (let i = 0; i < 60; i++) {
          await page.mouse.wheel(0, 100)
          await page.waitForTimeout(16)
        }
      })
    ).laengster,
    'work for a key in the search, ms':
      (await arbeit(() => suche.pressSequentially('samstag'))) / 'samstag'.length,
  }
  werte[ELEMENTE] = await durchgerollt(page)
  await page.close()
  return werte
}

/** What is in the page once the member has been at the end of the list. */
async function durchgerollt(page: Page): Promise<number> {
  // The word typed in `benutzen` still filters the list; without this only its matches would be
  // scrolled.
  await page.getByLabel('Suchen').fill('')
  await page.mouse.move(180, 400)
  while (!(await page.getByText('VELUN Team').isVisible())) await page.mouse.wheel(0, 600)
  // Far rows go one after the other.
  await page.waitForTimeout(5000)
  return page.locator('*').count()
}

/** Gives Lea so many friends, each with a word for her. */
function bevoelkern({ lager: { zustand } }: Velun, anzahl: number): void {
  // Chats of the case before would add to the count. Its members stay, and those with the same id
  // are overwritten below.
  zustand.chats.chats = {}
  const noah = finden(zustand.mitglieder, 'noah')
  // Counts down so that messages are written from oldest to newest: of 1000, the first is 1000
  // minutes old, the last one minute.
  for (let i = anzahl; i > 0; i--) {
    const id = `freund${i}`
    const konto = { ...noah.konto, display_name: `Freund ${i}` }
    zustand.mitglieder[id] = { ...noah, id, konto }
    const chat = {
      id: `lea-${id}`,
      leute: ['lea', id] as [string, string],
      art: 'freund' as const,
      seit: 0,
      nachrichten: [],
      fixiert: [],
      je: {},
    }
    zustand.chats.chats[chat.id] = chat
    const at = Date.now() - i * 60_000
    schreiben(zustand, chat, id, { text: `Bis Samstag, ich bringe Kuchen Nummer ${i} mit.`, at })
  }
}
