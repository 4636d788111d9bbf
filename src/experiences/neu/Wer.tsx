import { StyleSheet, View } from 'react-native'
import { MINDESTALTER, PLAETZE_MAX } from '@/shell/grenzen'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { ALTER_BIS } from '../grenzen'
import { PlanerWerkzeuge } from '../werkzeuge/PlanerWerkzeuge'
import { Zaehler } from '../werkzeuge/Zaehler'
import { type Entwurf, mitAlter, mitPlaetzen } from './entwurf'

interface Props {
  e: Entwurf
  setzen: (neu: Entwurf) => void
  /** The chosen topic is protected. */
  geschuetzt: boolean
  /** It is for the member's own room alone. */
  nurDort: boolean
}

/** Who may come along, and how they meet safely. */
export function Wer({ e, setzen, geschuetzt, nurDort }: Props) {
  const { an } = useFunktionen()
  const [von, bis] = e.alter
  const grenzen = { min: MINDESTALTER, max: ALTER_BIS }
  const teilnahmen = [
    ['anfrage', t('ui.e_anfrage', 'Auf Anfrage — ich nehme an')],
    ['sofort', t('ui.e_sofort', 'Sofort dabei')],
  ] as const
  const frage = t('ui.e_teilnahme', 'Wer darf mit?')
  return (
    <>
      <View>
        <Zaehler
          label={t('ui.e_plaetze', 'Plätze')}
          wert={e.plaetze}
          setzen={(plaetze) => setzen(mitPlaetzen(e, plaetze))}
          min={1}
          max={PLAETZE_MAX}
        />
        <Zaehler
          label={t('ui.e_alter_von', 'Alter ab')}
          wert={von}
          setzen={(wert) => setzen(mitAlter(e, 0, wert))}
          {...grenzen}
        />
        <Zaehler
          label={t('ui.e_alter_bis', 'Alter bis')}
          wert={bis}
          setzen={(wert) => setzen(mitAlter(e, 1, wert))}
          {...grenzen}
        />
      </View>
      <View style={stil.gruppe}>
        <Schrift role="heading" aria-level={2} art="blatt">
          {frage}
        </Schrift>
        <Chipwahl
          name={frage}
          werte={teilnahmen}
          wert={e.teilnahme}
          onWahl={(teilnahme) => setzen({ ...e, teilnahme })}
        />
      </View>
      <PlanerWerkzeuge
        w={e.werkzeuge}
        setW={(werkzeuge) => setzen({ ...e, werkzeuge })}
        an={an}
        geschuetzt={geschuetzt}
        nurDort={nurDort}
        plaetze={e.plaetze}
      />
      <Karte titel={t('ui.e_sicherheit', 'Sicher unterwegs')} icon="shield-checkmark">
        {[
          t('ui.s1', 'Öffentlicher Ort'),
          t('ui.s2', 'Jemandem Bescheid sagen'),
          t('ui.s3', 'Eigene Anreise'),
          t('ui.s4', 'Kein Geld'),
          t('ui.s5', 'Bei Unwohlsein gehen'),
        ].map((regel) => (
          <Schrift key={regel}>✓ {regel}</Schrift>
        ))}
        <SchalterZeile
          label={t('ui.e_sicher_ok', 'Verstanden — so planen wir es.')}
          wert={e.verstanden}
          setzen={(verstanden) => setzen({ ...e, verstanden })}
        />
      </Karte>
    </>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
})
