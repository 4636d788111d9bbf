import { CODES } from '../../../src/texts/sprachen'
import { inSprache } from '../../texte'
import { inGemeinterSprache, istKlein } from '../verstehen/gemeinteSprache'
import { wissen } from '../verstehen/sprachwissen'
import { istVorbei } from '../verstehen/verneint'
import { liste, schlicht, stehtIn, woerter } from '../verstehen/woerter'

/** Whether the member lets be what is only planned: "forget it". */
export const willLassen = (text: string): boolean =>
  CODES.some((code) =>
    inSprache(code, () =>
      liste(wissen().lassen).some((eines) => {
        const davor = ` ${schlicht(text)}`.split(` ${eines}`)
        // "Oh no, rather not."
        return (
          davor.length === 2 &&
          !davor[1] &&
          (davor[0] ?? '').split(' ').every((wort) => !wort || istKlein(wort))
        )
      }),
    ),
  )

/** Whether the member calls off what is arranged: "Sag das Kino mit Mia ab". */
export const sagtAb = (text: string): boolean =>
  inGemeinterSprache(text, () =>
    wissen()
      .absagen.split(',')
      .some((eines) => {
        const [anfang = '', ende] = eines.split('*')
        const [, ...danach] = ` ${schlicht(text)} `.split(` ${schlicht(anfang)} `)
        return stehtIn(text, anfang) && (ende === undefined || stehtIn(danach.join(' '), ende))
      }),
  )

/** Whether the member tells of what is over, or was called off by others. */
export const erzaehltNur = (text: string): boolean => inGemeinterSprache(text, () => istVorbei(woerter(text)))
