import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Erlebnisplan } from './Erlebnisplan'
import {
  beiPartner,
  freundUmschalten,
  kannBestaetigen,
  kartenVon,
  mitSlot,
  ohnePartner,
  type Planentwurf,
} from './entwurf'
import { Mitkommende } from './Mitkommende'
import { Partnerwahl } from './Partnerwahl'
import type { Planvorschlag } from './typen'
import { zusage } from './zusage'

interface Props {
  plan: Planvorschlag
  entwurf: Planentwurf
  aendern: (neu: Planentwurf) => void
  laeuft: boolean
  onJa: () => void
  /** Below the button. */
  children: ReactNode
}

/** A whole plan: where, when and with whom, and the yes that makes it true. */
export function Planblatt({ plan, entwurf, aendern, laeuft, onJa, children }: Props) {
  const partner = kartenVon(plan, 'partner')
  const zeitenBei = (id: string | null) =>
    kartenVon(plan, 'zeiten').find(({ partner_id }) => partner_id === id)
  const zeiten = entwurf.weg === 'kalender' ? zeitenBei(entwurf.partner_id) : undefined
  const [freunde] = kartenVon(plan, 'freunde')
  const [karte] = kartenVon(plan, 'entwurf')
  const [ja] = kartenVon(plan, 'bestaetigen')
  return (
    <>
      {partner.length ? (
        <Partnerwahl
          partner={partner}
          gewaehlt={entwurf.partner_id}
          onWahl={(einer) => aendern(beiPartner(entwurf, einer, zeitenBei(einer.partner_id)))}
          onOhne={() => aendern(ohnePartner(entwurf))}
        />
      ) : null}
      {zeiten ? (
        <View style={stil.gruppe}>
          <Schrift role="heading" aria-level={2} art="blatt">
            {t('planer.k_zeiten', 'Freie Zeiten bei {name}', { name: zeiten.partner })}
          </Schrift>
          <View role="radiogroup" style={stil.chips}>
            {zeiten.zeiten.map((zeit) => (
              <Chip
                key={zeit.id}
                rolle="radio"
                an={zeit.id === entwurf.slot_id}
                text={`${zeit.text} · ${t('planer.frei', '{n} frei', { n: zeit.frei })}`}
                onPress={() => aendern(mitSlot(entwurf, zeit))}
              />
            ))}
          </View>
        </View>
      ) : null}
      {freunde ? (
        <Mitkommende
          karte={freunde}
          dabei={entwurf.freunde}
          onWechsel={(wer) => aendern(freundUmschalten(entwurf, wer))}
        />
      ) : null}
      {karte ? <Erlebnisplan karte={karte} entwurf={entwurf} aendern={aendern} /> : null}
      {ja ? (
        <View style={stil.gruppe}>
          <Schrift aria-live="polite">{`${zusage(plan, entwurf)} ${ja.text}`}</Schrift>
          <Knopf titel={ja.knopf} laedt={laeuft} disabled={!kannBestaetigen(entwurf)} onPress={onJa} />
          {children}
        </View>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
