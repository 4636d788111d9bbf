import { useEffect, useState } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { Weblink } from '@/shell/kit/Weblink'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { ServerHinweis } from '../typen'
import { beantworten, hinweisFolgen } from './antworten'
import { Hinweisblatt } from './Hinweisblatt'
import { haken, hauptknopf, istVertrag } from './knopftexte'
import { Raumauswahl } from './Raumauswahl'
import { neuheitGezeigt } from './welche'

interface Props {
  hinweis: ServerHinweis
  /** The next one, if any. */
  weiter: () => void
}

/** A notice of the service, which the member answers or, unless it is important, closes. */
export function HinweisKarte({ hinweis, weiter }: Props) {
  const { annahme, aktion, auswahl, neuheit, spaeter, zeige, ziel, zweit } = hinweis
  const wichtig = hinweis.art === 'wichtig'
  const [gelesen, setGelesen] = useState(false)
  const [gewaehlt, setGewaehlt] = useState<readonly string[]>([])
  const [frageZu, setFrageZu] = useState('')
  const { tu, laeuft, fehler, setFehler } = useTun()

  useEffect(() => neuheitGezeigt(hinweis), [hinweis])

  const ja = () =>
    tu(async () => {
      if (aktion) await api(aktion.url, 'POST', aktion.daten ?? {})
      await beantworten(hinweis, wichtig, true)
      weiter()
      await hinweisFolgen((neuheit && zeige?.app?.ziel) || ziel)
    })

  const zweites = () =>
    tu(async () => {
      if (zweit?.aktion) await api(zweit.aktion.url, 'POST', zweit.aktion.daten ?? {})
      else await beantworten(hinweis, false, true)
      weiter()
      await hinweisFolgen(zweit?.app_ziel ?? zweit?.ziel)
    })

  const fragen = () =>
    tu(async () => {
      await beantworten(hinweis, false, true)
      weiter()
      await hinweisFolgen(auswahl?.app_fragen_ziel?.replace('{raum}', encodeURIComponent(frageZu)))
    })

  /** Not answered by it, an important one comes back with the next load. */
  function lassen() {
    if (!wichtig) beantworten(hinweis, false, false).catch(() => undefined)
    weiter()
  }

  /** The choice of rooms comes again another time. */
  function vertagen(weg: string) {
    api(weg, 'POST', { id: hinweis.id }).catch(() => undefined)
    weiter()
  }

  const spaeterWeg = auswahl?.spaeter_url
  const schliessen = spaeterWeg ? () => vertagen(spaeterWeg) : lassen

  // What can't be answered at the moment must not hold the member up.
  const schliessbar = !wichtig || fehler !== '' || spaeterWeg !== undefined

  return (
    <Hinweisblatt
      hinweis={hinweis}
      schild={wichtig ? t('hw.wichtig', 'Wichtig') : (auswahl?.pimo ?? t('hw.neu', 'Neu'))}
      onZu={schliessbar ? schliessen : undefined}
    >
      {auswahl ? (
        <Raumauswahl
          id={hinweis.id}
          auswahl={auswahl}
          gewaehlt={gewaehlt}
          onGewaehlt={(raum, fragt) => {
            setGewaehlt((bisher) => [...bisher, raum])
            if (fragt) setFrageZu((bisher) => bisher || raum)
          }}
          melden={setFehler}
        />
      ) : null}
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      {annahme ? (
        <Schrift art="neben" staerke={600} farbe="korall">
          <Weblink
            weg={istVertrag(hinweis) ? '/promoter/vertrag' : '/agb'}
            text={
              istVertrag(hinweis)
                ? t('hw.vertrag_lesen', 'Promoter-Vertrag lesen')
                : t('hw.agb_lesen', 'AGB lesen')
            }
          />
        </Schrift>
      ) : null}
      {wichtig ? <SchalterZeile label={haken(hinweis)} wert={gelesen} setzen={setGelesen} /> : null}
      <Knopf titel={hauptknopf(hinweis)} onPress={ja} laedt={laeuft} disabled={wichtig && !gelesen} />
      {zweit?.knopf ? <Knopf leise titel={zweit.knopf} onPress={zweites} disabled={laeuft} /> : null}
      {auswahl?.fragen && frageZu ? (
        <Knopf leise titel={auswahl.fragen} onPress={fragen} disabled={laeuft} />
      ) : null}
      {neuheit ? (
        <Textknopf
          mittig
          titel={
            (auswahl && (gewaehlt.length ? auswahl.fertig : auswahl.nein)) ??
            spaeter ??
            t('nh.spaeter', 'Später')
          }
          onPress={lassen}
        />
      ) : null}
      {spaeterWeg && auswahl.spaeter && !gewaehlt.length ? (
        <Textknopf mittig titel={auswahl.spaeter} onPress={schliessen} />
      ) : null}
    </Hinweisblatt>
  )
}
