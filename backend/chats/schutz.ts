import { BILD_MELDEGRUENDE, MELDEGRUENDE, type Meldegrund } from '../../src/shell/fragen/meldegruende'
import { Abweisung } from '../Abweisung'
import { bremsen, TAG } from '../bremsen'
import { finden } from '../finden'
import { beenden } from '../friends/freundschaft'
import { neueId } from '../kennung'
import * as lesen from '../lesen'
import { gezeigteFotos } from '../profile/hauptfoto'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { type Anfrage, koerper, modul } from '../umgebung'
import { zuZweit } from './chat'

const TEXT_MAX = 1000
/** So that real ones don't drown. */
const MELDUNGEN_JE_TAG = 30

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
  const foto = gezeigteFotos(c.get('zustand'), wer).find((eines) => eines === foto_id)
  melden(c, wer, grund, foto ? `Foto ${foto}` : text, foto ? BILD_MELDEGRUENDE : undefined)
  return c.json({ ok: true })
})

/**
 * From then on neither sees the other: chats and requests between them are gone on both sides, and in larger company
 * what each has written is gone for the other.
 */
export function blockieren(c: Anfrage, user: unknown): void {
  const zustand = c.get('zustand')
  const { blockiert } = zustand.chats
  const wer = c.get('ich').id
  const wen = jemand(c, user)
  blockiert[wer] = { [wen]: jetzt(), ...blockiert[wer] }
  beenden(zustand, wer, wen)
  for (const chat of Object.values(zustand.chats.chats)) {
    if (zuZweit(chat) || !chat.leute.includes(wer) || !chat.leute.includes(wen)) continue
    for (const { von, entferntVon } of chat.nachrichten) {
      if (von === wer) entferntVon[wen] ??= jetzt()
      if (von === wen) entferntVon[wer] ??= jetzt()
    }
  }
}

/** Puts a report of this member before the people who look at them. */
export function melden(
  c: Anfrage,
  ueber: string,
  grund: unknown,
  text: unknown,
  gruende: readonly Meldegrund[] = MELDEGRUENDE,
): void {
  if (!gruende.includes(grund as Meldegrund))
    throw new Abweisung(400, t('abw.grund', 'Bitte wähle einen Grund.'))
  bremsen(c, 'melden', MELDUNGEN_JE_TAG, TAG)
  c.get('zustand').chats.meldungen[neueId()] = {
    von: c.get('ich').id,
    ueber,
    grund: String(grund),
    text: lesen.text(text).slice(0, TEXT_MAX),
    wann: jetzt(),
  }
}

/** Another member, by an id from outside. */
export function jemand(c: Anfrage, id: unknown): string {
  const mitglied = finden(c.get('zustand').mitglieder, id)
  if (mitglied.id === c.get('ich').id)
    throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  return mitglied.id
}
