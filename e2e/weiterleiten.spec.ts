import { JE_STUNDE } from '../backend/chats/weitergeben/verteilen'
import { finden } from '../backend/finden'
import { expect, halten, sieht, spaeter, test } from './velun'

test('two messages go on to three chats; what the hour has held back goes later, and nothing twice', async ({
  velun,
  fenster,
}) => {
  const { zustand } = velun.lager
  velun.gespraech(['anna', 'ben'], 'Der Zug fährt um acht.', 'Gleis drei!')
  const andere = ['carla', 'dora', 'emil']
  for (const wer of andere) velun.chat(['anna', wer])
  const gebremst = { n: JE_STUNDE - 4, bis: Date.now() + 3600_000 }
  zustand.betrieb.gebremst['weitergeben anna'] = gebremst

  const page = await fenster('anna', '/chat/anna-ben')
  const knopf = (name: string) => page.getByRole('button', { name, exact: true })
  const an = async (...namen: string[]) => {
    for (const name of namen) await page.getByRole('checkbox', { name }).click()
    await knopf('Senden').last().click()
  }
  await halten(page, page.getByText('Der Zug fährt um acht.'))
  await page.getByRole('checkbox', { name: 'Gleis drei!' }).click()
  await knopf('Weiterleiten').click()
  await sieht(page, 'Diese Stunde gehen noch 4 Weiterleitungen.')
  await an('Carla', 'Dora', 'Emil')
  await sieht(page, '4 gesendet, 2 nicht:')
  await expect(page.getByText(/^• .+: Für diese Stunde ist es genug/)).toBeVisible()

  delete zustand.betrieb.gebremst['weitergeben anna']
  await an('Carla', 'Dora', 'Emil')
  await expect(page.getByText('✓ Weitergeleitet an 6.')).toBeVisible()
  await spaeter(page, 1200)
  await expect(page.getByRole('heading', { name: 'Weiterleiten' })).toBeHidden()
  for (const wer of andere) {
    const { nachrichten } = finden(zustand.chats.chats, `anna-${wer}`)
    expect(nachrichten.map(({ text }) => text).toSorted()).toEqual(['Der Zug fährt um acht.', 'Gleis drei!'])
  }
})
