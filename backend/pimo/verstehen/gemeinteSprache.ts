import { CODES, type Sprache } from '../../../src/texts/sprachen'
import { inSprache, sprache } from '../../texte'
import { sinnVon } from './sinn'
import { wissen } from './sprachwissen'
import { liste, schlicht, treffer } from './woerter'

/** Within the language that a text is in: the member's own, unless another knows more of its words. */
export const inGemeinterSprache = <T>(text: string, tun: () => T): T => inSprache(gemeinteSprache(text), tun)

/** So much of a text tells its language. */
const PROBE = 300

function gemeinteSprache(ganzer: string): Sprache {
  const text = ganzer.slice(0, PROBE)
  const eigene = sprache()
  const bekannte = (code: Sprache) => inSprache(code, () => bekannteIn(text))
  return CODES.filter((code) => code !== eigene)
    .map((code): [Sprache, number] => [code, bekannte(code)])
    .reduce((beste, andere) => (andere[1] > beste[1] ? andere : beste), [eigene, bekannte(eigene)])[0]
}

function bekannteIn(text: string): number {
  const sinne = sinnVon(text)
    .split(' ')
    .filter((sinn) => /^[^_,]/.test(sinn)).length
  const kleine = schlicht(text)
    .split(' ')
    .filter((wort) => kleineWorte().get(wort) === 'sonst nichts').length
  return sinne + kleine + Number(Object.values(wissen().arten).some((worte) => treffer(text, worte) > 0))
}

/** Whether a word joins, denies or fills up, and says nothing of a plan by itself. */
export const istKlein = (wort: string): boolean => kleineWorte().has(wort)

type Kleine = ReadonlyMap<string, 'sonst nichts' | 'auch ein Sinn'>

const alleKleinen = new Map<Sprache, Kleine>()

/** Each is looked up once: sentences are read in all languages. */
function kleineWorte(): Kleine {
  const da = alleKleinen.get(sprache())
  if (da) return da
  const { mit, nicht, ohne, aber, und, vorbei, fuellworte } = wissen()
  const worte = liste([mit, nicht, ohne, aber, und, vorbei, fuellworte].join(',')).flatMap((eines) =>
    eines.split(' ').filter(Boolean),
  )
  const neu: Kleine = new Map(
    worte.map((wort) => [wort, sinnVon(wort).includes('_') ? 'sonst nichts' : 'auch ein Sinn']),
  )
  alleKleinen.set(sprache(), neu)
  return neu
}
