import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { anteil } from './masse'
import type { Storysticker, Umfrage } from './typen'

interface Wahl {
  /** The answer that the member has voted for. */
  stimme?: number
  /** The votes for each answer, which only the story's author sees. */
  ergebnis?: readonly number[]
  onStimme?: (antwort: number) => void
}

interface Props extends Wahl {
  s: Storysticker
  onFrage?: () => void
  onKommMit?: () => void
}

/** A story's sticker. Without callbacks it is only looked at, as while the story is made. */
export function StickerAnsicht({ s, onFrage, onKommMit, ...wahl }: Props) {
  switch (s.art) {
    case 'ort':
      return (
        <View style={[stil.karte, stil.reihe]}>
          <Icon name="location" size={18} color={F.korall} />
          <Fett>{s.name || t('bte.partner', 'VELUN-Partner')}</Fett>
        </View>
      )
    case 'frage':
      return (
        <Tippflaeche role="button" disabled={!onFrage} onPress={onFrage} style={stil.karte}>
          <Fett>{s.frage}</Fett>
          <View style={stil.feld}>
            <Schrift art="neben" farbe={DUNKEL}>
              {t('ui.st_antworten', 'Antippen und antworten')}
            </Schrift>
          </View>
        </Tippflaeche>
      )
    case 'raum':
      return (
        <View style={[stil.karte, stil.reihe]}>
          <Fett>{`⬡ ${t(`raum.${s.raum}`, s.raum ?? '')}`}</Fett>
        </View>
      )
    case 'komm_mit':
      return (
        <View style={stil.karte}>
          <Tippflaeche
            role="button"
            disabled={!onKommMit}
            onPress={onKommMit}
            style={[stil.reihe, stil.pille, { backgroundColor: F.korall }]}
          >
            <Icon name="walk" size={18} color="#fff" />
            <Fett farbe="#ffffff">{t('ui.st_komm_mit', 'Komm mit!')}</Fett>
          </Tippflaeche>
        </View>
      )
    case 'umfrage':
      return <UmfrageKarte {...s.umfrage} {...wahl} />
    default:
      return null
  }
}

const UmfrageKarte = ({ frage, optionen, stimme, ergebnis, onStimme }: Umfrage & Wahl) => (
  <View style={stil.karte}>
    <Fett>{frage}</Fett>
    {optionen.map((option, i) => {
      const meine = i === stimme
      const prozent = anteil(ergebnis, i)
      const farbe = meine ? '#ffffff' : DUNKEL
      return (
        <Tippflaeche
          key={i}
          role="button"
          aria-pressed={meine}
          disabled={!onStimme}
          onPress={() => onStimme?.(i)}
          style={[stil.feld, stil.antwort, meine && { backgroundColor: F.violett }]}
        >
          <Schrift art="neben" staerke={600} farbe={farbe} style={stil.option}>
            {option}
          </Schrift>
          {prozent === undefined ? null : (
            <Schrift art="neben" staerke={600} farbe={farbe}>
              {prozentText(prozent)}
            </Schrift>
          )}
        </Tippflaeche>
      )
    })}
  </View>
)

const Fett = ({ farbe = DUNKEL, children }: { farbe?: `#${string}`; children: ReactNode }) => (
  <Schrift staerke={700} farbe={farbe} style={stil.fett}>
    {children}
  </Schrift>
)

const DUNKEL = '#160a1c'

const stil = StyleSheet.create({
  karte: {
    minWidth: 150,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: R.mittel,
    backgroundColor: 'rgba(255,255,255,.94)',
  },
  reihe: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  pille: { paddingHorizontal: 10, paddingVertical: 8, borderRadius: R.pille },
  feld: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: R.klein,
    backgroundColor: '#efe7f4',
  },
  antwort: { flexDirection: 'row', gap: 8 },
  option: { flex: 1 },
  fett: { flexShrink: 1, textAlign: 'center' },
})
