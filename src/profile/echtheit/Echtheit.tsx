import { StyleSheet } from 'react-native'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { RAND } from '@/shell/masse'
import { datumText } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useAnkunft } from '@/shell/useAnkunft'
import { Abschnitt } from '../Abschnitt'
import type { ProfilFoto } from '../typen'
import { useBlatt } from '../useBlatt'
import { Selfieprobe } from './Selfieprobe'
import type { Selfie } from './useSelfie'

interface Props {
  selfie: Selfie
  fotos: readonly ProfilFoto[]
  /** Hears what to tell the member. */
  onVerifiziert: (text: string) => void
}

/** Whether the member is proven to be who the photos show, and the way there. */
export function Echtheit({ selfie, fotos, onVerifiziert }: Props) {
  const blatt = useBlatt()
  useAnkunft(['verifikation'], blatt.oeffnen)
  const { verifiziert = false, seit } = selfie.stand ?? {}

  function bestaetigt(text: string) {
    blatt.schliessen()
    onVerifiziert(text)
  }

  return (
    <Abschnitt titel={t('app.echtheit', 'Echtheit')} icon="shield-checkmark">
      <Zeile
        letzte
        label={t('profil.verifikation', 'Foto-Verifikation')}
        hinweis={
          verifiziert
            ? seit && t('app.seit', 'Seit {d}', { d: datumText(seit) })
            : t('app.pflicht_schreiben', 'Pflicht vor dem Schreiben')
        }
        wert={verifiziert ? t('app.verifiziert', '✓ verifiziert') : undefined}
        onPress={() => blatt.oeffnen('verifikation')}
      />
      <Blatt
        hoch
        offen={blatt.istOffen('verifikation')}
        titel={t('profil.verifikation', 'Foto-Verifikation')}
        unter={
          verifiziert
            ? t('app.verif_wiederholt', 'Wechselst du dein Profilbild, wird sie wiederholt.')
            : selfieText()
        }
        onClose={blatt.schliessen}
      >
        <Blattrolle contentContainerStyle={stil.inhalt}>
          <Selfieprobe
            selfie={selfie}
            onVerifiziert={bestaetigt}
            fotoDa={fotos.some(({ status }) => status === 'approved')}
          />
        </Blattrolle>
      </Blatt>
    </Abschnitt>
  )
}

export const selfieText = (): string =>
  t(
    'app.verif_unter',
    'Live-Selfie mit einer kleinen Geste — wird mit deinem Profilbild verglichen und sofort gelöscht.',
  )

const stil = StyleSheet.create({ inhalt: { paddingHorizontal: RAND, paddingTop: 8 } })
