import { useNavigation, useRouter } from 'expo-router'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { medienAus } from '@/media/senden/medienWaehlen'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { useFokus } from '@/platform/useFokus'
import type { Themenraeume } from '@/rooms/typen'
import { ausgang } from '@/shell/ausgang/ausgang'
import { useWartende } from '@/shell/ausgang/useWartende'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { TestSchild } from '@/shell/kit/TestSchild'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { useZurueck } from '@/shell/wege/useZurueck'
import type { Publikum, Storygruppen } from '../typen'
import { mitgebracht, storyAuswahl } from './auswahl'
import { istLeer, kommMit, LEER, mitMedien, STORY_FOLGE_MAX, type Storyteil } from './entwurf'
import { Gestalten } from './Gestalten'
import { mitNamenFragen, verraet } from './mitNamenFragen'
import { posten } from './posten'
import { ersteWahl, ohneWen, publikumWahl, raeumeFuerAlle } from './publikumWahl'
import { StoryKamera } from './StoryKamera'
import { ausgangVon, bericht, erledigt, STORYS, warFuer, zurueckgeholt } from './unterwegs'
import { Versand } from './Versand'

interface Parameter {
  /** Whom the story is for. */
  sicht?: Publikum
  /** An outing to which the first story takes others along. */
  komm?: string
  /** What another screen has picked. */
  medien?: string
}

/** Makes stories of photos and films, and shows what becomes of those that the member has posted. */
export function StoryNeu() {
  const { sicht, komm, medien } = useParameter<Parameter>()
  const navigation = useNavigation<{ setParams: (neu: Parameter) => void }>()
  const router = useRouter()
  const { vorschau } = useFunktionen()
  const { nur_chat: nurChat = false, sichtbarkeit } = useKonto().me ?? {}
  const themen = useDaten<Themenraeume>(nurChat ? null : '/me/raeume').daten
  const { gruppen = [], anonym = [] } = useDaten<Storygruppen>('/me/stories/gruppen').daten ?? {}
  const unterwegs = useWartende<Storyteil>(STORYS)

  const [mitgenommen] = useState(() => storyAuswahl(mitgebracht(medien)))
  const dabei = komm ? [kommMit(komm)] : []
  const [entwurf, setEntwurf] = useState(() => mitMedien(LEER, mitgenommen.neue, dabei))
  const [gewaehlt, setPublikum] = useState<Publikum>()
  const inRaeumen = raeumeFuerAlle(themen, anonym)
  const publikum = gewaehlt ?? sicht ?? ersteWahl(nurChat, inRaeumen)
  const [musik, setMusik] = useState('')
  const { tu, laeuft, fehler: hinweis, setFehler: setHinweis } = useTun()
  /** What was posted last: refused, a single story comes back onto the canvas. */
  const letzte = useRef<readonly Storyteil[]>([])
  const offen = entwurf.teile.length > 0
  const [kamera, setKamera] = useState(false)
  useLaeuft(offen)
  useZurueck(offen, schliessen)

  useEffect(() => {
    setHinweis(mitgenommen.hinweis)
    // A reload would find files that are no more.
    navigation.setParams({ medien: undefined })
  }, [mitgenommen, navigation, setHinweis])

  // What had arrived before this screen was opened is no reason to leave it.
  const [gewartet, setGewartet] = useState(false)
  if (!gewartet && unterwegs.length && !erledigt(unterwegs)) setGewartet(true)
  const fertig = gewartet && erledigt(unterwegs) && !offen
  useFokus(
    useCallback(() => {
      if (!fertig) return
      const [einzige, ...weitere] = unterwegs
      const [zurueck] = letzte.current
      if (einzige && !weitere.length && zurueck && ausgangVon(einzige) === 'abgelehnt') {
        ausgang.gezeigt(einzige.id)
        setEntwurf({ teile: [{ ...zurueck, auftrag: undefined }], stelle: 0 })
        setHinweis(bericht(unterwegs))
      } else {
        // There they also hear how it went.
        router.replace({ pathname: '/story/[user]', params: { user: 'ich' } })
      }
    }, [fertig, unterwegs, router, setHinweis]),
  )

  const waehlen = (kamera: boolean) =>
    tu(async () => {
      const auswahl = await medienAus(kamera, ['images', 'videos'], STORY_FOLGE_MAX - entwurf.teile.length)
      if (!auswahl?.length) return
      const { neue, hinweis: dazu } = storyAuswahl(auswahl, STORY_FOLGE_MAX - entwurf.teile.length)
      setEntwurf((bisher) => mitMedien(bisher, neue, dabei))
      if (dazu) throw new Error(dazu)
    })

  function bearbeiten() {
    const nicht = unterwegs.find(({ fehler }) => fehler)
    if (!nicht) return
    const war = warFuer(nicht)
    setPublikum(war.publikum)
    // It may be one that is no longer to choose, and stands there all the same.
    navigation.setParams({ sicht: war.publikum })
    setMusik(war.musik)
    setEntwurf({ teile: zurueckgeholt(unterwegs), stelle: 0 })
  }

  function wegwerfen(rest: typeof LEER) {
    setEntwurf(rest)
    // What there was to say was said of it.
    if (!rest.teile.length) setHinweis('')
  }

  async function schliessen() {
    if (laeuft) return
    if ((entwurf.teile.length === 1 && entwurf.teile.every(istLeer)) || (await verwerfenFragen())) {
      wegwerfen(LEER)
    }
  }

  async function entfernen(rest: typeof LEER) {
    const teil = entwurf.teile[entwurf.stelle]
    if (!teil || istLeer(teil) || (await verwerfenFragen())) wegwerfen(rest)
  }

  const teilen = () =>
    tu(async () => {
      const verraten = verraet(entwurf, publikum, anonym)
      for (const eines of verraten) if (!(await mitNamenFragen(eines))) return
      // How those before went stood here: the next ones are counted by themselves.
      if (erledigt(unterwegs)) for (const { id } of unterwegs) ausgang.gezeigt(id)
      await posten(entwurf.teile, { publikum, musik, mitNamen: verraten.length > 0 })
      letzte.current = entwurf.teile.length === 1 ? entwurf.teile : []
      setEntwurf(LEER)
    })

  if (offen) {
    return (
      <Gestalten
        entwurf={entwurf}
        onEntwurf={setEntwurf}
        onEntfernen={entfernen}
        onDazu={() => waehlen(false)}
        musik={musik}
        onMusik={setMusik}
        wahl={publikumWahl({ nurChat, raeume: themen?.raeume, gruppen, vorgabe: sicht })}
        publikum={publikum}
        onPublikum={setPublikum}
        ohne={ohneWen(publikum, { anonym, inRaeumen, sichtbarkeit })}
        hinweis={hinweis}
        laeuft={laeuft}
        onPosten={teilen}
        onZu={schliessen}
      />
    )
  }

  return (
    <Seite titel={t('ui.neu_story', 'Story')}>
      <TestSchild an={vorschau('stories')} />
      {unterwegs.length ? <Versand alle={unterwegs} onBearbeiten={bearbeiten} /> : null}
      {hinweis ? <Hinweis art="fehler" text={hinweis} /> : null}
      <Leer
        icon="camera"
        titel={t('ui.st_titel', 'Teil, was ihr erlebt habt')}
        text={
          ersteWahl(nurChat, inRaeumen) === 'freunde'
            ? t(
                'ui.st_text_freunde',
                'Foto oder Video bis 30 Sekunden. 24 Stunden sichtbar — standardmässig für deine Freunde.',
              )
            : t(
                'ui.st_text',
                'Foto oder Video bis 30 Sekunden. 24 Stunden sichtbar — standardmässig für die Leute in deinen Räumen.',
              )
        }
      >
        <View style={stil.knoepfe}>
          <Knopf icon="camera" titel={t('app.kamera', 'Kamera')} onPress={() => setKamera(true)} />
          <Knopf
            leise
            icon="images"
            titel={t('app.galerie', 'Aus der Galerie')}
            onPress={() => waehlen(false)}
          />
        </View>
      </Leer>
      {kamera ? (
        <StoryKamera
          onFertig={(aufnahme) => {
            setKamera(false)
            setEntwurf((bisher) => mitMedien(bisher, [aufnahme], dabei))
          }}
          onWaehlen={(mit) => {
            setKamera(false)
            waehlen(mit)
          }}
          onZu={() => setKamera(false)}
        />
      ) : null}
    </Seite>
  )
}

const stil = StyleSheet.create({ knoepfe: { alignSelf: 'stretch', gap: ABSTAND.s, paddingTop: ABSTAND.m } })
