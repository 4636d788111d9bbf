/** A piece of music as `klang` plays it: notes are half-tones above the deep A, a chord for each bar of four beats. */
export interface Stueck {
  titel: string
  /** Beats a minute. */
  tempo: number
  akkorde: readonly (readonly number[])[]
  /** What is plucked in each half beat: a note of the bar's chord by its place, or a rest. */
  zupfen: readonly (number | undefined)[]
  /** How much of the sound is the drum, the plucked notes and the long ones. */
  laut: { trommel: number; zupfen: number; flaeche: number }
}

const _ = undefined

/** Our own, for stories. Their names are the same in all languages. */
export const STUECKE: Readonly<Record<string, Stueck>> = {
  'morgen-am-see': {
    titel: 'Morgen am See',
    tempo: 84,
    akkorde: [
      [15, 22, 27, 31],
      [12, 19, 24, 27],
      [8, 15, 20, 24],
      [10, 17, 22, 26],
    ],
    zupfen: [0, _, 2, _, 3, 2, _, 1],
    laut: { trommel: 0, zupfen: 0.35, flaeche: 0.3 },
  },
  gipfelsturm: {
    titel: 'Gipfelsturm',
    tempo: 128,
    akkorde: [
      [12, 19, 24, 28],
      [7, 14, 19, 23],
      [9, 16, 21, 24],
      [5, 12, 17, 21],
    ],
    zupfen: [0, 2, 3, 2, 1, 2, 3, 2],
    laut: { trommel: 0.5, zupfen: 0.28, flaeche: 0.16 },
  },
  'nachtbus-nach-hause': {
    titel: 'Nachtbus nach Hause',
    tempo: 92,
    akkorde: [
      [9, 16, 19, 24],
      [5, 12, 16, 21],
      [12, 16, 19, 23],
      [7, 14, 17, 23],
    ],
    zupfen: [3, _, _, 2, _, 1, _, _],
    laut: { trommel: 0.3, zupfen: 0.3, flaeche: 0.28 },
  },
  sommerregen: {
    titel: 'Sommerregen',
    tempo: 100,
    akkorde: [
      [10, 17, 22, 26],
      [5, 12, 17, 21],
      [7, 14, 19, 22],
      [3, 10, 15, 19],
    ],
    zupfen: [3, 2, 3, 1, 3, 2, 3, 0],
    laut: { trommel: 0.12, zupfen: 0.32, flaeche: 0.2 },
  },
  'tanz-in-der-kueche': {
    titel: 'Tanz in der Küche',
    tempo: 116,
    akkorde: [
      [14, 21, 24, 29],
      [7, 14, 19, 23],
      [12, 19, 23, 28],
      [9, 16, 21, 25],
    ],
    zupfen: [0, _, 3, 3, _, 2, 3, _],
    laut: { trommel: 0.45, zupfen: 0.34, flaeche: 0.12 },
  },
  laternenlicht: {
    titel: 'Laternenlicht',
    tempo: 72,
    akkorde: [
      [12, 19, 23, 28],
      [4, 11, 19, 23],
      [5, 12, 16, 24],
      [7, 14, 19, 23],
    ],
    zupfen: [_, 3, _, 2, _, 3, _, 1],
    laut: { trommel: 0, zupfen: 0.26, flaeche: 0.38 },
  },
}

export const istStueck = (id: unknown): id is string => typeof id === 'string' && Object.hasOwn(STUECKE, id)
