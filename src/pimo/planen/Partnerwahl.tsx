import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bild } from '@/platform/medien/Bild'
import { adresse } from '@/shell/daten/adresse'
import { Badge } from '@/shell/kit/Badge'
import { Rund } from '@/shell/kit/bild/Rund'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Buchungsweg, Partnerkarte } from './typen'

interface Props {
  partner: readonly Partnerkarte[]
  gewaehlt: string | null
  onWahl: (partner: Partnerkarte) => void
  onOhne: () => void
}

const WEGE: Record<Buchungsweg, () => string> = {
  kalender: () => t('planer.weg_kalender', 'Freie Zeiten im VELUN-Kalender'),
  link: () => t('planer.weg_link', 'Buchen beim Betrieb'),
  anfrage: () => t('planer.weg_anfrage', 'Anfrage an den Betrieb'),
}

/** The businesses where it could take place. */
export function Partnerwahl({ partner, gewaehlt, onWahl, onOhne }: Props) {
  const [alle, setAlle] = useState(false)
  const gezeigt = alle || !gewaehlt ? partner : partner.filter(({ partner_id }) => partner_id === gewaehlt)
  return (
    <View style={stil.alle}>
      <Schrift role="heading" aria-level={2} art="blatt">
        {t('planer.k_partner', 'Passende VELUN-Partner')}
      </Schrift>
      <Schrift art="klein" farbe="nebel">
        {t(
          'planer.ki_hinweis',
          'Vorschlag von PIMO (KI) — nach Passung, Raum und Nähe. Kein Betrieb kann sich hier einkaufen.',
        )}
      </Schrift>
      <View role="radiogroup" style={stil.alle}>
        {gezeigt.map((einer) => (
          <Zeile
            key={einer.partner_id}
            partner={einer}
            an={einer.partner_id === gewaehlt}
            onPress={() => onWahl(einer)}
          />
        ))}
      </View>
      <View style={stil.wege}>
        {gezeigt.length < partner.length ? (
          <Textknopf titel={t('planer.andere', 'Andere Betriebe')} onPress={() => setAlle(true)} />
        ) : null}
        {gewaehlt ? (
          <Textknopf titel={t('planer.ohne_partner', 'Ohne Partner planen')} onPress={onOhne} />
        ) : null}
      </View>
    </View>
  )
}

function Zeile({ partner, an, onPress }: { partner: Partnerkarte; an: boolean; onPress: () => void }) {
  const { name, foto, kategorie_text, ort, km, angebot, aktion, weg } = partner
  const entfernt = typeof km === 'number' ? t('planer.km', '{km} km', { km }) : ''
  return (
    <Wahl
      rolle="radio"
      an={an}
      onPress={onPress}
      style={[stil.zeile, { backgroundColor: F.pflaume, borderColor: an ? F.korall : 'transparent' }]}
    >
      {foto ? (
        <Bild source={{ uri: adresse(foto) }} weich={0} label="" style={stil.bild} />
      ) : (
        <View style={[stil.bild, stil.kachel]}>
          <Rund eckig name={name} groesse={SEITE} />
        </View>
      )}
      <View style={stil.worte}>
        <View style={stil.kopf}>
          <Schrift staerke={700} style={stil.name}>
            {name}
          </Schrift>
          {an ? <Icon name="checkmark-circle" size={20} color={F.korallText} /> : null}
        </View>
        <Schrift art="neben" farbe="nebel">
          {[kategorie_text, ort, entfernt].filter(Boolean).join(' · ')}
        </Schrift>
        {angebot ? (
          <Schrift art="neben">{[angebot.titel, angebot.preis?.text].filter(Boolean).join(' — ')}</Schrift>
        ) : null}
        {aktion ? <Schrift art="neben" farbe="minze">{`★ ${aktion.titel}`}</Schrift> : null}
        <Schrift art="klein" farbe="nebel">
          {WEGE[weg]()}
        </Schrift>
        <Badge text={t('planer.ki_etikett', 'KI-Vorschlag')} />
      </View>
    </Wahl>
  )
}

const SEITE = 64

const stil = StyleSheet.create({
  wege: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ABSTAND.xl },
  alle: { gap: ABSTAND.s },
  zeile: { flexDirection: 'row', gap: ABSTAND.m, padding: ABSTAND.m, borderRadius: R.mittel, borderWidth: 2 },
  bild: { width: SEITE, height: SEITE, borderRadius: R.mittel },
  kachel: { overflow: 'hidden' },
  worte: { flex: 1, gap: 2 },
  kopf: { flexDirection: 'row', justifyContent: 'space-between', gap: ABSTAND.s },
  name: { flexShrink: 1 },
})
