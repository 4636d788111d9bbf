import { StyleSheet, View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Communityliste } from '../typen'

/** The member's groups of friends and own rooms, and the place to found another group. */
export function Communitys() {
  const gehen = useGehen()
  const satz = useDaten<Communityliste>('/me/communitys')
  return (
    <Seite titel={t('wa.communitys', 'Communitys')} breite="liste" daten={satz}>
      {({ gruppen = [], raeume = [] }) => (
        <>
          <Listenzeile
            bild={(groesse) => <Bild icon="add" groesse={groesse} neu />}
            name={t('gc.gruppe_neu', 'Neue Gruppe')}
            vorschau={t('pe.neu_gruppe_t', 'Eine Gruppe mit deinen Freunden.')}
            onPress={() => gehen({ pathname: '/freunde', params: { gruppe: '1' } })}
          />
          {[...gruppen, ...raeume].map(({ id, art, name, mitglieder }) => (
            <Listenzeile
              key={art + id}
              bild={(groesse) => <Bild icon={art === 'gruppe' ? 'people' : 'grid'} groesse={groesse} />}
              name={name}
              vorschau={`${art === 'gruppe' ? t('wa.gruppe', 'Gruppe') : t('wa.raum', 'Raum')} · ${leute(mitglieder)}`}
              onPress={() => gehen({ pathname: '/raum/[id]', params: { id: eigenerRaum(id) } })}
            />
          ))}
          {!gruppen.length && !raeume.length && (
            <Schrift farbe="nebel" style={stil.leer}>
              {t('wa.co_leer', 'Noch keine Gruppe. Gründe eine mit deinen Freunden.')}
            </Schrift>
          )}
        </>
      )}
    </Seite>
  )
}

const leute = (n: number): string =>
  n === 1 ? t('gc.eine_person', '1 Person') : t('gc.personen', '{n} Personen', { n })

const Bild = ({ icon, groesse, neu }: { icon: IconName; groesse: number; neu?: boolean }) => (
  <View
    style={[stil.bild, { width: groesse, height: groesse, backgroundColor: neu ? F.minze : F.pflaumeHell }]}
  >
    <Icon name={icon} size={groesse / 2} color={neu ? F.nacht : F.nebel} />
  </View>
)

const stil = StyleSheet.create({
  bild: { alignItems: 'center', justifyContent: 'center', borderRadius: R.mittel },
  leer: { paddingHorizontal: RAND, paddingVertical: ABSTAND.l },
})
