import { StyleSheet, View } from 'react-native'
import { bildadresse } from '@/partner/bildadresse'
import { betragText } from '@/partner/preis'
import type { Kartenpartner, Sparte } from '@/partner/typen'
import { Bild } from '@/platform/medien/Bild'
import { Badge } from '@/shell/kit/Badge'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Knopf } from '@/shell/kit/Knopf'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { angabe, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Punkt } from '../typen'
import { kmZwischen } from './anfrage'
import { zeichenVon } from './farben'

interface Props {
  /** One business shows as a card, several at one place as a list. */
  partner?: readonly Kartenpartner[]
  sparten: readonly Sparte[]
  ich?: Punkt
  onWahl: (einer: Kartenpartner) => void
  onZu: () => void
}

/** So many rows of a list at most. */
const ZEILEN = 50

export function PartnerBlatt({ partner = [], sparten, ich, onWahl, onZu }: Props) {
  const [einer, ...andere] = partner
  const name = t('pk.liste', 'Partner an diesem Ort')
  if (!andere.length) {
    return (
      <Blatt offen={einer !== undefined} titel={einer?.name} unter={einer?.ort} onClose={onZu}>
        {einer ? <Kaertchen b={einer} sparten={sparten} ich={ich} onZu={onZu} /> : null}
      </Blatt>
    )
  }
  return (
    <Blatt offen titel={`${name} · ${partner.length}`} onClose={onZu}>
      <Blattrolle>
        {partner.slice(0, ZEILEN).map((b) => {
          const { emoji, farbe } = zeichenVon(sparten, b.hauptsparte)
          return (
            <Listenzeile
              key={b.id}
              bild={(groesse) => (
                <View style={[stil.scheibe, { width: groesse, height: groesse, backgroundColor: farbe }]}>
                  <Schrift groesse={22}>{emoji}</Schrift>
                </View>
              )}
              name={b.name}
              vorschau={b.ort + (b.aktion ? ` · % ${t('pk.aktion', 'Aktion')}` : '')}
              onPress={() => onWahl(b)}
            />
          )
        })}
      </Blattrolle>
    </Blatt>
  )
}

interface KaertchenProps extends Pick<Props, 'sparten' | 'ich' | 'onZu'> {
  b: Kartenpartner
}

function Kaertchen({ b, sparten, ich, onZu }: KaertchenProps) {
  const gehen = useGehen()
  const { emoji, farbe } = zeichenVon(sparten, b.hauptsparte)
  const worte = b.vorteil || b.angebot
  const km = ich && Math.round(kmZwischen(ich, b) * 10) / 10
  return (
    <Blattrolle contentContainerStyle={stil.karte}>
      {b.foto ? (
        <Bild
          source={{ uri: bildadresse(b.foto) }}
          weich={0}
          label=""
          style={[stil.bild, { backgroundColor: F.pflaumeHell }]}
        />
      ) : null}
      <Badge
        farbe={farbe}
        text={`${emoji} ${t(`partner.hs.${b.hauptsparte}`, b.hauptsparte ?? '')} · ${t(`partner.kat.${b.kategorie}`, b.kategorie)}`}
      />
      {b.aktion ? (
        <Schrift staerke={700} farbe="korall">
          {angabe(`% ${t('pk.aktion', 'Aktion')}`, b.aktion)}
        </Schrift>
      ) : null}
      {worte ? <Schrift>{worte}</Schrift> : null}
      <Schrift art="neben" farbe="nebel">
        {[
          b.preis_ab
            ? t('pk.ab', 'ab {preis}', { preis: betragText({ einheit: '', ...b.preis_ab }) })
            : t('pk.anfrage', 'Preis auf Anfrage'),
          km !== undefined && t('pk.km', '{n} km entfernt', { n: km }),
        ]
          .filter(Boolean)
          .join(' · ')}
      </Schrift>
      <Knopf
        icon="storefront"
        titel={t('pk.oeffnen', 'Partner-Karte öffnen')}
        onPress={() => {
          onZu()
          gehen({ pathname: '/betrieb/[id]', params: { id: b.id } })
        }}
      />
    </Blattrolle>
  )
}

const stil = StyleSheet.create({
  karte: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  bild: { width: '100%', height: 150, borderRadius: R.mittel },
  scheibe: { alignItems: 'center', justifyContent: 'center', borderRadius: R.pille },
})
