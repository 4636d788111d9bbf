import { useFocusEffect } from 'expo-router'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useEinfach } from '@/shell/einfach/einfach'
import { Chip } from '@/shell/kit/feld/Chip'
import { GrossKnopf } from '@/shell/kit/GrossKnopf'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { chatsZahlLaden } from '@/shell/leiste/chatsZahl'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { anrufOeffnen } from '../anrufOeffnen'
import { LaufenderAnruf } from '../gruppe/LaufenderAnruf'
import { nurImBrowser } from '../nurImBrowser'
import { AnrufPlanen } from '../planen/AnrufPlanen'
import type { Anrufeintrag, GeplanteAnrufe, LaufenderGruppenanruf } from '../typen'
import { Anrufzeile } from './Anrufzeile'
import { anruflinkTeilen } from './anruflink'
import { Geplante } from './Geplante'
import { NeuerAnruf } from './NeuerAnruf'

/** The button to begin a planned call shows in time. */
const PLAENE_MS = 30_000
const LAUFENDE_MS = 8000

/** Who has called, who was missed, and the way to call somebody. */
export function Anrufe({ reiter }: { reiter?: boolean }) {
  const satz = useDaten<{ anrufe: Anrufeintrag[] }>('/me/anrufliste')
  const plaene = useDaten<GeplanteAnrufe>('/me/anrufe-geplant', { alle: PLAENE_MS })
  const laufende = useDaten<{ anrufe: LaufenderGruppenanruf[] }>('/me/gruppenanrufe', { alle: LAUFENDE_MS })
  const { tu, fehler } = useTun()
  const [gesagt, setGesagt] = useState('')
  const [plant, setPlant] = useState(false)
  const mitLink = useFunktionen().an('anruf_link')
  const [waehlt, setWaehlt] = useState(false)
  const [favoriten, setFavoriten] = useState(false)
  const einfach = useEinfach()

  useFocusEffect(
    useCallback(() => {
      api('/me/anrufliste/gesehen', 'POST')
        .then(chatsZahlLaden)
        .catch(() => undefined)
    }, []),
  )

  const zurueckrufen = ({ match_id, ...wer }: Anrufeintrag, video: boolean) =>
    void tu(() => anrufOeffnen({ ...wer, chat_id: match_id }, video))

  const verlinken = () => void tu(async () => setGesagt(await anruflinkTeilen()))

  const kannPlanen = plaene.daten?.an === true && !plaene.fehler
  const titel = t('wa.anrufe', 'Anrufe')
  const filtern = () => setFavoriten(!favoriten)
  return (
    <>
      <Seite
        titel={reiter ? undefined : titel}
        zurueck="/(tabs)/matches"
        breite="liste"
        kopf={
          <>
            {reiter ? <Kopf titel={titel} /> : null}
            <View style={[stil.kopf, einfach && stil.einfach]}>
              {einfach ? (
                <>
                  <GrossKnopf
                    voll
                    icon="call"
                    titel={t('ea.jemanden_anrufen', 'Jemanden anrufen')}
                    onPress={() => setWaehlt(true)}
                  />
                  {kannPlanen ? (
                    <GrossKnopf
                      voll
                      leise
                      icon="calendar"
                      titel={t('wa.anruf_planen', 'Anruf planen')}
                      onPress={() => setPlant(true)}
                    />
                  ) : null}
                  <GrossKnopf
                    voll
                    leise
                    icon={favoriten ? 'heart' : 'heart-outline'}
                    titel={
                      favoriten
                        ? t('ea.alle_anrufe', 'Alle Anrufe zeigen')
                        : t('ea.nur_favoriten', 'Nur Favoriten zeigen')
                    }
                    onPress={filtern}
                  />
                </>
              ) : (
                <>
                  <Knopf
                    klein
                    icon="call"
                    titel={t('wa.neuer_anruf', 'Neuer Anruf')}
                    onPress={() => setWaehlt(true)}
                  />
                  {kannPlanen ? (
                    <Knopf
                      klein
                      leise
                      icon="calendar"
                      titel={t('wa.anruf_planen', 'Anruf planen')}
                      onPress={() => setPlant(true)}
                    />
                  ) : null}
                  {mitLink ? (
                    <Knopf klein leise icon="link" titel={t('al.titel', 'Anruflink')} onPress={verlinken} />
                  ) : null}
                  <Chip an={favoriten} text={t('wa.favoriten', 'Favoriten')} onPress={filtern} />
                </>
              )}
            </View>
            {gesagt ? (
              <View style={stil.kopf}>
                <Hinweis art="ok" text={gesagt} />
              </View>
            ) : null}
            {laufende.daten?.anrufe
              .filter(({ mein_status }) => mein_status !== 'drin')
              .map((anruf) => (
                <LaufenderAnruf key={anruf.id} anruf={anruf} wessen={anruf.gruppe ?? anruf.von_name} />
              ))}
            <Geplante
              geplant={(!plaene.fehler && plaene.daten?.geplant) || []}
              tu={tu}
              neuLaden={plaene.neuLaden}
            />
            {anrufMoeglich() ? null : (
              <View style={stil.kopf}>
                <Hinweis text={nurImBrowser()} />
              </View>
            )}
          </>
        }
        daten={satz}
        fehler={fehler}
        leer={({ anrufe }) =>
          anrufe.some(({ favorit }) => favorit || !favoriten) ? undefined : <Keine favoriten={favoriten} />
        }
      >
        {({ anrufe }) =>
          anrufe
            .filter(({ favorit }) => favorit || !favoriten)
            .map((anruf) => (
              <Anrufzeile
                key={anruf.anruf_id}
                anruf={anruf}
                onAnrufen={(video) => zurueckrufen(anruf, video)}
              />
            ))
        }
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

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.m,
  },
  einfach: { flexDirection: 'column', flexWrap: 'nowrap' },
})
