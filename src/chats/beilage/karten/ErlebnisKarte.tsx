import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { BildProps } from '../../inhalt/Ansicht'
import { Fort, Kachel } from './Kachel'
import { Kachelknopf } from './Kachelknopf'

const SEITE = '/erlebnis/[id]'

/** An outing that somebody would like the others to see. */
export function ErlebnisKarte({ nachricht: { beilage: b, von_mir } }: BildProps) {
  const gehen = useGehen()
  if (b?.art !== 'erlebnis') return null
  if (b.weg) {
    const text = t('cb.erlebnis_weg', 'Dieses Erlebnis ist nicht (mehr) verfügbar.')
    return <Fort vonMir={von_mir} text={`📅 ${text}`} />
  }
  const { id, titel = '', start, ort, vorbei } = b
  const zeile = [wann(start), ort, vorbei && t('cb.erlebnis_vorbei', 'Vorbei')].filter(Boolean).join(' · ')
  return (
    <Kachel symbol="📅" titel={titel} unter={zeile} vonMir={von_mir}>
      <Kachelknopf
        text={`${t('cb.erlebnis_ansehen', 'Ansehen')} ›`}
        vonMir={von_mir}
        laeuft={false}
        onPress={() => gehen({ pathname: SEITE, params: { id } })}
      />
    </Kachel>
  )
}
