import { lazy, type ReactNode, Suspense } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Datei } from '@/platform/datei/dateiTeil'
import { Badge } from '@/shell/kit/Badge'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import type { SelfieErgebnis } from '../typen'
import { GesteBild } from './GesteBild'
import type { Selfie } from './useSelfie'
import { verifGrund } from './verifGrund'

const Selfiekamera = lazy(async () => ({ default: (await import('./Selfiekamera')).Selfiekamera }))

interface Props {
  selfie: Selfie
  /** Hears what to tell the member. */
  onVerifiziert: (text: string) => void
  /** There is a picture to compare with. */
  fotoDa: boolean
  /** What to do about it where there is none. */
  ohneFoto?: ReactNode
}

/** From the first gesture to the tick. */
export function Selfieprobe({ selfie, onVerifiziert, fotoDa, ohneFoto }: Props) {
  const { stand, ergebnis, geste, fehler, laeuft } = selfie
  const nochmal = ergebnis && ergebnis.grund !== 'geste_mensch'

  async function senden(bild: Datei) {
    const antwort = await selfie.senden(bild)
    if (antwort?.ergebnis !== 'verifiziert') return
    onVerifiziert(
      t('app.verif_ok', 'Verifiziert — Übereinstimmung {wert}.', { wert: prozentText(antwort.wert) }),
    )
  }

  return (
    <View style={stil.inhalt}>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {ergebnis && !geste && <Ergebnis antwort={ergebnis} />}
      {stand?.in_pruefung && !ergebnis && !geste && (
        <Hinweis
          text={t('app.selfie_in_pruefung', 'Dein Selfie wird gerade angeschaut. Du bekommst Bescheid.')}
        />
      )}
      {stand?.verifiziert ? (
        <Badge text={t('app.verifiziert', '✓ verifiziert')} />
      ) : !fotoDa ? (
        <>
          <Hinweis
            art="warn"
            text={t(
              'app.zuerst_profilbild',
              'Zuerst ein freigegebenes Profilbild — dann geht die Verifikation.',
            )}
          />
          {ohneFoto}
        </>
      ) : geste ? (
        <>
          <View style={stil.geste}>
            {geste.bild && <GesteBild bild={geste.bild} />}
            <View aria-live="polite" style={stil.worte}>
              <Schrift art="neben">{t('profil.deine_geste', 'Deine Geste:')}</Schrift>
              <Schrift art="blatt" farbe="korallText">
                {geste.geste}
              </Schrift>
            </View>
          </View>
          <Suspense>
            <Selfiekamera
              titel={t('app.selfie_aufnehmen', 'Selfie aufnehmen')}
              laedt={laeuft}
              onBild={senden}
            />
          </Suspense>
        </>
      ) : (
        <Knopf
          icon={nochmal ? 'refresh' : 'shield-checkmark'}
          titel={
            nochmal ? t('af.nochmal', 'Nochmals versuchen') : t('app.geste_holen', 'Geste holen und loslegen')
          }
          laedt={laeuft}
          onPress={selfie.starten}
        />
      )}
    </View>
  )
}

const Ergebnis = ({ antwort }: { antwort: SelfieErgebnis }) => (
  <>
    {antwort.grund === 'geste' && antwort.geste_bild && <GesteBild bild={antwort.geste_bild} />}
    <Hinweis art={antwort.ergebnis === 'pruefung' ? 'warn' : 'fehler'} text={verifGrund(antwort)} />
  </>
)

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m },
  geste: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.l },
  worte: { flex: 1, gap: ABSTAND.xs },
})
