import type { Kreativ, SnapInfo } from '../../../src/media/kreativ/typen'
import { istSprache } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { meins } from '../../profile/meinProfil'
import { regionstexte } from '../../profile/regionen'
import { inSprache, t } from '../../texte'
import { angemeldet, modul, type Ruf } from '../../umgebung'
import { saison } from './saison'
import { STICKERBILDER, stickerbild } from './stickerbilder'

/** What pictures can be decorated with. */
export const kreativ = modul()

const inGewaehlter = <T>(c: Ruf, tun: () => T): T => {
  const lang = c.req.query('lang')
  return istSprache(lang) ? inSprache(lang, tun) : tun()
}

kreativ.get('/snap/kreativ', (c) => c.json<Kreativ>(inGewaehlter(c, katalog)))

kreativ.get('/saison', (c) => c.json(inGewaehlter(c, saison)))

/** A place as coarse as the profile tells it, for those who agree to such suggestions. */
kreativ.get('/snap/info', angemeldet, (c) => {
  const { einwilligungen, angaben } = meins(c)
  const einwilligung = Boolean(einwilligungen.standort)
  const region = einwilligung && angaben.region
  const { language } = c.get('ich').konto
  const texte = regionstexte(istSprache(language) ? language : 'de')
  return c.json<SnapInfo>({
    ort: { einwilligung, ...(region && { vorschlag: texte[region] ?? region }) },
  })
})

kreativ.get('/kreativ/sticker/:datei', async (c) => {
  const id = c.req.param('datei').replace(/\.webp$/, '')
  if (!STICKERBILDER.includes(id)) throw new Abweisung(404, t('abw.sticker', 'Diesen Sticker gibt es nicht.'))
  return c.body(new Uint8Array(await stickerbild(id)), 200, {
    'Content-Type': 'image/webp',
    'Cache-Control': 'public, max-age=86400',
  })
})

export function katalog(): Kreativ {
  return {
    an: true,
    saison: saison().schluessel,
    wahl: {
      look: [
        { id: 'original', name: t('ew.f_original', 'Original') },
        { id: 'golden', name: t('kreativ.golden', 'Golden') },
        { id: 'meer', name: t('kreativ.meer', 'Meer') },
        { id: 'rosa', name: t('kreativ.rosa', 'Rosa') },
        { id: 'film', name: t('ew.f_film', 'Film') },
        { id: 'sw', name: t('ew.f_sw', 'S/W') },
      ],
      verlauf: [
        { id: 'abendrot', name: t('kreativ.abendrot', 'Abendrot') },
        { id: 'nacht', name: t('kreativ.nacht', 'Nacht') },
        { id: 'velun', name: 'VELUN' },
      ],
      schrift: [
        { id: 'klassisch', name: t('kreativ.klassisch', 'Klassisch') },
        { id: 'leuchten', name: t('kreativ.leuchten', 'Leuchten') },
        { id: 'pille', name: t('kreativ.pille', 'Schild') },
        { id: 'band', name: t('kreativ.band', 'Band') },
        { id: 'edel', name: t('kreativ.edel', 'Edel') },
        { id: 'schreibmaschine', name: t('kreativ.schreibmaschine', 'Schreibmaschine') },
      ],
      sticker: [
        { id: 'herz', name: t('kreativ.herz', 'Herz') },
        { id: 'sonne', name: t('kreativ.sonne', 'Sonne') },
        { id: 'stern', name: t('kreativ.stern', 'Stern') },
        { id: 'krone', name: t('kreativ.krone', 'Krone') },
        { id: 'brille', name: t('kreativ.brille', 'Brille') },
        { id: 'blume', name: t('kreativ.blume', 'Blume') },
        { id: 'berge', name: t('kreativ.berge', 'Berge') },
        { id: 'wolke', name: t('kreativ.wolke', 'Wolke') },
      ],
      rahmen: [
        { id: 'sofortbild', name: t('kreativ.sofortbild', 'Sofortbild') },
        { id: 'kino', name: t('kreativ.kino', 'Kino') },
        { id: 'herzen', name: t('kreativ.herzen', 'Herzen') },
      ],
      linse: [
        { id: 'krone', name: t('kreativ.krone', 'Krone') },
        { id: 'brille', name: t('kreativ.brille', 'Brille') },
      ],
    },
    alle: {
      looks: {
        golden: [
          { farbe: '#ffb347', deckkraft: 0.35, modus: 'soft-light' },
          { farbe: '#ff7a3d', deckkraft: 0.12, modus: 'screen' },
        ],
        meer: [{ farbe: '#2f8fff', deckkraft: 0.35, modus: 'soft-light' }],
        rosa: [{ farbe: '#ff4f9a', deckkraft: 0.22, modus: 'screen' }],
        film: [
          { farbe: '#c9a86a', deckkraft: 0.4, modus: 'multiply' },
          { farbe: '#2a1f3d', deckkraft: 0.18, modus: 'screen' },
        ],
        sw: [{ farbe: '#808080', deckkraft: 1, modus: 'saturation' }],
      },
      verlaeufe: {
        abendrot: { farben: ['#ff4f7a66', '#ffc85700', '#8b3dff66'] },
        nacht: { farben: ['#0a1a4a99', '#0a1a4a00'] },
        velun: { farben: ['#ff4f7a55', '#8b3dff55'] },
      },
      schriften: {
        leuchten: { glow: true },
        pille: { pille: '#160a1cd9', gewicht: '700' },
        band: { band: '#160a1ccc' },
        edel: { schrift: 'serif', kursiv: true, gewicht: '700' },
        schreibmaschine: { schrift: 'mono', gewicht: '700' },
      },
      sticker: Object.fromEntries(
        STICKERBILDER.map((id) => [id, { bild: `/kreativ/sticker/${id}.webp`, basis: 0.22 }]),
      ),
      rahmen: {
        sofortbild: { farbe: '#fffdf7', breite: 0.04, unten: 0.12 },
        kino: { farbe: '#000000', balken: 0.1 },
        herzen: { farbe: '#ffd0de', breite: 0.025, eck: 0.16, ecken: ['herz', '', '', 'herz'] },
      },
      linsen: {
        krone: { bild: 'krone', anker: 'scheitel', dy: -0.25, breite: 1.1 },
        brille: { bild: 'brille', anker: 'augen', dy: 0, breite: 1.05 },
      },
    },
    sticker_emoji: saison().sticker_emoji,
  }
}
