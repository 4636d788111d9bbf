import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { fokusMerken } from '@/platform/bedienung'
import { landName } from '../../schreibweise/laender'
import { t } from '../../texte'
import { F } from '../../thema'
import { Icon } from '../Icon'
import { Schrift } from '../Schrift'
import { Tippflaeche } from '../Tippflaeche'
import { Landwahl } from './Landwahl'

interface Props {
  wert: string
  setzen: (code: string) => void
}

/** The chosen country, which most people leave as it is; a tap offers the others. */
export function Landfeld({ wert, setzen }: Props) {
  const [offen, setOffen] = useState(false)

  // The country chosen goes with the list, and the keyboard would go with it.
  useEffect(() => (offen ? fokusMerken() : undefined), [offen])

  function waehlen(code: string) {
    setzen(code)
    setOffen(false)
  }

  return (
    <View style={stil.feld}>
      <Tippflaeche
        role="button"
        aria-label={`${t('g.land', 'Land')}: ${landName(wert)}`}
        aria-expanded={offen}
        onPress={() => setOffen(!offen)}
        style={stil.knopf}
      >
        <Schrift staerke={600}>{landName(wert)}</Schrift>
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={16} color={F.nebel} />
      </Tippflaeche>
      {offen ? <Landwahl wert={wert} setzen={waehlen} /> : null}
    </View>
  )
}

const stil = StyleSheet.create({
  feld: { gap: 10 },
  knopf: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
})
