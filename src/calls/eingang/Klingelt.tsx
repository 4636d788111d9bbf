import { router } from 'expo-router'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ziel } from '@/chats/ziel'
import { klingeln, klingelnStoppen } from '@/platform/anruf/bruecke'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Anrufgrund } from '../Anrufgrund'
import { Anrufknopf } from '../Anrufknopf'
import { ablehnen, annehmen } from '../annehmen'
import { eingehendText } from '../anruf/anruftexte'
import { nurImBrowser } from '../nurImBrowser'
import type { WartenderAnruf } from '../typen'

interface Props {
  anruf: WartenderAnruf
  onBeantwortet: () => void
}

/** Somebody calls: their face above everything, until the member answers or it stops. */
export function Klingelt({ anruf: { anruf_id, match_id, name, von, foto, video }, onBeantwortet }: Props) {
  const rand = useSafeAreaInsets()
  const moeglich = anrufMoeglich()

  useEffect(() => {
    klingeln(anruf_id)
    return () => klingelnStoppen(anruf_id)
  }, [anruf_id])

  const antworten = (wie: (id: string) => unknown) => () => {
    onBeantwortet()
    wie(anruf_id)
  }

  return (
    <Schicht name={eingehendText(video)} onZu={antworten(ablehnen)}>
      <Anrufgrund style={[stil.grund, { paddingTop: rand.top + 64, paddingBottom: rand.bottom + 48 }]}>
        <View style={stil.wer}>
          <Schrift art="neben" farbe="#e9dcf5">
            🔒 {eingehendText(video)}
          </Schrift>
          <Rund name={name} uid={von} foto={foto} groesse={128} />
          <Schrift role="heading" art="titel" farbe="#ffffff" style={stil.mitte}>
            {name}
          </Schrift>
          {moeglich ? null : (
            <Schrift farbe="#ffffff" style={stil.mitte}>
              {nurImBrowser()}
            </Schrift>
          )}
        </View>
        <View style={stil.antworten}>
          <Anrufknopf
            benannt
            art="auflegen"
            icon="call"
            label={t('gc.ablehnen', 'Ablehnen')}
            onPress={antworten(ablehnen)}
          />
          {moeglich ? (
            <Anrufknopf
              benannt
              art="annehmen"
              icon={video ? 'videocam' : 'call'}
              label={t('gc.annehmen', 'Annehmen')}
              onPress={antworten(annehmen)}
            />
          ) : match_id ? (
            <Anrufknopf
              benannt
              art="annehmen"
              icon="chatbubble-ellipses"
              label={t('wa.im_chat', 'Zum Chat')}
              onPress={antworten(() => router.push(ziel({ chat_id: match_id })))}
            />
          ) : null}
        </View>
      </Anrufgrund>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  grund: { justifyContent: 'space-between', paddingHorizontal: RAND },
  wer: { alignItems: 'center', gap: ABSTAND.l },
  mitte: { textAlign: 'center' },
  antworten: { flexDirection: 'row', justifyContent: 'space-evenly' },
})
