import { router } from 'expo-router'
import { useEffect, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { klingeln, klingelnStoppen } from '@/platform/anruf/bruecke'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Vorrang } from '@/shell/kit/blatt/Vorrang'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { benachrichtigungenWeg } from '@/shell/push/aufraeumen'
import { t } from '@/shell/texte'
import { Anrufgrund } from '../Anrufgrund'
import { Anrufknopf } from '../Anrufknopf'
import { Antworten } from '../Antworten'
import { ablehnen, annehmen } from '../annehmen'
import { eingehendText } from '../anruf/anruftexte'
import { annehmenNurImBrowser } from '../nurImBrowser'
import type { WartenderAnruf } from '../typen'
import { beantworten, wirdAngenommen } from './beantwortet'

/** Somebody calls: their face above everything, until the member answers or it stops. */
export function Klingelt({ anruf }: { anruf: WartenderAnruf }) {
  const { anruf_id, match_id, name, von, foto, video } = anruf
  const rand = useSafeAreaInsets()
  const moeglich = anrufMoeglich()

  const ja = useSyncExternalStore(wirdAngenommen.hoeren, wirdAngenommen.id, wirdAngenommen.id) === anruf_id

  useEffect(() => {
    if (ja) return
    // Behind other apps its notification has rung until now.
    benachrichtigungenWeg({ anruf_id })
    klingeln(anruf_id)
    return () => {
      klingelnStoppen(anruf_id)
      benachrichtigungenWeg({ anruf_id })
    }
  }, [anruf_id, ja])

  /** Nothing is accepted by it, and the other rings on. */
  const zumChat = (chat_id: string) => () => {
    beantworten(anruf_id)
    router.push({ pathname: '/chat/[id]', params: { id: chat_id } })
  }

  return (
    <Vorrang rang="klingelt">
      <Schicht name={eingehendText(video)} onZu={() => ablehnen(anruf_id)}>
        {/* It takes the focus itself, so that whoever is just typing answers nothing by mistake. */}
        <Anrufgrund
          tabIndex={-1}
          style={[stil.grund, { paddingTop: rand.top + 64, paddingBottom: rand.bottom + 48 }]}
        >
          <View style={stil.wer}>
            <Schrift art="neben" farbe="#e9dcf5">
              🔒 {eingehendText(video)}
            </Schrift>
            <Rund name={name} uid={von} foto={foto} groesse={128} />
            <Schrift role="heading" art="titel" farbe="#ffffff" style={stil.mitte}>
              {name}
            </Schrift>
            {moeglich && !ja ? null : (
              <Schrift aria-live="polite" farbe="#ffffff" style={stil.mitte}>
                {ja ? t('gc.verbinde', 'Verbinde …') : annehmenNurImBrowser()}
              </Schrift>
            )}
          </View>
          <Antworten>
            <Anrufknopf
              benannt
              art="auflegen"
              icon="call"
              label={t('gc.ablehnen', 'Ablehnen')}
              onPress={() => ablehnen(anruf_id)}
            />
            {ja ? null : moeglich ? (
              <Anrufknopf
                benannt
                art="annehmen"
                icon={video ? 'videocam' : 'call'}
                label={t('gc.annehmen', 'Annehmen')}
                onPress={() => annehmen(anruf)}
              />
            ) : match_id ? (
              <Anrufknopf
                benannt
                art="annehmen"
                icon="chatbubble-ellipses"
                label={t('wa.im_chat', 'Zum Chat')}
                onPress={zumChat(match_id)}
              />
            ) : null}
          </Antworten>
        </Anrufgrund>
      </Schicht>
    </Vorrang>
  )
}

const stil = StyleSheet.create({
  grund: { justifyContent: 'space-between', paddingHorizontal: RAND },
  wer: { alignItems: 'center', gap: ABSTAND.l },
  mitte: { textAlign: 'center' },
})
