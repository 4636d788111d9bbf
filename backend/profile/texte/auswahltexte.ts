import type { Sprache } from '../../../src/texts/sprachen'
import type { BERUFSFELDER, BILDUNG, HAUSTIERE, RELIGION } from '../listen'
import { de } from './de'
import { en } from './en'
import { es } from './es'
import { fr } from './fr'
import { hi } from './hi'
import { it } from './it'
import { nl } from './nl'
import { pl } from './pl'
import { pt } from './pt'
import { ru } from './ru'
import { tr } from './tr'

/** The choices that the app's own language packages do not name. */
export type Auswahltexte = Record<
  (typeof BERUFSFELDER | typeof BILDUNG | typeof HAUSTIERE | typeof RELIGION)[number],
  string
>

export const AUSWAHLTEXTE: Record<Sprache, Auswahltexte> = { de, fr, it, en, tr, es, pt, nl, pl, hi, ru }
