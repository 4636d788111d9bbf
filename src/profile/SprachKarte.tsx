import { Karte } from '@/shell/kit/Karte'
import { Sprachwahl } from '@/shell/kit/Sprachwahl'
import { sprache, t } from '@/shell/texte'
import type { Sprache } from '@/texts/sprachen'

export function SprachKarte({ setzen }: { setzen: (sprache: Sprache) => void }) {
  return (
    <Karte titel={t('g.sprache', 'Sprache')} icon="language">
      <Sprachwahl wert={sprache} setzen={setzen} />
    </Karte>
  )
}
