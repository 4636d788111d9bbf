import { useFocusEffect, useLocalSearchParams, useNavigation, useRouter } from 'expo-router'
import { useCallback, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useBildschutz } from '@/media/useBildschutz'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { entscheiden } from '../anfrageTaten'
import { AuswahlLeiste } from '../auswahl/AuswahlLeiste'
import { FixiertLeiste } from '../auswahl/FixiertLeiste'
import { NachrichtBlatt } from '../auswahl/NachrichtBlatt'
import { useTaten } from '../auswahl/useTaten'
import { Gespraech } from '../gespraech/Gespraech'
import type { ZeitleisteRef } from '../gespraech/Zeitleiste'
import { istAnfrage } from '../istAnfrage'
import { useVerlauf } from '../useVerlauf'
import { Bezug } from '../verfassen/Bezug'
import { Unterwegs } from '../verfassen/Unterwegs'
import { useVerfassen } from '../verfassen/useVerfassen'
import { Verfasser } from '../verfassen/Verfasser'
import { AnfrageKarte } from './AnfrageKarte'
import { ChatKopf } from './ChatKopf'
import { anfrageText, schreibsperre } from './lage'

type Parameter = { id: string } & Partial<Record<'name' | 'user' | 'foto' | 'entwurf' | 'antwort', string>>

/** Two members talk. */
export function Chat() {
  const { id, name = '', user, foto, entwurf, antwort } = useLocalSearchParams<Parameter>()
  const router = useRouter()
  const navigation = useNavigation<{ setParams: (neu: Partial<Parameter>) => void }>()
  const rand = useSafeAreaInsets()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const stand = useVerlauf(id)
  const { verlauf, umzug, laden, fehler: ladefehler } = stand
  const verfassen = useVerfassen({ ...stand, id, entwurf, melden: setFehler })
  const taten = useTaten({ name, stand, verfassen, melden: setFehler })
  const liste = useRef<ZeitleisteRef>(null)
  useBildschutz(verlauf?.bildschutz === true)

  useFocusEffect(
    useCallback(() => {
      // The composer has the text now: a reload must not bring it back once it is sent.
      if (entwurf) navigation.setParams({ entwurf: undefined })
      // The screen stays as it is, with all that the member is just typing.
      if (umzug) navigation.setParams({ id: umzug })
    }, [entwurf, umzug, navigation]),
  )

  const anfrageEntscheiden = (anfrage: string, wie: 'annehmen' | 'ablehnen') =>
    tu(async () => {
      const { match_id } = await entscheiden(anfrage, wie)
      if (match_id) navigation.setParams({ id: match_id })
      else zurueckOder(router, '/(tabs)/matches')
    })

  const meldung = fehler || ladefehler
  const sperre = schreibsperre(verlauf, name)
  const { fixierte } = taten

  return (
    <View
      style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top, paddingBottom: rand.bottom }]}
    >
      <TastaturRaum onOffen={() => liste.current?.zumEnde()}>
        {taten.gewaehlt.length ? (
          <AuswahlLeiste
            gewaehlt={taten.gewaehlt}
            darfSchreiben={!sperre}
            fixiert={fixierte.istFixiert(taten.gewaehlt[0])}
            onZu={taten.auswahlZu}
            onTat={taten.tun}
          />
        ) : (
          <>
            <ChatKopf id={id} name={name} user={user} foto={foto} verlauf={verlauf} />
            <FixiertLeiste
              fixiert={fixierte.liste}
              nummer={fixierte.nummer}
              onTipp={(eintrag) => {
                liste.current?.hinScrollen(eintrag.id)
                fixierte.weiter()
              }}
              onLoesen={sperre ? undefined : (eintrag) => fixierte.fixieren(eintrag, false)}
            />
          </>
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
            onEntscheiden={anfrageEntscheiden}
          />
        ) : null}
        <View style={stil.gespraech}>
          {verlauf ? (
            <Gespraech
              key={id}
              ref={liste}
              verlauf={verlauf}
              name={name}
              auswahl={taten.ids}
              taten={taten.zeile}
            />
          ) : null}
        </View>
        <View style={stil.fuss}>
          {verfassen.unterwegs ? <Unterwegs /> : null}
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
              onMedium={() => {
                setFehler('')
                laden()
              }}
              oben={
                <Bezug
                  entwurf={verfassen.entwurf}
                  nachrichten={verlauf?.nachrichten}
                  name={name}
                  onZu={verfassen.loslassen}
                />
              }
            />
          )}
        </View>
      </TastaturRaum>
      <NachrichtBlatt blatt={taten.blatt} onReagieren={taten.zeile.reagieren} onZu={taten.blattZu} />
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
