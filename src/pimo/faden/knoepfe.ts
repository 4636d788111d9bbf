import { t } from '@/shell/texte'
import type { Fadenknopf, Fadennachricht } from '../typen'

/** The buttons of a message, also of one in the older form. */
export function knoepfeVon({ knoepfe, link, link_text = '' }: Fadennachricht): Fadenknopf[] {
  if (knoepfe?.length) return knoepfe
  return link ? [{ text: link_text, ziel: link }] : []
}

/** What the member can answer with a tap, as long as Pimo has the last word. */
export function schnelleAntworten(nachrichten: readonly Fadennachricht[]): Fadenknopf[] {
  const letzte = nachrichten.at(-1)
  return letzte && letzte.von !== 'du' ? knoepfeVon(letzte).filter(({ erledigt }) => !erledigt) : []
}

/** An action that has been carried out; a link leads on as often as one likes. */
export const istGetan = ({ aktion, erledigt }: Fadenknopf): boolean => Boolean(aktion && erledigt)

export function knopfText(knopf: Fadenknopf): string {
  const text = knopf.text || (knopf.aktion ? t('g.weiter', 'Weiter') : t('mf.oeffnen', 'Öffnen'))
  return istGetan(knopf) ? `✓ ${text}` : text
}
