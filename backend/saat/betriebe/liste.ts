import type { Betriebskategorie, Hauptsparte } from '../../../src/texts/kennungen/betriebe'

export interface Demobetrieb {
  id: string
  name: string
  art: readonly [Hauptsparte, Betriebskategorie]
  ort: string
  punkt: readonly [lat: number, lon: number]
  vorteil: string
  beschreibung: string
  /** What it offers for the next two weeks. */
  angebot?: string
}

export const DEMOBETRIEBE: readonly Demobetrieb[] = [
  {
    ...{ id: 'lindenhof', name: 'Café Lindenhof', art: ['gastro', 'bar_cafe'] },
    ...{ ort: 'Bern', punkt: [46.9489, 7.4412], vorteil: 'Zum Kaffee ein Guetzli' },
    beschreibung: 'Unter der Linde stehen zwölf Tische, drinnen ein langer für alle, die allein kommen.',
    angebot: 'Zwei Kuchen, ein Preis',
  },
  {
    ...{ id: 'kletterei', name: 'Kletterei am Güterbahnhof', art: ['sport', 'sport'] },
    ...{ ort: 'Bern', punkt: [46.9476, 7.4218], vorteil: 'Schuhe gratis' },
    beschreibung:
      'Vierzig Routen vom ersten Griff bis zum Überhang. Wer niemanden zum Sichern hat, findet hier jemanden.',
    angebot: 'Schnuppern zu zweit für 20 Franken',
  },
  {
    ...{ id: 'kino_rosa', name: 'Kino Rosa', art: ['kultur', 'kultur'] },
    ...{ ort: 'Bern', punkt: [46.9437, 7.4359], vorteil: 'Popcorn geschenkt' },
    beschreibung: 'Ein Saal, sechzig Sessel, und nach dem Film bleibt die Bar offen.',
  },
  {
    ...{ id: 'aarebad', name: 'Sauna an der Aare', art: ['wellness', 'wellness'] },
    ...{ ort: 'Bern', punkt: [46.9381, 7.4496], vorteil: '10 % auf den Eintritt' },
    beschreibung: 'Zwei Saunen, ein Steg und der Fluss zum Abkühlen.',
    angebot: 'Am Dienstag bis Mitternacht',
  },
  {
    ...{ id: 'spielkiste', name: 'Spielkiste', art: ['laden', 'laden'] },
    ...{ ort: 'Bern', punkt: [46.9584, 7.4502], vorteil: 'Spiele zum Ausprobieren' },
    beschreibung: 'Vierhundert Brettspiele, und an jedem Tisch erklärt dir jemand die Regeln.',
  },
  {
    ...{ id: 'seeterrasse', name: 'Seeterrasse', art: ['gastro', 'restaurant'] },
    ...{ ort: 'Thun', punkt: [46.7512, 7.6401], vorteil: 'Ein Glas Most für alle' },
    beschreibung: 'Fisch aus dem See, Fondue im Winter, und immer die Berge vor dem Fenster.',
    angebot: 'Fondue für vier zum Preis von drei',
  },
  {
    ...{ id: 'segelschule', name: 'Segelschule Seewind', art: ['erlebnis', 'aktivitaet'] },
    ...{ ort: 'Thun', punkt: [46.7428, 7.6527], vorteil: 'Erste Stunde halb so teuer' },
    beschreibung: 'Vier Jollen und ein Boot für acht. Schwimmen musst du können, segeln noch nicht.',
  },
  {
    ...{ id: 'tanzwerk', name: 'Tanzwerk', art: ['kultur', 'kultur'] },
    ...{ ort: 'Zürich', punkt: [47.3882, 8.5183], vorteil: 'Probestunde gratis' },
    beschreibung: 'Salsa, Swing und Walzer. Partner wechseln wir bei jedem Lied.',
    angebot: 'Salsa für Anfänger am Freitag',
  },
  {
    ...{ id: 'ramen_ecke', name: 'Ramen-Ecke', art: ['gastro', 'restaurant'] },
    ...{ ort: 'Zürich', punkt: [47.3741, 8.5302], vorteil: 'Ein Ei dazu' },
    beschreibung: 'Achtzehn Hocker um eine Theke. Die Brühe kocht seit gestern.',
  },
  {
    ...{ id: 'toepferei', name: 'Töpferei Drehmoment', art: ['erlebnis', 'aktivitaet'] },
    ...{ ort: 'Zürich', punkt: [47.3654, 8.5571], vorteil: 'Brennen inbegriffen' },
    beschreibung: 'Acht Scheiben, viel Ton und eine Schürze für alle.',
  },
  {
    ...{ id: 'rheinkajak', name: 'Kajak am Rhein', art: ['sport', 'sport'] },
    ...{ ort: 'Basel', punkt: [47.5628, 7.6104], vorteil: 'Zweierkajak zum Preis des Einers' },
    beschreibung: 'Wir paddeln mit dem Strom und kommen mit dem Tram zurück.',
  },
  {
    ...{ id: 'buchbar', name: 'Buchbar', art: ['gastro', 'bar_cafe'] },
    ...{ ort: 'Basel', punkt: [47.5531, 7.5874], vorteil: 'Ein Lesezeichen und ein Espresso' },
    beschreibung: 'Bücher bis unter die Decke. Was du zu Ende liest, darfst du tauschen.',
  },
  {
    ...{ id: 'pilatus_huette', name: 'Hütte am Pilatus', art: ['unterkunft', 'unterkunft'] },
    ...{ ort: 'Kriens', punkt: [46.9997, 8.2683], vorteil: 'Frühstück geschenkt' },
    beschreibung: 'Zwanzig Betten auf 1400 Metern und ein Tisch, an dem alle zusammen essen.',
    angebot: 'Unter der Woche jede zweite Nacht halb',
  },
  {
    ...{ id: 'pfoten', name: 'Hundeschule Pfoten', art: ['tiere', 'hundeschule'] },
    ...{ ort: 'Luzern', punkt: [47.0418, 8.3287], vorteil: 'Spaziergang zum Kennenlernen' },
    beschreibung: 'Erst lernen die Hunde einander kennen, dann ihre Menschen.',
  },
  {
    ...{ id: 'velowerk', name: 'Velowerk', art: ['dienstleistung', 'dienstleistung'] },
    ...{ ort: 'Luzern', punkt: [47.0536, 8.3049], vorteil: 'Kleiner Service gratis' },
    beschreibung: 'Am Samstag zeigen wir dir, wie du deine Kette selbst wechselst.',
  },
  {
    ...{ id: 'bains_leman', name: 'Bains du Léman', art: ['wellness', 'wellness'] },
    ...{ ort: 'Genf', punkt: [46.2103, 6.1547], vorteil: 'Ein Tuch gratis' },
    beschreibung: 'Dampfbad, See und danach eine Suppe für alle am selben Tisch.',
  },
  {
    ...{ id: 'flon_quiz', name: 'Bar Le Flon', art: ['gastro', 'bar_cafe'] },
    ...{ ort: 'Lausanne', punkt: [46.5216, 6.6293], vorteil: 'Das erste Sirupglas' },
    beschreibung: 'Mittwochs Quiz in zwei Sprachen: Die Tische werden ausgelost.',
    angebot: 'Quizabend ohne Eintritt',
  },
  {
    ...{ id: 'rebweg', name: 'Weinweg Lavaux', art: ['erlebnis', 'ausflug'] },
    ...{ ort: 'Cully', punkt: [46.4892, 6.7296], vorteil: 'Traubensaft an jeder Station' },
    beschreibung: 'Fünf Kilometer zwischen Reben, mit vier Kellern am Weg.',
  },
  {
    ...{ id: 'murten_stand', name: 'Standbrett Murten', art: ['sport', 'sport'] },
    ...{ ort: 'Murten', punkt: [46.9318, 7.1139], vorteil: 'Schwimmweste gratis' },
    beschreibung: 'Bretter für eine, zwei oder acht Personen. Beim grossen fällt immer jemand ins Wasser.',
  },
  {
    ...{ id: 'uhrenmuseum', name: 'Atelier Zeitwerk', art: ['kultur', 'kultur'] },
    ...{ ort: 'Biel', punkt: [47.1372, 7.2459], vorteil: 'Eine Führung für zwei' },
    beschreibung: 'Du setzt ein Uhrwerk zusammen, und es läuft wirklich.',
  },
  {
    ...{ id: 'rhonehof', name: 'Camping Rhonehof', art: ['unterkunft', 'camping'] },
    ...{ ort: 'Sitten', punkt: [46.2246, 7.3391], vorteil: 'Feuerholz für einen Abend' },
    beschreibung: 'Plätze unter Aprikosenbäumen, in der Mitte ein Feuer für alle.',
  },
  {
    ...{ id: 'matter_stube', name: 'Stube am Dorfplatz', art: ['gastro', 'restaurant'] },
    ...{ ort: 'Zermatt', punkt: [46.0209, 7.7477], vorteil: 'Ein Stück Roggenbrot mit Käse' },
    beschreibung: 'Raclette vom Feuer. Wer allein kommt, sitzt am runden Tisch.',
  },
  {
    ...{ id: 'grotto_sole', name: 'Grotto del Sole', art: ['gastro', 'restaurant'] },
    ...{ ort: 'Locarno', punkt: [46.1713, 8.7952], vorteil: 'Ein Boccalino Gazosa' },
    beschreibung: 'Steintische im Schatten, Polenta aus dem Kupferkessel.',
  },
  {
    ...{ id: 'lido_lugano', name: 'Ruderclub Lido', art: ['erlebnis', 'aktivitaet'] },
    ...{ ort: 'Lugano', punkt: [46.0016, 8.9634], vorteil: 'Die erste halbe Stunde geschenkt' },
    beschreibung: 'Im Vierer über den See. Nach zehn Minuten sitzt der Takt.',
    angebot: 'Sonnenaufgang im Boot',
  },
  {
    ...{ id: 'engadin_loipe', name: 'Loipenhaus Engadin', art: ['sport', 'sport'] },
    ...{ ort: 'St. Moritz', punkt: [46.4951, 9.8464], vorteil: 'Wachs und Tee gratis' },
    beschreibung: 'Im Winter Langlauf, im Sommer Rollski, und danach immer Nusstorte.',
  },
  {
    ...{ id: 'churer_pferde', name: 'Reitstall Rheinau', art: ['tiere', 'reitstall'] },
    ...{ ort: 'Chur', punkt: [46.8625, 9.5081], vorteil: 'Eine Runde an der Longe' },
    beschreibung: 'Sechs Pferde und ein Esel, der alles besser weiss.',
  },
  {
    ...{ id: 'stickerei', name: 'Nähcafé Stickerei', art: ['laden', 'laden'] },
    ...{ ort: 'St. Gallen', punkt: [47.4238, 9.3731], vorteil: 'Eine Spule Faden' },
    beschreibung: 'Zehn Nähmaschinen, Kaffee und jemand, der Reissverschlüsse kann.',
  },
  {
    ...{ id: 'rheinfall_boot', name: 'Boote am Rheinfall', art: ['erlebnis', 'ausflug'] },
    ...{ ort: 'Neuhausen', punkt: [47.6771, 8.6134], vorteil: 'Ein Regenmantel gratis' },
    beschreibung: 'Bis an die Gischt und zurück. Trocken bleibt niemand.',
  },
  {
    ...{ id: 'jura_hof', name: 'Hof Freiberge', art: ['tiere', 'tierpark'] },
    ...{ ort: 'Saignelégier', punkt: [47.2558, 6.9964], vorteil: 'Futter für die Ziegen' },
    beschreibung: 'Pferde, Ziegen, Hühner, und am Sonntag Zopf für alle.',
  },
  {
    ...{ id: 'aarau_werkstatt', name: 'Werkstatt für alle', art: ['dienstleistung', 'dienstleistung'] },
    ...{ ort: 'Aarau', punkt: [47.3915, 8.0462], vorteil: 'Eine Stunde an der Werkbank' },
    beschreibung: 'Bring mit, was kaputt ist. Zu zweit flickt es sich besser.',
  },
]
