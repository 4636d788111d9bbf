import { Pressable, StyleSheet, View } from 'react-native'
import { langdruck } from '@/platform/bedienung'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { Badge } from '@/shell/kit/Badge'
import { BildUnterwegs } from '@/shell/kit/bild/BildUnterwegs'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useAnkunft } from '@/shell/useAnkunft'
import { FOTOS_MAX } from '../grenzen'
import type { ProfilFoto } from '../typen'
import { useKachelbreite } from '../useKachelbreite'
import { ausschnittWeg, FOTOS, fotoName, fotoWeg, statusWort } from './fotos'
import type { useFotos } from './useFotos'

interface Props {
  stand: ReturnType<typeof useFotos>
  max?: number
  onFeedback: () => void
  /** Leads to the company logo, where the account may have one. */
  onLogo?: () => void
}

/** The own photos in their order, and room for the next. */
export function Fotoraster({ stand, max = FOTOS_MAX, onFeedback, onLogo }: Props) {
  const { fotos, upload, hinzufuegen, nachVorne, loeschen } = stand
  const width = useKachelbreite()
  const ersatz = (id: string) => upload.wartende.find(({ ruf }) => ruf.weg === ausschnittWeg(id))
  const neue = upload.wartende.filter(({ ruf }) => ruf.weg === FOTOS)
  const platz = fotos.length + neue.length < max
  useAnkunft(['foto'], () => platz && hinzufuegen())
  const logoTipp = onLogo && fotos.find(({ firmenlogo_tipp }) => firmenlogo_tipp)?.firmenlogo_tipp
  return (
    <View style={stil.block}>
      <View style={stil.raster}>
        {fotos.map((foto, i) => {
          const neues = ersatz(foto.id)
          return neues ? (
            <BildUnterwegs key={foto.id} upload={neues} style={[stil.kachel, { width }]} />
          ) : (
            <Kachel
              key={foto.id}
              foto={foto}
              nummer={i + 1}
              onPress={i ? () => nachVorne(foto.id) : undefined}
              onLoeschen={() => loeschen(foto.id)}
            />
          )
        })}
        {neue.map((eines) => (
          <BildUnterwegs key={eines.id} upload={eines} style={[stil.kachel, { width }]} />
        ))}
        {platz && <NeueKachel erste={!fotos.length} onPress={hinzufuegen} />}
      </View>
      {fotos.map(({ id, reason }) =>
        reason ? (
          <Schrift key={id} art="neben" farbe="warnText">
            • {reason}
          </Schrift>
        ) : null,
      )}
      <Schrift art="klein" farbe="nebel">
        {t(
          'app.fotos_hinweis',
          'Antippen = nach vorne · lange drücken = löschen · bis zu 10, jedes wird geprüft',
        )}
      </Schrift>
      {logoTipp && (
        <>
          <Hinweis art="warn" text={logoTipp} />
          <Knopf
            klein
            leise
            icon="business"
            titel={t('profil.firmenlogo_zum', 'Zum Firmenlogo')}
            onPress={onLogo}
          />
        </>
      )}
      {fotos.length > 0 && <PimoZeile onPress={onFeedback} />}
    </View>
  )
}

function PimoZeile({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [stil.pimo, pressed && stil.gedrueckt]}
    >
      <View aria-hidden style={[stil.scheibe, { backgroundColor: F.violett }]}>
        <Schrift allowFontScaling={false} art="klein" staerke={800} farbe="#fff">
          P
        </Schrift>
      </View>
      <Schrift art="neben" staerke={600} farbe="korall" style={stil.link}>
        {t('ui.foto_fb', 'Foto-Feedback von PIMO · Ausschnitt ändern')}
      </Schrift>
    </Pressable>
  )
}

interface KachelProps {
  foto: ProfilFoto
  nummer: number
  onPress?: () => void
  onLoeschen: () => void
}

function Kachel({ foto, nummer, onPress, onLoeschen }: KachelProps) {
  const { token } = useKonto()
  const width = useKachelbreite()
  const erste = nummer === 1
  const frei = foto.status === 'approved'
  const name = fotoName(nummer)
  return (
    <Pressable
      role="button"
      aria-label={frei ? name : `${name}, ${statusWort(foto.status)}`}
      onPress={onPress}
      {...langdruck(t('app.loeschen', 'Löschen'), onLoeschen)}
      style={({ pressed }) => [
        stil.kachel,
        { width, backgroundColor: F.pflaumeHell },
        erste && { borderWidth: 2, borderColor: F.korall },
        pressed && stil.gedrueckt,
      ]}
    >
      <Schutzbild quelle={bildQuelle(fotoWeg(foto), token)} style={[stil.bild, !frei && stil.blass]} />
      {erste && (
        <Schrift art="leiste" farbe="#fff" style={stil.profilbild}>
          {name}
        </Schrift>
      )}
      {!frei && (
        <View style={stil.stand}>
          <Badge text={statusWort(foto.status)} farbe={foto.status === 'rejected' ? F.rot : '#ffc857'} />
        </View>
      )}
    </Pressable>
  )
}

function NeueKachel({ erste, onPress }: { erste: boolean; onPress: () => void }) {
  const width = useKachelbreite()
  return (
    <Pressable
      role="button"
      aria-label={t('app.foto_hinzu', 'Foto hinzufügen')}
      onPress={onPress}
      style={({ pressed }) => [
        stil.kachel,
        stil.neu,
        { width, borderColor: F.linie },
        pressed && { backgroundColor: F.pflaume },
      ]}
    >
      <Icon name="add" size={30} color={F.korallText} />
      <Schrift art="klein" farbe="nebel">
        {erste ? t('app.profilbild', 'Profilbild') : t('app.foto', 'Foto')}
      </Schrift>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  block: { gap: 10 },
  raster: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.75%', rowGap: 10 },
  kachel: { aspectRatio: 4 / 5, borderRadius: R.mittel, overflow: 'hidden' },
  gedrueckt: { opacity: 0.8 },
  bild: { flex: 1 },
  blass: { opacity: 0.5 },
  profilbild: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: R.pille,
    backgroundColor: 'rgba(10,4,14,.6)',
  },
  stand: { position: 'absolute', top: 6, right: 6 },
  pimo: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  scheibe: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  link: { flex: 1 },
  neu: { borderWidth: 1.5, borderStyle: 'dashed', alignItems: 'center', justifyContent: 'center', gap: 2 },
})
