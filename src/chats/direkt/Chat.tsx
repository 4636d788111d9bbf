import { useNavigation, useRouter } from 'expo-router'
import { useCallback, useMemo } from 'react'
import { anrufOeffnen } from '@/calls/anrufOeffnen'
import { useBildschutz } from '@/media/useBildschutz'
import { useFokus } from '@/platform/useFokus'
import { useTun } from '@/shell/daten/useTun'
import { useEinfach } from '@/shell/einfach/einfach'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { useKamera } from '@/shell/wege/useKamera'
import { entscheiden } from '../anfrageTaten'
import { ChatFort } from '../ChatFort'
import { Gespraech } from '../gespraech/Gespraech'
import { istAnfrage } from '../istAnfrage'
import { Chatseite } from '../schloss/Chatseite'
import { useTuerZu } from '../schloss/schloss'
import { AnfrageKarte } from './AnfrageKarte'
import { ChatKopf } from './ChatKopf'
import { direktart } from './direktart'
import { Hinweise } from './Hinweise'
import { anfrageText, brauchtSelfie, darfSnap, schreibsperre } from './lage'
import { Nachfassen } from './menue/Nachfassen'
import { QuizBand } from './quiz/QuizBand'
import { useQuiz } from './quiz/useQuiz'
import { SerieRetten } from './SerieRetten'
import { useGegenueber } from './useGegenueber'
import { useVerlauf } from './useVerlauf'

type Parameter = { id: string; entwurf?: string; antwort?: string }

/** Two members talk. */
export function Chat() {
  const { id, entwurf, antwort } = useParameter<Parameter>()
  const router = useRouter()
  const navigation = useNavigation<{ setParams: (neu: Partial<Parameter>) => void }>()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const {
    verlauf,
    seiten,
    umzug,
    verschlossen,
    weg,
    fehler: ladefehler,
    laden,
    auffrischen,
    leeren,
    fixiertSetzen,
    nachrichtAendern,
  } = useVerlauf(id)
  const wer = useGegenueber(id, verlauf)
  const { name = '' } = wer
  const zuZweit = verlauf && verlauf.herkunft !== 'freund' && !istAnfrage(id)
  const { daten: quiz } = useQuiz(zuZweit ? id : undefined)
  const gratis = useFunktionen().an('gratis_chat')
  const einfach = useEinfach()
  const art = useMemo(
    () => direktart({ id, name, laden, auffrischen, fixiertSetzen, nachrichtAendern, gratis, einfach }),
    [id, name, laden, auffrischen, fixiertSetzen, nachrichtAendern, gratis, einfach],
  )
  const darfAnrufen = gratis && !istAnfrage(id) && verlauf?.kann_schreiben
  const { user, foto } = wer
  const anrufen = useCallback(
    (video: boolean) =>
      void tu(async () => user && (await anrufOeffnen({ user_id: user, name, foto, chat_id: id }, video))),
    [tu, user, name, foto, id],
  )
  const kamera = useKamera()
  const snap = verlauf && darfSnap(verlauf)
  const snapAntworten = useMemo(
    () => (kamera && user && snap ? () => kamera(user) : undefined),
    [kamera, user, snap],
  )
  useBildschutz(verlauf?.bildschutz === true)
  useTuerZu()

  useFokus(
    useCallback(() => {
      // The composer has the text now: a reload must not bring it back once it is sent.
      if (entwurf) navigation.setParams({ entwurf: undefined })
      // The screen stays as it is, with all that the member is just typing.
      if (umzug) navigation.setParams({ id: umzug })
    }, [entwurf, umzug, navigation]),
  )

  const anfrageEntscheiden = (anfrage: string, wie: 'annehmen' | 'ablehnen') =>
    tu(async () => {
      const neu = await entscheiden(anfrage, wie)
      if (neu) navigation.setParams({ id: neu })
      else if (wie === 'annehmen') await laden()
      else zurueckOder(router, '/(tabs)/matches')
    })

  if (weg) {
    return (
      <Seite titel="" zurueck="/(tabs)/matches">
        <ChatFort chat={id} text={ladefehler} />
      </Seite>
    )
  }
  return (
    <Chatseite zu={verschlossen} laden={laden}>
      <Gespraech
        id={id}
        art={art}
        aussehen={istAnfrage(id) ? undefined : id}
        seiten={seiten}
        anrufe={verlauf?.anrufe}
        fixiert={verlauf?.fixiert}
        timer={verlauf?.timer}
        kopf={
          <ChatKopf
            id={id}
            wer={wer}
            verlauf={verlauf}
            onGeleert={leeren}
            onAnrufen={darfAnrufen ? anrufen : undefined}
          />
        }
        karte={
          verlauf?.anfrage ? (
            <AnfrageKarte
              text={anfrageText(verlauf, name)}
              anfrage={verlauf.anfrage}
              laeuft={laeuft}
              onEntscheiden={anfrageEntscheiden}
            />
          ) : quiz?.laeuft ? (
            <QuizBand chat={id} name={name} quiz={quiz} />
          ) : undefined
        }
        anstoss={
          user && verlauf?.serie?.rettbar ? (
            <SerieRetten user={user} tage={verlauf.serie.rettbar_n} onGerettet={laden} onFehler={setFehler} />
          ) : verlauf?.nachfassen ? (
            <Nachfassen chat={id} name={name} />
          ) : undefined
        }
        leer={verlauf?.hinweise?.length ? <Hinweise hinweise={verlauf.hinweise} /> : undefined}
        // Before the first load the name is still missing.
        platz={t('app.schreib', 'Schreib {name} …', { name }).replace('  ', ' ')}
        sperre={schreibsperre(verlauf, name)}
        ausweg={verlauf && brauchtSelfie(verlauf) ? <SelfieKnopf /> : undefined}
        entwurf={entwurf}
        fokus={antwort === '1'}
        fehler={fehler || ladefehler}
        nochmal={verlauf ? undefined : laden}
        onFehler={setFehler}
        anrufen={darfAnrufen ? anrufen : undefined}
        snapAntworten={snapAntworten}
      />
    </Chatseite>
  )
}
