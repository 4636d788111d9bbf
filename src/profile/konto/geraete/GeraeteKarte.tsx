import { StyleSheet, View } from 'react-native'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useKontoTun } from '../kontoseite'
import type { Sitzung } from '../typen'
import { Geraeteende } from './Geraeteende'
import { geraetezeit } from './geraetezeit'

/** Every device that is signed in, and the way to end each. */
export function GeraeteKarte() {
  const { daten: sitzungen = [] } = useDaten<Sitzung[]>('/me/sessions')
  const abmelden = useAbmelden(verlustFragen)
  return (
    <Faltkarte
      name="geraete"
      titel={t('app.geraete', 'Geräte')}
      icon="phone-portrait-outline"
      stand={sitzungen.map(geraetename).join(' · ')}
    >
      {sitzungen.map((sitzung) => (
        <Geraet key={sitzung.id} sitzung={sitzung} />
      ))}
      <Knopf leise titel={t('konto.logout', 'Abmelden')} onPress={abmelden} />
    </Faltkarte>
  )
}

const geraetename = ({ device_label }: Sitzung): string => device_label || t('konto.geraet', 'Gerät')

function Geraet({ sitzung }: { sitzung: Sitzung }) {
  const { id, last_seen_at, diese } = sitzung
  const { tu, laeuft } = useKontoTun()
  const name = geraetename(sitzung)
  return (
    <View style={[stil.zeile, laeuft && stil.wartet]}>
      <Schrift art="neben" style={stil.name}>
        {name} ·{' '}
        {diese
          ? t('konto.dieses_geraet', 'dieses Gerät')
          : `${t('app.zuletzt', 'zuletzt')} ${geraetezeit(last_seen_at)}`}
      </Schrift>
      {/* This one signs out below, where it is asked about what has not been sent. */}
      {diese ? null : (
        <Geraeteende geraet={name} onPress={() => tu(() => api(pfad`/me/sessions/${id}`, 'DELETE'))} />
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  wartet: { opacity: 0.5 },
  name: { flex: 1 },
})
