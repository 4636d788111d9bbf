import type { Page } from '@playwright/test'
import { expect, sieht, test } from './velun'

const RAUM = '/raum/k_jassrunde?zu=events'

const knopf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first()

/** The answers to one of the dates of a plan, by its place. */
const antwort = (page: Page, termin: number, name: string) =>
  page
    .getByRole('radiogroup', { name: /\d\d:\d\d$/ })
    .nth(termin)
    .getByRole('radio', { name, exact: true })

test('a room finds its date, meets there, and plans to meet again', async ({ fenster, velun }) => {
  velun.lager.zustand.planen.anlaesse = {}
  const lea = await fenster('lea', RAUM)
  await knopf(lea, 'Anlass planen').click()
  await lea.getByLabel('Was plant ihr?').fill('Grillen an der Aare')
  const tage = lea.getByRole('radio', { name: /^\D+ ?\d\d\.\d\d\.?$/ })
  await tage.nth(4).click()
  await tage.nth(21 + 6).click()
  await lea.getByLabel('Ort 1').fill('Eichholz')
  await lea.getByLabel('Findet statt ab').fill('3')
  await knopf(lea, 'Einladen und abstimmen lassen').click()
  await sieht(lea, '0 von 11 haben abgestimmt')

  const tim = await fenster('tim', RAUM)
  await antwort(tim, 1, 'geht').click()
  await knopf(tim, 'Stimme abgeben').click()
  await sieht(tim, /1 von 11 haben abgestimmt/)

  await lea.getByRole('tab', { name: 'Chat' }).click()
  await lea.getByRole('tab', { name: 'Events' }).click()
  await sieht(lea, /hat die meisten Zusagen \(1\)/)
  await knopf(lea, 'So festlegen').click()
  await sieht(lea, /erst 2 dabei/)
  await knopf(lea, 'Trotzdem festlegen').click()
  await sieht(lea, /Steht! 2 sind dabei/)
  await knopf(lea, 'OK').click()
  await expect(lea).toHaveURL(/\/erlebnis\//)
  await sieht(lea, /Eichholz/)

  const wieder = new URL(lea.url()).pathname.split('/').at(-1)
  await tim.goto(`${velun.adresse}/raum/k_jassrunde?wieder=${wieder}`)
  await expect(tim.getByLabel('Was plant ihr?')).toHaveValue('Grillen an der Aare')
  await sieht(tim, tim.getByRole('checkbox', { name: 'Lea', exact: false, checked: true }))
  // Once: back on the tab it stays shut.
  await tim.getByRole('button', { name: 'Schliessen' }).click()
  await knopf(tim, 'Verwerfen').click()
  await tim.getByRole('tab', { name: 'Chat' }).click()
  await tim.getByRole('tab', { name: 'Events' }).click()
  await sieht(tim, 'Zum Erlebnis')
  await expect(tim.getByLabel('Was plant ihr?')).toBeHidden()
})

test('a room votes, once each', async ({ fenster }) => {
  const lea = await fenster('lea', RAUM)
  await lea.getByRole('radio', { name: 'Käse und Brot' }).click()
  await sieht(lea, /^5 Stimmen.*Ergebnis am Ende/)
  await expect(lea.getByRole('radio', { name: 'Kuchen' })).toBeDisabled()
  await sieht(lea, '1. Deutsche')

  // An old link to the plans of a room that is gone says so.
  await lea.goto('/raum/k_weg?zu=events')
  await sieht(lea, 'Diesen Chat gibt es nicht (mehr).')
})
