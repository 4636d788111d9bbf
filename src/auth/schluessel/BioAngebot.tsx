import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { eingeschaltet, einschalten, verfuegbar } from './geraeteschluessel'

const ANTWORT = 'velun_bio_angebot'

/** Offers, once on each phone, to sign in by finger or face from now on. */
export function BioAngebot({ token }: { token: string }) {
  'use no memo' // It outlives a change of language, which the compiler doesn't see in t.
  const { tu, laeuft, fehler } = useTun()
  const [fuer, setFuer] = useState('')

  useEffect(() => {
    let da = true
    angebracht()
      .then((ja) => da && ja && setFuer(token))
      .catch((grund) => __DEV__ && console.warn('[geraeteschluessel]', grund))
    return () => {
      da = false
    }
  }, [token])

  if (fuer !== token) return null

  function zu(antwort: 'an' | 'spaeter') {
    schreiben(ANTWORT, antwort).catch((grund) => __DEV__ && console.warn('[geraeteschluessel]', grund))
    setFuer('')
  }
  const ja = () =>
    tu(async () => {
      await einschalten()
      zu('an')
    })
  const nein = () => laeuft || zu('spaeter')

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

const angebracht = async (): Promise<boolean> =>
  !(await lesen(ANTWORT)) && (await verfuegbar()) && !(await eingeschaltet())
