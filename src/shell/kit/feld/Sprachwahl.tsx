import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { fokusMerken } from '@/platform/bedienung'
import { SPRACHEN, type Sprache } from '@/texts/sprachen'
import { t } from '../../texte'
import { F, R } from '../../thema'
import { Icon } from '../Icon'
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

  // The language chosen goes with the list, and the keyboard would go with it.
  useEffect(() => (offen ? fokusMerken() : undefined), [offen])

  function waehlen(code: Sprache) {
    setOffen(false)
    if (code !== gewaehlt.code) setzen(code)
  }

  return (
    <View style={stil.sprachwahl}>
      <Pressable
        role="button"
        aria-label={`${titel}: ${gewaehlt.name}`}
        aria-expanded={offen}
        hitSlop={6}
        onPress={() => setOffen(!offen)}
        style={[stil.knopf, { backgroundColor: F.pflaume, borderColor: offen ? F.nebel : F.linie }]}
      >
        <Text style={[stil.flagge, { color: F.milch }]}>{gewaehlt.flagge}</Text>
        <Text style={[stil.name, { color: F.milch }]}>{gewaehlt.name}</Text>
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />
      </Pressable>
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
                style={({ pressed }) => [stil.zeile, (an || pressed) && { backgroundColor: F.pflaumeHell }]}
              >
                <Text style={[stil.flagge, { color: F.milch }]}>{flagge}</Text>
                <Text style={[stil.name, an ? [stil.an, { color: F.korall }] : { color: F.milch }]}>
                  {name}
                </Text>
                {an && <Icon name="checkmark" size={18} color={F.korall} />}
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
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  liste: { borderWidth: 1, borderRadius: R.mittel, overflow: 'hidden' },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46, paddingHorizontal: 14 },
  flagge: { fontSize: 18 },
  name: { flex: 1, fontSize: 15, fontWeight: '500' },
  an: { fontWeight: '700' },
})
