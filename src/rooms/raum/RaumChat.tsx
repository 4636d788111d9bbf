import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gespraech } from '@/chats/gespraech/Gespraech'
import { Chatseite } from '@/chats/schloss/Chatseite'
import { useBildschutz } from '@/media/useBildschutz'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { Unterkopf } from '@/shell/kit/seite/Unterkopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { raumart } from './raumart'
import { useRaumchat } from './useRaumchat'

/** All who are in a room talk. */
export function RaumChat({ raum, titel }: { raum: string; titel: string }) {
  const {
    daten: stand,
    seiten,
    verschlossen,
    fehler: ladefehler,
    status = 0,
    laden,
    nachrichtAendern,
  } = useRaumchat(raum)
  const art = useMemo(() => raumart({ raum, laden, nachrichtAendern }), [raum, laden, nachrichtAendern])
  const [fehler, setFehler] = useState('')
  useBildschutz(stand?.bildschutz === true)

  // Out of reach the talk stays in sight, with what waits to be sent; who may no longer see it does not.
  const weg = !verschlossen && ladefehler && status >= 400 && status < 500
  return (
    <Chatseite zu={verschlossen} laden={laden}>
      <Unterkopf titel={titel} zurueck="/(tabs)/matches" breite="liste" />
      {weg ? (
        <View style={stil.fehler}>
          <Fehler text={ladefehler} nochmal={laden} />
        </View>
      ) : (
        <Gespraech
          id={`raum ${raum}`}
          art={art}
          seiten={seiten}
          timer={stand?.timer}
          kopf={
            stand && (
              <Schrift art="klein" farbe="nebel" style={stil.wer}>
                {t('ui.du_als', 'Du schreibst als {name} · {n} Leute', {
                  name: stand.ich?.name ?? '',
                  n: stand.leute,
                })}
              </Schrift>
            )
          }
          leer={
            <Schrift farbe="nebel" style={stil.still}>
              {t('ui.chat_leer', 'Noch still hier. Sag hallo!')}
            </Schrift>
          }
          platz={t('ui.an_alle', 'An alle im Raum …')}
          fehler={fehler || ladefehler}
          nochmal={stand ? undefined : laden}
          onFehler={setFehler}
        />
      )}
    </Chatseite>
  )
}

const stil = StyleSheet.create({
  fehler: { padding: RAND },
  still: { padding: ABSTAND.xl, textAlign: 'center' },
  // As wide as the rows of the talk.
  wer: {
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
  },
})
