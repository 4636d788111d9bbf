import { FLUESSE, type Fluss } from '../../src/shell/wibo/typen'
import { Abweisung } from '../Abweisung'
import { bremsen, VIELE } from '../bremsen'
import { qrBild } from '../qrBild'
import { t } from '../texte'
import { modul, type Ruf } from '../umgebung'
import { eigeneWebsite, websiteAdresse } from '../website/website'
import { codeVon } from './codes'
import { istPromoter } from './rolle/stand'

type Link = 'kunde' | 'start'

/** Where a promoter's code leads: into the sign-up, or to the start page, which remembers it and whom Pimo is to lead. */
const link = (c: Ruf, was: Link, code: string, wibo?: Fluss): string =>
  was === 'kunde' ? `${websiteAdresse(c)}/p/${code}` : `${eigeneWebsite(c)}/start?p=${code}${mit('&', wibo)}`

const mit = (zeichen: '?' | '&', wibo?: Fluss): string => (wibo ? `${zeichen}wibo=${wibo}` : '')

export const flussAus = (wert: unknown): Fluss | undefined => FLUESSE.find((einer) => einer === wert)

/** The member's code as a promoter and what it is for, while their contract runs. */
export function promotercode(c: Ruf, wibo?: Fluss) {
  const zustand = c.get('zustand')
  const { id } = c.get('ich')
  const code = istPromoter(zustand, id) ? codeVon(zustand, 'p', id) : undefined
  if (!code) return undefined
  const je = <T>(wie: (was: Link) => T) => ({ kunde: wie('kunde'), start: wie('start') })
  return {
    code,
    links: je((was) => link(c, was, code, wibo)),
    qr: je((was) => `${eigeneWebsite(c)}/einladung/qr/${was}/${code}.png${mit('?', wibo)}`),
  }
}

export const promoterlinks = modul()

/** Drawn when it is looked at: the codes themselves come with every start. */
promoterlinks.get('/einladung/qr/:was{kunde|start}/:datei', (c) => {
  bremsen(c, 'qr', VIELE)
  const code = c.req
    .param('datei')
    .replace(/\.png$/, '')
    .toUpperCase()
  // Whether somebody has the code is not told here, where many may ask.
  if (!/^[A-Z0-9]{2,20}$/.test(code)) {
    throw new Abweisung(404, t('abw.code_fehlt', 'Diesen Code gibt es nicht.'))
  }
  const bild = qrBild(link(c, c.req.param('was') as Link, code, flussAus(c.req.query('wibo'))))
  return c.body(new Uint8Array(bild), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': 'public, max-age=86400',
  })
})
