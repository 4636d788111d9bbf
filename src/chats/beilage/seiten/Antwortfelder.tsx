import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { ANTWORT_MAX, ANTWORTEN_MAX } from '../../grenzen'

interface Props {
  antworten: readonly string[]
  setzen: (antworten: string[]) => void
  /** Adds one more. */
  mehr: string
}

/** The answers of a new poll; those left empty don't count. */
export const Antwortfelder = ({ antworten, setzen, mehr }: Props) => (
  <>
    {antworten.map((antwort, i) => (
      <Eingabe
        key={i}
        placeholder={t('cb.u_antwort', 'Antwort {n}', { n: i + 1 })}
        value={antwort}
        onChangeText={(neu) => setzen(antworten.with(i, neu))}
        maxLength={ANTWORT_MAX}
      />
    ))}
    {antworten.length < ANTWORTEN_MAX ? (
      <Textknopf icon="add" titel={mehr} onPress={() => setzen([...antworten, ''])} />
    ) : null}
  </>
)
