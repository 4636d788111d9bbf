import type { GesteBild } from '../../../src/profile/typen'
import { t } from '../../texte'

interface Geste {
  text: () => string
  bild: GesteBild
}

/** Small, and possible with one hand: the other holds the phone. */
export const GESTEN: Readonly<Record<string, Geste>> = {
  daumen: {
    text: () => t('geste.daumen', 'Daumen hoch neben dem Gesicht'),
    bild: { gesicht: '🙂', hand: '👍', wo: 'seite' },
  },
  finger: {
    text: () => t('geste.finger', 'Zwei Finger neben dem Gesicht'),
    bild: { gesicht: '😀', hand: '✌️', wo: 'seite' },
  },
  ohr: {
    text: () => t('geste.ohr', 'Hand hinters Ohr'),
    bild: { gesicht: '🙂', hand: '👋', wo: 'ohr' },
  },
  kopf: {
    text: () => t('geste.kopf', 'Flache Hand auf den Kopf'),
    bild: { gesicht: '🙂', hand: '✋', wo: 'oben' },
  },
  kinn: {
    text: () => t('geste.kinn', 'Faust ans Kinn'),
    bild: { gesicht: '🙂', hand: '✊', wo: 'kinn' },
  },
  zwinkern: {
    text: () => t('geste.zwinkern', 'Ein Auge zu'),
    bild: { gesicht: '😉', wo: 'seite' },
  },
}
