import { type Geburtstag, KEIN_TAG } from '../felder/geburtstag'
import { ABSICHTEN, type Absicht, type Geschlecht } from './typen'

/** What a new person has said so far. Not every form asks for all of it. */
export interface Felder {
  absicht?: Absicht
  vorname: string
  nachname: string
  geburtstag: Geburtstag
  email: string
  land: string
  handy: string
  geschlecht?: Geschlecht
  /** Nobody has said yet who invited the person. */
  einladerOffen: boolean
  /** The person said that nobody did. */
  niemand: boolean
  /** What holds for who recommends the app for money. */
  vertrag: boolean
  /** Of age, and the terms. */
  agb: boolean
}

export const LEER: Felder = {
  vorname: '',
  nachname: '',
  geburtstag: KEIN_TAG,
  email: '',
  land: 'CH',
  handy: '',
  einladerOffen: false,
  niemand: false,
  vertrag: false,
  agb: false,
}

/** The choice that a form begins with, where a link or another service names one. */
export const ersteAbsicht = (gewuenscht?: string): Absicht | undefined =>
  ABSICHTEN.find((eine) => eine === gewuenscht)

/** What was typed as a number, without what only makes it readable. */
export const nummerRein = (handy: string): string => handy.replace(/[^\d+]/g, '')
