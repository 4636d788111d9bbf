import type { StyleProp, ViewStyle } from 'react-native'
import { t } from '../texte'
import { useGehen } from '../useGehen'
import { Knopf } from './Knopf'

interface Props {
  /** Clears the way, such as a sheet. */
  vorher?: () => void
  /** Beside large buttons it is as large. */
  klein?: boolean
  style?: StyleProp<ViewStyle>
}

/** From what needs a selfie to where the member takes one. */
export function SelfieKnopf({ vorher, klein = true, style }: Props) {
  const gehen = useGehen()
  return (
    <Knopf
      klein={klein}
      icon="camera"
      titel={t('ent.vorschau_selfie', 'Selfie machen')}
      onPress={() => {
        vorher?.()
        gehen({ pathname: '/(tabs)/profil', params: { zu: 'verifikation' } })
      }}
      style={style}
    />
  )
}
