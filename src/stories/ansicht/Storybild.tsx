import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { GanzesBild } from '@/media/kreativ/story/GanzesBild'
import { stelle, textmass } from '@/media/kreativ/story/masse'
import { TextAnsicht } from '@/media/kreativ/story/TextAnsicht'
import { TextStatus } from '@/media/kreativ/story/TextStatus'
import { laedtNicht } from '@/media/medium/laedtNicht'
import { type Bildlage, bildlage } from '@/media/overlay/masse'
import { OverlayEbene } from '@/media/overlay/OverlayEbene'
import type { Overlay } from '@/media/overlay/typen'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { NochNichtDa } from '@/shell/kit/bild/NochNichtDa'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { GanzeStory } from '../ganz'
import { istKarte } from '../istKarte'
import type { Auflage, Story } from '../typen'
import { istFilm, veroeffentlicht } from './ablauf'
import { type Bildstand, Storyfilm } from './Storyfilm'

interface Props {
  story: GanzeStory
  box: { w: number; h: number }
  /** Those before and after lie ready behind it. */
  vorn: boolean
  stand?: Bildstand
  steht: boolean
  /** It lies in the private area: no cache gets it. */
  einmal?: boolean
  gezoomt: boolean
  transform: Animated.WithAnimatedValue<object>[]
  onStand: (id: string, stand: Bildstand) => void
}

/** A story as it is looked at, without what can be tapped. */
export function Storybild({ story, box, vorn, stand, steht, einmal, gezoomt, transform, onStand }: Props) {
  const { token } = useKonto()
  const { id, overlay } = story
  const film = istFilm(story) && stand !== 'standbild'
  return (
    <View aria-hidden={!vorn} style={[StyleSheet.absoluteFill, stil.bild, vorn ? stil.vorn : stil.hinten]}>
      {!veroeffentlicht(story) ? (
        <Mitten {...pruefung(story)} />
      ) : overlay.textstatus ? (
        <TextStatus ts={overlay.textstatus} />
      ) : (
        <>
          <Animated.View style={[StyleSheet.absoluteFill, vorn && { transform }]}>
            <GanzesBild
              quelle={bildQuelle(pfad`/stories/${id}/medien?vorschau=1`, token)}
              label={inWorten(overlay)}
              einmal={einmal}
              onDa={() => !istFilm(story) && onStand(id, 'da')}
              onFehler={() => onStand(id, 'fehlt')}
            />
          </Animated.View>
          {film && (
            <Storyfilm story={story} vorn={vorn} steht={steht} onStand={(neuer) => onStand(id, neuer)} />
          )}
          {!gezoomt && stand !== 'fehlt' && <Verziert overlay={overlay} lage={bildlage(story, box, true)} />}
          {vorn && (!stand || stand === 'laedt') && <NochNichtDa />}
          {stand === 'fehlt' && <Mitten icon="cloud-offline" text={laedtNicht()} />}
          {stand === 'standbild' && <Marke>{t('ui.sa_video', 'Video — Vorschau')}</Marke>}
        </>
      )}
    </View>
  )
}

function Verziert({ overlay, lage }: { overlay: Auflage; lage: Bildlage }) {
  const { texte = [], sticker = [], filter, striche, verlauf, rahmen } = overlay
  const bild: Overlay = {
    ...{ filter, striche, verlauf, rahmen },
    texte: texte.filter(({ stil }) => stil),
    sticker: sticker.flatMap((s) => (istKarte(s) ? [] : s)),
  }
  return (
    <>
      <OverlayEbene ov={bild} {...lage} />
      <View style={[stil.texte, { left: lage.left, top: lage.top, width: lage.w, height: lage.h }]}>
        {texte.map((e, i) =>
          e.stil ? null : (
            <View key={i} style={[stelle(e, lage, textmass(e).breite), stil.mitte]}>
              <TextAnsicht e={e} />
            </View>
          ),
        )}
      </View>
    </>
  )
}

interface Satz {
  icon: IconName
  text: string
}

/** What only its author sees while a story is looked at, or was refused. */
const pruefung = ({ status, reason }: Story): Satz =>
  status === 'rejected'
    ? {
        icon: 'close-circle',
        text: reason || t('ui.st_abgelehnt', 'Diese Story kann so nicht erscheinen.'),
      }
    : { icon: 'hourglass', text: t('ui.st_wird_geprueft', 'Wird geprüft — bitte etwas Geduld.') }

/** Stands where the picture would. */
const Mitten = ({ icon, text }: Satz) => (
  <View style={[StyleSheet.absoluteFill, stil.satz]}>
    <Icon name={icon} size={48} color="#fff" />
    <Schrift farbe="#ffffff" style={stil.mittig}>
      {text}
    </Schrift>
  </View>
)

const Marke = ({ children }: { children: ReactNode }) => (
  <View style={stil.marke}>
    <Schrift art="klein" staerke={600} farbe="#ffffff">
      {children}
    </Schrift>
  </View>
)

/** For the screen reader: a picture says what stands on it. */
const inWorten = ({ texte = [], beschriftung }: Auflage): string =>
  [t('cm.foto', 'Foto'), ...texte.map(({ text }) => text), beschriftung].filter(Boolean).join(': ')

const stil = StyleSheet.create({
  bild: { pointerEvents: 'none', backgroundColor: '#000' },
  vorn: { zIndex: 1 },
  // Drawn all the same: else a browser would only decode it at the step.
  hinten: { opacity: 0.01 },
  texte: { position: 'absolute' },
  mitte: { alignItems: 'center' },
  satz: { alignItems: 'center', justifyContent: 'center', gap: ABSTAND.l, padding: ABSTAND.xxl },
  mittig: { textAlign: 'center' },
  marke: {
    position: 'absolute',
    top: ABSTAND.m,
    left: ABSTAND.m,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.xs,
    borderRadius: 999,
    backgroundColor: 'rgba(0,0,0,.6)',
  },
})
