import { View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { TeilbareErlebnisse } from '../typen'
import { Auswahl } from './Auswahl'
import type { SeiteProps } from './seite'
import { teilbare } from './teilbare'

/** Tells the others of an outing. */
export function ErlebnisSeite({ chat, senden, onZu }: SeiteProps) {
  const gehen = useGehen()
  const weg = `${chat}/erlebnisse`
  const { daten, fehler: ladefehler } = useDaten<TeilbareErlebnisse>(weg, { laden: () => teilbare(weg) })
  const { tu, laeuft, fehler } = useTun()
  return (
    <>
      <Auswahl
        text={t(
          'cb.erlebnis_text',
          'Teile ein Erlebnis, bei dem du dabei bist — alle hier sehen es, wenn sie es sehen dürfen.',
        )}
        eintraege={daten && (daten.erlebnisse ?? [])}
        leer={t('cb.erlebnis_leer', 'Gerade kein kommendes Erlebnis.')}
        fehler={fehler || ladefehler}
        laeuft={laeuft}
        zeile={({ id, titel, start, ort }) => ({
          id,
          inhalt: (
            <View>
              <Schrift staerke={700}>📅 {titel}</Schrift>
              <Schrift art="neben" farbe="nebel">
                {[wann(start), ort].filter(Boolean).join(' · ')}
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
        disabled={!daten && !ladefehler}
        titel={`+ ${t('cb.erlebnis_neu', 'Neues Erlebnis planen')}`}
        onPress={() => {
          onZu()
          // What the other screen plans is for all in a topic; what two plan is Pimo's.
          const text = daten?.mit && t('planer.mit', 'Mit {name}', { name: daten.mit })
          gehen(text ? { pathname: '/planen', params: { text } } : '/erlebnis-neu')
        }}
      />
    </>
  )
}
