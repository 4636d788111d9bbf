/*
 * Draws a button in the shape of a search field. Nothing can be typed into it: a press only calls
 * onPress, and the parent decides what opens. The text takes the room between the two icons and is
 * cut to one line.
 */
import { Pressable, StyleSheet } from 'react-native'
import { useTipp } from '@/shell/einfach/einfach'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

/** Looks like a search for people, and opens it. */
export function Suchzeile({ onPress }: { onPress: () => void }) {
  // The height comes from a hook, so it is set inline beside the pressed colour; the styles below
  // are made once, when the module loads.
  const minHeight = useTipp()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        stil.zeile,
        { minHeight, backgroundColor: pressed ? F.pflaumeHell : F.pflaume, borderColor: F.linie },
      ]}
    >
      <Icon name="search" size={18} color={F.nebel} />
      <Schrift art="neben" farbe="nebel" numberOfLines={1} style={stil.text}>
        {t('bn.feld', 'Suchen: Name, @Name, Nummer oder E-Mail')}
      </Schrift>
      <Icon name="person-add" size={18} color={F.korallText} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    marginHorizontal: RAND,
    paddingHorizontal: ABSTAND.l,
    borderWidth: 1,
    borderRadius: R.pille,
  },
  text: { flex: 1 },
})
