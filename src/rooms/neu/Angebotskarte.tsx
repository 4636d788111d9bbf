import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { AehnlicherRaum } from '../typen'
import type { Angebot } from './eroeffnen'

interface Props {
  angebot: Angebot
  laeuft: boolean
  onBeitreten: (id: string) => void
  onTrotzdem: () => void
  onZurueck: () => void
}

/** Rooms that are there already: one full round is more fun than two halves. */
export function Angebotskarte({ angebot, laeuft, onBeitreten, onTrotzdem, onZurueck }: Props) {
  const doppelt = 'doppelt' in angebot
  const raeume = doppelt ? [angebot.doppelt] : angebot.aehnliche
  return (
    <Karte
      titel={
        doppelt
          ? t('rs.doppelt_titel', 'Diesen Raum gibt es schon — beitreten?')
          : t('ew.aehnlich_titel', 'Tritt lieber diesem bei')
      }
      style={stil.karte}
    >
      <Schrift farbe="nebel">
        {doppelt
          ? t(
              'rs.doppelt_text',
              'Im selben Thema und in deiner Region gibt es schon einen öffentlichen Raum. Ein zweiter wäre eine halbe Runde — tritt ihm bei.',
            )
          : t(
              'ew.aehnlich_text',
              'Diese Räume gibt es schon — im selben Thema und in deiner Nähe. Eine volle Runde macht mehr Spass als zwei halbe.',
            )}
      </Schrift>
      {raeume.map((raum) => (
        <View key={raum.id} style={stil.raum}>
          <View style={stil.worte}>
            <Schrift numberOfLines={1} staerke={600}>
              {`${raum.art === 'privat' ? '🔒' : '⬡'} ${raum.name}`}
            </Schrift>
            <Schrift art="neben" farbe="nebel" numberOfLines={2}>
              {raumtext(raum)}
            </Schrift>
          </View>
          <Knopf
            klein
            titel={t('ew.beitreten', 'Beitreten')}
            disabled={laeuft}
            onPress={() => onBeitreten(raum.id)}
          />
        </View>
      ))}
      {!doppelt && (
        <Knopf
          leise
          titel={t('ew.trotzdem', 'Trotzdem neuen Raum eröffnen')}
          laedt={laeuft}
          onPress={onTrotzdem}
        />
      )}
      <Textknopf mittig titel={t('ew.aehnlich_zurueck', 'Zurück zum Formular')} onPress={onZurueck} />
    </Karte>
  )
}

const raumtext = ({ unterthema_name, mitglieder: n, gleiche_region, region, eingeladen }: AehnlicherRaum) =>
  [
    unterthema_name,
    t('ew.mitglieder', '{n} dabei', { n }),
    gleiche_region ? t('ew.in_der_naehe', 'in deiner Nähe') : region,
    eingeladen && t('ew.du_bist_eingeladen', 'Du bist eingeladen'),
  ]
    .filter(Boolean)
    .join(' · ')

const stil = StyleSheet.create({
  karte: { gap: ABSTAND.l },
  raum: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  worte: { flex: 1, gap: 2 },
})
