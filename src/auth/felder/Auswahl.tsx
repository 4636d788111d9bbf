import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Frage } from './Frage'

interface Props<W extends string> {
  titel: string
  /** The text of each choice. */
  texte: Partial<Record<W, string>>
  wert: W | undefined
  setzen: (wert: W) => void
}

/** A question with one answer out of a few. */
export const Auswahl = <W extends string>({ titel, texte, wert, setzen }: Props<W>) => (
  <Frage titel={titel}>
    <Chipwahl gross name={titel} werte={Object.entries(texte) as [W, string][]} wert={wert} onWahl={setzen} />
  </Frage>
)
