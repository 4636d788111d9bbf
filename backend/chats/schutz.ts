import { BILD_MELDEGRUENDE } from '../../src/shell/fragen/meldegruende'
import { Abweisung } from '../Abweisung'
import { finden } from '../finden'
import { gezeigteFotos } from '../profile/hauptfoto'
import { t } from '../texte'
import { getrennt } from '../trennung'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { letzteBelege } from './meldungen/belegVon'
import { melden } from './meldungen/melden'

/** What members do against somebody who troubles them. */
export const schutz = modul()

schutz.post('/me/blockieren/:user', (c) => {
  blockieren(c, c.req.param('user'))
  return c.json({ ok: true })
})

schutz.post('/me/melden', async (c) => {
  const { user_id, grund, text, foto_id } =
    await koerper<Record<'user_id' | 'grund' | 'text' | 'foto_id', string>>(c)
  const wer = jemand(c, user_id)
  const zustand = c.get('zustand')
  const foto = gezeigteFotos(zustand, wer).find((eines) => eines === foto_id)
  if (foto) {
    const beleg = { at: jetzt(), worte: '', datei: foto, typ: 'image/jpeg' }
    melden(c, wer, grund, `Foto ${foto}`, { gruende: BILD_MELDEGRUENDE, belege: [beleg] })
  } else melden(c, wer, grund, text, { belege: letzteBelege(zustand, wer, c.get('ich').id) })
  return c.json({ ok: true })
})

/** From then on neither sees the other. */
export function blockieren(c: Ruf, user: unknown): void {
  const zustand = c.get('zustand')
  const { blockiert } = zustand.chats
  const wer = c.get('ich').id
  const wen = jemand(c, user)
  blockiert[wer] = { [wen]: jetzt(), ...blockiert[wer] }
  getrennt(zustand, 'block', { wer, mit: wen })
}

/** Another member, by an id from outside. */
function jemand(c: Ruf, id: unknown): string {
  const mitglied = finden(c.get('zustand').mitglieder, id)
  if (mitglied.id === c.get('ich').id)
    throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  return mitglied.id
}
