import { useState } from 'react'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { KontoListe } from './KontoListe'
import { useKonten } from './useKonten'

/** The way to the person's other accounts; most have none. */
export function KontoWechsel() {
  const konten = useKonten()
  const [fehler, setFehler] = useState('')
  const gehen = useGehen()
  if (!konten || konten.length < 2) return null
  return (
    <Karte titel={t('kw.titel', 'Meine Konten')} icon="swap-horizontal">
      <Schrift art="neben" farbe="nebel">
        {t(
          'kw.text',
          'Tippe auf ein Konto, um zu wechseln — ohne neue Anmeldung. Rechte, Zahlungen und Provision bleiben getrennt.',
        )}
      </Schrift>
      <KontoListe konten={konten} onFehler={setFehler} />
      <Textknopf titel={t('kw.alle', 'Alle meine Konten ansehen')} onPress={() => gehen('/konten')} />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}
