import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Hinweis } from '@/shell/kit/Hinweis'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { pimoFigurAus, pimoFigurSetzen } from '@/shell/wibo/figur'
import type { WiboMini } from '@/shell/wibo/typen'

/** Whether Pimo shows the way, on this phone and for an account that has a guide. */
export function PimoFigurSchalter() {
  const ich = useKonto().me?.id ?? ''
  const { tu, laeuft, fehler } = useTun()
  /** `konto`: the account keeps it too. */
  const [figur, setFigur] = useState<{ an: boolean; konto: boolean }>()
  useEffect(() => {
    let gebraucht = true
    const lesen = async () => {
      const [ausHier, { an, aus }] = await Promise.all([
        pimoFigurAus(ich),
        api<WiboMini>('/wibo/mini').catch(() => ({ an: false, aus: false })),
      ])
      if (gebraucht) setFigur({ an: !ausHier && !(an && aus), konto: an })
    }
    lesen()
    return () => {
      gebraucht = false
    }
  }, [ich])

  const setzen = (an: boolean) =>
    tu(async () => {
      if (!figur) return
      setFigur({ ...figur, an })
      try {
        await pimoFigurSetzen(ich, !an, figur.konto)
      } catch (grund) {
        setFigur(figur)
        throw grund
      }
    })

  return (
    <View testID="pimo-figur-schalter">
      <Einstellung
        letzte
        titel={t('wibo.mini_schalter', 'PIMO zeigen')}
        unter={t(
          'wibo.mini_schalter_t',
          'PIMO sitzt unten rechts in der Ecke, verdeckt nichts und hilft dir, wenn du sie antippst. Ausgeschaltet ist sie überall weg – hier holst du sie zurück.',
        )}
        an={figur?.an === true}
        gesperrt={!figur || laeuft}
        onWechsel={setzen}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </View>
  )
}
