import type { BenutzernameStand } from '../../../src/profile/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { text, wahr } from '../../lesen'
import { nameLesen } from '../../mitglieder/name'
import { freundeslink } from '../../promoter/freundeslink'
import { qrAdresse } from '../../qrBild'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { freierName, nameBehalten, vergeben } from './freierName'

const WARTEN_MS = 30 * TAG

/** The name by which friends find the member, and by what else they do. */
export const benutzername = modul()

benutzername.get('/me/benutzername', (c) => {
  const ich = c.get('ich')
  // Demo members begin without one.
  ich.benutzername ??= freierName(c.get('zustand'), ich.konto.display_name)
  const jetziger = stand(c)
  if (c.req.query('qr') !== '1') return c.json(jetziger)
  return c.json({ ...jetziger, qr: qrAdresse(jetziger.link) })
})

benutzername.put('/me/benutzername', async (c) => {
  // Each try tells whether somebody has that name.
  bremsen(c, 'benutzername', 30)
  const neu = text((await koerper<{ benutzername: string }>(c)).benutzername)
    .trim()
    .replace(/^@/, '')
    .toLowerCase()
  const ich = c.get('ich')
  if (neu === ich.benutzername) return c.json(stand(c))
  const regel = t('abw.at_name', 'Ein @Name hat 3 bis 24 Zeichen: a–z, 0–9, Punkt und Unterstrich.')
  if (!/^[a-z0-9._]{3,24}$/.test(neu)) throw new Abweisung(400, regel)
  nameLesen(neu, regel)
  if (aenderbarAb(c))
    throw new Abweisung(403, t('abw.at_zu_frueh', 'Deinen @Namen kannst du nur alle 30 Tage ändern.'))
  if (vergeben(c.get('zustand'), neu, ich.id)) {
    throw new Abweisung(409, t('abw.at_vergeben', '@{name} ist schon vergeben.', { name: neu }))
  }
  nameBehalten(c.get('zustand'), ich.id)
  Object.assign(ich, { benutzername: neu, benutzername_seit: jetzt() })
  return c.json(stand(c))
})

benutzername.put('/me/benutzername/auffindbar', async (c) => {
  const { benutzername, name, email } = await koerper<{
    benutzername: boolean
    name: boolean
    email: boolean
  }>(c)
  const ich = c.get('ich')
  if (benutzername !== undefined) ich.findbar_benutzername = wahr(benutzername)
  if (name !== undefined) ich.findbar_name = wahr(name)
  if (email !== undefined) ich.findbar_email = wahr(email)
  return c.json(stand(c))
})

function stand(c: Ruf): BenutzernameStand {
  const { konto, benutzername = '', ...ich } = c.get('ich')
  return {
    benutzername,
    // Without the @name, which may change, or be hidden from searches: whoever gets the code shall find the member.
    link: freundeslink(c),
    aenderbar_ab: aenderbarAb(c),
    vorgeschlagen: ich.benutzername_seit === undefined,
    findbar_benutzername: ich.findbar_benutzername !== false,
    findbar_name: ich.findbar_name !== false,
    findbar_email: konto.email ? ich.findbar_email === true : undefined,
  }
}

function aenderbarAb(c: Ruf): string | undefined {
  const { benutzername_seit } = c.get('ich')
  const ab = benutzername_seit === undefined ? 0 : benutzername_seit + WARTEN_MS
  return ab > jetzt() ? serverZeit(ab) : undefined
}
