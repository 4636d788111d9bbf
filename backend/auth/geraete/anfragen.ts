import { randomBytes, randomInt } from 'node:crypto'
import type { GeraetAnfrage, GeraetStand, GeraetWartet, NeuesGeraet } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, VIELE } from '../../bremsen'
import { hash, neueId } from '../../kennung'
import { text, wahr } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { adresseLesen, mitEmail } from '../adresse'
import { mitNummer } from '../mitNummer'
import { nummerLesen } from '../nummer'
import { ratenZaehlen } from '../raten/raten'
import { anmelden, gilt } from '../sitzungen'
import type { Geraetanfrage } from './typen'

const GUELTIG_S = 300
const VERSUCHE = 5

/** More at once are somebody who hopes for a slip of the finger. */
const OFFENE = 3

/** A device is let in by one that is signed in. */
export const anfragen = modul()

anfragen.post('/auth/geraet-anfrage', async (c) => {
  const zustand = c.get('zustand')
  const { nummer, land, email, device_label } = await koerper<GeraetAnfrage>(c)
  const ziel = email === undefined ? nummerLesen(nummer, land) : adresseLesen(email)
  const mitglied = email === undefined ? mitNummer(zustand, ziel) : mitEmail(zustand, ziel)
  bremsen(c, 'geraet-anfrage', VIELE)
  ratenZaehlen(c, 'anfrage', ziel)
  const anfrage = randomBytes(24).toString('base64url')
  const geraet = text(device_label).slice(0, 60)
  // Whether there is such an account is nobody else's business: the answer is the same.
  const gefragt = mitglied && offene(zustand, mitglied).length < OFFENE ? mitglied : undefined
  zustand.geraete.anfragen[hash(anfrage)] = {
    id: neueId(),
    mitglied: gefragt?.id ?? '',
    ziel,
    geraet,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
    versuche: VERSUCHE,
    stand: 'offen',
    bis: jetzt() + GUELTIG_S * 1000,
  }
  if (gefragt) {
    mitteilen(zustand, gefragt.id, { art: 'anmeldung' }, () =>
      t('gaf.push', 'Neue Anmeldung — bist du das? Öffne VELUN und tippe «Ja» oder «Nein».'),
    )
  }
  return c.json<GeraetWartet>({ anfrage, gueltig_s: GUELTIG_S })
})

anfragen.post('/auth/geraet-anfrage/stand', async (c) => {
  const { anfrage } = await koerper<{ anfrage: string }>(c)
  return c.json(stand(c, anfrage))
})

anfragen.post('/auth/geraet-anfrage/code', async (c) => {
  const { anfrage, code } = await koerper<{ anfrage: string; code: string }>(c)
  bremsen(c, 'geraet-code', VIELE)
  const gefunden = finden(c, anfrage)
  if (gefunden?.stand !== 'offen') return c.json(stand(c, anfrage))
  if (gefunden.versuche < 1) {
    throw new Abweisung(429, t('abw.versuche', 'Zu viele Versuche. Bitte beginne nochmals.'), 'versuche')
  }
  const stimmt = ratenZaehlen(c, 'versuch', gefunden.ziel)
  if (!gefunden.mitglied || text(code) !== gefunden.code) {
    gefunden.versuche--
    throw new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))
  }
  stimmt()
  gefunden.stand = 'angemeldet'
  return c.json(stand(c, anfrage))
})

anfragen.get('/me/geraet-anfragen', (c) =>
  c.json<{ anfragen: NeuesGeraet[] }>({
    anfragen: offene(c.get('zustand'), c.get('ich')).map(({ id, geraet, code }) => ({ id, geraet, code })),
  }),
)

anfragen.post('/me/geraet-anfragen/:id', async (c) => {
  const { ja } = await koerper<{ ja: boolean }>(c)
  const id = c.req.param('id')
  const anfrage = Object.values(c.get('zustand').geraete.anfragen).find(
    (eine) => eine.id === id && eine.mitglied === c.get('ich').id,
  )
  if (!anfrage) throw new Abweisung(404, t('gaf.vorbei', 'Diese Anfrage ist abgelaufen.'))
  const wahl = wahr(ja) ? 'angemeldet' : 'abgelehnt'
  if (anfrage.stand !== 'offen' && anfrage.stand !== wahl) {
    throw new Abweisung(
      409,
      anfrage.stand === 'angemeldet'
        ? t(
            'gaf.schon_ja',
            'Auf einem anderen Gerät hat schon jemand «Ja» getippt: Das neue Gerät ist angemeldet. Warst du das nicht, melde es im Konto unter «Geräte» ab.',
          )
        : t('gaf.schon', 'Diese Anfrage ist schon beantwortet.'),
    )
  }
  anfrage.stand = wahl
  return c.json({ ok: true })
})

const offene = ({ geraete }: Zustand, { id }: Mitglied): Geraetanfrage[] =>
  Object.values(geraete.anfragen).filter(
    ({ mitglied, stand, bis }) => mitglied === id && stand === 'offen' && jetzt() < bis,
  )

function finden(c: Ruf, anfrage: unknown): Geraetanfrage | undefined {
  const gefunden = eintrag(c.get('zustand').geraete.anfragen, hash(text(anfrage)))
  return gefunden && jetzt() < gefunden.bis ? gefunden : undefined
}

function stand(c: Ruf, geheim: unknown): GeraetStand {
  const zustand = c.get('zustand')
  const anfrage = finden(c, geheim)
  if (!anfrage) return { stand: 'abgelaufen' }
  const mitglied = eintrag(zustand.mitglieder, anfrage.mitglied)
  if (anfrage.stand !== 'angemeldet' || !mitglied) return { stand: anfrage.stand }
  // The device asks by code and by itself at once, and may miss an answer: each brings the same session. Only the
  // device knows what its token is made of.
  const token = hash(`sitzung ${geheim}`)
  // Ended meanwhile, it doesn't begin anew.
  if (anfrage.geoeffnet && !gilt(zustand, hash(token))) return { stand: 'abgelaufen' }
  anfrage.geoeffnet = true
  return { stand: 'angemeldet', ...anmelden(zustand, mitglied, anfrage.geraet, token) }
}
