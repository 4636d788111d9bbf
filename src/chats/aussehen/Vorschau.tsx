import { StyleSheet, View } from 'react-native'
import { schrift, useDarstellung } from '@/shell/aussehen/darstellung'
import { meineFarbe, meineSchrift } from '@/shell/aussehen/useBlase'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Wirksam } from '@/shell/typen'
import { ChatHintergrund } from './ChatHintergrund'

/** A talk of two lines in the colours chosen. */
export function Vorschau({ wirksam }: { wirksam?: Wirksam }) {
  const groesse = schrift(15, useDarstellung())
  return (
    <View
      role="group"
      aria-label={t('ds.vorschau', 'Vorschau')}
      style={[stil.chat, { backgroundColor: F.nacht, borderColor: F.linie }]}
    >
      <ChatHintergrund w={wirksam} />
      <View style={[stil.blase, stil.deine, { backgroundColor: F.pflaumeHell }]}>
        <Schrift groesse={groesse}>{t('ds.v_du', 'Hallo! Wie gefällt dir die neue Farbe?')}</Schrift>
      </View>
      <View style={[stil.blase, stil.meine, { backgroundColor: meineFarbe(wirksam) }]}>
        <Schrift groesse={groesse} staerke={500} farbe={meineSchrift(wirksam)}>
          {t('ds.v_ich', 'Sieht super aus 😍')}
        </Schrift>
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  chat: {
    justifyContent: 'center',
    gap: ABSTAND.s,
    minHeight: 130,
    padding: ABSTAND.m,
    borderRadius: 16,
    borderWidth: 1,
    overflow: 'hidden',
  },
  blase: { maxWidth: '80%', paddingHorizontal: ABSTAND.m, paddingVertical: ABSTAND.s, borderRadius: 18 },
  deine: { alignSelf: 'flex-start', borderBottomLeftRadius: 6 },
  meine: { alignSelf: 'flex-end', borderBottomRightRadius: 6 },
})
