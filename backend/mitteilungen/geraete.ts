import { Abweisung } from '../Abweisung'
import type { Sitzung } from '../auth/typen'
import { verzeichnis } from '../lager/verzeichnis'
import { text } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { anmeldungZu, koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'

/** A device that the push service reaches under its token. */
export interface Pushgeraet {
  mitglied: string
  /** The sign-in with which the token came: it ends with it. */
  anmeldung: string
  geraet: string
  app_version: string
  seit: number
}

const TOKEN = /^[\w:[\]-]{10,400}$/

export const geraete = modul()

geraete.post('/me/push/token', async (c) => {
  const { token, geraet, app_version } = await koerper<Record<'token' | 'geraet' | 'app_version', string>>(c)
  // Whoever signed in last on a device hears there; its earlier account does no more.
  c.get('zustand').push.geraete[tokenLesen(token)] = {
    mitglied: c.get('ich').id,
    anmeldung: anmeldungZu(c),
    geraet: text(geraet).slice(0, 60),
    app_version: text(app_version).slice(0, 20),
    seit: jetzt(),
  }
  return c.json({ ok: true })
})

/** Of the caller's own: another account may have the device by now. */
geraete.delete('/me/push/token', async (c) => {
  const name = tokenLesen((await koerper<{ token: string }>(c)).token)
  const { geraete } = c.get('zustand').push
  if (geraete[name]?.mitglied === c.get('ich').id) delete geraete[name]
  return c.json({ ok: true })
})

function tokenLesen(token: unknown): string {
  if (typeof token === 'string' && TOKEN.test(token)) return token
  throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
}

const geraeteJe = verzeichnis<Pushgeraet>(({ mitglied }) => mitglied)
const sitzungenJe = verzeichnis<Sitzung>(({ mitglied }) => mitglied)

/** The tokens under which a member can be reached. */
export function geraeteVon({ push, auth }: Zustand, wer: string): string[] {
  const anmeldungen = sitzungenJe(auth.sitzungen, wer).map(([id, { anfang = id }]) => anfang)
  return geraeteJe(push.geraete, wer)
    .filter(([, { anmeldung }]) => anmeldungen.includes(anmeldung))
    .map(([token]) => token)
}
