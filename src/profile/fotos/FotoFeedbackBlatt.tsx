/*
 * Shows each profile photo with its status, the findings on it and buttons to ask for findings or
 * to replace the crop. All data and actions come from the caller's useFotos state; the sheet
 * itself only remembers which new photo it has scrolled to. A row reports its position once it is
 * laid out, and that is what triggers the scroll.
 */
import { useRef } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { BildUnterwegs } from '@/shell/kit/bild/BildUnterwegs'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift, type SchriftProps } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { ProfilFoto } from '../typen'
import { ausschnittWeg, type BefundZeile, befundZeilen, fotoName, fotoWeg, statusWort } from './fotos'
import type { useFotos } from './useFotos'

interface Props {
  /**
   * Handed in rather than created here, so the sheet and its caller work on the same photos and
   * uploads.
   */
  stand: ReturnType<typeof useFotos>
  offen: boolean
  onClose: () => void
}

export function FotoFeedbackBlatt({ stand, offen, onClose }: Props) {
  const rolle = useRef<ScrollViewInstance>(null)
  // Id of the photo last scrolled to. A ref is enough, as nothing drawn depends on it.
  const gezeigt = useRef<string>(undefined)

  /** The new photo is why the sheet has opened by itself; later the member scrolls. */
  function zeigen({ id }: ProfilFoto, y: number) {
    // Layout is reported again whenever a row moves or grows, for instance when findings arrive.
    // Without the second check, each report would pull the member back to the new photo.
    if (id !== stand.neu || id === gezeigt.current) return
    gezeigt.current = id
    // y is measured within the wrapper's parent, so the wrapping View has to stay a direct child
    // of the scroll content.
    rolle.current?.scrollTo({ y, animated: false })
  }

  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('ui.foto_fb_titel', 'Foto-Feedback von PIMO')}
      unter={t('ui.foto_fb_unter', 'Was PIMO an deinen Fotos sieht — damit du die besten zeigst.')}
      onClose={onClose}
    >
      <Blattrolle ref={rolle} contentContainerStyle={stil.inhalt}>
        {stand.fotos.map((foto, i) => (
          <View key={foto.id} onLayout={({ nativeEvent }) => zeigen(foto, nativeEvent.layout.y)}>
            <Zeile stand={stand} foto={foto} nummer={i + 1} />
          </View>
        ))}
        <Schrift art="klein" farbe="nebel">
          {t(
            'ui.foto_fb_hinweis',
            'Profilfotos bleiben echt: keine Filter. Wechselst du das Profilbild, wird die Selfie-Verifikation neu gemacht.',
          )}
        </Schrift>
      </Blattrolle>
    </Blatt>
  )
}

interface ZeileProps {
  stand: ReturnType<typeof useFotos>
  foto: ProfilFoto
  /**
   * Position in the list counted from 1; it changes when the order does, unlike the id.
   */
  nummer: number
}

function Zeile({ stand, foto, nummer }: ZeileProps) {
  const { token } = useKonto()
  const { upload, befunde, pimoFragen, ausschnittErsetzen } = stand
  const { id, status, reason } = foto
  // Undefined while there is no finding for this photo; the reason stored with the photo is shown
  // in that case. While schaut is set the ask button stays but is disabled, and afterwards it
  // disappears.
  const befund = befunde[id]
  // A crop still waiting to be sent is recognised by its request path. It is shown in place of the
  // stored picture, and the crop button is disabled until it has left the queue.
  const neues = upload.wartende.find(({ ruf }) => ruf.weg === ausschnittWeg(id))
  return (
    <View style={stil.zeile}>
      {neues ? (
        <BildUnterwegs upload={neues} style={stil.bild} />
      ) : (
        <Schutzbild
          quelle={bildQuelle(fotoWeg(foto), token)}
          style={[stil.bild, { backgroundColor: F.pflaumeHell }]}
        />
      )}
      <View style={stil.text}>
        <Schrift staerke={700}>
          {fotoName(nummer)} ·{' '}
          <Schrift staerke={700} farbe={status === 'approved' ? 'minze' : 'warnText'}>
            {statusWort(status)}
          </Schrift>
        </Schrift>
        {befund?.fehler && (
          <Schrift art="neben" farbe="rot">
            {befund.fehler}
          </Schrift>
        )}
        {befund &&
          !befund.fehler &&
          befundZeilen(befund, foto).map((zeile) => <Satz key={zeile.text} {...zeile} />)}
        {!befund && reason && (
          <Schrift art="neben" farbe="nebel">
            {reason}
          </Schrift>
        )}
        <View style={stil.knoepfe}>
          {(!befund || befund.schaut) && (
            <Knopf
              klein
              leise
              titel={befund ? t('app.pimo_schaut', 'PIMO schaut …') : t('ui.foto_fb_holen', 'PIMO fragen')}
              disabled={befund?.schaut}
              onPress={() => pimoFragen(id)}
            />
          )}
          <Knopf
            klein
            leise
            titel={t('ui.foto_ausschnitt', 'Ausschnitt neu')}
            disabled={neues !== undefined}
            onPress={() => ausschnittErsetzen(id)}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * Typed as a Record over the kinds of line, so a new kind does not compile until it has a look
 * here.
 */
const AUSSEHEN: Record<BefundZeile['art'], SchriftProps> = {
  urteil: { staerke: 700 },
  mangel: { farbe: 'warnText' },
  hinweis: { farbe: 'nebel' },
  gut: { farbe: 'minze' },
  grund: { farbe: 'nebel', art: 'klein' },
}

/**
 * The look is spread after the default size, which lets 'grund' replace 'neben' with 'klein'. The
 * line's own art only selects the look and is not passed on.
 */
const Satz = ({ art, text }: BefundZeile) => (
  <Schrift art="neben" {...AUSSEHEN[art]}>
    {text}
  </Schrift>
)

/**
 * The fixed picture size serves both the waiting crop and the stored photo, so the row keeps its
 * place when one replaces the other.
 */
const stil = StyleSheet.create({
  inhalt: { gap: 18, paddingHorizontal: 20, paddingVertical: 8 },
  zeile: { flexDirection: 'row', gap: 10 },
  bild: { width: 72, height: 90, borderRadius: R.klein },
  text: { flex: 1, gap: 4 },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
})
