import { StyleSheet } from 'react-native'
import { Gleitend } from '@/platform/bewegung/Gleitend'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Icon } from '@/shell/kit/Icon'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { BREITE } from '@/shell/masse'
import { useSpalte } from '@/shell/spalte'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { useStill } from '@/shell/useStill'
import { useRollt } from '@/shell/wibo/useRollt'

const GROESSE = 58
const RAND = 18
const GLEITET_MS = 180

/** Floats above the inbox, and leads to whom one could write; it covers none of the chats that one scrolls down to. */
export function NeuerChat({ rollen }: { rollen: Parameters<typeof useRollt>[0] }) {
  const gehen = useGehen()
  const still = useStill()
  const weg = useRollt(rollen)
  // Where there is room beside the column it covers none of them at all.
  const right = Math.max(RAND, (useSpalte().breite - BREITE.liste) / 2 - GROESSE)
  return (
    <Gleitend
      ms={{ platz: still ? 0 : GLEITET_MS, deckung: GLEITET_MS }}
      style={[
        stil.ort,
        { right, opacity: weg ? 0 : 1, transform: [{ translateY: weg ? GROESSE + RAND : 0 }] },
        { pointerEvents: weg ? 'none' : 'auto' },
      ]}
    >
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
    </Gleitend>
  )
}

const stil = StyleSheet.create({
  ort: { position: 'absolute', bottom: RAND },
  knopf: {
    width: GROESSE,
    height: GROESSE,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
  gedrueckt: { transform: [{ scale: 0.94 }] },
})
