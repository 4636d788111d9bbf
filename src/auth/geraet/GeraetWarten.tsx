import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { CodeFeld } from '../CodeFeld'
import { CODE_ZIFFERN, nurZiffern } from '../codeAusText'
import { aufJaWarten, wartetText, type Zugang } from './aufJaWarten'

interface Props {
  /** The account to sign in to. */
  ziel: Zugang
  onToken: (token: string) => void
  onZurueck: () => void
}

/** Waits on the new device until another one lets it in. */
export function GeraetWarten({ ziel, onToken, onZurueck }: Props) {
  const [code, setCode] = useState('')
  const [zeile, setZeile] = useState(wartetText)
  const [fehler, setFehler] = useState('')
  const anfrage = useRef<ReturnType<typeof aufJaWarten>>(undefined)

  const beginnen = useEffectEvent(() =>
    aufJaWarten(ziel, { zeile: setZeile, fehler: setFehler, token: (token) => onToken(token) }),
  )
  useEffect(() => {
    const diese = beginnen()
    anfrage.current = diese
    return diese.abbrechen
  }, [])

  function tippen(eingabe: string) {
    const neu = nurZiffern(eingabe)
    setCode(neu)
    if (neu !== code && neu.length === CODE_ZIFFERN) anfrage.current?.code(neu)
  }

  const codeFrage = t(
    'gaf.code_frage',
    'Oder tipp hier den 6-stelligen Code ein, den dein anderes Gerät zeigt:',
  )
  return (
    <>
      <Schrift>
        {t(
          'gaf.warten',
          'Schau auf dein anderes Gerät, auf dem du bei VELUN angemeldet bist, und tippe dort «Ja, ich bin es».',
        )}
      </Schrift>
      <Schrift art="neben" farbe="nebel">
        {codeFrage}
      </Schrift>
      <CodeFeld wert={code} tippen={tippen} label={codeFrage} />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : zeile ? <Hinweis text={zeile} /> : null}
      <Schrift art="neben" farbe="nebel">
        {t('gaf.kein_geraet', 'Kein anderes Gerät zur Hand? Dann nimm einen der anderen Wege.')}
      </Schrift>
      <Knopf leise klein titel={t('g.abbrechen', 'Abbrechen')} onPress={onZurueck} />
    </>
  )
}
