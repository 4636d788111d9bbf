import { LinearGradient } from 'expo-linear-gradient'
import { type Ref, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Erlebnis } from '@/experiences/typen'
import { EINFACH_SCHRIFT, useEinfach } from '@/shell/einfach/einfach'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { beginn } from '@/shell/schreibweise/beginn'
import { t } from '@/shell/texte'
import type { Antwortart } from '../typen'
import { Kartenpille } from './Kartenpille'
import { kostenText } from './kartentext'
import { Stempel, useWeg, type Werfbar, Wurfkarte } from './Wurfkarte'
import { HOCH_SCHWELLE } from './wurf'

interface Props {
  e: Erlebnis
  obenauf: boolean
  fest?: boolean
  onAktion: (art: Antwortart) => void
  onDetails: () => void
  ref?: Ref<Werfbar>
}

const ZEICHEN: Record<string, IconName> = { tour: 'bicycle', dating_treffen: 'heart', velun_treffen: 'star' }

/** Lower cards have no room for the sign, the less so beside what a partner adds. */
const MIT_ZEICHEN = { allein: 320, partner: 390 }
const MIT_VORTEIL = 300

/** An event to join, to keep or to let pass. */
export function EventKarte({ e, obenauf, fest, onAktion, onDetails, ref }: Props) {
  const weg = useWeg()
  const [hoehe, setHoehe] = useState(0)
  const platz = hoehe / (useEinfach() ? EINFACH_SCHRIFT : 1)
  const { partner_event: partner } = e
  const preis = kostenText(e)
  const wer = `👥 ${t('ui.plaetze', '{b} von {p} Plätzen', { b: e.belegt, p: e.plaetze })} · ${t('ui.gastgeber_dp', 'Gastgeber: ')}${e.gastgeber}`
  const tipp = t('ew.wisch_tipp3', '← Nicht für mich · Merken ↑ · Dabei →')
  return (
    <Wurfkarte art="event" weg={weg} obenauf={obenauf} fest={fest} onWurf={onAktion} ref={ref}>
      <Pressable
        role="button"
        aria-label={e.titel}
        accessibilityHint={tipp}
        onLayout={({ nativeEvent }) => setHoehe(nativeEvent.layout.height)}
        onPress={() => Date.now() - weg.losgelassen.get() > 250 && onDetails()}
        style={stil.karte}
      >
        <LinearGradient
          colors={['#6a2bd1', '#c02a5c']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <View style={stil.pillen}>
          {partner && (
            <Kartenpille>
              <Schrift art="klein" staerke={800} farbe="#fff">
                {t('ew.partner_kurz', 'Partner')}
              </Schrift>
              {[' · ', partner.name, partner.ort && ` · ${partner.ort}`]}
            </Kartenpille>
          )}
          <Kartenpille>{`🗓 ${t('ui.event', 'Event')} · ${t(`raum.${e.raum}`, e.raum)}`}</Kartenpille>
        </View>
        <View style={stil.mitte}>
          {platz >= MIT_ZEICHEN[partner ? 'partner' : 'allein'] && (
            <View style={stil.kreis}>
              <Icon name={ZEICHEN[e.art] ?? 'cafe'} size={34} color="#fff" />
            </View>
          )}
          <Schrift art="reiter" farbe="#fff" numberOfLines={3} style={stil.titel}>
            {e.titel}
          </Schrift>
          {partner?.vorteil && platz >= MIT_VORTEIL ? (
            <Kartenpille>{`★ ${partner.vorteil}`}</Kartenpille>
          ) : null}
        </View>
        <View style={stil.kasten}>
          {[`🗓 ${beginn(e)}`, `📍 ${e.treffpunkt.name}`, wer, preis && `💳 ${preis}`]
            .filter(Boolean)
            .map((zeile) => (
              <Schrift key={zeile} art="neben" farbe="#fff" numberOfLines={zeile === wer ? 2 : 1}>
                {zeile}
              </Schrift>
            ))}
          <Schrift art="leiste" staerke={400} farbe="#fff">
            {tipp}
          </Schrift>
        </View>
      </Pressable>
      <Stempel weg={weg} bei="ja" hoch={HOCH_SCHWELLE} text={t('ui.ev_dabei', 'DABEI')} farbe="#6bffb0" />
      <Stempel
        weg={weg}
        bei="nein"
        hoch={HOCH_SCHWELLE}
        text={t('app.nicht_fuer_mich', 'NICHT FÜR MICH')}
        farbe="#ff8a8a"
      />
      <Stempel
        weg={weg}
        bei="sehr"
        hoch={HOCH_SCHWELLE}
        text={t('ew.gemerkt_stempel', 'GEMERKT ★')}
        farbe="#ffc857"
      />
    </Wurfkarte>
  )
}

const stil = StyleSheet.create({
  karte: { flex: 1, padding: ABSTAND.l, justifyContent: 'space-between', gap: ABSTAND.s },
  pillen: { alignItems: 'flex-start', gap: ABSTAND.s },
  mitte: { alignItems: 'center', gap: ABSTAND.m, flexShrink: 1 },
  kreis: {
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,.2)',
  },
  titel: { textAlign: 'center' },
  kasten: { gap: 4, padding: ABSTAND.m, borderRadius: 16, backgroundColor: 'rgba(22,10,28,.55)' },
})
