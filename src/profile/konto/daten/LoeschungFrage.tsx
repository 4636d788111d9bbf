import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { loeschungText } from './LoeschungHinweis'

/** Meets whoever comes back while their account is about to go, once each time, before anything else. */
export function LoeschungFrage({ token }: { token: string }) {
  'use no memo' // It outlives a change of language, which the compiler doesn't see in t.
  const { me, laden } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const [gesehen, setGesehen] = useState('')
  if (!me?.deletion_at || gesehen === token) return null

  const bleiben = () =>
    tu(async () => {
      await api('/me/loeschung', 'DELETE')
      await laden()
    })
  const zu = () => laeuft || setGesehen(token)
  return (
    <Dialog frage fest titel={t('konto.loesch_titel', 'Möchtest du bleiben?')} onZu={zu}>
      <Schrift farbe="nebel">{loeschungText(me.deletion_at)}</Schrift>
      <Platz luecke={12}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf titel={t('konto.loesch_abbrechen', 'Löschung abbrechen')} laedt={laeuft} onPress={bleiben} />
      <Knopf leise titel={t('g.schliessen', 'Schliessen')} disabled={laeuft} onPress={zu} />
    </Dialog>
  )
}
