import { Sprachwahl } from '@/shell/kit/feld/Sprachwahl'
import { Karte } from '@/shell/kit/Karte'
import { spracheSetzen, t, useSprache } from '@/shell/texte'
import { useKontowahl } from './useKontowahl'

/** The language is in force once it is saved and its texts are there. */
export function SprachKarte() {
  const { gewaehlt, waehlen } = useKontowahl({
    stand: useSprache(),
    weg: '/me/sprache',
    feld: 'language',
    danach: spracheSetzen,
  })
  return (
    <Karte titel={t('g.sprache', 'Sprache')} icon="language">
      <Sprachwahl wert={gewaehlt} setzen={waehlen} />
    </Karte>
  )
}
