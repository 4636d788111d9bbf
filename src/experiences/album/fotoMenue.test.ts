import { fotoMenue } from './fotoMenue'
import type { Album, Albumfoto } from './typen'

const ALBUM = { kreis_moeglich: true, widerspruch_stunden: 48, ich_gastgeber: false } as Album
const FOTO = { status: 'approved' } as Albumfoto

test.each<[string, Partial<Albumfoto>, Partial<Album>, string]>([
  ['one’s own', { von_mir: true }, {}, 'ansehen raum loeschen zu'],
  ['one’s own that the room sees', { von_mir: true, oeffentlich: true }, {}, 'ansehen zurueck loeschen zu'],
  ['one’s own of a protected topic', { von_mir: true }, { kreis_moeglich: false }, 'ansehen loeschen zu'],
  ['one’s own sensitive', { von_mir: true, heikel: true, aufdecken: true }, {}, 'ansehen loeschen zu'],
  ['another’s', {}, {}, 'ansehen nicht-zeigen melden zu'],
  ['another’s, to its host', {}, { ich_gastgeber: true }, 'ansehen nicht-zeigen melden entfernen zu'],
  ['another’s that stays blurred', { unscharf: true, heikel: true }, {}, 'nicht-zeigen melden zu'],
])('what can be done with %s photo', (_, foto, album, wahlen) => {
  const { knoepfe } = fotoMenue({ ...FOTO, ...foto }, { ...ALBUM, ...album })
  expect(knoepfe.map(({ wahl }) => wahl).join(' ')).toBe(wahlen)
})
