import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, BREITE } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { beilagenworte } from '../../beilage/beilagenworte'
import { useHier } from '../../hier'
import type { ChatTreffer } from '../../verlauf/typen'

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
  const treffer = daten && (daten.treffer ?? [])
  const rand = useSafeAreaInsets()
  const { hinScrollen } = useHier()
  return (
    <Schicht offen={offen} name={t('gc.suchen_platz', 'Im Chat suchen …')} onZu={onZu}>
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
            <KopfKnopf name="chevron-back" label={t('ent.zurueck', 'Zurück')} onPress={onZu} />
          </View>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={stil.treffer}>
            {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
            {treffer?.map(({ id, von_mir, at, text, beilage }) => (
              <Tippflaeche
                key={id}
                role="button"
                onPress={() => {
                  onZu()
                  hinScrollen(id)
                }}
              >
                <Karte>
                  <Schrift art="neben" farbe="nebel">
                    {von_mir ? t('gc.du', 'Du') : name} · {wann(at)}
                  </Schrift>
                  <Schrift>{text || beilagenworte(beilage)}</Schrift>
                </Karte>
              </Tippflaeche>
            ))}
            {treffer?.length === 0 ? (
              <Schrift farbe="nebel">{t('gc.suchen_nichts', 'Nichts gefunden.')}</Schrift>
            ) : null}
          </ScrollView>
        </TastaturRaum>
      </View>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  kopf: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    alignSelf: 'center',
    gap: ABSTAND.xs,
    width: '100%',
    maxWidth: BREITE.liste,
    paddingVertical: ABSTAND.s,
    paddingLeft: ABSTAND.xs,
    paddingRight: ABSTAND.m,
  },
  feld: { flex: 1 },
  treffer: {
    alignSelf: 'center',
    gap: ABSTAND.s,
    width: '100%',
    maxWidth: BREITE.liste,
    padding: ABSTAND.m,
  },
})
