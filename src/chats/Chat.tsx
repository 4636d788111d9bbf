import { useLocalSearchParams, useNavigation, useRouter } from 'expo-router'
import { useCallback, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useBildschutz } from '@/media/useBildschutz'
import { Verfasser } from '@/media/Verfasser'
import type { ListeVonUntenRef } from '@/platform/ListeVonUnten'
import { api } from '@/shell/api'
import { Hinweis } from '@/shell/kit/Hinweis'
import { TastaturRaum } from '@/shell/kit/TastaturRaum'
import { zurueckOder } from '@/shell/kit/zurueckOder'
import { pfad } from '@/shell/pfad'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useTun } from '@/shell/useTun'
import { AnfrageKarte } from './AnfrageKarte'
import { AuswahlLeiste } from './AuswahlLeiste'
import { Bezug } from './Bezug'
import { ChatKopf } from './ChatKopf'
import { Gespraech } from './Gespraech'
import { istAnfrage } from './istAnfrage'
import { anfrageText, schreibsperre } from './lage'
import type { Nachricht } from './typen'
import { useAuswahl } from './useAuswahl'
import { useVerfassen } from './useVerfassen'
import { useVerlauf } from './useVerlauf'

type Parameter = { id: string } & Partial<Record<'name' | 'user' | 'foto' | 'entwurf' | 'antwort', string>>

/** Two members talk. */
export function Chat() {
  const { id, name = '', user, foto, entwurf, antwort } = useLocalSearchParams<Parameter>()
  const router = useRouter()
  const navigation = useNavigation<{ setParams: (neu: Partial<Parameter>) => void }>()
  const rand = useSafeAreaInsets()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const { verlauf, umzug, laden, nachrichtAendern, fehler: ladefehler } = useVerlauf(id)
  const verfassen = useVerfassen({ id, entwurf, laden, nachrichtAendern, melden: setFehler })
  const auswahl = useAuswahl(verlauf?.nachrichten)
  const liste = useRef<ListeVonUntenRef>(null)
  useBildschutz(verlauf?.bildschutz === true)

  // The screen stays as it is, with all that the member is just typing.
  const umziehen = useCallback((chat: string) => navigation.setParams({ id: chat }), [navigation])
  useEffect(() => {
    if (umzug) umziehen(umzug)
  }, [umzug, umziehen])

  const entscheiden = (anfrage: string, annehmen: boolean) =>
    tu(async () => {
      const weg = pfad`/me/direkt-anfrage/${anfrage}/${annehmen ? 'annehmen' : 'ablehnen'}`
      const { match_id } = await api<{ match_id: string }>(weg, 'POST')
      if (annehmen) umziehen(match_id)
      else zurueckOder(router, '/(tabs)/matches')
    })

  const reagieren = useCallback(
    (zu: Nachricht, emoji: string) =>
      tu(async () => {
        const neu = await api<Partial<Nachricht>>(pfad`/me/nachrichten/${zu.id}/reaktion`, 'POST', { emoji })
        await nachrichtAendern(zu.id, (nachricht) => ({ ...nachricht, ...neu }))
      }),
    [tu, nachrichtAendern],
  )

  const meldung = fehler || ladefehler
  const sperre = schreibsperre(verlauf, name)

  return (
    <View
      style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top, paddingBottom: rand.bottom }]}
    >
      <TastaturRaum onOffen={() => liste.current?.zumEnde()}>
        {auswahl.gewaehlt.length ? (
          <AuswahlLeiste
            gewaehlt={auswahl.gewaehlt}
            darfSchreiben={!sperre}
            onZu={auswahl.leeren}
            onAntworten={verfassen.antworten}
            onBearbeiten={verfassen.bearbeiten}
          />
        ) : (
          <ChatKopf id={id} name={name} user={user} foto={foto} verlauf={verlauf} />
        )}
        {meldung ? (
          <View style={stil.meldung}>
            <Hinweis art="fehler" text={meldung} />
          </View>
        ) : null}
        {verlauf?.anfrage ? (
          <AnfrageKarte
            text={anfrageText(verlauf, name)}
            anfrage={verlauf.anfrage}
            laeuft={laeuft}
            onEntscheiden={entscheiden}
          />
        ) : null}
        <View style={stil.gespraech}>
          {verlauf ? (
            <Gespraech
              key={id}
              ref={liste}
              verlauf={verlauf}
              name={name}
              auswahl={auswahl.ids}
              onWaehlen={auswahl.umschalten}
              onReagieren={reagieren}
            />
          ) : null}
        </View>
        <View style={stil.fuss}>
          {sperre ? (
            <View style={stil.meldung}>
              <Hinweis text={sperre} />
            </View>
          ) : (
            <Verfasser
              key={verfassen.begonnen}
              wert={verfassen.entwurf.text}
              setWert={verfassen.textSetzen}
              onSenden={verfassen.senden}
              onFehler={setFehler}
              platz={t('app.schreib', 'Schreib {name} …', { name })}
              fokus={antwort === '1' || verfassen.begonnen > 0}
              mediumPfad={istAnfrage(id) ? undefined : pfad`/me/chats/${id}/medium`}
              onMedium={() => laden()}
              oben={<Bezug entwurf={verfassen.entwurf} name={name} onZu={verfassen.loslassen} />}
            />
          )}
        </View>
      </TastaturRaum>
    </View>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  meldung: { paddingHorizontal: 12, paddingVertical: 8 },
  gespraech: { flex: 1 },
  // As wide as the rows of the talk above.
  fuss: { width: '100%', maxWidth: 760, alignSelf: 'center' },
})
