import { Platz } from '@/shell/kit/bewegung/Platz'
import { Sprachwahl } from '@/shell/kit/feld/Sprachwahl'
import { Karte } from '@/shell/kit/Karte'
import { sprache, spracheSetzen, t } from '@/shell/texte'
import { useKontowahl } from './useKontowahl'

/** The language is in force once it is saved and its texts are there. */
export function SprachKarte() {
  const { gewaehlt, waehlen } = useKontowahl({
    stand: sprache,
    weg: '/me/sprache',
    feld: 'language',
    danach: spracheSetzen,
  })
  return (
    <Karte titel={t('g.sprache', 'Sprache')} icon="language">
      <Sprachwahl wert={gewaehlt} setzen={waehlen} />
<<<<<<< HEAD
      <Platz luecke={10}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
=======
>>>>>>> 7de8e74 (The account screen: name, mood, @name, chat switches, visibility, gender and consents, each at once in force for both sides)
    </Karte>
  )
}
