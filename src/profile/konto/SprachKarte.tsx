import { Sprachwahl } from '@/shell/kit/feld/Sprachwahl'
import { Karte } from '@/shell/kit/Karte'
import { sprache, t } from '@/shell/texte'
import type { Sprache } from '@/texts/sprachen'

export function SprachKarte({ setzen }: { setzen: (sprache: Sprache) => void }) {
  return (
    <Karte titel={t('g.sprache', 'Sprache')} icon="language">
      <Sprachwahl wert={sprache} setzen={setzen} />
    </Karte>
  )
}
