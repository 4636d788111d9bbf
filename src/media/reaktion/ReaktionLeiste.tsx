import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { useSpalte } from '@/shell/spalte'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { PIMO_EMOJIS } from '@/texts/kennungen/pimoEmojis'
import { pimoName } from './pimoEmojis'
import { ReaktionZeichen } from './ReaktionZeichen'

interface Props {
  /** The member's own reaction, "" without one. */
  aktuell: string
  onWahl: (emoji: string) => void
  onMehr: () => void
  /** The side of the bubble; in the middle without one. */
  seite?: 'links' | 'rechts'
  /** Smaller, above a selected message. */
  kompakt?: boolean
}

const SCHNELL = ['👍', '❤️', '😂', '😮', '😢', '🙏']
const SEITEN = { links: 'flex-start', rechts: 'flex-end' } as const

/** The reactions at hand, and below them Pimo's. */
export function ReaktionLeiste({ aktuell, onWahl, onMehr, seite, kompakt }: Props) {
  const { an } = useFunktionen()
  const maxWidth = useSpalte().breite - 16
  const kante = kompakt ? 34 : 42
  const leiste = [stil.leiste, { backgroundColor: F.pflaume, borderColor: F.linie }, kompakt && stil.schatten]
  const taste = (emoji: string) => ({ emoji, an: emoji === aktuell, onPress: () => onWahl(emoji) })

  return (
    <View style={[stil.leisten, { maxWidth, alignItems: seite ? SEITEN[seite] : 'center' }]}>
      <View style={leiste}>
        {SCHNELL.map((emoji) => (
          <Taste key={emoji} {...taste(emoji)} kante={kante} groesse={kompakt ? 22 : 28} />
        ))}
        <Rundknopf icon="add" label={t('cm.mehr_emojis', 'Mehr Emojis')} groesse={kante} onPress={onMehr} />
      </View>
      {an('pimo_emojis') && (
        <View style={leiste}>
          <Rollreihe>
            {Object.keys(PIMO_EMOJIS).map((id) => (
              <Taste key={id} {...taste(id)} kante={kante + 6} groesse={kante / 1.25} name={pimoName(id)} />
            ))}
          </Rollreihe>
        </View>
      )}
    </View>
  )
}

interface TasteProps {
  emoji: string
  an: boolean
  onPress: () => void
  kante: number
  groesse: number
  name?: string
}

function Taste({ emoji, an, onPress, kante, groesse, name }: TasteProps) {
  return (
    <Wahl
      an={an}
      aria-label={name}
      onPress={onPress}
      style={({ pressed }) => [
        stil.taste,
        { width: kante, height: kante },
        an && { backgroundColor: F.pflaumeHell, borderColor: F.korall },
        pressed && stil.gedrueckt,
      ]}
    >
      <ReaktionZeichen e={emoji} groesse={groesse} />
    </Wahl>
  )
}

const stil = StyleSheet.create({
  leisten: { gap: 6 },
  leiste: { flexDirection: 'row', maxWidth: '100%', padding: 4, borderRadius: R.pille, borderWidth: 1 },
  schatten: { boxShadow: '0 6px 18px rgba(0,0,0,.3)' },
  taste: {
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  gedrueckt: { transform: [{ scale: 1.15 }] },
})
