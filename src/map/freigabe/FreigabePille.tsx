import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Freigabemodus } from '@/texts/kennungen/freigabe'
import type { Wolken } from '../freunde/useWolken'
import type { GanzeKarte } from '../ganz'
import { Kartenknopf } from '../landkarte/Kartenknopf'
import { freigabeKurz, freigabeText } from './freigabeText'

const PUNKT: Record<Freigabemodus, string> = {
  aus: '#9a8fa3',
  alle: '#3ddc97',
  auswahl: '#3ddc97',
  geist: '#c9b8ff',
}

/** From this width on there is room for the whole text. */
const BREIT = 480

interface Props {
  daten: GanzeKarte
  wolken: Wolken
  onPress: () => void
}

/** Lies over the map: who sees the member right now, the way to change it, and the switch of the clouds. */
export function FreigabePille({ daten, wolken, onPress }: Props) {
  const { width } = useWindowDimensions()
  return (
    <View style={stil.zeile}>
      <Tippflaeche
        role="button"
        aria-label={`${freigabeText(daten)} — ${t('ka.einstellungen', 'Wer sieht mich?')}`}
        onPress={onPress}
        style={stil.pille}
      >
        <View style={[stil.punkt, { backgroundColor: PUNKT[daten.freigabe.modus] }]} />
        <Schrift art="neben" staerke={700} farbe="#ffffff" numberOfLines={1} style={stil.text}>
          {width < BREIT ? freigabeKurz(daten) : freigabeText(daten)}
        </Schrift>
      </Tippflaeche>
      <View style={stil.knoepfe}>
        <Kartenknopf icon="settings" label={t('ka.einstellungen', 'Wer sieht mich?')} onPress={onPress} />
        <Kartenknopf
          icon="flame"
          label={t('ka.wolken', 'Wo ist was los?')}
          an={wolken.an}
          farbe={wolken.an ? F.korall : undefined}
          onPress={wolken.umschalten}
        />
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: ABSTAND.s,
    width: '100%',
    pointerEvents: 'box-none',
  },
  knoepfe: { gap: ABSTAND.s },
  pille: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: 40,
    paddingHorizontal: ABSTAND.l,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,.25)',
    backgroundColor: 'rgba(22,10,28,.86)',
  },
  punkt: { width: 10, height: 10, borderRadius: 5 },
  text: { flexShrink: 1 },
})
