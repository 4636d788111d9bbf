import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Sprachwahl } from '@/shell/kit/feld/Sprachwahl'
import { spracheSetzen, t, useSprache } from '@/shell/texte'
import { SPRACHEN } from '@/texts/sprachen'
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
    <Faltkarte
      name="sprache"
      titel={t('g.sprache', 'Sprache')}
      icon="language"
      stand={SPRACHEN.find(({ code }) => code === gewaehlt)?.name}
    >
      <Sprachwahl wert={gewaehlt} setzen={waehlen} />
    </Faltkarte>
  )
}
