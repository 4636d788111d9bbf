import { use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Liste } from '@/platform/liste/Liste'
import { t } from '../../texte'
import { umgeschaltet } from '../../umgeschaltet'
import { Pille } from '../feld/Pille'
import { Suchfeld } from '../feld/Suchfeld'
import { Knopf } from '../Knopf'
import { Schrift } from '../Schrift'
import { alsListe, gefunden, type Wahlpaar, type Wahlwert } from './auswahl'
import { Blatt } from './Blatt'
import { Auslauf, BlattRand, Blattrolle } from './Blattrolle'
import { Option, useOptionHoehe } from './Option'

type Props = {
  offen: boolean
  titel: string
  unter?: string
  optionen: readonly Wahlpaar[]
  wert?: Wahlwert
  suche?: boolean
  /** Where there is nothing to choose yet: why. */
  leer?: string
  onClose: () => void
} & (
  | { mehrfach?: false; max?: undefined; onChange: (schluessel: string) => void }
  | { mehrfach: true; max?: number; onChange: (schluessel: string[]) => void }
)

/** Up to this many options show as pills, more as a scrolling list. */
const PILLEN = 14

/** One tap chooses and closes; with `mehrfach` every way of closing applies the choice. */
export function AuswahlBlatt(props: Props) {
  const { offen, titel, optionen, wert, max, onClose } = props

  // The choice starts from `wert` at each opening and with each new value. Values are told apart by
  // content, as callers often build the same list anew for every draw.
  const anfang = offen && JSON.stringify(wert ?? null)
  const [stand, setStand] = useState({ anfang, gewaehlt: alsListe(wert) })
  if (stand.anfang !== anfang) setStand({ anfang, gewaehlt: alsListe(wert) })
  const { gewaehlt } = stand

  function tippen(schluessel: string) {
    if (props.mehrfach) return setStand({ anfang, gewaehlt: umgeschaltet(gewaehlt, schluessel, max) })
    props.onChange(schluessel)
    onClose()
  }

  function schliessen() {
    if (props.mehrfach) props.onChange([...gewaehlt])
    onClose()
  }

  return (
    <Blatt
      offen={offen}
      titel={titel}
      unter={props.unter ?? unterzeile(gewaehlt.length, max)}
      hoch={optionen.length > PILLEN}
      onClose={schliessen}
      fuss={props.mehrfach ? <Knopf titel={t('app.fertig', 'Fertig')} onPress={schliessen} /> : null}
    >
      <Optionen
        key={String(anfang)}
        optionen={optionen}
        gewaehlt={gewaehlt}
        mehrfach={props.mehrfach}
        suche={props.suche}
        leer={props.leer}
        onPress={tippen}
      />
    </Blatt>
  )
}

function unterzeile(anzahl: number, max?: number): string | undefined {
  if (!max) return
  const grenze = t('app.bis_zu_n', 'Bis zu {n}', { n: max })
  return anzahl ? `${grenze} · ${t('app.n_gewaehlt', '{n} gewählt', { n: anzahl })}` : grenze
}

interface OptionenProps {
  optionen: readonly Wahlpaar[]
  gewaehlt: readonly string[]
  mehrfach?: boolean
  suche?: boolean
  leer?: string
  onPress: (schluessel: string) => void
}

function Optionen({ optionen, gewaehlt, mehrfach, suche, leer, onPress }: OptionenProps) {
  const rand = use(BlattRand)
  const zeile = useOptionHoehe()
  const [text, setText] = useState('')
  const sichtbar = gefunden(optionen, text)
  return (
    <>
      {suche && (
        <View style={stil.suche}>
          <Suchfeld wert={text} onChange={setText} />
        </View>
      )}
      {sichtbar.length === 0 && (text || leer) ? (
        <Schrift farbe="nebel" aria-live="polite" style={stil.suche}>
          {text ? t('gc.nichts_gefunden', 'Nichts gefunden.') : leer}
        </Schrift>
      ) : null}
      {optionen.length > PILLEN ? (
        // The list needs a height of its own; it keeps the one of all options while a search shortens it.
        <View
          role={mehrfach ? 'group' : 'radiogroup'}
          style={[stil.liste, { height: optionen.length * zeile + rand, marginBottom: -rand }]}
        >
          <Liste
            data={sichtbar}
            extraData={gewaehlt}
            contentContainerStyle={{ paddingBottom: rand }}
            keyExtractor={([schluessel]) => schluessel}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item: [schluessel, label] }) => (
              <Option
                k={schluessel}
                l={label}
                an={gewaehlt.includes(schluessel)}
                mehrfach={mehrfach}
                onPress={onPress}
              />
            )}
          />
          <Auslauf />
        </View>
      ) : (
        <Blattrolle style={stil.pillen}>
          <View role={mehrfach ? 'group' : 'radiogroup'} style={stil.umbruch}>
            {sichtbar.map(([schluessel, label]) => (
              <Pille
                key={schluessel}
                text={label}
                an={gewaehlt.includes(schluessel)}
                rolle={mehrfach ? 'checkbox' : 'radio'}
                onPress={() => onPress(schluessel)}
              />
            ))}
          </View>
        </Blattrolle>
      )}
    </>
  )
}

const stil = StyleSheet.create({
  suche: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 10 },
  liste: { flexShrink: 1, paddingHorizontal: 10 },
  pillen: { flexGrow: 0 },
  umbruch: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 20, paddingVertical: 8 },
})
