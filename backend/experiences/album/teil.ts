import { eintrag } from '../../../src/shell/eintrag'
import { nurLesen } from '../../lager/beobachten'
import { demoAlbum } from '../../saat/album'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { istDabei } from '../teilnehmen'
import { album as routen } from './album'
import { entwicklung } from './entwicklung'
import { rueckblick } from './rueckblick'
import type { Foto } from './typen'

const tabellen = {
  fotos: tabelle<Foto>(
    { erlebnis: '', von: '', at: 0, dateien: {}, verborgen: {} },
    { wessen: { von: 'eigen', 'verborgen.#': 'intern' }, dateien: ['dateien.ganz', 'dateien.unscharf'] },
  ),
}

/** What is left of an experience. */
export const album: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [routen, rueckblick],
  demo: demoAlbum,
  entwicklung,
  /** Whoever no longer belongs there leaves no photo behind. */
  faellig: ({ album: { fotos }, experiences }, dateien) => {
    const erlebnisse = nurLesen(experiences.erlebnisse)
    for (const [id, { erlebnis, von, dateien: seine }] of Object.entries(nurLesen(fotos))) {
      const eines = eintrag(erlebnisse, erlebnis)
      if (eines && istDabei(eines, von)) continue
      for (const name of Object.values(seine)) if (name) dateien.loeschen(name)
      delete fotos[id]
    }
  },
}
