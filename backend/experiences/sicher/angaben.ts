import { eintrag } from '../../../src/shell/eintrag'
import { TAG } from '../../bremsen'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { ohneLinks } from '../../mitteilungen/ohneLinks'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import type { Ereignis } from '../typen'
import { wannText } from '../wannText'

type Eines = NurLesbar<Ereignis>

/** What mails to a trusted person tell. Where they meet, where they go and where they sleep, the host has typed. */
export const angaben = (zustand: Zustand, wer: string, eines: Eines) => ({
  ich: ohneLinks(zustand.mitglieder[wer]?.konto.display_name.split(' ')[0], 60),
  wann: zeitraum(eines),
  wo: orte(zustand, eines),
})

const zeitraum = ({ start, ende }: Eines): string =>
  ende - start > TAG
    ? t('mail.von_bis', '{von} bis {bis}', { von: wannText(start), bis: wannText(ende) })
    : wannText(start)

/** From where they set out, and where whoever looks for them must look: a round tour ends where it began. */
function orte(zustand: Zustand, eines: Eines): string {
  const { treffpunkt, treffpunktBetrieb, betrieb, zwischenhalte = [], unterkunft } = eines
  const von = ort(zustand, treffpunkt, treffpunktBetrieb ?? betrieb)
  const halte = zwischenhalte.map(({ name, partner_id }) => ort(zustand, name, partner_id))
  const nach = halte.filter((halt, i) => halt && halt !== (halte[i - 1] ?? von)).join(', ')
  const weg = nach ? t('mail.von_nach', '{von}, dann {nach}', { von, nach }) : von
  const nachts = ohneLinks(unterkunft, 200)
  return nachts
    ? t('mail.unterkunft', '{wo}. Unterkunft: {unterkunft}', { wo: weg, unterkunft: nachts })
    : weg
}

/** Who has never heard of a café has to know the town in which it is. */
function ort({ partner }: Zustand, name: string, betrieb?: string | null): string {
  const { ort: stadt = '' } = eintrag(nurLesen(partner.betriebe), betrieb ?? undefined) ?? {}
  return ohneLinks(name.includes(stadt) ? name : `${name} (${stadt})`, 160)
}
