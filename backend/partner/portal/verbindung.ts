import { randomBytes } from 'node:crypto'
import type { PartnerAnmeldung, PartnerVerbindung } from '../../../src/promoter/betrieb/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen, MINUTE, VIELE } from '../../bremsen'
import { hash } from '../../kennung'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { anmeldungZu, koerper, modul, type Ruf } from '../../umgebung'
import { eigeneWebsite } from '../../website/website'
import { imPortalAnmelden } from './sitzung'
import { betriebeVon, zugangPruefen } from './zugang'

const GILT_MS = 2 * MINUTE

/** From a member's account to their business and back, without signing in again. */
export const verbindung = modul()

function stand(c: Ruf): PartnerVerbindung {
  const zustand = c.get('zustand')
  const email = zustand.partnerportal.verbindungen[c.get('ich').id]?.email ?? ''
  const betriebe = betriebeVon(zustand, email).map(([id, { name, ort }]) => ({ id, name, ort }))
  return { verbunden: email !== '', email, betriebe }
}

verbindung.get('/me/partner-verbindung', (c) => c.json(stand(c)))

verbindung.post('/me/partner-verbindung', async (c) => {
  const { email, passwort } = await koerper<PartnerAnmeldung>(c)
  const adresse = await zugangPruefen(c, email, passwort)
  c.get('zustand').partnerportal.verbindungen[c.get('ich').id] = { email: adresse }
  return c.json(stand(c))
})

verbindung.delete('/me/partner-verbindung', (c) => {
  delete c.get('zustand').partnerportal.verbindungen[c.get('ich').id]
  return c.json(stand(c))
})

verbindung.post('/me/partner-verbindung/einmal-link', (c) => {
  const { einmalLinks, verbindungen } = c.get('zustand').partnerportal
  const mitglied = c.get('ich').id
  if (!verbindungen[mitglied]) {
    throw new Abweisung(409, t('abw.kein_betrieb', 'Dein Konto ist mit keinem Betrieb mehr verbunden.'))
  }
  bremsen(c, 'einmal-link', VIELE)
  const code = randomBytes(24).toString('base64url')
  einmalLinks[hash(code)] = { mitglied, anmeldung: anmeldungZu(c), bis: jetzt() + GILT_MS }
  c.header('Cache-Control', 'no-store')
  return c.json({ url: `${eigeneWebsite(c)}/betriebsportal/einmal/${code}` })
})

verbindung.get('/betriebsportal/einmal/:code', (c) => {
  const { mitglieder, partnerportal } = c.get('zustand')
  const { einmalLinks, verbindungen } = partnerportal
  const id = hash(c.req.param('code'))
  const { mitglied = '', anmeldung = '', bis = 0 } = eintrag(einmalLinks, id) ?? {}
  delete einmalLinks[id]
  const email = eintrag(verbindungen, mitglied)?.email
  if (email && bis > jetzt()) {
    inSprache(mitglieder[mitglied]?.konto.language, () => imPortalAnmelden(c, email, { mitglied, anmeldung }))
  }
  return c.redirect('/betriebsportal')
})
