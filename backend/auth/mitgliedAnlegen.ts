/*
 * Makes a member out of a proved number and what the client has sent along. The refusals for a
 * taken number and a missing confirmation of age stand before the member is stored, so they leave
 * no half-made account behind. `einlader` works out who invited the person, and its result decides
 * at the end whether a friend request goes out.
 */
import type { Registrierung } from '../../src/auth/typen'
import { istSprache } from '../../src/texts/sprachen'
import { Abweisung } from '../Abweisung'
import { bitten } from '../friends/freundschaft'
import { neueId } from '../kennung'
import { text } from '../lesen'
import { type Einlader, type Mitglied, NEUES_KONTO } from '../mitglied'
import { nameLesen } from '../name'
import { freierName } from '../profile/konto/freierName'
import { ausSuche, codeInhaber, codeVergeben } from '../promoter/codes'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { aufnahmePruefen } from './aufnahme'
import { mitNummer } from './mitNummer'

/**
 * Values come as the client sent them, so each is checked or narrowed before it is kept.
 */
type Angaben = Partial<Record<keyof Registrierung, unknown>>

/** The account of a new person who has proved this number; it is for chatting until they complete it. */
export function mitgliedAnlegen(zustand: Zustand, nummer: string, angaben: Angaben): Mitglied {
  if (mitNummer(zustand, nummer)) {
    throw new Abweisung(
      409,
      t('abw.nummer_vergeben', 'Diese Nummer gehört schon zu einem Konto. Bitte melde dich damit an.'),
    )
  }
  aufnahmePruefen(zustand, angaben.freunde_code)
  const vorname = nameLesen(angaben.vorname)
  // Only the boolean counts: "true" or 1 is refused too.
  if (angaben.volljaehrig !== true)
    throw new Abweisung(400, t('abw.ab_18', 'VELUN ist ab 18 — bitte bestätigen.'))

  const id = neueId()
  // An unknown language becomes 'de'. A country must be two capitals: 'ch' or 'CHE' becomes 'CH'.
  const mitglied: Mitglied = {
    id,
    konto: {
      ...NEUES_KONTO,
      display_name: vorname,
      language: istSprache(angaben.sprache) ? angaben.sprache : 'de',
      country: /^[A-Z]{2}$/.test(text(angaben.land)) ? text(angaben.land) : 'CH',
      nur_chat: true,
      telefon_bestaetigt: true,
    },
    nummer,
    geschlecht: '',
    geburtsdatum: '',
    zuletzt: jetzt(),
    funktionen: {},
    benutzername: freierName(zustand, vorname),
    findbar: angaben.findbar === true,
    agb: kurz(angaben.agb_version),
    einlader: einlader(zustand, angaben),
    ohne_einlader: angaben.einlader_niemand === true,
  }
  zustand.mitglieder[id] = mitglied
  codeVergeben(zustand, 'f', id)
  // By the friend's own link, not by a code that anybody found.
  const { einlader: tipp } = mitglied
  if (tipp?.freund && tipp.art === 'f' && tipp.kanal !== 'suche') bitten(zustand, mitglied, tipp.mitglied)
  return mitglied
}

function einlader(zustand: Zustand, angaben: Angaben): Einlader | undefined {
  const art = angaben.freunde_code ? 'f' : 'p'
  const mitglied = codeInhaber(zustand, art, angaben.freunde_code ?? angaben.promoter_code)
  // A code without an owner stops nobody: the account is made without an inviter.
  if (!mitglied) return undefined
  return {
    mitglied: mitglied.id,
    art,
    // The word of who joins is not enough: it decides who may write to whom.
    kanal: ausSuche(zustand, angaben.freunde_code) ? 'suche' : kurz(angaben.einladung_kanal),
    freund: angaben.einladung_freund === true,
    ueberstimmt: kurz(angaben.einlader_ueberstimmt),
  }
}

/**
 * Limits what a client can have stored to 12 characters; whatever isn't a string becomes null.
 */
const kurz = (wert: unknown) => (typeof wert === 'string' ? wert.slice(0, 12) : null)
