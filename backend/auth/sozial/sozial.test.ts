import { generateKeyPair, SignJWT } from 'jose'
import { probe } from '../../probe'
import { ueberallAbmelden } from '../sitzungen'
import { AUSSTELLER, ausweisen } from './entwicklung'

const WEB = 'web.velun.example'
const EVA = {
  vorname: 'Eva',
  nachname: 'Muster',
  absicht: 'kunde',
  geschlecht: 'frau',
  volljaehrig: true,
  land: 'CH',
  sprache: 'de',
}

function google() {
  const { als, zustand, mitglied } = probe()
  mitglied('lea', { konto: { email: 'lea@velun.example' } })
  const ruf = als()
  const nonce = async (): Promise<string> => (await ruf('GET', '/auth/sozial/anbieter')).daten.nonce
  const zeigen = (id_token: string) => ruf('POST', '/auth/sozial/google', { id_token, device_label: 'Test' })
  const kommen = async (sub: string, email: string, email_verified = true) =>
    zeigen(await ausweisen({ sub, email, email_verified, nonce: await nonce(), azp: WEB }, WEB))
  const abschliessen = (vorreg_token: string) =>
    ruf('POST', '/auth/sozial/abschliessen', { ...EVA, vorreg_token })
  return { als, zustand, nonce, zeigen, kommen, abschliessen }
}

test('a new person becomes a member once, and is known by the id from then on, whatever the address', async () => {
  const { zustand, kommen, abschliessen } = google()
  const { daten } = await kommen('g1', 'Eva@velun.example')
  expect(daten).toMatchObject({ neu: true, anbieter: 'google', email_verborgen: false })
  // The reply was lost, the person taps again.
  expect((await abschliessen(daten.vorreg_token)).daten.token).toBeTruthy()
  expect((await abschliessen(daten.vorreg_token)).daten.token).toBeTruthy()
  const [eva] = Object.values(zustand.mitglieder).filter(({ id }) => id !== 'lea')
  expect(Object.keys(zustand.mitglieder)).toHaveLength(2)
  expect(eva?.konto).toMatchObject({ email: 'eva@velun.example', nur_chat: false, geburt_offen: true })

  expect((await kommen('g1', 'lea@velun.example')).daten.token).toBeTruthy()
  expect(Object.values(zustand.auth.sitzungen).map(({ mitglied }) => mitglied)).toEqual(
    Array(3).fill(eva?.id),
  )
  ueberallAbmelden(zustand, eva?.id ?? '')
  expect((await abschliessen(daten.vorreg_token)).status).toBe(400)
})

test('an address leads into its account only where the provider has proved it', async () => {
  const { kommen, abschliessen, zustand } = google()
  const { daten } = await kommen('g2', 'lea@velun.example', false)
  expect(daten.neu).toBe(true)
  await abschliessen(daten.vorreg_token)
  expect(Object.values(zustand.mitglieder).map(({ konto }) => konto.email)).toEqual([
    'lea@velun.example',
    null,
  ])
  expect((await kommen('g3', 'lea@velun.example')).daten.token).toBeTruthy()
})

test.each([
  [
    'signed out everywhere',
    async ({ zustand }: ReturnType<typeof google>) => ueberallAbmelden(zustand, 'lea'),
  ],
  [
    'whose other devices are locked out',
    async ({ als }: ReturnType<typeof google>) => {
      const lea = als('lea')
      for (const { id, diese } of (await lea('GET', '/me/sessions')).daten)
        if (!diese) await lea('DELETE', `/me/sessions/${id}`)
    },
  ],
])('an account %s opens by its own address alone, not by one that it had before', async (_, beenden) => {
  const hier = google()
  const { kommen, zustand } = hier
  expect((await kommen('g5', 'lea@velun.example')).daten.token).toBeTruthy()
  Object.assign(zustand.mitglieder.lea?.konto ?? {}, { email: 'neu@velun.example' })
  expect((await kommen('g5', 'lea@velun.example')).daten.token).toBeTruthy()
  await beenden(hier)
  expect((await kommen('g5', 'lea@velun.example')).daten).toMatchObject({ neu: true })
  expect((await kommen('g5', 'neu@velun.example')).daten.token).toBeTruthy()
})

test('a token counts only as the provider signed it, for us, now, and once', async () => {
  const { nonce, zeigen } = google()
  const wer = async () => ({ sub: 'g4', azp: WEB, nonce: await nonce() })
  const fremd = async () =>
    new SignJWT(await wer())
      .setProtectedHeader({ alg: 'ES256' })
      .setIssuer(AUSSTELLER)
      .setAudience(WEB)
      .setExpirationTime('5m')
      .sign((await generateKeyPair('ES256')).privateKey)
  const gut = await ausweisen(await wer(), WEB)
  const tokens = {
    gut,
    nochmals: gut,
    unlesbar: 'a.b.c',
    fremd: await fremd(),
    fuerAndere: await ausweisen(await wer(), 'andere.example'),
    abgelaufen: await ausweisen(await wer(), WEB, -1),
    ohneNonce: await ausweisen({ sub: 'g4', azp: WEB }, WEB),
    erfunden: await ausweisen({ sub: 'g4', azp: WEB, nonce: 'erfunden' }, WEB),
    vonUnbekannt: await ausweisen({ sub: 'g4', azp: 'andere.example' }, WEB),
    vomHandy: await ausweisen({ sub: 'g4', azp: 'android.velun.example' }, WEB),
  }
  const stand: Record<string, number> = {}
  for (const [name, token] of Object.entries(tokens)) stand[name] = (await zeigen(token)).status
  expect(stand).toEqual({
    gut: 200,
    nochmals: 400,
    unlesbar: 400,
    fremd: 400,
    fuerAndere: 400,
    abgelaufen: 400,
    ohneNonce: 400,
    erfunden: 400,
    vonUnbekannt: 400,
    vomHandy: 200,
  })
})
