import { StyleSheet, View } from 'react-native'
import type { Kundenraum, Themenraeume } from '@/rooms/typen'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useSchmal } from '@/shell/useSchmal'
import type { Art } from '../typen'
import type { Entwurf } from './entwurf'

interface Props {
  e: Entwurf
  aendern: (neu: Partial<Entwurf>) => void
  themen?: Themenraeume
  /** The member's own room from which they came here; `null` until it is known. */
  zimmer?: Kundenraum | null
}

const arten = (): [Art, string, IconName][] => [
  ['tour', t('ui.art_tour', 'Tour'), 'bicycle'],
  ['treffen', t('ui.art_treffen', 'Treffen'), 'cafe'],
  ['dating_treffen', t('ui.art_dating', 'Kennenlern-Treffen'), 'heart'],
]

/** What it is to be, and in which of the member's topics. */
export function Was({ e, aendern, themen, zimmer }: Props) {
  const untereinander = useSchmal(300)
  return (
    <>
      <Schrift role="heading" aria-level={2} art="blatt">
        {t('ui.e_was', 'Was planst du?')}
      </Schrift>
      <View
        role="radiogroup"
        aria-label={t('ui.e_was', 'Was planst du?')}
        style={untereinander ? stil.zeilen : stil.arten}
      >
        {arten().map(([art, label, icon]) => {
          const an = art === e.art
          return (
            <Wahl
              key={art}
              rolle="radio"
              an={an}
              onPress={() => aendern({ art })}
              style={[stil.art, untereinander ? stil.zeile : stil.spalte, { backgroundColor: F.pflaume }]}
            >
              {an ? <Farbverlauf eckig /> : null}
              <Icon name={icon} size={26} color={an ? '#fff' : F.nebel} />
              <Schrift art="neben" staerke={700} farbe={an ? '#fff' : 'milch'} style={stil.label}>
                {label}
              </Schrift>
            </Wahl>
          )
        })}
      </View>
      {zimmer === null ? null : zimmer?.eigene_events ? (
        <Hinweis
          text={t('ui.e_nur_dort', 'Nur die Leute aus «{raum}» sehen das Event.', { raum: zimmer.name })}
        />
      ) : (
        <Themenwahl e={e} aendern={aendern} themen={themen} zimmer={zimmer} />
      )}
    </>
  )
}

function Themenwahl({ e, aendern, themen, zimmer }: Props) {
  const meine = Object.entries(themen?.raeume ?? {}).flatMap(([raum, { aktiv }]) => (aktiv ? [raum] : []))
  return (
    <>
      <View style={stil.gruppe}>
        <Schrift role="heading" aria-level={2} art="blatt">
          {t('ui.e_raum', 'In welchem Raum?')}
        </Schrift>
        <Schrift art="neben" farbe="nebel">
          {t(
            'ui.e_raum_t',
            'Nur Leute in diesem Raum sehen das Event. In geschützten Räumen bleibt es unsichtbar für alle anderen.',
          )}
        </Schrift>
      </View>
      {themen && !meine.length ? (
        <Hinweis
          text={t(
            'ui.e_kein_raum',
            'Eröffnen geht nur in einem Thema, in dem du selbst bist — kreuze zuerst unter «Räume» ein Thema an.',
          )}
        />
      ) : null}
      <Chipwahl
        name={t('ui.e_raum', 'In welchem Raum?')}
        werte={meine.map((raum) => [raum, t(`raum.${raum}`, raum)])}
        wert={e.raum}
        onWahl={(raum) => aendern({ raum })}
      />
      {zimmer ? (
        <Hinweis
          art="warn"
          text={t(
            'ui.e_nicht_nur_dort',
            'Auch Leute, die nicht in «{raum}» sind, sehen das Event: alle im Thema.',
            {
              raum: zimmer.name,
            },
          )}
        />
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  arten: { flexDirection: 'row', gap: ABSTAND.s },
  // A long word in large letters needs the whole width.
  zeilen: { gap: ABSTAND.s },
  zeile: { flexDirection: 'row', paddingHorizontal: ABSTAND.l },
  spalte: { flex: 1, paddingHorizontal: ABSTAND.xs },
  art: {
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingVertical: ABSTAND.l,
    borderRadius: R.mittel,
    overflow: 'hidden',
  },
  label: { flexShrink: 1, textAlign: 'center' },
  gruppe: { gap: ABSTAND.xs, paddingTop: ABSTAND.s, marginRight: RAND },
})
