import { eintrag } from '../../../src/shell/eintrag'
import { nurLesen } from '../../lager/beobachten'
import { geaendert, nachsehen } from '../../lager/nachsehen'
import { demoAlbum } from '../../saat/album'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import type { Zustand } from '../../zustand'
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

const fotosNachsehen = nachsehen(
  ({ album }: Zustand) => album.fotos,
  ({ erlebnis }) => [erlebnis],
  geaendert(({ experiences }) => experiences.erlebnisse),
)

/** What is left of an experience. */
export const album: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [routen, rueckblick],
  demo: demoAlbum,
  entwicklung,
  /** Whoever no longer belongs there leaves no photo behind. */
  faellig: (zustand, dateien) =>
    fotosNachsehen(zustand, (id, { erlebnis, von, dateien: seine }) => {
      const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), erlebnis)
      if (eines && istDabei(eines, von)) return
      for (const name of Object.values(seine)) if (name) dateien.loeschen(name)
      delete zustand.album.fotos[id]
    }),
}
