import { StyleSheet, View } from 'react-native'
import type { Beteiligung, Erlebnis } from '@/experiences/typen'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { beginn } from '@/shell/schreibweise/beginn'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  erlebnis: Erlebnis
  onPress: () => void
}

const ICONS: Partial<Record<Erlebnis['art'], IconName>> = {
  tour: 'bicycle',
  dating_treffen: 'heart',
  velun_treffen: 'star',
}

/** An event in the list of its room. */
export function ErlebnisKarte({ erlebnis, onPress }: Props) {
  const { titel, art, treffpunkt, partner_event, ich, vorbei, status } = erlebnis
  // Whoever wasn't there finds what is over for its photos alone.
  const blass = (vorbei && ich !== '') || status === 'abgesagt'
  return (
    <Tippflaeche
      role="button"
      onPress={onPress}
      style={[
        stil.karte,
        { backgroundColor: F.pflaume, borderColor: ich ? `${F.korall}80` : F.linie },
        blass && stil.blass,
      ]}
    >
      <View style={[stil.bild, { backgroundColor: F.pflaumeHell }]}>
        <Icon name={ICONS[art] ?? 'cafe'} size={22} color={F.korallText} />
      </View>
      <View style={stil.worte}>
        <Schrift staerke={700} numberOfLines={1}>
          {titel}
        </Schrift>
        {partner_event ? (
          <Schrift art="klein" staerke={700} farbe="violett">
            {t('rs.partner_event', 'Partner-Event')} · {partner_event.name}
          </Schrift>
        ) : null}
        <Schrift art="neben" farbe="nebel">
          {[beginn(erlebnis), treffpunkt.name].filter(Boolean).join(' · ')}
        </Schrift>
        <Schrift art="neben" farbe="nebel">
          {stand(erlebnis)}
        </Schrift>
      </View>
      <Icon name="chevron-forward" size={18} color={F.nebel} />
    </Tippflaeche>
  )
}

const ichText = (ich: Beteiligung): string | undefined =>
  ({
    host: t('ui.du_gastgeber', 'du bist Gastgeber'),
    dabei: t('ui.du_dabei', 'du bist dabei'),
    angefragt: t('ui.angefragt', 'angefragt'),
  })[ich as string]

const stand = ({ belegt: b, plaetze: p, ich, status, vorbei }: Erlebnis): string =>
  [
    vorbei && !ich
      ? `📷 ${t('ui.e_fotos', 'Fotos ansehen')}`
      : t('ui.plaetze', '{b} von {p} Plätzen', { b, p }),
    ichText(ich),
    status === 'abgesagt' && t('ui.abgesagt', 'abgesagt'),
  ]
    .filter(Boolean)
    .join(' · ')

const stil = StyleSheet.create({
  karte: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    padding: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.mittel,
  },
  blass: { opacity: 0.6 },
  bild: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: R.klein },
  worte: { flex: 1, gap: 2 },
})
