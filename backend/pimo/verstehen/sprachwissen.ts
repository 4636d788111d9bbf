import type { Sprache } from '../../../src/texts/sprachen'
import { sprache } from '../../texte'
import type { Artname } from '../planer/arten'
import de from './sprachen/de.json'
import en from './sprachen/en.json'
import es from './sprachen/es.json'
import fr from './sprachen/fr.json'
import hi from './sprachen/hi.json'
import it from './sprachen/it.json'
import nl from './sprachen/nl.json'
import pl from './sprachen/pl.json'
import pt from './sprachen/pt.json'
import ru from './sprachen/ru.json'
import tr from './sprachen/tr.json'

/** What Pimo knows of a language to take a plan as it was meant; see the README. */
interface Sprachwissen {
  mit: string
  nicht: string
  ohne: string
  aber: string
  und: string
  /** What says that something is over, or was called off by others. */
  vorbei: string
  /** What says that the next is meant in place of the last. */
  stattdessen: string
  /** How one calls off what is arranged, and lets be what is only planned. */
  absagen: string
  lassen: string
  /** Words that say nothing of a plan by themselves: "and Lea *comes too*". */
  fuellworte: string
  endungen: string
  ort: string
  leute: string
  /** Words after which a name is an ordinary word: "la mia bici". */
  keinName?: string
  /** What one calls each kind of thing to do: beginnings of words. */
  arten: Readonly<Record<Artname, string>>
  /** Of these, what takes no business. */
  draussen: string
  tisch: string
  /** What a word or an expression means, whatever the language. */
  sinne: Readonly<Record<string, string>>
}

const WISSEN: Readonly<Record<Sprache, Sprachwissen>> = { de, en, es, fr, hi, it, nl, pl, pt, ru, tr }

/** Of the language of the moment. */
export const wissen = (): Sprachwissen => WISSEN[sprache()]
