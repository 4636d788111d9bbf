import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { FuerDich } from '../typen'

/** Why the deck is still closed to the member, and what opens it. */
export function NichtBereit({ seite: { grund, foto_fehlt, freischaltung } }: { seite: FuerDich }) {
  const gehen = useGehen()
  const { offen = true, frauen = null, maenner = null, schwelle = 0 } = freischaltung ?? {}
  return (
    <View style={stil.raum}>
      <Karte>
        <Schrift>{grund}</Schrift>
        {!offen && frauen !== null && maenner !== null && (
          <Schrift>
            <Schrift staerke={800} farbe="korall">
              {t('ent.frauen_von', '{n} / {von} Frauen', { n: frauen, von: schwelle })}
            </Schrift>
            {' · '}
            <Schrift staerke={800} farbe="violett">
              {t('ent.maenner_von', '{n} / {von} Männer', { n: maenner, von: schwelle })}
            </Schrift>
          </Schrift>
        )}
        <Knopf
          leise
          titel={
            foto_fehlt ? t('ent.foto_jetzt', 'Foto hochladen') : t('ent.nicht_bereit_profil', 'Zum Profil')
          }
          onPress={() =>
            gehen(foto_fehlt ? { pathname: '/(tabs)/profil', params: { zu: 'foto' } } : '/(tabs)/profil')
          }
        />
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({ raum: { padding: RAND, gap: ABSTAND.l } })
