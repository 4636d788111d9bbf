import type { Vorschlagskarte } from '../../../src/pimo/typen'
import { HEUTE } from '../../../src/texts/kennungen/heute'
import { TAG } from '../../bremsen'
import { heuteGewaehlt } from '../../discover/heute'
import { darfSehen, findet } from '../../experiences/sichtbar'
import { finden } from '../../finden'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { text, wahr } from '../../lesen'
import { besuchVon, zuFragen } from '../../partner/besuche'
import { meinProfil } from '../../profile/meinProfil'
import { angekreuzte, leuteIn } from '../../rooms/angekreuzt'
import { istOffen, themaVon } from '../../rooms/themen'
import { tagNummer, tagUm } from '../../tage'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import type { Karten } from '../typen'
import { beobachten } from './gelerntes'

/** So long after an experience Pimo asks how it was. */
const FRISCH_MS = 14 * TAG

export const KEINE_KARTEN: Karten = { weg: '', nachher: {}, nie: [], spaeter: '' }

/** What Pimo suggests among people to meet: from the profile, from what was experienced, and from what it learned. */
export const karten = modul()

karten.get('/me/pimo/karten', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const karte = nachher(zustand, ich) ?? fuerHeute(zustand, ich)
  return c.json({ karten: karte ? [karte] : [] })
})

karten.post('/me/pimo/karten/weg', (c) => {
  meine(c).weg = tagUm()
  return c.json({ ok: true })
})

karten.post('/me/pimo/nachher', async (c) => {
  const { ziel, ziel_id, wieder } = await koerper<{ ziel: string; ziel_id: string; wieder: boolean }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const id = text(ziel_id)
  if (ziel === 'partner') {
    besuchVon(zustand, ich, id)
    meine(c).nachher[id] = wahr(wieder)
    return c.json({ ok: true })
  }
  const { raum, leute } = finden(zustand.experiences.erlebnisse, id)
  // Whoever was not there has nothing to tell.
  finden(leute, ich)
  const { nachher } = meine(c)
  if (nachher[id] === undefined) beobachten(zustand, ich, [raum], wahr(wieder) ? 2 : -2)
  nachher[id] = wahr(wieder)
  return c.json({ ok: true })
})

karten.post('/me/bio-aktuell/nie', async (c) => {
  const raum = text((await koerper<{ raum: string }>(c)).raum).slice(0, 40)
  const eigene = meine(c)
  if (raum && !eigene.nie.includes(raum)) eigene.nie = [...eigene.nie, raum].slice(-100)
  return c.json({ ok: true })
})

karten.post('/me/bio-aktuell/spaeter', (c) => {
  meine(c).spaeter = tagUm()
  return c.json({ ok: true })
})

function meine(c: Ruf): Karten {
  const { pimo } = c.get('zustand')
  const ich = c.get('ich').id
  pimo.karten[ich] ??= structuredClone(KEINE_KARTEN)
  return pimo.karten[ich]
}

const gesagt = ({ pimo }: Zustand, ich: string): NurLesbar<Karten> =>
  nurLesen(pimo.karten)[ich] ?? KEINE_KARTEN

/** How it was, asked once. */
function nachher(zustand: Zustand, ich: string): Vorschlagskarte | undefined {
  const schon = gesagt(zustand, ich).nachher
  const [id, erlebt] =
    Object.entries(nurLesen(zustand.experiences.erlebnisse)).find(
      ([id, eines]) =>
        eines.status === 'offen' &&
        eines.leute[ich]?.stand === 'dabei' &&
        eines.ende < jetzt() &&
        jetzt() - eines.ende < FRISCH_MS &&
        schon[id] === undefined &&
        darfSehen(zustand, ich, eines),
    ) ?? []
  if (!id || !erlebt) {
    const besuch = zuFragen(zustand, ich, FRISCH_MS, schon)
    return (
      besuch && {
        art: 'nachher',
        ziel: 'partner',
        ziel_id: besuch.id,
        text: t('ml.nachher_erlebnis', 'Du warst bei «{titel}». Würdest du wieder hingehen?', {
          titel: besuch.name,
        }),
      }
    )
  }
  const { titel } = erlebt
  return {
    art: 'nachher',
    ziel: 'erlebnis',
    ziel_id: id,
    text: t('ml.nachher_erlebnis', 'Du warst bei «{titel}». Würdest du wieder hingehen?', { titel }),
  }
}

/** One suggestion a day, the kinds in turn: whoever has answered it is left in peace. */
function fuerHeute(zustand: Zustand, ich: string): Vorschlagskarte | undefined {
  const { weg, spaeter } = gesagt(zustand, ich)
  if ([weg, spaeter].includes(tagUm()) || heuteGewaehlt(zustand, ich).length) return undefined
  const moegliche = [heute, raeume, tipp].flatMap((art) => art(zustand, ich) ?? [])
  return moegliche[tagNummer() % moegliche.length]
}

/** What the member could feel like today: by what they like of late, else by what they are here for. */
function heute(zustand: Zustand, ich: string): Vorschlagskarte | undefined {
  const { gewichte = {} } = nurLesen(zustand.pimo.gelerntes)[ich] ?? {}
  const { erleben = [] } = meinProfil(zustand, ich).angaben
  const wert = (eines: string) => (gewichte[eines] ?? 0) + (erleben.includes(eines) ? 1 : 0)
  const [bereich = ''] = Object.keys(HEUTE).sort((a, b) => wert(b) - wert(a))
  if (wert(bereich) <= 0) return undefined
  const was = t(`heute.k_${bereich}`, bereich)
  return {
    art: 'heute',
    ziel_id: bereich,
    bereich,
    text: t('ml.heute', 'Heute Lust auf «{was}»?', { was }),
  }
}

/** Rooms about what the member likes to do. */
function raeume(zustand: Zustand, ich: string): Vorschlagskarte | undefined {
  const { nie } = gesagt(zustand, ich)
  const { interests = [] } = meinProfil(zustand, ich).angaben
  const meine = angekreuzte(zustand, ich)
  const passende = interests
    .filter((raum) => themaVon(raum) && istOffen(raum) && !nie.includes(raum))
    .map((raum) => ({
      raum,
      text: t(`raum.${raum}`, raum),
      n: leuteIn(zustand, [raum]).length,
      neu: !meine.includes(raum),
    }))
    .filter(({ n }) => n > 0)
  if (!passende.length) return undefined
  return {
    art: 'bio',
    ziel_id: 'raeume',
    text: t('ml.raeume', 'Darüber redest du gern. In diesen Räumen tun es andere auch.'),
    raeume: passende.slice(0, 3),
    app_ziel: '/raum/{raum}',
    nie: t('ml.nie', 'Nie'),
    los: t('ml.los', 'Hineinschauen'),
    spaeter: t('ml.spaeter', 'Später'),
    neuer_raum: t('ml.neuer_raum', 'neu für dich'),
  }
}

/** The next experience in a room that the member likes. */
function tipp(zustand: Zustand, ich: string): Vorschlagskarte | undefined {
  const { gewichte = {} } = nurLesen(zustand.pimo.gelerntes)[ich] ?? {}
  const { interests = [] } = meinProfil(zustand, ich).angaben
  const [id, naechstes] =
    Object.entries(nurLesen(zustand.experiences.erlebnisse))
      .filter(([, { start, status, gastgeber, leute, gemerkt }]) => {
        const neu = !leute[ich] && !gemerkt[ich] && gastgeber !== ich
        return neu && status === 'offen' && start > jetzt()
      })
      .filter(([, { raum }]) => interests.includes(raum) || (gewichte[raum] ?? 0) > 0)
      .filter(([, eines]) => findet(zustand, ich, eines))
      .sort(([, a], [, b]) => a.start - b.start)[0] ?? []
  if (!id || !naechstes) return undefined
  const { titel } = naechstes
  return {
    art: 'erlebnis',
    ziel_id: id,
    text: t('ml.tipp', 'Das könnte dir gefallen: «{titel}».', { titel }),
  }
}
