import { probe } from '../probe'

test('a one-time link signs in on the website once, and leads to no other site', async () => {
  const { als, zustand } = probe()
  const lea = als('lea')
  const vorher = Object.keys(zustand.auth.sitzungen).length
  for (const ziel of ['https://boese.example', '//boese.example', '/\\boese.example', ''])
    expect((await lea('POST', '/auth/einmal-link', { ziel })).status).toBe(400)
  expect((await als()('POST', '/auth/einmal-link', { ziel: '/promoter' })).status).toBe(403)

  const { url } = (await lea('POST', '/auth/einmal-link', { ziel: '/promoter#kalender' })).daten
  const { pathname } = new URL(url)
  const erste = await als()('GET', pathname)
  expect([erste.status, erste.koepfe.get('Location')]).toEqual([302, '/promoter#kalender'])
  expect(erste.koepfe.get('Set-Cookie')).toContain('HttpOnly')
  expect((await als()('GET', pathname)).koepfe.get('Set-Cookie')).toBeNull()
  expect(Object.keys(zustand.auth.sitzungen)).toHaveLength(vorher + 1)
})

test('a report from any app is kept without what is the member’s alone', async () => {
  const { als, zustand } = probe()
  const nachricht = 'Error: «Treffen wir uns?» an lea@velun.example'
  expect((await als()('POST', '/app/fehler', { nachricht, fatal: true, pfad: 'chat/[id]' })).status).toBe(200)
  expect(Object.values(zustand.shell.berichte)).toMatchObject([
    { nachricht: 'Error: «…» an @…', pfad: 'chat/[id]', fatal: true },
  ])
})
