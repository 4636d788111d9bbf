import type { Browser } from '@playwright/test'
import { schreiben } from '../../backend/chats/nachricht'
import { finden } from '../../backend/finden'
import type { Velun } from '../../e2e/starten'
import { fensterOeffnen } from './fenster'
import { type Messung, messungen } from './messung'

/** Talks of Lea's, and how much is said in them. */
const CHATS = [
  { fall: 'empty', id: 'elif-lea', name: 'Elif', anzahl: 0 },
  { fall: '50 messages', id: 'lea-mia', name: 'Mia', anzahl: 50 },
  { fall: '5,000 messages', id: 'lea-noah', name: 'Noah', anzahl: 5000 },
]
const SATZ = 'Am Samstag gehen wir zuerst auf den Markt und danach hinunter an den See. '
const TASTEN = 'Das tippe ich, waehrend oben sehr viel steht. '.repeat(2)
const TAKT_MS = 5000
const WEG = 36_000

const OEFFNEN = 'opening, ms'
const TASTE = 'components drawn by a key'
const STILLE = 'components drawn by three polls without news'
const LANGE = 'frames over 50 ms on that way'
const ELEMENTE = 'elements in the page after it'
const ZIELE = {
  [OEFFNEN]: { hoechstens: 1.2, mal: '50 messages' },
  // The field, the send button, and the row that holds both.
  [TASTE]: { hoechstens: 16 },
  [STILLE]: { hoechstens: 0 },
  [LANGE]: { hoechstens: 0 },
  // Some screens' worth.
  [ELEMENTE]: { hoechstens: 1500 },
}

/** How a chat opens, takes keys, takes a message, scrolls and selects. */
export const chatMessen = (browser: Browser, velun: Velun): Promise<Messung[]> =>
  messungen(
    CHATS,
    async ({ id, name, anzahl }) => {
      const { chats } = velun.lager.zustand
      const chat = finden(chats.chats, id)
      const [lea, wer] = chat.leute[0] === 'lea' ? chat.leute : chat.leute.toReversed()
      const sagen = (von = '', text = '') => schreiben(velun.lager.zustand, chat, von, { text })
      chat.nachrichten = []
      for (let i = 1; i <= anzahl; i++) sagen(i % 2 ? lea : wer, `${i}. ${SATZ.repeat(i % 3)}`)

      const { page, bis, arbeit, stillstand, gezeichnet } = await fensterOeffnen(browser, velun, 'lea')
      const zeile = (wen: string) => page.getByRole('button', { name: new RegExp(`^${wen}\\b`) })
      await page.goto(velun.adresse)
      // The screen's script is loaded with the first chat, not with every one.
      await bis('Danke für den Tipp', () => zeile('Luca').click())
      await page.goBack()

      const opening = anzahl
        ? // A second tap opens at once. The last message stands in the inbox too.
          await bis(`${anzahl - 1}. `, () => zeile(name).dblclick())
        : await bis('Bevor ihr euch trefft', () => zeile(name).click())
      const tippen = (text: string) => page.locator('textarea').first().pressSequentially(text)
      const arbeitJeTaste = (await arbeit(() => tippen(TASTEN))) / TASTEN.length
      // The first key brings the send button.
      const jeTaste = await gezeichnet(() => tippen('x'))
      // What a start brings later has come by then.
      await page.waitForTimeout(TAKT_MS)
      const stille = await gezeichnet(() => page.waitForTimeout(3 * TAKT_MS))
      const ankunft = await stillstand(async () => {
        sagen(wer, 'Eben gekommen')
        await page.getByText('Eben gekommen').last().waitFor()
        await page.waitForTimeout(500)
      })
      const rollen = await stillstand(async () => {
        await page.mouse.move(180, 400)
        for (let weg = 0; weg < WEG; weg += 300) {
          await page.mouse.wheel(0, -300)
          await page.waitForTimeout(16)
        }
      })
      const auswahl = await stillstand(async () => {
        await page.mouse.down()
        await page.waitForTimeout(800)
        await page.mouse.up()
      })
      const werte = {
        [OEFFNEN]: opening,
        'work for a key, ms': arbeitJeTaste,
        [TASTE]: jeTaste,
        [STILLE]: stille,
        'longest frame as a message comes, ms': ankunft.laengster,
        'longest frame while scrolling up 36,000 px, ms': rollen.laengster,
        [LANGE]: rollen.lange,
        [ELEMENTE]: await page.locator('*').count(),
        'longest frame as a message is selected, ms': auswahl.laengster,
      }
      await page.close()
      return werte
    },
    ZIELE,
  )
