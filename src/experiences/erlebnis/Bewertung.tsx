import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { jaNein } from '@/shell/fragen/jaNein'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { BEWERTUNG_MAX } from '../grenzen'
import type { Erlebnis } from '../typen'
import { betriebe } from './regeln'
import { Sterne } from './Sterne'

/** How it was, and how the businesses were; they hear nothing of who was there alone. */
export function Bewertung({ e }: { e: Erlebnis }) {
  const [sterne, setSterne] = useState(0)
  const [text, setText] = useState('')
  const [jeBetrieb, setJeBetrieb] = useState<Readonly<Record<string, number>>>({})
  const [fertig, setFertig] = useState(false)
  const { tu, laeuft, fehler } = useTun()
  const { an } = useFunktionen()
  const gehen = useGehen()

  const abschicken = () =>
    void tu(async () => {
      const partner = Object.entries(jeBetrieb).map(([partner_id, n]) => ({
        partner_id,
        sterne: n,
        text: '',
      }))
      const weg = pfad`/me/erlebnisse/${e.id}/bewertung`
      const { story } = await api<{ story: boolean }>(weg, 'POST', { sterne, text: text.trim(), partner })
      setFertig(true)
      if (story && an('stories') && (await storyGewollt())) {
        gehen({ pathname: '/story-neu', params: { sicht: `erlebnis:${e.id}` } })
      }
    })

  if (fertig) return <Hinweis art="ok" text={t('ui.wie_wars_ok', 'Danke für deine Rückmeldung!')} />
  const titel = t('ui.wie_wars', 'Wie war’s?')
  return (
    <Faltkarte
      name="bewertung"
      titel={titel}
      icon="star"
      stand={e.bewertet ? t('ui.sterne_n', '{n} von 5 Sternen', { n: e.bewertet }) : undefined}
      wartet={!e.bewertet}
    >
      <Sterne label={titel} wert={sterne} setzen={setSterne} />
      <Eingabe
        multiline
        placeholder={t('ui.wie_wars_platz', 'Was war schön? Was nehmt ihr mit? (freiwillig)')}
        maxLength={BEWERTUNG_MAX}
        value={text}
        onChangeText={setText}
      />
      {(e.belegt > 1 ? betriebe(e) : []).map(({ id, name }) => (
        <Karte key={id} style={{ padding: 0, borderWidth: 0 }}>
          <Schrift>{name}</Schrift>
          <Sterne
            label={name}
            wert={jeBetrieb[id] ?? 0}
            setzen={(n) => setJeBetrieb({ ...jeBetrieb, [id]: n })}
          />
        </Karte>
      ))}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf
        titel={t('ui.wie_wars_senden', 'Abschicken')}
        disabled={!sterne}
        laedt={laeuft}
        onPress={abschicken}
      />
    </Faltkarte>
  )
}

async function storyGewollt(): Promise<boolean> {
  return jaNein({
    titel: t('ui.wie_wars_danke', 'Danke!'),
    text: t(
      'ui.story_frage',
      'Magst du eine Story dazu machen? Sie ist 24 Stunden sichtbar — für alle, die dabei waren.',
    ),
    ja: t('ui.story_machen', 'Story machen'),
    nein: t('app.spaeter', 'Später'),
  })
}
