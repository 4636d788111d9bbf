import type { Verstanden } from '../../../src/pimo/typen'

type Muster = readonly [feld: string, wert: Verstanden['wert'], RegExp]

/**
 * How people say it in plain German. Texts come as `einfach` makes them: small letters, "ue" for "ü". The first that
 * fits a field counts.
 */
export const UEBERALL: readonly Muster[] = [
  ['smoking', 'nein', /\b(nichtraucher(in)?|rauche (gar |ueberhaupt )?(nicht|nie)|nicht rauche)\b/],
  ['smoking', 'gelegentlich', /\brauche (nur )?(ab und zu|gelegentlich|selten|manchmal|an partys)\b/],
  ['smoking', 'ja', /\b(rauche|raucher(in)?)\b/],
  ['alcohol', 'nein', /\b(kein(en)? alkohol|alkoholfrei|trinke (gar )?(nichts|nicht|nie)\b)/],
  ['alcohol', 'gelegentlich', /\btrinke (nur )?(ab und zu|gelegentlich|selten|manchmal|wenig)\b/],
  ['children', 'keine', /\b(habe (noch )?keine kinder|kinderlos|ohne kinder)\b/],
  [
    'children',
    'bei_mir',
    /\b(alleinerziehend|(kind(er)?|sohn|tochter|toechter) (leb|wohn)\w+ (bei|mit) (mir|uns))\b/,
  ],
  ['personality.introvertiert_extrovertiert', 2, /\b(introvertiert|schuechtern|zurueckhaltend)/],
  ['personality.introvertiert_extrovertiert', 4, /\b(extrovertiert|kontaktfreudig|gesellig)/],
]

/** What means something only as the answer to its question. */
export const HIER: readonly Muster[] = [
  [
    'personality.introvertiert_extrovertiert',
    2,
    /\b(allein|alleine|fuer mich|zu ?hause|ruhe|zu zweit|kleine\w* (runde|gruppe|kreis)|anstrengend|(nicht|un) ?(so )?gern|keine partys?)\b/,
  ],
  [
    'personality.introvertiert_extrovertiert',
    4,
    /\b(blueh\w*|unter (leuten|menschen)|vielen? (leuten?|menschen)|partys?|mittendrin|liebe es)\b/,
  ],
  [
    'personality.spontan_planend',
    2,
    /\b(spontan\w*|schau\w* (mal|was|einfach)|treiben|was kommt|kein(en)? plan|plane (nie|nicht|selten|kaum))\b/,
  ],
  ['personality.spontan_planend', 4, /\b(plan\w*|organisier\w*|agenda|kalender|vorher|liste)\b/],
  ['personality.ruhig_lebhaft', 4, /\bnicht (so |besonders )?(ruhig|still)\b/],
  [
    'personality.ruhig_lebhaft',
    2,
    /\b(nicht (so |besonders )?(lebhaft|laut)|ruhig\w*|ruhe|gelassen|still|entspannt|gemuetlich|zuhoerer(in)?)\b/,
  ],
  ['personality.ruhig_lebhaft', 4, /\b(lebhaft|lebendig|energie|temperament\w*|quirlig|laut|aufgedreht)\b/],
  ['personality.humor', 2, /\b(gar nicht|nicht (so |besonders )?wichtig|weniger|egal|unwichtig)\b/],
  ['personality.humor', 5, /\b(sehr|mega|extrem|ohne|unverzichtbar|alles|lache (viel|gern\w*))\b/],
  ['personality.humor', 3, /\b(wichtig|schon)\b/],
  [
    'personality.romantik',
    2,
    /\b(gar nicht|nicht (so |besonders )?wichtig|weniger|egal|unwichtig|kitsch\w*)\b/,
  ],
  ['personality.romantik', 5, /\b(sehr|mega|extrem|ohne|unverzichtbar|liebe)\b/],
  ['personality.romantik', 3, /\b(wichtig|schon|ab und zu|manchmal)\b/],
  ['personality.direkt', 2, /\b(vorsichtig|diplomatisch|ueberleg\w*|behutsam|nicht (so )?direkt)\b/],
  ['personality.direkt', 5, /\b(direkt|geradeheraus|ehrlich|sage? (immer )?was ich denke|unverbluemt)\b/],
  ['personality.comm_style', 'persoenlich', /\b(persoenlich|treffen|sehen|gegenueber|bei einem kaffee)\b/],
  ['personality.comm_style', 'telefon', /\b(telefon\w*|anruf\w*|anrufen)\b/],
  ['personality.comm_style', 'nachrichten', /\b(schreib\w*|nachrichten?|chat\w*|texten|whatsapp|sms)\b/],
  [
    'personality.conflict_style',
    'ansprechen',
    /\b(ansprech\w*|spreche? .*an|reden|rede|klaer\w*|diskutier\w*)\b/,
  ],
  ['personality.conflict_style', 'abwarten', /\b(abwart\w*|warte\w*|schlaf\w* .*(drueber|darueber))\b/],
  ['personality.conflict_style', 'abstand', /\b(abstand|zieh\w* mich zurueck|rueckzug|spazieren|luft)\b/],
  ['personality.naehe', 2, /\b(wenig|nicht (so )?viel)\b/],
  ['personality.naehe', 4, /\b(viel|sehr|kuschel\w*)\b/],
  ['personality.freiraum', 2, /\b(wenig|nicht (so )?viel|kaum)\b/],
  ['personality.freiraum', 4, /\b(viel|sehr|eigene hobbys|zeit fuer mich|brauche meinen)\b/],
  ['alcohol', 'gelegentlich', /\bnicht (so |sehr )?(oft|viel|jeden|regelmaessig)\b/],
  ['alcohol', 'regelmaessig', /\b(regelmaessig|oft|taeglich|jeden (tag|abend)|jede woche)\b/],
  ['alcohol', 'gelegentlich', /\b(ab und zu|gelegentlich|manchmal|selten|wochenende|glas|wenig|mal)\b/],
  ['alcohol', 'nein', /\b(nein|nie|nicht|keinen?)\b/],
  [
    'children',
    'nicht_bei_mir',
    /\b(nicht (bei|mit) mir|ausgezogen|erwachsen|(beim|bei ihrem) vater|bei (der|ihrer) mutter)\b/,
  ],
  ['children', 'bei_mir', /\b((bei|mit) (mir|uns)|zu ?hause)\b/],
  ['children', 'keine', /\b(nein|keine?s?|noch nicht)\b/],
]

/** Neither the one nor the other. */
export const DAZWISCHEN = /\b(beides|je nachdem|kommt (ganz )?(drauf|darauf) an|mal so|dazwischen|mittel)\b/

/** Beginnings of words that stand for an interest. */
export const INTERESSEN: Readonly<Record<string, RegExp>> = {
  wandern: /\b(wander|bergtour|in den? berge?n?\b)/,
  kochen: /\b(koch|back(e|en)\b)/,
  musik: /\b(musik|gitarre|klavier|singe)/,
  konzerte: /\bkonzert/,
  festival: /\bfestival/,
  reisen: /\b(reise|unterwegs in)/,
  sport: /\b(sport|fitness|fussball|tennis|kletter|ski|volleyball)/,
  lesen: /\b(lese|buch\b|buecher|romane?\b)/,
  kino: /\b(kino|filme?\b|serien)/,
  theater: /\btheater/,
  tanzen: /\btanz/,
  natur: /\b(natur|draussen|wald\b)/,
  wellness: /\b(wellness|sauna|massage|thermalbad)/,
  restaurants: /\b(restaurant|auswaerts essen|essen gehe)/,
  ausgang: /\b(ausgang|ausgehen|party|feiern)/,
  kultur: /\b(kultur|museum|museen|ausstellung)/,
  gaming: /\b(gaming|game|zocke|videospiel)/,
  brettspiele: /\b(brettspiel|gesellschaftsspiel|spieleabend)/,
  jassen: /\b(jass|kartenspiel)/,
  fotografie: /\b(fotografi|fotos machen)/,
  garten: /\b(garten|gaertner)/,
  handwerk: /\b(handwerk|bastel|werke\b|naehe\b|stricke)/,
  velo: /\b(velo|fahrrad|bike|radfahr)/,
  laufen: /\b(jogge|laufen|renne\b)/,
  schwimmen: /\b(schwimm|baden\b)/,
  yoga: /\b(yoga|pilates)/,
  tiere: /\b(tiere|hund|katze|pferd|reiten)/,
  familie: /\b(familie)/,
  freunde: /\b(freunde|freundinnen|kollegen)/,
  ehrenamt: /\b(ehrenamt|freiwillig)/,
  fahrzeuge: /\b(autos?\b|motorrad|toeff)/,
  technik: /\b(technik|programmier|computer)/,
  sprachen: /\bsprachen/,
}

/** Whoever says so likes something else. */
export const VERNEINT = /\b(nicht|kein\w*|nie|ungern|hasse|weniger|langweilig)\b/
