import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  offen: boolean
  /** Something is chosen that can't be seen while it is closed. */
  gewaehlt: boolean
  onPress: () => void
}

/** Opens the further choices, and puts them away again. */
export const Mehr = ({ offen, gewaehlt, onPress }: Props) => (
  <Tippflaeche
    role="button"
    aria-label={t('ent.filter', 'Filter')}
    aria-expanded={offen}
    onPress={onPress}
    style={[stil.knopf, { backgroundColor: offen ? F.pflaumeHell : F.nacht, borderColor: F.linie }]}
  >
    <Icon name="options-outline" size={18} color={offen ? F.milch : F.nebel} />
    {gewaehlt && !offen && <View style={[stil.punkt, { backgroundColor: F.korall }]} />}
  </Tippflaeche>
)

const stil = StyleSheet.create({
  // As high as the chips beside it.
  knopf: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    borderWidth: 1,
    borderRadius: R.pille,
  },
  punkt: { position: 'absolute', top: 0, right: 4, width: 10, height: 10, borderRadius: 5 },
})
