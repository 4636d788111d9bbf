import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { prozent, type Unterwegs } from './hochladen/unterwegs'
import type { Meldung } from './Kurzvideos'

interface Props {
  meldungen: Partial<Record<Meldung['art'], string>>
  /** A tap on a notice takes it away. */
  onGelesen: (art: Meldung['art']) => void
  unterwegs: readonly Unterwegs[]
  onEigene: () => void
  onNeu: () => void
}

const ARTEN = ['fehler', 'ok'] as const

/** Lies over the top of the videos. */
export function Leiste({ meldungen, onGelesen, unterwegs, onEigene, onNeu }: Props) {
  const { top } = useSafeAreaInsets()
  const [laedt] = unterwegs.filter(({ fehler, angekommen }) => !fehler && !angekommen)
  const stand = laedt && prozentText(prozent(laedt))
  return (
    <View style={[stil.raum, { paddingTop: top + ABSTAND.s }]}>
      <View style={stil.zeile}>
        <Rundknopf
          aufBild
          icon="chevron-back"
          label={t('g.zurueck', 'Zurück')}
          groesse={TIPP}
          onPress={() => zurueckOder(router, '/(tabs)/entdecken')}
        />
        <Schrift
          role="heading"
          aria-level={1}
          art="blatt"
          farbe="#ffffff"
          numberOfLines={1}
          style={stil.titel}
        >
          {t('kv.titel', 'Videos')}
        </Schrift>
        <Tippflaeche
          role="button"
          aria-label={[t('kv.meine', 'Meine Videos'), stand].filter(Boolean).join(', ')}
          onPress={onEigene}
          style={stil.eigene}
        >
          <Schrift art="neben" staerke={600} farbe="#ffffff" numberOfLines={1}>
            {stand ? `↑ ${stand}` : t('kv.meine', 'Meine Videos')}
          </Schrift>
        </Tippflaeche>
        <Tippflaeche
          role="button"
          aria-label={t('kv.neu_titel', 'Video für Entdecken')}
          onPress={onNeu}
          style={stil.neu}
        >
          <Farbverlauf />
          <Icon name="add" size={26} color="#fff" />
        </Tippflaeche>
      </View>
      {ARTEN.map((art) => {
        const text = meldungen[art]
        return text ? (
          <Tippflaeche key={art} onPress={() => onGelesen(art)}>
            <Hinweis art={art} text={text} />
          </Tippflaeche>
        ) : null
      })}
    </View>
  )
}

const stil = StyleSheet.create({
  raum: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    pointerEvents: 'box-none',
  },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, pointerEvents: 'box-none' },
  titel: {
    flex: 1,
    textShadowColor: 'rgba(0,0,0,.9)',
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
  eigene: {
    minHeight: TIPP,
    justifyContent: 'center',
    paddingHorizontal: ABSTAND.m,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  neu: { width: TIPP, height: TIPP, alignItems: 'center', justifyContent: 'center' },
})
