// Written by scripts/emojis.ts; words from Unicode CLDR, © Unicode, Inc., Unicode License v3.
export const emojis = {
  smileys: `😀 grijnzend gezicht blij fijn glimlachen grijns leuk tanden vrolijk
😃 grijnzend gezicht met grote ogen blij gaaf glimlachen grijns groot joepie mond open tanden
😄 grijnzend gezicht met lachende ogen blij glimlachen grijns lol mond oog open
😁 stralend gezicht met lachende ogen blij fijn glimlachen grijns grijnzend oog tanden
😆 grijnzend gezicht met dichtgeknepen ogen blij gesloten glimlachen hahaha lol mond open rofl scheelzien
😅 grijnzend gezicht met zweetdruppels gestrest glimlachen koud mond neerslachtig nerveus open opgewonden stress
🤣 gezicht dat op de grond rolt van het lachen blij grappig haha hehe hilarisch huilen lol roflmao rollen traan vloer vreugde
😂 gezicht met tranen van vreugde blij gevoelens grappig haha hehe hilarisch huilen lachen lol roflmao traan
🙂 enigszins lachend gezicht blij glimlachen
🙃 omgekeerd gezicht glimlach hehe
🫠 smeltend gezicht beschaamd haha heet lol oplossen sarcasme sarcastisch verdwijnen vloeibaar warm
😉 knipogend gezicht flirten hartenbreker knipoogt plagerij sexy zwoel
😊 lachend gezicht met lachende ogen blozen gelukkig glimlachen oog tevreden
😇 lachend gezicht met halo blij elfje engelachtig engelen fantasie geest gezegend glimlachen onschuldig sprookje stralenkrans verhaal vredig
🥰 lachend gezicht met hartjes 3 crush dol glimlachen hou van jou liefde romantiek
😍 lachend gezicht met hartvormige ogen gevoelens hartjesogen kussen liefde oog romantiek schatje
🤩 sterren in de ogen gezicht grijnzend lach opgewonden sterren als ogen wauw
😘 gezicht dat kus toeblaast flirten hartje kusje blazen kussen romantiek smiley xoxo zoen
😗 kussend gezicht afspraakje date hou van jou hvj smiley xoxo zoen
☺️ lachend gezicht blij omtrek ontspannen
😚 kussend gezicht met gesloten ogen blosjes blozen kussend gezicht met ogen dicht oog rode wangen smiley zoen
😙 kussend gezicht met lachende ogen 143 afspraakje daten flirten gesloten ik hou van je liefde nacht oog
🥲 lachend gezicht met traan aangedaan blij dankbaar enigszins lachend gelukkig opgelucht smiley trots
😋 lachend gezicht dat lippen likt genieten glimlach jammie lekker mmm smiley smullen
😛 gezicht met uitgestoken tong en open ogen grapje grappig ontdeugend smiley tong uitsteken uitgesteken tong
😜 knipoog met uitgestoken tong gezicht met uitgestoken tong en knipoog grapjas plagen smiley
🤪 gek gezicht gekke blik gestoord groot klein oog smiley
😝 gezicht met uitgestoken tong en dichtgeknepen ogen bah dichte ogen oog smaak smerig smiley vies vreselijk
🤑 gezicht met geld in de mond betaald geldmond
🤗 blij gezicht met uitgestoken handen knuffelen
🤭 gezicht met hand over de mond geheim geschrokken gezicht met hand over mond giechelen oeps smiley verrast
🫢 gezicht met open ogen en hand voor mond bang geschokt gezicht met open ogen en hand over de mond ongeloof ontzag schaamte smiley verbazing verrassing
🫣 gezicht met glurend oog geboeid smiley spieken staren stiekem kijken
🤫 gezicht dat tot stilte maant manen sst
🤔 nadenkend gezicht afvragen hmm kin overwegen
🫡 saluerend gezicht bevel ja oké saluut smiley troepen zonnig
🤐 gezicht met een rits als mond dicht geheim houden stil zwijg
🤨 gezicht met opgeheven wenkbrauw afkeurend frons gezicht met opgetrokken wenkbrauw hmm ongeloof sceptisch skeptisch smiley verrassing wantrouwend wat
😐 neutraal gezicht geen commentaar jaloers niet leuk ongemakkelijk pokerface pokergezicht uitdrukkingsloos uitgestreken
😑 uitdrukkingsloos gezicht dichtgeknepen geen commentaar geen uitdrukking jaloers lame omg ontevreden smiley tegenzin ugh vooruit wtf
😶 gezicht zonder mond geen mond geheim niets zeggen persoon rustig smiley sprakeloos stil zwijgen
🫥 gezicht in stippellijn depressief gedeprimeerd introvert onzichtbaar smiley verbergen verdwijnen
😶‍🌫️ gezicht in de wolken afwezig gezicht in de mist hoofd in de wolken
😏 gniffelend gezicht arrogant flirten gezicht met grote grijns gladjes grijnzen schuin smiley swag vol van zichzelf wenkbrauwen
😒 chagrijnig gezicht boos ehm jaloers niet blij niet leuk ongelukkig smiley ugh uhh verveeld whatever
🙄 gezicht met rollende ogen rollen met de ogen schaduw ugh wat dan ook
😬 gezicht met grimas grimasgezicht grinniken niks oeps ongemakkelijk smiley tanden op elkaar
😮‍💨 gezicht dat uitademt blazen fluisteren fluiten kreunen naar adem snakken opgelucht roken rook smiley uitademen uitgeput
🤥 liegend gezicht leugenaar pinokkio
🫨 schuddend gezicht aardbeving gek omg paniek schok trillen verbijstering verrassing wauw wow
😌 opgelucht gezicht kalmte opluchting vrede zen
😔 peinzend gezicht afgewezen balen moedeloos smiley teleurgesteld terneergeslagen triest verdrietig verloren
😪 slaperig gezicht huilen slaap smiley traan
🤤 kwijlend gezicht
😴 slapend gezicht bedtijd dutje gapen slaap lekker smiley vermoeid welterusten zzz
😷 gezicht met doktersmasker besmet gezicht met masker koud medicijn medisch masker smiley virus ziek
🤒 gezicht met thermometer niet lekker ziek
🤕 gezicht met een verband om het hoofd gewond gezicht met hoofdverband pijn verwonding
🤢 misselijk gezicht gadver overgeven vies ziek
🤮 brakend gezicht braaksel misselijk overgeven spuwen walgelijk ziek
🤧 niezend gezicht gezondheid griep koorts ziek
🥵 heet gezicht beroerte hijgen hitte koortsig rood gezicht sterven tong zweten
🥶 koud gezicht bevriezen bevriezing blauw ijspegels onder nul tanden
🥴 wazig gezicht aangeschoten beneveld beschonken dronken duizelig mond ogen scheel
😵 duizelig gezicht dood gezicht met mond open en kruisjes als ogen smiley ziek
😵‍💫 gezicht met spiraalvormige ogen dronken duizelig gehypnotiseerd probleem smiley stoned verward wow
🤯 ontploffend hoofd exploderen geschokt ondersteboven onmogelijk smiley verbaasd verbijsterd verrast wow
🤠 gezicht met cowboyhoed cowgirl
🥳 feestend gezicht fuif gelukkig hoed hoera opgewonden roltong verjaardag vieren viering
🥸 vermomd gezicht bril incognito neus smiley snor vermomming wenkbrauwen
😎 lachend gezicht met zonnebril chillen cool gaaf geweldig glimlach ontspannen stijl stoer strand
🤓 nerdgezicht geek gezicht met bril en tanden nerderig smiley
🧐 gezicht met monocle chic klasse rijk saai
😕 verward gezicht hmm ik weet het niet in de war ontevreden peinzend smiley teleurgesteld uhm
🫤 gezicht met schuine mond gefrustreerd het zal wel meh onzeker sceptisch smiley teleurgesteld
😟 bezorgd gezicht bedroefd gestresst nerveus smiley triest zenuwen zorgen
🙁 licht fronsend gezicht verdrietig
☹️ fronsend gezicht verdrietig
😮 gezicht met open mond geschokt geschrokken oeps omg ongelofelijk ongelooflijk sympathie vergeten wauw
😯 verstomd gezicht geschokt omg smiley verbaasd verrast wauw wow
😲 verbaasd gezicht geschokt kosten nee omg totaal
😳 blozend gezicht beschaamd gek heet hitte jeetje onder de indruk ongeloof ongemakkelijk sjonge verbaasd verbijsterd wat wauw
🥺 smekend gezicht alsjeblieft genade grote ogen smekende blik smiley verdrietig waarom niet zielig gezicht
🥹 gezicht dat tranen tegenhoudt alsjeblieft aww beschaamd bewondering dankbaarheid gevoelens houden huilen trots verdrietig vreugde weerstaan
😦 fronsend gezicht met open mond bang betrapt eng hoede verrassing wat wauw
😧 gekweld gezicht bang lijdend ontevreden smiley stress verrast
😨 bang gezicht angstig bezorgd schuld
😰 angstig gezicht met zweetdruppel blauw gezicht met angstzweet gehaast gezicht met open mond en zweetdruppel koud nerveus
😥 teleurgesteld maar opgelucht gezicht bijna ingewikkeld oef smiley zweetdruppel zweten
😢 huilend gezicht bedroefd gevoelens smiley traan triest
😭 hard huilend gezicht bedroefd ontroostbaar smiley snikken traan tranen met tuiten
😱 angstig schreeuwend gezicht doodsbang geschrokken gezicht dat schreeuwt van angst munch schreeuwend van angst smiley
😖 onthutst gezicht bah boos gefrustreerd geïrriteerd smiley verdrietig verwarring
😣 volhardend gezicht concentratie concentreren focus hoofdpijn volharding
😞 teleurgesteld gezicht afgewezen afwijzing bedroefd niet blij schuldig smiley teleurstelling terneergeslagen triest verloren
😓 neerslachtig gezicht met zweetdruppel bang dichtgeknepen ogen gezicht met angstzweet koud nerveus smiley
😩 moe gezicht aanstellen honger nee ontevreden smiley tegenzin vermoeid zeuren
😫 vermoeid gezicht bah jakkes niesen niezen smiley vies
🥱 gapend gezicht bed dutje gaap geeuwen rusten saai slaap lekker slaperig vermoeid verveeld
😤 gezicht blazend van woede boos gewonnen gezicht met stoom uit neus kokend van woede ontevreden triomf witheet woedend ziedend
😡 pruilend gezicht boos kwaad rood smiley woedend
😠 boos gezicht fronsen gefrustreerd kwaad smiley woedend
🤬 gezicht met symbolen op mond boos censuur gezicht met tekens over mond kwaad schelden smiley vloeken
😈 lachend gezicht met hoorns duivels fantasie glimlach lachend paars gezicht met hoorns ondeugend smiley sprookje
👿 boos gezicht met hoorns boos duiveltje demon fantasie kleine duivel paars duivelsgezicht smiley sprookje
💀 schedel doodshoofd gezicht monster skelet sprookje
☠️ doodshoofd met gekruiste beenderen gekruiste botten gezicht monster schedel
💩 drol grappig monster poep met gezichtje smiley stinkt
🤡 clownsgezicht
👹 boeman duivel eng fantasie gezicht masker monster oger sprookje verhaal wezen
👺 kobold fabel fantasie gezicht japans masker monster mythologie smiley sprookje tengu wezen
👻 boe fantasie geest gezicht halloween monster spook met tong uit mond sprookje uitgestoken tong wezen
👽 buitenaards wezen alien fantasie gezicht monster ruimte sprookje ufo
👾 buitenaards monster alien gezicht pixels ruimte space invader spel ufo videogame wezen
🤖 robot gezicht monster
😺 grijnzende kat dier gezicht lachen mond open
😸 grijnzende kat met lachende ogen dier grijns grijnzend kattengezicht met lachende ogen oog vrolijk
😹 kat met tranen van vreugde dier gezicht lachen lol traan
😻 lachende kat met hartvormige ogen dier gezicht hartjesogen liefde oog
😼 gniffelende kat grimas ironische lach kattenkwaad ondeugend kattengezicht smiley spottend
😽 kussende kat dier kussend kattengezicht met gesloten ogen oog smiley
🙀 vermoeide kat dier geschokt geschrokken kat gezicht oh nee smiley verbazing verrast
😿 huilende kat dier gezicht traan verdrietig
😾 pruilende kat boos kattengezicht dier mokken smiley
🙈 geen kwaad zien aap beschaamd dier gebaar gezicht niet kijken schaamte uit den boze verboden verlegen wil niet zien
🙉 geen kwaad horen aap dier gebaar geheim gezicht luisteren uit den boze verboden wil niet horen
🙊 geen kwaad spreken aap gebaar geheim gezicht niet oeps stiekem uit den boze verboden
💌 liefdesbrief brief met hart post romantiek valentijn
💘 hart met pijl afspraakje cupido date hou van jou hvj liefde pijl door hart romantiek valentijn
💝 hart met strik emotie hou van jou hvj liefde valentijn xoxo
💖 fonkelend hart glinsterend hou van jou hvj spannend sprankelend xoxo
💗 groeiend hart emotie hartslag hou van jou hvj kloppend hart nerveus spannend xoxo
💓 kloppend hart cardio hartslag hou van jou hvj slaan
💞 ronddraaiende harten emotie jubileum
💕 twee harten hou van jou hvj jubileum liefde xoxo
💟 decoratief hart emotie hartdecoratie paars hart wit hart
❣️ hart als uitroepteken hart met druppel eronder interpunctie leesteken punctuatie uitroepteken met hart
💔 gebroken hart alleen breken droevig eenzaam emotie liefdesverdriet verdrietig
❤️‍🔥 hart in vuur en vlam branden heilig hart liefde lust
❤️‍🩹 helend hart gezonder herstellend verbeterend
❤️ rood hart emotie liefde
🩷 roze hart leuk liefde schattig
🧡 oranje hart
💛 geel hart emotie hou van jou hvj liefde
💚 groen hart hou van jou hvj romantisch xoxo
💙 blauw hart emotie hou van jou hvj liefde romantiek
🩵 lichtblauw hart blauwgroen groenblauw
💜 paars hart emotie hou van jou hvj
🤎 bruin hart liefde symbool
🖤 zwart hart kwaad slecht verdorven
🩶 grijs hart leigrijs zilver
🤍 wit hart liefde symbool
💋 lipafdruk daten emotie kusafdruk liefde lippen romantiek sexy zoen
💯 maximumscore 100 punten beste cijfer fantastisch foutloos getal geweldig top zeker
💢 woedesymbool boos cartoonesk kwaad ontdaan strip teken
💥 botsing boem bom botsen ontploffen strip
💫 duizelig cartoonesk strip vallende ster
💦 zweetdruppels spetteren sporten strip water work-out
💨 wegrennen cartoonesk moet gaan rook scheet strip vertrokken wind
🕳️ gat hole
💬 spraakballon aan het typen cartoonesk dialoog strip tekstballon met puntjes
👁️‍🗨️ spraakballon met oog bubbel getuige
🗨️ spraakballon naar links dialoog zwarte spraakballon
🗯️ boze spraakballon naar rechts kwaad tekstballon boos woedeballon naar rechts
💭 gedachteballon besef cartoonesk dagdromen denkballon denkwolkje gedachtenballon strip uitvinden uitvinding
💤 slaapsymbool cartoonesk goedenacht rust saai slaapwel slapen slaperig strip vermoeid zzz
👋+ zwaaiende hand ben je er doei groeten hallo is daar iemand moet gaan spreek je later tot later tot ziens ttyl
🤚+ achterkant van opgeheven hand achterzijde opgestoken hand hand omhoog handrug rug van hand vijf vingers
🖐️+ opgeheven hand met uitgestoken vingers stop
✋+ opgeheven hand 5 hoog stop vijf
🖖+ vulcaanse groet hand leef lang en voorspoedig spock star trek vinger vulcangroet
🫱+ hand naar rechts handdruk reiken schudden vasthouden
🫲+ hand naar links eens handdruk uitgestoken hand
🫳+ handpalm omlaag laten vallen oprapen wegjagen wegsturen
🫴+ handpalm omhoog aanbieden kom vangen wenken
🫷+ hand die naar links duwt duwen high five stoppen wachten weigeren
🫸+ hand die naar rechts duwt duwen high five stoppen wachten weigeren
👌+ ok-handgebaar fantastisch geweldig goed oké prima top vingers
🤌+ samengeknepen vingers handgebaar italiaans maffia ondervraging sarcastisch
🤏+ hand met samengeknepen vingers beetje gebaar voor kleine hoeveelheid weinig
✌️+ winnende hand peace twee vingers vredesteken
🤞+ gekruiste vingers geluk hand kruisen
🫰+ hand met wijsvinger en duim gekruist duur geld hart liefde vingerknip vingers
🤟+ ik-hou-van-je-gebaar gebarentaal hand hvj ik hou van jou-gebaar ily
🤘+ duivelshorens hand hoorns rock on teken vinger
🤙+ bel me-gebaar bel mij-gebaar handgebaar voor bellen
👈+ achterkant van hand met naar links wijzende wijsvinger
👉+ achterkant van hand met naar rechts wijzende wijsvinger
👆+ achterkant van hand met omhoog wijzende wijsvinger
🖕+ middelvinger hand midden
👇+ achterkant van hand met omlaag wijzende wijsvinger
☝️+ omhoog wijzende wijsvinger dit hand
🫵+ wijsvinger die naar de kijker wijst aanwijzen hand jij
👍+ duim omhoog +1 goed hand ja leuk
👎+ duim omlaag -1 fout hand lichaam niet goed niet leuk slecht stom
✊+ opgeheven vuist gebald hand solidariteit stoot
👊+ stotende vuist boks gebalde vuist groet hand mee eens stoot
🤛+ naar links gerichte vuist linksom
🤜+ naar rechts gerichte vuist rechtsom
👏+ klappende handen applaudiseren applaus bidden dankjewel gefeliciteerd goed gedaan goedkeuring hoera
🙌+ juichend omhooggestoken handen feest gebaar hoera lof
🫶+ handen in de vorm van een hart <3 hou jou
👐+ open handen jazz hands
🤲+ beide handpalmen omhoog bidden gebed kommetje maken met handen palmen bij elkaar
🤝+ handdruk deal overeenkomst schudden vergadering
🙏+ gevouwen handen alsjeblieft bedankt bidden buigen gebaar gebed geef me de vijf gezegend handen tegen elkaar high five smeken vragen
✍️+ schrijvende hand schrijf
💅+ nagellak beauty cosmetica hand manicure nagels lakken verzorging
🤳+ selfie camera telefoon
💪+ spierballen aanspannen arm biceps bodybuilder flex gewichtheffen sportschool sterk strip
🦾 armprothese bionische arm kunstarm mechanische arm toegankelijkheid
🦿 beenprothese bionisch been kunstbeen mechanisch been toegankelijkheid
🦵+ been gebogen knie ledemaat schop voet
🦶+ voet enkel schoppen stampen trap
👂+ oor geluid horen lichaam luisteren
🦻+ oor met gehoorapparaat doof oor met oorapparaat slechthorend toegankelijkheid
👃+ neus geur lichaam ruiken stinkt
🧠 brein hersenen intelligent slim
🫀 anatomisch cardiologie echt hartslag orgaan polsslag rood
🫁 longen ademhaling inademen lichaam lucht orgaan uitademen zuurstof
🦷 parelmoer tandarts tanden wit
🦴 botten hond skelet vorkbeen
👀 ogen gezicht kijken omg ondeugend oog staren
👁️ één oog lichaam pupil
👅 tong lichaam lik slurp
👄 kus open mond roze lippen zoen
🫦 mond die op lip bijt angst bezorgd flirten lippen nerveus ongemakkelijk ongerust sexy
👶+ baby jong kindje pasgeboren persoon
🧒+ heldere ogen jonger kleinkind
👦+ jongen kind persoon
👧+ meisje dochter enthousiast jong maagd persoon staartjes sterrenbeeld
🧑+ volwassene persoon
👱+ persoon met blond haar mens
👨+ man volwassen vriend
🧔+ persoon baard bebaard persoon met baard
🧔‍♂️+ man baard
🧔‍♀️+ vrouw baard
👨‍🦰+ man rood haar
👨‍🦱+ man krullend haar
👨‍🦳+ man wit haar
👨‍🦲+ man kaal
👩+ vrouw dame volwassene
👩‍🦰+ vrouw rood haar
🧑‍🦰+ volwassene rood haar
👩‍🦱+ vrouw krullend haar
🧑‍🦱+ volwassene krullend haar
👩‍🦳+ vrouw wit haar
🧑‍🦳+ volwassene wit haar
👩‍🦲+ vrouw kaal
🧑‍🦲+ volwassene kaal
👱‍♀️+ vrouw met blond haar blondine
👱‍♂️+ man met blond haar
🧓+ oudere persoon bejaard genderneutraal niet nader omschreven geslacht ouder persoon oudere volwassene
👴+ oude man grootvader kaal opa ouder volwassen wijs
👵+ oude vrouw dame grootmoeder oma ouder volwassene wijs
🙍+ fronsend persoon bedroefd fronzen teleurgesteld uitdrukking verdrietig verontrust vrouw
🙍‍♂️+ fronsende man ontevreden persoon sip uitdrukking verdrietig
🙍‍♀️+ fronsende vrouw uitdrukking
🙎+ pruilend persoon humeurig pruilende vrouw pruillip skeptisch teleurgesteld uitdrukking
🙎‍♂️+ pruilende man persoon sip uitdrukking verdrietig
🙎‍♀️+ pruilende vrouw uitdrukking
🙅+ persoon die nee-gebaar maakt hand illegaal niet verboden
🙅‍♂️+ man die nee-gebaar maakt hand illegaal niet verboden
🙅‍♀️+ vrouw die nee-gebaar maakt hand illegaal verboden
🙆+ persoon die ok-gebaar maakt gebaren hand oefening omg
🙆‍♂️+ man die ok-gebaar maakt gebaren hand oefening omg
🙆‍♀️+ vrouw die ok-gebaar maakt hand
💁+ persoon achter informatiebalie brutaal hand ophouden hulp knikken roddelen sarcasme sarcastisch uitleg geven vrouw met hand omhoog
💁‍♂️+ man achter informatiebalie brutaal hand hooghartig man knikt pols persoon pols knikken polsgebaar sarcasme sarcastisch uitdagend
💁‍♀️+ vrouw achter informatiebalie brutaal pols knikken
🙋+ persoon met opgeheven hand antwoord blij gebaar ik weet het omhoog vraag vrouw die hand opsteekt
🙋‍♂️+ man met opgeheven hand gebaar hand in de lucht hand omhoog hand opsteken ik weet het man met opgestoken hand persoon vraag
🙋‍♀️+ vrouw met opgeheven hand gebaar hand opsteken
🧏+ doof persoon oor slechthorend toegankelijkheid
🧏‍♂️+ dove man doof gebaar gebarentaal horen oor toegankelijkheid
🧏‍♀️+ dove vrouw doof gebaar gebarentaal horen oor toegankelijkheid
🙇+ buigende persoon buigende man diepe buiging excuses gebaar persoon die buiging maakt sorry spijt verontschuldiging
🙇‍♂️+ buigende man excuses gebaar gunst sorry
🙇‍♀️+ buigende vrouw buiging excuses gebaar gunst persoon schaamte sorry verontschuldigen vrouw die buigt
🤦+ persoon die het gezicht met de hand bedekt ergernis gebaar hand voor gezicht niet opnieuw ongelooflijk palm schaamte zucht
🤦‍♂️+ man die het gezicht met de hand bedekt ergernis facepalm gebaar gezicht bedekken omg ongelooflijk persoon schaamte
🤦‍♀️+ vrouw die het gezicht met de hand bedekt ergernis facepalm gebaar gezicht bedekken omg ongelooflijk persoon schaamte
🤷+ persoon die schouders ophaalt gebaar idk ik weet het niet misschien onverschilligheid onwetendheid schouderophalen twijfel
🤷‍♂️+ man die schouders ophaalt gebaar geen idee man haalt schouders op onverschilligheid onwetendheid persoon schouderophalen twijfel
🤷‍♀️+ vrouw die schouders ophaalt gebaar geen idee onverschilligheid onwetendheid persoon schouderophalen twijfel weet niet
🧑‍⚕️+ gezondheidsmedewerker dokter gezondheidszorg therapeut verpleegster
👨‍⚕️+ mannelijke gezondheidsmedewerker arts gezondheidszorg therapeut verpleger werknemer
👩‍⚕️+ gezondheidsmedewerkster arts gezondheidszorg therapeute verpleegster vrouw werknemer
🧑‍🎓+ student scholier
👨‍🎓+ mannelijke student scholier
👩‍🎓+ studente scholier vrouw
🧑‍🏫+ docent leraar professor
👨‍🏫+ mannelijke docent instructeur leraar professor
👩‍🏫+ docente instructrice lerares professor vrouw
🧑‍⚖️+ rechter weegschaal
👨‍⚖️+ mannelijke rechter gerechtigheid weegschaal
👩‍⚖️+ vrouwelijke rechter gerechtigheid weegschaal
🧑‍🌾+ boer tuinder veehouder
👨‍🌾+ mannelijke boer tuinder veehouder
👩‍🌾+ boerin tuinder veehouder vrouw
🧑‍🍳+ chef-kok
👨‍🍳+ mannelijke kok chef-kok
👩‍🍳+ kokkin chef-kok vrouw
🧑‍🔧+ monteur elektricien handelsman loodgieter
👨‍🔧+ mannelijke monteur elektricien handelsman loodgieter
👩‍🔧+ monteuse elektricien handelsman loodgieter monteur vrouw
🧑‍🏭+ fabrieksarbeider industrieel lopende band
👨‍🏭+ mannelijke fabrieksarbeider industrieel lopende band
👩‍🏭+ fabrieksarbeidster arbeider industrieel lopende band vrouw
🧑‍💼+ kantoormedewerker architect bedrijf manager
👨‍💼+ mannelijke kantoormedewerker ambtenaar architect bedrijf manager werknemer
👩‍💼+ kantoormedewerkster ambtenaar architect bedrijf manager vrouw werknemer
🧑‍🔬+ wetenschapper bioloog ingenieur natuurkundige scheikundige
👨‍🔬+ mannelijke wetenschapper bioloog ingenieur natuurkundige scheikundige wiskundige
👩‍🔬+ wetenschapster biologe ingenieur natuurkundige scheikundige vrouw wiskundige
🧑‍💻+ technoloog ontwikkelaar programmeur techneut uitvinder
👨‍💻+ mannelijke technoloog computer ontwikkelaar programmeur software uitvinder
👩‍💻+ technologe computer ontwikkelaar programmeur software uitvindster vrouw
🧑‍🎤+ zanger acteur entertainer rock ster
👨‍🎤+ mannelijke zanger acteur entertainer rockster
👩‍🎤+ zangeres actrice entertainer rockster vrouw
🧑‍🎨+ kunstenaar palet
👨‍🎨+ mannelijke kunstenaar palet
👩‍🎨+ kunstenares palet vrouw
🧑‍✈️+ piloot vliegtuig
👨‍✈️+ mannelijke piloot vliegtuig
👩‍✈️+ pilote piloot vliegtuig vrouw
🧑‍🚀+ astronaut raket
👨‍🚀+ mannelijke astronaut raket ruimte
👩‍🚀+ astronaute raket ruimte vrouw
🧑‍🚒+ brandweerman brandweerwagen
👨‍🚒+ mannelijke brandweerman brandweerwagen
👩‍🚒+ brandweervrouw brandweerwagen
👮+ politieagent arresteren beroep boete misdaad persoon politieman werk
👮‍♂️+ politieman agent
👮‍♀️+ politievrouw arresteren beroep boete misdaad persoon politieagente vrouwelijke politieagent
🕵️+ detective speurder spion
🕵️‍♂️+ mannelijke detective speurder spion
🕵️‍♀️+ vrouwelijke detective speurder spionne
💂+ wachter bewaker buckingham palace londen
💂‍♂️+ mannelijke wachter
💂‍♀️+ vrouwelijke wachter buckingham palace londen persoon
🥷+ ninja geheim japan krijger persoon samurai sluipmoordenaar vechten verborgen zwaard
👷+ bouwvakker helm klusser man persoon renovatie renoveren werk
👷‍♂️+ mannelijke bouwvakker
👷‍♀️+ vrouwelijke bouwvakker baan beroep helm persoon werk
🫅+ persoon met kroon edele heerser iemand van koninklijken bloede keizer koning regaal
🤴+ prins fantasie koning koninklijk kroon royalty sprookje
👸+ prinses fantasie koningin persoon sprookje vrouw met kroon
👳+ persoon met tulband dragen
👳‍♂️+ man met tulband
👳‍♀️+ vrouw met tulband dragen
👲+ man met chinees petje gua pi mao man met chinese hoed persoon
🧕+ vrouw met hoofddoek hidjab hijab mantilla persoon sluier
🤵+ persoon in smoking bruiloft formeel
🤵‍♂️+ man in smoking
🤵‍♀️+ vrouw in smoking
👰+ persoon met sluier bruiloft
👰‍♂️+ man met sluier
👰‍♀️+ vrouw met sluier
🤰+ zwangere vrouw
🫃+ zwangere man buik opgeblazen te veel eten vol
🫄+ zwanger persoon baby buik opgeblazen vol
🤱+ borstvoeding baby de borst geven persoon
👩‍🍼+ vrouw die een baby voedt borstvoeding mama moeder oppas pasgeboren voeden
👨‍🍼+ man die een baby voedt borstvoeding melk papa persoon vader voeden
🧑‍🍼+ persoon die een baby voedt borstvoeding oppas ouder pasgeboren voeden
👼+ baby-engel fantasie gezicht kerk sprookje
🎅+ kerstman fantasie feestdag kerstmis viering vrolijk
🤶+ kerstvrouw feest kerstmis moedertje kerst persoon viering
🧑‍🎄+ kersttransgender feestdagen kerstdagen kerstman kerstmis kerstmuts kerstvrouw persoon
🦸+ superheld goed superkracht
🦸‍♂️+ mannelijke superheld goed superkrachten
🦸‍♀️+ vrouwelijke superheld goed heldin superkrachten
🦹+ superschurk crimineel kwaad slecht superkracht
🦹‍♂️+ mannelijke superschurk boef crimineel slecht superkrachten
🦹‍♀️+ vrouwelijke superschurk boef crimineel slecht superkrachten
🧙+ magiër fantasie heks magie spreuk sprookje tovenaar tovenares
🧙‍♂️+ mannelijke magiër heksenmeester tovenaar
🧙‍♀️+ vrouwelijke magiër heks tovenares
🧚+ elfje fantasie mythe persoon pixie sprookje vleugels
🧚‍♂️+ mannelijk elfje oberon puck
🧚‍♀️+ vrouwelijk elfje titania
🧛+ vampier bloed dracula eng halloween ondode snijtanden verkleden
🧛‍♂️+ mannelijke vampier dracula ondode
🧛‍♀️+ vrouwelijke vampier ondode
🧜+ zeemeermin drietand folklore oceaan schepsel sirene sprookje
🧜‍♂️+ zeemeerman triton
🧜‍♀️+ sirene meermin
🧝+ elf fantasie folklore in de ban van de ring-stijl legolas lotr-stijl magisch mythe
🧝‍♂️+ mannelijke elf magisch
🧝‍♀️+ vrouwelijke elf magisch
🧞 geest in de fles aladin djinn fantasie lamp mythe sprookje wens
🧞‍♂️ mannelijke geest in de fles djinn
🧞‍♀️ vrouwelijke geest in de fles djinn
🧟 zombie eng halloween horror levende doden lopende dode monster ondode
🧟‍♂️ mannelijke zombie lopende dode ondode
🧟‍♀️ vrouwelijke zombie lopende dode ondode
🧌 fantasie monster trollen
💆+ persoon die hoofdmassage krijgt gespannen gezichtsmassage hoofdpijn ontspannen relaxen salon spanning
💆‍♂️+ man die hoofdmassage krijgt geduld gezichtmassage man krijgt gezichtsmassage masseren ontspannend persoon relaxen relaxing
💆‍♀️+ vrouw die hoofdmassage krijgt gezicht
💇+ persoon die wordt geknipt beauty beroep haar knippen kapper kapsalon kapsel kapster schaar schoonheid
💇‍♂️+ man die wordt geknipt haar kapper kapsel knippen man wordt geknipt persoon verzorging
💇‍♀️+ vrouw die wordt geknipt kapsel
🚶+ voetganger lopen persoon slenteren stappen struien wandelaar wandelen
🚶‍♂️+ wandelende man lopen
🚶‍♀️+ wandelende vrouw kuieren lopen persoon slenteren voetganger wandelaar
🧍+ staande persoon
🧍‍♂️+ staande man
🧍‍♀️+ staande vrouw
🧎+ knielende persoon knieën
🧎‍♂️+ knielende man
🧎‍♀️+ knielende vrouw
🧑‍🦯+ persoon met taststok blind toegankelijkheid
👨‍🦯+ man met taststok man met blindenstok toegankelijkheid
👩‍🦯+ vrouw met taststok toegankelijkheid vrouw met blindenstok
🧑‍🦼+ persoon in elektrische rolstoel toegankelijkheid
👨‍🦼+ man in elektrische rolstoel toegankelijkheid
👩‍🦼+ vrouw in elektrische rolstoel toegankelijkheid
🧑‍🦽+ persoon in rolstoel toegankelijkheid
👨‍🦽+ man in rolstoel handmatig toegankelijkheid
👩‍🦽+ vrouw in rolstoel handmatig toegankelijkheid
🏃+ hardloper hardlopen hollen joggen man marathon persoon rennen snel sport
🏃‍♂️+ rennende man hardlopen marathon
🏃‍♀️+ rennende vrouw atleet baan beroep haasten hardlopen kom eraan marathon persoon snel sport vlug werk
💃+ dansende vrouw met rode jurk danseres elegant feest flamenco persoon salsa tango
🕺+ dansende man disco feest festival flamenco persoon salsa tango
🕴️+ zwevende man in pak persoon zaken
👯 mensen met konijnenoren bestie bff dansen danseressen feesten konijnenoor meisje personen tweeling vriendinnen vrouw
👯‍♂️ mannen met konijnenoren beste vrienden bff dansen feestende mannen konijnenoor twee dansers
👯‍♀️ vrouwen met konijnenoren danseres feesten konijnenoor
🧖+ persoon in ruimte vol stoom hamam ontspannen persoon in stomende ruimte relaxen sauna stoombad stoomcabine stoomruimte
🧖‍♂️+ man in ruimte vol stoom sauna stoomruimte
🧖‍♀️+ vrouw in ruimte vol stoom sauna stoomruimte
🧗+ klimmende persoon alpinisme bergbeklimmen bergbeklimmer sport
🧗‍♂️+ klimmende man klimmer
🧗‍♀️+ klimmende vrouw klimmer
🤺 schermer degen persoon schermen
🏇+ jockey op renpaard paardrijden racen sport
⛷️ skiër sneeuw
🏂+ snowboarder ski sneeuw sport
🏌️+ golfer birdie golfbaan golfbal green persoon die golf speelt pga sport
🏌️‍♂️+ golfende man
🏌️‍♀️+ golfende vrouw bal drivingrange sport
🏄+ surfer golf golven oceaan sport strand surfende persoon zee
🏄‍♂️+ mannelijke surfer surfen
🏄‍♀️+ vrouwelijke surfer golven sport surfende vrouw
🚣+ persoon in roeiboot meer persoon in boot roeiende persoon roeispaan sport
🚣‍♂️+ man in roeiboot
🚣‍♀️+ vrouw in roeiboot cruise kano meer peddel rivier roeien roeispaan vissen vlot
🏊+ zwemmende persoon freestyle sport triatlon zwemmer
🏊‍♂️+ zwemmende man
🏊‍♀️+ zwemmende vrouw sport zwemster
⛹️+ basketbalspeler basketballer dribbelen nba persoon met bal sport vrije worp
⛹️‍♂️+ basketballer man
⛹️‍♀️+ basketbalster sport vrouw met bal
🏋️+ gewichtheffer bodybuilder krachtsport krachttraining sportschool sterk trainen work-out
🏋️‍♂️+ mannelijke gewichtheffer gewichtheffen
🏋️‍♀️+ vrouwelijke gewichtheffer gewichtheffende vrouw sport
🚴+ fietsende persoon fietser sport wielrennen
🚴‍♂️+ fietsende man wielrenner
🚴‍♀️+ fietsende vrouw fietster sport wielrennen
🚵+ persoon op mountainbike berg fietsen fietser mountainbiken sport
🚵‍♂️+ man op mountainbike berg fietsen fietser
🚵‍♀️+ vrouw op mountainbike berg fietsen fietster mountainbiken sport
🤸+ persoon die een radslag doet blij buiten gymnastiek olympische spelen sport turnen
🤸‍♂️+ man die een radslag doet blij gymnastiek lenig man doet radslag persoon sport turnen turner
🤸‍♀️+ vrouw die een radslag doet blij gymnastiek lenig persoon sport turnen turnster vrouw doet radslag
🤼 personen die worstelen duel olympische spelen sport toernooi worstelaar
🤼‍♂️ worstelende mannen persoon sport strijd toernooi worstelaars
🤼‍♀️ worstelende vrouwen olympische spelen persoon sport strijd toernooi vechten
🤽+ persoon die waterpolo speelt spelen sport zwemmen
🤽‍♂️+ man die waterpolo speelt spelen sport zwemmen
🤽‍♀️+ vrouw die waterpolo speelt spelen sport zwemmen
🤾+ persoon die handbal speelt gooien sport springen worp
🤾‍♂️+ man die handbal speelt handballende man handballer sport
🤾‍♀️+ vrouw die handbal speelt gooien handballende vrouw sport springen worp
🤹+ persoon die jongleert balanceren balans beheren hanteren jongleren multitasken nummer vaardigheid
🤹‍♂️+ man die jongleert ballen goochelaar jonglerende man jongleur multitasken vaardigheid
🤹‍♀️+ vrouw die jongleert jonglerende vrouw multitasken
🧘+ persoon in lotushouding benen gekruist kleermakerszit meditatie ontspannen relax yoga zen
🧘‍♂️+ man in lotushouding meditatie yoga
🧘‍♀️+ vrouw in lotushouding meditatie yoga
🛀+ persoon in badkuip badkuip met douche
🛌+ persoon in bed deken dutje goedenacht hotel slaapwel slapen vermoeid welterusten zzz
🧑‍🤝‍🧑 personen hand in hand handen vasthouden koppeltje paar persoon samen stel
👭+ vrouwen hand in hand beste vrienden bff daten flirten meisjes paar schatje tweeling vasthouden zussen
👫+ man en vrouw hand in hand afspraakje bae date flirten koppel stel vasthouden verliefd vrienden
👬+ mannen hand in hand beste vrienden bff broers daten flirten jongens paar schatje tweeling vasthouden
💏+ afspraakje date kussen liefde personen romantiek stelletje verliefd
👩‍❤️‍💋‍👨 afspraakje date kussen liefde personen romantiek stelletje verliefd vrouw rood hart lipafdruk
👨‍❤️‍💋‍👨 afspraakje date kussen liefde personen romantiek stelletje verliefd rood hart lipafdruk
👩‍❤️‍💋‍👩 afspraakje date kussen liefde personen romantiek stelletje verliefd vrouw rood hart lipafdruk
💑+ stel met hart jubileum liefde personen relatie romantiek stelletje met hart verliefd
👩‍❤️‍👨 jubileum liefde personen relatie romantiek stel met hart stelletje met hart verliefd vrouw rood hart
👨‍❤️‍👨 jubileum liefde personen relatie romantiek stel met hart stelletje met hart verliefd rood hart
👩‍❤️‍👩 jubileum liefde personen relatie romantiek stel met hart stelletje met hart verliefd vrouw rood hart
👨‍👩‍👦 gezin kind man vrouw jongen
👨‍👩‍👧 gezin kind man vrouw meisje
👨‍👩‍👧‍👦 gezin kind man vrouw meisje jongen
👨‍👩‍👦‍👦 gezin kind man vrouw jongen
👨‍👩‍👧‍👧 gezin kind man vrouw meisje
👨‍👨‍👦 gezin kind man jongen
👨‍👨‍👧 gezin kind man meisje
👨‍👨‍👧‍👦 gezin kind man meisje jongen
👨‍👨‍👦‍👦 gezin kind man jongen
👨‍👨‍👧‍👧 gezin kind man meisje
👩‍👩‍👦 gezin kind vrouw jongen
👩‍👩‍👧 gezin kind vrouw meisje
👩‍👩‍👧‍👦 gezin kind vrouw meisje jongen
👩‍👩‍👦‍👦 gezin kind vrouw jongen
👩‍👩‍👧‍👧 gezin kind vrouw meisje
👨‍👦 gezin kind man jongen
👨‍👦‍👦 gezin kind man jongen
👨‍👧 gezin kind man meisje
👨‍👧‍👦 gezin kind man meisje jongen
👨‍👧‍👧 gezin kind man meisje
👩‍👦 gezin kind vrouw jongen
👩‍👦‍👦 gezin kind vrouw jongen
👩‍👧 gezin kind vrouw meisje
👩‍👧‍👦 gezin kind vrouw meisje jongen
👩‍👧‍👧 gezin kind vrouw meisje
🗣️ silhouet van sprekend hoofd gezicht spreek
👤 silhouet van persoon buste mysterieus schaduw
👥 silhouet van twee personen bff bustes in silhouet schaduw vrienden
🫂 personen in een omhelzing bedankt dag hallo knuffelen liefde persoon vriendschap
👪 gezin kind
👣 voetafdrukken blote voeten kleding lopen onderweg`,
  tiere: `🐵 apengezicht aap banaan dier
🐒 aap banaan dier
🦍 gorilla dier
🦧 orang-oetang aap dier
🐶 hondengezicht huisdier puppy’s schattig
🐕 dieren honden huisdier
🦮 blindengeleidehond dier toegankelijkheid
🐕‍🦺 assistentiehond dier hulp toegankelijkheid
🐩 poedel dier hond pluizig
🐺 wolf dier gezicht
🦊 vos dier gezicht
🦝 wasbeer dier nieuwsgierig sluw
🐱 kattengezicht huisdier kitten
🐈 dieren huisdier katten kitten
🐈‍⬛ zwarte kat dier halloween katachtig miauw pech
🦁 leeuw alfa brul dier gezicht leo manen orde safari sterk sterrenbeeld
🐯 tijgergezicht groot kat roofdier
🐅 tijger dierentuin groot kat roofdier
🐆 luipaard dierentuin groot kat roofdier
🐴 paardengezicht boerderij dier dressuur
🫎 eland gewei zoogdier
🫏 grauwtje koppig muildier pakezel zoogdier
🐎 boerderij dier racen renpaard ruitersport
🦄 eenhoorn gezicht
🦓 zebra dier streep
🦌 hert dier
🦬 bizon buffel dier kudde wisent
🐮 koeiengezicht boerderij dier melk
🐂 os boerderij dieren sterrenbeeld stier taurus
🐃 waterbuffel dierentuin
🐄 koe boerderij dieren melk
🐷 varkensgezicht boerderij dier spek
🐖 varken boerderij dier spek zeug
🐗 zwijn dier varken
🐽 varkensneus gezicht
🐏 ram aries dierentuin horens mannelijk schaap sterrenbeeld
🐑 ooi blaten boerderij dier lam schaap vrouwelijk wollig
🐐 geit boerderij capricorn dier melk sterrenbeeld
🐪 dromedaris bult dier één kameel woestijn
🐫 kameel dier dromedaris twee bulten woestijn
🦙 lama alpaca dier guanaco vicuña wol
🦒 giraffe dier vlekken
🐘 olifant dier
🦣 mammoet dier groot slagtand uitsterven wollig
🦏 neushoorn dier
🦛 nijlpaard dier hippopotamus
🐭 muizengezicht dier muis
🐁 muis dieren
🐀 rat dier
🐹 hamster gezicht huisdier
🐰 konijnengezicht huisdier
🐇 huisdier konijntje
🐿️ eekhoorn dier
🦫 bever dam dier tanden
🦔 egel dier stekelig
🦇 vleermuis dier vampier
🐻 beer dier gezicht grizzly grommen honing
🐻‍❄️ ijsbeer noordpool wit
🐨 koala australië beer buideldier down gezicht under
🐼 panda bamboe dier gezicht
🦥 luiaard traag
🦦 otter dier speels vissen
🦨 stinkdier stank
🦘 kangoeroe buideldier joey springen
🦡 das dier honing kwellen
🐾 pootafdrukken poten
🦃 kalkoen dier gevogelte
🐔 kip dier gevogelte
🐓 haan dier ornithologie vogel
🐣 kuiken uit ei baby dier uitkomen vogel
🐤 kuikentje baby dier gevogelte
🐥 naar voren kijkend kuikentje baby dier gevogelte
🐦 vogel dier duif
🐧 pinguïn antarctica dier vogel
🕊️ duif ornithologie vliegen vogel vrede
🦅 adelaar dier ornithologie vogel
🦆 eend dier vogel woerd
🦢 dier jonge zwaan lelijk eendje vogel zwanenjong
🦉 uil dier vogel wijsheid
🦤 dodo dier groot ornithologie uitsterven vogel
🪶 veer licht verenkleed vlucht vogel
🦩 flamingo dier flamboyant ornithologie tropisch vogel
🦚 dier kleurrijk mooie vogel opzichtig pauwhen pronkerig trots als een pauw
🦜 papegaai dier lorre napraten piraat vogel
🪽 vleugel engelachtig luchtvaart mythologie vliegen vogel
🐦‍⬛ merel dier kauw kraaiachtige ornithologie raaf roek snavel vogel zwart
🪿 gans gevogelte onnozel snateren
🐸 kikker dier gezicht
🐊 krokodil dierentuin
🐢 dier waterschildpad
🦎 hagedis dier reptiel
🐍 slang dierenriem drager ophiuchus serpent
🐲 drakengezicht dier draak sprookje
🐉 draak dier ridders sprookje
🦕 sauropode brachiosaurus brontosaurus dinosaurus diplodocus
🦖 t-rex dinosaurus tyrannosaurus
🐳 spuitende walvis dier gezicht oceaan strand
🐋 walvis dier oceaan strand
🐬 dolfijn dier flipper oceaan strand
🦭 zeehond dier leeuw oceaan
🐟 dier eten pisces sterrenbeeld vissen
🐠 tropische vis dier vissen
🐡 kogelvis dier
🦈 haai dier vis
🐙 octopus dier oceaan wezen
🐚 schelp dier spiraal strand zee
🪸 koraal klimaat oceaan rif verandering zee
🪼 kwal aquarium au beet branden dier gelei leven oceaan ongewerveld plankton steek tentakels zee
🦀 krab dierenriem kreeft
🦞 kreeft bisque dier scharen zeevruchten
🦐 garnaal klein schaaldier voedsel
🦑 inktvis voedsel weekdier
🦪 oester duiken parel
🐌 dier escargot naaktslak natuur tuin
🦋 vlinder insect mooi
🐛 insect beestje dier tuin
🐜 mier dier insect tuin
🐝 honingbij dier hommel insect lente natuur
🪲 kever beestje dier insect
🐞 lieveheersbeestje dier insect kever natuur tuin
🦗 krekel dier insect orthoptera sprinkhaan
🪳 kakkerlak bakkerstor dier insect plaag
🕷️ spin dier insect
🕸️ spinnenweb
🦂 schorpioen scorpio scorpius sterrenbeeld
🦟 mug beet insect koorts malaria ongedierte virus ziekte
🪰 vlieg insect made ongedierte rottend ziekte
🪱 dier parasiet regenworm ringworm
🦠 microbe amoebe bacteriën virus wetenschap
💐 boeket afspraakje bedankt beterschap bloem date jubileum romantiek verjaardag
🌸 kersenbloesem bloem lente plant voorjaar
💮 witte bloem
🪷 lotus bloem boeddhisme hindoeïsme puurheid rust schoonheid sereen vrede
🏵️ rozet plant
🌹 roos bloem elegant liefde plant rood schoonheid valentijn
🥀 verwelkte bloem sterven
🌺 hibiscus bloem plant
🌻 zonnebloem buiten plant
🌼 bloesem boterbloem paardenbloem plant
🌷 tulp bloem bloesem groei plant
🪻 hyacint lavendel leeuwenbek lupine vlinderbloemige
🌱 zaailing jong plant spruit stekje
🪴 potplant decor groeien huis verzorgen
🌲 naaldboom bos dennenboom kerst
🌳 loofboom bos groen habitat verliezen
🌴 palmboom plant strand tropisch
🌵 cactus droogte natuur plant woestijn
🌾 rijstplant graan granen rijstaar
🌿 kruid blad plant
☘️ klavertjedrie iers plant
🍀 klavertjevier 4 blad geluk iers plant
🍁 esdoornblad vallend
🍂 vallende bladeren gevallen herfst
🍃 blad in de wind blazen fladderen
🪹 leeg nest nestelen tak thuis
🪺 nest met eieren nestelen tak vogel
🍄 paddenstoel schimmel zwam`,
  essen: `🍇 druiven dionysus druif fruit
🍈 meloen fruit kanteloep
🍉 watermeloen fruit
🍊 mandarijn citrus fruit nectarine sinaasappel vitamine
🍋 citroen citrus fruit zuur
🍌 banaan fruit kalium
🍍 ananas eten fruit tropisch voedsel
🥭 mango eten fruit tropisch
🍎 rode appel dieet fruit gezondheid rijp rood voedsel
🍏 groene appel fruit
🍐 peer fruit
🍑 perzik fruit
🍒 kersen bessen fruit rood
🍓 aardbei bes fruit
🫐 bosbessen blauwbessen fruit voedsel
🥝 kiwi fruit voedsel
🍅 tomaat fruit groente voedsel
🫒 olijf voedsel
🥥 kokosnoot eten palmboom pina colada voedsel
🥑 avocado fruit voedsel
🍆 aubergine groente
🥔 aardappel groente voedsel
🥕 wortel groente voedsel
🌽 maïskolf boerderij doolhof gewassen
🌶️ hete peper heet
🫑 paprika capsicum groente peper voedsel
🥒 komkommer augurk eten groente
🥬 bladgroente boerenkool bok choy burgers paksoi salade sla
🥦 broccoli kool wild
🧄 knoflook smaakmaker
🧅 ui smaakmaker
🥜 pinda’s eten groente noot
🫘 bonen kidneyboon klein peulvrucht voedsel
🌰 kastanje amandel plant
🫚 gemberwortel bier specerij
🫛 erwtendop bonen edamame groente peulvrucht
🍞 brood eten koolhydraten tarwe voedsel
🥐 croissant brood eten frans ontbijt voedsel
🥖 stokbrood eten frans
🫓 platbrood arepa eten gordita lavash naan pita
🥨 pretzel gedraaid krakeling
🥯 bagel bakkerij brood ontbijt spread
🥞 pannenkoeken crêpe eten flensje ontbijt
🧇 wafel besluiteloos ijzer ontbijt
🧀 stuk kaas plak
🍖 vlees met bot
🍗 kippenpoot bot gevogelte honger kalkoen
🥩 vlees biefstuk bout karbonade lamskotelet rood
🥓 bacon eten ontbijt spek vlees
🍔 hamburger eten fastfood honger
🍟 patat eten fastfood frans frietjes
🍕 pizzapunt eten honger kaas pepperoni
🌭 hotdog braadworst frankfurter knakworst
🥪 boterham brood sandwich
🌮 taco mexicaans
🌯 burrito mexicaans wrap
🫔 tamale eten mexicaans pamonha verpakt
🥙 gevuld pitabroodje eten falafel gyros kebab
🧆 falafel gehaktbal kikkererwt
🥚 ei ontbijt voedsel
🍳 koken bakken gemakkelijk ontbijt pan restaurant spiegelei
🥘 paellapan braadpan eten ondiep
🍲 stoofschotel pan soep voedsel
🫕 fondue chocolade eten gesmolten kaas pot ski
🥣 kom met lepel cornflakes eten muesli ontbijtgranen pap soep voedsel
🥗 groene salade eten
🍿 popcorn film maïs
🧈 boter zuivel
🧂 gezouten overstuur smaak specerij zoutvaatje
🥫 blikvoedsel ingeblikt
🍱 bentobox voedsel
🍘 rijstwafel cracker eten
🍙 rijstballetje eten japans
🍚 gekookte rijst voedsel
🍛 curry en rijst voedsel
🍜 dampende kom chopsticks eten noedels pho ramen soep
🍝 spaghetti eten gehaktballen pasta restaurant
🍠 gepofte zoete aardappel eten
🍢 oden eten kebab restaurant spies stokje zeevruchten
🍣 sushi eten
🍤 gefrituurde garnaal garnalen tempura
🍥 viskoekje met krul
🥮 maancake festival herfst yuèbǐng
🍡 dango dessert japans spies stokje zoet
🥟 knoedel dumpling empanada gyōza jiaozi pierogi potsticker
🥠 gelukskoekje profetie
🥡 afhaalmaaltijd bezorgen doggybag eten oesteremmer stokjes voedsel
🍦 softijs dessert eten restaurant room zoet
🍧 geschaafd ijs dessert restaurant zoet
🍨 ijs dessert eten restaurant room zoet
🍩 donut dessert eten voedsel zoet
🍪 koekje chip chocolade dessert zoet
🎂 verjaardagstaart dessert gebak gelukkig viering zoet
🍰 cake dessert plak zandgebak zoet
🧁 cupcake bakkerij dessert hagelslag suiker traktatie zoet
🥧 fruit gebakje hartige taart pastei vlees vulling
🍫 chocoladereep dessert halloween snoep zoetekauw
🍬 snoep dessert eten gaatjes voedsel wikkel zoet
🍭 lolly dessert eten snoep voedsel zoet
🍮 vla dessert pudding zoet
🍯 honingpot beer eten vat zoet
🍼 babyflesje drinken flesvoeding geboorte melk
🥛 glas melk drinken
☕ warme drank café cafeïne chai drinken koffie ochtend stomen thee
🫖 theepot drinken eten zettten
🍵 theekopje zonder oor drankje drinken
🍶 sake bar café drankje drinken fles kopje
🍾 fles met knallende kurk bar drinken
🍷 wijnglas alcohol bar café drankje drinken restaurant
🍸 cocktailglas alcohol bar café drinken mad men martini
🍹 tropisch drankje alcohol bar club drankjes drinken dronken mai tai mix
🍺 bierglas alcohol bar café drinken duitsland oktoberfest pils pint
🍻 klinkende bierglazen alcohol bar café drinken glas proostende bierglazen
🥂 klinkende glazen drinken glas toosten vieren
🥃 tumblerglas likeur shot whiskey whisky
🫗 vloeistof uitgieten drinken glas leeg morsen oeps ongelukje
🥤 beker met rietje drinken frisdrank sap water
🧋 bubbelthee boba melk parel voedsel
🧃 pakje drinken drankje rietje sap zoet
🧉 maté drank
🧊 ijsklontje ijsberg koud
🥢 chopsticks eetstokjes eten
🍽️ mes en vork met bord diner eten koken
🍴 mes en vork bestek honger koken lekker lunch ontbijt restaurant uit eten vork en mes
🥄 lepel bestek tafelgerei
🔪 keukenmes koken koksmes wapen
🫙 pot container leeg niets saus specerij winkel
🏺 amfora amfoor drinken horoscoop koken kruik sterrenbeeld waterman`,
  aktivitaeten: `🎃 halloweenlantaarn feest lampion pompoenlantaarn sint maarten
🎄 kerstboom feest kerstmis viering
🎆 vuurwerk feest jaarwisseling knal oud en nieuw oudejaarsavond vermaak viering
🎇 afsteken feest jaarwisseling knal oud en nieuw oudejaarsavond viering vuurwerksterretje
🧨 rotje boem dynamiet explosief licht ontploffing vonk vuurwerk
✨ sterretjes * glinsterende sterren
🎈 ballon feest jarig verjaardag vieren viering
🎉 feestknaller confetti hoera jarig partypopper verjaardag viering
🎊 confettibal feest hoera jarig verjaardag viering
🎋 tanabataboom boom met papierlinten feest japans
🎍 dennenboomversiering bamboe dennentakdecoratie feest japans plant
🎎 japanse poppen feest festival viering
🎏 karperslinger feest karperwimpel
🎐 windorgel bel feest windklokkenspel
🎑 maanobservatieceremonie feest maanceremonie viering
🧧 cadeau geld geluk geschenk hóngbāo lai see rode enveloppe voorspoed
🎀 strik feest roze lint viering
🎁 ingepakt cadeau cadeautje cadeauverpakking met strik feest
🎗️ bewustzijnslintje herinneringslintje viering
🎟️ entreekaartjes toegangskaartje
🎫 ticket entreekaartje toegangskaartje
🎖️ militaire medaille onderscheiding viering
🏆 trofee beker gewonnen kampioen overwinning prijs winnaar
🏅 sportmedaille eerste plaats gewonnen medaille 1e plaats medaille met ster winnaar
🥇 medaille 1e plaats eerste gewonnen gouden winnaar
🥈 medaille 2e plaats tweede plaats zilver
🥉 medaille 3e plaats brons bronzen derde plaats
⚽ voetbal futsal messi ronaldo sport
⚾ honkbal sport
🥎 softbal handschoen onderarm onderhands sport werpen
🏀 basketbal sport
🏐 volleybal wedstrijd
🏈 american football amerikaans sport super bowl
🏉 rugby football sport voetbal
🎾 sport tennisbal tennisracket
🥏 frisbee schijf ultiem ultimate vliegende schotel werpschotel
🎳 bowlen bal spel sport strike
🏏 cricketbat en bal slaghout sport wedstrijd
🏑 hockeystick en bal sport veld wedstrijd
🏒 ijshockeystick en puck sport wedstrijd
🥍 lacrosse bal doel sport stick
🏓 pingpong bal batje sport tafeltennis wedstrijd
🏸 badmintonracket en shuttle pluimbal sport wedstrijd
🥊 bokshandschoen boksen sport
🥋 pak voor vechtsporten judo karate kunst taekwondo uniform
🥅 doelnet goal sport
⛳ vlag in hole golf sport
⛸️ ijs kunstschaatsen sport witte schaats
🎣 vishengel sport
🤿 duikbril duikmasker onder water scubaduiken snorkelen vis zee
🎽 hardloopshirt atletiek hardlopen sjerp sport
🎿 ski’s laars en skis skiën skischoen sneeuw wintersport
🛷 rodelen roetsjen slede sleeën sleetje sneeuw
🥌 curlingsteen kei spel sport
🎯 directe treffer bull’s eye bullseye darts doelwit in de roos spel sport voltreffer
🪀 jojo fluctueren kinderen op en neer speelgoed spelen
🪁 vlieger buiten opstijgen spelen vliegen zweven
🔫 waterpistool gereedschap revolver vuurwapen
🎱 biljart 8 ball 8-ball acht pool spel
🔮 kristallen bol glazen bol magie sprookje toekomst voorspellen waarzeggen waarzeggerij
🪄 toverstok goochelaar goochelen heks magie magiër tovenaar toveren tovertruc
🎮 videogame gamecontroller playstation videospel xbox
🕹️ joystick videogame videospel
🎰 fruitautomaat casino eenarmige bandiet gokkast gokken spel
🎲 dobbelsteen dobbelen dobbelstenen spel yahtzee
🧩 puzzelstukje aanwijzing gekoppeld legpuzzel passend schakel
🧸 teddybeer beertje knuffelbeer knuffelbeest pluche speelgoed speeltje teddy beer
🪅 piñata cinco de mayo feest mexicaans mexico snoepgoed vieren viering
🪩 spiegelbal dansen discobal feest glitter
🪆 matroesjka baboesjka’s genest poppetjes rusland russisch
♠️ schoppen kaarten spel
♥️ harten kaarten spel
♦️ ruiten kaarten spel vorm
♣️ klaveren kaarten spel
♟️ pion schaken slachtoffer waardeloos
🃏 jokerkaart kaarten spelen
🀄 mahjong rode draak rood spel stenen
🎴 bloemenkaart bloemspeelkaarten hanafuda japans kaartspel spelen
🎭 toneelkunsten maskers optreden theater treurspel
🖼️ lijst met afbeelding kunst museum schilderij
🎨 schilderspalet creatief kleurrijk kunstzinnig museum schilderen schilderij
🧵 garen draad klos naaien naald
🪡 naald borduren draad hechten hechtingen hobby kleding kleermaken naaien speld
🧶 wol bal bol breien draad haken
🪢 boot geknoopt hobby knopen kronkel padvinder streng touw zeilen`,
  reisen: `🌍 wereldbol met europa-afrika aarde
🌎 wereldbol met noord- en zuid-amerika aarde
🌏 wereldbol met azië-australië aarde
🌐 wereldbol met meridianen aarde internet www
🗺️ wereldkaart
🗾 kaart van japan
🧭 kompas magnetisch navigatie oriëntatielopen oriënteringslopen richting
🏔️ berg met besneeuwde toppen koud
⛰️ berg
🌋 berg lava magma natuur vulkaanuitbarsting
🗻 berg fuji natuur vulkaan
🏕️ kamperen camping tent
🏖️ strand met parasol
🏜️ woestijn
🏝️ onbewoond eiland
🏞️ nationaal park natuurgebied
🏟️ stadion amfitheater
🏛️ klassiek gebouw historisch gebouw klassieke oudheid renaissance rome zuilen
🏗️ woningbouw bouwen haven hijskraan
🧱 baksteen bakstenen cement gemetseld klei metselen mortel muur
🪨 betrouwbaar graniet rotsblok steen sterk zwaar
🪵 balk bijl boomstam hakken open haard timmerhout vuur zagen
🛖 huis joert onderdak ronde hut strand woning
🏘️ huizen buurt huis
🏚️ vervallen huis bouwval gebouw
🏠 gebouw settelen thuis villa voorstad vrijstaande woning
🏡 huis met tuin gebouw huisje boompje beestje settelen thuis voorstad vrijstaande woning
🏢 kantoorgebouw kantoorbaan werk
🏣 japans postkantoor gebouw
🏤 postkantoor europees gebouw
🏥 ziekenhuis dokter gebouw medicijnen
🏦 bank gebouw
🏨 hotel gebouw
🏩 love-hotel gebouw liefdeshotel lovehotel
🏪 supermarkt boodschappen gebouw winkel
🏫 school gebouw
🏬 warenhuis gebouw winkelen
🏭 fabriek gebouw
🏯 japans kasteel gebouw
🏰 kasteel europees gebouw middeleeuwen
💒 bruiloft huwelijk romantiek trouwkapel
🗼 tokio-toren tokiotoren
🗽 vrijheidsbeeld new york nyc
⛪ kerk christelijk geloof kapel kruis religie
🕌 moskee geloof islam moslim religie
🛕 hindoetempel gebouw geloof goden india religie
🕍 synagoge geloof jodendom joods religie tempel
⛩️ shinto-tempel geloof japans poort religie torii
🕋 kaäba bedevaart geloof islam mekka moslim religie
⛲ fontein
⛺ tent kamperen
🌁 mistig
🌃 sterrenhemel metropool miljoenenstad stad bij nacht
🏙️ stadsgezicht flatgebouwen metropool miljoenenstad
🌄 zonsopgang in de bergen ochtend
🌅 zonsopgang ochtend
🌆 stad bij schemering avond gebouw landschap metropool miljoenenstad zonsondergang
🌇 zonsondergang flatgebouwen metropool miljoenenstad schemer
🌉 brug bij nacht avond nachtelijke brug
♨️ warmwaterbronnen stomend
🎠 draaimolenpaard carrousel kermis pretpark
🛝 glijbaan glijden kinderen speeltuin spelen
🎡 reuzenrad kermis pretpark
🎢 achtbaan pretpark
💈 kapperspaal kapsel
🎪 circustent
🚂 locomotief reizen spoorweg stoomtrein vervoermiddel voertuig
🚃 treinwagon elektrisch spoor tram trolleybus vervoermiddel voertuig
🚄 hogesnelheidstrein hsl shinkansen spoor ultrasnel vervoermiddel voertuig
🚅 hogesnelheidstrein met kogelneus hoge snelheid kogeltrein reizen shinkansen spoorweg
🚆 trein aankomst spoor vertrek vervoermiddel voertuig
🚇 metro ondergrondse vervoermiddel voertuig
🚈 lightrail monorail spoor vervoermiddel voertuig
🚉 treinstation spoor vervoermiddel voertuig
🚊 tram trolleybus vervoermiddel voertuig
🚝 monorail vervoermiddel voertuig
🚞 bergspoor vervoermiddel voertuig wagon
🚋 tramwagon trolleybus vervoermiddel voertuig
🚌 schoolbus vervoermiddel voertuig
🚍 naderende bus tegemoetkomende bus vervoermiddel voertuig
🚎 trolleybus tram vervoermiddel voertuig
🚐 minibus vervoermiddel voertuig
🚑 ambulance hulpdienst spoed vervoermiddel voertuig
🚒 brandweerauto hulpdienst spoed vervoermiddel voertuig
🚓 politieauto hulpdienst politiewagen vervoermiddel voertuig
🚔 naderende politieauto hulpdienst tegemoetkomende politiewagen vervoermiddel voertuig
🚕 taxichauffeur uber vervoermiddel voertuig
🚖 naderende taxi auto’s geel rijden roepen
🚗 automobiel rijden vervoermiddel voertuig
🚘 naderende auto automobiel tegemoetkomende auto vervoermiddel voertuig
🚙 suv kampeerauto recreatie rijden vervoermiddel voertuig
🛻 pick-up auto bestelbak laadbakwagen transport truck vervoer vracht
🚚 bestelbus bestelwagen bezorging levering pakketdienst truck vervoermiddel voertuig
🚛 truck vervoermiddel voertuig vrachtauto vrachtwagen met oplegger
🚜 tractor trekker vervoermiddel voertuig
🏎️ raceauto formule 1 racen racewagen vervoermiddel voertuig vroem
🏍️ motor racen vervoermiddel voertuig
🛵 scooter brommer motor vervoermiddel voertuig
🦽 rolstoel duwen toegankelijkheid zitten
🦼 elektrische rolstoel rijden toegankelijkheid wiel
🛺 riksja auto azië thailand tuktuk vervoer wagen
🚲 fietsen rijwiel spinning vervoermiddel voertuig
🛴 autoped steppen vervoermiddel voertuig
🛹 skateboard deck skaten skater wielen
🛼 hobby rollerskates rolschaatsen skaten sporten
🚏 bushalte
🛣️ autosnelweg
🛤️ treinspoor
🛢️ olievat
⛽ benzinestation benzinepomp brandstof
🛞 wiel auto band cirkel draaien velgen vervoer voertuig
🚨 zwaailicht van politieauto alarm baken draaiend noodgeval sirene waarschuwing
🚥 horizontaal verkeerslicht stoplicht verkeerslichten
🚦 verticaal verkeerslicht kruising stoplicht verkeerslichten
🛑 stopteken achthoekig bord verkeersteken
🚧 bouwwerkzaamheden barricade
⚓ anker hulpmiddel schip
🛟 reddingsboei drijven redden reddingsgordel reddingsvest veiligheid verdrinken zwemmen
⛵ zeilboot jachthaven vaartuig vervoermiddel zee
🛶 kano boot kajak vaartuig vervoermiddel
🚤 speedboot jacht luxe miljonair reizen vaartuig zomer
🛳️ passagiersschip veerboot vervoermiddel voertuig
⛴️ veerboot passagier veerpont
🛥️ motorboot vaartuig vervoermiddel
🚢 boot passagiersschip titanic vaartuig
✈️ vliegtuig luchtvaartuig reizen vervoermiddel vliegen vliegmachine
🛩️ vliegtuigje jet klein vliegtuig luchtvaartuig vervoermiddel vliegmachine
🛫 vertrek van vliegtuig inchecken opstijgen vertrekken vervoermiddel vliegmachine voertuig
🛬 aankomst van vliegtuig aankomen landen landing vervoermiddel vliegmachine voertuig
🪂 activiteit deltavliegen hanggliden parachutespringen parasailen skydiven
💺 treinstoel vliegtuigstoel
🚁 helikopter roflcopter roflkopter vervoermiddel voertuig
🚟 zweeftrein hangend spoor vervoermiddel voertuig zwevend
🚠 bergkabelbaan gondel skilift vervoermiddel voertuig
🚡 kabelbaan gondel transportbaan vervoermiddel voertuig
🛰️ satelliet ruimtevaart
🚀 raket lancering ruimtereis vervoermiddel voertuig
🛸 vliegende schotel aliens buitenaardse wezens science fiction ufo vervoermiddel voertuig
🛎️ piccolobel baliebel hotel
🧳 bagage inpakken reis reizen rolkoffer trolley
⌛ zandloper tijd timer
⏳ zandloper met stromend zand tijd timer
⌚ klok polshorloge tijd
⏰ wekker alarm klok tijd
⏱️ stopwatch klok timer
⏲️ keukenwekker klok kookwekker timer
🕰️ pendule staande klok tijd
🕛 twaalf uur 1200 klok tijd
🕧 half één 0030 1230 dertig klok tijd twaalf uur
🕐 één uur 0100 1300 klok tijd
🕜 half twee 130 1330 dertig een één klok tijd
🕑 twee uur 0200 1400 klok tijd
🕝 half drie 1430 230 dertig klok tijd twee
🕒 drie uur 0300 1500 klok tijd
🕞 half vier 1530 330 dertig drie klok tijd
🕓 vier uur 0400 1600 klok tijd
🕟 half vijf 1630 430 dertig klok tijd vier
🕔 vijf uur 0500 1700 klok
🕠 half zes 0530 1730 dertig klok tijd vijf
🕕 zes uur 0600 1800 klok tijd
🕡 half zeven 0630 1830 dertig klok tijd zes
🕖 zeven uur 0700 1900 klok tijd
🕢 half acht 0730 1930 dertig klok tijd zeven
🕗 acht uur 0800 2000 klok tijd
🕣 half negen 0830 2030 acht dertig klok tijd
🕘 negen uur 0900 2100 klok tijd
🕤 half tien 0930 2130 dertig klok negen tijd
🕙 tien uur 1000 2200 klok tijd
🕥 half elf 1030 2230 dertig klok tien tijd
🕚 elf uur 1100 2300 klok tijd
🕦 half twaalf 1130 2330 dertig elf klok tijd
🌑 nieuwe maan avond donker maansverduistering ruimte
🌒 jonge maansikkel avond ruimte wassende halvemaan
🌓 maan in eerste kwartier avond ruimte
🌔 wassende maan avond bolvormig ruimte tussen halve maan en volle maan
🌕 volle maan avond ruimte
🌖 afnemende maan avond bolvormig ruimte tussen halve maan en volle maan wassend
🌗 maan in laatste kwartier avond ruimte
🌘 asgrauwe maan afnemende halvemaan avond maansikkel nacht ruimte
🌙 maansikkel avond halvemaan ramadan ruimte slapen
🌚 nieuwe maan met gezicht avond nieuwe maan-gezicht ruimte
🌛 maan met gezicht in eerste kwartier avond maan in eerste kwartier met gezicht ruimte slapen
🌜 maan met gezicht in laatste kwartier avond maan in laatste kwartier met gezicht ruimte slapen
🌡️ thermometer koorts weer
☀️ felle zon helder stralen weer zonnig
🌝 volle maan met gezicht avond heldere maan ruimte
🌞 zon met gezicht helder warm weer zonneschijn
🪐 planeet met ringen heelal ruimte saturnus zonnestelsel zwaarmoedig
⭐ witte middelgrote ster
🌟 stralende ster fonkelend schitterend schittering
🌠 vallende ster hemel ruimte
🌌 melkweg ruimte
☁️ wolk weer
⛅ weer zon achter wolken
⛈️ wolk met bliksem en regen onweer
🌤️ zon achter kleine wolk weer
🌥️ zon achter grote wolk weer
🌦️ zon achter regenwolk weer zon achter wolk met regen
🌧️ wolk met regen weer
🌨️ wolk met sneeuw koud weer winter
🌩️ wolk met bliksem weer
🌪️ tornado storm weer wervelwind wolk
🌫️ mist bewolkt weer
🌬️ gezicht dat wind blaast blazen weer wind met gezicht wolk
🌀 cycloon duizelig spiraal twister tyfoon weer
🌈 regenboog genderqueer glbt homoseksueel lesbisch lgbtq lgtbqia lhbt natuur pride transgender weer
🌂 ingevouwen paraplu dichte paraplu kleding regen weer
☂️ geopende paraplu kleding open paraplu regen weer
☔ paraplu met regendruppels kleding weer
⛱️ strandparasol parasol op de grond regen zon
⚡ hoog voltage bliksem donderslag elektriciteit elektrisch gevaar schok spanning
❄️ sneeuwvlok koud weer
☃️ sneeuwpop koud weer
⛄ sneeuwpop zonder sneeuwvlokken koud
☄️ komeet ruimte vuurbal
🔥 vuur brand heet hulpmiddel vlam
💧 druppel bedroefd koud strip water weer zweet
🌊 golfsurfen golven japan kanagawa oceaan water weer zee`,
  objekte: `👓 bijziend brillen kleding oog verziend zonnebril
🕶️ zonnebril brillen donker oog
🥽 oogscherm bescherming bril duiken lassen zwemmen
🥼 labjas dokter dr. experiment kleding wetenschapper wit
🦺 veiligheidsvest gevaarlijk noodgeval
👔 stropdas formeel kleding overhemd pak
👕 t-shirt blauw shirt kraag poloshirt vrijetijdskleding
👖 spijkerbroek jeans kleding
🧣 sjaal koud nek
🧤 handschoenen
🧥 jas blazer brr jack koud warm aankleden
🧦 sokken kousen
👗 blauwe jurk dansen kledingstuk sjiek winkelen
👘 kimono japans japon kleding
🥻 sari jurk kledij kleding
🩱 badpak uit één stuk strand zomer zwembad zwemgerief zwemmen zwempak
🩲 slip onderbroek ondergoed sporten strand zwembroek zwemgerief zwemkleding zwemmen
🩳 korte broek badpak ondergoed zwem
👙 bikini zwembad zwemkleding zwemmen
👚 dameskleding blouse shirt
🪭 opvouwbare waaier afkoelen dansen fladderen heet verlegen
👛 accessoire beurs geld uitgeven kleding knip munt portefeuille roze portemonnee winkelen
👜 handtas accessoire kleding modieuze tas winkelen
👝 tasje accessoire clutch enveloptas handtas kleding
🛍️ boodschappentassen hotel winkelen
🎒 schooltas boekentas rugzak
🩴 teenslipper sandaal sandalen schoen strandslipper zōri
👞 herenschoen formeel kleding leren schoen man nette schoen
👟 sportschoen atletiek hardlopen kleding rennen sneaker sporten
🥾 wandelschoen backpacken bruin buiten kamperen laars wandelen
🥿 platte schoen ballerina’s comfortabel flatjes instapper slip-on
👠 schoen met hoge hak kleding naaldhak pump stiletto vrouw
👡 damessandaal hoge hak kleding muiltje schoen met open teen vrouw
🩰 balletschoenen ballerina dansen pirouette spitzen
👢 dameslaars kleding schoen vrouw
🪮 haarkam afro kroes
👑 kroon adel game of thrones kleding koningin koninklijk middeleeuwen vorstin
👒 dameshoed hoed met strik kleding vrouw
🎩 hoge hoed fancy formeel goochelen goochelhoed hoog kleding
🎓 academische baret afstuderen feest hoed kleding opleiding student
🧢 pet baseballcap hoofddeksel
🪖 legerhelm krijger militair oorlog soldaat vechter voorwerp
⛑️ helm van reddingswerker gezicht hoed hulp kruis werknemer
📿 gebedssnoer gebedsketting gebedskralen geloof kleding
💄 lippenstift afspraakje cosmetica date make-up opmaken
💍 ring bruiloft diamant glinsteren romantiek schitteren trouwen verloving
💎 edelsteen bruiloft diamant juweel romantiek trouwen verloving
🔇 speaker uit dempen geen geluid geluid uit luidspreker mute stil volume
🔈 speaker laag volume luidspreker zacht
🔉 speaker aan gemiddeld volume luidspreker
🔊 speaker luid hard hoog volume luidspreker
📢 luidspreker megafoon toespraak toespreken
📣 communicatie geluid gouden megafoon juichen versterken
📯 posthoorn blaasinstrument jachthoorn
🔔 bel kerkklok luiden pauze rinkelen
🔕 doorgestreepte bel dempen geen geluid geluid uit niet toegestaan stilte
🎼 notenschift g-sleutel muziek partituur
🎵 muzieknoot achtste noten
🎶 muzieknoten achtste noten geluid noot
🎙️ studiomicrofoon muziek
🎚️ schuifregelaar muziek niveau schuifje volumeregelaar
🎛️ controleknoppen bediening muziek
🎤 microfoon geluid karaoke muziek zingen
🎧 hoofdtelefoon geluid koptelefoon oordopje
📻 radio entertainment muziek
🎷 saxofoon muziekinstrument
🎺 trompet muziekinstrument
🪗 accordeon bandoneon concertina instrument muziek trekzak
🎸 gitaar muziekinstrument stratocaster
🎹 piano keyboard muziekinstrument
🎻 viool muziekinstrument stradivarius
🪕 banjo besnaard muziek snaarinstrument spelen
🥁 drummen drumsticks muziekinstrument trommelen trommelstokken
🪘 hoge trom beat conga hoog instrument ritme
🪇 sambaballen instrument muziek percussie ratelen schudden
🪈 blokfluit dwarsfluit houtblazer muziek pijperfluit
📱 mobiele telefoon bellen communicatie smartphone
📲 mobiel met pijl bellen mobiele telefoon ontvangen smartphone
☎️ rode telefoon met hoorn vaste telefoon
📞 telefoonhoorn bellen
📟 pager pieper
📠 communicatie faxapparaat
🔋 batterij
🪫 batterij bijna leeg accu electronisch lege batterij weinig batterijlading
🔌 stekker elektriciteit elektrisch
💻 laptop notebook pc personal computer
🖥️ desktop beeldscherm computer monitor
🖨️ printer afdrukken computer
⌨️ toetsenbord computer
🖱️ computermuis
🖲️ trackball computer
💽 harddisk computer minidisc optisch
💾 floppydisk computer diskette opslaan
💿 optische schijf blu-ray cd-rom computer dvd
📀 dvd blu-ray cd computer optisch schijf
🧮 abacus berekenen optellen rekenmachine telraam
🎥 filmcamera bioscoop bollywood hollywood opnemen
🎞️ filmframes bioscoop filmrol films
📽️ filmprojector bioscoop video
🎬 klapbord actie entertainment filmklapper filmset opnames
📺 tv beeldbuis televisie
📷 fotocamera fotograferen selfie snap video
📸 camera met flitser fotograferen video
📹 videocamera camcorder
📼 videoband film vhs
🔍 vergrootglas naar links gericht gereedschap vergroten zoeken
🔎 vergrootglas naar rechts gericht gereedschap vergroten zoeken
🕯️ kaarslicht
💡 gloeilamp elektrisch idee licht peertje strip
🔦 zaklamp elektrisch licht zaklantaarn
🏮 rode papieren lantaarn bar licht rood
🪔 diya-lamp licht olie vlam
📔 versierd schrift decoratief notitieboekje omslag opleiding school schrijven
📕 gesloten boek bibliotheek educatie lezen onderwijs
📖 geopend boek
📗 groen boek bibliotheek educatie lezen onderwijs
📘 blauw boek bibliotheek educatie lezen onderwijs
📙 oranje boek bibliotheek educatie lezen onderwijs
📚 boeken educatie kennis lezen onderwijs opleiding school
📓 schrift notitieboek
📒 grootboek map notitieboek ringband schrift
📃 omkrullende pagina bladzijde document half opgerold papier pagina met krul
📜 papierrol perkamentpapier
📄 pagina met bovenzijde omhoog bladzijde document
📰 krant dagblad nieuwsblad voorpagina weekblad
🗞️ opgerolde krant dagblad nieuwsblad weekblad
📑 bladwijzertabs bladwijzers markering tabbladen
🔖 bladwijzer markering
🏷️ label
🪙 munt dollar euro geld goud metaal rijk schat zilver
💰 zak met geld dollar geldzak rijk
💴 yenbiljet bankbiljet briefgeld briefje valuta
💵 dollarbiljet bankbiljet briefgeld briefje valuta
💶 eurobiljet bankbiljet briefgeld briefje valuta
💷 pondbiljet bankbiljet briefgeld briefje valuta
💸 vliegend geld briefgeld dollar geld met vleugels vliegend bankbiljet
💳 creditcard bank betaalkaart geld krediet pinpas
🧾 kassabon administratie bewijs boekhouden boekhouding bonnetje factuur kwitantie rekening
💹 stijgende grafiek met yenteken bank geld groei markt stijging toenemend trend valuta
✉️ envelop brief e-mail
📧 e-mail brief post
📨 inkomende post binnengekomen brief e-mail elektronische post envelop ontvangen
📩 envelop met pijl brief communicatie e-mail omlaag post uitgaand verzenden verzonden
📤 postvak uit brief mail uitgaand verzonden
📥 postvak in brief inkomend mail ontvangen
📦 bezorging dichtgeplakte doos pakketje
📫 gesloten brievenbus met vlaggetje omhoog postbus
📪 gesloten brievenbus met vlaggetje omlaag postbus
📬 open brievenbus met vlaggetje omhoog postbus
📭 open brievenbus met vlaggetje omlaag postbus
📮 brief posten brievenbus met brief postbus
🗳️ stembus met stembiljet doos stem uitbrengen
✏️ potlood
✒️ kroontjespen met zwarte punt vulpen
🖋️ vulpen
🖊️ ballpoint balpen
🖌️ penseel schilderen schilderkwast verven
🖍️ rood krijtje
📝 memo aantekeningen opmerkingen papier potlood
💼 aktentas aktetas boekentas handtas kantoor
📁 bestandsmap
📂 geopende map geopende bestandsmap
🗂️ tabbladen index kaarten
📅 kalender datum
📆 scheurkalender
🗒️ schrijfblok met spiraal notitieblok
🗓️ kalender met spiraal blok jaarkalender omlegkalender
📇 kaartindex rolodex systeemkaarten
📈 diagram grafiek met stijgende trend groei positief
📉 daling diagram grafiek met dalende trend negatief
📊 staafdiagram staafgrafiek
📋 klembord notities to-dolijst
📌 punaise speld
📍 ronde speld kaart kopspeld locatie
📎 paperclip
🖇️ twee paperclips aan elkaar vastgemaakt
📏 liniaal meetinstrument meten rechte lijn wiskunde
📐 geodriehoek liniaal meetinstrument meten wiskunde
✂️ schaar gereedschap knippen
🗃️ kaartenbak archief
🗄️ archiefkast archiveren
🗑️ prullenmand prullenbak recyclen
🔒 gesloten slot privé
🔓 geopend hangslot gekraakt slot open slot openen
🔏 slot met pen inkt privacy slot met vulpen
🔐 gesloten slot met sleutel beveiligd slok
🔑 sleutel beveiligd op slot openen wachtwoord
🗝️ oude sleutel aanwijzing ouderwetse sleutel slot
🔨 hamer gereedschap timmeren
🪓 bijl gereedschap hakken houthakker splijten
⛏️ pikhouweel gereedschap mijnbouw
⚒️ twee hamers gereedschap hamer en pikhouweel
🛠️ hamer en moersleutel gereedschap klussen
🗡️ dolk mes wapen
⚔️ gekruiste zwaarden degens gekruist wapen
💣 cartoonbom explosie gevaarlijk ontploffing strip
🪃 boemerang australië buiten reactie spel terugslag
🏹 pijl en boog boogschieten boogschutter horoscoop sport sterrenbeeld wapen
🛡️ schild bescherming middeleeuwen wapen
🪚 houtzaag afzagen gereedschap timmeren timmerman voorwerp
🔧 moersleutel engelse sleutel gereedschap schroefsleutel
🪛 schroevendraaier gereedschap klussen repareren schroef
🔩 bout en moer gereedschap
⚙️ tandwiel gereedschap instellingen radertje tandrad
🗜️ lijmklem bankschroef gereedschap samendrukken
⚖️ dierenriem gerechtigheid gewichten horoscoop libra sterrenbeeld weegschaal in balans
🦯 taststok blindenstok lopen toegankelijkheid
🔗 schakels twee ringen
⛓️ kettingen
🪝 haak aanbeveling bocht hengel kronkel vangen verstrikken vissen
🧰 gereedschapskist doos monteur rode kist
🧲 magneet aantrekkingskracht hoefijzer magnetisch positief negatief uvormig
🪜 ladder klimmen omhoog omlaag sport trede voorwerp
⚗️ distilleerkolf gereedschap scheikunde
🧪 reageerbuis chemicus experiment laboratorium scheikunde scheikundige wetenschap
🧫 petrischaal bacterie bacteriën biologe biologie bioloog cultuur kweek laboratorium
🧬 dna biologe bioloog evolutie genetica genetisch leven
🔬 microscoop experiment gereedschap instrument laboratorium onderzoek wetenschap
🔭 telescoop buitenaards leven gereedschap heelal instrument sterrenkijker wetenschap
📡 satellietschotel antenne communicatie
💉 injectiespuit dokter gereedschap griep medicijn naald vaccinatie ziek
🩸 bloeddruppel bloeden donatie medicijnen menstruatie verwonding
💊 pil dokter geneeskunde medicatie medicijn vitamine ziek
🩹 pleister bloed pijn snee verband wond ziekenhuis
🩼 kruk gewond handicap lopen mobiliteitshulp wandelstok
🩺 stethoscoop arts dokter geneeskunde hart medicijnen ziekenhuis
🩻 röntgenfoto borstkas botten dokter medisch ribben skelet ziekenhuis
🚪 achterdeur gesloten deur voordeur
🛗 hijstoestel machine omhoog omlaag personenlift toegankelijkheid voorwerp
🪞 make-up opmaken reflectie reflector speculum spiegelbeeld spiegels voorwerp weerspiegeling
🪟 doorzichtig frisse lucht kijken opening raamkozijn uitzicht venster voorwerp
🛏️ bed hotel slapen
🛋️ bank en lamp hotel sofa
🪑 hoge stoel meubelstuk zetel zitten
🚽 toilet wc
🪠 ontstopper loodgieter poep wc zuiger zuigkracht
🚿 douchekop water
🛁 badkuip met douche
🪤 muizenval kaas lokken valstrik vangen
🪒 scheermes baard badkamer mesjes scheren scherp voorwerp
🧴 lotionfles huidcrème hydraterende lotion lotion flacon moisturizer shampoo zonnebrandcrème zonnebrandolie
🧷 veiligheidsspeld luierspeld punk
🧹 bezemsteel heks schoonmaken vegen
🧺 boeren landbouw oogsten picknick wasgoed wasmand
🧻 rol papier closetrol keukenrol papieren handdoek toiletpapier toiletrol wc-papier wc-rol
🪣 aker dweilen poetsen putemmer schoonmaken vat voorwerp water
🧼 baden inzepen schoonmaken schuim stuk zeep wassen zeepbakje zeephouder
🫧 zeepbellen bad bubbels onderwater schoon wassen
🪥 tandenborstel badkamer hygiëne poetsen tandheelkunde toiletartikelen
🧽 spons absorberend baden poreus schoonmaken schrobben
🧯 brandblusapparaat blussen brandblusser doven vuur
🛒 winkelwagen boodschappen shoppen wagentje winkelen
🚬 sigaret roken
⚰️ doodskist vampier
🪦 grafsteen begraafplaats begrafenis dood grafzerk kerkhof overleden voorwerp
⚱️ urn as begrafenis dood
🧿 nazar-amulet bedel blauw boze oog kraal talisman
🪬 hamsa amulet bescherming fatima geluk handpalm maria mirjam oog
🗿 moai-beeld beelden gezicht paaseiland reizen standbeeld
🪧 plakkaat bord demonstratie mars poster protesteren slogan voorwerp
🪪 legitimatiebewijs beveiliging id-kaart identificatie identiteitskaart overheid vergunning`,
  symbole: `🏧 pinautomaat atm bank contant geautomatiseerd geld pinnen teken
🚮 prullenbaksymbool afval teken vuilnisbak
🚰 drinkwater drinkbaar
♿ rolstoelsymbool handicap toegang
🚹 herentoilet man plee urinoir wc
🚺 damestoilet plee vrouw wc
🚻 toiletten plee wc
🚼 babysymbool verschonen
🚾 wc toilet wasgelegenheid water
🛂 paspoortcontrole
🛃 douane inpakken
🛄 bagage afhalen aangekomen ingecheckt inpakken klaar koffer ophalen reisje reizen tassen vliegtuig
🛅 bagagekluis achtergelaten kluisje koffer
⚠️ waarschuwing voorzichtig
🚸 overstekende kinderen oversteekplaats verkeer voetganger
⛔ geen toegang belemmerd doorgang ingang mislukt niet verboden verkeer
🚫 verboden nee niet roken toegang
🚳 geen fietsen nee niet verboden
🚭 niet roken nee verboden
🚯 geen afval weggooien niet verboden zwerfvuil
🚱 geen drinkwater droog niet drinkbaar verboden
🚷 geen voetgangers nee niet verboden
📵 geen mobiele telefoon nee niet telefoons verboden
🔞 niemand onder de 18 achttien beperking één leeftijd minderjarig nee niet verboden
☢️ radioactief teken
☣️ biologisch gevaar teken
⬆️ pijl omhoog noord windrichting
↗️ pijl rechtsomhoog noordoost rechtsboven windrichting
➡️ pijl naar rechts oost windrichting
↘️ pijl rechtsomlaag rechtsonder windrichting zuidoost
⬇️ pijl omlaag windrichting zuid
↙️ pijl linksomlaag linksonder windrichting zuidwest
⬅️ pijl naar links west windrichting
↖️ pijl linksomhoog linksboven noordwest windrichting
↕️ pijl omhoog en omlaag
↔️ pijl naar links en rechts
↩️ pijl naar rechts die naar links draait gebogen
↪️ pijl naar links die naar rechts draait gebogen
⤴️ pijl naar rechts die omhoog draait
⤵️ pijl naar rechts die omlaag draait gebogen
🔃 verticale pijlen met de klok mee opnieuw laden verticaal verversen
🔄 pijlen tegen de klok in déjà knop linksom vernieuwen vu weer
🔙 back-pijl
🔚 end-pijl
🔛 on!-pijl teken
🔜 soon-pijl onderweg zo terug
🔝 top-pijl omhoog
🛐 gebedsruimte bidden godsdienst plaats religie
⚛️ atoomsymbool atheïst
🕉️ om-symbool hindoeïsme religie
✡️ davidster jodendom joods religie
☸️ wiel van dharma boeddhistisch religie
☯️ yin en yang leven moeilijk religie taoist totaal
✝️ christelijk kruis christus latijns religie
☦️ russisch kruis christelijk orthodox religie
☪️ wassende maan en ster islam moslim ramadan religie
☮️ vredessymbool helend vredig
🕎 menora hannuka jodendom joods kandelaar religie
🔯 zespuntige ster geluk jodendom joods met stip
🪯 khanda religie sikh
♈ ram (sterrenbeeld) aries dierenriem horoscoop
♉ stier (sterrenbeeld) dierenriem horoscoop taurus
♊ tweelingen (sterrenbeeld) dierenriem gemini horoscoop
♋ kreeft (sterrenbeeld) cancer dierenriem horoscoop
♌ leeuw (sterrenbeeld) dierenriem horoscoop leo
♍ maagd (sterrenbeeld) dierenriem horoscoop virgo
♎ weegschaal (sterrenbeeld) balans dierenriem gerechtigheid horoscoop libra
♏ schorpioen (sterrenbeeld) dierenriem horoscoop scorpio scorpius
♐ boogschutter (sterrenbeeld) dierenriem horoscoop sagittarius
♑ steenbok (sterrenbeeld) capricorn dierenriem horoscoop
♒ waterman (sterrenbeeld) aquarius dierenriem drager horoscoop
♓ vissen (sterrenbeeld) dierenriem horoscoop pisces
⛎ slangendrager (sterrenbeeld) dierenriem horoscoop ophiuchus serpent
🔀 knop voor shuffle gekruist nummers pijl
🔁 knop voor herhalen met de klok mee pijl
🔂 knop voor één herhalen één keer enkel met de klok mee pijl
▶️ knop voor afspelen driehoek pijl rechts
⏩ knop voor snel vooruitspoelen dubbel pijl
⏭️ knop voor volgende nummer driehoek pijl scène
⏯️ knop voor afspelen of pauzeren driehoek pijl rechts
◀️ knop voor terugspoelen achteruit driehoek links pijl
⏪ knop voor versneld terugspoelen dubbele pijl links
⏮️ knop voor vorige nummer driehoek laatste pijl scène
🔼 knop voor omhoog pijl rood
⏫ knop voor versneld omhoog dubbel pijl
🔽 knop voor omlaag beneden pijl rood
⏬ knop voor versneld omlaag dubbel pijl
⏸️ pauzeknop dubbel streep verticaal
⏹️ knop voor stoppen vierkant
⏺️ knop voor opnemen rondje
⏏️ knop voor uitwerpen
🎦 knop voor filmen bioscoop camera
🔅 knop voor lagere helderheid dimmen laag
🔆 knop voor hogere helderheid licht
📶 mobiel signaal antenne communicatie streepjes telefoon
🛜 draadloos computer internet netwerk
📳 trilstand communicatie mobiel modus telefoon trillen
📴 telefoon uit mobiel
♀️ vrouwelijkheidssymbool
♂️ mannelijkheidssymbool
⚧️ transgendersymbool
✖️ vermenigvuldigen × annuleren teken x
➕ plus +
➖ min - − dikgedrukt teken wiskunde
➗ delen ÷ deling dikgedrukt teken wiskunde
🟰 vetgedrukt gelijkteken dikgedrukt gelijkheid is gelijk aan uitkomst wiskunde
♾️ oneindig eeuwig grenzeloos universeel
‼️ dubbel uitroepteken !! interpunctie
⁉️ uitroepteken en vraagteken !? interpunctie vraagteken-uitroepteken
❓ rood vraagteken ? interpunctie
❔ wit vraagteken ? contour interpunctie
❕ wit uitroepteken ! contour interpunctie
❗ rood uitroepteken ! interpunctie
〰️ golvend streepje interpunctie
💱 geld wisselen bank valuta
💲 vetgedrukt dollarteken betalen dikgedrukt dollarteken geld munteenheid valuta
⚕️ esculaap medicijnen medisch staf symbool
♻️ recycling-symbool recycle
⚜️ fleur de lis fleur-de-lis ridders
🔱 drietand-symbool anker embleem gereedschap poseidon schip
📛 naamkaartje badge
🔰 japans symbool voor beginner blad chevron geel gereedschap groen
⭕ lege rode cirkel groot hol rood vet
✅ knop voor vinkje ✓ afgevinkt check gedaan klaar markeren voltooid
☑️ vinkje in vak ✓ check klaar stem uit
✔️ vinkje ✓ afgevinkt check dikgedrukt klaar teken
❌ kruisteken × annuleren vermenigvuldigen vermenigvuldiging x
❎ knop voor kruis × teken vermenigvuldigen vermenigvuldiging vierkant x
➰ gekrulde lus gedraaid
➿ dubbele gekrulde lus krullend
〽️ rolwisselingsmarkering teken
✳️ achtpuntige asterisk *
✴️ achtpuntige ster *
❇️ sprankeling *
©️ copyright
®️ gedeponeerd
™️ handelsmerksymbool tm
#️⃣ #
*️⃣ *
0️⃣ toets 0 nul
1️⃣ toets 1 een
2️⃣ toets 2 twee
3️⃣ toets 3 drie
4️⃣ toets 4 vier
5️⃣ toets 5 vijf
6️⃣ toets 6 zes
7️⃣ toets 7 zeven
8️⃣ toets 8 acht
9️⃣ toets 9 negen
🔟 10
🔠 hoofdletters abcd invoeren latijns
🔡 kleine letters abcd invoeren latijns
🔢 cijfers 1234 invoeren
🔣 symbolen & % ♪ 〒 invoeren
🔤 latijns alfabet abc invoeren letters
🅰️ bloedgroep a knop
🆎 bloedgroep ab knop
🅱️ bloedgroep b knop
🆑 cl-knop
🆒 cool-knop
🆓 free-knop
ℹ️ informatie
🆔 id-knop identiteit
Ⓜ️ m in cirkel
🆕 new-knop
🆖 ng-knop
🅾️ bloedgroep o knop
🆗 ok-knop oké
🅿️ p-knop parkeren
🆘 sos-knop help
🆙 up!-knop teken
🆚 vs-knop versus
🈁 japans teken voor ‘hier’ katakana knop
🈂️ japans teken voor ‘dienstenheffing’ katakana knop service
🈷️ japans teken voor ‘maandelijks bedrag’ ideogram knop
🈶 japans teken voor ‘niet gratis’ ideogram knop kosten
🈯 japans teken voor ‘gereserveerd’ ideogram knop
🉐 japans teken voor ‘koopje’ ideogram knop
🈹 japans teken voor ‘korting’ ideogram knop
🈚 japans teken voor ‘gratis’ ideogram knop kosten
🈲 japans teken voor ‘verboden’ ideogram knop
🉑 japans teken voor ‘acceptabel’ ideogram knop
🈸 japans teken voor ‘toepassing’ ideogram knop
🈴 japans teken voor ‘voldoende (cijfer)‘ ideogram knop
🈳 japans teken voor ‘plaats vrij’ ideogram knop
㊗️ japans teken voor ‘gefeliciteerd’ ideogram knop
㊙️ japans teken voor ‘geheim’ ideogram knop
🈺 japans teken voor ‘geopend’ bedrijf ideogram knop
🈵 japans teken voor ‘vol geen plaats’ ideogram knop
🔴 rode cirkel geometrisch rood
🟠 oranje cirkel
🟡 gele cirkel geel
🟢 groene cirkel
🔵 blauwe cirkel geometrisch
🟣 paarse cirkel
🟤 bruine cirkel
⚫ zwarte cirkel geometrisch
⚪ witte cirkel geometrisch
🟥 rood vierkant kaart penalty
🟧 oranje vierkant
🟨 geel vierkant kaart penalty
🟩 groen vierkant
🟦 blauw vierkant
🟪 paars vierkant
🟫 bruin vierkant
⬛ groot zwart vierkant geometrisch
⬜ groot wit vierkant geometrisch
◼️ middelgroot zwart vierkant geometrisch
◻️ middelgroot wit vierkant
◾ klein tot middelgroot zwart vierkant geometrisch
◽ klein tot middelgroot wit vierkant geometrisch
▪️ klein zwart vierkant geometrisch
▫️ klein wit vierkant geometrisch
🔶 grote oranje ruit diamant geometrisch groot
🔷 grote blauwe ruit diamant geometrisch groot
🔸 kleine oranje ruit diamant geometrisch
🔹 kleine blauwe ruit diamant geometrisch
🔺 rode omhoogwijzende driehoek geometrisch rood
🔻 rode omlaagwijzende driehoek geometrisch rood
💠 ruitvorm met stip erin diamant geometrisch strip
🔘 keuzerondje geometrisch knop radio
🔳 witte vierkante knop geometrisch omlijnd
🔲 zwarte vierkante knop geometrisch`,
  flaggen: `🏁 geblokte vlag finish formule 1 racen sport
🚩 driehoekige vlag golf locatie puntvlag
🎌 gekruiste vlaggen feest japans
🏴 zwarte vlag wapperend
🏳️ witte vlag wapperend
🏳️‍🌈 regenboogvlag biseksueel glbtq homoseksueel lesbisch lgbtqia lhbt pride queer transgender twijfelend
🏳️‍⚧️ transgendervlag lichtblauw roze wit
🏴‍☠️ piratenvlag jolly roger piraat plunderen schat
🇦🇨 vlag ascension
🇦🇩 vlag andorra
🇦🇪 vlag verenigde arabische emiraten
🇦🇫 vlag afghanistan
🇦🇬 vlag antigua en barbuda
🇦🇮 vlag anguilla
🇦🇱 vlag albanië
🇦🇲 vlag armenië
🇦🇴 vlag angola
🇦🇶 vlag antarctica
🇦🇷 vlag argentinië
🇦🇸 vlag amerikaans-samoa
🇦🇹 vlag oostenrijk
🇦🇺 vlag australië
🇦🇼 vlag aruba
🇦🇽 vlag åland
🇦🇿 vlag azerbeidzjan
🇧🇦 vlag bosnië en herzegovina
🇧🇧 vlag barbados
🇧🇩 vlag bangladesh
🇧🇪 vlag belgië
🇧🇫 vlag burkina faso
🇧🇬 vlag bulgarije
🇧🇭 vlag bahrein
🇧🇮 vlag burundi
🇧🇯 vlag benin
🇧🇱 vlag saint-barthélemy
🇧🇲 vlag bermuda
🇧🇳 vlag brunei
🇧🇴 vlag bolivia
🇧🇶 vlag caribisch nederland
🇧🇷 vlag brazilië
🇧🇸 vlag bahama’s
🇧🇹 vlag bhutan
🇧🇻 vlag bouveteiland
🇧🇼 vlag botswana
🇧🇾 vlag belarus
🇧🇿 vlag belize
🇨🇦 vlag canada
🇨🇨 vlag cocoseilanden
🇨🇩 vlag congo-kinshasa
🇨🇫 vlag centraal-afrikaanse republiek
🇨🇬 vlag congo-brazzaville
🇨🇭 vlag zwitserland
🇨🇮 vlag ivoorkust
🇨🇰 vlag cookeilanden
🇨🇱 vlag chili
🇨🇲 vlag kameroen
🇨🇳 vlag china
🇨🇴 vlag colombia
🇨🇵 vlag clipperton
🇨🇷 vlag costa rica
🇨🇺 vlag cuba
🇨🇻 vlag kaapverdië
🇨🇼 vlag curaçao
🇨🇽 vlag christmaseiland
🇨🇾 vlag cyprus
🇨🇿 vlag tsjechië
🇩🇪 vlag duitsland
🇩🇬 vlag diego garcia
🇩🇯 vlag djibouti
🇩🇰 vlag denemarken
🇩🇲 vlag dominica
🇩🇴 vlag dominicaanse republiek
🇩🇿 vlag algerije
🇪🇦 vlag ceuta en melilla
🇪🇨 vlag ecuador
🇪🇪 vlag estland
🇪🇬 vlag egypte
🇪🇭 vlag westelijke sahara
🇪🇷 vlag eritrea
🇪🇸 vlag spanje
🇪🇹 vlag ethiopië
🇪🇺 vlag europese unie
🇫🇮 vlag finland
🇫🇯 vlag fiji
🇫🇰 vlag falklandeilanden
🇫🇲 vlag micronesia
🇫🇴 vlag faeröer
🇫🇷 vlag frankrijk
🇬🇦 vlag gabon
🇬🇧 vlag verenigd koninkrijk
🇬🇩 vlag grenada
🇬🇪 vlag georgië
🇬🇫 vlag frans-guyana
🇬🇬 vlag guernsey
🇬🇭 vlag ghana
🇬🇮 vlag gibraltar
🇬🇱 vlag groenland
🇬🇲 vlag gambia
🇬🇳 vlag guinee
🇬🇵 vlag guadeloupe
🇬🇶 vlag equatoriaal-guinea
🇬🇷 vlag griekenland
🇬🇸 vlag zuid-georgia en zuidelijke sandwicheilanden
🇬🇹 vlag guatemala
🇬🇺 vlag guam
🇬🇼 vlag guinee-bissau
🇬🇾 vlag guyana
🇭🇰 vlag hongkong sar van china
🇭🇲 vlag heard en mcdonaldeilanden
🇭🇳 vlag honduras
🇭🇷 vlag kroatië
🇭🇹 vlag haïti
🇭🇺 vlag hongarije
🇮🇨 vlag canarische eilanden
🇮🇩 vlag indonesië
🇮🇪 vlag ierland
🇮🇱 vlag israël
🇮🇲 vlag isle of man
🇮🇳 vlag india
🇮🇴 vlag brits indische oceaanterritorium
🇮🇶 vlag irak
🇮🇷 vlag iran
🇮🇸 vlag ijsland
🇮🇹 vlag italië
🇯🇪 vlag jersey
🇯🇲 vlag jamaica
🇯🇴 vlag jordanië
🇯🇵 vlag japan
🇰🇪 vlag kenia
🇰🇬 vlag kirgizië
🇰🇭 vlag cambodja
🇰🇮 vlag kiribati
🇰🇲 vlag comoren
🇰🇳 vlag saint kitts en nevis
🇰🇵 vlag noord-korea
🇰🇷 vlag zuid-korea
🇰🇼 vlag koeweit
🇰🇾 vlag kaaimaneilanden
🇰🇿 vlag kazachstan
🇱🇦 vlag laos
🇱🇧 vlag libanon
🇱🇨 vlag saint lucia
🇱🇮 vlag liechtenstein
🇱🇰 vlag sri lanka
🇱🇷 vlag liberia
🇱🇸 vlag lesotho
🇱🇹 vlag litouwen
🇱🇺 vlag luxemburg
🇱🇻 vlag letland
🇱🇾 vlag libië
🇲🇦 vlag marokko
🇲🇨 vlag monaco
🇲🇩 vlag moldavië
🇲🇪 vlag montenegro
🇲🇫 vlag saint-martin
🇲🇬 vlag madagaskar
🇲🇭 vlag marshalleilanden
🇲🇰 vlag noord-macedonië
🇲🇱 vlag mali
🇲🇲 vlag myanmar (birma)
🇲🇳 vlag mongolië
🇲🇴 vlag macau sar van china
🇲🇵 vlag noordelijke marianen
🇲🇶 vlag martinique
🇲🇷 vlag mauritanië
🇲🇸 vlag montserrat
🇲🇹 vlag malta
🇲🇺 vlag mauritius
🇲🇻 vlag maldiven
🇲🇼 vlag malawi
🇲🇽 vlag mexico
🇲🇾 vlag maleisië
🇲🇿 vlag mozambique
🇳🇦 vlag namibië
🇳🇨 vlag nieuw-caledonië
🇳🇪 vlag niger
🇳🇫 vlag norfolk
🇳🇬 vlag nigeria
🇳🇮 vlag nicaragua
🇳🇱 vlag nederland
🇳🇴 vlag noorwegen
🇳🇵 vlag nepal
🇳🇷 vlag nauru
🇳🇺 vlag niue
🇳🇿 vlag nieuw-zeeland
🇴🇲 vlag oman
🇵🇦 vlag panama
🇵🇪 vlag peru
🇵🇫 vlag frans-polynesië
🇵🇬 vlag papoea-nieuw-guinea
🇵🇭 vlag filipijnen
🇵🇰 vlag pakistan
🇵🇱 vlag polen
🇵🇲 vlag saint-pierre en miquelon
🇵🇳 vlag pitcairneilanden
🇵🇷 vlag puerto rico
🇵🇸 vlag palestijnse gebieden
🇵🇹 vlag portugal
🇵🇼 vlag palau
🇵🇾 vlag paraguay
🇶🇦 vlag qatar
🇷🇪 vlag réunion
🇷🇴 vlag roemenië
🇷🇸 vlag servië
🇷🇺 vlag rusland
🇷🇼 vlag rwanda
🇸🇦 vlag saoedi-arabië
🇸🇧 vlag salomonseilanden
🇸🇨 vlag seychellen
🇸🇩 vlag soedan
🇸🇪 vlag zweden
🇸🇬 vlag singapore
🇸🇭 vlag sint-helena
🇸🇮 vlag slovenië
🇸🇯 vlag spitsbergen en jan mayen
🇸🇰 vlag slowakije
🇸🇱 vlag sierra leone
🇸🇲 vlag san marino
🇸🇳 vlag senegal
🇸🇴 vlag somalië
🇸🇷 vlag suriname
🇸🇸 vlag zuid-soedan
🇸🇹 vlag sao tomé en principe
🇸🇻 vlag el salvador
🇸🇽 vlag sint-maarten
🇸🇾 vlag syrië
🇸🇿 vlag eswatini
🇹🇦 vlag tristan da cunha
🇹🇨 vlag turks- en caicoseilanden
🇹🇩 vlag tsjaad
🇹🇫 vlag franse gebieden in de zuidelijke indische oceaan
🇹🇬 vlag togo
🇹🇭 vlag thailand
🇹🇯 vlag tadzjikistan
🇹🇰 vlag tokelau
🇹🇱 vlag oost-timor
🇹🇲 vlag turkmenistan
🇹🇳 vlag tunesië
🇹🇴 vlag tonga
🇹🇷 vlag turkije
🇹🇹 vlag trinidad en tobago
🇹🇻 vlag tuvalu
🇹🇼 vlag taiwan
🇹🇿 vlag tanzania
🇺🇦 vlag oekraïne
🇺🇬 vlag oeganda
🇺🇲 vlag kleine afgelegen eilanden van de verenigde staten
🇺🇳 vlag verenigde naties
🇺🇸 vlag verenigde staten
🇺🇾 vlag uruguay
🇺🇿 vlag oezbekistan
🇻🇦 vlag vaticaanstad
🇻🇨 vlag saint vincent en de grenadines
🇻🇪 vlag venezuela
🇻🇬 vlag britse maagdeneilanden
🇻🇮 vlag amerikaanse maagdeneilanden
🇻🇳 vlag vietnam
🇻🇺 vlag vanuatu
🇼🇫 vlag wallis en futuna
🇼🇸 vlag samoa
🇽🇰 vlag kosovo
🇾🇪 vlag jemen
🇾🇹 vlag mayotte
🇿🇦 vlag zuid-afrika
🇿🇲 vlag zambia
🇿🇼 vlag zimbabwe
🏴󠁧󠁢󠁥󠁮󠁧󠁿 england
🏴󠁧󠁢󠁳󠁣󠁴󠁿 scotland
🏴󠁧󠁢󠁷󠁬󠁳󠁿 wales`,
}
