import type {
  Anfragenergebnis,
  Freundschaften,
  Freundschaftsperson,
  Freundschaftsstand,
  Vorschlaege,
} from '../../src/friends/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { darfNoch, TAG } from '../bremsen'
import { annehmen as chatOeffnen } from '../chats/anfragen/anfrage'
import { blockiert } from '../chats/chat'
import { blockieren } from '../chats/schutz'
import { endetMitFreundschaft } from '../chats/trennung/ruhen'
import { text, wahr } from '../lesen'
import { serieMit } from '../media/snaps/serien'
import { darfSnap } from '../media/snaps/ziel'
import { meinProfil } from '../profile/meinProfil'
import { kamUeberEinander } from '../promoter/kamUeber'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import {
  anfragenAn,
  annehmen,
  beenden,
  bitten,
  engeFreunde,
  engeFreundeSetzen,
  freundeSeit,
  freundeVon,
  gefragteVon,
  status,
} from './freundschaft'
import { darfBitten } from './gefunden'
import { gemeinsameZahl } from './gemeinsames'
import { bekannter, gemeinter, personFuer, personWeg, zeigtSichNicht } from './person'
import { vorschlaege } from './vorschlaege'
import { geht } from './zeigen'
import { vorbei } from './zueinander'

const ANFRAGEN_JE_TAG = 50

/** The version of the consent to have the phone book compared. */
const KONTAKTE_VERSION = 'v1'

/** Who is a friend, who would like to be, and who may be. */
export const freundschaften = modul()

freundschaften.get('/me/freundschaften', (c) => c.json<Freundschaften>(stand(c)))

freundschaften.get('/me/freundschaften/vorschlaege', (c) =>
  c.json<Vorschlaege>({ vorschlaege: vorschlaege(c.get('zustand'), c.get('ich').id) }),
)

freundschaften.post('/me/freundschaften/vorschlaege/:id/ausblenden', (c) => {
  const { friends } = c.get('zustand')
  const { id } = c.get('ich')
  friends.ausgeblendet[id] = { ...friends.ausgeblendet[id], [gemeinter(c, c.req.param('id')).id]: true }
  return c.json({ ok: true })
})

freundschaften.put('/me/freundschaften/findbar', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  c.get('ich').findbar = wahr(an)
  return c.json<Partial<Freundschaften>>({ findbar: wahr(an) })
})

freundschaften.post('/me/freundschaften/anfrage', async (c) => {
  const { user_id } = await koerper<{ user_id: string }>(c)
  const wer = gemeinter(c, user_id).id
  if (neue(c, wer) && !erreichbar(c, wer)) throw personWeg()
  if (neue(c, wer) && !nochHeute(c)) {
    throw new Abweisung(
      429,
      t('abw.freunde_tag', 'Mehr als {max} Anfragen am Tag gehen nicht. Morgen geht es weiter.', {
        max: ANFRAGEN_JE_TAG,
      }),
    )
  }
  return c.json({ status: bitten(c.get('zustand'), c.get('ich'), wer) })
})

freundschaften.post('/me/freundschaften/anfragen-alle', async (c) => {
  const { user_ids } = await koerper<{ user_ids: string[] }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const ergebnis: Anfragenergebnis['ergebnis'] = {}
  let angefragt = 0
  for (const id of new Set(Array.isArray(user_ids) ? user_ids.slice(0, 500).map(text) : [])) {
    if (!eintrag(zustand.mitglieder, id) || id === ich.id || blockiert(zustand, ich.id, id)) {
      ergebnis[id] = 'nicht_gefunden'
      continue
    }
    const neu = neue(c, id)
    if (neu && !erreichbar(c, id)) {
      ergebnis[id] = 'nicht_gefunden'
      continue
    }
    if (neu && !nochHeute(c)) {
      ergebnis[id] = 'begrenzt'
      continue
    }
    ergebnis[id] = bitten(zustand, ich, id)
    if (neu) angefragt++
  }
  const begrenzt = Object.values(ergebnis).includes('begrenzt')
  return c.json<Anfragenergebnis>({ ergebnis, angefragt, begrenzt, max_pro_tag: ANFRAGEN_JE_TAG })
})

freundschaften.get('/me/freundschaften/:id', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { id, benutzername, findbar_benutzername } = gemeinter(c, c.req.param('id'))
  if (zeigtSichNicht(zustand, ich, id)) throw personWeg()
  return c.json<Freundschaftsperson>({
    ...bekannter(zustand, ich, id),
    at_name: findbar_benutzername === false || vorbei(zustand, ich, id) ? undefined : benutzername,
    status: status(zustand, ich, id),
    seit: freundeSeit(zustand, ich, id),
    gemeinsame_freunde: gemeinsameZahl(zustand, ich, id),
    darf_snap: darfSnap(zustand, c.get('ich'), id),
  })
})

freundschaften.get('/me/freundschaften/:id/stand', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('id'))
  return c.json<Freundschaftsstand>({
    status: status(zustand, ich, id),
    chat_endet: endetMitFreundschaft(zustand, ich, id),
  })
})

freundschaften.post('/me/freundschaften/:id/annehmen', (c) => {
  const { id } = gemeinter(c, c.req.param('id'))
  const neu = annehmen(c.get('zustand'), c.get('ich'), id)
  if (neu !== 'freunde') throw new Abweisung(404, t('abw.anfrage_weg', 'Diese Anfrage gibt es nicht mehr.'))
  return c.json({ status: neu })
})

freundschaften.post('/me/freundschaften/:id/ablehnen', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('id'))
  if (status(zustand, ich, id) === 'an_mich') beenden(zustand, ich, id)
  return c.json({ status: status(zustand, ich, id) })
})

/** Ends the friendship, or takes the member's own request back. */
freundschaften.delete('/me/freundschaften/:id', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('id'))
  if (status(zustand, ich, id) !== 'an_mich') beenden(zustand, ich, id)
  return c.json({ status: status(zustand, ich, id) })
})

freundschaften.post('/me/freundschaften/:id/blockieren', (c) => {
  blockieren(c, c.req.param('id'))
  return c.json({ ok: true })
})

/** Friends may write to each other at once, whoever came by a friend's link and that friend, and all to the team. */
freundschaften.post('/me/freundschaften/:id/chat', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const wer = gemeinter(c, c.req.param('id'))
  if (status(zustand, ich.id, wer.id) !== 'freunde' && !kamUeberEinander(ich, wer) && !wer.teamrolle) {
    throw new Abweisung(404, t('abw.nicht_verbunden', 'Ihr seid noch nicht verbunden.'))
  }
  return c.json({ match_id: chatOeffnen(zustand, { von: ich.id, an: wer.id }).id })
})

freundschaften.put('/me/stories/enge-freunde', async (c) => {
  const { user_ids } = await koerper<{ user_ids: string[] }>(c)
  if (!Array.isArray(user_ids)) {
    throw new Abweisung(400, t('abw.liste', 'Diese Liste können wir so nicht lesen.'))
  }
  engeFreundeSetzen(c.get('zustand'), c.get('ich').id, user_ids)
  return c.json({ user_ids: engeFreunde(c.get('zustand'), c.get('ich').id) })
})

/** A request that would go out, and not answer one. */
const neue = (c: Ruf, wer: string): boolean => status(c.get('zustand'), c.get('ich').id, wer) === 'keins'

const erreichbar = (c: Ruf, wer: string): boolean =>
  !geht(c.get('zustand'), wer) && darfBitten(c.get('zustand'), c.get('ich').id, wer)

const nochHeute = (c: Ruf): boolean => darfNoch(c, 'freundesanfrage', ANFRAGEN_JE_TAG, TAG)

function stand(c: Ruf): Freundschaften {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const enge = engeFreunde(zustand, ich.id)
  return {
    freunde: freundeVon(zustand, ich.id)
      .map((id) => ({
        ...bekannter(zustand, ich.id, id),
        eng: enge.includes(id),
        darf_snap: darfSnap(zustand, ich, id),
        serie: serieMit(zustand, ich.id, id),
      }))
      .sort((a, b) => a.name.localeCompare(b.name, ich.konto.language)),
    anfragen: anfragenAn(zustand, ich.id).map((id) => bekannter(zustand, ich.id, id)),
    gesendet: gefragteVon(zustand, ich.id).map((id) => personFuer(zustand, ich.id, id)),
    findbar: ich.findbar === true,
    telefon_bestaetigt: ich.konto.telefon_bestaetigt,
    kontakte_einwilligung: meinProfil(zustand, ich.id).einwilligungen.kontakte !== undefined,
    kontakte_version: KONTAKTE_VERSION,
  }
}
