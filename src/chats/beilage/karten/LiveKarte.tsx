import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useHier } from '../../hier'
import type { BildProps } from '../../inhalt/Ansicht'
import { hintergrundPruefen } from '../../live/hintergrund'
import { liveNeuLaden } from '../../live/liveMelden'
import { Fort, Kachel } from './Kachel'
import { Kachelknopf } from './Kachelknopf'
import { inDerKarte } from './OrtKarte'

/** Where somebody is right now, until they have had enough of it. */
export function LiveKarte({ nachricht: { beilage: b, von_mir }, onLongPress }: BildProps) {
  const { melden, auffrischen } = useHier()
  const { tu, laeuft } = useTun(melden)
  if (b?.art !== 'live') return null
  if (!b.aktiv) return <Fort vonMir={von_mir} text={`🛰 ${t('cb.live_vorbei', 'Live-Standort beendet')}`} />

  const beenden = () =>
    tu(async () => {
      await api(pfad`/me/chat-live/${b.id}/beenden`, 'POST')
      liveNeuLaden()
      hintergrundPruefen()
      auffrischen()
    })
  return (
    <Kachel
      symbol="🛰"
      titel={t('cb.live', 'Live-Standort')}
      unter={`${t('cb.live_bis', 'bis {zeit}', { zeit: uhr(b.bis) })} · ${inDerKarte()}`}
      vonMir={von_mir}
      karte={b.karte}
      onLongPress={onLongPress}
    >
      {b.meins ? (
        <Kachelknopf
          text={`■ ${t('cb.live_beenden', 'Beenden')}`}
          vonMir={von_mir}
          laeuft={laeuft}
          onPress={beenden}
        />
      ) : null}
    </Kachel>
  )
}
