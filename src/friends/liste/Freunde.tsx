import { useNavigation } from 'expo-router'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { anrufOeffnen } from '@/calls/anrufOeffnen'
import { chatOeffnen } from '@/chats/chatOeffnen'
import { VorteileKarte } from '@/promoter/VorteileKarte'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import type { Person } from '@/shell/typen'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { useKamera } from '@/shell/wege/useKamera'
import { einladen } from '../einladen'
import { ablehnen, annehmen } from '../freundschaft'
import { PersonBlatt } from '../PersonBlatt'
import { AnfragenKarte, GesendetKarte } from './AnfragenKarten'
import { EinladenKarte } from './EinladenKarte'
import { FreundeKarte } from './FreundeKarte'
import { GruppeKarte } from './GruppeKarte'
import { useFreunde } from './useFreunde'
import { VorschlaegeKarte } from './VorschlaegeKarte'

const KontaktHinzufuegen = nachgeladen(
  async () => (await import('../hinzufuegen/KontaktHinzufuegen')).KontaktHinzufuegen,
  ({ offen }) => offen,
)

type Parameter = Partial<Record<'gruppe' | 'mit' | 'chat' | 'anfrage', string>>

/** The member's friends, who would like to be one, and every way to more. */
export function Freunde({ reiter }: { reiter?: boolean }) {
  const { gruppe, mit, chat, anfrage } = useParameter<Parameter>()
  const { satz, vorschlaege, ausblenden, tun, tu, laeuft, fehler, dank, setDank } = useFreunde()
  const gratis = useFunktionen().an('gratis_chat')
  const gehen = useGehen()
  const kamera = useKamera()
  const navigation = useNavigation<{ setParams: (neu: Parameter) => void }>()
  // As the member came: once its chat has opened, the address names the friend no more.
  const [kamFuer] = useState({ chat, wer: chat || anfrage })
  const [gruppeOffen, setGruppeOffen] = useState(gruppe === '1')
  const [sucht, setSucht] = useState(false)
  const [blatt, setBlatt] = useState('')

  const schreiben = (wer: Person) => void tu(() => chatOeffnen(gehen, wer))
  const jemandEinladen = () => void tu(async () => setDank(await einladen()))

  const ziel = gratis && chat ? satz.daten?.freunde.find(({ user_id }) => user_id === chat) : undefined
  // biome-ignore lint/correctness/useExhaustiveDependencies: Whoever comes back from the chat stays here.
  useEffect(() => {
    if (!ziel) return
    navigation.setParams({ chat: undefined })
    schreiben(ziel)
  }, [ziel?.user_id])

  const zurKamera = kamera ? (
    <Rundknopf icon="camera" label={t('cl.kamera', 'Kamera')} onPress={() => kamera()} />
  ) : undefined
  const titel = t('fs.menue', 'Freunde & Kontakte')
  const unter = satz.daten && freundeZahl(satz.daten.freunde.length)
  return (
    <>
      <Seite
        titel={reiter ? undefined : titel}
        unter={unter}
        rechts={zurKamera}
        zurueck="/(tabs)/matches"
        kopf={
          <>
            {reiter ? <Kopf titel={titel} unter={unter} rechts={zurKamera} /> : null}
            {dank ? (
              <View style={stil.dank}>
                <Hinweis art="ok" text={dank} />
              </View>
            ) : null}
          </>
        }
        daten={satz}
        umrisse="karten"
        fehler={fehler}
      >
        {({ freunde, anfragen, gesendet, findbar }) => {
          const gruppeGruenden = gratis ? (
            <Gruppe
              freunde={freunde}
              mit={mit}
              offen={gruppeOffen}
              setOffen={setGruppeOffen}
              laeuft={laeuft}
              onGruenden={(tat) =>
                tun(tat, t('gc.gruppe_ok', 'Gruppe gegründet — du findest sie unter Chats.'))
              }
            />
          ) : null
          return (
            <>
              {gruppe === '1' ? gruppeGruenden : null}
              <View style={stil.wege}>
                <Knopf
                  leise
                  icon="book"
                  titel={t('kf.handykontakte', 'Handykontakte')}
                  onPress={() => gehen('/freunde-finden')}
                />
                <Knopf
                  // Who waits for an answer comes first.
                  leise={anfragen.length > 0}
                  icon="person-add"
                  titel={t('kh.titel', 'Kontakt hinzufügen')}
                  onPress={() => setSucht(true)}
                />
                <View style={stil.reihe}>
                  <Knopf
                    klein
                    leise
                    titel={t('fs.mein_qr', 'Mein @Name & QR')}
                    onPress={() => gehen({ pathname: '/konto', params: { zu: 'name' } })}
                    style={stil.breit}
                  />
                  <Knopf
                    klein
                    leise
                    titel={t('fs.einladen', 'Einladen')}
                    onPress={jemandEinladen}
                    style={stil.breit}
                  />
                </View>
              </View>
              <Schrift art="neben" farbe="nebel">
                {t(
                  'fs.text',
                  'Freunde sehen von dir nur Name, Foto und gemeinsame offene Räume — nie Angaben zu Liebe & Partnerschaft, geschützte Räume oder «Heute möchte ich …». Mit ⭐ markierst du enge Freunde für deine Stories.',
                )}
              </Schrift>
              <AnfragenKarte anfragen={anfragen} laeuft={laeuft} gemerkt={kamFuer.wer} tun={tun} />
              <FreundeKarte
                freunde={freunde}
                laeuft={laeuft}
                gemerkt={kamFuer.wer}
                gesucht={!(gratis && kamFuer.chat) && freunde.some(({ user_id }) => user_id === kamFuer.wer)}
                tun={tun}
                onChat={gratis ? schreiben : undefined}
              />
              <GesendetKarte gesendet={gesendet} laeuft={laeuft} tun={tun} />
              <VorschlaegeKarte
                vorschlaege={vorschlaege}
                laeuft={laeuft}
                tun={tun}
                onAnsehen={setBlatt}
                onAusblenden={ausblenden}
              />
              {gruppe === '1' ? null : gruppeGruenden}
              <EinladenKarte onEinladen={jemandEinladen} tu={tu} />
              {gratis ? <VorteileKarte /> : null}
              <Textknopf
                mittig
                titel={
                  findbar
                    ? t('fs.findbar_an', 'Du bist über deine Telefonnummer findbar — ändern im Konto')
                    : t('fs.findbar_aus', 'Du bist über deine Telefonnummer nicht findbar — ändern im Konto')
                }
                onPress={() => gehen({ pathname: '/konto', params: { zu: 'freunde' } })}
              />
            </>
          )
        }}
      </Seite>
      <KontaktHinzufuegen offen={sucht} onZu={() => setSucht(false)} onNeu={satz.neuLaden} />
      <PersonBlatt
        userId={blatt}
        onClose={() => setBlatt('')}
        onAnnehmen={(wer) => tun(() => annehmen(wer))}
        onAblehnen={(wer) => tun(() => ablehnen(wer))}
        onChat={gratis ? schreiben : undefined}
        onAnruf={gratis ? (wer, video) => void tu(() => anrufOeffnen(wer, video)) : undefined}
      />
    </>
  )
}

const freundeZahl = (n: number) => (n === 1 ? t('fs.zahl_1', '1 Freund') : t('fs.zahl', '{n} Freunde', { n }))

interface GruppeProps extends Omit<Parameters<typeof GruppeKarte>[0], 'leute'> {
  freunde: readonly Person[]
}

/** With the friends, and whoever the member came here to found it with. */
function Gruppe({ freunde, mit, ...karte }: GruppeProps) {
  const fehlt = mit && !freunde.some(({ user_id }) => user_id === mit)
  const { daten: dazu } = useDaten<Person>(fehlt ? pfad`/me/kontakt/${mit}` : null)
  const leute = dazu ? [dazu, ...freunde] : freunde
  return leute.length ? <GruppeKarte leute={leute} mit={mit} {...karte} /> : null
}

const stil = StyleSheet.create({
  dank: { paddingHorizontal: RAND, paddingTop: ABSTAND.m },
  wege: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  breit: { flexGrow: 1 },
})
