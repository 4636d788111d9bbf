import { useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { KERN, laenderSuchen, landName } from '../../schreibweise/laender'
import { t } from '../../texte'
import { F } from '../../thema'
import { Schrift } from '../Schrift'
import { useZeigen } from '../seite/Rollraum'
import { Chipwahl } from './Chipwahl'
import { Suchfeld } from './Suchfeld'

interface Props {
  /** The chosen country's code. */
  wert: string
  setzen: (code: string) => void
  /** It stands in a sheet, from whose ground its search has to stand out. */
  imBlatt?: boolean
}

/** The countries most members live in, and a search for all others. */
export function Landwahl({ wert, setzen, imBlatt }: Props) {
  const [suche, setSuche] = useState('')
  const zeigen = useZeigen()
  const wahl = useRef<ViewInstance>(null)
  const feld = useRef<ViewInstance>(null)
  const treffer = laenderSuchen(suche)

  function suchen(text: string) {
    setSuche(text)
    zeigen(feld.current)
  }

  function waehlen(code: string) {
    setzen(code)
    setSuche('')
    zeigen(wahl.current)
  }

  return (
    <View ref={wahl} style={stil.wahl}>
      <Chipwahl
        gross
        name={t('g.land', 'Land')}
        werte={(KERN.includes(wert) ? KERN : [...KERN, wert]).map((code) => [code, landName(code)])}
        wert={wert}
        onWahl={setzen}
      />
      <View ref={feld}>
        <Suchfeld
          wert={suche}
          onChange={suchen}
          hinweis={t('land.suchen', 'Land suchen …')}
          style={imBlatt ? undefined : { backgroundColor: F.pflaume }}
        />
      </View>
      {treffer.length ? (
        <Chipwahl gross werte={treffer.map(({ code, name }) => [code, name])} wert={wert} onWahl={waehlen} />
      ) : null}
      {suche.trim() && !treffer.length ? (
        <Schrift art="neben" farbe="nebel" aria-live="polite">
          {t('land.keiner', 'Kein Land gefunden')}
        </Schrift>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  wahl: { gap: 10 },
})
