import type { GeraetAnfrage, GeraetStand, GeraetWartet, NeuesGeraet } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, VIELE } from '../../bremsen'
import { hash } from '../../kennung'
import { text, wahr } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { anmeldungZu, koerper, modul, type Ruf } from '../../umgebung'
import { adresseLesen, mitEmail } from '../adresse'
import { mitNummer } from '../nummer/mitNummer'
import { nummerLesen } from '../nummer/nummer'
import { ratenZaehlen } from '../raten/raten'
import { anmelden, aussperren, gilt } from '../sitzungen'
import { meine } from './angemeldete'
import { ablehnen, benannte, eigene, GUELTIG_S, mehrdeutig, offene, stellen } from './offene'

/** More questions at once tell a member nothing new. */
const GEMELDET = 3

/** A device is let in by one that is signed in. */
export const anfragen = modul()

anfragen.post('/auth/geraet-anfrage', async (c) => {
  const zustand = c.get('zustand')
  const { nummer, land, email, device_label, vorige } = await koerper<GeraetAnfrage>(c)
  const ziel = email === undefined ? nummerLesen(nummer, land) : adresseLesen(email)
  // Whether there is such an account is nobody else's business: the answer is the same.
  const mitglied = email === undefined ? mitNummer(zustand, ziel) : mitEmail(zustand, ziel)
  bremsen(c, 'geraet-anfrage', VIELE)
  ratenZaehlen(c, 'anfrage', ziel)
  const geraet = text(device_label).slice(0, 60)
  const anfrage = stellen(zustand, mitglied, { ziel, geraet }, vorige)
  if (mitglied && offene(zustand, mitglied).length <= GEMELDET) {
    mitteilen(zustand, mitglied.id, { art: 'anmeldung' }, () =>
      t('gaf.push', 'Neue Anmeldung — bist du das? Öffne VELUN und tippe «Ja» oder «Nein».'),
    )
  }
  return c.json<GeraetWartet>({ anfrage, gueltig_s: GUELTIG_S })
})

/** The person has thought better of it. */
anfragen.post('/auth/geraet-anfrage/zurueck', async (c) => {
  const anfrage = eigene(c.get('zustand'), (await koerper<{ anfrage: string }>(c)).anfrage)
  if (anfrage?.stand === 'offen') anfrage.stand = 'abgelaufen'
  return c.json({ ok: true })
})

anfragen.post('/auth/geraet-anfrage/stand', async (c) => {
  const { anfrage } = await koerper<{ anfrage: string }>(c)
  return c.json(stand(c, anfrage))
})

anfragen.post('/auth/geraet-anfrage/code', async (c) => {
  const zustand = c.get('zustand')
  const { anfrage, code } = await koerper<{ anfrage: string; code: string }>(c)
  bremsen(c, 'geraet-code', VIELE)
  const gefunden = eigene(zustand, anfrage)
  if (gefunden?.stand !== 'offen') return c.json(stand(c, anfrage))
  if (gefunden.versuche < 1) {
    throw new Abweisung(429, t('abw.versuche', 'Zu viele Versuche. Bitte beginne nochmals.'), 'versuche')
  }
  const stimmt = ratenZaehlen(c, 'versuch', gefunden.ziel)
  const mitglied = eintrag(zustand.mitglieder, gefunden.mitglied)
  if (!mitglied || text(code) !== gefunden.code) {
    gefunden.versuche--
    throw new Abweisung(400, t('abw.code_falsch', 'Dieser Code stimmt nicht.'))
  }
  stimmt()
  // This was the one that was meant.
  for (const eine of offene(zustand, mitglied)) eine.stand = 'abgelehnt'
  gefunden.stand = 'angemeldet'
  return c.json(stand(c, anfrage))
})

anfragen.get('/me/geraet-anfragen', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const nur_code = mehrdeutig(zustand, ich)
  return c.json<{ anfragen: NeuesGeraet[] }>({
    anfragen: offene(zustand, ich).map(({ ids: [id = ''], geraet, code }) => ({
      id,
      geraet,
      code,
      nur_code,
    })),
  })
})

anfragen.post('/me/geraet-anfragen/:id', async (c) => {
  const { ja } = await koerper<{ ja: boolean }>(c)
  const id = c.req.param('id')
  if (!wahr(ja) && zuruecknehmen(c, id)) {
    return c.json({ text: t('gaf.wieder_weg', 'Das andere Gerät ist wieder abgemeldet.') })
  }
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const anfrage = benannte(zustand, ich, id)
  if (!anfrage || anfrage.stand === 'abgelaufen') {
    throw new Abweisung(404, t('gaf.vorbei', 'Diese Anfrage ist abgelaufen.'))
  }
  const wahl = wahr(ja) ? 'angemeldet' : 'abgelehnt'
  if (anfrage.stand === wahl) return c.json({ ok: true })
  if (anfrage.stand === 'angemeldet') {
    throw new Abweisung(
      409,
      t(
        'gaf.schon_da',
        'Das neue Gerät ist schon angemeldet. Warst du das nicht, melde es im Konto unter «Geräte» ab.',
      ),
    )
  }
  if (anfrage.stand !== 'offen') {
    throw new Abweisung(409, t('gaf.schon', 'Diese Anfrage ist schon beantwortet.'))
  }
  if (wahr(ja) && mehrdeutig(zustand, ich)) {
    throw new Abweisung(
      409,
      t(
        'gaf.nur_code',
        'Gerade möchten mehrere Geräte in dein Konto. Tipp auf deinem neuen Gerät diesen Code ein, dann kommt nur dieses hinein: {code}',
        { code: anfrage.code },
      ),
    )
  }
  if (wahr(ja)) Object.assign(anfrage, { stand: wahl, durch: anmeldungZu(c) })
  else ablehnen(anfrage)
  return c.json({ ok: true })
})

/**
 * A no takes back a yes, whenever it comes: the device is out again, with all that have come in since without a proof of
 * their own.
 */
function zuruecknehmen(c: Ruf, id: string): boolean {
  const zustand = c.get('zustand')
  const alle = meine(c)
  const eingelassen = alle.find(([, { anfragen }]) => anfragen?.includes(id))
  const anfrage = benannte(zustand, c.get('ich'), id)
  const geradeErst = anfrage?.durch !== undefined && anfrage.stand === 'angemeldet'
  if (geradeErst) ablehnen(anfrage)
  if (!eingelassen) return geradeErst
  for (const [anmeldung, { durch, seit }] of alle) {
    if (durch !== undefined && seit >= eingelassen[1].seit && anmeldung !== anmeldungZu(c)) {
      aussperren(zustand, c.get('ich').id, anmeldung)
    }
  }
  return true
}

function stand(c: Ruf, geheim: unknown): GeraetStand {
  const zustand = c.get('zustand')
  const anfrage = eigene(zustand, geheim)
  if (!anfrage) return { stand: 'abgelaufen' }
  const mitglied = eintrag(zustand.mitglieder, anfrage.mitglied)
  if (anfrage.stand !== 'angemeldet' || !mitglied) return { stand: anfrage.stand }
  // The device asks by code and by itself at once, and may miss an answer: each brings the same session. Only the
  // device knows what its token is made of.
  const token = hash(`sitzung ${geheim}`)
  // Ended meanwhile, it doesn't begin anew.
  if (anfrage.geoeffnet && !gilt(zustand, hash(token))) return { stand: 'abgelaufen' }
  anfrage.geoeffnet = true
  const { ids, durch } = anfrage
  // By a code nobody says which device has shown it.
  const buerge = durch === undefined ? { durch: '' } : { durch, anfragen: ids }
  return { stand: 'angemeldet', ...anmelden(zustand, mitglied, buerge, anfrage.geraet, token) }
}
