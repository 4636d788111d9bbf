import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useHier } from '../hier'
import type { GeoeffneteEmpfehlung } from '../typen'
import type { BildProps } from './Ansicht'

/** Somebody whom a friend would like the reader to meet. */
export function EmpfehlungKarte({ nachricht: { id, von_mir, empfehlung } }: BildProps) {
  const { melden } = useHier()
  const gehen = useGehen()
  const farbe = useBlase(von_mir).schrift
  if (!empfehlung) return null
  if (empfehlung.weg) {
    return (
      <Schrift farbe={farbe} style={stil.weg}>
        {t('gc.empf_weg', 'Dieses Profil ist nicht mehr verfügbar.')}
      </Schrift>
    )
  }

  const ansehen = () =>
    api<GeoeffneteEmpfehlung>(pfad`/me/empfehlungen/${id}/oeffnen`, 'POST').then(
      ({ user_id, bekannt }) =>
        gehen(bekannt ? { pathname: '/kontakt/[id]', params: { id: user_id } } : '/(tabs)/entdecken'),
      (grund: Error) => melden(grund.message),
    )

  return (
    <View style={stil.karte}>
      <Schrift
        staerke={700}
        farbe={farbe}
      >{`💞 ${t('gc.empf_titel', 'Ich kenne jemanden für dich')}`}</Schrift>
      <Schrift farbe={farbe}>{[empfehlung.name, empfehlung.alter].filter(Boolean).join(', ')}</Schrift>
      {!von_mir && <Knopf klein titel={t('gc.empf_ansehen', 'Profil ansehen')} onPress={ansehen} />}
    </View>
  )
}

const stil = StyleSheet.create({ karte: { gap: 6 }, weg: { fontStyle: 'italic' } })
