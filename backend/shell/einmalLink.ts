import { randomBytes } from 'node:crypto'
import { eigenerPfad } from '../../src/shell/wege/eigenerPfad'
import { Abweisung } from '../Abweisung'
import { anmelden, beenden, gilt } from '../auth/sitzungen'
import { webMitglied, webSitzung, webToken } from '../auth/webanmeldung'
import { bremsen, VIELE } from '../bremsen'
import { hash } from '../kennung'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { anmeldungZu, koerper, mitgliedZu, modul } from '../umgebung'
import { eigeneWebsite } from '../website/website'

const GUELTIG_MS = 2 * 60_000

/** Opens a page of the website signed in, once. */
export const einmalLink = modul()

einmalLink.post('/auth/einmal-link', async (c) => {
  const { ziel } = await koerper<{ ziel: string }>(c)
  const ich = mitgliedZu(c)
  if (!ich) throw new Abweisung(403, t('abw.anmelden', 'Bitte melde dich neu an.'))
  // Else the link would hand the sign-in's trust on to any site.
  if (!eigenerPfad(ziel)) throw new Abweisung(400, t('abw.ziel', 'Dorthin führt kein Link.'))
  bremsen(c, 'einmal-link', VIELE)
  const code = randomBytes(24).toString('base64url')
  c.get('zustand').shell.einmalLinks[hash(code)] = {
    mitglied: ich.id,
    anmeldung: anmeldungZu(c),
    ziel,
    bis: jetzt() + GUELTIG_MS,
  }
  return c.json({ url: `${eigeneWebsite(c)}/einmal/${code}` })
})

einmalLink.get('/einmal/:code', (c) => {
  const zustand = c.get('zustand')
  const { einmalLinks } = zustand.shell
  const id = hash(c.req.param('code'))
  const { mitglied = '', anmeldung = '', ziel = '/', bis = 0 } = einmalLinks[id] ?? {}
  delete einmalLinks[id]
  // A device that has been ended since must not come back by it.
  const ich = bis > jetzt() && gilt(zustand, anmeldung) ? zustand.mitglieder[mitglied] : undefined
  // Else each visit would stand in the list of devices.
  if (ich && webMitglied(c)?.id !== ich.id) {
    beenden(zustand, webSitzung(c))
    const { token } = anmelden(zustand, ich, { aus: anmeldung, durch: anmeldung }, 'Website')
    webToken(c, token)
  }
  return c.redirect(ziel)
})
