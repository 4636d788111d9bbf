import { StyleSheet } from 'react-native'
import type { Wunschauswahl } from '@/profile/typen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { ABSTAND, RAND } from '@/shell/masse'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import { auswahlFuer, KRITERIEN } from './kriterien'
import { Segment } from './Segment'
import { Stepper } from './Stepper'
import { Wertwahl } from './Wertwahl'
import {
  type Alter,
  alterVon,
  type Gewicht,
  mitGewicht,
  mitWert,
  type Praeferenzen,
  type Wunsch,
  wunschwert,
} from './wunsch'

interface Props {
  /** What is wished for; "alter" is asked in years. */
  kriterium: string
  offen: boolean
  katalog: Wunschauswahl
  praeferenzen: Praeferenzen
  /** Makes the change of the wishes as they stand by then. */
  onWunsch: (neu: (praeferenzen: Praeferenzen) => Wunsch) => void
  onZu: () => void
}

/** One wish: how much it counts, and what it is. Each change is saved at once. */
export function Wunschblatt({ kriterium: key, offen, katalog, praeferenzen, onWunsch, onZu }: Props) {
  const kriterium = KRITERIEN.find((eines) => eines.key === key)
  const alter = alterVon(praeferenzen)
  const gewicht = kriterium ? (praeferenzen[key]?.weight ?? 'egal') : alter.weight
  const gewichtSetzen = (neu: Gewicht) =>
    onWunsch((stand) =>
      kriterium ? mitGewicht(key, neu, stand) : { key, value: alterVon(stand).value, weight: neu },
    )
  const alterSetzen = (neu: (bisher: Alter) => Partial<Alter>) =>
    onWunsch((stand) => {
      const { value, weight } = alterVon(stand)
      return { key, value: { ...value, ...neu(value) }, weight }
    })
  return (
    <Blatt
      offen={offen}
      titel={name(key)}
      unter={kriterium ? undefined : t('app.alter_unter', 'Wie viel jünger oder älter darf die Person sein?')}
      hoch={kriterium && auswahlFuer(kriterium, katalog).length > 10}
      onClose={onZu}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <Segment
          label={t('app.gewicht', 'Wie wichtig?')}
          wahl={katalog.gewichte.map((eines) => [eines as Gewicht, name(eines)])}
          wert={gewicht}
          onChange={gewichtSetzen}
        />
        {kriterium ? (
          <Wertwahl
            kriterium={kriterium}
            katalog={katalog}
            wert={wunschwert(key, praeferenzen)}
            onChange={(schritt) => onWunsch((stand) => mitWert(key, schritt(wunschwert(key, stand)), stand))}
          />
        ) : (
          <Alterswahl alter={alter.value} onChange={alterSetzen} />
        )}
      </Blattrolle>
    </Blatt>
  )
}

interface AltersProps {
  alter: Alter
  onChange: (neu: (bisher: Alter) => Partial<Alter>) => void
}

function Alterswahl({ alter, onChange }: AltersProps) {
  const jahre = { einheit: t('app.jahre', 'Jahre'), min: 0, max: 30 }
  const richtungen: [Alter['richtung'], string][] = [
    ['beides', t('profil.beides', 'jünger und älter')],
    ['juenger', t('profil.nur_juenger', 'nur jünger')],
    ['aelter', t('profil.nur_aelter', 'nur älter')],
    ['egal', t('k.egal', 'egal')],
  ]
  return (
    <>
      <Stepper
        {...jahre}
        label={t('app.juenger_bis', 'jünger bis')}
        wert={alter.juenger}
        onChange={(schritt) => onChange(({ juenger }) => ({ juenger: schritt(juenger) }))}
      />
      <Stepper
        {...jahre}
        label={t('app.aelter_bis', 'älter bis')}
        wert={alter.aelter}
        onChange={(schritt) => onChange(({ aelter }) => ({ aelter: schritt(aelter) }))}
      />
      <Chipwahl
        gross
        werte={richtungen}
        wert={alter.richtung}
        onWahl={(richtung) => onChange(() => ({ richtung }))}
      />
    </>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
