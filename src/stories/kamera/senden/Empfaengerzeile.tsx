import { StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Auswahlkreis } from '@/shell/kit/feld/Auswahlkreis'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { F } from '@/shell/thema'
import type { Empfaenger } from './empfaenger'

interface Props {
  wer: Empfaenger
  an: boolean
  /** Can't be chosen as things stand; a tap says why. */
  zu: boolean
  onPress: () => void
}

const GROESSE = 44

export const Empfaengerzeile = ({ wer, an, zu, onPress }: Props) => {
  const { art, id, name, foto, serie, grund } = wer
  return (
    <Wahl an={an} aria-disabled={zu} onPress={onPress} style={[stil.zeile, zu && stil.blass]}>
      {art === 'gruppe' ? (
        <View style={[stil.gruppe, { backgroundColor: F.pflaumeHell }]}>
          <Icon name="people" size={22} color={F.milch} />
        </View>
      ) : (
        <Rund name={name} uid={id} foto={foto} groesse={GROESSE} />
      )}
      <View style={stil.worte}>
        <Schrift numberOfLines={1} staerke={an ? 700 : 400}>
          {serie ? `${name} 🔥${serie}` : name}
        </Schrift>
        {zu && grund ? (
          <Schrift art="klein" farbe="nebel">
            {grund}
          </Schrift>
        ) : null}
      </View>
      <Auswahlkreis an={an} />
    </Wahl>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: 60,
    paddingHorizontal: RAND,
  },
  blass: { opacity: 0.6 },
  gruppe: {
    width: GROESSE,
    height: GROESSE,
    borderRadius: GROESSE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  worte: { flex: 1 },
})
