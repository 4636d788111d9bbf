import { Platz } from '@/shell/kit/bewegung/Platz'
import { Sprachwahl } from '@/shell/kit/feld/Sprachwahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { t } from '@/shell/texte'
import { useSprachwechsel } from './useSprachwechsel'

export function SprachKarte() {
  const { gewaehlt, waehlen, fehler } = useSprachwechsel()
  return (
    <Karte titel={t('g.sprache', 'Sprache')} icon="language">
      <Sprachwahl wert={gewaehlt} setzen={waehlen} />
      <Platz luecke={10}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
    </Karte>
  )
}
