import { StyleSheet, View } from 'react-native'
import type { Vorschlagspartner } from '@/partner/typen'
import { Chip } from '@/shell/kit/feld/Chip'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Platz } from '../typen'

const GEZEIGT = 8

interface Props {
  partner: readonly Vorschlagspartner[]
  onTreffpunkt: (platz: Platz) => void
  /** Without it the tour is full, or none. */
  onHalt?: (platz: Platz) => void
}

/** Businesses where they could meet or stop, those of the topic first. */
export function Partnervorschlaege({ partner, onTreffpunkt, onHalt }: Props) {
  const gehen = useGehen()
  if (!partner.length) return null
  return (
    <Karte titel={t('ui.e_partner', 'VELUN-Partner in der Nähe')} icon="storefront">
      {partner.slice(0, GEZEIGT).map((einer) => {
        const { id, name, ort, angebot, lat, lon } = einer
        const platz = { lat, lon, partner_id: String(id) }
        return (
          <View key={id} style={stil.partner}>
            <Icon name="storefront-outline" size={20} color={F.korallText} />
            <View style={stil.worte}>
              <Schrift staerke={700}>{name}</Schrift>
              <Schrift art="neben" farbe="nebel" numberOfLines={2}>
                {[ort, angebot].filter(Boolean).join(' · ')}
              </Schrift>
              <View style={stil.wege}>
                <Chip
                  text={t('ui.als_treffpunkt', 'Treffpunkt')}
                  label={name}
                  onPress={() => onTreffpunkt({ name: [name, ort].filter(Boolean).join(', '), ...platz })}
                />
                {onHalt ? (
                  <Chip
                    text={t('ui.als_halt', '+ Halt')}
                    label={name}
                    onPress={() => onHalt({ name, ...platz })}
                  />
                ) : null}
                <Chip
                  text={t('tk.partner_ansehen', 'Ansehen & anfragen')}
                  label={name}
                  onPress={() => gehen({ pathname: '/betrieb/[id]', params: { id: String(id) } })}
                />
              </View>
            </View>
          </View>
        )
      })}
    </Karte>
  )
}

const stil = StyleSheet.create({
  partner: { flexDirection: 'row', gap: ABSTAND.m, paddingVertical: ABSTAND.xs },
  worte: { flex: 1, gap: ABSTAND.xs },
  wege: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingTop: ABSTAND.xs },
})
