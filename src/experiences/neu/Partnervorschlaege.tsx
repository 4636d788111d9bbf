import { StyleSheet, View } from 'react-native'
import type { Vorschlagspartner } from '@/partner/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Chip } from '@/shell/kit/feld/Chip'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { steht } from '@/shell/wege/steht'
import type { Platz } from '../typen'
import type { Entwurf } from './entwurf'

const GEZEIGT = 8
const NAHE_KM = 15
const ENTLANG_KM = 5

interface Props {
  e: Entwurf
  onTreffpunkt: (platz: Platz) => void
  /** Without it the tour is full, or none. */
  onHalt?: (platz: Platz) => void
}

/** Businesses where they could meet or stop, those of the topic first. */
export function Partnervorschlaege({ e, onTreffpunkt, onHalt }: Props) {
  const gehen = useGehen()
  const partner = usePartner(e)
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
                {steht('/betrieb/[id]') ? (
                  <Chip
                    text={t('tk.partner_ansehen', 'Ansehen & anfragen')}
                    label={name}
                    onPress={() => gehen({ pathname: '/betrieb/[id]', params: { id: String(id) } })}
                  />
                ) : null}
              </View>
            </View>
          </View>
        )
      })}
    </Karte>
  )
}

function usePartner({ art, raum, treffpunkt, halte }: Entwurf): Vorschlagspartner[] {
  const { an } = useFunktionen()
  const punkte = [treffpunkt, ...(art === 'tour' ? halte : [])].flatMap((platz) =>
    platz?.lat && platz.lon ? [{ lat: platz.lat, lon: platz.lon }] : [],
  )
  const [erster] = punkte
  const nahe = erster && pfad`/partner/naehe?lat=${erster.lat}&lon=${erster.lon}&km_radius=${NAHE_KM}`
  const entlang = punkte.length > 1
  // The points name the record: each route has a reply of its own.
  const weg = entlang ? pfad`/partner/entlang?${JSON.stringify(punkte)}` : (nahe ?? null)
  const { daten } = useDaten<{ partner?: Vorschlagspartner[] }>(an('partner') ? weg : null, {
    laden: entlang ? () => api('/partner/entlang', 'POST', { punkte, km_radius: ENTLANG_KM }) : undefined,
  })
  const hier = ({ raeume }: Vorschlagspartner) => Number(raeume?.includes(raum) ?? false)
  return (daten?.partner ?? []).toSorted((a, b) => hier(b) - hier(a))
}

const stil = StyleSheet.create({
  partner: { flexDirection: 'row', gap: ABSTAND.m, paddingVertical: ABSTAND.xs },
  worte: { flex: 1, gap: ABSTAND.xs },
  wege: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingTop: ABSTAND.xs },
})
