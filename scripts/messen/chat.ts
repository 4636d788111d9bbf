import type { Browser, Page } from '@playwright/test'
import { meineChats } from '../../backend/chats/chat'
import { schreiben } from '../../backend/chats/nachricht'
import { lesen } from '../../backend/chats/ungelesen'
import { finden } from '../../backend/finden'
import type { Velun } from '../../e2e/starten'
import { type Fenster, fensterOeffnen } from './fenster'
import { type Lauf, type Messung, messungen } from './messung'

/** Talks of Lea's, and how much is said in them. */
const CHATS = [
  { fall: 'empty', id: 'elif-lea', name: 'Elif', anzahl: 0 },
  { fall: '50 messages', id: 'lea-mia', name: 'Mia', anzahl: 50 },
  { fall: '5,000 messages', id: 'lea-noah', name: 'Noah', anzahl: 5000 },
]
const SATZ = 'Am Samstag gehen wir zuerst auf den Markt und danach hinunter an den See. '
const TASTEN = 'Das tippe ich, waehrend oben sehr viel steht. '.repeat(2)
const TAKT_MS = 5000
/** So many times each opens, and so long the inbox rests before. */
const RUNDEN = 5
const RUHE_MS = 300
/** So many times at most a window is given another ten seconds to come to rest. */
const SPAETESTENS = 4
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
export async function chatMessen(browser: Browser, velun: Velun): Promise<Messung[]> {
  for (const chat of CHATS) fuellen(velun, chat)
  // Else what one window reads is news in the others: the number on the tab bar.
  const { zustand } = velun.lager
  const lea = finden(zustand.mitglieder, 'lea')
  for (const chat of meineChats(zustand, lea)) lesen(zustand, chat, lea, false)
  // They rest side by side, while others open.
  const ruhende = Promise.all(CHATS.map((chat) => ruhen(browser, velun, chat)))
  const laeufe: Lauf[] = []
  for (let runde = 0; runde < RUNDEN; runde++) laeufe.push(...(await oeffnen(browser, velun, runde)))
  for (const { chat, fenster, still } of await ruhende) {
    laeufe.push({ fall: chat.fall, werte: { [STILLE]: still, ...(await benutzen(fenster, velun, chat)) } })
    await fenster.page.close()
  }
  return messungen(
    laeufe,
    CHATS.map(({ fall }) => fall),
    ZIELE,
  )
}

type Fall = (typeof CHATS)[number]

function fuellen({ lager: { zustand } }: Velun, { id, anzahl }: Fall): void {
  const chat = finden(zustand.chats.chats, id)
  const [lea = '', wer = ''] = chat.leute[0] === 'lea' ? chat.leute : chat.leute.toReversed()
  chat.nachrichten = []
  for (let i = 1; i <= anzahl; i++) {
    schreiben(zustand, chat, i % 2 ? lea : wer, { text: `${i}. ${SATZ.repeat(i % 3)}` })
  }
}

const zeile = (page: Page, wen: string) => page.getByRole('button', { name: new RegExp(`^${wen}\\b`) })

/** By which one sees that it is open: the very last stand in the inbox too. */
const letzteWorte = (anzahl: number): string => (anzahl ? `${anzahl - 1}. ` : 'Bevor ihr euch trefft')

/** Milliseconds until it is open. Where something has been said, a second tap opens it at once. */
const bisOffen = ({ page, bis }: Fenster, { name, anzahl }: Fall): Promise<number> =>
  bis(letzteWorte(anzahl), () => zeile(page, name).click({ clickCount: anzahl ? 2 : 1 }))

/** All three in one window, each round in another order. */
async function oeffnen(browser: Browser, velun: Velun, runde: number): Promise<Lauf[]> {
  const fenster = await fensterOeffnen(browser, velun, 'lea')
  const { page, bis } = fenster
  await page.goto(velun.adresse)
  // The screen's script is loaded with the first chat, not with every one.
  await bis('Danke für den Tipp', () => zeile(page, 'Luca').click())
  await page.goBack()
  const laeufe: Lauf[] = []
  for (const i of CHATS.keys()) {
    const chat = CHATS[(i + runde) % CHATS.length] as Fall
    await zeile(page, chat.name).waitFor()
    await page.waitForTimeout(RUHE_MS)
    laeufe.push({ fall: chat.fall, werte: { [OEFFNEN]: await bisOffen(fenster, chat) } })
    await page.goBack()
  }
  await page.close()
  return laeufe
}

/** A window of this chat that has come to rest, and how many components it then draws while nothing happens. */
async function ruhen(browser: Browser, velun: Velun, chat: Fall) {
  const fenster = await fensterOeffnen(browser, velun, 'lea')
  const { page, gezeichnet } = fenster
  await page.goto(`${velun.adresse}/chat/${chat.id}`)
  await page.getByText(letzteWorte(chat.anzahl)).first().waitFor({ timeout: 60_000 })
  const takte = (n: number) => gezeichnet(() => page.waitForTimeout(n * TAKT_MS))
  // A start brings some things later: on a busy machine, much later.
  for (let i = 0; i < SPAETESTENS && (await takte(2)); i++);
  return { chat, fenster, still: await takte(3) }
}

async function benutzen(
  { page, arbeit, stillstand, gezeichnet }: Fenster,
  velun: Velun,
  chat: Fall,
): Promise<Record<string, number>> {
  await page.bringToFront()
  const tippen = (text: string) => page.locator('textarea').first().pressSequentially(text)
  const arbeitJeTaste = (await arbeit(() => tippen(TASTEN))) / TASTEN.length
  // The first key brings the send button.
  const jeTaste = await gezeichnet(() => tippen('x'))
  const ankunft = await stillstand(async () => {
    const { zustand } = velun.lager
    const hier = finden(zustand.chats.chats, chat.id)
    schreiben(zustand, hier, hier.leute.find((wer) => wer !== 'lea') ?? '', { text: 'Eben gekommen' })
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
  return {
    'work for a key, ms': arbeitJeTaste,
    [TASTE]: jeTaste,
    'longest frame as a message comes, ms': ankunft.laengster,
    'longest frame while scrolling up 36,000 px, ms': rollen.laengster,
    [LANGE]: rollen.lange,
    [ELEMENTE]: await page.locator('*').count(),
    'longest frame as a message is selected, ms': auswahl.laengster,
  }
}
