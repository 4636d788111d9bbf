import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useGross } from '@/shell/useGross'
import type { Kundenraeume } from '../typen'

interface Props {
  einladungen: NonNullable<Kundenraeume['einladungen']>
  melden: (fehler: string) => void
}

/** Rooms into which others ask the member. */
export function Einladungen({ einladungen, melden }: Props) {
  const gehen = useGehen()
  const gross = useGross()
  const { tu, laeuft } = useTun(melden)
  const annehmen = (id: string) =>
    tu(async () => {
      await api(pfad`/me/kunden-raeume/${id}/beitreten`, 'POST', { token: '' })
      gehen({ pathname: '/raum/[id]', params: { id: eigenerRaum(id) } })
    })
  return (
    <View style={stil.rand}>
      <Karte titel={t('ui.einladungen', 'Einladungen')} icon="mail">
        {einladungen.map(({ id, name, thema, gastgeber = [] }) => (
          <View key={id} style={gross ? stil.block : stil.zeile}>
            <View style={!gross && stil.worte}>
              <Schrift staerke={600} numberOfLines={2}>
                {name}
              </Schrift>
              <Schrift art="neben" farbe="nebel" numberOfLines={2}>
                {[t(`raum.${thema}`, thema), gastgeber.join(', ')].filter(Boolean).join(' · ')}
              </Schrift>
            </View>
            <Knopf
              klein
              titel={t('ui.annehmen', 'Annehmen')}
              disabled={laeuft}
              onPress={() => annehmen(id)}
            />
          </View>
        ))}
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({
  rand: { paddingHorizontal: RAND, paddingTop: ABSTAND.m },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  block: { gap: ABSTAND.s },
  worte: { flex: 1 },
})
