import { Image } from 'expo-image'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { bildQuelle } from '@/shell/bildQuelle'
import { useKonto } from '@/shell/KontoProvider'
import { Blatt } from '@/shell/kit/Blatt'
import { Chip } from '@/shell/kit/Chip'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { type Befund, type BefundZeile, befundZeilen, fotoWeg, statusWort } from './fotos'
import type { ProfilFoto } from './typen'
import type { useFotos } from './useFotos'

interface Props {
  stand: ReturnType<typeof useFotos>
  offen: boolean
  onClose: () => void
}

export function FotoFeedbackBlatt({ stand, offen, onClose }: Props) {
  const { fotos, befunde, gefragt, pimoFragen, ausschnittErsetzen } = stand
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('ui.foto_fb_titel', 'Foto-Feedback von PIMO')}
      unter={t('ui.foto_fb_unter', 'Was PIMO an deinen Fotos sieht — damit du die besten zeigst.')}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={stil.inhalt}>
        {fotos.map((foto, i) => (
          <Zeile
            key={foto.id}
            foto={foto}
            nummer={i + 1}
            befund={befunde[foto.id]}
            schaut={gefragt === foto.id}
            onFragen={() => pimoFragen(foto.id)}
            onAusschnitt={() => ausschnittErsetzen(foto.id)}
          />
        ))}
        <Text style={[stil.klein, { color: F.nebel }]}>
          {t(
            'ui.foto_fb_hinweis',
            'Profilfotos bleiben echt: keine Filter. Wechselst du das Profilbild, wird die Selfie-Verifikation neu gemacht.',
          )}
        </Text>
      </ScrollView>
    </Blatt>
  )
}

interface ZeileProps {
  foto: ProfilFoto
  nummer: number
  befund?: Befund
  schaut: boolean
  onFragen: () => void
  onAusschnitt: () => void
}

function Zeile({ foto, nummer, befund, schaut, onFragen, onAusschnitt }: ZeileProps) {
  const { token } = useKonto()
  const name = nummer === 1 ? t('app.profilbild', 'Profilbild') : t('ui.foto_n', 'Foto {n}', { n: nummer })
  const { status } = foto
  return (
    <View style={stil.zeile}>
      <Image
        source={bildQuelle(fotoWeg(foto), token)}
        style={[stil.bild, { backgroundColor: F.pflaumeHell }]}
      />
      <View style={stil.text}>
        <Text style={[stil.titel, { color: F.milch }]}>
          {name} ·{' '}
          <Text style={{ color: status === 'approved' ? F.minze : F.warnText }}>{statusWort(status)}</Text>
        </Text>
        {befund?.fehler && <Text style={{ color: F.rot }}>{befund.fehler}</Text>}
        {befund &&
          !befund.fehler &&
          befundZeilen(befund, foto).map((zeile) => <Satz key={zeile.text} {...zeile} />)}
        {!befund && foto.reason && <Text style={{ color: F.nebel }}>{foto.reason}</Text>}
        <View style={stil.chips}>
          {!befund && (
            <Chip
              text={schaut ? t('app.pimo_schaut', 'PIMO schaut …') : t('ui.foto_fb_holen', 'PIMO fragen')}
              onPress={schaut ? undefined : onFragen}
            />
          )}
          <Chip text={t('ui.foto_ausschnitt', 'Ausschnitt neu')} onPress={onAusschnitt} />
        </View>
      </View>
    </View>
  )
}

function Satz({ art, text }: BefundZeile) {
  const aussehen = {
    urteil: { color: F.milch, fontWeight: '700' },
    mangel: { color: F.warnText },
    hinweis: { color: F.nebel },
    gut: { color: F.minze },
    grund: { color: F.nebel, fontSize: 12 },
  } as const
  return <Text style={aussehen[art]}>{text}</Text>
}

const stil = StyleSheet.create({
  inhalt: { gap: 18, paddingHorizontal: 20, paddingVertical: 8 },
  zeile: { flexDirection: 'row', gap: 12 },
  bild: { width: 72, height: 90, borderRadius: R.klein },
  text: { flex: 1, gap: 4 },
  titel: { fontSize: 15, fontWeight: '700' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  klein: { fontSize: 12, lineHeight: 17 },
})
