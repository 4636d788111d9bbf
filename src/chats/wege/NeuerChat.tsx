import { StyleSheet } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'

/** Floats above the inbox, and leads to whom one could write. */
export function NeuerChat() {
  const gehen = useGehen()
  return (
    <Tippflaeche
      role="button"
      aria-label={t('pe.neuer_chat', 'Neuer Chat')}
      onPress={() => gehen('/freunde')}
      style={({ pressed }) => [
        stil.knopf,
        { boxShadow: `0 6px 14px ${F.korall}59` },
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
    right: 18,
    bottom: 18,
    width: 58,
    height: 58,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
  gedrueckt: { transform: [{ scale: 0.94 }] },
})
