import { laender } from './laender'

export const land = {
  ...laender,
  XX: 'anderes Land',
  suchen: 'Land suchen …',
  keiner: 'Kein Land gefunden',
}
