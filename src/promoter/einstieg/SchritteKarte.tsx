import { StyleSheet, View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { EinstiegStand, Einstiegsschritt } from '../typen'

interface Props {
  stand: EinstiegStand
  rand?: boolean
  fehler: string
  onLos: (schritt: Einstiegsschritt) => void
  onSpaeter: (schritt: Einstiegsschritt) => void
}

/** What is left of the way in. */
export function SchritteKarte({ stand: { wahl, fertig, schritte }, rand, fehler, onLos, onSpaeter }: Props) {
  const offene = schritte.filter(({ schritt, erledigt }) => !erledigt && schritt !== 'willkommen')
  if (!wahl || fertig || !offene.length) return null
  return (
    <Karte titel={t('es.weiter', 'Weiter einrichten')} style={rand && stil.rand}>
      <Schrift art="neben" farbe="nebel">
        {t('es.stand', '{n} von {von} erledigt', {
          n: schritte.filter(({ erledigt }) => erledigt).length,
          von: schritte.length,
        })}
      </Schrift>
      {offene.map((einer) => (
        <View key={einer.schritt} style={stil.zeile}>
          <Schrift staerke={600} style={stil.titel}>
            {einer.spaeter ? `${einer.titel} · ${t('es.verschoben', 'verschoben')}` : einer.titel}
          </Schrift>
          {einer.spaeter ? null : (
            <Textknopf titel={t('es.schritt_spaeter', 'Später')} onPress={() => onSpaeter(einer)} />
          )}
          <Knopf klein leise titel={t('es.los', 'Los')} onPress={() => onLos(einer)} />
        </View>
      ))}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}

const stil = StyleSheet.create({
  rand: { marginHorizontal: RAND },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  titel: { flex: 1 },
})
