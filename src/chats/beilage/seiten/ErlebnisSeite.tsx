import { View } from 'react-native'
import type { Erlebnis } from '@/experiences/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Auswahl } from './Auswahl'
import type { SeiteProps } from './seite'

/** Where the member takes part. */
const meine = ({ erlebnisse = [] }: { erlebnisse?: Erlebnis[] }): Erlebnis[] =>
  erlebnisse.filter(
    ({ vorbei, status, ich }) => !vorbei && status === 'offen' && (ich === 'host' || ich === 'dabei'),
  )

/** Tells the others of an outing. */
export function ErlebnisSeite({ senden, onZu }: SeiteProps) {
  const gehen = useGehen()
  const { daten, fehler: ladefehler } = useDaten<{ erlebnisse?: Erlebnis[] }>('/me/erlebnisse')
  const { tu, laeuft, fehler } = useTun()
  return (
    <>
      <Auswahl
        text={t(
          'cb.erlebnis_text',
          'Teile ein Erlebnis, bei dem du dabei bist — alle hier sehen es, wenn sie es sehen dürfen.',
        )}
        eintraege={daten && meine(daten)}
        leer={t('cb.erlebnis_leer', 'Gerade kein kommendes Erlebnis.')}
        fehler={fehler || ladefehler}
        laeuft={laeuft}
        zeile={({ id, titel, start, treffpunkt }) => ({
          id,
          inhalt: (
            <View>
              <Schrift staerke={700}>📅 {titel}</Schrift>
              <Schrift art="neben" farbe="nebel">
                {[wann(start), treffpunkt.name].filter(Boolean).join(' · ')}
              </Schrift>
            </View>
          ),
        })}
        onWahl={({ id }) =>
          tu(async () => {
            await senden({ art: 'erlebnis', erlebnis_id: id })
            onZu()
          })
        }
      />
      <Knopf
        leise
        titel={`+ ${t('cb.erlebnis_neu', 'Neues Erlebnis planen')}`}
        onPress={() => {
          onZu()
          gehen('/erlebnis-neu')
        }}
      />
    </>
  )
}
