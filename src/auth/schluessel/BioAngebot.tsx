import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { einschalten } from './geraeteschluessel'

/** The offer itself; tells whether it was taken. */
export function BioAngebot({ onZu }: { onZu: (antwort: 'an' | 'spaeter') => void }) {
  const { tu, laeuft, fehler } = useTun()

  const ja = () =>
    tu(async () => {
      await einschalten()
      onZu('an')
    })
  const nein = () => laeuft || onZu('spaeter')

  return (
    <Dialog frage fest titel={t('pkey.bio_titel', 'Nächstes Mal mit Fingerabdruck / Gesicht?')} onZu={nein}>
      <Schrift farbe="nebel">
        {t(
          'pkey.bio_text',
          'Dann brauchst du auf diesem Handy keinen Code mehr. VELUN sieht deinen Fingerabdruck nie — er bleibt im Handy.',
        )}
      </Schrift>
      <Platz luecke={12}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf titel={t('pkey.bio_ja', 'Einschalten')} icon="finger-print" onPress={ja} laedt={laeuft} />
      <Knopf leise titel={t('pkey.nicht_jetzt', 'Nicht jetzt')} onPress={nein} disabled={laeuft} />
    </Dialog>
  )
}
