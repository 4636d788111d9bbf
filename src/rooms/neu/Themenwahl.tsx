import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Raumthema, Raumthemen } from '../typen'
import type { Entwurf } from './eroeffnen'
import { ThemaFehlt } from './ThemaFehlt'

interface Props {
  kategorien: NonNullable<Raumthemen['kategorien']>
  thema?: Raumthema
  entwurf: Entwurf
  onWahl: (neu: Pick<Entwurf, 'thema' | 'unterthema'>) => void
}

/** The topic of a room, and where it has some its subtopic. */
export function Themenwahl({ kategorien, thema, entwurf: { unterthema }, onWahl }: Props) {
  return (
    <View style={stil.wahl}>
      <Schrift art="neben" staerke={600}>
        {t('ui.raum_thema', 'Thema')}
      </Schrift>
      {kategorien.length === 0 && (
        <Hinweis
          text={t(
            'ui.raum_thema_leer',
            'Eröffnen geht nur in einem Thema, in dem du selbst bist — kreuze zuerst unter «Räume» ein Thema an.',
          )}
        />
      )}
      {kategorien.map((kategorie) => (
        <View key={kategorie.id} style={stil.gruppe}>
          <Schrift art="klein" farbe="nebel">
            {kategorie.name}
          </Schrift>
          <View style={stil.chips}>
            {kategorie.themen.map(({ id, name, geschuetzt }) => (
              <Chip
                key={id}
                rolle="radio"
                text={geschuetzt ? `${name} 🔒` : name}
                an={id === thema?.id}
                onPress={() => onWahl({ thema: id, unterthema: '' })}
              />
            ))}
          </View>
        </View>
      ))}
      {thema?.unterthemen?.length ? (
        <View style={stil.gruppe}>
          <Schrift art="neben" staerke={600}>
            {t('rs.unterthema', 'Unterthema')}
          </Schrift>
          {thema.unterthema_pflicht && (
            <Hinweis
              art="warn"
              text={t(
                'rs.unterthema_pflicht',
                'Hier gilt: ein Thema je Raum — zum Beispiel eine Krankheit je Unterraum. Themen mischen sich nie.',
              )}
            />
          )}
          <View style={stil.chips}>
            {!thema.unterthema_pflicht && (
              <Chip
                rolle="radio"
                text={t('rs.unterthema_kein', '— ohne Unterthema —')}
                an={!unterthema}
                onPress={() => onWahl({ thema: thema.id, unterthema: '' })}
              />
            )}
            {thema.unterthemen.map(({ id, name }) => (
              <Chip
                key={id}
                rolle="radio"
                text={name}
                an={id === unterthema}
                onPress={() => onWahl({ thema: thema.id, unterthema: id })}
              />
            ))}
          </View>
        </View>
      ) : null}
      {thema && <ThemaFehlt key={thema.id} raum={thema.id} />}
    </View>
  )
}

const stil = StyleSheet.create({
  wahl: { gap: ABSTAND.m },
  gruppe: { gap: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
