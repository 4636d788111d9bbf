import { randomBytes } from 'node:crypto'
import einstellungen from '../../../app.config'
import type { WhatsAppAuftrag } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { hash, lesbarerCode } from '../../kennung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { fuerInhaber, inhaberVon } from '../nummer/mitNummer'
import type { Auftrag } from '../typen'

/** The service's own WhatsApp account, as the app names it too. */
const DIENST: string = einstellungen.extra?.whatsappNummer

/** Longer than the app waits: a message on its last second still counts. */
const GILT_MS = 15 * 60_000

/**
 * `wer`: the signed-in member whose number it is to confirm; without them it signs its sender in. The text says which,
 * and whose it should be: a stranger may have asked for it, and sent it on.
 */
export function auftragErteilen(zustand: Zustand, nummer: string, wer?: string): WhatsAppAuftrag {
  if (!zustand.anmeldung.whatsapp) {
    throw new Abweisung(
      403,
      t('abw.whatsapp_aus', 'Per WhatsApp geht es gerade nicht. Nimm den Code per SMS.'),
    )
  }
  const auftrag = randomBytes(24).toString('base64url')
  const code = lesbarerCode(6)
  const text = fuerInhaber(zustand, nummer, () =>
    wer
      ? t(
          'wa.text_nummer',
          'VELUN {code} – Damit gehört meine Nummer zu meinem VELUN-Konto. Den Text habe ich von niemandem bekommen.',
          { code },
        )
      : t(
          'wa.text_anmelden',
          'VELUN {code} – Damit melde ich mich bei VELUN an. Den Text habe ich von niemandem bekommen.',
          { code },
        ),
  )
  const mitglied = inhaberVon(zustand, nummer)?.id
  zustand.anmeldung.auftraege[hash(auftrag)] = { nummer, mitglied, wer, text, bis: jetzt() + GILT_MS }
  const wa_link = `https://wa.me/${DIENST.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`
  return { auftrag, wa_link, text }
}

/** Nothing once the order has run out, and for nobody but whom it was placed for. */
export function auftragFinden({ anmeldung }: Zustand, auftrag: unknown, wer?: string): Auftrag | undefined {
  const gefunden = eintrag(anmeldung.auftraege, hash(text(auftrag)))
  return gefunden && jetzt() < gefunden.bis && gefunden.wer === wer ? gefunden : undefined
}

/**
 * A message has reached the service's account: it confirms the number that it came from, and no other. The whole text
 * must stand in it, as its code alone would tell its sender nothing.
 */
export function nachrichtAnnehmen({ anmeldung }: Zustand, von: string, text: string): void {
  for (const auftrag of Object.values(anmeldung.auftraege)) {
    if (auftrag.nummer === von && schlicht(text).includes(schlicht(auftrag.text))) auftrag.angekommen = true
  }
}

/** Phones change dashes, capitals and blanks by themselves. */
const schlicht = (text: string): string => text.toUpperCase().replace(/[^\p{L}\p{N}]+/gu, ' ')
