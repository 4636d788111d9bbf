import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useKontoTun } from '../kontoseite'
import type { PaarStand } from '../typen'
import { type PaarTat, paartaten, paartext } from './paar'

const lesen = (stand: PaarStand | null): PaarStand => stand ?? {}

/** The gift for two who found each other here, from the yes to the gift. The request is made in their chat. */
export function PaarKarte() {
  const { daten: paar = {} } = useDaten('/me/paar', { lesen })
  const { tu, laeuft } = useKontoTun()

  const checkin = (story_ok: boolean) => api('/me/paar/checkin', 'POST', { story_ok })
  const tun: Record<PaarTat, { titel: string; tat: () => Promise<unknown> }> = {
    ja: {
      titel: t('app.ja_paar', 'Ja, wir sind ein Paar'),
      tat: () => api(pfad`/me/paar/${paar.id ?? ''}/bestaetigen`, 'POST'),
    },
    abbrechen: { titel: t('g.abbrechen', 'Abbrechen'), tat: () => api('/me/paar', 'DELETE') },
    geschichte: {
      titel: t('app.ja_geschichte', 'Ja — und unsere Geschichte darf erzählt werden'),
      tat: () => checkin(true),
    },
    ohne: { titel: t('app.ja_ohne', 'Ja (ohne Geschichte)'), tat: () => checkin(false) },
    nein: { titel: t('app.nein_nicht_mehr', 'Nein, nicht mehr'), tat: () => api('/me/paar', 'DELETE') },
  }
  const taten = paartaten(paar)
  const gefragt = taten.some((tat) => tat === 'ja' || tat === 'geschichte')
  return (
    <Faltkarte
      name="paar"
      titel={t('konto.paar', 'Paar-Geschenk')}
      icon="gift-outline"
      stand={paar.status && paartext(paar)}
      wartet={gefragt}
    >
      <Schrift art="neben">{paartext(paar)}</Schrift>
      {taten.map((tat) => (
        <Knopf
          key={tat}
          klein
          leise={tat !== 'ja' && tat !== 'geschichte'}
          titel={tun[tat].titel}
          disabled={laeuft}
          onPress={() => tu(tun[tat].tat)}
          style={stil.knopf}
        />
      ))}
    </Faltkarte>
  )
}

const stil = StyleSheet.create({ knopf: { alignSelf: 'flex-start' } })
