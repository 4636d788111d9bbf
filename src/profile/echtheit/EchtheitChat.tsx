import { lazy, Suspense, useCallback, useState } from 'react'
import type { Datei } from '@/platform/datei/dateiTeil'
import { useFokus } from '@/platform/useFokus'
import { useHochladen } from '@/shell/ausgang/useHochladen'
import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { FOTOS } from '../fotos/fotos'
import type { ProfilFoto } from '../typen'
import { selfieText } from './Echtheit'
import { Selfieprobe } from './Selfieprobe'
import { useSelfie } from './useSelfie'

const Selfiekamera = lazy(async () => ({ default: (await import('./Selfiekamera')).Selfiekamera }))

/** Lets who only chats prove who they are: with a first picture, and a selfie beside it. */
export function EchtheitChat() {
  const selfie = useSelfie()
  const { daten: fotos, neuLaden } = useDaten<ProfilFoto[]>(FOTOS)
  const { hochladen, wartende, fehler } = useHochladen('fotos', neuLaden)
  const [kamera, setKamera] = useState(false)
  const [gesagt, setGesagt] = useState('')

  // The tab stays built when the member leaves it: its camera must not.
  useFokus(
    useCallback(
      () => () => {
        setKamera(false)
        setGesagt('')
      },
      [],
    ),
  )

  async function fotoDazu(bild: Datei) {
    setKamera(false)
    await hochladen({ weg: FOTOS, datei: { ...bild, name: 'foto.jpg' } })
  }

  if (!selfie.stand || !fotos) return null
  const letztes = fotos.at(-1)
  const fotoDa = fotos.some(({ status }) => status !== 'rejected')
  return (
    <Karte titel={t('app.echtheit', 'Echtheit')} icon="shield-checkmark">
      <Schrift art="neben" farbe="nebel">
        {selfieText()}
      </Schrift>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {!fotoDa && letztes && (
        <Hinweis art="fehler" text={letztes.reason || t('app.abgelehnt', 'abgelehnt')} />
      )}
      {gesagt ? <Hinweis art="ok" text={gesagt} /> : null}
      <Selfieprobe
        selfie={selfie}
        onVerifiziert={setGesagt}
        fotoDa={fotoDa}
        ohneFoto={
          kamera ? (
            <Suspense>
              <Selfiekamera
                titel={t('app.foto_aufnehmen', 'Foto aufnehmen')}
                laedt={false}
                onBild={fotoDazu}
              />
            </Suspense>
          ) : (
            <Knopf
              icon="camera"
              titel={t('app.foto_hinzu', 'Foto hinzufügen')}
              laedt={wartende.length > 0}
              onPress={() => setKamera(true)}
            />
          )
        }
      />
    </Karte>
  )
}
