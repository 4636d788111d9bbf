import { router } from 'expo-router'
import { useCallback, useMemo, useState } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Liste } from '@/platform/Liste'
import { sg, useEinfach } from '@/shell/einfach'
import { KontoKnopf } from '@/shell/KontoKnopf'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Kopf } from '@/shell/kit/Kopf'
import { Suchfeld } from '@/shell/kit/Suchfeld'
import { sprache, t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { Anfragen } from './Anfragen'
import { ChatsLeer } from './ChatsLeer'
import { ChatsZeile } from './ChatsZeile'
import { FilterChips } from './FilterChips'
import type { Filter } from './filter'
import { gezeigt } from './gezeigt'
import { NeueStreifen } from './NeueStreifen'
import { PimoZeile } from './PimoZeile'
import { tippen } from './tippen'
import type { ChatZeile } from './typen'
import { usePosteingang } from './usePosteingang'
import { Zwischentitel } from './Zwischentitel'
import { zeilenMenue } from './zeilenMenue'
import { ziel } from './ziel'

const oeffnen = (zeile: Parameters<typeof ziel>[0], antworten?: boolean) =>
  router.push(ziel(zeile, antworten))

const personZeigen = ({ user_id: id = '' }: ChatZeile) =>
  router.push({ pathname: '/kontakt/[id]', params: { id } })

/** Every conversation of the member, and who would like to begin one. */
export function Chats() {
  const { eingang, neuLaden, tun, laeuft, fehler, dank } = usePosteingang()
  const [filter, setFilter] = useState<Filter>('alle')
  const [suche, setSuche] = useState('')
  const [zieht, setZieht] = useState(false)
  const [antippen] = useState(() => tippen(oeffnen))
  const einfach = useEinfach()
  const rand = useSafeAreaInsets()

  const sicht = useMemo(
    () => eingang && gezeigt(eingang, { filter, suche, einfach }),
    [eingang, filter, suche, einfach],
  )
  const versunken = sicht?.zeilen.find((zeile) => zeile.versunken)
  const onTippen = useCallback((zeile: ChatZeile) => antippen(zeile, einfach), [antippen, einfach])
  const onMenue = useCallback((zeile: ChatZeile) => void tun(() => zeilenMenue(zeile)), [tun])

  async function ziehen() {
    setZieht(true)
    await neuLaden()
    setZieht(false)
  }

  const kopf = (
    <View style={[stil.breite, stil.kopf, { paddingTop: rand.top + 8 }]}>
      <Kopf
        titel={t('ui.tab_chats', 'Chats')}
        unter={
          eingang?.ungelesen ? t('pe.ungelesen_n', '{n} ungelesen', { n: eingang.ungelesen }) : undefined
        }
        rechts={einfach ? <KontoKnopf /> : null}
      />
      <View style={stil.suche}>
        <Suchfeld
          wert={suche}
          onChange={setSuche}
          hinweis={t('pe.suchen', 'Suchen')}
          style={{
            backgroundColor: F.pflaume,
            fontSize: sg(15, einfach),
            paddingVertical: einfach ? 16 : 11,
          }}
        />
      </View>
      {eingang && sicht ? (
        <>
          {einfach ? null : (
            <FilterChips eingang={eingang} zeilen={sicht.ordner} filter={filter} onWahl={setFilter} />
          )}
          {fehler ? <Meldung art="fehler" text={fehler} /> : null}
          {dank ? <Meldung art="ok" text={dank} /> : null}
          <Anfragen anfragen={sicht.anfragen} laeuft={laeuft} onOeffnen={oeffnen} onTun={tun} />
          <NeueStreifen neue={sicht.neue} onOeffnen={oeffnen} />
          {sicht.pimo ? <PimoZeile pimo={sicht.pimo} /> : null}
          {istLeer(sicht) ? <ChatsLeer gesucht={suche.trim() !== ''} gefiltert={filter !== 'alle'} /> : null}
        </>
      ) : null}
    </View>
  )

  return (
    <Liste
      // The rows are drawn once for each state of theirs: another language needs new ones.
      key={sprache}
      data={sicht?.zeilen ?? []}
      extraData={versunken}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={kopf}
      refreshControl={<RefreshControl refreshing={zieht} onRefresh={ziehen} tintColor={F.korall} />}
      contentContainerStyle={stil.inhalt}
      renderItem={({ item }) => (
        <View style={stil.breite}>
          {item === versunken ? <Zwischentitel text={t('pe.versunken', 'Länger nicht geöffnet')} /> : null}
          <ChatsZeile zeile={item} onTippen={onTippen} onPerson={personZeigen} onMenue={onMenue} />
        </View>
      )}
    />
  )
}

const istLeer = ({ anfragen, neue, zeilen, pimo }: ReturnType<typeof gezeigt>) =>
  !anfragen.length && !neue.length && !zeilen.length && !pimo

const Meldung = (meldung: { art: string; text: string }) => (
  <View style={stil.meldung}>
    <Hinweis {...meldung} />
  </View>
)

const stil = StyleSheet.create({
  // On a wide screen a row stays within one glance.
  breite: { width: '100%', maxWidth: 760, alignSelf: 'center' },
  kopf: { paddingBottom: 6 },
  inhalt: { paddingBottom: 90 },
  suche: { paddingHorizontal: 16, paddingVertical: 8 },
  meldung: { paddingHorizontal: 16, paddingTop: 10 },
})
