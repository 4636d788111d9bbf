import { useState } from 'react'
import { Modal, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useEinfach } from '@/shell/einfach/einfach'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useHier } from '../hier'
import { KopfKnopf } from '../KopfKnopf'
import type { ChatTreffer } from '../typen'

interface Props {
  id: string
  name: string
  offen: boolean
  onZu: () => void
}

/** Finds words in a chat while they are typed; they stay for the next search. */
export function ChatSuche({ id, name, offen, onZu }: Props) {
  const [text, setText] = useState('')
  const worte = text.trim()
  const suche = offen && worte.length >= 2 ? pfad`/me/chats/${id}/suche?q=${worte}` : null
  const { daten, fehler } = useDaten<ChatTreffer>(suche)
  const rand = useSafeAreaInsets()
  const einfach = useEinfach()
  const { hinScrollen } = useHier()
  return (
    <Modal visible={offen} animationType="fade" onRequestClose={onZu}>
      <View style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top }]}>
        <TastaturRaum unten={0}>
          {/* The field comes first, as the keyboard's focus goes to the first thing in a dialog. */}
          <View style={stil.kopf}>
            <View style={stil.feld}>
              <Suchfeld
                fokus
                wert={text}
                onChange={setText}
                hinweis={t('gc.suchen_platz', 'Im Chat suchen …')}
                style={{ backgroundColor: F.pflaume }}
              />
            </View>
            <KopfKnopf name="arrow-back" label={t('ent.zurueck', 'Zurück')} gross={einfach} onPress={onZu} />
          </View>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={stil.treffer}>
            {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
            {daten?.treffer.map(({ id, von_mir, at, text }) => (
              <Tippflaeche
                key={id}
                role="button"
                onPress={() => {
                  onZu()
                  hinScrollen(id)
                }}
              >
                <Karte>
                  <Text style={{ color: F.nebel }}>
                    {von_mir ? t('gc.du', 'Du') : name} · {wann(at)}
                  </Text>
                  <Text style={[stil.text, { color: F.milch }]}>{text}</Text>
                </Karte>
              </Tippflaeche>
            ))}
            {daten && !daten.treffer.length ? (
              <Text style={[stil.text, { color: F.nebel }]}>{t('gc.suchen_nichts', 'Nichts gefunden.')}</Text>
            ) : null}
          </ScrollView>
        </TastaturRaum>
      </View>
    </Modal>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  kopf: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingLeft: 6,
    paddingRight: 12,
  },
  feld: { flex: 1 },
  treffer: { gap: 10, padding: 12 },
  text: { fontSize: 15, lineHeight: 21 },
})
