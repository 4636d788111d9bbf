import { StyleSheet } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Punkt } from '@/shell/kit/Punkt'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { useReiterZiele } from './useReiterZiele'

/** The same ways as in the menu, below the chats. */
export function ReiterKnoepfe() {
  const ziele = useReiterZiele()
  const gehen = useGehen()
  if (!ziele.length) return null
  return (
    <Rollreihe contentContainerStyle={stil.reihe}>
      {ziele.map(({ icon, text, ziel, zahl }) => (
        <Tippflaeche
          key={text}
          role="button"
          aria-label={zahl ? `${text}, ${zahl}` : text}
          onPress={() => gehen(ziel)}
          style={[stil.pille, { backgroundColor: F.pflaume, borderColor: F.linie }]}
        >
          <Icon name={icon} size={16} color={F.korallText} />
          <Schrift art="neben" staerke={700}>
            {text}
          </Schrift>
          <Punkt n={zahl} />
        </Tippflaeche>
      ))}
    </Rollreihe>
  )
}

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: ABSTAND.xs },
  pille: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: R.pille,
    borderWidth: 1,
  },
})
