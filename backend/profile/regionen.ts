import type { Sprache } from '../../src/texts/sprachen'
import { sprache } from '../texte'

/** In German, French, Italian and English. */
type Namen = readonly [de: string, fr: string, it: string, en: string]

const SCHWEIZ: readonly Namen[] = [
  ['Aargau', 'Argovie', 'Argovia', 'Aargau'],
  ['Appenzell Ausserrhoden', 'Appenzell Rhodes-Ext.', 'Appenzello Esterno', 'Appenzell Ausserrhoden'],
  ['Appenzell Innerrhoden', 'Appenzell Rhodes-Int.', 'Appenzello Interno', 'Appenzell Innerrhoden'],
  ['Basel-Landschaft', 'Bâle-Campagne', 'Basilea Campagna', 'Basel-Landschaft'],
  ['Basel-Stadt', 'Bâle-Ville', 'Basilea Città', 'Basel-Stadt'],
  ['Bern', 'Berne', 'Berna', 'Bern'],
  ['Freiburg', 'Fribourg', 'Friburgo', 'Fribourg'],
  ['Genf', 'Genève', 'Ginevra', 'Geneva'],
  ['Glarus', 'Glaris', 'Glarona', 'Glarus'],
  ['Graubünden', 'Grisons', 'Grigioni', 'Grisons'],
  ['Jura', 'Jura', 'Giura', 'Jura'],
  ['Luzern', 'Lucerne', 'Lucerna', 'Lucerne'],
  ['Neuenburg', 'Neuchâtel', 'Neuchâtel', 'Neuchâtel'],
  ['Nidwalden', 'Nidwald', 'Nidvaldo', 'Nidwalden'],
  ['Obwalden', 'Obwald', 'Obvaldo', 'Obwalden'],
  ['Schaffhausen', 'Schaffhouse', 'Sciaffusa', 'Schaffhausen'],
  ['Schwyz', 'Schwytz', 'Svitto', 'Schwyz'],
  ['Solothurn', 'Soleure', 'Soletta', 'Solothurn'],
  ['St. Gallen', 'Saint-Gall', 'San Gallo', 'St. Gallen'],
  ['Tessin', 'Tessin', 'Ticino', 'Ticino'],
  ['Thurgau', 'Thurgovie', 'Turgovia', 'Thurgau'],
  ['Uri', 'Uri', 'Uri', 'Uri'],
  ['Waadt', 'Vaud', 'Vaud', 'Vaud'],
  ['Wallis', 'Valais', 'Vallese', 'Valais'],
  ['Zug', 'Zoug', 'Zugo', 'Zug'],
  ['Zürich', 'Zurich', 'Zurigo', 'Zurich'],
]

const LIECHTENSTEIN: readonly Namen[] = [['Liechtenstein', 'Liechtenstein', 'Liechtenstein', 'Liechtenstein']]

const OESTERREICH: readonly Namen[] = [
  ['Burgenland', 'Burgenland', 'Burgenland', 'Burgenland'],
  ['Kärnten', 'Carinthie', 'Carinzia', 'Carinthia'],
  ['Niederösterreich', 'Basse-Autriche', 'Bassa Austria', 'Lower Austria'],
  ['Oberösterreich', 'Haute-Autriche', 'Alta Austria', 'Upper Austria'],
  ['Salzburg', 'Salzbourg', 'Salisburgo', 'Salzburg'],
  ['Steiermark', 'Styrie', 'Stiria', 'Styria'],
  ['Tirol', 'Tyrol', 'Tirolo', 'Tyrol'],
  ['Vorarlberg', 'Vorarlberg', 'Vorarlberg', 'Vorarlberg'],
  ['Wien', 'Vienne', 'Vienna', 'Vienna'],
]

const DEUTSCHLAND: readonly Namen[] = [
  ['Baden-Württemberg', 'Bade-Wurtemberg', 'Baden-Württemberg', 'Baden-Württemberg'],
  ['Bayern', 'Bavière', 'Baviera', 'Bavaria'],
  ['Berlin', 'Berlin', 'Berlino', 'Berlin'],
  ['Brandenburg', 'Brandebourg', 'Brandeburgo', 'Brandenburg'],
  ['Bremen', 'Brême', 'Brema', 'Bremen'],
  ['Hamburg', 'Hambourg', 'Amburgo', 'Hamburg'],
  ['Hessen', 'Hesse', 'Assia', 'Hesse'],
  ['Mecklenburg-Vorpommern', 'Mecklembourg-Poméranie', 'Meclemburgo-Pomerania', 'Mecklenburg-Vorpommern'],
  ['Niedersachsen', 'Basse-Saxe', 'Bassa Sassonia', 'Lower Saxony'],
  ['Nordrhein-Westfalen', 'Rhénanie-du-Nord-Westphalie', 'Renania Sett.-Vestfalia', 'North Rhine-Westphalia'],
  ['Rheinland-Pfalz', 'Rhénanie-Palatinat', 'Renania-Palatinato', 'Rhineland-Palatinate'],
  ['Saarland', 'Sarre', 'Saarland', 'Saarland'],
  ['Sachsen', 'Saxe', 'Sassonia', 'Saxony'],
  ['Sachsen-Anhalt', 'Saxe-Anhalt', 'Sassonia-Anhalt', 'Saxony-Anhalt'],
  ['Schleswig-Holstein', 'Schleswig-Holstein', 'Schleswig-Holstein', 'Schleswig-Holstein'],
  ['Thüringen', 'Thuringe', 'Turingia', 'Thuringia'],
]

const LAENDER = new Map([
  ['CH', SCHWEIZ],
  ['LI', LIECHTENSTEIN],
  ['AT', OESTERREICH],
  ['DE', DEUTSCHLAND],
])
const REGIONEN = [...LAENDER.values()].flat()

/** A region is stored by its German name, which anyone can read where no list is at hand. */
export const REGIONSWERTE = REGIONEN.map(([de]) => de)

/** All of them, those of the member's own country first. */
export function regionenAb(land = ''): string[] {
  const eigene = (LAENDER.get(land) ?? []).map(([de]) => de)
  return [...eigene, ...REGIONSWERTE.filter((eine) => !eigene.includes(eine))]
}

const SPALTE: Partial<Record<Sprache, number>> = { de: 0, fr: 1, it: 2 }

const geschrieben = (namen: Namen, sprache: Sprache) => namen[SPALTE[sprache] ?? 3] ?? namen[0]

export const regionstexte = (sprache: Sprache): Record<string, string> =>
  Object.fromEntries(REGIONEN.map((namen) => [namen[0], geschrieben(namen, sprache)]))

/** What the reader calls a stored region. */
export function regionsname(wert = ''): string {
  const namen = REGIONEN.find(([de]) => de === wert)
  return namen ? geschrieben(namen, sprache()) : wert
}
