import { BILD_MELDEGRUENDE } from '../../src/shell/fragen/meldegruende'
import { Abweisung } from '../Abweisung'
import { eventchatAngleichen } from '../experiences/eventchat'
import { finden } from '../finden'
import { beenden } from '../friends/freundschaft'
import { personVergessen } from '../mitteilungen/personVergessen'
import { gezeigteFotos } from '../profile/hauptfoto'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { zuZweit } from './chat'
import { letzteBelege } from './meldungen/belegVon'
import { melden } from './meldungen/melden'
import { erlebnisVon } from './themenchat'
import { verbergen, verborgen } from './wer'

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

/**
 * From then on neither sees the other: chats and requests between them are gone on both sides, and in larger company
 * what each has written is gone for the other.
 */
export function blockieren(c: Ruf, user: unknown): void {
  const zustand = c.get('zustand')
  const { blockiert } = zustand.chats
  const wer = c.get('ich').id
  const wen = jemand(c, user)
  blockiert[wer] = { [wen]: jetzt(), ...blockiert[wer] }
  beenden(zustand, wer, wen)
  personVergessen(zustand, wer, wen)
  personVergessen(zustand, wen, wer)
  for (const chat of Object.values(zustand.chats.chats)) {
    if (zuZweit(chat) || !chat.leute.includes(wer) || !chat.leute.includes(wen)) continue
    for (const [von, vor] of [
      [wer, wen],
      [wen, wer],
    ] as const) {
      if (verborgen(zustand, chat, von, vor)) verbergen(chat, von, vor)
    }
    // From the host's event the guest is gone with it.
    const erlebnis = chat.art === 'event' && zustand.experiences.erlebnisse[erlebnisVon(chat)]
    if (erlebnis) eventchatAngleichen(zustand, erlebnisVon(chat), erlebnis)
  }
}

/** Another member, by an id from outside. */
function jemand(c: Ruf, id: unknown): string {
  const mitglied = finden(c.get('zustand').mitglieder, id)
  if (mitglied.id === c.get('ich').id)
    throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  return mitglied.id
}
