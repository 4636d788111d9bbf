import type { Page } from '@playwright/test'
import type { Velun } from './starten'
import { expect, netz, sieht, test } from './velun'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const ausloeser = (page: Page) => knopf(page, 'Foto machen — halten für Video')

/** The camera shows its picture. */
const bereit = (page: Page) =>
  expect
    .poll(() =>
      page
        .locator('video')
        .evaluate((bild: HTMLVideoElement) => bild.videoWidth)
        .catch(() => 0),
    )
    .toBeGreaterThan(0)

/** Holds the shutter until it is let go. The first hold asks for the microphone. */
async function filmen(page: Page) {
  await expect(ausloeser(page)).toBeEnabled()
  const halten = async () => {
    await ausloeser(page).hover()
    await page.mouse.down()
  }
  await halten()
  // A busy machine takes a while to see that this is no tap.
  await page.waitForTimeout(1500)
  await page.mouse.up()
  await halten()
}

function befreunden({ lager, mitglied }: Velun, wer: string, ...freunde: string[]) {
  for (const an of [wer, ...freunde]) mitglied(an)
  for (const an of freunde) {
    lager.zustand.friends.freundschaften[`${wer} ${an}`] = { von: wer, an, gefragt: 1, seit: 2, eng: [] }
  }
}

const medienVon = ({ lager }: Velun, wer: string) =>
  Object.values(lager.zustand.media.medien).filter(({ von }) => von === wer)

test('a tap is a photo: with words on it, it goes to a friend, a group and the story', async ({
  fenster,
  velun,
}) => {
  befreunden(velun, 'anna', 'ben', 'clara')
  velun.chat(['anna', 'ben', 'clara'], { id: 'k_77', art: 'gruppe', name: 'Seeclub' })
  const page = await fenster('anna', '/kamera')
  await bereit(page)
  await ausloeser(page).click()
  await knopf(page, 'Aufs Bild tippen für Text').click()
  const feld = page.getByRole('textbox', { name: 'Schreib etwas …' })
  await feld.fill('Hoi vom See')
  await feld.press('Enter')
  await expect(feld).toBeHidden()
  await knopf(page, 'Senden').click()

  await page.getByRole('switch', { name: 'Meine Story' }).click()
  await page.getByRole('checkbox', { name: /Ben/ }).click()
  await page.getByRole('checkbox', { name: /Seeclub/ }).click()
  await page.getByRole('radio', { name: '10 Sekunden' }).click()
  await knopf(page, 'Snap senden (3)').click()
  await expect(page.getByText('Gesendet an 2 ✓')).toBeVisible()
  await bereit(page)

  const texte = [{ text: 'Hoi vom See' }]
  expect(medienVon(velun, 'anna')).toMatchObject(
    [1, 2].map(() => ({ snap: { sekunden: 10 }, overlay: { texte } })),
  )
  const story = Object.values(velun.lager.zustand.stories.stories).find(({ von }) => von === 'anna')
  expect(story).toMatchObject({ fuer: 'freunde', overlay: { texte } })
})

test('a hold is a film for the one whom the camera was opened for, and waits for the line', async ({
  fenster,
  velun,
}) => {
  befreunden(velun, 'anna', 'ben')
  const page = await fenster('anna', '/kamera?an=ben')
  await bereit(page)
  await filmen(page)
  await expect(page.getByText('● 1 / 60 s')).toBeVisible()
  await page.mouse.up()
  await expect(page.getByRole('heading', { name: 'Video bearbeiten' })).toBeVisible()
  await netz(page, 'weg')
  await knopf(page, 'An Ben').click()
  await expect(page).toHaveURL(/matches/)
  await netz(page, 'gut')
  await expect(page.getByText('Gesendet an Ben ✓')).toBeVisible()
  const [film, ...weitere] = medienVon(velun, 'anna')
  expect(weitere).toEqual([])
  expect(film).toMatchObject({ art: 'video', snap: { sekunden: 5 } })
})

test('whoever leaves while it films leaves neither camera nor microphone on', async ({ fenster, velun }) => {
  befreunden(velun, 'anna')
  const page = await fenster('anna', '/kamera')
  const spuren = await page.evaluateHandle(() => {
    const alle: MediaStreamTrack[] = []
    const geraete = navigator.mediaDevices
    const oeffnen = geraete.getUserMedia.bind(geraete)
    geraete.getUserMedia = async (was) => {
      const strom = await oeffnen(was)
      alle.push(...strom.getTracks())
      return strom
    }
    return alle
  })
  const offene = () =>
    spuren.evaluate((alle) => alle.flatMap((spur) => (spur.readyState === 'live' ? spur.kind : [])))
  await bereit(page)
  await knopf(page, 'Drehen').click()
  await filmen(page)
  await expect.poll(offene).toEqual(['video', 'audio'])
  await knopf(page, 'Schliessen').dispatchEvent('click')
  await expect(page).toHaveURL(/matches/)
  await expect.poll(offene).toEqual([])
})

test('whom it has not reached the member hears on any screen, and sends it to them again', async ({
  fenster,
  velun,
}) => {
  befreunden(velun, 'anna', 'ben', 'clara')
  const page = await fenster('anna', '/kamera')
  await bereit(page)
  await ausloeser(page).click()
  await knopf(page, 'Senden').click()
  for (const name of [/Ben/, /Clara/]) await page.getByRole('checkbox', { name }).click()
  const { freundschaften } = velun.lager.zustand.friends
  const clara = freundschaften['anna clara']
  delete freundschaften['anna clara']
  await netz(page, 'weg')
  await knopf(page, 'Snap senden (2)').click()
  await knopf(page, 'Schliessen').click()
  await netz(page, 'gut')
  await sieht(page, /✓ Ben\s+✕ Clara — /)

  // Asked again after a restart, it still has its picture.
  await page.reload()
  await sieht(page, /✓ Ben\s+✕ Clara — /)
  if (clara) freundschaften['anna clara'] = clara
  await knopf(page, 'Nochmals').click()
  await expect(page.getByText('Gesendet an 2 ✓')).toBeVisible()
  expect(medienVon(velun, 'anna')).toHaveLength(2)
})
