import { useNavigation, useRouter } from 'expo-router'
import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { Schalter } from '@/shell/kit/feld/Schalter'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon } from '@/shell/kit/Icon'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { ABSTAND } from '@/shell/masse'
import { NOTRUF, ohneWink } from '@/shell/notruf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useMikrofon } from '@/shell/ton/useMikrofon'
import { MikroKnopf } from '../MikroKnopf'
import { Pimokopf } from '../Pimokopf'
import type { Gespraechsstand, Stimmeinstellung } from '../typen'
import { Beginn } from './Beginn'
import { Unterhaltung } from './Unterhaltung'
import { useGespraech } from './useGespraech'
import { useVorleser } from './useVorleser'

/** Pimo asks, the member tells, and the profile fills itself. */
export function Gespraech() {
  const router = useRouter()
  const navigation = useNavigation()
  const einstellung = useDaten<Stimmeinstellung>('/me/pimo/stimme')
  const { verfuegbar = false, spricht = false } = einstellung.daten ?? {}
  const liestVor = verfuegbar && spricht
  const mikrofon = useMikrofon()
  const vorleser = useVorleser(liestVor && !mikrofon.laeuft)
  const gespraech = useGespraech({ onSenden: vorleser.still, onAntwort: weitersagen })
  const { lage, stand, setFehler } = gespraech

  /** Of a reply only the last words are read, and only Pimo's. Whoever is in danger may not be alone: no word of that. */
  function weitersagen({ messages }: Gespraechsstand, begruessung = '') {
    const letzte = messages.at(-1)
    const [antwort] = ohneWink(letzte?.rolle === 'pimo' ? letzte.text : '')
    vorleser.sagen(begruessung, NOTRUF.test(antwort) ? '' : antwort)
  }

  function begonnen(neu: Gespraechsstand, begruessung: string) {
    gespraech.setzen(neu)
    weitersagen(neu, begruessung)
  }

  async function mikroKnopf() {
    setFehler('')
    try {
      if (!mikrofon.laeuft) {
        vorleser.still()
        return await mikrofon.starten()
      }
      gespraech.antworten(await mikrofon.stoppen())
    } catch (grund) {
      setFehler((grund as Error).message)
    }
  }

  function schalten(an: boolean) {
    einstellung.ersetzen((bisher) => bisher && { ...bisher, spricht: an })
    api('/me/pimo/stimme', 'PUT', { spricht: an }).catch(() => undefined)
  }

  async function beenden() {
    vorleser.still()
    await api('/me/pimo/gespraech/beenden', 'POST').catch(() => undefined)
    // The member may have gone back meanwhile.
    if (navigation.isFocused()) router.replace('/(tabs)/pimo')
  }

  function unter(): string {
    if (vorleser.spricht) return t('pimo.spricht', 'PIMO liest vor')
    return mikrofon.laeuft || mikrofon.versteht
      ? t('pimo.hoert', 'Ich höre zu …')
      : t('pimo.seite', 'Gespräch mit PIMO')
  }

  return (
    <Seite
      rolltSelbst
      kopf={
        <Pimokopf
          unter={unter()}
          spricht={vorleser.spricht}
          onZurueck={() => zurueckOder(router, '/(tabs)/pimo')}
          rechts={verfuegbar ? <Vorlesen an={spricht} onWechsel={schalten} /> : null}
        />
      }
      daten={{
        daten: einstellung.daten && lage.daten,
        fehler: einstellung.fehler || lage.fehler,
        neuLaden: () => Promise.all([einstellung.neuLaden(), lage.neuLaden()]),
      }}
      umrisse="gespraech"
    >
      {() =>
        stand ? (
          <Unterhaltung
            gespraech={gespraech}
            stand={stand}
            mikro={<MikroKnopf mikrofon={mikrofon} onPress={mikroKnopf} />}
            onBeenden={beenden}
          />
        ) : (
          <Beginn einstellung={einstellung} spricht={liestVor} onBegonnen={begonnen} />
        )
      }
    </Seite>
  )
}

const Vorlesen = ({ an, onWechsel }: { an: boolean; onWechsel: (an: boolean) => void }) => (
  <Wahl
    rolle="switch"
    an={an}
    aria-label={t('pimo.vorlesen', 'PIMO liest vor')}
    onPress={() => onWechsel(!an)}
    style={stil.vorlesen}
  >
    <Icon name={an ? 'volume-high' : 'volume-mute'} size={20} color={F.nebel} />
    <Schalter an={an} />
  </Wahl>
)

const stil = StyleSheet.create({
  vorlesen: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, paddingHorizontal: ABSTAND.s },
})
