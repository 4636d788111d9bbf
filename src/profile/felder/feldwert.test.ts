/*
 * Checks which fields a member sees and what a new value does to the profile. Most cases send the
 * change from nutzlast through geaendert, so they test both together: what is sent, and how it is
 * merged into the record.
 */
import { geaendert } from '../geaendert'
import type { ProfilDaten } from '../typen'
import { FELDER } from './felder'
import { type Feldwert, nutzlast, sichtbareFelder } from './feldwert'

const profil: ProfilDaten = {
  interests: ['velo', 'kochen', 'lesen'],
  top_interests: ['lesen', 'velo'],
  seeking: ['frauen'],
  tiefer: { tempo: { w: 'langsam', t: 'Eile mit Weile', s: 'profil' }, wert: { w: 'humor' } },
}

/**
 * Returns the whole profile after the change, always starting from the same sample. An unknown key
 * gives an empty profile.
 */
function nach(key: string, wert: Feldwert): ProfilDaten {
  const feld = FELDER.find((eines) => eines.key === key)
  return feld ? geaendert(profil, nutzlast(feld, wert, profil)) : {}
}

test('fields on love are for those who look for it', () => {
  // Six of the 24 fields carry the dating mark.
  expect([sichtbareFelder(), sichtbareFelder({ dating_raum: true })].map(({ length }) => length)).toEqual([
    18, 24,
  ])
})

test('a dropped interest is no longer among the most important; the others keep their order', () => {
  expect(nach('interests', ['velo', 'lesen', 'kino']).top_interests).toEqual(['lesen', 'velo'])
  expect(nach('interests', ['kino', 'lesen']).top_interests).toEqual(['lesen'])
})

test('of up to three interests nobody is asked for the most important ones', () => {
  const interessen = FELDER.find(({ key }) => key === 'interests')
  // Starts from an empty profile, so no earlier ranking takes part: two interests are all taken
  // over, four leave the ranking open.
  const wichtigste = (...gewaehlt: string[]) => interessen && nutzlast(interessen, gewaehlt, {}).top_interests
  expect(wichtigste('velo', 'kino')).toEqual(['velo', 'kino'])
  expect(wichtigste('velo', 'kino', 'lesen', 'kochen')).toEqual([])
})

test('a deeper answer changes alone, keeps its words, and goes with its last option', () => {
  // The change carries only the new w; the other parts of the answer survive through the merge.
  expect(nach('tiefer.tempo', 'schnell').tiefer).toEqual({
    tempo: { w: 'schnell', t: 'Eile mit Weile', s: 'profil' },
    wert: { w: 'humor' },
  })
  expect(nach('tiefer.zuneigung', []).tiefer).toEqual(profil.tiefer)
  expect(nach('tiefer.tempo', '').tiefer).toEqual({ wert: { w: 'humor' } })
})

test('no group and every group both mean that the member has made no choice', () => {
  // nutzlast passes the list on as it is; it becomes null in geaendert.
  expect(nach('seeking', []).seeking).toBeNull()
  expect(nach('seeking', ['divers', 'maenner', 'frauen']).seeking).toBeNull()
  expect(nach('seeking', ['divers']).seeking).toEqual(['divers'])
})

test('a cleared single choice is stored as none', () => {
  expect(nach('region', '').region).toBeNull()
})
