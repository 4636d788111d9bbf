import { StyleSheet, View } from 'react-native'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { StatusKarten } from './StatusKarten'
import { useAktuelles } from './useAktuelles'

/** What friends are up to, among the member's chats. */
export function StatusReihe() {
  const { daten } = useAktuelles()
  const gehen = useGehen()
  return (
    <Platz>
      {daten?.stories_an ? (
        <View>
          <Tippflaeche role="button" onPress={() => gehen('/aktuelles')} style={stil.kopf}>
            <Schrift art="neben" staerke={700}>
              {t('wa.aktuelles', 'Aktuelles')}
            </Schrift>
            <Icon name="chevron-forward" size={16} color={F.nebel} />
          </Tippflaeche>
          <StatusKarten ich={daten.ich} personen={daten.freunde ?? []} />
        </View>
      ) : null}
    </Platz>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: ABSTAND.xs,
    minHeight: TIPP,
    paddingHorizontal: RAND,
  },
})
