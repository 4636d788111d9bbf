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

interface Props {
  frage: NonNullable<Kontofrage['frage']>
  onZu: () => void
}

/** Whether an account that looks like the member's is theirs. */
export function KontoFrage({ frage, onZu }: Props) {
  const { tu, laeuft, fehler } = useTun()

  const ja = () =>
    tu(async () => {
      const angebot = await api<Kontoangebot>(pfad`/me/konto-frage/${frage.id}/code`, 'POST', {})
      onZu()
      kontenZusammenfuehren(angebot)
    })

  function nein() {
    if (laeuft) return
    api(pfad`/me/konto-frage/${frage.id}/nein`, 'POST', {}).catch(() => undefined)
    onZu()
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
