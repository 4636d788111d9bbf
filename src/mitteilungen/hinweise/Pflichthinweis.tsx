import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { zielFolgen } from '@/shell/wege/zielFolgen'
import { zielInApp } from '@/shell/wege/zielInApp'
import type { ServerHinweis } from '../typen'
import { beantworten } from './antworten'
import { Hinweisblatt } from './Hinweisblatt'
import { Leuchten } from './Leuchten'

interface Props {
  hinweis: ServerHinweis
  weiter: () => void
}

/** A notice that comes back until it has been read. */
export function Pflichthinweis({ hinweis, weiter }: Props) {
  const { ziel, knopf, gelesen_knopf, fuss } = hinweis
  const { tu, laeuft, fehler } = useTun()

  const antworten = (mitKnopf: boolean) =>
    tu(async () => {
      await beantworten(hinweis, true, mitKnopf)
      weiter()
      if (mitKnopf) await zielFolgen(zielInApp(ziel)).catch(() => undefined)
    })
  const gelesen = gelesen_knopf ?? t('hw.gelesen_knopf', 'Gelesen')

  return (
    <Hinweisblatt hinweis={hinweis} schild={t('hw.wichtig', 'Wichtig')} onZu={weiter}>
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      {ziel && knopf ? (
        <>
          <Leuchten>
            <Knopf titel={knopf} onPress={() => antworten(true)} laedt={laeuft} />
          </Leuchten>
          <Knopf leise titel={gelesen} onPress={() => antworten(false)} disabled={laeuft} />
        </>
      ) : (
        <Leuchten>
          <Knopf titel={gelesen} onPress={() => antworten(false)} laedt={laeuft} />
        </Leuchten>
      )}
      {fuss ? (
        <Schrift art="klein" farbe="nebel">
          {fuss}
        </Schrift>
      ) : null}
    </Hinweisblatt>
  )
}
