import type { ErlebnisMeldung, PartnerAngebote } from '../../src/rooms/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { text, wahr } from '../lesen'
import { funktionAn } from '../shell/funktionenAn'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { angekreuzte } from './angekreuzt'
import { themaVon } from './themen'
import type { Raumwahl } from './typen'
import { wahlAendern, wahlVon } from './wahl'

/** What a member's rooms show of them to everybody, and what they bring them. */
export const meldungen = modul()

/** Of the words under which a member agrees to hear of offers. */
const FASSUNG = 'v1'

meldungen.put('/me/interessen-zeigen', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  const wahl = meine(c)
  wahl.interessen = wahr(an)
  return c.json({ interessen_zeigen: wahl.interessen })
})

meldungen.get('/me/partner-angebote', (c) => c.json(angebote(c)))

meldungen.put('/me/partner-angebote', async (c) => {
  const { an, version } = await koerper<{ an: boolean; version: string }>(c)
  const wahl = meine(c)
  if (!wahr(an)) delete wahl.angebote
  else if (version === FASSUNG) wahl.angebote = { version, seit: jetzt() }
  else
    throw new Abweisung(400, t('abw.einwilligung_fassung', 'Diese Fassung der Einwilligung gibt es nicht.'))
  return c.json(angebote(c))
})

meldungen.put('/me/partner-angebote/raum', async (c) => {
  await jeRaum(c, 'ohneAngebote')
  return c.json(angebote(c))
})

meldungen.get('/me/erlebnis-meldung', (c) => c.json(erlebnisse(c)))

meldungen.put('/me/erlebnis-meldung/raum', async (c) => {
  await jeRaum(c, 'ohneMeldung')
  return c.json(erlebnisse(c))
})

function meine(c: Ruf): Raumwahl {
  bremsen(c, 'raumwahl', 300)
  return wahlAendern(c.get('zustand'), c.get('ich').id)
}

type Ohne = 'ohneAngebote' | 'ohneMeldung'

async function jeRaum(c: Ruf, was: Ohne): Promise<void> {
  const { raum: welcher, an } = await koerper<{ raum: string; an: boolean }>(c)
  const raum = text(welcher)
  if (eintrag(jeder(c, was), raum) === undefined) {
    throw new Abweisung(404, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
  }
  const wahl = meine(c)
  const andere = wahl[was].filter((einer) => einer !== raum)
  wahl[was] = wahr(an) ? andere : [...andere, raum]
}

/** The member's rooms, each with its switch. Nobody advertises or invites publicly in a protected one. */
function jeder(c: Ruf, was: Ohne): Record<string, boolean> {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const ohne = wahlVon(zustand, ich)[was]
  return Object.fromEntries(
    angekreuzte(zustand, ich)
      .filter((raum) => !themaVon(raum)?.schutz)
      .map((raum) => [raum, !ohne.includes(raum)]),
  )
}

const angebote = (c: Ruf): PartnerAngebote => ({
  offen: funktionAn('partner', c.get('ich')),
  an: wahlVon(c.get('zustand'), c.get('ich').id).angebote !== undefined,
  version: FASSUNG,
  raeume: jeder(c, 'ohneAngebote'),
})

const erlebnisse = (c: Ruf): ErlebnisMeldung => ({
  an: funktionAn('erlebnisse', c.get('ich')),
  raeume: jeder(c, 'ohneMeldung'),
})
