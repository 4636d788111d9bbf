import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { fokusMerken } from '@/platform/bedienung'
import { SPRACHEN, type Sprache } from '@/texts/sprachen'
import { EINFACH_TIPP, useEinfach } from '../../einfach/einfach'
import { t } from '../../texte'
import { F, R } from '../../thema'
import { Icon } from '../Icon'
import { Schrift } from '../Schrift'
import { Tippflaeche } from '../Tippflaeche'
import { Wahl } from './Wahl'

interface Props {
  wert: string
  setzen: (code: Sprache) => void
}

/** Offers the languages; changing the app's is up to the screen. */
export function Sprachwahl({ wert, setzen }: Props) {
  const [offen, setOffen] = useState(false)
  const gewaehlt = SPRACHEN.find(({ code }) => code === wert) ?? SPRACHEN[0]
  const titel = t('g.sprache', 'Sprache')
  const minHeight = useEinfach() ? EINFACH_TIPP : 48

  // The language chosen goes with the list, and the keyboard would go with it.
  useEffect(() => (offen ? fokusMerken() : undefined), [offen])

  function waehlen(code: Sprache) {
    setOffen(false)
    if (code !== gewaehlt.code) setzen(code)
  }

  return (
    <View style={stil.sprachwahl}>
      <Tippflaeche
        role="button"
        aria-label={`${titel}: ${gewaehlt.name}`}
        aria-expanded={offen}
        onPress={() => setOffen(!offen)}
        style={[
          stil.knopf,
          { minHeight, backgroundColor: F.pflaume, borderColor: offen ? F.nebel : F.linie },
        ]}
      >
        <Schrift>{gewaehlt.flagge}</Schrift>
        <Schrift style={stil.name}>{gewaehlt.name}</Schrift>
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />
      </Tippflaeche>
      {offen && (
        <View
          role="radiogroup"
          aria-label={titel}
          style={[stil.liste, { backgroundColor: F.pflaume, borderColor: F.linie }]}
        >
          {SPRACHEN.map(({ code, name, flagge }) => {
            const an = code === gewaehlt.code
            return (
              <Wahl
                key={code}
                rolle="radio"
                an={an}
                onPress={() => waehlen(code)}
                style={({ pressed }) => [
                  stil.zeile,
                  { minHeight },
                  (an || pressed) && { backgroundColor: F.pflaumeHell },
                ]}
              >
                <Schrift>{flagge}</Schrift>
                <Schrift staerke={an ? 700 : 400} farbe={an ? 'korall' : 'milch'} style={stil.name}>
                  {name}
                </Schrift>
                {an && <Icon name="checkmark" size={18} color={F.korallText} />}
              </Wahl>
            )
          })}
        </View>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  sprachwahl: { gap: 6 },
  knopf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  liste: { borderWidth: 1, borderRadius: R.mittel, overflow: 'hidden' },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  name: { flex: 1 },
})
