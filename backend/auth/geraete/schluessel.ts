import { randomBytes } from 'node:crypto'
import type { Angemeldet, Geraeteschluessel } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, VIELE } from '../../bremsen'
import { hash, neueId } from '../../kennung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { anmeldungZu, koerper, modul, tokenHash } from '../../umgebung'
import { anmelden } from '../sitzungen'

/** As many devices as may be signed in. */
const SCHLUESSEL_MAX = 50

/** The keys with which devices sign in again. */
export const schluessel = modul()

/** By these a device sees whether the key that it holds is this account's. */
schluessel.get('/me/geraet-schluessel', (c) => {
  const alle = Object.entries(c.get('zustand').geraete.schluessel)
  const ich = c.get('ich').id
  return c.json({ ids: alle.filter(([, { mitglied }]) => mitglied === ich).map(([id]) => id) })
})

schluessel.post('/me/geraet-schluessel', async (c) => {
  const { geraet } = await koerper<{ geraet: string }>(c)
  bremsen(c, 'geraet-schluessel', 10)
  const id = neueId()
  const neu = randomBytes(32).toString('base64url')
  const alle = c.get('zustand').geraete.schluessel
  alle[id] = {
    mitglied: c.get('ich').id,
    hash: hash(neu),
    anmeldung: anmeldungZu(c),
    durch: c.get('zustand').auth.sitzungen[tokenHash(c)]?.durch,
    geraet: text(geraet).slice(0, 60),
    seit: jetzt(),
  }
  const seine = Object.entries(alle).filter(([, { mitglied }]) => mitglied === c.get('ich').id)
  for (const [alter] of seine.slice(0, -SCHLUESSEL_MAX)) delete alle[alter]
  return c.json<Geraeteschluessel>({ schluessel: neu, id })
})

schluessel.delete('/me/geraet-schluessel/:id', (c) => {
  const alle = c.get('zustand').geraete.schluessel
  const id = c.req.param('id')
  if (eintrag(alle, id)?.mitglied === c.get('ich').id) delete alle[id]
  return c.json({ ok: true })
})

schluessel.post('/auth/geraet-login', async (c) => {
  const zustand = c.get('zustand')
  const { schluessel, geraet } = await koerper<{ schluessel: string; geraet: string }>(c)
  bremsen(c, 'geraet-login', VIELE)
  const gesucht = hash(text(schluessel))
  const gefunden = Object.values(zustand.geraete.schluessel).find((einer) => einer.hash === gesucht)
  const mitglied = eintrag(zustand.mitglieder, gefunden?.mitglied)
  if (!mitglied) {
    throw new Abweisung(
      403,
      t('abw.schluessel', 'Dieses Handy ist abgemeldet. Bitte melde dich mit einem Code an.'),
    )
  }
  const angemeldet = anmelden(zustand, mitglied, { durch: gefunden?.durch }, geraet)
  if (gefunden) gefunden.anmeldung = hash(angemeldet.token)
  return c.json<Angemeldet>(angemeldet)
})
