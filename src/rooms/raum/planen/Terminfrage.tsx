import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { TERMINANTWORTEN, type Termin, type Terminantwort } from './typen'

interface Props {
  termin: Termin
  antwort?: Terminantwort | ''
  /** Without it nobody votes any more. */
  onWahl?: (antwort: Terminantwort) => void
}

/** One of the dates: how it suits the others, and the member. */
export function Terminfrage({ termin, antwort, onWahl }: Props) {
  const name = wann(termin.start)
  return (
    <View style={stil.termin}>
      <View style={stil.zeile}>
        <Schrift staerke={700}>{name}</Schrift>
        <Schrift art="neben" farbe="nebel">
          ✓ {termin.ja} · ? {termin.vielleicht} · ✕ {termin.nein}
        </Schrift>
      </View>
      <View role="radiogroup" aria-label={name} style={[stil.antworten, !onWahl && stil.blass]}>
        {TERMINANTWORTEN.map((eine) => {
          const an = eine === antwort
          return (
            <Wahl
              key={eine}
              rolle="radio"
              an={an}
              disabled={!onWahl}
              onPress={() => onWahl?.(eine)}
              style={[
                stil.antwort,
                { backgroundColor: an ? F.pflaumeHell : F.nacht, borderColor: an ? F.korallText : F.linie },
              ]}
            >
              <Schrift art="neben" staerke={an ? 700 : 600} farbe={an ? 'korall' : 'nebel'}>
                {antworttext(eine)}
              </Schrift>
            </Wahl>
          )
        })}
      </View>
    </View>
  )
}

const antworttext = (antwort: Terminantwort): string =>
  ({
    ja: t('anl.ja', 'geht'),
    vielleicht: t('anl.vielleicht', 'vielleicht'),
    nein: t('anl.nein', 'geht nicht'),
  })[antwort]

const stil = StyleSheet.create({
  termin: { gap: ABSTAND.s, paddingVertical: ABSTAND.xs },
  zeile: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: ABSTAND.xs },
  antworten: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  blass: { opacity: 0.6 },
  // The longest word gets the most room.
  antwort: {
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: ABSTAND.xs,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TIPP,
    borderWidth: 1,
    borderRadius: R.klein,
  },
})
