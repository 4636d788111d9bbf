import { randomBytes } from 'node:crypto'
import einstellungen from '../../app.config'
import type { WhatsAppAuftrag } from '../../src/auth/typen'
import { eintrag } from '../../src/shell/eintrag'
import { hash, lesbarerCode } from '../kennung'
import { text } from '../lesen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { inhaberVon } from './mitNummer'
import type { Auftrag } from './typen'

/** The service's own WhatsApp account, as the app names it too. */
const DIENST: string = einstellungen.extra?.whatsappNummer

/** Longer than the app waits: a message on its last second still counts. */
const GILT_MS = 15 * 60_000

export function auftragErteilen(zustand: Zustand, nummer: string): WhatsAppAuftrag {
  const auftrag = randomBytes(24).toString('base64url')
  const text = `VELUN ${lesbarerCode(6)}`
  const mitglied = inhaberVon(zustand, nummer)?.id
  zustand.anmeldung.auftraege[hash(auftrag)] = { nummer, mitglied, text, bis: jetzt() + GILT_MS }
  const wa_link = `https://wa.me/${DIENST.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`
  return { auftrag, wa_link, text }
}

/** Nothing once the order has run out. */
export function auftragFinden({ anmeldung }: Zustand, auftrag: unknown): Auftrag | undefined {
  const gefunden = eintrag(anmeldung.auftraege, hash(text(auftrag)))
  return gefunden && jetzt() < gefunden.bis ? gefunden : undefined
}

/** A message has reached the service's account: it confirms the number that it came from, and no other. */
export function nachrichtAnnehmen({ anmeldung }: Zustand, von: string, text: string): void {
  for (const auftrag of Object.values(anmeldung.auftraege)) {
    if (auftrag.nummer === von && auftrag.text === text.trim().toUpperCase()) auftrag.angekommen = true
  }
}
