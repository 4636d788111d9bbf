import sharp from 'sharp'
import { app } from '../../app/app'
import { TAG } from '../../bremsen'
import { faelligesTun } from '../../faellig'
import { finden } from '../../finden'
import { teile } from '../../lager/lager'
import { eigeneDateien } from '../../lager/wessen'
import { probe } from '../../probe'
import { type Blatt, blaetter } from '../../tabelle'
import { uhrStellen } from '../../uhr'
import type { Zustand } from '../../zustand'
import { kennwortHashen } from '../kennwort/hashen'

afterEach(() => uhrStellen(0))

test('a deletion asks for the password where there is one, signs out everywhere and can be taken back', async () => {
  const { als, zustand, lager } = probe()
  const lea = als('lea')
  zustand.kennwort.kennwoerter.lea = await kennwortHashen('geheim-genug')
  expect((await lea('GET', '/me')).daten.loeschen_ohne_passwort).toBe(false)
  expect((await lea('POST', '/me/loeschung', { passwort: 'falsch' })).status).toBe(400)
  expect((await lea('GET', '/me')).daten.deletion_at).toBeNull()
  expect((await lea('POST', '/me/loeschung', { passwort: 'geheim-genug' })).status).toBe(200)
  expect((await lea('GET', '/me')).status).toBe(403)

  uhrStellen(29 * TAG)
  const wieder = als('lea')
  expect((await wieder('GET', '/me')).daten.deletion_at).toMatch(/^\d{4}-/)
  await wieder('DELETE', '/me/loeschung')
  uhrStellen(31 * TAG)
  faelligesTun(lager)
  expect((await wieder('GET', '/me')).daten.deletion_at).toBeNull()
})

const WORTE = 'Silberdistel'

/** What Noah sends wherever there is something to be sent: most calls find in it what they need. */
const ALLES = {
  text: WORTE,
  name: WORTE,
  titel: WORTE,
  frage: WORTE,
  antwort: WORTE,
  antworten: [WORTE, 'Nein'],
  email: 'silberdistel@velun.example',
  nummer: '+41791234567',
  land: 'CH',
  user_id: 'lea',
  leute: ['lea'],
  match_id: 'lea-noah',
  chat: 'lea-noah',
  chats: ['lea-noah'],
  schluessel: 'd:lea-noah',
  emoji: '❤️',
  grund: 'betrug',
  art: 'sticker',
  token: 'abcdefghijklmnop',
  geraet: 'Pixel',
  kategorien: { vorschau: true },
  an: true,
  favorit: true,
  learning_ok: true,
  ja: true,
  lat: 47,
  lon: 8,
  dauer: '1h',
  vorlage: 'sport',
  ziel: '/konto',
}
const ORTE = ['lea', 'lea-noah', 'samuel', 'wandern', 'k_spielabend', 'aareschwumm', 'ki']

/** Noah does all that can be done, by every route that changes something. */
async function allesTun({ als, lager }: ReturnType<typeof probe>) {
  const noah = als('noah')
  for (const { method, path } of app(lager).routes) {
    if (!['POST', 'PUT'].includes(method) || /^\/dev|loeschung|logout|abmelden|block|wechseln/.test(path))
      continue
    for (const id of path.includes(':') ? ORTE : ['']) {
      await noah(method, path.replace(/:\w+(\{[^}]+\})?/g, id), ALLES)
    }
  }
}

/** The places in the state that still hold one of these words. */
function reste(was: unknown, worte: readonly string[], ort = ''): string[] {
  if (typeof was === 'string') return worte.some((wort) => was === wort || was.includes(WORTE)) ? [ort] : []
  if (typeof was !== 'object' || was === null) return []
  return Object.entries(was).flatMap(([name, teil]) => [
    ...(worte.includes(name) ? [`${ort}.${name}`] : []),
    ...reste(teil, worte, `${ort}.${name}`),
  ])
}

/** Shares a poll, his place and a photo with Lea, and calls her. */
async function beilagen({ als }: ReturnType<typeof probe>) {
  const [noah, lea] = [als('noah'), als('lea')]
  const weg = '/me/chats/lea-noah'
  const umfrage = { art: 'umfrage', frage: WORTE, antworten: ['Ja', 'Nein'], dauer_stunden: 1 }
  const live = { art: 'live', minuten: 15, lat: 46.95, lng: 7.44, genauigkeit_m: 12 }
  for (const beilage of [umfrage, live]) await noah('POST', `${weg}/beilage`, beilage)
  const foto = await sharp({ create: { width: 40, height: 30, channels: 3, background: '#48a' } })
    .png()
    .toBuffer()
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(foto)]), 'foto.png')
  form.append('text', WORTE)
  await noah('POST', `${weg}/medium`, form)
  const { anruf_id } = (await noah('POST', `${weg}/anruf`, { video: false })).daten
  await lea('POST', `/me/anrufe/${anruf_id}/ablehnen`)
}

type Daten = Record<string, unknown>

/** The tables whose records name members, each with what it holds. */
const tabellen = (zustand: Zustand) =>
  teile.flatMap(([teil, { tabellen = {} }]) =>
    blaetter({ [teil]: tabellen })
      .filter(({ blatt }) => Object.keys(blatt.wessen).length)
      .map(({ weg, blatt }) => ({
        blatt,
        ort: weg.join('.'),
        inhalt: weg.reduce<unknown>((gruppe, name) => (gruppe as Daten)[name], zustand) as Daten,
      })),
  )

/** A record that names Noah wherever those of its table name somebody. */
function erfunden({ leer, wessen }: Blatt): unknown {
  const satz = { inhalt: structuredClone(leer) as unknown }
  for (const ort of Object.keys(wessen)) {
    if (ort !== '$') nennen(satz, ['inhalt', ...ort.split('.').filter(Boolean)])
  }
  return satz.inhalt
}

function nennen(hier: Daten, [schritt = '', ...weiter]: string[]): void {
  const name = schritt === '*' ? '0' : schritt === '#' ? 'noah' : schritt
  if (!weiter.length) hier[name] = schritt === '#' ? {} : 'noah'
  else {
    if (typeof hier[name] !== 'object' || !hier[name]) hier[name] = weiter[0] === '*' ? [] : {}
    nennen(hier[name] as Daten, weiter)
  }
}

test('what speaks of somebody goes with them, whatever they are called; a namesake’s stays', async () => {
  const { als, chat, mitglied, zustand, lager } = probe()
  for (const wer of ['noah', 'samuel']) {
    chat([wer, 'lea'], { art: 'match' })
    mitglied(wer).konto.display_name = 'Noah'
    await als(wer)('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  }
  Object.assign(mitglied('noah').konto, { display_name: 'e', deletion_at: '2000-01-01 00:00:00' })
  faelligesTun(lager)
  for (const tabelle of [zustand.mitteilungen, zustand.push.glocke])
    expect(Object.values(tabelle).map(({ wer }) => wer)).toEqual(['samuel'])
})

test('after 30 days nothing is left of a member, while the others keep what they have said', async () => {
  const velun = probe({ demo: true })
  const { als, zustand, lager } = velun
  await allesTun(velun)
  await beilagen(velun)
  const lea = als('lea')
  await lea('POST', '/me/chats/lea-noah', { text: 'Leas Worte' })
  const dateien = eigeneDateien(zustand, 'noah')
  for (const name of dateien)
    if (!lager.dateien.lesen(name)) lager.dateien.schreiben(name, Buffer.from('Bild'))
  expect(dateien.length).toBeGreaterThan(2)
  // What no call above has led to, a subsystem of tomorrow's among them.
  for (const { blatt, inhalt } of tabellen(zustand)) {
    if (!reste(inhalt, ['noah']).length) inhalt['$' in blatt.wessen ? 'noah' : 'x'] = erfunden(blatt)
  }
  expect(tabellen(zustand).filter(({ inhalt }) => !reste(inhalt, ['noah']).length)).toEqual([])

  finden(zustand.mitglieder, 'noah').konto.deletion_at = '2000-01-01 00:00:00'
  const { daten: chat } = await lea('GET', '/me/chats/lea-noah')
  const uebrig = reste(zustand, ['noah', 'Noah', 'noah@velun.example', '+41791111102'])
  // Reports outlive the accounts that they are about, and those that made them.
  expect(uebrig.filter((ort) => !ort.startsWith('.chats.meldungen.'))).toEqual([])
  expect(JSON.stringify([zustand.mitteilungen, zustand.push.glocke])).not.toContain('Noah')
  expect(dateien.filter((name) => lager.dateien.lesen(name))).toEqual([])

  expect(chat).toMatchObject({ kann_schreiben: false, anderer: { name: 'Gelöschtes Konto', aktiv: false } })
  expect(chat.nachrichten.at(-1).text).toBe('Leas Worte')
  expect((await lea('POST', '/me/chats/lea-noah', { text: 'Noch da?' })).status).toBe(403)
  expect((await lea('DELETE', '/me/matches/lea-noah')).status).toBe(200)
})
