import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Kreativ, Saison, Wahl } from '../../kreativ/typen'
import { type Entwurf, mitInfo, mitOrt, mitSticker, mitWorten, type Werkzeug } from '../entwurf'
import { Farbwahl } from '../Farbwahl'
import { Streifen } from '../Streifen'
import { Wahlchip } from '../Wahlchip'
import { LookFeld } from './LookFeld'
import { StickerFeld } from './StickerFeld'
import { TextFeld } from './TextFeld'

const STAERKEN = [0, 4, 8, 14, 20]

interface Props {
  werkzeug: Werkzeug
  k: Kreativ
  saison: Saison
  looks: readonly Wahl[]
  bild?: string
  entwurf: Entwurf
  aendern: (neu: (entwurf: Entwurf) => Entwurf) => void
  stift: string
  setStift: (farbe: string) => void
  /** The member has written what they wanted to. */
  onTextFertig?: () => void
}

/** What the tool in hand offers. */
export function Feld(props: Props) {
  const { werkzeug, k, saison, looks, bild, entwurf, aendern, stift, setStift, onTextFertig } = props
  const setzen = (neu: Partial<Entwurf>) => aendern((bisher) => ({ ...bisher, ...neu }))
  switch (werkzeug) {
    case 'filter':
      return (
        <LookFeld
          looks={looks}
          k={k}
          bild={bild}
          filter={entwurf.filter}
          onWahl={(filter) => setzen({ filter })}
        />
      )
    case 'weich':
      return (
        <Streifen>
          {STAERKEN.map((weich) => (
            <Wahlchip
              key={weich}
              text={weich ? '◌'.repeat(Math.ceil(weich / 5)) : t('ew.f_original', 'Original')}
              label={weich ? `${t('cm.w_weich', 'Weich')} ${weich}` : undefined}
              an={weich === entwurf.weich}
              onPress={() => setzen({ weich })}
            />
          ))}
        </Streifen>
      )
    case 'zeichnen':
      return (
        <>
          <Farbwahl farbe={stift} onWahl={setStift} />
          <Schrift art="klein" farbe="#cccccc" style={{ textAlign: 'center' }}>
            {t('ew.zeichnen_t', 'Mit dem Finger oder der Maus aufs Bild malen.')}
          </Schrift>
        </>
      )
    case 'text':
      return (
        <TextFeld
          k={k}
          saison={saison}
          worte={entwurf.worte}
          onWorte={(neu) => aendern((bisher) => ({ ...bisher, worte: { ...bisher.worte, ...neu } }))}
          onDazu={(text) => aendern((bisher) => mitWorten(bisher, text))}
          onFertig={onTextFertig}
        />
      )
    case 'sticker':
      return (
        <StickerFeld
          k={k}
          saison={saison}
          onSticker={(...sticker) => aendern((bisher) => mitSticker(bisher, ...sticker))}
          ort={entwurf.ort}
          onOrt={(neu) => aendern((bisher) => ({ ...bisher, ort: { ...bisher.ort, ...neu } }))}
          onOrtDazu={() => aendern(mitOrt)}
          onInfo={(...info) => aendern((bisher) => mitInfo(bisher, ...info))}
        />
      )
    default:
      return (
        <Streifen>
          <Wahlchip
            text={t('sk.ohne', 'Ohne')}
            an={!entwurf[werkzeug]}
            onPress={() => setzen({ [werkzeug]: '' })}
          />
          {k.wahl[werkzeug].map(({ id, name }) => (
            <Wahlchip
              key={id}
              text={name}
              an={id === entwurf[werkzeug]}
              onPress={() => setzen({ [werkzeug]: id })}
            />
          ))}
        </Streifen>
      )
  }
}
