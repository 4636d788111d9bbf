import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { NAME_MAX } from '@/shell/grenzen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { CodeZeile } from '../CodeZeile'
import type { KontoAntwort, Kontoangebot, KontoErgebnis } from '../typen'

interface Props {
  daten?: Kontoangebot
  /** The dialog is closed; true when the accounts are one now. */
  fertig: (zusammengefuehrt: boolean) => void
}

/** Whether another account is the member's too, and the two become one. */
export function Zusammenfuehren({ daten, fertig }: Props) {
  'use no memo' // It outlives the change to the other account's language, which the compiler doesn't see in t.
  const { laden, weiterMit } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const versuch = useVersuch()
  const [code, setCode] = useState('')
  const [neuer, setNeuer] = useState(false)
  const [ergebnis, setErgebnis] = useState<KontoErgebnis>()
  if (!daten) return null
  const { token, frage, code_noetig, email_maskiert: email = '', gueltig_min: min = 30 } = daten

  const antworten = (ja: boolean) =>
    tu(async () => {
      const antwort: KontoAntwort = { token, ja, code: code.trim() }
      const neu = await api<KontoErgebnis>('/me/konto-zusammenfuehren', 'POST', antwort, {
        name: versuch(`${ja} ${code}`),
      })
      await (neu.token ? weiterMit(neu.token) : laden())
      setErgebnis(neu)
    })
  const nochmal = () =>
    tu(async () => {
      setNeuer(false)
      await api('/me/konto-zusammenfuehren/code', 'POST', { token })
      setCode('')
      setNeuer(true)
    })
  const zu = () => fertig(ergebnis?.zusammengefuehrt === true)

  return (
    <Dialog frage fest titel={t('kz.titel', 'Ein Mensch, ein Konto')} onZu={() => laeuft || zu()}>
      <Schrift farbe="nebel" aria-live="polite">
        {ergebnis ? ergebnis.text : frage}
      </Schrift>
      {ergebnis ? (
        <Knopf titel={t('kz.ok', 'OK')} onPress={zu} />
      ) : (
        <>
          {code_noetig ? (
            <>
              <Schrift art="neben" farbe="nebel">
                {t('kz.code_an', 'Code an {email} geschickt ({min} Min. gültig).', { email, min })}
              </Schrift>
              <CodeZeile wert={code} setzen={setCode} />
              {daten.nochmal ? (
                <Textknopf titel={t('app.code_nochmals', 'Code nochmals senden')} onPress={nochmal} />
              ) : null}
            </>
          ) : null}
          {daten.vorname_noetig ? (
            <Eingabe
              label={t('kz.vorname', 'Vorname in jenem Konto')}
              value={code}
              onChangeText={setCode}
              maxLength={NAME_MAX}
              autoCapitalize="words"
            />
          ) : null}
          <Platz luecke={12}>
            {fehler ? (
              <Hinweis art="fehler" text={fehler} />
            ) : neuer ? (
              <Hinweis art="ok" text={t('app.code_unterwegs', 'Neuer Code ist unterwegs.')} />
            ) : null}
          </Platz>
          <Knopf titel={t('kz.ja', 'Ja, zusammenführen')} onPress={() => antworten(true)} laedt={laeuft} />
          <Knopf leise titel={t('kz.nein', 'Nein')} onPress={() => antworten(false)} disabled={laeuft} />
        </>
      )}
    </Dialog>
  )
}
