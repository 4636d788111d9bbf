/*
 * Supplies the Russian names of the topic categories.
 */
import type { Uebersetzung } from '../de'

/**
 * gesundheit and wellness are distinct keys whose labels overlap in wording, as do freunde and
 * dating in theme; keep them apart when editing.
 */
export const kat: Uebersetzung['kat'] = {
  dating: 'Любовь и отношения',
  freunde: 'Дружба и общение',
  reisen: 'Путешествия и в пути',
  kultur: 'Выходы в свет, культура и события',
  sport: 'Спорт и активный отдых',
  spiele: 'Хобби и творчество',
  zusammen: 'Семья, пары и поколения',
  weitere: 'Другое',
  business: 'Бизнес и обмен опытом',
  gesundheit: 'Велнес и здоровье',
  gesellschaft: 'Общество, знания и участие',
  tiere: 'Люди и животные',
  essen_trinken: 'Еда и напитки',
  wellness: 'Велнес',
}
