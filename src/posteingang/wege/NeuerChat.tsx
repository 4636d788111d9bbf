import { StyleSheet } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { BREITE } from '@/shell/masse'
import { useSpalte } from '@/shell/spalte'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'

const GROESSE = 58
const RAND = 18

/** Floats above the inbox, and leads to whom one could write. */
export function NeuerChat() {
  const gehen = useGehen()
  // Where there is room beside the column it covers none of the chats.
  const right = Math.max(RAND, (useSpalte().breite - BREITE.liste) / 2 - GROESSE)
  return (
    <Tippflaeche
      role="button"
      aria-label={t('pe.neuer_chat', 'Neuer Chat')}
      onPress={() => gehen('/freunde')}
      style={({ pressed }) => [
        stil.knopf,
        { right, boxShadow: `0 6px 14px ${F.korall}59` },
        pressed && stil.gedrueckt,
      ]}
    >
      <Farbverlauf />
      <Icon name="add" size={30} color="#fff" />
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: {
    position: 'absolute',
    bottom: RAND,
    width: GROESSE,
    height: GROESSE,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
  gedrueckt: { transform: [{ scale: 0.94 }] },
})
