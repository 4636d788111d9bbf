import { useState } from 'react'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { KontoListe } from './KontoListe'
import { useKonten } from './useKonten'

/** The way to the person's other accounts; most have none. */
export function KontoWechsel() {
  const konten = useKonten().daten?.konten
  const [fehler, setFehler] = useState('')
  const gehen = useGehen()
  if (!konten || konten.length < 2) return null
  return (
    <Faltkarte
      name="konten"
      titel={t('kw.titel', 'Meine Konten')}
      icon="swap-horizontal"
      stand={konten.map(({ name }) => name).join(' · ')}
    >
      <Schrift art="neben" farbe="nebel">
        {t(
          'kw.text',
          'Tippe auf ein Konto, um zu wechseln — ohne neue Anmeldung. Rechte, Zahlungen und Provision bleiben getrennt.',
        )}
      </Schrift>
      <KontoListe konten={konten} onFehler={setFehler} />
      <Textknopf titel={t('kw.alle', 'Alle meine Konten ansehen')} onPress={() => gehen('/konten')} />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Faltkarte>
  )
}
