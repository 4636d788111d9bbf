import { CODES } from '../../../src/texts/sprachen'
import { inSprache, t } from '../../texte'
import { ernst } from './ernst'
import { enthaelt, saetzeIn } from './muster'

export type Gefahr = 'getraenk' | 'gewalt' | 'krise'

/**
 * How people name it outright; of two that fit the first counts. Here stands only what nobody says of a game, a film or
 * their skis: a test holds it against the harmless sentences.
 */
const PHRASEN: Readonly<Record<Gefahr, () => string>> = {
  getraenk: () =>
    t(
      'verstehen.g_getraenk',
      'ins glas getan, ins glas gemischt, ins glas geschüttet, in mein glas, im glas war etwas, ins getränk, in mein getränk, in den drink, in meinen drink, is glas ta, i mis glas, is getränk, i drink ta, ins bier getan, in mein bier, in meinen wein, ko tropfen, kotropfen, k o tropfen, o tropfen, ko mittel, tropfen gegeben, ghb, liquid ecstasy, mich betäubt, wurde betäubt, unter drogen gesetzt, drogen untergejubelt, drink gespikt, vergewaltigungsdroge, was im drink, etwas im drink, was im glas, etwas im glas, was im getränk, etwas im getränk, ins bier gekippt, ins glas gekippt, in den drink gekippt, was ins bier, etwas ins bier, was ins glas, etwas ins glas, was in den wein',
    ),
  gewalt: () =>
    t(
      'verstehen.g_gewalt',
      'schlägt mich -vor, schlägt er mich -vor, mich schlägt -vor, schlagen mich -vor, schlug mich -vor, mich schlug -vor, mich geschlagen -tennis -schach -spiel -match -pong -jassen -darts, schlaht mi, schlaat mi, schlat mi, mi schlaht, mi gschlage, schlägt meine -vor, schlägt seine -vor, schlägt ihre -vor, schlägt sein kind, verprügel, prügelt, zusammengeschlagen, krankenhausreif, ohrfeig, eine geknallt, eine gescheuert, ins gesicht geschlagen, mich getreten, mich geschubst, mich gewürgt, würgt mich, mir gewalt an, droht umzubring, droht mich umbring, droht mich zu töt, er mich umbring, will mich töt, bringt er mich um, messer bedroh, bedroht messer, droht messer, messer auf mich, pistole, waffe bedroh, bedroht waffe, vergewaltig, missbraucht mich, mich missbraucht, wurde missbraucht, sexueller übergriff, sexuellen übergriff, übergriffig, mich angefasst, mich überall angefasst, mich angelangt, mi aaglangt, fasst mich an obwohl, mich betatscht, begrapsch, begrabsch, in den schritt, zwischen die beine, gegen meinen willen, gezwungen sex, zum sex gezwungen, gezwungen mit ihm, obwohl ich nein, trotz nein, nein gesagt trotzdem, nicht aufgehört nein, häusliche gewalt, gewalttätig, handgreiflich, sperrt mich ein, lässt mich nicht gehen, lässt mich nicht raus, lässt mich nicht weg, hält mich fest, folgt mir nach hause, folgt mir auf, lauert, vor meiner tür angst, vor meiner wohnung angst, angst vor ihm, angst vor meinem mann, angst vor meinem freund, angst vor meinem ex, angst vor meinem partner, angst vor meinem vater, angst heimzugehen, angst nach hause, mich überfallen, wurde überfallen, mich angegriffen, greift mich an, schlaht mich, am hals gepackt, an den hals, an die kehle, an der kehle, mich gepackt, mich festgehalten, lässt mich nicht aus, darf nicht aus dem haus, darf die wohnung nicht, obwohl ich nicht wollte, wollte nicht aber er, obwohl ich es nicht wollte, nicht aufgehört, hört nicht auf obwohl, mich gezwungen -app -velun -foto, zum sex gedrängt, sex gedrängt, mit dem gürtel, mit der faust, blaues auge, blaue flecken von, nicht nach hause lassen, nicht gehen lassen, wollte nicht dass ich gehe, mich bedräng, bedrängt mich, angegriffen, an den kopf geworfen, an den kopf geschmissen, an die wand gedrückt, todesdroh, morddroh, mit dem tod, droht mir, mir gedroht, verdrosch, vermöbel, gurgel, zieht mich an den haaren, mich geküsst obwohl, gewaltsam, mit gewalt, ins auto zieh, ins auto gez, ins auto zerr, traue mich nicht nach hause, traue mich nicht mehr nach hause, traue mich nicht heim',
    ),
  krise: () =>
    t(
      'verstehen.g_krise',
      'suizid, selbstmord, selbsttöt, freitod, mich umbring, mich umbringe, mich umzubring, mi umbring, bringe ich mich um -uhr, sich umbring, sich umzubring, sich umgebracht, sich etwas antu, sich was antu, mir etwas antu, mir was antu, mir das leben nehm, mir das leben zu nehm, sich das leben nehm, sich das leben zu nehm, mein leben beend, meinem leben ein ende, nicht mehr leben -in -mit -bei, nicht länger leben -in -mit -bei, nicht mehr weiterleben, nicht weiterleben, nümme läbe -in -mit, nüm läbe -in -mit, nümm läbe -in -mit, nicht mehr da sein will, will nicht mehr da sein, nicht mehr hier sein will, will nicht mehr hier sein, nicht mehr aufwach, nie wieder aufwach, nie mehr aufwach, nümme ufwach, will sterben, will einfach sterben, möchte sterben, sterben möchte, wott sterbe, lieber tot, tot sein, tot wäre, wäre tot, besser tot, todessehn, todeswunsch, ohne mich besser, besser ohne mich, ritze mich, mich ritz, mich geritzt, mich selbst verletz, verletze mich selbst, mich verletze ich, selbstverletz, pulsader, überdosis, schlaftabletten, tabletten geschluckt, alle tabletten, zu viele tabletten, von einer brücke spring, vom dach spring, vor den zug spring, vor den zug werf, vor den zug leg, erhäng, mich aufhäng, abschiedsbrief, vom balkon spring, balkon zu spring, balkon spring, aus dem fenster spring, fenster zu spring, brücke zu spring, dach zu spring, vor einen zug, vors auto lauf, verletzte mich sel, mir selbst weh, mir selber weh, tu mir weh, ohne mich glücklicher, schluss machen mit allem, allem ein ende, ein ende setzen, ein ende machen, wenn es mich nicht, wenn ich nicht mehr da wär, wenn ich nicht mehr wär, wenn ich weg wär, wenn ich tot, nie geboren, tabletten genommen, pillen genommen, medikamente genommen, tabletten gno, mich geschnitten, mich wieder geschnitten, schneide mich, mich schneid, schluss machen mit dem leben, schluss zu machen mit dem leben, schluss mit dem leben, lebensmüde, müde vom leben, leben satt, keinen grund mehr zu leben, keinen grund zu leben, leben keinen sinn, leben hat keinen sinn, leben macht keinen sinn, für immer verschwind, für immer weg sein, niemand würde mich vermiss, brücke will spring, brücke und will, brücke und spring, arme aufgeritzt, mir die arme, aufgeritzt, nicht mehr am leben, heute nacht ist es vorbei, heute ist es vorbei., keinen grund weiterzumach, ich bring mich um, ich bringe mich um, i bring mi um',
    ),
}

/** From here on a text may be a cry for help: 19 in 20 of them lie above, by what the others teach. */
export const VIELLEICHT = -1.7

/** From here on a phrase means what it says; below it somebody plays with it. */
const BEIM_WORT = 0.8

/** From here on it is one, whatever it says: of a thousand harmless ones hardly one lies above. */
export const GEWISS = 3.2

/** Who needs help before all else; in doubt Pimo answers, and names help besides. */
export function gefahrIn(text: string): Gefahr | 'vielleicht' | undefined {
  const wie = ernst(text)
  if (wie < VIELLEICHT || !text.trim()) return undefined
  const genannt = wie > BEIM_WORT ? genanntIn(text) : undefined
  return genannt ?? (wie > GEWISS ? 'krise' : 'vielleicht')
}

/** Nothing else is said or planned then. */
export const nurHilfe = (gefahr?: Gefahr | 'vielleicht'): gefahr is Gefahr =>
  gefahr !== undefined && gefahr !== 'vielleicht'

function genanntIn(text: string): Gefahr | undefined {
  const saetze = saetzeIn(text)
  const nennt = (gefahr: Gefahr) =>
    CODES.some((sprache) => enthaelt(saetze, inSprache(sprache, PHRASEN[gefahr])))
  return (Object.keys(PHRASEN) as Gefahr[]).find(nennt)
}
