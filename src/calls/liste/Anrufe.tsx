import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { beiPush } from '@/platform/push/push'
import { useFokus } from '@/platform/useFokus'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { chatsZahlLaden } from '@/shell/leiste/chatsZahl'
import { ABSTAND, RAND } from '@/shell/masse'
import { badgeAbgleichen } from '@/shell/push/aufraeumen'
import { pushDaten } from '@/shell/push/pushDaten'
import { t } from '@/shell/texte'
import { nurImBrowser } from '../nurImBrowser'
import { AnrufPlanen } from '../planen/AnrufPlanen'
import type { Anrufliste, GeplanteAnrufe } from '../typen'
import { Anrufzeile } from './Anrufzeile'
import { anruflinkTeilen } from './anruflink'
import { Geplante } from './Geplante'
import { Laufende } from './Laufende'
import { NeuerAnruf } from './NeuerAnruf'
import { rufen } from './rufen'
import { Wege } from './Wege'

/** The button to begin a planned call shows in time. */
const PLAENE_MS = 30_000

/** Who has called, who was missed, and the way to call somebody. */
export function Anrufe({ reiter }: { reiter?: boolean }) {
  const satz = useDaten('/me/anrufliste', {
    lesen: (antwort: Anrufliste) => mitLeerem(antwort, { anrufe: [] }),
  })
  const plaene = useDaten<GeplanteAnrufe>('/me/anrufe-geplant', { alle: PLAENE_MS })
  const { neuLaden } = plaene
  useEffect(
    () => beiPush((daten) => void (pushDaten(daten).art?.startsWith('anrufplan') && neuLaden())),
    [neuLaden],
  )
  const { tu, fehler } = useTun()
  const [gesagt, setGesagt] = useState('')
  const [plant, setPlant] = useState(false)
  const mitLink = useFunktionen().an('anruf_link')
  const [waehlt, setWaehlt] = useState(false)
  const [favoriten, setFavoriten] = useState(false)

  useFokus(
    useCallback(() => {
      api('/me/anrufliste/gesehen', 'POST')
        .then(() => Promise.all([chatsZahlLaden(), badgeAbgleichen()]))
        .catch(() => undefined)
    }, []),
  )

  const verlinken = () => void tu(async () => setGesagt(await anruflinkTeilen()))

  const kannPlanen = plaene.daten?.an !== false && !plaene.fehler
  const geplant = plaene.fehler ? undefined : plaene.daten?.geplant
  const titel = t('wa.anrufe', 'Anrufe')
  return (
    <>
      <Seite
        titel={reiter ? undefined : titel}
        zurueck="/(tabs)/matches"
        breite="liste"
        kopf={
          <>
            {reiter ? <Kopf titel={titel} /> : null}
            <Wege
              onWaehlen={() => setWaehlt(true)}
              onPlanen={kannPlanen ? () => setPlant(true) : undefined}
              onVerlinken={mitLink ? verlinken : undefined}
              favoriten={favoriten}
              onFiltern={() => setFavoriten(!favoriten)}
            />
            <Platz>
              {gesagt ? (
                <View style={stil.hinweis}>
                  <Hinweis art="ok" text={gesagt} />
                </View>
              ) : null}
            </Platz>
            <Laufende />
            {anrufMoeglich() ? null : (
              <View style={stil.hinweis}>
                <Hinweis text={nurImBrowser()} />
              </View>
            )}
          </>
        }
        daten={satz}
        fehler={fehler}
      >
        {({ anrufe }) => {
          const gezeigte = anrufe.filter(({ favorit }) => favorit || !favoriten)
          return (
            <>
              <Platz>
                {geplant?.length ? <Geplante geplant={geplant} tu={tu} neuLaden={plaene.neuLaden} /> : null}
              </Platz>
              <Zwischentitel text={t('wa.zuletzt', 'Zuletzt')} />
              {gezeigte.map((anruf) => (
                <Anrufzeile
                  key={anruf.anruf_id}
                  anruf={anruf}
                  onAnrufen={(video) => void tu(() => rufen(anruf, video))}
                />
              ))}
              {gezeigte.length ? null : <Keine favoriten={favoriten} />}
            </>
          )
        }}
      </Seite>
      <NeuerAnruf offen={waehlt} onZu={() => setWaehlt(false)} />
      {plant ? <AnrufPlanen onZu={() => setPlant(false)} onFertig={plaene.neuLaden} /> : null}
    </>
  )
}

const Keine = ({ favoriten }: { favoriten: boolean }) =>
  favoriten ? (
    <Leer
      icon="heart"
      titel={t('wa.favoriten', 'Favoriten')}
      text={t('wa.fav_leer', 'Noch keine Favoriten. Markiere Chats als Favorit — sie erscheinen hier.')}
    />
  ) : (
    <Leer
      icon="call"
      titel={t('wa.anrufe', 'Anrufe')}
      text={t(
        'wa.anrufe_leer',
        'Noch keine Anrufe. Ruf einen Freund an — gratis, direkt von Gerät zu Gerät.',
      )}
    />
  )

const stil = StyleSheet.create({ hinweis: { paddingHorizontal: RAND, paddingBottom: ABSTAND.m } })
