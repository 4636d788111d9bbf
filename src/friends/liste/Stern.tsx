import { StyleSheet } from 'react-native'
import { useTipp } from '@/shell/einfach/einfach'
import { Icon } from '@/shell/kit/Icon'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  an: boolean
  gesperrt: boolean
  onPress: () => void
}

/** Marks a close friend. */
export function Stern({ an, gesperrt, onPress }: Props) {
  const kante = useTipp()
  return (
    <Tippflaeche
      role="button"
      aria-label={
        an ? t('fs.eng_aus', 'Nicht mehr enger Freund') : t('fs.eng_an', 'Als engen Freund markieren')
      }
      disabled={gesperrt}
      onPress={onPress}
      style={({ pressed }) => [
        stil.stern,
        { width: kante, height: kante, backgroundColor: F.pflaumeHell },
        (pressed || gesperrt) && stil.blass,
      ]}
    >
      <Icon name={an ? 'star' : 'star-outline'} size={20} color={an ? F.korallText : F.milch} />
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  stern: { borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  blass: { opacity: 0.6 },
})
