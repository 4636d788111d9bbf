import { eintrag } from '@/shell/eintrag'
import { t } from '@/shell/texte'
import { istEigeneFarbe } from './eigeneFarbe'

/** What a colour or a background is called. */
export function farbName(id: string): string {
  if (istEigeneFarbe(id)) return t('ds.eigene', 'Eigene Farbe')
  return eintrag(namen(), id) ?? t('cd.standard', 'Standard')
}

const namen = (): Record<string, string> => ({
  koralle: t('ds.a_koralle', 'Koralle'),
  violett: t('cd.f_violett', 'Violett'),
  ozean: t('cd.f_ozean', 'Ozean'),
  minze: t('cd.f_minze', 'Minze'),
  sonne: t('cd.f_sonne', 'Sonne'),
  beere: t('cd.f_beere', 'Beere'),
  nacht: t('cd.f_nacht', 'Nacht'),
  rose: t('cd.f_rose', 'Rose'),
  tuerkis: t('ds.a_tuerkis', 'Türkis'),
  abend: t('cd.h_abend', 'Abend'),
  meer: t('cd.h_meer', 'Meer'),
  wald: t('cd.h_wald', 'Wald'),
  sand: t('cd.h_sand', 'Sand'),
  rosa: t('cd.h_rosa', 'Rosa'),
  nachtblau: t('cd.h_nachtblau', 'Nachtblau'),
  grafit: t('cd.h_grafit', 'Grafit'),
  creme: t('ds.h_creme', 'Creme'),
  himmel: t('ds.h_himmel', 'Himmel'),
  mint: t('ds.h_mint', 'Mint'),
  flieder: t('ds.h_flieder', 'Flieder'),
  pfirsich: t('ds.h_pfirsich', 'Pfirsich'),
  grau: t('ds.h_grau', 'Grau'),
  schwarz: t('ds.h_schwarz', 'Schwarz'),
  tanne: t('ds.h_tanne', 'Tanne'),
  morgen: t('ds.h_morgen', 'Morgenrot'),
  lagune: t('ds.h_lagune', 'Lagune'),
})
