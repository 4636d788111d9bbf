import { type Href, useNavigation } from 'expo-router'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { ChatZeile } from '@/chats/zeile/typen'
import { istOffen, ziel } from '@/chats/zeile/ziel'
import { HinweisePopup } from '@/mitteilungen/hinweise/HinweisePopup'
import { Liste, type ListeRef } from '@/platform/liste/Liste'
import { ZEIGT_SELBST } from '@/platform/push/push'
import { HalloEinlader } from '@/promoter/HalloEinlader'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { useEinfach } from '@/shell/einfach/einfach'
import { KontoKnopf } from '@/shell/einfach/KontoKnopf'
import { PersonHinzufuegen } from '@/shell/einfach/PersonHinzufuegen'
import { Danach } from '@/shell/kit/Danach'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { useZiehen } from '@/shell/kit/seite/useZiehen'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { useKamera } from '@/shell/wege/useKamera'
import { rollkreis } from '@/shell/wibo/rahmen'
import { WiboStrecke } from '@/shell/wibo/WiboStrecke'
import { AblaufHinweis } from './AblaufHinweis'
import { Anfragen } from './Anfragen'
import { ChatsLeer } from './ChatsLeer'
import { ChatsZeile } from './ChatsZeile'
import { FilterChips } from './filter/FilterChips'
import type { Filter } from './filter/filter'
import { listeAnlegen, useListen } from './filter/useListen'
import { gezeigt } from './gezeigt'
import type { Halt } from './halten/Gehalten'
import { NeueStreifen } from './NeueStreifen'
import { Ordner } from './ordner/Ordner'
import { useOrdner } from './ordner/useOrdner'
import { PimoZeile } from './PimoZeile'
import { tippen } from './tippen'
import { LEER, usePosteingang } from './usePosteingang'
import { ChatsMenue } from './wege/ChatsMenue'
import { NeuerChat } from './wege/NeuerChat'
import { WegeWeiter } from './wege/WegeWeiter'

const PushHinweis = nachgeladen(async () => (await import('@/mitteilungen/push/PushHinweis')).PushHinweis)
const Gehalten = nachgeladen(async () => (await import('./halten/Gehalten')).Gehalten)
const VirusKopfKnopf = nachgeladen(
  async () => (await import('@/promoter/spiel/VirusKopfKnopf')).VirusKopfKnopf,
)
const KontaktHinzufuegen = nachgeladen(
  async () => (await import('@/friends/hinzufuegen/KontaktHinzufuegen')).KontaktHinzufuegen,
  ({ offen }) => offen,
)

/** Pimo stands above the button for a new chat. */
const UEBER_KNOPF = 70

type Parameter = Partial<Record<'neu' | 'suche', string>>

interface Props {
  /** It stands beside the talk at this address, and opens others in its place. */
  daneben?: { offen: string; oeffnen: (ort: Href) => void }
}

/** Every conversation of the member, and who would like to begin one. */
export function Chats({ daneben }: Props) {
  const { eingang, neuLaden, ladefehler, tun, laeuft, fehler, dank } = usePosteingang(daneben !== undefined)
  const einfach = useEinfach()
  const { token } = useKonto()
  const [gewaehlt, setFilter] = useState<Filter>('alle')
  // Simple mode has no chips, so none that would end a choice made before.
  const filter = einfach ? 'alle' : gewaehlt
  const [suche, setSuche] = useState('')
  const ordner = useOrdner(neuLaden)
  const { archiv, gesperrte } = ordner
  const { listen, listenLaden } = useListen()
  const ziehen = useZiehen(neuLaden)
  const liste = useRef<ListeRef>(null)
  const [rollen] = useState(() => hoererkreis<number>())

  const { neu, suche: gesuchter = '' } = useParameter<Parameter>()
  const navigation = useNavigation<{ setParams: (neu: Parameter) => void }>()
  const gratis = useFunktionen().an('gratis_chat')
  const [sucht, setSucht] = useState(false)
  /** Whom the search for people begins with: typed above, or of a friend's link. */
  const [wen, setWen] = useState('')
  const kontaktSuchen = () => {
    setWen(suche.trim())
    setSucht(true)
  }
  useEffect(() => {
    if (neu !== 'kontakt') return
    // Once: whoever comes back to the tab wants their chats.
    navigation.setParams({ neu: undefined, suche: undefined })
    setWen(gesuchter)
    setSucht(true)
  }, [neu, gesuchter, navigation])

  const gehen = useGehen()
  const kamera = useKamera()
  const oeffnen = (...wohin: Parameters<typeof ziel>) => (daneben?.oeffnen ?? gehen)(ziel(...wohin))
  const [antippen] = useState(() => tippen(oeffnen))

  const sicht = useMemo(
    () => eingang && gezeigt(eingang, { filter, suche, einfach, archiv, gesperrte }),
    [eingang, filter, suche, einfach, archiv, gesperrte],
  )
  const versunken = sicht?.zeilen.find((zeile) => zeile.versunken)
  const onTippen = useCallback((zeile: ChatZeile) => antippen(zeile, einfach), [antippen, einfach])
  const onPerson = useCallback(
    ({ user_id: id = '' }: ChatZeile) => gehen({ pathname: '/kontakt/[id]', params: { id } }),
    [gehen],
  )

  const [gehalten, setGehalten] = useState<Halt>()
  // As it stands now: the two may part while its sheet is open.
  const zeile = eingang?.chats.find(({ id }) => id === gehalten?.zeile.id)
  // What is locked goes out of sight with its folder.
  const haelt = gehalten && zeile && (gesperrte || !zeile.gesperrt) ? { ...gehalten, zeile } : undefined
  const loslassen = () => setGehalten(undefined)
  const onHalten = useCallback(
    (zeile: ChatZeile) =>
      einfach
        ? void tun(async () => (await import('./zeilenMenue')).zeilenMenue(zeile))
        : setGehalten({ zeile, was: 'zeile' }),
    [einfach, tun],
  )
  const onPersonHalten = useCallback((zeile: ChatZeile) => setGehalten({ zeile, was: 'person' }), [])

  const neueListe = () =>
    void tun(async () => {
      const neu = await listeAnlegen()
      if (!neu) return undefined
      await listenLaden()
      setFilter(`liste:${neu.id}`)
      return ''
    })

  const [chatsVon, chatsBis] = [useRef<ViewInstance>(null), useRef<ViewInstance>(null)]
  const team = [useRef<ViewInstance>(null), useRef<ViewInstance>(null)] as const
  // Whoever has no chat yet can greet the team.
  const [von, bis] =
    gratis && sicht && !sicht.zeilen.length && !sicht.anfragen.length ? team : [chatsVon, chatsBis]

  const teilkarteOben = useRef(0)
  const zurTeilkarte = () => liste.current?.zumFuss(() => teilkarteOben.current - ABSTAND.s)

  // What came of a deed stands above the list, and the member may be far below.
  useEffect(() => {
    if (fehler || dank) liste.current?.zu(0)
  }, [fehler, dank])

  const meldung = fehler ? (
    <Hinweis art="fehler" text={fehler} />
  ) : ladefehler ? (
    <Fehler text={ladefehler} nochmal={neuLaden} />
  ) : dank ? (
    <Hinweis art="ok" text={dank} />
  ) : null

  const kopf = (
    <View style={[stil.breite, stil.kopf]}>
      <Kopf
        titel={t('ui.tab_chats', 'Chats')}
        unter={
          eingang?.ungelesen ? t('pe.ungelesen_n', '{n} ungelesen', { n: eingang.ungelesen }) : undefined
        }
        rechts={
          einfach ? (
            <KontoKnopf />
          ) : (
            <Danach>
              {() => (
                <>
                  {daneben ? null : <VirusKopfKnopf kompakt onZeigen={zurTeilkarte} />}
                  {kamera ? (
                    <Rundknopf icon="camera" label={t('cl.kamera', 'Kamera')} onPress={() => kamera()} />
                  ) : null}
                  <ChatsMenue onKontakt={kontaktSuchen} />
                </>
              )}
            </Danach>
          )
        }
      />
      {einfach && gratis ? (
        <View style={stil.meldung}>
          <PersonHinzufuegen onNummer={kontaktSuchen} />
        </View>
      ) : null}
      <View style={stil.suche}>
        <Suchfeld
          wert={suche}
          onChange={setSuche}
          hinweis={t('pe.suchen', 'Suchen')}
          style={{ backgroundColor: F.pflaume }}
        />
      </View>
      {/* Their room is there from the start: what loads below them must not push it down. */}
      {einfach || sicht?.imArchiv ? null : (
        <FilterChips
          eingang={eingang ?? LEER}
          zeilen={sicht?.ordner ?? LEER.chats}
          listen={listen}
          filter={filter}
          onWahl={setFilter}
          onNeueListe={neueListe}
        />
      )}
      {eingang && sicht ? (
        <>
          {meldung ? <View style={stil.meldung}>{meldung}</View> : null}
          {eingang.medien_ablauf ? (
            <View style={stil.meldung}>
              <AblaufHinweis a={eingang.medien_ablauf} />
            </View>
          ) : null}
          {ZEIGT_SELBST || daneben ? null : (
            <PushHinweis anlass={eingang.chats.length + eingang.anfragen.length > 0} />
          )}
          <View ref={chatsVon} />
          {daneben ? null : <Danach>{() => <HalloEinlader />}</Danach>}
          <Anfragen anfragen={sicht.anfragen} laeuft={laeuft} onOeffnen={oeffnen} onTun={tun} />
          <NeueStreifen neue={sicht.neue} onOeffnen={oeffnen} />
          {sicht.pimo ? <PimoZeile pimo={sicht.pimo} /> : null}
          <Ordner eingang={eingang} sicht={sicht} ordner={ordner} onTun={tun} />
          {/* Whose chats could not be loaded may have many. */}
          {istLeer(sicht) && !(ladefehler && !eingang.chats.length) ? (
            <ChatsLeer gesucht={suche.trim() !== ''} filter={filter} onKontakt={kontaktSuchen} />
          ) : null}
        </>
      ) : (
        <View style={stil.rand}>
          <Umrisse />
        </View>
      )}
    </View>
  )

  return (
    <Seite
      rolltSelbst
      daneben={daneben !== undefined}
      wibo={daneben ? undefined : { ueber: gratis && !einfach ? UEBER_KNOPF : 0 }}
    >
      <Liste
        ref={liste}
        data={sicht?.zeilen ?? []}
        wahl={[filter, suche, archiv, gesperrte].join()}
        extraData={`${versunken?.id} ${daneben?.offen}`}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={kopf}
        ListFooterComponent={
          eingang && !sicht?.imArchiv && !sicht?.imSchloss ? (
            <View style={stil.breite}>
              <WegeWeiter
                einstieg={eingang.einstieg}
                daneben={daneben !== undefined}
                anfang={chatsBis}
                team={team}
                onKontakt={kontaktSuchen}
                onTeilkarte={(y) => {
                  teilkarteOben.current = y
                }}
              />
            </View>
          ) : null
        }
        onScroll={({ nativeEvent: { contentOffset } }) => {
          rollkreis.melden(contentOffset.y)
          rollen.melden(contentOffset.y)
        }}
        refreshControl={ziehen}
        contentContainerStyle={stil.inhalt}
        renderItem={({ item }) => (
          <View style={stil.breite}>
            {item === versunken ? <Zwischentitel text={t('pe.versunken', 'Länger nicht geöffnet')} /> : null}
            <ChatsZeile
              {...(daneben && istOffen(item, daneben.offen)
                ? { zeile: gelesen(item), offen: true }
                : { zeile: item })}
              imArchiv={sicht?.imArchiv}
              onTippen={onTippen}
              onHalten={onHalten}
              onPerson={onPerson}
              onPersonHalten={onPersonHalten}
            />
          </View>
        )}
      />
      <Danach>
        {() => (
          <>
            {eingang && !daneben ? <WiboStrecke id="chat-liste" von={von} bis={bis} liste={liste} /> : null}
            {gratis && !einfach ? <NeuerChat rollen={rollen} /> : null}
            {haelt ? <Gehalten {...haelt} listen={listen} onZu={loslassen} onTun={tun} /> : null}
            {daneben ? null : <HinweisePopup token={token} nurAnstoss />}
            <KontaktHinzufuegen
              offen={sucht && (gratis || wen !== '')}
              wen={wen}
              onZu={() => setSucht(false)}
              onNeu={neuLaden}
            />
          </>
        )}
      </Danach>
    </Seite>
  )
}

/** What stands open beside the list is read before the list hears of it. */
const gelesen = (zeile: ChatZeile): ChatZeile => ({ ...zeile, ungelesen: 0, markiert: false })

const istLeer = ({ anfragen, neue, zeilen, archivierte, pimo }: ReturnType<typeof gezeigt>) =>
  !anfragen.length && !neue.length && !zeilen.length && !archivierte.length && !pimo

const stil = StyleSheet.create({
  // On a wide screen a row stays within one glance.
  breite: { width: '100%', maxWidth: BREITE.liste, alignSelf: 'center' },
  kopf: { paddingBottom: ABSTAND.xs },
  inhalt: { paddingBottom: 90 },
  rand: { paddingHorizontal: RAND },
  suche: { paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  meldung: { paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
