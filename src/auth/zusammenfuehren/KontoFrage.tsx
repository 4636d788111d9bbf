import { useEffect, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Kontoangebot, Kontofrage } from '../typen'
import { kontenZusammenfuehren } from './angebot'

/** Asks, once a sign-in, about an account that may be the member's too. */
export function KontoFrage({ token }: { token: string }) {
  'use no memo' // It outlives a change of language, which the compiler doesn't see in t.
  const { tu, laeuft, fehler } = useTun()
  const [frage, setFrage] = useState<Kontofrage['frage']>(null)

  useEffect(() => {
    let da = true
    // Named for the sign-in: whoever signs in next is asked anew.
    api<Kontofrage>('/me/konto-frage', 'GET', undefined, { token })
      .then((antwort) => da && setFrage(antwort.frage))
      .catch(() => undefined)
    return () => {
      da = false
      setFrage(null)
    }
  }, [token])

  if (!frage) return null

  const ja = () =>
    tu(async () => {
      const angebot = await api<Kontoangebot>(pfad`/me/konto-frage/${frage.id}/code`, 'POST', {})
      setFrage(null)
      kontenZusammenfuehren(angebot)
    })

  function nein() {
    if (laeuft || !frage) return
    api(pfad`/me/konto-frage/${frage.id}/nein`, 'POST', {}).catch(() => undefined)
    setFrage(null)
  }

  return (
    <Dialog frage fest titel={frage.text} onZu={nein}>
      <Schrift farbe="nebel">{frage.erklaerung}</Schrift>
      <Platz luecke={12}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf titel={t('az.ja_code', 'Ja — Code senden')} onPress={ja} laedt={laeuft} />
      <Knopf leise titel={t('az.nein', 'Nein, das bin nicht ich')} onPress={nein} disabled={laeuft} />
    </Dialog>
  )
}
