// Written by scripts/emojis.ts; words from Unicode CLDR, © Unicode, Inc., Unicode License v3.
export const emojis = {
  smileys: `😀 grinsendes gesicht froh fröhlich haha lachen lol lustig smiley
😃 grinsendes gesicht mit grossen augen grinsendes gesicht mit großen augen fröhlich glücklich lächeln lachen lol lustig mund offen smiley
😄 grinsendes gesicht mit lachenden augen fröhlich geschlossen glücklich lächeln lol lustig mund offen smiley witzig
😁 strahlendes gesicht mit lachenden augen fröhlich grinsen happy lächeln lustig smiley zähne
😆 grinsegesicht mit zugekniffenen augen geschlossen grinsen haha hehe hihi lachen lol lustig mund offen smiley witzig zusammengekniffen
😅 grinsendes gesicht mit schweisstropfen grinsendes gesicht mit schweißtropfen lächeln lachen lustig mund nervös offen schwitzen smiley
🤣 sich vor lachen auf dem boden wälzen gesicht hehe lol lustig muahaha rofl smiley tränen witzig
😂 gesicht mit freudentränen fröhlich happy hehe hihi lachen lol lustig muahaha rofl smiley witzig
🙂 leicht lächelndes gesicht smiley
🙃 umgekehrtes gesicht auf dem kopf lächeln smiley stehen
🫠 schmelzendes gesicht auflösen beschämt flüssig hitze sarkasmus sarkastisch schwitzen smiley verschwinden
😉 zwinkerndes gesicht auge flirten sexy smiley zudrücken zugedrückt zukneifen zuzwinkern
😊 lächelndes gesicht mit lachenden augen erröten freude freundlich glücklich rot wangen
😇 lächelndes gesicht mit heiligenschein brav engel glücklich lieb seelig smiley
🥰 lächelndes gesicht mit herzen 3 anhimmeln bewundern hdgdl hdl herzchen liebe smiley verknallt verliebt verzückt
😍 lächelndes gesicht mit herzförmigen augen glücklich herzen liebe smiley verliebt
🤩 überwältigt aufgeregt augen gesicht grinsen smiley star stern wow
😘 kuss zuwerfendes gesicht flirten küsschen küssen lieb smiley
😗 küssendes gesicht flirten hdl knutsch kuss smiley xoxo
☺️ lächelndes gesicht fröhlich rot smiley wangen
😚 küssendes gesicht mit geschlossenen augen knutsch kuss küsschen rot smiley wangen
😙 küssendes gesicht mit lächelnden augen flirten knutsch kuss smiley
🥲 lachendes gesicht mit träne berührt dankbar erleichtert freudenträne gerührt lächeln smiley stolz
😋 sich die lippen leckendes gesicht lächeln leckeres essen sich die lippen leckender smiley zunge
😛 gesicht mit herausgestreckter zunge ätsch bäh lachen lustig smiley
😜 zwinkerndes gesicht mit herausgestreckter zunge auge herausstrecken smiley zudrücken zugedrückt
🤪 irres gesicht augen gross groß klein smiley verrückt
😝 gesicht mit herausgestreckter zunge und zusammengekniffenen augen bäh ekel herausstrecken igitt schmeck schrecklich smiley zusammenkneifen
🤑 gesicht mit dollarzeichen geld mund smiley zunge
🤗 gesicht mit umarmenden händen drücken smiley umarmung
🤭 verlegen kicherndes gesicht haha hand hihi huch lachen mund rot smiley wangen
🫢 gesicht mit offenen augen und hand über dem mund erschrecken erstaunen furcht geschockt omg smiley überraschung unglauben verlegenheit
🫣 gesicht mit durch die finger linsendem auge gebannt hervorlugen schüchtern smiley spähen starren verlegen
🤫 ermahnendes gesicht finger leise psst pst ruhe ruhig sch smiley
🤔 nachdenkendes gesicht fragen grübeln hm komisch nachdenklich smiley wundern
🫡 salutierendes gesicht aye jawohl jawoll militär ok respekt smiley zu befehl
🤐 gesicht mit reissverschlussmund gesicht mit reißverschlussmund geheimnis halten schweigen smiley wahren
🤨 gesicht mit hochgezogenen augenbrauen argwöhnisch misstrauen skeptisch smiley stutzig zweifel
😐 neutrales gesicht ausdruckslos kommentarlos smiley todernst unbeeindruckt
😑 ausdrucksloses gesicht kommentarlos selbstgefällig smiley unbeeindruckt unglaublich
😶 gesicht ohne mund kein smiley sprachlos
🫥 gestricheltes gesicht depressiv deprimiert egal introvertiert smiley traurig unsichtbar verschwinden verstecken
😶‍🌫️ gesicht in wolken geistesabwesend gesicht im nebel kopf in wolken
😏 süffisant lächelndes gesicht feixen flirten mundwinkel schief smiley
😒 verstimmtes gesicht langweilig smiley traurig unglücklich unzufrieden
🙄 augen verdrehendes gesicht genervt meinetwegen ohje smiley verrollen
😬 grimassen schneidendes gesicht peinlich smiley verziehen zähne
😮‍💨 gesicht das ausatmet ausatmen erleichtert erschöpft husten puh pusten schnaufen seufzen smiley
🤥 lügendes gesicht nase pinocchio schwindel
🫨 zitterndes doppelgesicht erdbeben omg panik schock smiley überrascht verrückt vibrieren wow
😌 erleichtertes gesicht augen entspannt geschlossen smiley zen zufrieden
😔 nachdenkliches gesicht enttäuscht schrecklich smiley traurig verlieren verloren
😪 schläfriges gesicht gute müde nacht smiley traurig
🤤 sabberndes gesicht smiley
😴 schlafendes gesicht dösen einschlafen gähnen gute nacht langweilig mittagsschlaf müde nickerchen smiley zzz
😷 gesicht mit atemschutzmaske arzt bazillen erkältet krankheit mundschutz smiley viren virus
🤒 gesicht mit fieberthermometer krank messen smiley
🤕 gesicht mit kopfverband aua autsch schmerzen smiley verletzung
🤢 würgendes gesicht ekel eklig erbrechen grün igitt smiley übelkeit übergeben widerlich
🤮 kotzendes gesicht erbrechen krank schlecht smiley speien spucken übel übergeben
🤧 niesendes gesicht erkältet erkältung gesundheit grippe hatschi krank nase putzen smiley taschentuch
🥵 schwitzendes gesicht erhitzt fieber fiebrig heiss heiß herausstrecken hitze hitzschlag rot schnaufen smiley zunge
🥶 frierendes gesicht bibbern blau eisig erfrieren frösteln frostig kalt smiley unter null zähneklappern zittern
🥴 schwindeliges gesicht angeheitert angeschwipst angetrunken benebelt berauscht beschwipst betrunken gewellt mund schwindlig smiley
😵 benommenes gesicht augen ko krank kreuze schwindelig schwindlig smiley
😵‍💫 gesicht mit spiralen als augen höhenangst hypnose hypnotisiert omg schwindelig schwindlig smiley verwirrt
🤯 explodierender kopf entsetzt geschockt gesicht schockiert smiley überwältigt unglaublich
🤠 gesicht mit cowboyhut cowgirl smiley
🥳 partygesicht aufgeregt feier fest fröhlich geburtstag glückwunsch hurra hut smiley überraschung
🥸 verkleidet gesicht incognito inkognito maske nasenbrille person smiley spionieren verdeckt verkleidung
😎 lächelndes gesicht mit sonnenbrille cool smiley
🤓 strebergesicht brille intelligent klug nerd schlaumeier smart smiley
🧐 gesicht mit monokel elegant reich smiley
😕 verwundertes gesicht keine ahnung smiley traurig verwirrt weiss nicht weiß nicht
🫤 gesicht mit schrägem mund enttäuscht genervt hmpf keine ahnung langweilig skeptisch smiley unsicher zweifelnd
😟 besorgtes gesicht smiley sorgen traurig
🙁 betrübtes gesicht schade smiley traurig
☹️ düsteres gesicht deprimiert smiley stirnrunzelnd traurig
😮 gesicht mit offenem mund erstaunt omg schockiert unglaublich vergessen wow
😯 verdutztes gesicht erstaunt omg smiley sprachlos
😲 erstauntes gesicht nee omg schockiert smiley verwundert
😳 errötetes gesicht mit grossen augen errötetes gesicht mit großen augen erröten peinlich rot scham schämen smiley überrascht verlegen wangen
🥺 bettelndes gesicht anflehen bitten flehend gross groß kulleraugen smiley traurig welpenaugen
🥹 gesicht das tränen zurückhält aufgebracht dankbar freudentränen gerührt rührung smiley stolz weinen zurückhalten
😦 entsetztes gesicht mund offen schockiert smiley verwundert
😧 qualvolles gesicht arm leidend smiley vergessen wow
😨 ängstliches gesicht angst besorgt
😰 besorgtes gesicht mit schweisstropfen besorgtes gesicht mit schweißtropfen ängstlich angstschweiss angstschweiß mund nervös offen
😥 trauriges aber erleichtertes gesicht ängstlich enttäuscht knapp schweiss schweiß
😢 weinendes gesicht smiley träne traurig
😭 heulendes gesicht flennen schluchzen smiley tränenfluss traurig weinen
😱 vor angst schreiendes gesicht ängstlich munch omg panik
😖 verwirrtes gesicht bestürzt frustriert konfus smiley verzweifelt
😣 entschlossenes gesicht ausdauernd durchhalten fokus konzentration konzentrieren kopfschmerzen
😞 enttäuschtes gesicht leider schade smiley traurig verloren
😓 bedrücktes gesicht mit schweiss bedrücktes gesicht mit schweiß angstschweiss angstschweiß augen geschlossen kopfschmerzen smiley
😩 erschöpftes gesicht fehlschlag hungrig müde nein smiley unglücklich
😫 müdes gesicht niesen smiley traurig
🥱 gähnendes gesicht gelangweilt langweilig müde öde schnarch smiley zzz
😤 schnaubendes gesicht erleichtert gewonnen
😡 schmollendes gesicht rot angelaufener smiley wütend
😠 verärgertes gesicht ärgern böse smiley wut wütend zornig
🤬 gesicht mit symbolen über dem mund ärgern fluchen schimpfen schimpfwort smiley verdammt wut wütend zensur
😈 grinsendes gesicht mit hörnern böse dämonin fantasie lila märchen satan smiley teufel violett
👿 wütendes gesicht mit hörnern böse dämonin fantasie fantasy kobold lila märchen satan teufelchen violett
💀 totenkopf gesicht knochen märchen schädel tod yolo
☠️ totenkopf mit gekreuzten knochen gesicht piratenflagge schädel tod
💩 kothaufen mist
🤡 clown-gesicht
👹 ungeheuer gesicht gruselig japanisch märchen maske monster oger
👺 kobold gemein gesicht japanisch märchen maske monster tengu ungeheuer wütend
👻 gespenst buh fantasy geist gesicht gruselig halloween märchen spuk zunge
👽 ausserirdischer außerirdischer alien all fantasy gesicht märchen monster ufo weltraum wesen
👾 computerspiel-monster gesicht ufo
🤖 monster robotergesicht roboterkopf
😺 grinsende katze katzengesicht lachen lol lustig mund offen smiley tier
😸 grinsende katze mit lachenden augen katzengesicht smiley tier
😹 katze mit freudentränen katzengesicht lachen smiley tier
😻 lachende katze mit herzen als augen herzaugen katzengesicht lächeln liebe smiley tier verliebt
😼 verwegen lächelnde katze grinsen ironisch katzengesicht lachen smiley tier
😽 küssende katze augen geschlossen katzengesicht kuss küsschen rot smiley tier wangen
🙀 erschöpfte katze angst katzengesicht panik schockiert schreien smiley tier überrascht
😿 weinende katze katzengesicht smiley tier träne traurig
😾 schmollende katze katzengesicht schmollmund smiley tier verärgert
🙈 sich die augen zuhaltendes affengesicht böse geheimnis gemein geste nein omg sehen tier verboten vergessen verstecken
🙉 sich die ohren zuhaltendes affengesicht böse geheimnis gemein geste nein tier verboten zuhören
🙊 sich den mund zuhaltendes affengesicht böse geheimnis gemein geste hand heimlich leise nein sagen sprechen still tier ups verboten
💌 liebesbrief herz post siegel
💘 herz mit pfeil liebe
💝 herz mit schleife hochzeitstag jahrestag küsschen küsse liebe valentinstag xoxo
💖 funkelndes herz aufregung gefühl glitzern liebe morgen nacht rosa xoxo
💗 wachsendes herz aufregung gefühl herzschlag küsschen küsse liebe nervös nervosität puls xoxo
💓 schlagendes herz gefühl herzschlag liebe pulsieren
💞 kreisende herzen emotion gefühl hochzeitstag jahrestag liebe süss süß
💕 zwei herzen date gefühl hochzeitstag jahrestag küsschen küsse liebe rendezvous xoxo
💟 herzdekoration emotion gefühl liebe lila violett weiss weiß
❣️ herz als ausrufezeichen satzzeichen
💔 gebrochenes herz allein gefühl herzschmerz liebeskummer traurig trennung zerbrochen
❤️‍🔥 herz in flammen brennendes herz leidenschaft liebe
❤️‍🩹 herz mit verband besserung genesen
❤️ rotes herz
🩷 pinkes herz gefallen gefällt gefühl liebe mag mögen niedlich rosa süss süß verliebt
🧡 oranges herz liebe
💛 gelbes herz gefühl herzlich liebe
💚 grünes herz gefühl liebe romantisch
💙 blaues herz gefühl liebe romantisch
🩵 hellblaues herz aquamarin emotion gefallen gefällt gefühl hdl liebe mag mögen niedlich süss süß türkis zyan
💜 lila herz beste gefühl hdl liebe lilafarben violett
🤎 braunes herz
🖤 schwarzes herz böse
🩶 graues herz emotion hdl liebe schieferfarben silberfarben
🤍 weisses herz weißes herz
💋 kussabdruck gefühl knutsch küssen liebe lippenstift romantisch sexy
💯 100 punkte punktestand volle punktzahl
💢 ärger comic wut
💥 bombe boom comic explodieren explosion kollidieren kollision zusammenstossen zusammenstoßen
💫 schwindlig benommenheit comic komet sterne sternschnuppe
💦 schweisstropfen schweißtropfen comic feucht nass schwitzen trainieren training wasser
💨 staubwolke comic rennen weglaufen
🕳️ loch schwarz
💬 sprechblase mit drei punkten comic dialog gespräch unterhaltung
👁️‍🗨️ auge in sprechblase dialog reden sprechen zeuge
🗨️ sprechblase links dialog reden sprechen unterhaltung
🗯️ sprechblase für wütende aussage rechts
💭 gedankenblase comic nachdenken
💤 schlafen buchstaben comic gähn langweilig müde nickerchen öde schnarchen zzz
👋+ winkende hand auf wiedersehen bis später ciao guten tag hallo hey hi tschüss hoi salü grüezi
🤚+ erhobene hand von hinten erhobener handrücken
🖐️+ hand mit gespreizten fingern 5 fünf
✋+ erhobene hand 5 halt handfläche high five schlag ein stopp warte
🖖+ vulkanischer gruss vulkanischer gruß finger grüssen grüßen hand hände spreizen
🫱+ nach rechts weisende hand ausgestreckt ausstrecken händeschütteln reichen
🫲+ nach links weisende hand ausgestreckt ausstrecken händeschütteln reichen
🫳+ hand mit handfläche nach unten abweisen fallen lassen fallenlassen handgeste hau ab verscheuchen wegscheuchen wegschicken
🫴+ hand mit handfläche nach oben anbieten angebot darbieten einladen entgegenstrecken handgeste kommen locken reichen
🫷+ nach links schiebende hand drücken halt high 5 high five moment nein schluss stopp warte mal warten
🫸+ nach rechts schiebende hand drücken halt high 5 high five moment nein schluss stopp warte mal warten
👌+ ok-zeichen exzellent finger genial hand in ordnung natürlich perfekt super
🤌+ zusammengedrückte finger bündelhand fingerspitzen gehts noch handgeste italienisch was zusammengelegt
🤏+ wenig-geste betrag finger gering hand klein menge unbedeutend winzig
✌️+ victory-geste sieg
🤞+ hand mit gekreuzten fingern viel glück
🫰+ hand mit gekreuztem zeigefinger und daumen fingerherz geld handgeste kosten teuer
🤟+ ich-liebe-dich-geste drei finger hand hdl
🤘+ teufelsgruss teufelsgruß corna finger heavy hörner mano cornuta metalhand pommesgabel rock yeah
🤙+ ruf-mich-an-handzeichen anrufen shaka
👈+ nach links weisender zeigefinger handrückseite zeigen
👉+ nach rechts weisender zeigefinger handrückseite zeigen
👆+ nach oben weisender zeigefinger von hinten aufwärts handrücken handrückseite hier hinauf melden rauf zeigen
🖕+ mittelfinger hand
👇+ nach unten weisender zeigefinger abwärts handrücken handrückseite hinab hinunter runter zeigen
☝️+ nach oben weisender zeigefinger von vorne handvorderseite hier melden zeigen
🫵+ auf betrachter zeigender zeigefinger deuten du fingerzeig handgeste sie stupsen
👍+ daumen hoch einverstanden finger gut hand in ordnung jawohl klar klasse like nach oben ok super top
👎+ daumen runter hand nach unten schlecht
✊+ erhobene faust hand kampf solidarität
👊+ geballte faust absolut bro hand korrekt zustimmen
🤛+ faust nach links hand
🤜+ faust nach rechts hand
👏+ klatschende hände applaudieren applaus beifall gratulation grossartig großartig gut hand toll bravo
🙌+ zwei erhobene handflächen feiern geste hände hurra
🫶+ hände die herz bilden <3 finger händeherz handgeste handherz hdl liebe
👐+ offene hände jazz umarmen umarmung
🤲+ handflächen nach oben beten gebet hände zusammen
🤝+ handschlag händeschütteln vereinbarung
🙏+ zusammengelegte handflächen betend bitten danken gebet gefaltet grüssen grüßen merci
✍️+ schreibende hand stift
💅+ nagellack kosmetik maniküre nagelpflege
🤳+ selfie smartphone
💪+ angespannter bizeps arm bodybuilder bro fitnessstudio gewichtheben muckies muskeln stark training hopp
🦾 armprothese barrierefreiheit
🦿 beinprothese barrierefreiheit
🦵+ bein extremität fuss fuß gebeugtes knie gliedmasse gliedmaße körperglied körperteil treten tritt
🦶+ fuss fuß füsse füße kick knöchel körperteil stampfen treten tritt
👂+ ohr hören körperteil
🦻+ ohr mit hörgerät barrierefreiheit gehörlos hilfsgerät hörhilfe schwerhörig taub
👃+ nase körperteil riechen
🧠 gehirn intelligent intelligenz klug schlau
🫀 herz (organ) anatomie herzschlag körperteil mensch puls schlagen
🫁 atem ausatmen einatmen körperteil lungenflügel mensch organ
🦷 perlweiss perlweiß zahnarzt zahnärztin zähne
🦴 hundeknochen kauknochen skelett
👀 augen gesicht gucken schauen sehen
👁️ auge blick körperteil schauen sehen
👅 zunge ätsch hmm körperteil lecken lecker mmh
👄 mund körperteil kuss lippenstift
🫦 auf lippe beissen auf lippe beißen angst ängstlich besorgt flirtend kuss lippenstift mund nervös sexy unbehaglich zähne
👶+ baby gesicht jung kleinkind locke
🧒+ enkelkind jung jünger munter strahlend
👦+ junge enkelsohn gesicht jünger kind munter strahlend
👧+ mädchen enkeltochter gesicht jung jünger kind munter strahlend
🧑+ erwachsene person mensch
👱+ person blondes haar blondhaarig gesicht mensch
👨+ mann erwachsen gesicht
🧔+ person bart bärtig schnurrbart
🧔‍♂️+ mann bart mann mit bart
🧔‍♀️+ frau bart frau mit bart
👨‍🦰+ mann rotes haar
👨‍🦱+ mann lockiges haar
👨‍🦳+ mann weisses haar weißes haar
👨‍🦲+ mann glatze
👩+ frau erwachsen gesicht
👩‍🦰+ frau rotes haar
🧑‍🦰+ person rotes haar
👩‍🦱+ frau lockiges haar
🧑‍🦱+ person lockiges haar
👩‍🦳+ frau weisses haar weißes haar
🧑‍🦳+ person weisses haar weißes haar
👩‍🦲+ frau glatze
🧑‍🦲+ person glatze
👱‍♀️+ frau blond blonde frau gesicht haar
👱‍♂️+ mann blond blonder mann gesicht haar
🧓+ ältere person alt erwachsen grosseltern großeltern mensch weise
👴+ älterer mann alt erwachsen grosseltern großeltern grossvater großvater mensch opa senior weise
👵+ ältere frau alt erwachsen grosseltern großeltern grossmutter großmutter mensch oma seniorin weise
🙍+ missmutige person frustriert gesicht stirnrunzelnd unzufrieden verärgert
🙍‍♂️+ missmutiger mann frustriert gesicht stirnrunzelnd unzufrieden verärgert
🙍‍♀️+ missmutige frau frustriert gesicht stirnrunzelnd unzufrieden verärgert
🙎+ schmollende person eingeschnappt enttäuscht jammerd jammern verärgert
🙎‍♂️+ schmollender mann eingeschnappt enttäuscht jammerd jammern verärgert
🙎‍♀️+ schmollende frau eingeschnappt enttäuscht jammerd jammern verärgert
🙅+ person mit überkreuzten armen gesicht nein nicht verbieten verboten
🙅‍♂️+ mann mit überkreuzten armen gesicht nein nicht verbieten verboten
🙅‍♀️+ frau mit überkreuzten armen gesicht
🙆+ person mit händen auf dem kopf geste oje ok omg über kopf übung
🙆‍♂️+ mann mit händen auf dem kopf geste oje ok omg über kopf übung
🙆‍♀️+ frau mit händen auf dem kopf geste oje ok omg über kopf übung
💁+ infoschalter-mitarbeiter(in) abgekippt beleidigen gerüchte geste hand klatschen person sarkasmus sarkastisch tratschen
💁‍♂️+ infoschalter-mitarbeiter abgekippt beleidigen gerüchte geste hand klatschen mann sarkasmus sarkastisch tratschen
💁‍♀️+ infoschalter-mitarbeiterin auskunft frau informationen
🙋+ person mit erhobenem arm aufzeigen drankommen drannehmen frage geste hand heben hier sich melden wissen
🙋‍♂️+ mann mit erhobenem arm aufzeigen drankommen drannehmen frage geste hand heben hier sich melden wissen
🙋‍♀️+ frau mit erhobenem arm aufzeigen drankommen drannehmen frage geste hand heben hier sich melden wissen
🧏+ gehörlose person barrierefreiheit hören ohr schwerhörig taub
🧏‍♂️+ gehörloser mann taub
🧏‍♀️+ gehörlose frau taub
🙇+ sich verbeugende person bedauern bitten demut entschuldigung geste kniefall meditation meditieren sorry unterwerfen verzeihung
🙇‍♂️+ sich verbeugender mann demut
🙇‍♀️+ sich verbeugende frau bedauern bitten demut entschuldigung geste kniefall meditation meditieren sorry unterwerfen verzeihung
🤦+ sich an den kopf fassende person frustriert genervt gesicht oh nein omg unfassbar unglaublich verzweifelt
🤦‍♂️+ sich an den kopf fassender mann frustriert genervt gesicht oh nein omg unfassbar unglaublich verzweifelt
🤦‍♀️+ sich an den kopf fassende frau frustriert genervt gesicht oh nein omg unfassbar unglaublich verzweifelt
🤷+ schulterzuckende person egal gleichgültig keine ahnung schultern zucken weiss nicht weiß nicht zweifel
🤷‍♂️+ schulterzuckender mann egal gleichgültig keine ahnung schultern zucken weiss nicht weiß nicht zweifel
🤷‍♀️+ schulterzuckende frau egal gleichgültig keine ahnung schultern zucken weiss nicht weiß nicht zweifel
🧑‍⚕️+ arzt/ärztin arztkittel doktor(in)
👨‍⚕️+ arztkittel doktor krankenpfleger
👩‍⚕️+ ärztin arztkittel doktor krankenschwester pflegerin
🧑‍🎓+ student(in) absolvent(in) doktorhut uni
👨‍🎓+ student absolvent diplom doktorhut uni
👩‍🎓+ studentin abschluss absolventin diplom doktorhut uni
🧑‍🏫+ lehrer(in) dozent(in) professor(in)
👨‍🏫+ lehrer dozent mann professor tafel
👩‍🏫+ lehrerin dozentin frau professorin
🧑‍⚖️+ richter(in) waage
👨‍⚖️+ richter gerechtigkeit mann
👩‍⚖️+ richterin frau gerechtigkeit
🧑‍🌾+ bauer/bäuerin farmer(in) gärtner(in) landwirt(in)
👨‍🌾+ bauer ähre farmer gärtner landwirt rancher
👩‍🌾+ bäuerin ähre farmerin gärtnerin landwirtin
🧑‍🍳+ koch/köchin kochen
👨‍🍳+ kochen restaurant
👩‍🍳+ köchin kochen
🧑‍🔧+ mechaniker(in) elektriker(in) klempner(in)
👨‍🔧+ mechaniker elektriker handwerker klempner mann
👩‍🔧+ mechanikerin elektrikerin frau handwerkerin klempnerin
🧑‍🏭+ fabrikarbeiter(in) industriell montage
👨‍🏭+ fabrikarbeiter helm
👩‍🏭+ fabrikarbeiterin frau helm
🧑‍💼+ büroangestellte(r) architekt(in) business manager(in) schlips und kragen
👨‍💼+ büroangestellter manager mann
👩‍💼+ büroangestellte frau managerin mangerin
🧑‍🔬+ wissenschaftler(in) forscher(in) labor
👨‍🔬+ wissenschaftler chemie forscher labor
👩‍🔬+ wissenschaftlerin forscherin frau labor
🧑‍💻+ it-experte/it-expertin bildschirm computer entwickler(in)
👨‍💻+ it-experte arbeit bildschirm büro computer entwickler mann office
👩‍💻+ it-expertin arbeit bildschirm büro computer entwicklerin frau laptop office
🧑‍🎤+ sänger(in) entertainer(in) rock star
👨‍🎤+ sänger mann mikrofon popstar schauspieler
👩‍🎤+ sängerin frau mikrofon popstar schauspielerin
🧑‍🎨+ künstler(in) farbpalette maler(in)
👨‍🎨+ künstler farbpalette maler mann
👩‍🎨+ künstlerin farbpalette frau malerin
🧑‍✈️+ pilot(in) flugzeug
👨‍✈️+ pilot flugzeug mann
👩‍✈️+ pilotin flieger flugzeug frau
🧑‍🚀+ astronaut(in) raumfahrt weltraum
👨‍🚀+ astronaut mann raumfahrt weltraum
👩‍🚀+ astronautin frau raumfahrt weltraum
🧑‍🚒+ feuerwehrmann/-frau feuerwehrhelm
👨‍🚒+ feuerwehrmann feuerwehrhelm
👩‍🚒+ feuerwehrfrau feuerwehrhelm
👮+ polizist(in) beruf festnehmen gesetzeshüter gesicht person polizei polizistin uniform verhaften
👮‍♂️+ polizist mann polizei
👮‍♀️+ polizistin beruf festnehmen frau gesetzeshüterin person polizei uniform verhaften
🕵️+ detektiv(in) lupe sherlock spion
🕵️‍♂️+ detektiv mann spion
🕵️‍♀️+ detektivin frau spionage spionin
💂+ wache bärenfellmütze buckingham palace gesicht london wachfrau wachmann wachsoldatin wächter
💂‍♂️+ wachsoldat buckingham palace wache
💂‍♀️+ wachsoldatin buckingham palace guard helm london palast wache wächter
🥷+ ninja ausdauer geheimmission kämpfer killer krieger kunoichi mörder person shinobi soldat vermummt
👷+ bauarbeiter(in) bauarbeiterin beruf gesicht person schutzhelm umbauen
👷‍♂️+ bauarbeiter baustelle helm
👷‍♀️+ bauarbeiterin baustelle frau helm mann
🫅+ person mit krone adelig königin königliche hoheit krönung monarchin prinzessin
🤴+ prinz krone
👸+ prinzessin gesicht krone märchen
👳+ person mit turban dreitagebart
👳‍♂️+ mann mit turban gesicht
👳‍♀️+ frau mit turban gesicht
👲+ mann mit chinesischem hut china gesicht kappe mütze person
🧕+ frau mit kopftuch hidschab hijab mantilla person tichel
🤵+ person im smoking anzug bräutigam formell mann vornehm
🤵‍♂️+ mann im smoking
🤵‍♀️+ frau im smoking
👰+ person mit schleier braut mit schleier gesicht hochzeit
👰‍♂️+ mann mit schleier
👰‍♀️+ frau mit schleier
🤰+ schwangere frau
🫃+ schwangerer mann aufgebläht bauch dick person überfressen zu viel gegessen
🫄+ schwangere person aufgebläht dicker bauch schwangerschaft überfressen zu viel gegessen
🤱+ stillen baby brust frau person
👩‍🍼+ frau die baby die flasche gibt eltern flasche gebende frau füttern mama milch mutter neugeborenes person säugling
👨‍🍼+ mann der baby die flasche gibt flasche gebender mann füttern
🧑‍🍼+ person die baby die flasche gibt flasche gebende person
👼+ putte engel gesicht kind märchen
🎅+ weihnachtsmann weihnachten
🤶+ weihnachtsfrau weihnachten
🧑‍🎄+ weihnachtsperson gesicht mit hut santa claus weihnachten weihnachtsfrau weihnachtshut weihnachtsmann weihnachtsmütze
🦸+ superheld(in) person superheldin superkraft superkräfte superman übermensch umhang
🦸‍♂️+ superheld
🦸‍♀️+ superheldin
🦹+ bösewichtin krimineller person superkräfte superschurke superschurkin verbrecher
🦹‍♂️+ männlicher bösewicht
🦹‍♀️+ weiblicher bösewicht
🧙+ magier(in) hexenmeister magiker person zauberer zauberin zaubern zauberspruch zauberstab
🧙‍♂️+ magier hexenmeister zauberer
🧙‍♀️+ magierin hexe zauberin
🧚+ märchenfee elfe fantasy geflügelt mystisch person wesen
🧚‍♂️+ männliche fee oberon puck zauberer
🧚‍♀️+ fee titania
🧛+ vampir blutsauger dracula halloween person reisszähne reißzähne untoter
🧛‍♂️+ männlicher vampir dracula untoter
🧛‍♀️+ weiblicher vampir untoter
🧜+ wassermensch märchen meerjungfrau meermann nixe person sirene wasserfrau wassermann
🧜‍♂️+ wassermann triton
🧜‍♀️+ meerjungfrau nixe wasserfrau
🧝+ elf(e) elben elbin elfe fantasy herr der ringe magie magisch person
🧝‍♂️+ elf alb elbe magisch
🧝‍♀️+ elfe elbin magisch
🧞 flaschengeist aladdin aladin dschinn person wunderlampe wünsche
🧞‍♂️ männlicher flaschengeist dschinn
🧞‍♀️ weiblicher flaschengeist dschinn
🧟 zombie apokalypse halloween horror person untoter walking dead wandelnder toter
🧟‍♂️ männlicher zombie untoter wandelnder toter
🧟‍♀️ weiblicher zombie untote wandelnde tote
🧌 troll fantasy gruslig kobold märchen monster ork ungeheuer
💆+ person die eine kopfmassage bekommt behandlung entspannen kopfschmerzen migräne salon therapie
💆‍♂️+ mann der eine kopfmassage bekommt entspannen kopfschmerzen salon
💆‍♀️+ frau die eine kopfmassage bekommt behandlung entspannend gesicht kopfschmerzen kopfweh lindern relaxen salon therapie verspannung
💇+ person beim haareschneiden friseurin friseuse frisörin frisur haarschnitt schere
💇‍♂️+ mann beim haareschneiden friseur frisur haarschnitt salon schere
💇‍♀️+ frau beim haareschneiden friseur haarschnitt schere
🚶+ fussgänger(in) fußgänger(in) fussgängerin fußgängerin gehend person schlendern schlurfen wandern
🚶‍♂️+ fussgänger fußgänger gehen mann spaziergang
🚶‍♀️+ fussgängerin fußgängerin frau gehen schlendern spazieren spaziergang
🧍+ stehende person mensch stand
🧍‍♂️+ stehender mann
🧍‍♀️+ stehende frau
🧎+ kniende person fersensitz meditation meditieren mensch seiza zazen
🧎‍♂️+ kniender mann
🧎‍♀️+ kniende frau
🧑‍🦯+ person mit langstock barrierefreiheit person mit blindenstock
👨‍🦯+ mann mit langstock barrierefreiheit behinderung mann mit blindenstock mann mit gehstock mensch person sehbehindert
👩‍🦯+ frau mit langstock barrierefreiheit behinderung frau mit blindenstock frau mit gehstock mensch person
🧑‍🦼+ person in elektrischem rollstuhl barrierefreiheit
👨‍🦼+ mann in elektrischem rollstuhl barrierefreiheit behinderung mann in rollstuhl mensch person
👩‍🦼+ frau in elektrischem rollstuhl barrierefreiheit behinderung frau in rollstuhl mensch person
🧑‍🦽+ person in manuellem rollstuhl barrierefreiheit
👨‍🦽+ mann in manuellem rollstuhl barrierefreiheit behinderung mann in rollstuhl mensch person
👩‍🦽+ frau in manuellem rollstuhl barrierefreiheit behinderung frau in rollstuhl mensch person
🏃+ laufende person eilig joggen läuferin marathon rennen schnell sport
🏃‍♂️+ laufender mann joggen jogger marathon
🏃‍♀️+ laufende frau athletin joggen joggerin läuferin marathon rennen rennerin rennt schell
💃+ tanzende frau elegant festlich flair flamenco salsa schwung tango tänzerin
🕺+ tanzender mann elegant festlich flair flamenco salsa schwung tango tänzer
🕴️+ schwebender mann im anzug geschäftlich
👯 personen mit hasenohren bunnys doppelt leute party seelenverwandt tanzen tänzerinnen zwillinge
👯‍♂️ männer mit hasenohren bunnys party tanzen zwillinge
👯‍♀️ frauen mit hasenohren bunnys party
🧖+ person in dampfsauna abschalten dampfbad entspannen frau luxuriös relaxen
🧖‍♂️+ mann in dampfsauna
🧖‍♀️+ frau in dampfsauna
🧗+ bergsteiger(in) fels kletterer klettern person sport
🧗‍♂️+ bergsteiger
🧗‍♀️+ bergsteigerin
🤺 fechter(in) fechten schwert sport
🏇+ pferderennen jockey auf pferd schnell sport um die wette wetten
⛷️ skifahrer(in) schnee skifahrerin sport
🏂+ snowboarder(in) snowboarden snowboarderin sport
🏌️+ golfer(in) abschlagplatz golferin golfspielerin person sportlerin
🏌️‍♂️+ golfer golfen golfspieler mann
🏌️‍♀️+ golferin frau golfen golfspielerin
🏄+ surfer(in) person surfboard surfbrett surfen surferin wassersport wellenreiten wellenreiterin
🏄‍♂️+ surfer mann wellenreiten
🏄‍♀️+ surferin frau sport strand surfbrett wellenreiten
🚣+ person im ruderboot angeln kanu paddel rudern sport
🚣‍♂️+ mann im ruderboot rudern
🚣‍♀️+ frau im ruderboot bootfahrerin ruderin rudern see
🏊+ schwimmer(in) kraulen person pool schwimmbecken schwimmen schwimmerin sport triathlon wasser
🏊‍♂️+ schwimmer kraulen pool schwimmbad schwimmen
🏊‍♀️+ schwimmerin frau kraulen pool schwimmbad schwimmen sport
⛹️+ person mit ball basketballer basketballspielerin dribbeln sportlerin
⛹️‍♂️+ mann mit ball ballsport handball
⛹️‍♀️+ frau mit ball ballsport basketballspieler handball
🏋️+ gewichtheber(in) gewichtheberin hantel muskeln person schwer sport stark training
🏋️‍♂️+ gewichtheber gewicht heben mann
🏋️‍♀️+ gewichtheberin frau gewicht heben gewichte heben gewichteheberin
🚴+ radfahrer(in) fahrrad person radeln radfahren radfahrerin sport tour de france velo
🚴‍♂️+ radfahrer fahrrad mann
🚴‍♀️+ fahrradfahrerin frauen radeln radlerin
🚵+ mountainbiker(in) fahrrad mountainbikerin mountainbiking person radfahren radfahrerin sport tour de france
🚵‍♂️+ mountainbiker fahrrad mann
🚵‍♀️+ mountainbikerin fahrradfahrerin frau mountain bikerin radeln sport
🤸+ rad schlagende person akrobatik bodenturnen gymnastik radschlag sport turnerin
🤸‍♂️+ rad schlagender mann akrobatik bodenturnen gymnastik person radschlag sport turner
🤸‍♀️+ rad schlagende frau akrobatik bodenturnen gymnastik person radschlag sport turnerin
🤼 ringer(in) catchen catcher person ringen ringkampf sportler wrestler wrestling
🤼‍♂️ ringende männer catchen catcher ringer ringkampf sport wrestler wrestling
🤼‍♀️ ringende frauen catchen catcherin person ringerin ringkampf sport wrestlerin wrestling
🤽+ wasserballspieler(in) person schwimmsport sportlerin wasserballspielerin wassersport
🤽‍♂️+ wasserballspieler mann person schwimmsport sportler wassersport
🤽‍♀️+ wasserballspielerin frau person schwimmsport sportlerin wassersport
🤾+ handballspieler(in) handballerin handballspielerin person schleudern sportler werfen
🤾‍♂️+ handballspieler mann sport
🤾‍♀️+ handballspielerin frau handballerin person schleudern sportlerin werfen
🤹+ jongleur(in) artistin geschickt jongleurin jongleuse jonglieren multitasking person zirkus
🤹‍♂️+ jongleur artist entertainer geschickt jonglieren mann multitasking person unterhalter zirkus
🤹‍♀️+ jongleurin frau geschickt jonglieren multitasking
🧘+ person im lotossitz burmesischer sitz frau meditation person in lotussitz schneidersitz yoga zen
🧘‍♂️+ mann im lotossitz meditation yoga
🧘‍♀️+ frau im lotossitz meditation yoga
🛀+ badende person badewanne badezimmer dusche entspannen
🛌+ im bett liegende person gute nacht heia müde nachtruhe schlaf schön schlafen zzz
🧑‍🤝‍🧑 sich an den händen haltende personen händchen halten hände halten menschen paar pärchen
👭+ händchen haltende frauen paar pärchen aus frau und frau
👫+ mann und frau halten hände händchen halten paar pärchen aus frau und mann
👬+ händchen haltende männer paar pärchen aus mann und mann zwillinge
💏+ sich küssendes paar frau herz kuss mann
👩‍❤️‍💋‍👨 frau mann sich küssendes paar rotes herz kussabdruck
👨‍❤️‍💋‍👨 frau mann sich küssendes paar rotes herz kussabdruck
👩‍❤️‍💋‍👩 frau mann sich küssendes paar rotes herz kussabdruck
💑+ liebespaar frau herz mann
👩‍❤️‍👨 frau liebespaar mann rotes herz
👨‍❤️‍👨 frau liebespaar mann rotes herz
👩‍❤️‍👩 frau liebespaar mann rotes herz
👨‍👩‍👦 familie junge kind mutter vater mann frau
👨‍👩‍👧 familie junge kind mutter vater mann frau mädchen
👨‍👩‍👧‍👦 familie junge kind mutter vater mann frau mädchen
👨‍👩‍👦‍👦 familie junge kind mutter vater mann frau
👨‍👩‍👧‍👧 familie junge kind mutter vater mann frau mädchen
👨‍👨‍👦 familie junge kind mutter vater mann
👨‍👨‍👧 familie junge kind mutter vater mann mädchen
👨‍👨‍👧‍👦 familie junge kind mutter vater mann mädchen
👨‍👨‍👦‍👦 familie junge kind mutter vater mann
👨‍👨‍👧‍👧 familie junge kind mutter vater mann mädchen
👩‍👩‍👦 familie junge kind mutter vater frau
👩‍👩‍👧 familie junge kind mutter vater frau mädchen
👩‍👩‍👧‍👦 familie junge kind mutter vater frau mädchen
👩‍👩‍👦‍👦 familie junge kind mutter vater frau
👩‍👩‍👧‍👧 familie junge kind mutter vater frau mädchen
👨‍👦 familie junge kind mutter vater mann
👨‍👦‍👦 familie junge kind mutter vater mann
👨‍👧 familie junge kind mutter vater mann mädchen
👨‍👧‍👦 familie junge kind mutter vater mann mädchen
👨‍👧‍👧 familie junge kind mutter vater mann mädchen
👩‍👦 familie junge kind mutter vater frau
👩‍👦‍👦 familie junge kind mutter vater frau
👩‍👧 familie junge kind mutter vater frau mädchen
👩‍👧‍👦 familie junge kind mutter vater frau mädchen
👩‍👧‍👧 familie junge kind mutter vater frau mädchen
🗣️ sprechender kopf gesicht silhouette sprechende person
👤 silhouette einer büste person
👥 silhouette mehrerer büsten personen
🫂 sich umarmende personen abschied danke drücken drücker freundschaft hallo liebe tschüss umarmung
👪 familie junge kind mutter vater
👣 fussabdrücke fußabdrücke auf dem weg fussabdruck fußabdruck`,
  tiere: `🐵 affengesicht banane dschungel tier zoo
🐒 affe tier
🦍 gorilla affe gesicht tier
🦧 orang-utan affe tier
🐶 hundegesicht tier treu wau wuff
🐕 hund haustier wau wuff
🦮 blindenhund barrierefreiheit behinderung sehbehindert tier
🐕‍🦺 assistenzhund barrierefreiheit behinderung tier
🐩 pudel hund tier
🐺 tier wolfsgesicht
🦊 fuchsgesicht tier
🦝 waschbär klug neugierig schlau tier
🐱 katzengesicht miau miezekatze tier
🐈 katze haustier miau
🐈‍⬛ schwarze katze miau pech schwarzer kater tier unglück
🦁 löwengesicht sternzeichen tierkreis
🐯 tigergesicht raubkatze tier
🐅 tiger tier
🐆 leopard gepunktet raubkatze raubtier zoo
🐴 pferdegesicht pferdekopf tier
🫎 elch geweih säugetier
🫏 esel austreten dickschädel dummkopf maultier säugetier störrisch stur
🐎 rennen rennpferd tier
🦄 einhorngesicht
🦓 zebra streifen tier
🦌 hirsch gesicht tier
🦬 bison büffel herde ochse tier wisent
🐮 kuhgesicht tier
🐂 ochse kuh sternzeichen stier tierkreis
🐃 wasserbüffel tier
🐄 kuh bauernhof muh tier
🐷 schweinegesicht tier
🐖 schwein bauernhof sau tier
🐗 wildschwein eber tier
🐽 schweinerüssel nase tier
🐏 widder schaf sternzeichen tierkreis
🐑 schaf bock mäh tier widder wolle
🐐 ziege steinbock sternzeichen tierkreis
🐪 dromedar einhöckrig kamel tier wüste
🐫 kamel tier wüste zweihöckrig
🦙 lama alpaca alpaka anden kamel tier vicuña wolle
🦒 giraffe flecken tier
🐘 elefant tier
🦣 mammut aussterben gross groß natur stosszahn stoßzahn tier wollig
🦏 nashorn rhinozeros tier
🦛 nilpferd flusspferd hippo tier
🐭 mäusegesicht mausgesicht nagetier
🐁 maus nage tier
🐀 ratte nagetier
🐹 hamstergesicht tier
🐰 hasengesicht kaninchen karnickel langohr mümmelmann nager nagetier ostern
🐇 hase kaninchen karnickel mümmelmann nagetier
🐿️ streifenhörnchen tier
🦫 biberschwanz biberzahn damm natur otter tier
🦔 igel stachelig stacheln tier
🦇 fledermaus tier vampir
🐻 bärengesicht tier
🐻‍❄️ eisbär arktis nordpol weiss weiß
🐨 koalabär koalagesicht tier
🐼 pandabär pandagesicht tier
🦥 faultier langsam träge
🦦 otter fischen tier verspielt
🦨 stinktier skunk stinken
🦘 känguru australien beuteltier down under hüpfen quokka skippy springen wallaby
🦡 dachse frechdachs honigdachs ratel tier
🐾 tatzenabdrücke abdruck tier
🦃 truthahn geflügel pute thanksgiving
🐔 huhn geflügel henne tierkopf
🐓 hahn tier
🐣 schlüpfendes küken küken in eierschale piep tier vogel ostern
🐤 kükenkopf tier
🐥 küken von vorne geflügel küken in frontansicht tier
🐦 papagei taube tier vogelkopf
🐧 pinguinkopf tier vogel
🕊️ fliegen friedenstaube vogel
🦅 adler tier vogel
🦆 ente tier vogel
🦢 schwan hässliches entlein tier vogel
🦉 eule raubvogel tier uhu weise
🦤 dodo aussterben dronte gross groß mauritius natur tier vogel
🪶 federleicht federn fliegen gefieder vogelfeder
🦩 flamingo bunt farbenfroh rosa tier tropen tropisch vogel
🦚 pfau bunt stolzieren tier vogel
🦜 papagei ausplaudern pirat plappern sprechen tier vogel wiederholen
🪽 engelsflügel federn fliegen flug himmlisch mythologie vogel
🐦‍⬛ schwarzer vogel amsel krächzen krähe rabe schnabel tier
🪿 blöd dumme gans gänserich ganter geflügel schnattern tier vogel
🐸 froschgesicht grün quak tier
🐊 krokodil reptil schnappi tier
🐢 schildkröte tier
🦎 eidechse reptil
🐍 schlangenträger sternzeichen tierkreis
🐲 drachengesicht märchen tier
🐉 drache chinesisch neujahr märchen tier
🦕 sauropode brachiosaurus brontosaurus dinosaurier diplodocus
🦖 t-rex dinosaurier tree tyrannosaurus rex
🐳 blasender wal meer ozean tier
🐋 wal ozean tier
🐬 delfin meer ozean strand tier
🦭 seehund meer ozean robbe seelöwe tier
🐟 aquarium fische meehr sternzeichen tierkreis
🐠 tropenfisch tier
🐡 kugelfisch kugelrund meer tier
🦈 haifisch meer tier
🐙 oktopus krake meer tier tintenfisch
🐚 schneckenhaus muschel strand tier
🪸 great barrier reef klimawandel korallenriff meer ozean tier
🪼 qualle autsch brennen gallert glibber meeresbewohner meerestier nesseltier ozean tentakeln
🦀 krebs krabbe meer sternzeichen strand tierkreis
🦞 hummer lobster meeresfrucht meeresfrüchte meerestier scheren
🦐 garnele gourmet krustentier meeresfrucht shrimp
🦑 tintenfisch kalmar tier
🦪 auster meer muschel perle tauchen tier
🐌 schnecke langsam tier
🦋 schmetterling insekt schön
🐛 raupe gefrässig gefräßig insekt tier
🐜 ameise insekt tier
🐝 honigbiene hummel insekt maja natur summ tier
🪲 insekt krabbeltier minzkäfer wanze
🐞 marienkäfer glückskäfer insekt krabbel punkte tier
🦗 grille grashüpfer heuschrecke insekt tier zikade
🪳 kakerlake insekt käfer krabbeln krabbeltier küchenschabe la cucaracha
🕷️ spinne insekt tier
🕸️ spinnennetz
🦂 skorpion horoskop sternzeichen tierkreis
🦟 fieber insektenbiss insektenstich krankheit malaria moskito schnake stechmücke tier virus
🪰 fliegen insekt krankheit made mücke plage schmeissfliege schmeißfliege tier verwesen
🪱 insekt natur parasit regenwurm ringelwurm tier
🦠 mikrobe amöben bakterien einzeller medizin virus wissenschaft
💐 blumenstrauss blumenstrauß bouquet
🌸 kirschblüte blume kirsche pflanze
💮 blumenstempel
🪷 lotusblüte buddhismus erleuchtung gleichmut hinduismus liebe lotosblume pflanze reinheit ruhe schönheit
🏵️ rosette pflanze
🌹 rose blume blüte pflanze
🥀 welke blume am sterben sterbend verwelkt welkende blume
🌺 hibiskus blume blüte pflanze rosa
🌻 sonnenblume blüte pflanze
🌼 gelbe blüte blume pflanze
🌷 tulpe blume blüte pflanze
🪻 hyazinthe blaue wiesenlupine blühen blume blüte frühling lavendel lila löwenmaul pflanze violett
🌱 spross junge pflanze
🪴 topfpflanze dekor grünpflanze haus pflegen wachsen zimmerpflanze
🌲 nadelbaum pflanze tannenbaum
🌳 laubbaum blätter grün pflanze wald
🌴 palme baum kokusnuss oase pflanze strand tropen
🌵 kaktus dürre natur pflanze trockenzeit wüste
🌾 reisähre reispflanze
🌿 kräuter blätter pflanze
☘️ kleeblatt grün pflanze
🍀 glücksklee pflanze silverster vierblättriges kleeblatt viel glück
🍁 ahornblatt herbst laub pflanze
🍂 blatt blätter fallendes laub herbst pflanze
🍃 blätter im wind blatt laub pflanze
🪹 leeres nest heim nestbau nisten vogelnest zuhause
🪺 nest mit eiern heim nest mit blauen eiern nestbau nisten vogelnest zuhause
🍄 fliegenpilz giftig`,
  essen: `🍇 trauben frucht obst wein
🍈 honigmelone cantaloupe frucht obst
🍉 wassermelone frucht obst
🍊 mandarine apfelsine frucht obst orange vitamin
🍋 zitrone obst sauer zitrusfrucht
🍌 banane frucht obst schale
🍍 ananas frucht obst
🥭 mango essen frucht früchte obst shaker tropisch
🍎 roter apfel frucht obst
🍏 grüner apfel frucht gesund obst
🍐 birne frucht obst
🍑 pfirsich frucht obst
🍒 kirschen frucht obst
🍓 erdbeere essen frucht obst
🫐 blaubeeren essen frucht heidelbeeren lebensmittel nahrung obst
🥝 kiwi frucht obst
🍅 tomate essen gemüse obst
🫒 essen grün lebensmittel nahrung olivenöl olivenzweig
🥥 kokosnuss colada essen frucht palme piña
🥑 avocado essen frucht
🍆 aubergine gemüse
🥔 kartoffel essen gemüse
🥕 karotte gemüse möhre mohrrübe
🌽 maiskolben gemüse
🌶️ peperoni chili paprika pfeffer pflanze scharf
🫑 essen gemüsepaprika grün lebensmittel nahrung peperoni
🥒 gurke essen gemüse scheiben
🥬 blattgemüse blattgrün essen grünkohl grünzeug kraut mangold pak choi pok choi salatblatt spinat
🥦 brokkoli broccoli essen gemüsekohl
🧄 knoblauch essen geschmack lebensmittel nahrung würze zutat
🧅 zwiebel essen geschmack gewürz lebensmittel nahrung würze
🥜 erdnuss essen
🫘 bohnen essen gemüse hülsenfrucht kidney-bohne kidneybohne lebensmittel
🌰 kastanie marone
🫚 gesund gewürz ginger ale ingwerbier scharf wurzel würzig
🫛 erbsenschote bohne edamame essen gemüse hülsenfrucht hülsenfrüchte
🍞 brotlaib essen kohlenhydrate laib brot toast weissbrot weißbrot weizen
🥐 croissant corissant französisch frühstückshörnchen gipfeli
🥖 baguette brot französisch frühstück zvieri
🫓 fladenbrot arepa essen lavasch lebensmittel naan nahrung pita
🥨 brezel brezen brezn essen gedreht oktoberfest
🥯 bagel bäckerei backwaren brötchen essen frühstück pausenbrot
🥞 crepe eierpfannkuchen essen
🧇 essen lebensmittel nahrung waffel mit butter
🧀 käsestück
🍖 fleischhachse knochen restaurant
🍗 hähnchenschenkel fleisch geflügel hühnerbein restaurant
🥩 fleischstück essen lammkotelett rot schnitzel schweinekotelett steak
🥓 bacon essen frühstücksspeck speckstreifen
🍔 hamburger fast food restaurant
🍟 pommes frites fritten
🍕 pizzastück pizzeria
🌭 hotdog essen frankfurter hot dog wurst würstchen
🥪 sandwich brot essen
🌮 taco essen mexikanisch
🌯 burrito essen mexikanisch
🫔 tamale burrito eingewickelt essen lebensmittel mexikanisch streetfood wrap
🥙 döner kebab falafel wrap
🧆 falafel essen fleischbällchen kichererbsen lebensmittel nahrung
🥚 frühstücksei ostern
🍳 spiegelei in bratpfanne braten kochen
🥘 pfannengericht essen paella reispfanne
🍲 topf mit essen eintopf gericht schüssel suppe
🫕 fondue essen geschmolzen käse schokolade schweizerisch topf
🥣 schüssel mit löffel cerealien essen frühstück haferbrei reisbrei suppe
🥗 salat blattgemüse essen gesund grün
🍿 popcorn kino snack
🧈 butter essen lebensmittel milchprodukt nahrung
🧂 gesalzen geschmack gewürz salzig salzstreuer würze zutat
🥫 konserve büchse dose essen
🍱 bento-box japanisches essen sushi
🍘 reiscracker
🍙 reisbällchen essen japanisch
🍚 reis in schüssel essen
🍛 reis mit curry
🍜 schüssel und essstäbchen chinesisches essen dampfend eiernudeln suppe
🍝 spaghetti essse nudeln mit tomatensosse nudeln mit tomatensoße pasta restaurant
🍠 geröstete süsskartoffel geröstete süßkartoffel essen gemüse
🍢 oden japanisches gericht restaurant
🍣 sushi japanisches gericht restaurant
🍤 frittierte garnele restaurant tempura
🍥 fischfrikadelle restaurant spirale
🥮 mondkuchen essen festival herbst mondfest pinyin yuebing
🍡 dango japanisches gericht mochi-kugeln auf einem spiess mochi-kugeln auf einem spieß restaurant
🥟 chinesische teigtasche dumpling empanada essen gyōza jiaozi kloss kloß pierogi potsticker
🥠 glückskeks essen prophezeiung
🥡 takeaway-schachtel chinesisches essen stäbchen takeaway-box
🍦 softeis glace
🍧 wassereis sorbet zerstossen zerstoßen
🍨 eiscreme eisbecher eisdiele
🍩 donut doughnut essen kuchen süss süß
🍪 keks cookie plätchen
🎂 geburtstagskuchen essen feier geburtstagstorte happy birthday kerzen lebensmittel
🍰 kuchenstück stück torte tortenstück
🧁 cupcake bäckerei dessert essen gebäck kalorienbombe konditorei muffin nachspeise streusel süss süß zucker
🥧 kuchen essen füllung gebäck pastete torte
🍫 schokoladentafel essen süssigkeit süßigkeit schoggi
🍬 bonbon süssigkeit süßigkeit
🍭 lutscher lolli süssigkeit süßigkeit
🍮 pudding dessert flan nachspeise nachtisch schokolade sosse soße
🍯 honigtopf süss süß
🍼 babyflasche fläschchen kind milch trinken
🥛 glas milch getränk trinken
☕ heissgetränk heißgetränk cafe dampfend kaffee tasse tee trinken
🫖 teekanne getränk lebensmittel tee brühen teekrug trinken
🍵 teetasse ohne henkel getränk grüner tee oolong schale
🍶 sake-flasche mit tasse getränk sake-flasche und -tasse trinken
🍾 flasche mit knallendem korken champagner getränk sekt trinken
🍷 weinglas alkohol bar
🍸 cocktailglas bar drink martini
🍹 cocktail bar exotisches getränk
🍺 bierkrug bar oktoberfest prost weizenbier
🍻 bierkrüge anstossen anstoßen oktoberfest prosit prost weizen
🥂 sektgläser anstossen anstoßen feiern getränk prost apéro zum wohl
🥃 trinkglas bar schnaps whiskey
🫗 flüssigkeit ausgiessen flüssigkeit ausgießen ausleeren getränk glas missgeschick tropfende flüssigkeit verschütten
🥤 becher mit strohhalm brause erfrischung saft selters soda trinken trinkhalm wasser
🧋 bubble tea blase essen getränk lebensmittel milch perle taiwan tee
🧃 trinkpäckchen fruchtsaft getränk obstsaft saftpackung
🧉 mate-tee getränk
🧊 eiswürfel eisberg gefroren kalt kühlen
🥢 essstäbchen chinesisches essen hashi japanisches essen
🍽️ teller mit messer und gabel geschirr kochen
🍴 messer und gabel abendessen besteck frühstück gabel und messer geschirr hunger lecker mittagessen restaurant
🥄 löffel besteck
🔪 küchenmesser schneiden
🫙 einmachglas essen gewürzglas leerer behälter leeres einweckglas leeres glas marmeladeglas schraubglas
🏺 amphore gefäss gefäß kochen krug sternzeichen tierkreis trinken vase wassermann`,
  aktivitaeten: `🎃 halloweenkürbis herbst kürbislaterne
🎄 weihnachtsbaum tanne weihnachten
🎆 feuerwerk silvester
🎇 wunderkerze feiern feuerwerk party
🧨 feuerwerkskörper dynamit explosion explosiv funken knallen knaller kracher silvester sprengen sprengstoff zündstoff
✨ funkelnde sterne *
🎈 luftballon feier geburtstag
🎉 konfettibombe böller feier juhu knaller party super yay
🎊 konfettiball feier party
🎋 tanabata-baum japan sternenfest zettel
🎍 piniendekoration japan neujahrsfest
🎎 japanische puppen puppenfest japan
🎏 traditionelle japanische windsäcke feier karpfen
🎐 japanisches windspiel bimmel feier glocke
🎑 traditionelles mondfest japan
🧧 roter umschlag geld geschenk glück hong bao hongbao
🎀 pinke schleife feier geschenk rosa
🎁 geschenk feier geburtstag schachtel schleife überraschung verpackt weihnachten
🎗️ gedenkschleife
🎟️ eintrittskarten billet ticket
🎫 ticket konzert unterhaltung
🎖️ militärorden
🏆 pokal bundesliga champion gewinnen preis sieger sport trophäe
🏅 sportmedaille gewinn goldmedaille
🥇 goldmedaille erster gewinn medaille 1. platz
🥈 silbermedaille medaille 2. platz zweiter
🥉 bronzemedaille dritter medaille 3. platz
⚽ fussball fußball bundesliga messi
⚾ baseball
🥎 softball baseball handschuh sport unterarm werfen
🏀 basketball korb sport
🏐 volleyball sport
🏈 american football amerika sport super bowl
🏉 rugbyball sport
🎾 tennisball sport
🥏 frisbee disc disk fliegende untertasse scheibe ultimate
🎳 bowlingkugel spiel
🏏 kricket ball cricket schläger
🏑 feldhockey schläger
🏒 eishockey-schläger und puck
🥍 lacrosse ball schläger sport stick stock tor
🏓 tischtennis ball ping pong schläger spiel sport
🏸 badminton federball schläger
🥊 boxhandschuh boxen sport
🥋 kampfsportanzug judo kampfkunst karate taekwondo
🥅 tor fussball fußball netz sport
⛳ golffahne golfplatz
⛸️ schlittschuh eislauf
🎣 angel mit fisch angeln entspannung
🤿 tauchmaske schnorcheln schwimmen sporttauchen
🎽 laufen laufshirt mit schärpe sport
🎿 ski und stöcke
🛷 schlitten rodeln schnee
🥌 curlingstein spiel sport
🎯 darts pfeil spiel volltreffer zielscheibe
🪀 jo-jo spielzeug yo-yo
🪁 drachen hochfliegen steigen wind
🔫 wasserpistole revolver waffe
🎱 billardkugel 8-ball schwarz spiel
🔮 kristallkugel wahrsager zukunft
🪄 zauberstab abrakadabra hexer magie magisch wunder zauberei zauberer zauberin zaubern
🎮 gamepad gaming unterhaltung videospiel
🕹️ joystick gaming videospiel
🎰 spielautomat glücksspiel
🎲 spielwürfel casino unterhaltung würfeln zufall
🧩 bestandteile hinweise hobby puzzeln puzzlestück puzzleteile spiel zusammenpassen zusammensetzen
🧸 teddybär kuscheltier plüschteddy plüschtier spielwaren spielzeug stoffbär stofftier
🪅 piñata feier hau drauf mexikanisch mexiko objekt party pinada pinata süssigkeiten süßigkeiten
🪩 discokugel lichtreflexe party spiegelkugel tanzen
🪆 matroschka babuschka matrioschka matrjoschka puppe russland spielzeug
♠️ pik kartenspiel
♥️ herz kartenspiel
♦️ karo kartenspiel
♣️ kreuz kartenspiel
♟️ bauer schach
🃏 jokerkarte spielkarte
🀄 mahjong-stein roter drache spiel
🎴 japanische blumenkarte hanafuda
🎭 masken kunst theater unterhaltung
🖼️ gerahmtes bild gemälde kunst malen rahmen zeichnen zeichnung
🎨 mischpalette farben kunst künstler
🧵 nadel nähen nähfaden nähgarn rolle spule zwirn
🪡 nähnadel einfädeln nadel und faden nähen nähte schneidern stiche sticken
🧶 wollknäuel ball garn häkeln spinnen stricken wolle zwirn
🪢 achterknoten binden schnur schnürsenkel seemansknoten segelboot segeln seil verknoten zusammendrehen`,
  reisen: `🌍 globus mit europa und afrika erde weltkugel
🌎 globus mit amerika erde nordamerika südamerika weltkugel
🌏 globus mit asien und australien erde weltkugel
🌐 globus mit meridianen breitengrad längengrad
🗺️ weltkarte landkarte reisen
🗾 umriss von japan karte
🧭 kompass himmelsrichtung magnetisch navigation orientierung windrose
🏔️ schneebedeckter berg gebirge kalt berge alpen
⛰️ gebirge berge alpen
🌋 berg lava vulkanausbruch wetter
🗻 fuji berg vulkan
🏕️ camping campen zelten
🏖️ strand mit sonnenschirm meer
🏜️ wüste heiss heiß
🏝️ einsame insel meer palme strand verlassen
🏞️ nationalpark berg fluss natur schutzgebiet
🏟️ stadion arena
🏛️ antikes gebäude klassizistisch
🏗️ kran bauen
🧱 bauen grenze klinker mauerwerk mörtel wand ziegelsteine zugemauert
🪨 felsen felsig hart natur schwer steinig
🪵 baumstamm feuerholz holzig holzscheite lagerfeuer
🛖 hütte behausung gebäude jurte objekt rundhaus schutz
🏘️ wohnhäuser dorf gebäude wohnhaus wohnsiedlung
🏚️ verfallenes haus gebäude heruntergekommen verlassenes haus
🏠 gebäude zuhause
🏡 haus mit garten haus mit baum
🏢 bürogebäude hochhaus
🏣 japanisches postgebäude
🏤 europa europäisches postgebäude
🏥 krankenhaus ambulanz arzt gebäude medizin notaufnahme
🏦 bank gebäude geld
🏨 hotel gebäude übernachten unterkunft
🏩 stundenhotel gebäude liebe unterkunft
🏪 minimarkt einkaufen gebäude geschäft lebensmittel
🏫 schule schulgebäude
🏬 kaufhaus einkaufen gebäude geschäft shoppen
🏭 fabrikgebäude
🏯 japanisches schloss bauwerk gebäude
🏰 bauwerk burg europa europäisch gebäude märchenschloss
💒 hochzeit herz kirche
🗼 tokyo tower fernsehturm tokio
🗽 freiheitsstatue amerika
⛪ kirche christentum christlich gebäude kreuz religion
🕌 moschee islam moslem muslim religion
🛕 hindutempel gebäude
🕍 synagoge jude jüdisch religion tempel
⛩️ shinto-schrein religion
🕋 kaaba hajj islam moslem muslim religion
⛲ springbrunnen garten park
⛺ campingurlaub zeltplatz
🌁 neblig nebel wetter
🌃 sternenhimmel city hochhäuser nacht skyline stadt
🏙️ skyline gebäude grossstadt großstadt hochhäuser wolkenkratzer
🌄 sonnenaufgang über bergen
🌅 sonnenaufgang über dem meer
🌆 abendstimmung in der stadt hochhäuser new york skyline sonnenaufgang sonnenuntergang wolkenkratzer
🌇 sonnenuntergang in der stadt grossstadt großstadt hochhäuser morgenrot sonnenaufgang wolkenkratzer
🌉 brücke vor nachthimmel golden gate nachts
♨️ heisse quellen heiße quellen dampfend
🎠 karussellpferd reiten
🛝 spielplatzrutsche rutschbahn spielen vergnügungspark
🎡 riesenrad freizeitpark volksfest
🎢 achterbahn freizeitpark volksfest
💈 barbershop-säule herrenfriseur
🎪 zirkuszelt unterhaltung
🚂 dampflokomotive bahn fahrzeug schiene zug
🚃 eisenbahnwagen fahrzeug strassenbahnwagen straßenbahnwagen tram waggon wagon zug
🚄 hochgeschwindigkeitszug mit spitzer nase ice shinkansen tgv
🚅 hochgeschwindigkeitszug bahn japan shinkansen
🚆 zug eisenbahn ice
🚇 u-bahn metro
🚈 s-bahn ice monorail zug
🚉 bahnhof zug
🚊 strassenbahn straßenbahn tram verkehrsmittel
🚝 einschienenbahn magnetschwebebahn monorail
🚞 bergbahn bimmelbahn zug
🚋 strassenbahnwagen straßenbahnwagen tramwagen transport verkehrsmittel waggon
🚌 fahrzeug schulbus
🚍 bus von vorne verkehrsmittel vorderansicht bus
🚎 oberleitungsbus strassenbahn straßenbahn trolleybus
🚐 kleinbus fahrzeug
🚑 krankenwagen ambulanz notfall
🚒 feuerwehrauto brand löschfahrzeug
🚓 polizeiwagen streifenwagen
🚔 polizeiwagen von vorne streifenwagen vorderansicht polizeiwagen
🚕 taxi auto fahrzeug
🚖 taxi von vorne auto fahren gelb vorderansicht taxi
🚗 auto fahren fahrzeug rot verkehr
🚘 auto von vorne automobil fahrzeug rot vorderansicht auto
🚙 wohnmobil auto blau fahren verreisen
🛻 pick-up auto fahren fahrzeug laster lastwagen lieferwagen lkw transport
🚚 lieferwagen lastwagen lkw
🚛 sattelzug lastwagen lkw umziehen ziehen um
🚜 traktor bauernhof landwirtschaft trecker
🏎️ rennauto autorennen
🏍️ motorrad moped motorrennen töff
🛵 motorroller motoroller vespa töff
🦽 manueller rollstuhl barrierefreiheit behinderung
🦼 elektrischer rollstuhl barrierefreiheit behinderung
🛺 autorikscha fahrzeug tuk-tuk
🚲 bmx radeln radler spinning velo fahrrad
🛴 tretroller trotti
🛹 brett räder skateboard fahren skaten skater
🛼 rollen rollerskate rollschuh laufen sport
🚏 bushaltestelle
🛣️ autobahn schnellstrasse schnellstraße
🛤️ bahngleis gleise schienen
🛢️ ölfass
⛽ tanksäule benzin tanken tankstelle
🛞 autorad autoreifen drehen reifen mit felgen rotieren
🚨 polizeilicht sirene
🚥 horizontale verkehrsampel vertikal
🚦 vertikale verkehrsampel horizontal
🛑 stoppschild achteckig
🚧 baustellenabsperrung baustellenschild
⚓ anker hafen meer
🛟 rettungsring leben retten lebensretter schwimmring sicherheit
⛵ segelboot
🛶 kanu boot wassersport
🚤 schnellboot luxus see sommer wasser yacht
🛳️ passagierschiff aida rundreise seereise traumschiff
⛴️ fähre schiff
🛥️ motorboot schiff
🚢 dampfer kreuzfahrtschiff traumschiff
✈️ flugzeug flieger
🛩️ kleines flugzeug privatjet
🛫 abflug fliegen flughafen start eines flugzeugs
🛬 landung eines flugzeugs ankunft flieger flughafen landen
🪂 fallschirmspringen paragliding skydiving sport
💺 sitzplatz bus flugzeug zug
🚁 hubschrauber fliegen helikopter reisen
🚟 schwebebahn hängebahn
🚠 bergschwebebahn
🚡 bergseilbahn gondel
🛰️ satellit sputnik weltraum
🚀 rakete all weltraum
🛸 fliegende untertasse alien ausserirdisch außerirdisch ufo
🛎️ rezeptionsklingel
🧳 gepäck ballast hartschalenkoffer reise trolley-tasche
⌛ sanduhr prozess vorgang läuft zeit
⏳ laufende sanduhr prozess vorgang läuft
⌚ armbanduhr zeit
⏰ wecker uhrzeit
⏱️ stoppuhr zeit
⏲️ zeitschaltuhr timer
🕰️ kaminuhr tick tack
🕛 ziffernblatt 1200 uhr mittag mitternacht ziffernblatt 12.00 uhr zwölf uhr
🕧 0030 halb eins zeit ziffernblatt 1230 uhr ziffernblatt 12.30 uhr
🕐 0100 1300 punkt eins zeit ziffernblatt 100 uhr ziffernblatt 1.00 uhr
🕜 1 uhr 30 halb zwei ziffernblatt 130 uhr ziffernblatt 1.30 uhr
🕑 zeit ziffernblatt 200 uhr ziffernblatt 2.00 uhr
🕝 halb drei zeit ziffernblatt 230 uhr ziffernblatt 2.30 uhr
🕒 zeit ziffernblatt 300 uhr ziffernblatt 3.00 uhr
🕞 halb vier ziffernblatt 330 uhr ziffernblatt 3.30 uhr
🕓 zeit ziffernblatt 400 uhr ziffernblatt 4.00 uhr
🕟 0430 1630 halb fünf zeit ziffernblatt 430 uhr ziffernblatt 4.30 uhr
🕔 0500 1700 punkt fünf zeit ziffernblatt 500 uhr ziffernblatt 5.00 uhr
🕠 0530 1730 halb sechs ziffernblatt 530 uhr ziffernblatt 5.30 uhr
🕕 zeit ziffernblatt 600 uhr ziffernblatt 6.00 uhr
🕡 630 uhr halb sieben ziffernblatt 6.30 uhr
🕖 ziffernblatt 700 uhr ziffernblatt 7.00 uhr
🕢 halb acht zeit ziffernblatt 730 uhr ziffernblatt 7.30 uhr
🕗 um 8 zeit ziffernblatt 800 uhr ziffernblatt 8.00 uhr
🕣 halb neun ziffernblatt 830 uhr ziffernblatt 8.30 uhr
🕘 zeit ziffernblatt 900 uhr ziffernblatt 9.00 uhr
🕤 halb zehn zeit ziffernblatt 930 uhr ziffernblatt 9.30 uhr
🕙 zeit ziffernblatt 1000 uhr ziffernblatt 10.00 uhr
🕥 halb elf ziffernblatt 1030 uhr ziffernblatt 10.30 uhr
🕚 zeit ziffernblatt 1100 uhr ziffernblatt 11.00 uhr
🕦 halb zwölf zeit ziffernblatt 1130 uhr ziffernblatt 11.30 uhr
🌑 neumond
🌒 erstes mondviertel zunehmend
🌓 zunehmender halbmond
🌔 zweites mondviertel zunehmend
🌕 vollmond
🌖 drittes mondviertel abnehmend
🌗 abnehmender halbmond
🌘 letztes mondviertel abnehmend nacht
🌙 mondsichel nacht
🌚 neumond mit gesicht mondgesicht
🌛 mondsichel mit gesicht links weltall
🌜 mondsichel mit gesicht rechts nacht
🌡️ thermometer temperatur wetter
☀️ sonnenstrahlen sonnig wetter
🌝 vollmond mit gesicht
🌞 sonne mit gesicht sonnengesicht sonnenschein
🪐 ringplanet gasplanet himmelskörper saturn
⭐ weisser mittelgrosser stern weißer mittelgroßer stern astronomie gelber stern himmel
🌟 funkelnder stern glitzern
🌠 sternschnuppe himmel
🌌 milchstrasse milchstraße galaxie universum
☁️ wolke wetter wolkig
⛅ sonne hinter wolke wolkig
⛈️ wolke mit blitz und regen gewitter wetter wolkig
🌤️ sonne hinter kleiner wolke bewölkt kleine wolke wetter
🌥️ sonne hinter grosser wolke sonne hinter großer wolke bewölkt grosse wolke große wolke wetter
🌦️ sonne hinter regenwolke wetter
🌧️ wolke mit regen regenwolke wetter
🌨️ wolke mit schnee kalt wetter
🌩️ wolke mit blitz gewitter wetter
🌪️ wirbelsturm tornado wetter
🌫️ nebel neblig wetter
🌬️ wetter windig
🌀 spirale wirbelsturm
🌈 regenbogen wetter
🌂 geschlossener regenschirm
☂️ regenschirm bekleidung wetter
☔ regenschirm im regen
⛱️ aufgestellter sonnenschirm strand
⚡ blitz elektrizität gefahr gewitter hochspannungszeichen strom
❄️ schneeflocke kalt schneien wetter winter
☃️ schneemann im schnee
⛄ schneemann ohne schneeflocken kalt winter
☄️ komet weltall
🔥 feuer brennen flamme heiss heiß
💧 schweiss schweiß träne wassertropfen
🌊 welle meer`,
  objekte: `👓 brille accessoire
🕶️ sonnenbrille augen dunkel
🥽 schutzbrille augenschutz schweissen schweißen schweisserbrille schweißerbrille schwimmen tauchen taucherbrille
🥼 laborkittel arztkittel doc doktor experiment kleidungsstück labormantel weisse jacke weiße jacke weisser mantel weißer mantel wissenschaftler
🦺 sicherheitsweste kleidung notfall
👔 hemd mit krawatte kleidung kragen schlips
👕 t-shirt kleidung
👖 jeans hose kleidung
🧣 schal hals kalt kleidung warm anziehen
🧤 handschuhe
🧥 mantel brr jacke kalt kleidung warm anziehen
🧦 socken strumpf strümpfe
👗 kleidung
👘 kimono japanisch kleidung
🥻 sari kleidung
🩱 einteiliger badeanzug kleidung
🩲 slip badeanzug einteiler kleidung unterwäsche
🩳 badebekleidung badehose boxershorts schwimmshorts
👙 bikini badeanzug kleidung
👚 bluse damenmode oberbekleidung shirt
🪭 faltfächer abkühlung flirten heiss heiß kühlen luft zufächeln schüchtern spanisch tanz warm
👛 geldbörse accessoire brieftasche münzen portemonnaie
👜 handtasche accessoire einkaufen
👝 clutch accessoire handtasche kulturbeutel waschtasche
🛍️ einkaufstüten einkaufen shoppen shopping tasche
🎒 schulranzen rucksack schule tornister
🩴 badelatschen flipflops strandschuh zehensandalen
👞 herrenschuh gehen
👟 sportschuh laufen rennen sneaker sportlich turnschuh
🥾 wanderstiefel brauner schuh campen camping kleidungsstück outdoor rucksacktour wandern wanderung
🥿 flacher schuh ballerina ballet-pumps bequem frauenschuh kleidungsstück slipper
👠 stöckelschuh absatzschuh damen elegant high heel highheels pumps rot vornehm
👡 damensandale schuh
🩰 ballettschuhe kleidung tanz
👢 damenstiefel schuh
🪮 haarkamm afro pick haare kämmen
👑 krone königin kopfbedeckung majestät
👒 damenhut mit schleife kleidung kopfbedeckung
🎩 kopfbedeckung unterhaltung zauberer zylinderhut
🎓 doktorhut abschlussfeier diplom
🧢 baseballmütze baseball-kappe baseball-mütze baseballkappe schirmkappe
🪖 militärhelm armee heer kämpferin krieg schutzhelm soldatin
⛑️ rettungshelm bergen erste hilfe helm mit weissem kreuz helm mit weißem kreuz retten roter helm sanitäter
📿 gebetskette beten religion rosenkranz
💄 lippenstift kosmetik make-up makeup rot schminke
💍 diamantring edelstein schmuck verlobung
💎 edelstein diamant
🔇 durchgestrichener lautsprecher leise psst stummgeschaltet
🔈 lautsprecher mit geringer lautstärke eingeschaltet ton an
🔉 lautsprecher mit mittlerer lautstärke lautsprecher mit einer schallwelle leise mittellaut ton
🔊 lautsprecher mit hoher lautstärke dezibel lautsprecher mit drei schallwellen musik
📢 lautsprecher schallendes megafon
📣 megafon jubel lautsprecher
📯 posthorn brief e-mail
🔔 glocke ding dong klingeling ton eingeschaltet
🔕 durchgestrichene glocke kein ton leise ton ausgeschaltet
🎼 notenschlüssel musik partitur violinschlüssel
🎵 musiknote lied melodie
🎶 musiknoten
🎙️ studiomikrofon
🎚️ schieberegler musik
🎛️ drehregler bedienknöpfe stellknöpfe
🎤 mikrofon karaoke singen unterhaltung
🎧 kopfhörer musik unterhaltung
📻 radio musik
🎷 saxofon musikinstrument
🎺 trompete musikinstrument
🪗 akkordeons concertina musikinstrument quetschkommoden schifferklavier spielen ziehharmonikas
🎸 gitarre musikinstrument
🎹 klaviatur klavier musikinstrument piano tastatur tasten
🎻 geige musikinstrument violine
🪕 banjo musik saiteninstrument zupfinstrument
🥁 drumsticks instrument musik schlägel trommelstöcke
🪘 afrikanische trommel conga handtrommel musikinstrument rhythmus trommeln
🪇 maracas cha-cha-cha musikinstrument musizieren party percussion rasseln tanzen
🪈 flöte band blaskapelle holzblasinstrument musikinstrument musizieren orchester spielmannszug
📱 mobiltelefon handy iphone smartphone telefonieren natel
📲 mobiltelefon mit pfeil anrufen handy iphone kommunikation whatsapp
☎️ telefon anrufen festnetz
📞 telefonhörer anrufen kommunikation
📟 pager kommunikation piepser
📠 faxgerät kommunikation
🔋 batterie akku
🪫 schwache batterie akku fast leer akku leer aufladen batterie fast leer batterie leer elektronik ladestand niedriger akkustand schwacher akku
🔌 netzstecker stromstecker
💻 laptop bildschirm computermonitor notebook pc
🖥️ desktopcomputer bildschirm imac monitor
🖨️ drucker computer
⌨️ tastatur computer keyboard
🖱️ computermaus
🖲️ trackball computer
💽 minidisc md minidisk
💾 diskette datenträger
💿 cd blu-ray dvd
📀 dvd blu-ray cd computer
🧮 abaki abakusse berechnung kalkulation mathematik rechenhilfe rechenrahmen rechenschieber rechnen zählen zählrahmen
🎥 filmkamera kino unterhaltung
🎞️ filmstreifen filmband kino
📽️ filmprojektor kino unterhaltung
🎬 filmklappe unterhaltung
📺 fernseher fernsehen film tv
📷 fotoapparat fotos kamera
📸 fotoapparat mit blitz
📹 videokamera filmen videos
📼 videokassette vhs
🔍 lupe nach links suche vergrösserungsglas vergrößerungsglas
🔎 lupe nach rechts suche vergrösserungsglas vergrößerungsglas
🕯️ kerze licht
💡 glühbirne hell idee lampe licht
🔦 taschenlampe licht
🏮 rote papierlaterne izakaya japanische laterne japanisches lokal
🪔 öllampe diya
📔 notizbuch mit dekorativem einband
📕 geschlossenes buch
📖 offenes buch bibliothek blättern geöffnet lernen lesen seite
📗 grünes buch lesen
📘 blaues buch
📙 orangefarbenes buch
📚 bücherstapel fantasie lesen roman
📓 notizbuch notizen
📒 spiralblock notizblock
📃 teilweise eingerolltes blatt dokument papier seite
📜 schriftrolle papier
📄 vorderseite eines blattes dokument papier
📰 zeitung medien nachrichten presse
🗞️ zusammengerollte zeitung
📑 pagemarker notizen
🔖 lesezeichen etikett lesen
🏷️ etikett label marke
🪙 münze bezahlen dollar euro geld goldesel metall reich schatz silber sparen
💰 geldsack moneten reich
💴 yen-banknote geldschein
💵 dollar-banknote geldschein währung
💶 euro-banknote euroschein geldschein
💷 pfund-banknote geldschein
💸 geldschein mit flügeln bank euro knete moneten
💳 kreditkarte bankkarte ec-karte geldkarte guthaben
🧾 beleg abrechnung aufstellung blatt buchhalter buchhaltung quittung rechnungswesen schriftstück
💹 steigende kurve mit yen-zeichen diagramm markt steigender trend mit yen-zeichen
✉️ briefumschlag e-mail
📧 brief e-mail-symbol post
📨 eingehender briefumschlag e-mail empfangen
📩 umschlag mit pfeil e-mail gesendet
📤 postausgang ablage e-mail
📥 posteingang ablage e-mail
📦 paket päckchen
📫 geschlossener briefkasten mit post e-mail
📪 geschlossener briefkasten ohne post keine e-mail keine post
📬 offener briefkasten mit post e-mail
📭 offener briefkasten ohne post keine e-mail keine post
📮 briefkasten post
🗳️ urne mit wahlzettel wahlen
✏️ bleistift
✒️ schwarzer federhalter füller stift
🖋️ füllhalter füller füllfedehalter füllfederhalter schreiben stift
🖊️ kugelschreiber stift
🖌️ pinsel kunst malen
🖍️ wachsmalstift buntstift filzstift
📝 papier und bleistift kurzmitteilung nachricht notiz schreibblock schreiben
💼 aktentasche
📁 ordner akten büro dokument geschlossen
📂 geöffneter ordner dokument offen
🗂️ karteireiter akten büroausstattung büromaterial karteibahnen karteikarten
📅 datum kalenderblatt
📆 abreisskalender abreißkalender datum termin
🗒️ notizblock papier
🗓️ spiralkalender
📇 rotationskartei visitenkarten
📈 aufwärtstrend diagramm kurve steigend
📉 abwärtstrend diagramm fallend kurve
📊 balkendiagramm
📋 klemmbrett clipboard clpboard zwischenablage
📌 reisszwecke reißzwecke anpinnen
📍 stecknadel anpinnen runde reisszwecke runde reißzwecke
📎 büroklammer
🖇️ verhakte büroklammern
📏 lineal
📐 dreieckiges lineal geodreieck
✂️ schere schneiden schnipp
🗃️ karteikasten büroausstattung büromaterial
🗄️ aktenschrank ablage archiv schublade
🗑️ papierkorb abfalleimer
🔒 geschlossenes schloss datenschutz sicherheit
🔓 offenes schloss nicht gesichert
🔏 schloss mit füller datenschutz privat sicherheit
🔐 schloss mit schlüssel datenschutz privat sicherheit
🔑 schlüssel passwort schliessen schließen
🗝️ alter schlüssel schloss
🔨 hammer werkzeug
🪓 axt beil hacken holz spalten werkzeug
⛏️ pickel werkzeug
⚒️ hammer und pickel arbeiter werkzeug
🛠️ hammer und schraubenschlüssel werkzeug
🗡️ dolch schwert waffe
⚔️ gekreuzte schwerter waffe
💣 bombe comic dynamit explodieren
🪃 bumerang aborigines australien boomerang schleuder waffe werfen
🏹 pfeil und bogen
🛡️ schutzschild
🪚 handsäge holz sägen tischler trimmen werkzeug
🔧 schraubenschlüssel werkzeug
🪛 schraubenzieher schraubendreher werkzeug
🔩 mutter und schraube
⚙️ zahnrad werkzeug
🗜️ schraubzwinge werkzeug
⚖️ waage gerechtigkeit gewicht werkzeug wiegen
🦯 blindenstock barrierefreiheit behinderung gehstock
🔗 linksymbol kettenglieder verknüpfen verknüpfungssymbol zwei ringe
⛓️ ketten eisen
🪝 angelhaken aufhaken aufhängen einhaken metallhaken
🧰 werkzeugkasten box handkasten mechaniker rote kiste werkzeugkiste werkzeugkoffer
🧲 anziehungskraft hufeisen magnetisch pole positiv negativ u-form
🪜 hochsteigen holzleiter klettern sprosse stufe
⚗️ destillierapparat werkzeug
🧪 reagenzglas chemie chemikalie chemiker experiment labor substanz versuche wissenschaft
🧫 petrischale bakterienkultur biologe biologie biologin labor pipette probe
🧬 dna biologe biologie biologin dns evolution genetik genmanipulation leben
🔬 mikroskop labor untersuchen wissenschaft
🔭 teleskop himmel
📡 satellitenschüssel antenne sat-schüssel satschüssel
💉 spritze arzt impfen impfung injektion kanüle nadel
🩸 blutstropfen blutspende flüssigkeit medizin menstruation
💊 kapsel arznei arzt medizin pille tabletten
🩹 heftpflaster verletzt wunde
🩼 krücke behinderung beinverletzung fussverletzung fußverletzung gehhilfe gehstütze schmerzen stock verletzt
🩺 stethoskop abhören arzt doktor herzschlag medizin untersuchung
🩻 röntgenbild durchleuchten knochen medizin radiologie rippen röntgenstrahlen skelett
🚪 tür eingang geschlossen
🛗 fahrstuhl aufzug haus lift symbol transport
🪞 holzspiegel reflexion spiegelbild wandspiegel
🪟 aussicht durchsichtig fensterrahmen frische luft glas haus lüften öffnung
🛏️ bett hotel schlafen übernachtung
🛋️ sofa und lampe couch
🪑 holzstuhl möbel sitzen
🚽 toilette klo wc
🪠 abfluss gummiglocke klempner klo pömpel pümpel sanitär saugglocken toilette verstopft wc werkzeug
🚿 dusche duschkopf
🛁 badewanne badezimmer dusche
🪤 mausefalle anlocken käse mäusefalle
🪒 rasierer klinge rasieren rasiermesser scharf
🧴 feuchtigkeitscreme feuchtigkeitsmilch haarwaschmittel körpercreme lotion nachtcreme shampoo sonnencreme
🧷 sicherheitsnadel punk windel
🧹 fegen hexenbesen kehren reinigen sauber machen säubern
🧺 bauernhof landwirtschaft picknick tragekorb wäschekorb
🧻 küchenrolle hygiene klopapier papierrolle papiertücher toilettenpapier wc-papier
🪣 behälter bottich kübel wassereimer
🧼 baden putzen reinigen riegel sauber machen säubern schaum schäumen seifenschale seifenstück
🫧 perlen reinigen schaum schweben seifenblasen unter wasser wasserblasen
🪥 zahnbürste badezimmer körperpflege mundhygiene putzen sauber zähne zahnhygiene
🧽 schwamm absorbieren aufsaugen löchrig porös putzen putzmittel reinigen sauber machen schaum schäumen
🧯 feuerlöscher löschen
🛒 einkaufswagen einkaufen
🚬 zigarette kippe rauchen rauchersymbol
⚰️ sarg beerdigung tod tot vampir
🪦 grabstein friedhof rip tot
⚱️ urne beerdigung tod tot
🧿 nazar-amulett blau böser blick glasperle glücksbringer kügelchen talisman
🪬 hamsa amulett auge in offener hand fatima glückssymbol jüdisch maria muslimisch schutz
🗿 statue gesicht maske osterinsel
🪧 protestschild ankündigung bekanntmachung demonstration hinweis mahnwache plakat
🪪 dokument führerschein karte personalausweis plakette reisepass`,
  symbole: `🏧 symbol geldautomat atm
🚮 symbol papierkorb abfall mülleimer sauberkeit wegschmeissen wegschmeißen wegwerfen
🚰 trinkwasser wasserhahn
♿ symbol rollstuhl barrierefrei behindertengerecht
🚹 herrentoilette wc
🚺 damentoilette wc
🚻 toiletten wc
🚼 symbol baby wickelraum
🚾 wc toilette
🛂 passkontrolle
🛃 zollkontrolle
🛄 gepäckausgabe
🛅 gepäckaufbewahrung schliessfach schließfach
⚠️ warnung achtung dreieck vorsicht warnschild
🚸 kinder überqueren die strasse kinder überqueren die straße kinder-queren-die-strasse-schild kinder-queren-die-straße-schild strassenschild straßenschild vorsicht
⛔ zutritt verboten einbahnstrasse kein zutritt keine durchfahrt zutritt-verboten-schild
🚫 verboten kein zutritt kein-zutritt-zeichen verbotszeichen
🚳 fahrräder verboten fahhrad fahrrad-verboten-schild radfahren verboten
🚭 rauchverbot rauchen verboten zigarette
🚯 abfall verboten müll-verboten-zeichen
🚱 kein trinkwasser verboten verschmutzt
🚷 fussgänger verboten fußgänger verboten fussgänger-verboten-schild fußgänger-verboten-schild
📵 mobiltelefone verboten handy
🔞 minderjährige verboten erwachsene mindestalter nicht jugendfrei zeichen mit durchgestrichener 18
☢️ radioaktiv
☣️ biogefährdung zeichen
⬆️ pfeil nach oben aufwärtspfeil norden
↗️ pfeil nach rechts oben nordosten
➡️ pfeil nach rechts osten rechtspfeil
↘️ pfeil nach rechts unten südosten
⬇️ pfeil nach unten abwärtspfeil süden
↙️ pfeil nach links unten
⬅️ pfeil nach links linkspfeil westen
↖️ pfeil nach links oben nordwesten
↕️ pfeil nach oben und unten entgegengesetzt
↔️ pfeil nach links und rechts entgegengesetzt
↩️ geschwungener pfeil nach links
↪️ geschwungener pfeil nach rechts umdrehen
⤴️ geschwungener pfeil nach oben
⤵️ geschwungener pfeil nach unten
🔃 kreisförmige pfeile im uhrzeigersinn
🔄 kreisförmige pfeile gegen den uhrzeigersinn
🔙 back-pfeil links zurück
🔚 end-pfeil ende-zeichen links
🔛 on!-pfeil anschalten ein-zeichen einschaltem rechts und links
🔜 soon-pfeil bald-zeichen rechts
🔝 top-pfeil pfeil nach oben top-zeichen
🛐 religiöse stätte kultstätte religion
⚛️ atomzeichen atheist
🕉️ om hinduismus religion
✡️ davidstern jüdisch religion
☸️ dharma-rad buddhismus
☯️ yin und yang daoismus religion
✝️ lateinisches kreuz christentum religion römisch
☦️ orthodoxes kreuz christentum religion
☪️ hilal und stern islam muslim religion
☮️ friedenszeichen friedensbewegung friedenssymbol
🕎 menora leuchter religion
🔯 hexagramm mit punkt wahrsager
🪯 deg tegh fateh glaube khalsa khanda-emblem religion schwert sikhismus
♈ widder (sternzeichen)
♉ stier (sternzeichen) horoskop
♊ zwillinge (sternzeichen) horoskop
♋ krebs (sternzeichen)
♌ löwe (sternzeichen) horoskop
♍ jungfrau (sternzeichen) horoskop
♎ waage (sternzeichen) horoskop
♏ skorpion (sternzeichen) horoskop
♐ schütze (sternzeichen)
♑ steinbock (sternzeichen)
♒ wassermann (sternzeichen)
♓ fische (sternzeichen) horoskop
⛎ schlangenträger schlagenträger sternbild
🔀 zufallsmodus gekreuzt richtung verschlungene pfeile nach rechts
🔁 wiederholen im uhrzeigersinn keycap pfeile tastenkappe
🔂 titel wiederholen dasselbe wiederholen im uhrzeigersinn noch einmal pfeile
▶️ wiedergabe abspielen dreieck pfeil rechts
⏩ doppelpfeile nach rechts überspringen vorwärts weiter
⏭️ nächster titel doppelpfeil dreieck vorwärts weiter
⏯️ wiedergabe oder pause dreieck pfeil rechts
◀️ pfeil zurück dreieck links
⏪ zurückspulen doppelpfeile nach links dreieck vorheriger titel
⏮️ vorheriger titel doppelpfeil dreieck zurück
🔼 aufwärts-schaltfläche nach oben pfeil
⏫ doppelpfeile nach oben aufwärts doppelt
🔽 abwärts-schaltfläche nach unten pfeil
⏬ doppelpfeile nach unten doppelt abwärts
⏸️ pause keycap streifen tastenkappe vertikal
⏹️ aufnahme stoppen keycap quadrat tastenkappe
⏺️ aufnehmen aufnahme keycap kreis tastenkappe
⏏️ auswerfen auswurftaste medien
🎦 kinosymbol filmkamera in blauem quadrat unterhaltung
🔅 taste dimmen gedimmt schwache helligkeit
🔆 heller-taste starke helligkeit
📶 balkenförmige signalstärkenanzeige empfang mobilfunksignal mobiltelefon
🛜 wlan computer drahtlos hotspot internet kabellos netzwerk router verbindung wi-fi
📳 vibrationsmodus handy kommunikation mobiltelefon symbol für vibrationsalarm vibrieren
📴 mobiltelefon aus ausschalten handy aus
♀️ frauensymbol weiblich zeichen
♂️ männersymbol mann zeichen
⚧️ transgender-symbol symbol für transgender
✖️ mal × abbrechen multiplikationszeichen multiplizieren x
➕ + addieren mathe pluszeichen
➖ - − mathe minuszeichen
➗ geteilt durch ÷ divisionszeichen geteiltzeichen mathe
🟰 gleichheitszeichen extrafett ist gleich mathematik vergleichszeichen
♾️ unendlichkeit ewig grenzenlos
‼️ doppeltes ausrufezeichen muss rot satzzeichen
⁉️ ausrufe- und fragezeichen ausrufezeichen rot satzzeichen
❓ rotes fragezeichen satzzeichen warum wieso
❔ weisses fragezeichen weißes fragezeichen satzzeichen warum
❕ weisses ausrufezeichen weißes ausrufezeichen muss satzzeichen
❗ rotes ausrufezeichen ! satzzeichen
〰️ wellenlinie gewellt
💱 geldwechsel währung
💲 dollarzeichen extrafett bezahlen dollar-zeichen geld knete moneten teuer usd währung
⚕️ äskulapstab apotheke arznei asklepiosstab medizin
♻️ recycling-symbol grüne punkt grüner punkt
⚜️ lilie fleur-de-lis
🔱 dreizack anker poseidon triton
📛 namensschild
🔰 japanisches anfänger-zeichen japanisches symbol
⭕ hohler roter kreis grosser kreis großer kreis
✅ weisses häkchen weißes häkchen abgehakt erledigt
☑️ abgehaktes kästchen ✓ abstimmungsfeld mit häkchen ankreuz kästchen mit häkchen wahlurne
✔️ kräftiges häkchen abhaken erledigt fertig
❌ kreuzzeichen abbrechen durchgestrichen mal multiplikation multiplizieren rotes kreuz x
❎ angekreuztes kästchen angekreuztes feld kreuzsymbol im quadrat x
➰ schleife
➿ doppelschleife blau rechteck
〽️ teilalternationszeichen japanisch zeichensetzung
✳️ achtzackiger stern * grün quadrat
✴️ achtstrahliger stern *
❇️ funkeln * grün quadrat
©️ copyright
®️ registered-trademark markenzeichen
™️ markenzeichen tm trademark
#️⃣ #
*️⃣ *
0️⃣ taste 0 null
1️⃣ taste 1 eins
2️⃣ taste 2 zwei
3️⃣ taste 3 drei
4️⃣ taste 4 vier
5️⃣ taste 5 fünf
6️⃣ taste 6 sechs
7️⃣ taste 7 sieben
8️⃣ taste 8 acht
9️⃣ taste 9 neun
🔟 10
🔠 eingabesymbol lateinische grossbuchstaben eingabesymbol lateinische großbuchstaben abcd grossschreiben großschreiben
🔡 eingabesymbol lateinische kleinbuchstaben
🔢 eingabesymbol zahlen 1234 ziffern
🔣 eingabesymbol sonderzeichen & % ♪ 〒 keycap tastenkappe
🔤 eingabesymbol lateinische buchstaben abc alphabet
🅰️ grossbuchstabe a in rotem quadrat großbuchstabe a in rotem quadrat blutgruppe negativ positiv
🆎 grossbuchstaben ab in rotem quadrat großbuchstaben ab in rotem quadrat blutgruppe negativ positiv
🅱️ grossbuchstabe b in rotem quadrat großbuchstabe b in rotem quadrat blutgruppe negativ positiv
🆑 grossbuchstaben cl in rotem quadrat großbuchstaben cl in rotem quadrat
🆒 wort cool in blauem quadrat
🆓 wort free in blauem quadrat
ℹ️ buchstabe i in blauem quadrat information
🆔 grossbuchstaben id in lila quadrat großbuchstaben id in lila quadrat
Ⓜ️ buchstabe m in kreis eingekreist grossbuchstabe großbuchstabe
🆕 wort new in blauem quadrat neu
🆖 grossbuchstaben ng in blauem quadrat großbuchstaben ng in blauem quadrat
🅾️ grossbuchstabe o in rotem quadrat großbuchstabe o in rotem quadrat 0 blutgruppe negativ positiv
🆗 grossbuchstaben ok in blauem quadrat großbuchstaben ok in blauem quadrat keycap okay tastenkappe
🅿️ grossbuchstabe p in blauem quadrat großbuchstabe p in blauem quadrat parken parkplatz taste
🆘 sos-zeichen hilfe
🆙 schriftzug up! im blauen quadrat keycap tastenkappe
🆚 schriftzug vs in orangem quadrat gegen taste versus
🈁 schriftzeichen koko japanisches schriftzeichen
🈂️ schriftzeichen sa japanisches schriftzeichen
🈷️ schriftzeichen für monatsbetrag japanisch monatlich mond taste
🈶 schriftzeichen für nicht gratis berechnen existieren japanisch taste
🈯 schriftzeichen für reserviert japanisches schriftzeichen schriftzeichen für finger
🉐 schriftzeichen für schnäppchen japanisches schriftzeichen schriftzeichen für vorteil
🈹 schriftzeichen für rabatt japanisches schriftzeichen schriftzeichen für teilen
🈚 schriftzeichen für gratis japanisches schriftzeichen schriftzeichen für verhandlung
🈲 schriftzeichen für verbieten japanisches schriftzeichen kanji
🉑 schriftzeichen für akzeptieren japanisch
🈸 schriftzeichen für anwenden chinesisches schriftzeichen japanisches schriftzeichen
🈴 schriftzeichen für note zum bestehen bestanden chinesisches schriftzeichen japanisches schriftzeichen schriftzeichen für zusammen
🈳 schriftzeichen für zimmer frei chinesisches schriftzeichen japanisches schriftzeichen schriftzeichen für leer
㊗️ schriftzeichen für gratulation chinesisches schriftzeichen japanisches schriftzeichen
㊙️ schriftzeichen für geheimnis chinesisches schriftzeichen japanisches schriftzeichen
🈺 schriftzeichen für geöffnet chinesisches schriftzeichen japanisches schriftzeichen schriftzeichen für betrieb
🈵 schriftzeichen für kein zimmer frei belegt besetzt chinesisches schriftzeichen japanisches schriftzeichen kanji schriftzeichen für fülle
🔴 roter punkt ball
🟠 oranger punkt form orange scheibe oranger kreis
🟡 gelber punkt form gelbe scheibe gelber kreis
🟢 grüner punkt form grüne scheibe grüner kreis
🔵 blauer punkt ball grosser blauer kreis großer blauer kreis
🟣 lila punkt form kreis scheibe violett
🟤 brauner punkt braune scheibe brauner kreis form
⚫ schwarzer punkt ball grosser schwarzer kreis großer schwarzer kreis rund
⚪ weisser punkt weißer punkt ball grosser weisser kreis großer weißer kreis
🟥 rotes quadrat form rotes viereck
🟧 oranges quadrat form oranges viereck
🟨 gelbes quadrat form gelbes viereck
🟩 grünes quadrat form grünes viereck
🟦 blaues quadrat blaues viereck form
🟪 lila quadrat form viereck violett
🟫 braunes quadrat braunes viereck form
⬛ grosses schwarzes quadrat großes schwarzes quadrat
⬜ grosses weisses quadrat großes weißes quadrat
◼️ mittelgrosses schwarzes quadrat mittelgroßes schwarzes quadrat
◻️ mittelgrosses weisses quadrat mittelgroßes weißes quadrat
◾ mittelkleines schwarzes quadrat
◽ mittelkleines weisses quadrat mittelkleines weißes quadrat geometrisch
▪️ kleines schwarzes quadrat punkt
▫️ kleines weisses quadrat kleines weißes quadrat
🔶 grosse orangefarbene raute große orangefarbene raute
🔷 grosse blaue raute große blaue raute
🔸 kleine orangefarbene raute
🔹 kleine blaue raute
🔺 rotes dreieck mit der spitze nach oben aufwärts rotes dreieck mit spitze oben
🔻 rotes dreieck mit der spitze nach unten abwärts
💠 rautenform mit punkt diamant
🔘 optionsfeld schaltfläche
🔳 weisse quadratische schaltfläche weiße quadratische schaltfläche
🔲 schwarze quadratische schaltfläche`,
  flaggen: `🏁 zielflagge formel 1 karierte flagge nascar rennen sport
🚩 wimpel dreiecksflagge rot standortflagge
🎌 überkreuzte flaggen japanische flaggen
🏴 schwarze flagge wehende schwarze fahne
🏳️ weisse flagge weiße flagge wehende weisse fahne wehende weiße fahne
🏳️‍🌈 regenbogenflagge bisexuell bunt fahne lesbisch lgbtq pride queer schwul trans
🏳️‍⚧️ transgender-flagge
🏴‍☠️ piratenflagge jolly roger piratenfahne schatz
🇦🇨 flagge fahne ascension
🇦🇩 flagge fahne andorra
🇦🇪 flagge fahne vereinigte arabische emirate
🇦🇫 flagge fahne afghanistan
🇦🇬 flagge fahne antigua und barbuda
🇦🇮 flagge fahne anguilla
🇦🇱 flagge fahne albanien
🇦🇲 flagge fahne armenien
🇦🇴 flagge fahne angola
🇦🇶 flagge fahne antarktis
🇦🇷 flagge fahne argentinien
🇦🇸 flagge fahne amerikanisch-samoa
🇦🇹 flagge fahne österreich
🇦🇺 flagge fahne australien
🇦🇼 flagge fahne aruba
🇦🇽 flagge fahne ålandinseln
🇦🇿 flagge fahne aserbaidschan
🇧🇦 flagge fahne bosnien und herzegowina
🇧🇧 flagge fahne barbados
🇧🇩 flagge fahne bangladesch
🇧🇪 flagge fahne belgien
🇧🇫 flagge fahne burkina faso
🇧🇬 flagge fahne bulgarien
🇧🇭 flagge fahne bahrain
🇧🇮 flagge fahne burundi
🇧🇯 flagge fahne benin
🇧🇱 flagge fahne st. barthélemy
🇧🇲 flagge fahne bermuda
🇧🇳 flagge fahne brunei
🇧🇴 flagge fahne bolivien
🇧🇶 flagge fahne karibische niederlande
🇧🇷 flagge fahne brasilien
🇧🇸 flagge fahne bahamas
🇧🇹 flagge fahne bhutan
🇧🇻 flagge fahne bouvetinsel
🇧🇼 flagge fahne botswana
🇧🇾 flagge fahne belarus
🇧🇿 flagge fahne belize
🇨🇦 flagge fahne kanada
🇨🇨 flagge fahne kokosinseln
🇨🇩 flagge fahne kongo-kinshasa
🇨🇫 flagge fahne zentralafrikanische republik
🇨🇬 flagge fahne kongo-brazzaville
🇨🇭 flagge fahne schweiz
🇨🇮 flagge fahne côte d’ivoire
🇨🇰 flagge fahne cookinseln
🇨🇱 flagge fahne chile
🇨🇲 flagge fahne kamerun
🇨🇳 flagge fahne china
🇨🇴 flagge fahne kolumbien
🇨🇵 flagge fahne clipperton-insel
🇨🇷 flagge fahne costa rica
🇨🇺 flagge fahne kuba
🇨🇻 flagge fahne kapverden
🇨🇼 flagge fahne curaçao
🇨🇽 flagge fahne weihnachtsinsel
🇨🇾 flagge fahne zypern
🇨🇿 flagge fahne tschechien
🇩🇪 flagge fahne deutschland
🇩🇬 flagge fahne diego garcia
🇩🇯 flagge fahne dschibuti
🇩🇰 flagge fahne dänemark
🇩🇲 flagge fahne dominica
🇩🇴 flagge fahne dominikanische republik
🇩🇿 flagge fahne algerien
🇪🇦 flagge fahne ceuta und melilla
🇪🇨 flagge fahne ecuador
🇪🇪 flagge fahne estland
🇪🇬 flagge fahne ägypten
🇪🇭 flagge fahne westsahara
🇪🇷 flagge fahne eritrea
🇪🇸 flagge fahne spanien
🇪🇹 flagge fahne äthiopien
🇪🇺 flagge fahne europäische union
🇫🇮 flagge fahne finnland
🇫🇯 flagge fahne fidschi
🇫🇰 flagge fahne falklandinseln
🇫🇲 flagge fahne mikronesien
🇫🇴 flagge fahne färöer
🇫🇷 flagge fahne frankreich
🇬🇦 flagge fahne gabun
🇬🇧 flagge fahne vereinigtes königreich
🇬🇩 flagge fahne grenada
🇬🇪 flagge fahne georgien
🇬🇫 flagge fahne französisch-guayana
🇬🇬 flagge fahne guernsey
🇬🇭 flagge fahne ghana
🇬🇮 flagge fahne gibraltar
🇬🇱 flagge fahne grönland
🇬🇲 flagge fahne gambia
🇬🇳 flagge fahne guinea
🇬🇵 flagge fahne guadeloupe
🇬🇶 flagge fahne äquatorialguinea
🇬🇷 flagge fahne griechenland
🇬🇸 flagge fahne südgeorgien und die südlichen sandwichinseln
🇬🇹 flagge fahne guatemala
🇬🇺 flagge fahne guam
🇬🇼 flagge fahne guinea-bissau
🇬🇾 flagge fahne guyana
🇭🇰 flagge fahne sonderverwaltungsregion hongkong
🇭🇲 flagge fahne heard und mcdonaldinseln
🇭🇳 flagge fahne honduras
🇭🇷 flagge fahne kroatien
🇭🇹 flagge fahne haiti
🇭🇺 flagge fahne ungarn
🇮🇨 flagge fahne kanarische inseln
🇮🇩 flagge fahne indonesien
🇮🇪 flagge fahne irland
🇮🇱 flagge fahne israel
🇮🇲 flagge fahne isle of man
🇮🇳 flagge fahne indien
🇮🇴 flagge fahne britisches territorium im indischen ozean
🇮🇶 flagge fahne irak
🇮🇷 flagge fahne iran
🇮🇸 flagge fahne island
🇮🇹 flagge fahne italien
🇯🇪 flagge fahne jersey
🇯🇲 flagge fahne jamaika
🇯🇴 flagge fahne jordanien
🇯🇵 flagge fahne japan
🇰🇪 flagge fahne kenia
🇰🇬 flagge fahne kirgisistan
🇰🇭 flagge fahne kambodscha
🇰🇮 flagge fahne kiribati
🇰🇲 flagge fahne komoren
🇰🇳 flagge fahne st. kitts und nevis
🇰🇵 flagge fahne nordkorea
🇰🇷 flagge fahne südkorea
🇰🇼 flagge fahne kuwait
🇰🇾 flagge fahne kaimaninseln
🇰🇿 flagge fahne kasachstan
🇱🇦 flagge fahne laos
🇱🇧 flagge fahne libanon
🇱🇨 flagge fahne st. lucia
🇱🇮 flagge fahne liechtenstein
🇱🇰 flagge fahne sri lanka
🇱🇷 flagge fahne liberia
🇱🇸 flagge fahne lesotho
🇱🇹 flagge fahne litauen
🇱🇺 flagge fahne luxemburg
🇱🇻 flagge fahne lettland
🇱🇾 flagge fahne libyen
🇲🇦 flagge fahne marokko
🇲🇨 flagge fahne monaco
🇲🇩 flagge fahne republik moldau
🇲🇪 flagge fahne montenegro
🇲🇫 flagge fahne st. martin
🇲🇬 flagge fahne madagaskar
🇲🇭 flagge fahne marshallinseln
🇲🇰 flagge fahne nordmazedonien
🇲🇱 flagge fahne mali
🇲🇲 flagge fahne myanmar
🇲🇳 flagge fahne mongolei
🇲🇴 flagge fahne sonderverwaltungsregion macau
🇲🇵 flagge fahne nördliche marianen
🇲🇶 flagge fahne martinique
🇲🇷 flagge fahne mauretanien
🇲🇸 flagge fahne montserrat
🇲🇹 flagge fahne malta
🇲🇺 flagge fahne mauritius
🇲🇻 flagge fahne malediven
🇲🇼 flagge fahne malawi
🇲🇽 flagge fahne mexiko
🇲🇾 flagge fahne malaysia
🇲🇿 flagge fahne mosambik
🇳🇦 flagge fahne namibia
🇳🇨 flagge fahne neukaledonien
🇳🇪 flagge fahne niger
🇳🇫 flagge fahne norfolkinsel
🇳🇬 flagge fahne nigeria
🇳🇮 flagge fahne nicaragua
🇳🇱 flagge fahne niederlande
🇳🇴 flagge fahne norwegen
🇳🇵 flagge fahne nepal
🇳🇷 flagge fahne nauru
🇳🇺 flagge fahne niue
🇳🇿 flagge fahne neuseeland
🇴🇲 flagge fahne oman
🇵🇦 flagge fahne panama
🇵🇪 flagge fahne peru
🇵🇫 flagge fahne französisch-polynesien
🇵🇬 flagge fahne papua-neuguinea
🇵🇭 flagge fahne philippinen
🇵🇰 flagge fahne pakistan
🇵🇱 flagge fahne polen
🇵🇲 flagge fahne st. pierre und miquelon
🇵🇳 flagge fahne pitcairninseln
🇵🇷 flagge fahne puerto rico
🇵🇸 flagge fahne palästinensische autonomiegebiete
🇵🇹 flagge fahne portugal
🇵🇼 flagge fahne palau
🇵🇾 flagge fahne paraguay
🇶🇦 flagge fahne katar
🇷🇪 flagge fahne réunion
🇷🇴 flagge fahne rumänien
🇷🇸 flagge fahne serbien
🇷🇺 flagge fahne russland
🇷🇼 flagge fahne ruanda
🇸🇦 flagge fahne saudi-arabien
🇸🇧 flagge fahne salomon-inseln
🇸🇨 flagge fahne seychellen
🇸🇩 flagge fahne sudan
🇸🇪 flagge fahne schweden
🇸🇬 flagge fahne singapur
🇸🇭 flagge fahne st. helena
🇸🇮 flagge fahne slowenien
🇸🇯 flagge fahne spitzbergen und jan mayen
🇸🇰 flagge fahne slowakei
🇸🇱 flagge fahne sierra leone
🇸🇲 flagge fahne san marino
🇸🇳 flagge fahne senegal
🇸🇴 flagge fahne somalia
🇸🇷 flagge fahne suriname
🇸🇸 flagge fahne südsudan
🇸🇹 flagge fahne são tomé und príncipe
🇸🇻 flagge fahne el salvador
🇸🇽 flagge fahne sint maarten
🇸🇾 flagge fahne syrien
🇸🇿 flagge fahne eswatini
🇹🇦 flagge fahne tristan da cunha
🇹🇨 flagge fahne turks- und caicosinseln
🇹🇩 flagge fahne tschad
🇹🇫 flagge fahne französische süd- und antarktisgebiete
🇹🇬 flagge fahne togo
🇹🇭 flagge fahne thailand
🇹🇯 flagge fahne tadschikistan
🇹🇰 flagge fahne tokelau
🇹🇱 flagge fahne osttimor
🇹🇲 flagge fahne turkmenistan
🇹🇳 flagge fahne tunesien
🇹🇴 flagge fahne tonga
🇹🇷 flagge fahne türkei
🇹🇹 flagge fahne trinidad und tobago
🇹🇻 flagge fahne tuvalu
🇹🇼 flagge fahne taiwan
🇹🇿 flagge fahne tansania
🇺🇦 flagge fahne ukraine
🇺🇬 flagge fahne uganda
🇺🇲 flagge fahne amerikanische überseeinseln
🇺🇳 flagge fahne vereinte nationen
🇺🇸 flagge fahne vereinigte staaten
🇺🇾 flagge fahne uruguay
🇺🇿 flagge fahne usbekistan
🇻🇦 flagge fahne vatikanstadt
🇻🇨 flagge fahne st. vincent und die grenadinen
🇻🇪 flagge fahne venezuela
🇻🇬 flagge fahne britische jungferninseln
🇻🇮 flagge fahne amerikanische jungferninseln
🇻🇳 flagge fahne vietnam
🇻🇺 flagge fahne vanuatu
🇼🇫 flagge fahne wallis und futuna
🇼🇸 flagge fahne samoa
🇽🇰 flagge fahne kosovo
🇾🇪 flagge fahne jemen
🇾🇹 flagge fahne mayotte
🇿🇦 flagge fahne südafrika
🇿🇲 flagge fahne sambia
🇿🇼 flagge fahne zimbabwe
🏴󠁧󠁢󠁥󠁮󠁧󠁿 england
🏴󠁧󠁢󠁳󠁣󠁴󠁿 scotland
🏴󠁧󠁢󠁷󠁬󠁳󠁿 wales`,
}
