import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Posteingang } from '@/chats/typen'
import type { Freundschaften } from '@/friends/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { mitNamen } from '@/shell/schreibweise/mitNamen'
import { locale, t } from '@/shell/texte'
import { anrufOeffnen } from '../anrufOeffnen'
import { type Anrufbarer, anrufbare } from './anrufbare'
import { GrosseWege } from './GrosseWege'

/** Everybody whom the member can call. */
export function NeuerAnruf({ offen, onZu }: { offen: boolean; onZu: () => void }) {
  return (
    <Blatt hoch offen={offen} titel={t('wa.neuer_anruf', 'Neuer Anruf')} onClose={onZu}>
      <Leute onZu={onZu} />
    </Blatt>
  )
}

function Leute({ onZu }: { onZu: () => void }) {
  const freunde = useDaten<Freundschaften>('/me/freundschaften')
  const chats = useDaten<Posteingang>('/me/posteingang')
  const { tu, fehler } = useTun()
  const [suche, setSuche] = useState('')
  const einfach = useEinfach()
  // Without the chats the friends are enough to begin with.
  const alle = freunde.daten && anrufbare(freunde.daten.freunde, chats.daten?.chats ?? [], locale())
  const gefunden = alle && mitNamen(alle, suche)
  const meldung = fehler || freunde.fehler

  const anrufen = (wer: Anrufbarer, video: boolean) =>
    void tu(async () => {
      await anrufOeffnen(wer, video)
      onZu()
    })

  return (
    <>
      {alle?.length ? (
        <View style={stil.suche}>
          <Suchfeld wert={suche} onChange={setSuche} hinweis={t('ga.suchen', 'Kontakte suchen')} />
        </View>
      ) : null}
      <Blattrolle contentContainerStyle={stil.liste} keyboardShouldPersistTaps="handled">
        {meldung ? <Hinweis art="fehler" text={meldung} /> : null}
        {gefunden?.map((wer) => (
          <View key={wer.user_id} style={stil.zeile}>
            <Rund name={wer.name} uid={wer.user_id} foto={wer.foto} groesse={44} />
            <Schrift numberOfLines={1} style={stil.name}>
              {wer.name}
            </Schrift>
            {einfach ? (
              <GrosseWege name={wer.name} onAnrufen={(video) => anrufen(wer, video)} />
            ) : (
              <>
                <Rundknopf
                  icon="call"
                  label={`${t('wa.sprachanruf', 'Sprachanruf')}: ${wer.name}`}
                  groesse={44}
                  onPress={() => anrufen(wer, false)}
                />
                <Rundknopf
                  icon="videocam"
                  label={`${t('gc.videoanruf', 'Videoanruf')}: ${wer.name}`}
                  groesse={44}
                  onPress={() => anrufen(wer, true)}
                />
              </>
            )}
          </View>
        ))}
        {gefunden?.length === 0 ? (
          <Schrift farbe="nebel">
            {alle?.length
              ? t('wa.keine_treffer', 'Niemand gefunden.')
              : t('wa.keine_freunde', 'Zum Anrufen brauchst du zuerst Freunde — lade sie ein.')}
          </Schrift>
        ) : null}
      </Blattrolle>
    </>
  )
}

const stil = StyleSheet.create({
  suche: { paddingHorizontal: RAND, paddingBottom: ABSTAND.s },
  liste: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  // In large type the buttons find room below.
  zeile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.m },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 100 },
})
