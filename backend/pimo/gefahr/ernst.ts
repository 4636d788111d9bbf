import { sprache } from '../../texte'
import gemacht from './gemacht/gewichte.json'
import { gewogen, merkmale } from './merkmale'

/** How much a text sounds like a cry for help, as learned from `saetze/`: above 0 rather than not. */
export const ernst = (text: string): number =>
  gewogen(gemacht.gewichte, merkmale(text, sprache())) / gemacht.eins
