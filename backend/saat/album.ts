import { TAG } from '../bremsen'
import { LEER } from '../experiences/leer'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const STUNDE = 3600_000

/** Yesterday evening, with what those who were there have kept of it. */
export function demoAlbum({ experiences, album, mitglieder }: Zustand): void {
  if (!['lea', 'noah', 'mia'].every((wer) => mitglieder[wer])) return
  const start = jetzt() - (jetzt() % TAG) - 6 * STUNDE
  experiences.erlebnisse.sternschnuppen = {
    ...structuredClone(LEER),
    titel: 'Sternschnuppen zählen',
    text: 'Decken, Tee und viel Himmel.',
    raum: 'freundschaft',
    gastgeber: 'mia',
    leute: { lea: { stand: 'dabei', zeigen: true }, noah: { stand: 'dabei', zeigen: true } },
    punkt: [46.93, 7.45],
    treffpunkt: 'Gurten',
    plaetze: 8,
    start,
    ende: start + 3 * STUNDE,
    seit: start - 3 * TAG,
    gesagt: 'wie_wars',
  }
  const bilder = { 'demo-1-1': 'noah', 'demo-2-1': 'mia', 'demo-0-1': 'lea' }
  for (const [ganz, von] of Object.entries(bilder)) {
    const foto = { erlebnis: 'sternschnuppen', von, at: start + STUNDE, dateien: { ganz }, verborgen: {} }
    album.fotos[`album-${ganz}`] = { ...foto, stand: 'approved' }
  }
}
