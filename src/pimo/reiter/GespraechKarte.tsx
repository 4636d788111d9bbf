import { useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { api } from '@/shell/daten/api'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { useZeigen } from '@/shell/kit/seite/Rollraum'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { useMikrofon } from '@/shell/ton/useMikrofon'
import { Blase } from '../Blase'
import { fragenZahl } from '../gespraech/fragenZahl'
import { useGespraech } from '../gespraech/useGespraech'
import { Verstanden } from '../gespraech/Verstanden'
import { MikroKnopf } from '../MikroKnopf'
import { Schreibleiste } from '../Schreibleiste'
import type { Verstanden as Eines } from '../typen'

interface Props {
  /** The profile holds something new. */
  onBestaetigt: () => void
}

const LETZTE = 6
/** Until a reply has its place. */
const GEZEICHNET_MS = 100

/** The talk that is going on, to be gone on with in place. */
export function GespraechKarte({ onBestaetigt }: Props) {
  const mikrofon = useMikrofon()
  const zeigen = useZeigen()
  const letzte = useRef<ViewInstance>(null)
  // What Pimo says next comes into sight, and the field for the answer with it.
  const onAntwort = () => setTimeout(() => zeigen(letzte.current), GEZEICHNET_MS)
  const gespraech = useGespraech({ onAntwort })
  const {
    lage,
    stand,
    unterwegs,
    offen,
    laeuft,
    fehler,
    setFehler,
    eingabe,
    setEingabe,
    absenden,
    diktieren,
  } = gespraech
  if (!stand) return null

  async function entscheiden(eines: Eines, ok: boolean) {
    await gespraech.entscheiden(eines, ok)
    if (ok) onBestaetigt()
  }

  async function mikroKnopf() {
    setFehler('')
    try {
      if (mikrofon.laeuft) diktieren(await mikrofon.stoppen())
      else await mikrofon.starten()
    } catch (grund) {
      setFehler((grund as Error).message)
    }
  }

  const beenden = () =>
    api('/me/pimo/gespraech/beenden', 'POST')
      .then(lage.neuLaden)
      .catch(() => undefined)

  return (
    <Karte titel={t('app.das_gespraech', 'Das Gespräch')} icon="chatbubbles">
      <Schrift art="klein" farbe="nebel">
        {fragenZahl(stand.fragen)}
      </Schrift>
      {stand.messages.slice(-LETZTE).map(({ rolle, text }, i, alle) => (
        <Blase
          // They have no other name.
          key={stand.messages.length + i}
          ref={i === alle.length - 1 ? letzte : undefined}
          text={text}
          vonMir={rolle !== 'pimo'}
        />
      ))}
      {unterwegs ? <Blase vonMir blass text={unterwegs} /> : null}
      <Verstanden offen={offen} onWahl={entscheiden} />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {stand.fertig ? (
        offen.length ? null : (
          <Schrift farbe="nebel">
            {t('app.gespraech_zu', 'Gespräch abgeschlossen — dein Profil unter „So bist du“ ist gefüllt.')}
          </Schrift>
        )
      ) : (
        <Schreibleiste
          wert={eingabe}
          onText={setEingabe}
          onSenden={absenden}
          laeuft={laeuft}
          platz={t('profil.antwort_platz', 'Deine Antwort …')}
          mikro={<MikroKnopf mikrofon={mikrofon} onPress={mikroKnopf} />}
        />
      )}
      <Textknopf titel={t('profil.beenden', 'Gespräch beenden')} onPress={beenden} />
    </Karte>
  )
}
