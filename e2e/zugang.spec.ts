import AxeBuilder from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { mitGoogle, zusagen } from './beitreten'
import { foto } from './foto'
import { gehen } from './gehen'
import { expect, sieht, test } from './velun'

interface Ort {
  weg: string
  /** The button that leads there from this address. */
  tipp?: string
  /** Answers a question that the tap brings. */
  dann?: string
  /** The window's width; 360 without one. */
  breite?: number
  /** Something that only this place shows. */
  zeigt: string
}

/** The main screens of each subsystem; the last of `auth` come after signing out. */
const ORTE: Record<string, Ort[]> = {
  chats: [
    { weg: '/matches', zeigt: 'Noah' },
    { weg: '/chat/lea-noah', zeigt: 'Respekt.' },
    { weg: '/chat/lea-noah', tipp: 'Emoji auswählen', zeigt: 'Smileys & Personen' },
    { weg: '/chat/lea-noah', tipp: 'Mehr', zeigt: 'Quiz zu zweit' },
    { weg: '/chat/lea-noah', breite: 1280, zeigt: 'Wandern' },
    { weg: '/chat/luca-lea', zeigt: 'Neuer Snap · Antippen' },
    { weg: '/chat/luca-lea', tipp: 'Neuer Snap · Antippen', zeigt: 'Nach dem Schliessen ist er weg' },
    { weg: '/teilen', zeigt: 'Hier kam nichts an.' },
    { weg: '/kontakt/noah', tipp: 'Design für diesen Chat', zeigt: 'Hintergrund' },
    { weg: '/darstellung', zeigt: 'Akzentfarbe' },
  ],
  friends: [
    { weg: '/freunde', zeigt: 'Vielleicht kennst du' },
    { weg: '/freunde', tipp: 'Kontakt hinzufügen', zeigt: 'Deine Suche wird nicht gespeichert.' },
    { weg: '/kontakt/mia', zeigt: 'Enge Freunde' },
    { weg: '/freunde-finden', zeigt: 'Freunde von Snapchat' },
    { weg: '/freunde-finden?einstieg=1', zeigt: 'Überspringen' },
  ],
  calls: [
    { weg: '/anrufe', zeigt: 'Gestern' },
    { weg: '/anrufe', tipp: 'Anrufen', zeigt: 'Noah' },
    { weg: '/anrufe', tipp: 'Anruf planen', zeigt: 'Mit wem?' },
  ],
  rooms: [
    { weg: '/raum/k_spielabend', zeigt: 'Wer bringt das Popcorn?' },
    { weg: '/raeume', tipp: 'Alle Themen', zeigt: 'Kreuz an, was du wirklich suchst.' },
    { weg: '/raeume', tipp: 'Ein paar Fragen zu diesem Raum: Wandern', zeigt: 'Kurz antippen' },
    { weg: '/raum/velo', zeigt: 'Mit Profil mitschreiben' },
    { weg: '/raum/k_jassrunde', zeigt: '11 dabei' },
    { weg: '/raum/k_jassrunde', tipp: 'Mehr', zeigt: 'Raum archivieren' },
    { weg: '/raum/k_jassrunde?zu=events', zeigt: 'Was gibt es nach dem Spielen?' },
    { weg: '/raum/k_jassrunde?zu=events', tipp: 'Anlass planen', zeigt: 'Terminvorschläge (2–5)' },
    { weg: '/raum/k_sonntagstour', zeigt: 'In einem eigenen Raum bist du mit Profil sichtbar' },
    { weg: '/raum-neu', zeigt: 'Bevor du einen Raum eröffnest' },
    { weg: '/raum-einladen?id=jassrunde', zeigt: 'Link und QR-Code' },
    { weg: '/absicht', zeigt: 'Heute möchte ich …' },
    { weg: '/communitys', zeigt: 'Neue Gruppe' },
    { weg: '/neu', zeigt: 'Was möchtest du starten?' },
  ],
  profile: [
    { weg: '/profil', zeigt: 'Dein Profil' },
    { weg: '/profil', tipp: 'Grösse', zeigt: 'Übernehmen' },
    { weg: '/profil', tipp: 'Sprachen', zeigt: 'Tigrinya' },
    { weg: '/profil', tipp: 'Persönlichkeit', zeigt: 'Antippen — 1 bis 5' },
    { weg: '/profil', tipp: 'Foto hinzufügen', zeigt: 'Aus der Galerie' },
    { weg: '/profil', tipp: 'Foto-Verifikation', zeigt: 'wird sie wiederholt' },
    { weg: '/profil', tipp: 'Deine Bio', zeigt: 'Bio speichern' },
    { weg: '/profil', tipp: 'Drei Sätze über dich', zeigt: 'Satzanfang wählen' },
    { weg: '/profil', tipp: 'Standort', zeigt: 'Wohnort (Stadt)' },
    { weg: '/profil', tipp: 'Reisemodus', zeigt: 'Umkreis am Reiseort' },
    { weg: '/abzeichen', zeigt: 'Dabei bleiben' },
    { weg: '/konto', zeigt: 'Erscheinungsbild' },
    { weg: '/konto', tipp: 'Name & Info', zeigt: 'Mein Befinden' },
    { weg: '/konto', tipp: 'Dein @Name', zeigt: 'Wer mich findet' },
    { weg: '/konto', tipp: 'Einwilligungen', zeigt: 'Marketing-Mails' },
    { weg: '/konten', zeigt: 'Was jedes Konto darf' },
    { weg: '/verknuepfte-geraete', tipp: 'Gerät verknüpfen', zeigt: 'Oder füge den Link ein' },
  ],
  discover: [
    { weg: '/entdecken', tipp: 'Mag dich · 2', zeigt: 'Schwimmst du' },
    { weg: '/entdecken', tipp: 'Filter: Vorschläge', zeigt: 'Heute will ich …' },
    { weg: '/entdecken', tipp: 'In deiner Nähe', zeigt: 'Drei Ringe' },
    { weg: '/videos', zeigt: 'Zum Raum' },
    { weg: '/videos', tipp: 'Kommentare, 3', zeigt: 'Fragt nicht.' },
    { weg: '/videos', tipp: 'Meine Videos', zeigt: 'Auf Entdecken' },
    { weg: '/partner', zeigt: 'Geschützter Bereich' },
    { weg: '/partner', tipp: 'Grösse', zeigt: ' cm' },
  ],
  stories: [
    { weg: '/story/mia', zeigt: 'Schon im Wasser gewesen!' },
    { weg: '/story/ich', tipp: 'Gesehen von 2', zeigt: 'Luca' },
    { weg: '/story-neu', zeigt: 'Teil, was ihr erlebt habt' },
    { weg: '/kamera', zeigt: 'Antippen = Foto' },
    { weg: '/kamera', tipp: 'Linsen', zeigt: 'Krone' },
    { weg: '/statusreiter', zeigt: 'Mein Status: vor' },
    { weg: '/aktuelles', tipp: 'Text-Status schreiben', zeigt: '0 / 700' },
    { weg: '/aktuelles', tipp: 'Status-Datenschutz', zeigt: 'Gilt sofort' },
    { weg: '/beitraege', zeigt: 'In Privat' },
  ],
  map: [
    { weg: '/karte', zeigt: 'Meinen Standort teilen' },
    { weg: '/karte', tipp: 'Wer sieht mich?', zeigt: 'Bewegung zeigen' },
  ],
  experiences: [
    { weg: '/erlebnis/aareschwumm', zeigt: 'Diese Liste siehst nur du' },
    { weg: '/erlebnis/aareschwumm', tipp: 'Einladen', zeigt: 'Plätze frei' },
    { weg: '/erlebnis/aareschwumm?chat=1', zeigt: 'Treffpunkt ist beim grossen Baum.' },
    { weg: '/erlebnis/sternschnuppen', zeigt: 'Fotos dazulegen' },
    { weg: '/erlebnis/treffen-0', zeigt: 'Ich bin dabei' },
    { weg: '/erlebnis-neu', zeigt: 'Was planst du?' },
  ],
  mitteilungen: [
    { weg: '/push-einstellungen', zeigt: 'Ton und Vibration' },
    { weg: '/benachrichtigungen', zeigt: 'Alles ruhig' },
  ],
  partner: [
    { weg: '/betrieb/lindenhof', zeigt: 'Termin buchen' },
    { weg: '/betrieb/lindenhof', tipp: 'Gruppe anfragen', zeigt: 'Anfrage senden' },
    { weg: '/buchungen', zeigt: 'Café Lindenhof ›' },
    { weg: '/checkin', zeigt: 'Link vom QR' },
  ],
  promoter: [
    { weg: '/promoter', zeigt: 'Dein persönlicher Link' },
    { weg: '/promoter', tipp: 'Startseite teilen', zeigt: 'jeder Registrieren-Knopf' },
    { weg: '/promoter', tipp: 'Du bist: Kunde und Promoter', zeigt: 'Ein Konto, zwei Bereiche' },
    { weg: '/kalender', zeigt: 'Was du erfüllen musst' },
    { weg: '/partner-gewinnen', zeigt: 'Wo es schon Partner gibt' },
    { weg: '/konto', tipp: 'Mein Betrieb', zeigt: 'Hier verbinden' },
  ],
  pimo: [
    { weg: '/pimo', zeigt: 'Frage des Tages' },
    { weg: '/pimo-nachrichten', zeigt: 'Hoi, ich bin PIMO' },
    { weg: '/planen?text=Mittagessen+mit+Noah+morgen', zeigt: 'Dein Erlebnis' },
    { weg: '/support', zeigt: 'Hallo! Ich bin PIMO' },
    { weg: '/gespraech', zeigt: 'Wie soll ich klingen?' },
    { weg: '/einrichten', zeigt: 'Frage 1 von' },
  ],
  auth: [
    { weg: '/passwort-aendern', zeigt: 'Neues Passwort setzen' },
    { weg: '/konto', tipp: 'Abmelden', dann: 'Abmelden', zeigt: 'Mit deiner Handynummer' },
    { weg: '/login', zeigt: 'Kein Passwort nötig' },
    { weg: '/login', tipp: 'Du hast selbst ein Passwort gesetzt?', zeigt: 'Passwort vergessen' },
    { weg: '/register', zeigt: 'Weshalb bist du hier?' },
  ],
}

/** Opens one place after the other, and finds nothing there that would keep somebody out. */
async function benutzen(page: Page, orte: readonly Ort[], hell: boolean): Promise<void> {
  for (const ort of orte)
    await test.step(`${ort.weg} ${ort.tipp ?? ''}`, async () => {
      await page.setViewportSize({ width: ort.breite ?? 360, height: 800 })
      // A tap while a screen changes to itself would get lost.
      if (new URL(page.url()).pathname !== ort.weg) await gehen(page, ort.weg)
      const zeigt = page.getByText(ort.zeigt).filter({ visible: true })
      if (ort.tipp) {
        const knopf = page.getByRole('button', { name: ort.tipp }).first()
        await knopf.waitFor()
        // What stands there already would not wait for the tap.
        await expect(zeigt).toHaveCount(0)
        await knopf.click()
      }
      if (ort.dann) await page.getByRole('alertdialog').getByRole('button', { name: ort.dann }).click()
      await expect(zeigt.first()).toBeVisible()
      expect(await maengel(page, hell)).toEqual([])
      if (!ort.tipp) return
      // A closing sheet gives the focus back, to which the page scrolls: a tap meanwhile gets lost.
      await page.keyboard.press('Escape')
      await expect(page.getByRole('dialog')).toHaveCount(0)
    })
}

for (const hell of [false, true]) {
  const thema = hell ? 'the light theme' : 'the dark theme'

  for (const [bereich, orte] of Object.entries(ORTE))
    test(`everybody can use the screens of ${bereich} in ${thema}`, async ({ fenster, velun }) => {
      if (bereich === 'promoter') velun.promoter('lea')
      // Whose questionnaire is still open.
      Object.assign(velun.lager.zustand.profile.lea?.angaben ?? {}, { onboarding_step: 0 })
      await benutzen(await fenster('lea', orte[0]?.weg, { hell }), orte, hell)
    })

  test.describe('with what this back end adds', () => {
    // What lies on an own post, and the word by which a browser proves that Google's answer is to its own question.
    test.use({ zugaben: true })

    test(`everybody can look at a post of theirs in ${thema}`, async ({ fenster }) => {
      const post = { weg: '/beitraege', tipp: 'Ansehen', zeigt: 'Berg oder See?' }
      await benutzen(await fenster('lea', post.weg, { hell }), [post], hell)
    })

    test(`everybody can join by Google in ${thema}`, async ({ page }) => {
      await page.addInitScript((wahl) => localStorage.setItem('velun_thema', wahl), hell ? 'hell' : 'dunkel')
      await page.goto('/login')
      await mitGoogle(page, 'eva@velun.example')
      await expect(page.getByText('Fast fertig')).toBeVisible()
      expect(await maengel(page, hell)).toEqual([])
      await page.getByRole('button', { name: 'Niemand / weiss nicht' }).click()
      await zusagen(page)
      await expect(page.getByText('Wann bist du geboren?')).toBeVisible()
      expect(await maengel(page, hell)).toEqual([])
    })
  })
}

test('everybody can send what the camera takes', async ({ fenster }) => {
  for (const hell of [false, true]) {
    const page = await fenster('lea', '/kamera', { hell })
    await page.getByRole('button', { name: 'Foto machen' }).click()
    await expect(page.getByText('Foto bearbeiten')).toBeVisible()
    expect(await maengel(page, hell)).toEqual([])
    await page.getByRole('button', { name: 'Senden', exact: true }).click()
    await expect(page.getByText('Alle Freunde')).toBeVisible()
    expect(await maengel(page, hell)).toEqual([])
  }
})

test('everybody can make a story', async ({ fenster }) => {
  for (const hell of [false, true]) {
    const page = await fenster('lea', '/story-neu', { hell })
    const dialog = page.waitForEvent('filechooser')
    await page.getByRole('button', { name: 'Aus der Galerie' }).click()
    await (await dialog).setFiles([await foto('#2e6f95'), await foto('#27ae60')])
    await page.getByRole('button', { name: 'Sticker', exact: true }).click()
    await page.getByRole('radio', { name: 'Ort' }).click()
    await page.getByRole('textbox', { name: 'Ort' }).fill('Am See')
    expect(await maengel(page, hell)).toEqual([])
    await page.getByRole('button', { name: 'Fertig' }).click()
    await page.getByRole('button', { name: 'Text', exact: true }).click()
    await page.getByRole('textbox', { name: 'Schreib etwas …' }).fill('Hoi')
    expect(await maengel(page, hell)).toEqual([])
    await page.getByRole('button', { name: 'Fertig' }).click()
    await expect(page.getByRole('dialog')).toHaveCount(0)
    expect(await maengel(page, hell)).toEqual([])
  }
})

test('everybody can answer a call, and use its buttons', async ({ zuZweit }) => {
  const [leas, noahs] = await zuZweit('lea', 'noah')
  await leas.getByRole('button', { name: 'Videoanruf' }).first().click()
  const annehmen = noahs.getByRole('button', { name: 'Annehmen' })
  await sieht(noahs, annehmen)
  expect(await maengel(noahs)).toEqual([])
  await annehmen.click()
  for (const page of [leas, noahs]) {
    await expect(page.getByRole('button', { name: 'Person hinzufügen' })).toBeVisible({ timeout: 20_000 })
    expect(await maengel(page)).toEqual([])
  }
})

/** White on coral are the colours of one's own messages: they stand in a heavier type instead. */
const EIGENE_BLASE = /foreground color: #ffffff, background color: #ff4f7a/

/** The light theme differs in its colours alone: all else is checked in the dark one. */
async function maengel(page: Page, nurFarben = false): Promise<string[]> {
  // What still fades in is paler than it will be, and what unfolds begins to only some frames after it is there.
  await page.waitForFunction(
    (ruhe) => {
      const laeuft = document
        .getAnimations()
        .some((lauf) => lauf.playState === 'running' && lauf.effect?.getComputedTiming().endTime !== Infinity)
      ruhe.bilder = laeuft ? 0 : ruhe.bilder + 1
      return ruhe.bilder > 3
    },
    await page.evaluateHandle(() => ({ bilder: 0 })),
  )
  const pruefer = new AxeBuilder({ page }).setLegacyMode()
  if (nurFarben) pruefer.withRules('color-contrast')
  const { violations } = await pruefer.analyze()
  return violations
    .flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
    )
    .filter((mangel) => !EIGENE_BLASE.test(mangel))
}
