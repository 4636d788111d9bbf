/*
 * Puts a switch for simple mode on a card and, while the mode is on, a large button that ends it
 * too. Both go through `setzen`, and the message of a failed change shows below them.
 */
import { useState } from 'react'
import { EINFACH_TIPP, einfachSetzen, useEinfach } from './einfach'
import { GrossKnopf } from './kit/GrossKnopf'
import { Hinweis } from './kit/Hinweis'
import { Karte } from './kit/Karte'
import { SchalterZeile } from './kit/SchalterZeile'
import { t } from './texte'

/** Simple mode in the account's settings. */
export function EinfachSchalter() {
  // No copy of the choice is kept here: switch and button follow what `useEinfach` gives.
  const einfach = useEinfach()
  const [fehler, setFehler] = useState('')
  const titel = t('ea.titel', 'Einfache Ansicht')

  // Every tap counts, also one that takes back the tap before.
  function setzen(neu: boolean) {
    // Takes away the message of an earlier failure before the new try can bring its own.
    setFehler('')
    einfachSetzen(neu).catch((grund: Error) => setFehler(grund.message))
  }

  return (
    <Karte titel={titel} icon="text">
      <SchalterZeile
        name={titel}
        label={t('ea.schalter_text', 'Grössere Schrift, weniger Knöpfe: unten nur Chats, Anrufen und Hilfe.')}
        wert={einfach}
        setzen={setzen}
        style={{ minHeight: EINFACH_TIPP }}
      />
      {einfach && (
        <GrossKnopf
          voll
          leise
          icon="grid"
          titel={t('ea.alle', 'Alle Funktionen zeigen')}
          onPress={() => setzen(false)}
        />
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}
