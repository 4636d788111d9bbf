import { StyleSheet, View } from 'react-native'
import { Bild } from '@/platform/medien/Bild'
import { Badge } from '@/shell/kit/Badge'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { datumText } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { bildadresse } from '../bildadresse'
import { abPreis } from '../preis'
import type { Partner } from '../typen'

/** What a business says of itself, the pictures first. */
export function Angaben({ partner }: { partner: Partner }) {
  const { fotos, bewertung, leistungen, aktionen = [], vorteil, oeffnungszeiten } = partner
  const beschreibung = partner.beschreibung || partner.angebot
  const preis = abPreis(leistungen)
  return (
    <>
      {fotos.length ? (
        <Rollreihe tabIndex={0} style={stil.bilder} contentContainerStyle={stil.reihe}>
          {fotos.map((foto) => (
            <Bild
              key={foto}
              source={{ uri: bildadresse(foto) }}
              weich={0}
              label=""
              style={[stil.bild, { backgroundColor: F.pflaumeHell }]}
            />
          ))}
        </Rollreihe>
      ) : null}
      <View style={stil.zeile}>
        {bewertung?.sterne ? (
          <Schrift>
            {t('pk.sterne', '★ {n} ({anzahl})', { n: Number(bewertung.sterne), anzahl: bewertung.anzahl })}
          </Schrift>
        ) : null}
        {preis ? <Schrift staerke={700}>{preis}</Schrift> : null}
        {aktionen.length ? <Badge text={t('pk.aktion', 'Aktion')} farbe={F.korall} /> : null}
      </View>
      {vorteil ? (
        <Hinweis
          art="ok"
          text={`🎁 ${t('partnerkarte.vorteil', 'Dein VELUN-Vorteil: {v}', { v: vorteil })}`}
        />
      ) : null}
      {aktionen.length ? (
        <Karte titel={t('partnerkarte.aktionen', 'Aktionen')} icon="pricetag">
          {aktionen.map(({ id, titel, text, bis }) => (
            <View key={id} style={stil.aktion}>
              <Schrift staerke={700}>{titel}</Schrift>
              {text ? <Schrift art="neben">{text}</Schrift> : null}
              <Schrift art="klein" farbe="nebel">
                {t('abu.gilt_bis', 'gilt bis {datum}', { datum: datumText(bis) })}
              </Schrift>
            </View>
          ))}
        </Karte>
      ) : null}
      {beschreibung ? <Schrift>{beschreibung}</Schrift> : null}
      {oeffnungszeiten ? <Schrift art="neben">{`🕑 ${oeffnungszeiten}`}</Schrift> : null}
    </>
  )
}

const stil = StyleSheet.create({
  // To the column's edges, where it scrolls away.
  bilder: { flexGrow: 0, marginHorizontal: -RAND },
  reihe: { gap: ABSTAND.m, paddingHorizontal: RAND },
  bild: { width: 280, height: 190, borderRadius: R.gross },
  zeile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.m },
  aktion: { gap: 2 },
})
