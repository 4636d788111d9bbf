// Written by scripts/emojis.ts; words from Unicode CLDR, © Unicode, Inc., Unicode License v3.
export const emojis = {
  smileys: `😀 szeroko uśmiechnięta twarz haha hehe roześmiana buźka
😃 uśmiechnięta twarz z otwartymi ustami buźka haha hehe radosny szczęśliwy wesoły
😄 uśmiechnięta twarz z otwartymi ustami i roześmianymi oczami buźka haha hehe wesoły zadowolenia
😁 szeroko uśmiechnięta twarz o roześmianych oczach buźka haha hehe wyszczerzone zęby
😆 uśmiechnięta twarz z przymrużonymi oczami buźka hahaha hehe lol rozbawienie satysfakcja wesoły
😅 uśmiechnięta twarz z otwartymi ustami oblana zimnym potem buźka gafa haha hehe kropla potu wesoły zawstydzony
🤣 tarza się ze śmiechu buźka haha hehe kulać się lol łza łzy płakać ze śmiechu śmieszne wesoły
😂 twarz ze łzami radości absurd buźka haha hehe lol łzy radości płacz śmiech śmieszne wesoły
🙂 lekko uśmiechnięta twarz buźka haha hehe miły wesoły
🙃 odwrócona twarz buźka do góry nogami haha hehe uśmiech wesoły
🫠 roztapiająca się twarz gorąco płynna twarz rozpuszczająca się twarz rozpuszczanie się roztapianie się sarkazm zawstydzenie znikająca twarz
😉 twarz puszczająca oko buźka mrugnięcie oczko puszczać oko puszczenie oka zaczepka
😊 uśmiechnięta twarz o roześmianych oczach buźka haha hehe przyjazny serdeczny
😇 uśmiechnięta twarz z aureolą buźka haha hehe nic nie zrobiłem niewinny uśmiech świętoszek wesoły
🥰 uśmiechnięta buźka z sercami kocham cię miłość romans serce uśmiechnięta twarz z sercami uwielbiać uwielbienie zadurzenie zakochać się zakochana zakochane zakochany
😍 uśmiechnięta twarz z oczami w kształcie serca buźka kocham miłość zachwyt zakochany
🤩 zafascynowany buźka fascynacja głowa gwiazdy haha hehe szczęście twarz uśmiech zabawa
😘 twarz przesyłająca całusa buzi buźka całuję kocham miłość serce ślę całusa
😗 całująca twarz buzi buźka pocałunek ślę całusa
☺️ uśmiechnięta twarz buźka marzę marzenie rumieniec serdeczny wypieki zrelaksowany
😚 całująca twarz z zamkniętymi oczami buzi buźka rumieniec ślę całusa
😙 całująca twarz o roześmianych oczach buzi buźka pocałunek ślę całusa
🥲 uśmiechnięta buźka ze łzą dumny łza ulga uśmiechnięty wdzięczność wdzięczny wzruszenie wzruszony
😋 twarz delektująca się pysznym jedzeniem buźka mniam oblizywać się smaczne uśmiech
😛 twarz wystawiająca język buźka pokazująca język pokazany język pokazywać język uśmiech
😜 twarz wystawiająca język i puszczająca oko buźka haha hehe mrugnięcie pokazuję język śmiech żart
🤪 szalona twarz buźka crazy duże głowa haha hehe małe oko oszaleć śmiech szał szalony
😝 twarz ze zmrużonymi oczami wystawiająca język ble buźka haha hehe niesmaczne okropne pokazywać język smak zamknięte oczy
🤑 twarz z pieniędzmi na ustach bogaty buźka hajs kasa pieniądze
🤗 twarz z gestem przytulania buźka przytulać przytulanie ręka ściskam uśmiech
🤭 twarz z ręką na ustach buźka chichotać głowa haha hehe hihi śmiech ups
🫢 twarz z otwartymi oczami i ręką na ustach niedowierzanie niespodzianka omg przestrach przestraszona twarz szok zasłonięte usta zawstydzona twarz zdumienie
🫣 twarz z podglądającym okiem chowanie się gapienie się nieśmiałość podglądanie strach ukrywanie się zaabsorbowana twarz zawstydzenie
🤫 uciszająca twarz buźka cicho cii głowa uciszać
🤔 myśląca twarz buźka hmm myślę zamyślony zastanawiam się zastanowienie
🫡 salutująca twarz ok pogodna twarz powodzenia salutowanie tak jest wojsko
🤐 twarz z zamkiem błyskawicznym na ustach buzia na kłódkę buźka nic nie powiem tajemnica
🤨 twarz z podniesioną brwią brew buźka dziwne głowa hę hmm nie wierzę sceptyczny zdziwiony że co
😐 neutralna twarz buźka bez wyrazu hm nic nie mam zdania nie obchodzi mnie wtf
😑 twarz bez wyrazu brak emocji buźka nic nie mam zdania nie obchodzi mnie wtf
😶 twarz bez ust buźka bez ust cisza nic nie mówię oczy
🫥 twarz otoczona linią przerywaną chowanie się introwertyk niechęć niewidzialna twarz niewidzialność przygnębiona twarz smutek ukryta twarz znikająca twarz znikanie
😶‍🌫️ twarz w chmurach bujać w obłokach głowa w chmurach zamyślenie
😏 twarz z uśmieszkiem buźka cyniczny haha hehe półuśmieszek
😒 niezadowolona twarz nah niezadowolenie niezadowolona buźka obrzydzenie smutek wtf
🙄 twarz przewracająca oczami buźka irytacja obojętność oczy pff przewracam oczami wszystko jedno zniecierpliwienie znudzenie
😬 twarz z grymasem grymaśna buźka wyszczerz zęby
😮‍💨 twarz wypuszczająca powietrze buźka dym gwizd ulga westchnienie wydech wydmuchiwać powietrze wykończony wypuszczać powietrze zmęczenie
🤥 twarz kłamcy buźka długi nos kłamać kłamca pinokio
🫨 wstrząśnięta twarz drganie łał niespodzianka omg oszołomienie szaleństwo szok trzęsienie ziemi wibracje wow wstrząs
😌 twarz z wyrazem ulgi błogość odprężenie odprężona buźka uf ulga uśmiech
😔 zamyślona twarz smutek zamyślenie zamyślona buźka
😪 senna twarz senność spać śpiąca buźka
🤤 śliniąca się twarz buźka cieknie mi ślinka głodny mniam ślina
😴 śpiąca twarz buźka chrapanie dobranoc drzemka nuda sen spać spanie śpiący ziew zmęczenie zzz
😷 twarz w masce medycznej buźka choroba lekarz maska operacja pielęgniarka
🤒 twarz z termometrem buźka choroba gorączka smutek temperatura
🤕 twarz z bandażem buźka czoło głowa rana skaleczenie smutny
🤢 twarz z mdłościami buźka choroba chory obrzydliwe wymiotować zielony
🤮 wymiotująca twarz ble buźka choroba chory fuj głowa obrzydliwe rzygać wymiotować wymioty
🤧 kichająca twarz buźka choroba chory katar kichać kicham na zdrowie smarkanie
🥵 rozgrzana twarz choroba czerwona buźka czerwona twarz duszno dyszeć gorąco gorączka pocenie pot rozgrzana buźka rozpalony spocony udar cieplny udar słoneczny upał
🥶 zmarznięta twarz blada twarz buźka mróz mroźno niebieska odmrożenia odmrożenie poniżej zera sina siny sopel lodu sople szczękać zębami trzęsę się zimna twarz zimno zmarznięty
🥴 zamroczona twarz alkohol buźka faliste usta krzywe usta na gazie nierówne oczy niewyraźna twarz odurzony pijana pijane pijani pijany pod wpływem podchmielenie podchmielony rozbiegane oczy wstawiony zawroty głowy
😵 oszołomiona twarz buźka chory knock out nokaut oszołomiony zawrót głowy
😵‍💫 twarz ze spiralnymi oczami buźka konsternacja mętlik niedobrze mi spirale szok wow zahipnotyzowana twarz zawroty głowy
🤯 eksplodująca głowa buźka eksplozja nie wiedzieć niemożliwe szok wybuch
🤠 głowa w kapeluszu kowbojskim buźka haha hehe kowbojka wesoły
🥳 świętująca twarz czapeczka ekscytacja hura impreza piszczałka przyjęcie świętować świętowanie świętująca buźka trąbka urodziny życzenia
🥸 buźka w przebraniu anonimowy incognito nos okulary przebranie szpieg twarz wąsy
😎 uśmiechnięta twarz w okularach przeciwsłonecznych buźka cool haha hehe lato luzak na luzie okulary szpaner zadowolony
🤓 kujon buźka w okularach bystry inteligent mózgowiec nerd okulary uśmiech utalentowany
🧐 twarz z monoklem buźka głowa haha hehe mądry staromodny wesoły wyniosły
😕 zdezorientowana twarz smutek zakłopotana buźka zakłopotanie zastanowienie
🫤 twarz z ukośnymi ustami do kitu frustracja niepewna twarz rozczarowana twarz sceptyczna twarz wątpienie zmieszanie
😟 zmartwiona twarz martwić się ojej smutek zmartwienie zmartwiona buźka
🙁 lekko zachmurzona twarz buźka ech grymas meh niezadowolenie niezadowolony smutek smutny
☹️ zachmurzona twarz buźka grymas niezadowolenie smutek smutny
😮 twarz z otwartymi ustami och szok zaskoczenie zaskoczona buźka
😯 zdumiona twarz zaskoczenie zaskoczona buźka zdumienie zdziwienie
😲 zadziwiona twarz och! zaskoczenie zaskoczona buźka zdziwienie
😳 twarz z rumieńcami buźka rumieńce twarz z wypiekami wow wstyd wypieki zaskoczenie zdziwienie
🥺 błagająca twarz błagać błaganie buźka duże oczy ładnie prosić litość poprosić proszę słodkie oczy smutek smutna smutne smutny żebrać żebranie
🥹 twarz powstrzymująca łzy duma łzy szczęścia łzy wzruszenia opór płacz podziw proszę smutek smutna twarz uczucia wdzięczność wzruszenie zawstydzenie zdenerwowanie
😦 zachmurzona twarz z otwartymi ustami co? nie wierzę opadła mi szczęka opadła szczena rozzłoszczona buźka zawód zdziwienie
😧 udręczona twarz ból buźka niedowierzanie zawód zdziwienie złość
😨 przestraszona twarz strach wystraszona buźka
😰 zaniepokojona twarz oblana potem nerwy strach zmęczenie zziajana buźka zziajanie
😥 smutna twarz z wyrazem ulgi buźka łza płacz smutek smutna ulga
😢 płacząca twarz buźka ze łzą w oku łezka przykro mi smutek
😭 głośno płacząca twarz głośny płacz łzy smutny zapłakana buźka zapłakany
😱 twarz krzycząca ze strachu głowa krzycząca buźka krzyk och przestrach
😖 zakłopotana twarz irytacja zirytowana buźka złość zły
😣 uparta twarz ból buźka napięcie skupienie upór zacięta twarz
😞 rozczarowana twarz przykro mi rozczarowana buźka rozczarowanie smutek
😓 twarz ze spuszczonymi oczami oblana potem beznadziejny buźka kropla potu nerwy spocony zimny pot
😩 znużona twarz cierpienie rezygnacja zmęczenie zmęczona buźka
😫 zmęczona twarz kichać płacz rozpacz smutek smutny ziewanie zmęczenie zmęczona buźka
🥱 ziewająca twarz buźka dobranoc drzemka nuda obojętność senność spanie ziewać zmęczenie znudzony znużenie zzz
😤 prychająca twarz buźka furia smutek smutny sukces triumf twarz z parą wylatującą z nosa wygrana złość zły
😡 nadąsana twarz buźka czerwony dąsy wściekłość złość
😠 zagniewana twarz rozgniewana buźka złość
🤬 twarz z symbolami na ustach bluzgać buźka głowa kląć przekleństwo przeklinać zły
😈 uśmiechnięta twarz z rogami buźka diabełek fantasy rogi różki wesoły złośliwy
👿 zagniewana twarz z rogami buźka diabełek fantasy rogi różki smutny zły
💀 duch kościotrup potwór śmierć szkielet trupia czaszka
☠️ czaszka z piszczelami duch kościotrup piraci piszczele potwór śmierć szkielet toksyczne trupia czaszka
💩 kupa buźka gnój obornik odchody poop potwór smród twarz
🤡 twarz klauna buźka cyrk klown
👹 ogr diabeł japonia maska potwór zły
👺 goblin diabeł maska potwór stwór zły
👻 biały buźka duszek halloween język potwór wesoły duch
👽 ufoludek bajka buźka fantasy kosmita kosmos obcy pozaziemski sci-fi szarak twarz
👾 kosmiczny potwór fantasy kosmita kosmos obcy pozaziemski sci-fi szarak twarz ufoludek
🤖 głowa robota monstrum potwór twarz
😺 głowa haha hehe uśmiechnięty kot z otwartym pyszczkiem wesoły zęby zwierzę
😸 uśmiechnięty kot o wesołych oczach głowa haha hehe oczy roześmiany zadowolony zwierzę
😹 kot ze łzami radości głowa haha hehe płaczę ze śmiechu płakać uśmiech zęby zwierzę
😻 uśmiechnięty kot z oczami w kształcie serca buźka głowa kocham miłość oczy zakochany zwierzę
😼 kot z drwiącym uśmiechem głowa ironia ironiczny kpiarski kpina zwierzę
😽 kot przesyłający całusa buziak całuję całuski głowa rumieniec zwierzę
🙀 przestraszony kot głowa przestrach w szoku zaskoczony zdumiony zszokowany zwierzę
😿 płaczący kot buźka głowa łza płaczę smutek smutny zwierzę
😾 nadąsany kot głowa grymas obrażony zły zwierzę
🙈 małpa zasłaniająca oczy gest małpka nie widzę nie widzieć niedobre zabronione zakrywam oczy zwierzę
🙉 małpa zasłaniająca uszy buźka gest głowa głuchy małpka nie słyszę nie słyszeć niedobre zabronione zakrywam uszy zwierzę
🙊 małpa zasłaniająca pyszczek buźka co ja mówię gest głowa małpka nie mówić nie mówię niedobre zabronione zakrywam usta zwierzę
💌 list miłosny kocham liścik miłość serce wiadomość
💘 serce przebite strzałą kocham przebite serce serce ze strzałą
💝 serce ze wstążką kocham różowe walentynki wstążka
💖 migoczące serce błyszczące serce kocham lśniące serce miłość
💗 rosnące serce bicie serca kocham puls serce rośnie tętno zdenerwowany
💓 bijące serce kocham cię miłość
💞 wirujące serca kocham miłość para serca dwa tańczące serca
💕 dwa serca kocham miłość
💟 dekoracja z sercem kocham ozdoba
❣️ wykrzyknik w kształcie serca czerwony wykrzyknik kocham serce znak interpunkcyjny
💔 złamane serce kocham pęknięte
❤️‍🔥 serce w płomieniach miłość płomienie płonąć święte serce
❤️‍🩹 uleczone serce dobrze lepiej lepsze samopoczucie zdrowsze
❤️ czerwone serce kocham miłość
🩷 różowe serce 143 emocje kocham cię lubić miłość słodkie sympatia urocze
🧡 pomarańczowe serce kocham
💛 żółte serce kocham miłość
💚 zielone serce kocham miłość
💙 niebieskie serce kocham miłość
🩵 jasnoniebieskie serce 143 błękitne kocham cię lubić miłość sympatia turkusowe urocze zielononiebieskie
💜 purpurowe serce fioletowe kocham miłość
🤎 brązowe serce
🖤 czarne serce czarny kocham miłość zło
🩶 szare serce 143 ciemnoszare kocham cię miłość specjalne srebrne
🤍 białe serce
💋 ślad po pocałunku odcisk ust pocałunek usta
💯 sto punktów 100 setka stówa stówka
💢 symbol gniewu komiks złość
💥 kolizja komiks wybuch zderzenie
💫 zawroty głowy gwiazdka kosmos noc orbita spadająca gwiazda
💦 krople potu deszcz wilgoć woda
💨 szybkie poruszanie się pędzić podmuch wiatru pogoda szybkość wieje wietrznie
🕳️ otwór dziura
💬 dymek dialog rozmowa
👁️‍🗨️ oko w dymku dymek patrzeć wzrok
🗨️ lewostronny dymek dialog rozmowa
🗯️ prawostronny dymek złości krzyczeć zdenerwowany złość
💭 dymek myśli chmurka myśleć
💤 chrapanie dobranoc komiks nuda senny spanie śpiący zabawny żartobliwy zmęczenie znudzenie zzz
👋+ machająca dłoń cześć halo hej machać papa powitanie pożegnanie ręka witaj
🤚+ wzniesiony grzbiet dłoni cześć powitanie pozdrowienie pożegnanie stop uniesiona dłoń
🖐️+ uniesiona otwarta dłoń cześć hej machać otwarta dłoń wszystkie palce ręka rozpostarte palce
✋+ wzniesiona dłoń ręka stop uwaga
🖖+ salut wolkański dłoń palce pozdrowienie ręka v wolkan wolkańskie żyj długo i pomyślnie
🫱+ dłoń skierowana w prawo prawa uścisk dłoni wyciągnięta dłoń
🫲+ dłoń skierowana w lewo lewa uścisk dłoni wyciągnięta dłoń
🫳+ dłoń skierowana w dół odrzucenie podnoszenie sio upuszczenie
🫴+ dłoń skierowana w górę łapanie nie wiem powiedz mi propozycja przywołanie skinienie wyciągnięta ręka
🫷+ dłoń pchająca w lewo blokować czekać odmawiać pchać piątka stop wstrzymać
🫸+ dłoń pchająca w prawo blokować czekać odmawiać pchać piątka stop wstrzymać
👌+ dłoń z gestem ok dobre idealnie okej potwierdzenie racja ręka super tak w porządku zgoda znak ok
🤌+ złączone palce gest oczekiwanie poczekać przesłuchanie sarkazm szczypta włochy
🤏+ dłoń z gestem trochę” ciut mała ilość mało palce szczypta
✌️+ gest v pokój pokoju ręka victoria victorii znak zwycięstwa zwycięstwo
🤞+ skrzyżowane palce powodzenia ręka trzymać trzymam kciuki
🫰+ dłoń ze skrzyżowanym palcem wskazującym i kciukiem drogie miłość pieniądze pstryknięcie palcami serce
🤟+ gest kocham cię dłoń miłość miłości palce ręka rogi znak
🤘+ gest rogów dłoń heavy metal mano cornuta ręka rock and roll rocker rogi znak
🤙+ dłoń w geście zadzwoń do mnie” dzwonić essa luz ręka telefonować
👈+ dłoń z palcem wskazującym w lewo lewa strona palec w lewo ręka tam
👉+ dłoń z palcem wskazującym w prawo palec w prawo prawa strona ręka tam
👆+ dłoń z palcem wskazującym w górę do góry góra palec w górę ręka
🖕+ środkowy palec ręka wulgarny gest
👇+ dłoń z palcem wskazującym w dół na dół palec w dół ręka
☝️+ palec wskazujący w górę do góry góra ręka
🫵+ palec wskazujący skierowany na patrzącego ty wskazywanie
👍+ kciuk w górę brawo lubię to okej podoba mi się ręka tak w porządku zgoda
👎+ kciuk w dół brzydkie nie lubię nie podoba mi się ręka
✊+ wzniesiona pięść ręka uniesiona zaciśnięta
👊+ pięść od przodu cios pięścią dłoń prawy prosty ręka sierpowy zaciśnięta pięść
🤛+ pięść skierowana w lewo cios uderzenie z prawej żółwik
🤜+ pięść skierowana w prawo cios uderzenie z lewej żółwik
👏+ klaskanie brawa brawo klaskać oklaski ręce ręka
🙌+ wzniesione ręce dłonie hura hurra super
🫶+ dłonie tworzące serce <3 miłość
👐+ otwarte dłonie puste ręce ręka złapać
🤲+ dłonie do góry razem dawać modlić się modlitwa ręce ręka
🤝+ uścisk dłoni cześć dłonie powitanie ręce ręka spotkanie tak zgoda
🙏+ złożone ręce dziękuję modlitwa prosić ręka
✍️+ pisząca dłoń długopis pisać odręcznie piszę ręka
💅+ lakier do paznokci ciało kosmetyki lakierować paznokcie manicure pielęgnacja
🤳+ selfie aparat telefon zdjęcie
💪+ napięty biceps ćwiczyć mięśnie muskularny muskuły ręka siła siłka silny siłownia
🦾 mechaniczne ramię dostępność proteza
🦿 proteza nogi dostępność
🦵+ kolano kończyna kopnąć kopniak kopnięcie stopa zgięta noga
🦶+ stopa kopnąć kopniak kostka nadepnąć stopy tupanie zdeptać
👂+ ucho ciało słyszeć
🦻+ ucho z aparatem słuchowym aparat słuchowy dostępność niedosłuch niedosłyszący
👃+ nos ciało
🧠 mózg inteligentny myśleć
🫀 serce anatomia bicie serca kardiologia mięsień sercowy narząd organ puls
🫁 płuca klatka piersiowa narząd oddychanie organ układ oddechowy wdech wydech
🦷 ząb białe dentysta stomatolog zęby
🦴 kość kości pies szkielet
👀 oczy obserwacja obserwowanie oko twarz
👁️ oko ciało
👅 język ciało mniam
👄 usta ciało wargi
🫦 przygryzanie wargi całus dyskomfort flirt nerwowość niepokój pomadka strach usta zmartwienie
👶+ niemowlę bobas dziecko głowa
🧒+ dziecko głowa młoda młody osoba
👦+ chłopiec dziecko głowa młody
👧+ dziewczynka dziecko głowa młoda panna znak zodiaku
🧑+ dorosły człowiek głowa osoba płeć neutralna twarz
👱+ osoba z włosami blond blondynka włosy
👨+ mężczyzna głowa
🧔+ osoba z brodą broda
🧔‍♂️+ mężczyzna z brodą broda
🧔‍♀️+ kobieta z brodą broda
👨‍🦰+ mężczyzna rude włosy
👨‍🦱+ mężczyzna kręcone włosy
👨‍🦳+ mężczyzna białe włosy
👨‍🦲+ mężczyzna łysy
👩+ kobieta głowa
👩‍🦰+ kobieta rude włosy
🧑‍🦰+ dorosły rude włosy
👩‍🦱+ kobieta kręcone włosy
🧑‍🦱+ dorosły kręcone włosy
👩‍🦳+ kobieta białe włosy
🧑‍🦳+ dorosły białe włosy
👩‍🦲+ kobieta łysy
🧑‍🦲+ dorosły łysy
👱‍♀️+ blondynka kobieta włosy z włosami blond
👱‍♂️+ blondyn mężczyzna włosy z włosami blond
🧓+ starsza osoba babcia dziadek siwa siwy stara staruszek staruszka stary starzec
👴+ starszy mężczyzna dziadek siwy staruszek stary starzec
👵+ starsza kobieta babcia siwa stara staruszka
🙍+ zachmurzona osoba niepokój przygnębienie smutek smutna smutny urażona urażony zachmurzony zmartwienie zmartwiona zmartwiony
🙍‍♂️+ zachmurzony mężczyzna niepokój przygnębienie smutek smutny urażony zmartwienie zmartwiony
🙍‍♀️+ zachmurzona kobieta niepokój przygnębienie smutek smutna urażona zmartwienie zmartwiona
🙎+ nadąsana osoba buźka foch głowa gniewać się kapryśna kobieta mina naburmuszać się niezadowolona obrażona
🙎‍♂️+ nadąsany mężczyzna niezadowolony
🙎‍♀️+ nadąsana kobieta niezadowolona
🙅+ osoba pokazująca gest nie kobieta nic z tego nie ma mowy nie wolno skrzyżowane ręce sprzeciw zakaz
🙅‍♂️+ mężczyzna pokazujący gest nie nie ma ręce ręka zakaz
🙅‍♀️+ kobieta pokazująca gest nie ręce zakaz
🙆+ osoba pokazująca gest ok entuzjazm kobieta ojej! podskok do góry ręce w górze zachwyt
🙆‍♂️+ mężczyzna pokazujący gest ok entuzjazm ojej! podskok do góry ręce w górze zachwyt
🙆‍♀️+ kobieta pokazująca gest ok entuzjazm ojej! podskok do góry ręce w górze zachwyt
💁+ osoba z wystawioną dłonią no cóż otwarta dłoń pomocna dłoń ręka sarkazm
💁‍♂️+ mężczyzna z wystawioną dłonią no cóż otwarta dłoń pomocna dłoń ręka sarkazm
💁‍♀️+ kobieta z wystawioną dłonią no cóż otwarta dłoń pomocna dłoń ręka sarkazm
🙋+ osoba podnosząca rękę gest halo hej powitanie pozdrowienie ręka do góry witaj zgłaszać się zgłaszająca się
🙋‍♂️+ mężczyzna podnoszący rękę gest halo hej powitanie pozdrowienie ręka do góry witaj zgłaszać się zgłaszający się
🙋‍♀️+ kobieta podnosząca rękę gest halo hej powitanie pozdrowienie ręka do góry witaj zgłaszać się zgłaszająca się
🧏+ osoba głucha dostępność głuchota słuch
🧏‍♂️+ głuchy mężczyzna głuchota
🧏‍♀️+ głucha kobieta głuchota
🙇+ osoba w ukłonie gest przepraszam skrucha wybacz żal
🙇‍♂️+ mężczyzna w ukłonie gest przepraszam
🙇‍♀️+ kobieta w ukłonie gest przepraszam skrucha wybacz żal
🤦+ osoba trzymająca się za czoło facepalm fejspalm niedowierzanie osoba zakrywająca twarz dłonią tylko nie to załamanie załamka
🤦‍♂️+ mężczyzna trzymający się za czoło brak słów facepalm irytacja niedowierzanie osoba szok załamka
🤦‍♀️+ kobieta trzymająca się za czoło brak słów facepalm fejspalm irytacja niedowierzanie omg osoba załamka zrezygnowanie
🤷+ osoba wzruszająca ramionami bezradność nie wiem obojętność osoba rozkładająca ręce wątpliwość wszystko jedno wzruszenie ramion
🤷‍♂️+ mężczyzna wzruszający ramionami bezradność mężczyzna rozkładający ręce nie wiem obojętność wątpliwość wszystko jedno wzruszenie ramion
🤷‍♀️+ kobieta wzruszająca ramionami bezradność kobieta rozkładająca ręce nie wiem obojętność wątpliwość wszystko jedno wzruszenie ramion
🧑‍⚕️+ pracownik służby zdrowia lekarz opieka zdrowotna terapeuta
👨‍⚕️+ lekarz mężczyzna praca terapeuta zawód
👩‍⚕️+ lekarka kobieta terapeutka zawód
🧑‍🎓+ student absolwent
👨‍🎓+ mężczyzna student osoba szkoła
👩‍🎓+ studentka kobieta osoba szkoła
🧑‍🏫+ nauczyciel instruktor pedagog profesor
👨‍🏫+ mężczyzna nauczyciel osoba praca profesor wykładowca zawód
👩‍🏫+ nauczycielka kobieta osoba praca profesor wykładowczyni zawód
🧑‍⚖️+ sędzia orzekać
👨‍⚖️+ mężczyzna sędzia praca sąd sprawiedliwość
👩‍⚖️+ kobieta sędzia praca sąd sędzina sprawiedliwość zawód
🧑‍🌾+ rolnik farmer ogrodnik
👨‍🌾+ mężczyzna rolnik farmer ogrodnik osoba praca zawód
👩‍🌾+ rolniczka farmerka kobieta ogrodniczka ogrodnik osoba praca rolnik zawód
🧑‍🍳+ kucharz szef kuchni
👨‍🍳+ mężczyzna kucharz głowa osoba praca szef kuchni zawód
👩‍🍳+ kucharka kobieta osoba praca szef kuchni zawód
🧑‍🔧+ mechanik elektryk hydraulik
👨‍🔧+ mężczyzna elektryk hydraulik mechanik osoba praca zawód
👩‍🔧+ kobieta elektryk hydraulik mechanik osoba zawód
🧑‍🏭+ pracownik fabryki fabryka montażysta
👨‍🏭+ mężczyzna pracownik fabryki fabryka montażysta osoba praca spawacz zawód
👩‍🏭+ pracownica fabryki fabryka kobieta montażystka osoba praca pracownik spawacz zawód
🧑‍💼+ pracownik biurowy architekt biznesmen menedżer praca biurowa
👨‍💼+ mężczyzna pracownik biurowy architekt biznesmen osoba praca zawód
👩‍💼+ pracownica biurowa architekt bizneswoman kobieta osoba praca zawód
🧑‍🔬+ naukowiec biolog chemik fizyk inżynier
👨‍🔬+ mężczyzna naukowiec biolog chemik inżynier osoba praca zawód
👩‍🔬+ kobieta naukowiec biolog chemik inżynier osoba zawód
🧑‍💻+ technolog deweloper oprogramowanie programista wynalazca
👨‍💻+ mężczyzna technolog inżynier komputer oprogramowanie osoba praca programista wynalazca zawód
👩‍💻+ kobieta technolog komputer oprogramowanie osoba praca programistka wynalazczyni zawód
🧑‍🎤+ piosenkarz aktor artysta gwiazda muzyka
👨‍🎤+ mężczyzna piosenkarz aktor osoba praca rocker zawód
👩‍🎤+ piosenkarka aktorka kobieta osoba praca rockerka zawód
🧑‍🎨+ artysta malarz paleta
👨‍🎨+ mężczyzna artysta malarz osoba paleta praca zawód
👩‍🎨+ artystka artysta kobieta malarka malarz osoba paleta praca zawód
🧑‍✈️+ pilotować samolot
👨‍✈️+ mężczyzna pilot podróż praca samolot zawód
👩‍✈️+ kobieta pilot podróż praca samolot zawód
🧑‍🚀+ astronauta rakieta statek kosmiczny
👨‍🚀+ mężczyzna astronauta człowiek głowa kosmos osoba praca rakieta zawód
👩‍🚀+ astronautka kobieta kosmos osoba praca rakieta zawód
🧑‍🚒+ strażak straż pożarna wóz strażacki
👨‍🚒+ mężczyzna strażak głowa osoba praca wóz strażacki zawód
👩‍🚒+ kobieta strażak osoba praca strażaczka wóz strażacki zawód
👮+ policjant areszt gliniarz mężczyzna oficer osoba praca zawód
👮‍♂️+ mężczyzna policjant glina oficer
👮‍♀️+ kobieta policjant areszt glina gliniarz oficer policjantka praca stróż prawa
🕵️+ detektyw mężczyzna praca śledczy szpieg zawód
🕵️‍♂️+ mężczyzna detektyw szpieg
🕵️‍♀️+ kobieta detektyw osoba praca szpieg zawód
💂+ gwardzista anglia londyn strażnik
💂‍♂️+ mężczyzna gwardzista strażnik
💂‍♀️+ kobieta gwardzista gwardzistka osoba praca strażniczka zawód
🥷+ ninja najemnik niewidoczny osoba skradać się tajny agent ukryty wojna wojownik żołnierz
👷+ budowlaniec osoba praca robotnik w kasku zawód
👷‍♂️+ mężczyzna budowlaniec praca robotnik w kasku zawód
👷‍♀️+ kobieta budowlaniec osoba praca robotnik zawód
🫅+ osoba w koronie korona królewski monarcha szlachta
🤴+ książę baśń głowa korona król mężczyzna monarcha w koronie
👸+ księżniczka bajka baśń głowa królewna królowa
👳+ osoba w turbanie głowa nakrycie głowy sikh
👳‍♂️+ mężczyzna w turbanie głowa nakrycie głowy sikh
👳‍♀️+ kobieta w turbanie głowa nakrycie głowy sikh
👲+ osoba w chińskiej czapce chińska czapka chiny głowa gua pi mao
🧕+ kobieta w chuście chusta głowa hidżab hijab islam muzułmanka osoba uśmiech wesoła
🤵+ osoba w smokingu elegancja głowa ślub wesele
🤵‍♂️+ mężczyzna w smokingu elegancja głowa pan młody ślub wesele
🤵‍♀️+ kobieta w smokingu elegancja głowa ślub wesele
👰+ osoba w welonie ślub wesele
👰‍♂️+ mężczyzna w welonie ślub wesele
👰‍♀️+ kobieta w welonie panna młoda ślub wesele
🤰+ kobieta w ciąży ciąża ciężarna
🫃+ mężczyzna w ciąży brzuch ciąża najedzony pełny przejedzenie wzdęty
🫄+ osoba w ciąży brzuch ciąża najedzona pełny przejedzenie wzdęty
🤱+ karmienie piersią dziecko karmić piersią kobieta matka miłość niemowlę pierś praca
👩‍🍼+ kobieta karmiąca niemowlę karmienie butlą karmienie piersią mama mleko modyfikowane
👨‍🍼+ mężczyzna karmiący niemowlę karmienie butlą mleko modyfikowane
🧑‍🍼+ osoba karmiąca niemowlę karmienie butelką karmienie piersią mama mężczyzna rodzic tata
👼+ aniołek bajka buzia aniołka fantasy głowa
🎅+ święty mikołaj boże narodzenie głowa gwiazdor legenda mężczyzna praca święta zawód
🤶+ żona św. mikołaja głowa kobieta pani mikołajowa święta
🧑‍🎄+ mikołajka boże narodzenie dziadek mróz gwiazdor mikołajki osoba prezenty święta wigilia
🦸+ dobro pozytywny siła superbohaterka superman supermoce
🦸‍♂️+ mężczyzna superbohater pozytywny supermoc
🦸‍♀️+ kobieta superbohater bohaterka pozytywna supermoc
🦹+ superłotr antagonista antybohater czarny charakter potwór przestępca supermoce złoczyńca zły bohater
🦹‍♂️+ mężczyzna superłotr czarny charakter przestępca supermoc złoczyńca
🦹‍♀️+ kobieta superłotr czarny charakter przestępca supermoc złoczyńca
🧙+ czarnoksiężnik czarnownica czarodziej fantasy magia
🧙‍♂️+ mężczyzna mag czarnoksiężnik czarodziej
🧙‍♀️+ kobieta mag czarownica wiedźma
🧚+ wróżka bajka baśń fantasy oberon puk tytania
🧚‍♂️+ mężczyzna wróżka oberon puk
🧚‍♀️+ kobieta wróżka tytania
🧛+ wampir drakula nieumarły
🧛‍♂️+ mężczyzna wampir drakula nieumarły
🧛‍♀️+ kobieta wampir nieumarli
🧜+ syrena bajka baśń magia morze syrenka tryton warszawa
🧜‍♂️+ mężczyzna syrena tryton
🧜‍♀️+ kobieta syrena
🧝+ elf bajka baśń fantasy magia
🧝‍♂️+ mężczyzna elf magiczny
🧝‍♀️+ kobieta elf magiczny
🧞 dżin aladyn alladyn bajka baśń lampa życzenie
🧞‍♂️ mężczyzna dżin
🧞‍♀️ kobieta dżin
🧟 zombie chodzące trupy halloween horror nieumarli strach straszny
🧟‍♂️ mężczyzna zombie chodzące trupy halloween horror nieumarli strach straszny
🧟‍♀️ kobieta zombie chodzące trupy halloween horror nieumarli strach straszny
🧌 troll bajka fantazja potwór
💆+ osoba podczas masażu ból głowy masaż głowy odprężenie relaks salon masażu spa
💆‍♂️+ mężczyzna podczas masażu ból głowy masaż głowy odprężenie relaks salon masażu spa
💆‍♀️+ kobieta podczas masażu ból głowy masaż głowy odprężenie relaks salon masażu spa
💇+ osoba podczas strzyżenia fryzjerka fryzura praca ścinać strzyżenie włosów włosy
💇‍♂️+ mężczyzna podczas strzyżenia fryzjer fryzura praca ścinać strzyżenie włosów włosy
💇‍♀️+ kobieta podczas strzyżenia fryzura strzyżenie
🚶+ idąca osoba chodzenie iść na piechotę piechur pieszo spacer
🚶‍♂️+ idący mężczyzna chodzenie iść na piechotę piechur pieszo spacer
🚶‍♀️+ idąca kobieta chodzenie iść na piechotę piechur pieszo spacer
🧍+ stojąca osoba stać stoi
🧍‍♂️+ stojący mężczyzna stać
🧍‍♀️+ stojąca kobieta stać
🧎+ klęcząca osoba klęczeć klęczki na kolanach
🧎‍♂️+ klęczący mężczyzna klęczeć
🧎‍♀️+ klęcząca kobieta klęczeć
🧑‍🦯+ osoba z białą laską dostępność niewidoma niewidomy
👨‍🦯+ mężczyzna z białą laską dostępność niewidomy
👩‍🦯+ kobieta z białą laską dostępność niewidoma
🧑‍🦼+ osoba na elektrycznym wózku inwalidzkim dostępność wózek inwalidzki
👨‍🦼+ mężczyzna na elektrycznym wózku inwalidzkim dostępność wózek inwalidzki
👩‍🦼+ kobieta na elektrycznym wózku inwalidzkim dostępność wózek inwalidzki
🧑‍🦽+ osoba na wózku inwalidzkim dostępność wózek inwalidzki
👨‍🦽+ mężczyzna na wózku inwalidzkim dostępność wózek inwalidzki
👩‍🦽+ kobieta na wózku inwalidzkim dostępność wózek inwalidzki
🏃+ biegnąca osoba biegaczka bieganie maraton pośpiech sport szybko w ruchu
🏃‍♂️+ biegnący mężczyzna biegacz maraton osoba pośpiech sport szybko w ruchu
🏃‍♀️+ biegnąca kobieta biegaczka maraton osoba pośpiech sport szybko w ruchu
💃+ tańcząca kobieta impreza tancerka tańczyć taniec zabawa zawód
🕺+ tańczący mężczyzna impreza tancerz tańczyć taniec zabawa zawód
🕴️+ lewitujący mężczyzna w garniturze biznesmen lewitacja lewitować
👯 osoby z uszami królika na przyjęciu bliźniaczki dziewczyny impreza kobiety króliczki przyjaciółki takie same tancerki taniec uszy
👯‍♂️ mężczyźni z uszami królika na przyjęciu impreza królicze uszy króliczki tancerze
👯‍♀️ kobiety z uszami królika na przyjęciu impreza królicze uszy tancerki
🧖+ osoba w zaparowanym pomieszczeniu pomieszczenie relaks sauna spa zaparowane
🧖‍♂️+ mężczyzna w zaparowanym pomieszczeniu sauna zaparowane pomieszczenie
🧖‍♀️+ kobieta w zaparowanym pomieszczeniu sauna zaparowane pomieszczenie
🧗+ osoba wspinająca się skałki sport wspinaczka
🧗‍♂️+ mężczyzna wspinający się skałki sport wspinacz
🧗‍♀️+ kobieta wspinająca się skałki sport wspinaczka
🤺 osoba uprawiająca szermierkę sport szermierka szermierz szpada zawody
🏇+ wyścigi konne dżokej jeździec koń sport zawody
⛷️ narciarz narty śnieg sport stok zawody zima
🏂+ snowboardzista sport zima
🏌️+ osoba grająca w golfa golfista golfistka
🏌️‍♂️+ mężczyzna grający w golfa golfista
🏌️‍♀️+ kobieta grająca w golfa golfistka
🏄+ surfująca osoba deska fala morze ocean sport surferka surfing
🏄‍♂️+ surfujący mężczyzna deska surfing
🏄‍♀️+ surfująca kobieta deska fala morze ocean sport surferka surfing
🚣+ osoba wiosłująca w łodzi łódka łódź wiosłowanie zawody
🚣‍♂️+ mężczyzna wiosłujący w łodzi łódka wiosłowanie
🚣‍♀️+ kobieta wiosłująca w łodzi łódka łódź wiosłowanie zawody
🏊+ pływająca osoba kraulem na basenie pływak pływanie sport triathlon woda zawody
🏊‍♂️+ pływający mężczyzna kraulem na basenie pływak pływanie sport triathlon woda zawody
🏊‍♀️+ pływająca kobieta kraulem na basenie pływaczka pływanie sport triathlon woda zawody
⛹️+ osoba kozłująca piłkę koszykarka koszykarz koszykówka kozłować mecz piłka sport
⛹️‍♂️+ mężczyzna kozłujący piłkę koszykarz koszykówka kozłować mecz piłka sport
⛹️‍♀️+ kobieta kozłująca piłkę koszykarka koszykówka kozłować mecz piłka sport
🏋️+ osoba podnosząca ciężary atleta atletka ciężarów ciężarowiec podnoszenie siłowy sport sztanga trening zawody
🏋️‍♂️+ mężczyzna podnoszący ciężary atleta ciężarów ciężarowiec podnoszenie siłowy sport sztanga trening zawody
🏋️‍♀️+ kobieta podnosząca ciężary atletka ciężarów ciężarowiec podnoszenie siłowy sport sztanga trening zawody
🚴+ osoba na rowerze kolarka kolarz rowerzysta rowerzystka sport wyścig
🚴‍♂️+ mężczyzna na rowerze jazda
🚴‍♀️+ kobieta na rowerze kolarka rowerzystka sport wyścig
🚵+ osoba na rowerze górskim górska kolarka kolarz rowerzysta rowerzystka sport wyścig
🚵‍♂️+ mężczyzna na rowerze górskim jazda rower górski
🚵‍♀️+ kobieta na rowerze górskim górska kolarka rowerzystka sport wyścig
🤸+ osoba robiąca gwiazdę akrobatyka gimnastyczka gimnastyka gwiazda przerzut bokiem robić gwiazdę sport
🤸‍♂️+ mężczyzna robiący gwiazdę akrobatyka gimnastyka gwiazda przerzut bokiem robić gwiazdę sport
🤸‍♀️+ kobieta robiąca gwiazdę akrobatyka gimnastyczka gimnastyka gwiazda przerzut bokiem robić gwiazdę sport
🤼 osoby uprawiające zapasy na ringu sport walka wrestlerki wrestlerzy wrestling zapaśnicy zapaśniczka zapaśniczki zapaśnik
🤼‍♂️ mężczyźni uprawiający zapasy na ringu sport walka wrestlerzy wrestling zapaśnicy zapaśnik
🤼‍♀️ kobiety uprawiające zapasy na ringu sport walka wrestlerki wrestling zapaśniczka zapaśniczki
🤽+ osoba grająca w piłkę wodną piłkarka piłkarz sport woda wodna wodny
🤽‍♂️+ mężczyzna grający w piłkę wodną piłkarz sport woda wodna wodny
🤽‍♀️+ kobieta grająca w piłkę wodną piłkarka sport woda wodna wodny
🤾+ osoba grająca w piłkę ręczną piłką piłkarka piłkarz ręczna ręczny rzut sport szczypiorniak szczypiornista szczypiornistka
🤾‍♂️+ mężczyzna grający w piłkę ręczną piłką piłkarz ręczna ręczny rzut sport szczypiorniak szczypiornista
🤾‍♀️+ kobieta grająca w piłkę ręczną piłką piłkarka ręczna ręczny rzut sport szczypiorniak szczypiornistka
🤹+ żonglująca osoba cyrk spryt wielozadaniowość zarządzanie żonglerka żonglowanie
🤹‍♂️+ żonglujący mężczyzna cyrk spryt wielozadaniowość zarządzanie żonglerka żonglowanie
🤹‍♀️+ żonglująca kobieta cyrk spryt wielozadaniowość zarządzanie żonglerka żonglowanie
🧘+ osoba w pozycji lotosu joga medytacja relaks siedząca siedzący siedzieć spokój zen
🧘‍♂️+ mężczyzna w pozycji lotosu joga medytacja relaks siedzący siedzieć spokój zen
🧘‍♀️+ kobieta w pozycji lotosu joga medytacja relaks siedząca siedzieć spokój zen
🛀+ osoba biorąca kąpiel w wannie wanna
🛌+ osoba w łóżku dobranoc drzemka hotel łóżko nocleg nocowanie pensjonat posłanie sen spać zzz
🧑‍🤝‍🧑 osoby trzymające się za ręce ludzie para rękę
👭+ kobiety trzymające się za ręce kobieca para kobieta miłość przyjaciółka przyjaźń zakochane zakochani
👫+ mężczyzna i kobieta trzymający się za ręce kobieta i mężczyzna ludzie miłość para rodzeństwo zakochani
👬+ dwóch mężczyzn trzymających się za ręce gej lgbt mężczyźni miłość para zakochani
💏+ pocałunek buziaki całusy kocham miłość osoba osoby para zakochani związek
👩‍❤️‍💋‍👨 buziaki całusy kocham miłość osoba osoby para pocałunek zakochani związek kobieta czerwone serce ślad po pocałunku mężczyzna
👨‍❤️‍💋‍👨 buziaki całusy kocham miłość osoba osoby para pocałunek zakochani związek mężczyzna czerwone serce ślad po pocałunku
👩‍❤️‍💋‍👩 buziaki całusy kocham miłość osoba osoby para pocałunek zakochani związek kobieta czerwone serce ślad po pocałunku
💑+ para z sercem kocham miłość osoba osoby pocałunek randka razem zakochani związek
👩‍❤️‍👨 kocham miłość osoba osoby para z sercem pocałunek randka razem zakochani związek kobieta czerwone serce mężczyzna
👨‍❤️‍👨 kocham miłość osoba osoby para z sercem pocałunek randka razem zakochani związek mężczyzna czerwone serce
👩‍❤️‍👩 kocham miłość osoba osoby para z sercem pocałunek randka razem zakochani związek kobieta czerwone serce
👨‍👩‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna kobieta chłopiec
👨‍👩‍👧 dziecko mama matka ojciec rodzice rodzina tata mężczyzna kobieta dziewczynka
👨‍👩‍👧‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna kobieta dziewczynka chłopiec
👨‍👩‍👦‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna kobieta chłopiec
👨‍👩‍👧‍👧 dziecko mama matka ojciec rodzice rodzina tata mężczyzna kobieta dziewczynka
👨‍👨‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna chłopiec
👨‍👨‍👧 dziecko mama matka ojciec rodzice rodzina tata mężczyzna dziewczynka
👨‍👨‍👧‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna dziewczynka chłopiec
👨‍👨‍👦‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna chłopiec
👨‍👨‍👧‍👧 dziecko mama matka ojciec rodzice rodzina tata mężczyzna dziewczynka
👩‍👩‍👦 dziecko mama matka ojciec rodzice rodzina tata kobieta chłopiec
👩‍👩‍👧 dziecko mama matka ojciec rodzice rodzina tata kobieta dziewczynka
👩‍👩‍👧‍👦 dziecko mama matka ojciec rodzice rodzina tata kobieta dziewczynka chłopiec
👩‍👩‍👦‍👦 dziecko mama matka ojciec rodzice rodzina tata kobieta chłopiec
👩‍👩‍👧‍👧 dziecko mama matka ojciec rodzice rodzina tata kobieta dziewczynka
👨‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna chłopiec
👨‍👦‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna chłopiec
👨‍👧 dziecko mama matka ojciec rodzice rodzina tata mężczyzna dziewczynka
👨‍👧‍👦 dziecko mama matka ojciec rodzice rodzina tata mężczyzna dziewczynka chłopiec
👨‍👧‍👧 dziecko mama matka ojciec rodzice rodzina tata mężczyzna dziewczynka
👩‍👦 dziecko mama matka ojciec rodzice rodzina tata kobieta chłopiec
👩‍👦‍👦 dziecko mama matka ojciec rodzice rodzina tata kobieta chłopiec
👩‍👧 dziecko mama matka ojciec rodzice rodzina tata kobieta dziewczynka
👩‍👧‍👦 dziecko mama matka ojciec rodzice rodzina tata kobieta dziewczynka chłopiec
👩‍👧‍👧 dziecko mama matka ojciec rodzice rodzina tata kobieta dziewczynka
🗣️ mówiąca głowa głos mówić powiedzieć profil sylwetka
👤 sylwetka popiersia osoba
👥 sylwetki popiersi osoby
🫂 obejmujące się osoby cześć do widzenia dzięki objęcia pocieszenie przyjaźń przytulenie uścisk wsparcie
👪 rodzina dziecko mama matka ojciec rodzice tata
👣 ślady stóp odciski stóp stopy`,
  tiere: `🐵 głowa małpy buźka małpka zwierzę
🐒 małpa małpka zwierzę
🦍 goryl zwierzę
🦧 orangutan człekokształtna goryl małpa zwierzę
🐶 głowa psa buźka piesek psiaczek pysk pyszczek szczeniaczek zwierzę
🐕 piesek psiaczek psinka zwierzę
🦮 pies przewodnik dostępność niewidomi zwierzę
🐕‍🦺 pies pomocnik dostępność opiekun zwierzę
🐩 biały ostrzyżony piesek pudelek zwierzę
🐺 głowa wilka buźka dziki las pysk zwierzę
🦊 głowa lisa buźka chytrość chytry przebiegły rudy zwierzę
🦝 szop buźka ciekawość ciekawski pracz zwierzę
🐱 głowa kota buźka kicia kotek pyszczek zwierzę
🐈 kotek zwierzę
🐈‍⬛ czarny kot nieszczęście pech przesąd zabobon zwierzę
🦁 głowa lwa buźka dziki grzywa kot lew pysk zodiak zwierzę
🐯 głowa tygrysa buźka kot paski pyszczek tygrysek zwierzę
🐅 paski tygrysek zwierzę
🐆 lampart cętki drapieżnik dziki kot zwierzę
🐴 głowa konia konik końska koński łeb zwierzę
🫎 łoś poroże ssak zwierzę
🫏 muł osiołek ssak uparty zwierzę
🐎 koń konne wierzchowiec wyścigi wyścigowy zwierzę
🦄 głowa jednorożca jednorożec kucyk magia różowy zwierzę
🦓 zebra koń paski sawanna zwierzę
🦌 jeleń rogacz rogi zwierzę
🦬 żubr bizon puszcza stado wół zwierzę
🐮 głowa krowy buźka krowa krówka łaty mleko zwierzę
🐂 wół byk krowa zodiak zwierzę
🐃 wół domowy bawół zwierzę
🐄 krowa krówka łaty mleko zwierzę
🐷 głowa świni buźka ryjek świnia świnka zwierzę
🐖 świnia świnka zwierzę
🐗 dzika głowa knur las świnia zwierzę
🐽 ryj świni nosek ryjek świnka świński zwierzę
🐏 biały baran baranek owca rogaty rogi zodiak zwierzę
🐑 owca baranek biały owieczka rogaty rogi wielkanoc zwierzę
🐐 koza koziorożec kózka rogi zodiak zwierzę
🐪 wielbłąd dromader jednogarbny pustynia zwierzę
🐫 wielbłąd dwugarbny baktrian garby pustynia zwierzę
🦙 lama alpaka gwanako wełna wikunia zwierzę
🦒 żyrafa głowa sawanna zwierzę
🐘 słoń trąba zwierzę
🦣 mamut epoka lodowcowa kieł ogromny prehistoria słoniowaty włochaty wymarły zwierzę
🦏 nosorożec róg zwierzę
🦛 hipopotam hipcio zwierzę
🐭 głowa myszy buźka myszka zwierzę
🐁 myszka zwierzę
🐀 gryzoń mysz szczurek zwierzę
🐹 głowa chomika buźka gryzoń mysz zwierzę
🐰 głowa królika buźka futrzak króliczek zająca zwierzę
🐇 królik króliczek zając zwierzę
🐿️ pręgowiec gryzoń orzeszki wiewiórka zwierzę
🦫 bóbr gryzoń tama zęby zwierzę
🦔 jeżyk kolce zwierzę
🦇 nietoperz wampir zwierzę
🐻 głowa niedźwiedzia buźka miś niedźwiedź zwierzę
🐻‍❄️ niedźwiedź polarny arktyczny biały buźka miś
🐨 koala australia buźka eukaliptus głowa miś zwierzę
🐼 głowa pandy buźka miś panda zwierzę
🦥 leniwiec leniwy powolny
🦦 wydra bystre łapanie ryb zabawne zwierzę
🦨 skunks smród zwierzę
🦘 kangur skakać skoczny skok torbacz zwierzę
🦡 borsuk ratel miodożerny zwierzę
🐾 ślady łap łapki łapy odciski tropy
🦃 indyk ptak zwierzę
🐔 kura głowa kogut kurczak ptak zwierzę
🐓 kogut ornitologia ptak zwierzę
🐣 wykluwające się kurczątko kura kurczaczek kurczak pisklak ptak wykluwać się zwierzę
🐤 kurczątko kura kurczaczek kurczak pisklak ptak zwierzę
🐥 kurczątko od przodu kura kurczaczek kurczak pisklak pisklę ptak zwierzę
🐦 ptak ornitologia zwierzę
🐧 pingwin antarktyda ptak zwierzę
🕊️ biały gołąbek miłość pokój ptak skrzydła ślub zwierzę
🦅 orzeł bielik ptak zwierzę
🦆 kaczka kaczor ptak woda zwierzę
🦢 łabędź biały brzydkie kaczątko łabędziątko ptak zwierzę
🦉 sowa mądrość mądry noc oczy ptak sówka zwierzę
🦤 dodo duży mauritius ptak ptaszysko wymarły zwierzę
🪶 fruwać latanie lekkość pióra pióro do pisania upierzenie
🦩 flaming ekstrawagancja tropikalny zwierzę
🦚 dumna dumne dumny kolorowy ładny ptak ostentacyjna ostentacyjne ostentacyjny pawica piękny ptak śliczny ptak zwierzę
🦜 papuga gadająca mowa mówić pirat ptak zwierzę
🪽 skrzydło anielskie latający latanie lotnictwo mitologia niebiańskie ptak wznosić się
🐦‍⬛ czarny ptak dziób gawron krakanie krukowate wrona zwierzę
🪿 gęś drób gąsior gęganie gęsi głuptas kaczka ptak stado zwierzę
🐸 głowa żaby buźka płaz ropucha traszka żaba żabka zwierzę
🐊 krokodyl aligator gad jaszczur zwierzę
🐢 żółw powolny skorupa zwierzę
🦎 jaszczurka gad zwierzę
🐍 wąż dusiciel jadowity żmija zwierzę
🐲 głowa smoka bajka baśń fantasy magia zwierzę
🐉 smok bajka baśń fantasy legenda zwierzę
🦕 zauropod dinozaur głowa zwierzę
🦖 t-rex dinozaur głowa tyranozaur zwierzę
🐳 wieloryb tryskający wodą fontanna morze ocean strumień woda wody zwierzę
🐋 wieloryb morze ocean zwierzę
🐬 delfin morze ocean zwierzę
🦭 foka foczka lew morski ssak zwierzę
🐟 ryba morze ocean rybka ryby woda zodiak zwierzę
🐠 ryba tropikalna morze rybka tropiki woda zwierzę
🐡 ryba rozdymka morze ocean zwierzę
🦈 rekin morze ocean ryba zwierzę
🐙 ośmiornica macki morze ocean osiem zwierzę
🐚 muszla spiralna morze muszelka plaża spirala zwierzę
🪸 koralowiec koralowa ocean rafa
🪼 meduza akwarium bezkręgowiec galareta macki morskie morze ocean parzyć plankton zwierzę
🦀 krab morze ocean plaża rak zodiak zwierzę
🦞 homar czerwony owoce morza rak szczypce zwierzę
🦐 krewetka jedzenie morze ocean owoce morza zwierzę
🦑 kałamarnica atrament jedzenie mątwa mięczak morze ocean ośmiornica owoce morza sepia tusz zwierzę
🦪 ostryga małże nurkowanie perła perły zwierzę
🐌 ślimak mięczak muszla powolny zwierzę
🦋 motyl kolorowy owad zwierzę
🐛 gąsienica owad robak zwierzę
🐜 mrówka owad zwierzę
🐝 pszczoła owad pszczółka wiosna zwierzę
🪲 chrząszcz chrabąszcz owad żuk zwierzę
🐞 biedronka chrabąszcz chrząszcz owad w kropki żuk zwierzę
🦗 świerszcz konik owad polny zwierzę
🪳 karaluch karaczan owad prusak szkodnik zwierzę
🕷️ pająk czarna wdowa owad pajączek pajęczak zwierzę
🕸️ pajęczyna sieć pająka
🦂 brązowy skorpion pajęczak trucizna zodiak zwierzę
🦟 komar choroba gorączka insekt malaria owad ugryzienie wirus zwierzę
🪰 mucha choroby giez gnicie insekt owad szkodnik tse-tse zwierzę
🪱 robak dżdżownica glista kompostowanie pasożyt pierścienice zwierzę
🦠 zarazek ameba ameby bakteria bakterie drobnoustrój mikroby nauka wirus
💐 bukiet kwiatów kwiaty miłość roślina
🌸 kwiat wiśni kwiatek kwitnąca wiśnia sakura
💮 biały kwiat kontury kwiatek pieczątka
🪷 buddyzm czystość hinduizm kwiat lotosu piękno spokój
🏵️ rozeta kwiat roślina
🌹 róża czerwony kwiat miłość roślina
🥀 zwiędły kwiat płatki roślina róża smutek smutny więdnąć
🌺 kwiat hibiskusa roślina
🌻 słonecznik kwiat roślina słońce
🌼 kwiatek kwitnie roślina
🌷 tulipan kwiat pąk roślina
🪻 hiacynt bławatek chaber fioletowy indygo krzew kwiat kwitnienie lawenda lilak łubin lwia paszcza purpurowy wiosna
🌱 sadzonka kiełek młoda pęd roślina roślinka
🪴 roślina doniczkowa doniczka doniczkowy kwiat
🌲 wiecznie zielone drzewo choinka iglaste igły roślina
🌳 drzewo liściaste roślina
🌴 palma drzewo roślina tropiki wyspa
🌵 kaktus kłuje kolce pustynia roślina
🌾 pędy ryżu roślina ziarno żniwa
🌿 zioło liście roślina zioła
☘️ koniczyna irlandia koniczynka roślina
🍀 czterolistna koniczyna koniczynka roślina szczęście
🍁 liść klonowy jesień jesienny klonu
🍂 spadające liście jesień jesienne roślina
🍃 liście na wietrze podmuch roślina wiatr wicher
🪹 puste gniazdo gniazdowanie gnieżdżenie ptasie
🪺 gniazdo z jajkami gniazdowanie gnieżdżenie ptasie zniesione jaja
🍄 grzyb muchomorek trujący`,
  essen: `🍇 winogrona jedzenie owoce
🍈 melon jedzenie owoc
🍉 arbuza jedzenie kawałek lato owoc
🍊 mandarynka cytrus jedzenie owoc pomarańcza
🍋 cytryna cytrus jedzenie kwaśny owoc żółty
🍌 banan egzotyczny jedzenie owoc
🍍 ananas egzotyczny jedzenie owoc
🥭 mango jedzenie owoc shaker tropikalna tropikalne tropikalny
🍎 czerwone jabłko jedzenie owoc słodkie
🍏 zielone jabłko jedzenie owoc zielone jabłuszko
🍐 gruszka jedzenie owoc
🍑 brzoskwinia jedzenie owoc
🍒 wiśnie czereśnie jedzenie owoce
🍓 truskawka jedzenie owoc
🫐 borówka amerykańska antyoksydanty jagoda jedzenie owoce leśne rośliny
🥝 owoc kiwi jedzenie
🍅 pomidor jedzenie szklarniowe warzywo
🫒 oliwka drzewo oliwne gałązka oliwna jedzenie oliwki roślina
🥥 kokos orzech tropiki
🥑 awokado jedzenie owoc roślina
🍆 bakłażan jedzenie oberżyna warzywo
🥔 ziemniak jedzenie kartofel pyra warzywo
🥕 jedzenie marchewka warzywo
🌽 kolba kukurydzy jedzenie kukurydza warzywo
🌶️ ostra papryka chili jedzenie ostry papryczka przyprawa roślina
🫑 papryka paprykowy roślina słodka warzywo witaminy zielona
🥒 ogórek jedzenie korniszon pikle warzywo
🥬 warzywo liściaste bok choy burger jarmuż jedzenie kapusta chińska kapusta pekińska liść pak choy sałata sałatka zielenina zielony
🥦 brokuł jedzenie warzywo zielone
🧄 czosnek aromatyczny jedzenie warzywo
🧅 cebula aromatyczna jedzenie warzywo
🥜 orzeszki ziemne fistaszki jedzenie orzech
🫘 fasola fasolka jedzenie nerkowata strąk
🌰 jedzenie kasztan jadalny orzech orzeszek
🫚 korzeń imbiru naturalne przyprawa zdrowie zioła zioło
🫛 strąk grochu edamame fasola łuskać roślina soja sojowa strączek strączkowa warzywo
🍞 bochenek chleba jedzenie kawałek pieczywo
🥐 rogalik croissant francuski jedzenie pieczywo
🥖 bagietka bułka chleb jedzenie pieczywo
🫓 pita arepa chlebek jedzenie lawasz naan placek podpłomyk
🥨 precel ciastko jedzenie
🥯 bajgiel chleb jedzenie pączek pieczywo piekarnia posmarować śniadanie
🥞 naleśniki jedzenie placki
🧇 gofrownica jedzenie śniadanie
🧀 kawałek sera jedzenie szwajcarski z dziurami żółty
🍖 mięso z kością jedzenie kość
🍗 udko kurczaka jedzenie mięso nóżka
🥩 kawałek mięsa jedzenie mięso schabowy stek wieprzowina wołowina
🥓 boczek bekon jedzenie mięso
🍔 hamburger bułka fast food jedzenie
🍟 frytki fast food jedzenie
🍕 pizza fast food jedzenie kawałek pizzy
🌭 hot dog frankfurterka hotdog parówka
🥪 kanapka jedzenie śniadanie
🌮 taco jedzenie meksykańskie
🌯 burrito burito jedzenie meksykańskie wrap
🫔 tamales danie jedzenie meksykańskie pamonha przekąska zawijane
🥙 wrap bułka falafel gyros jedzenie kebab tortilla
🧆 falafel ciecierzyca jedzenie kotlecik z ciecierzycy
🥚 jajko jajo jedzenie kura kurczak nabiał
🍳 gotowanie jajko jedzenie patelnia smażyć
🥘 danie z patelni jedzenie paella patelnia rondel wok
🍲 garnek z jedzeniem danie jednogarnkowe potrawka zupa
🫕 fondue czekolada garnek jedzenie na ciepło roztopione ser szwajcarskie
🥣 miska z łyżką jedzenie zupa
🥗 sałatka jedzenie sałata surówka
🍿 popcorn jedzenie kino kukurydza
🧈 masło jedzenie nabiał
🧂 sól przyprawa słona słone słony smak solniczka
🥫 jedzenie w puszce puszka
🍱 pudełko bento jedzenie ryż
🍘 krakers ryżowy jedzenie
🍙 kulka ryżowa jedzenie onigiri
🍚 gotowany ryż jedzenie miseczka z ryżem
🍛 ryż curry jedzenie z sosem
🍜 miska parującego jedzenia jedzenie kluski parująca pho ramen zupa
🍝 spaghetti jedzenie kluski makaron pasta spagetti
🍠 pieczony batat jedzenie słodki ziemniak
🍢 oden jedzenie na patyku owoce morza szaszłyk
🍣 sushi jedzenie suszi
🍤 smażona krewetka jedzenie tempura
🍥 ciastko rybne jedzenie narutomaki ramen ryba spirala
🥮 ciasteczko księżycowe biszkopt ciasto księżycowe jedzenie jesień placek święto yuèbǐng
🍡 dango deser jedzenie kulki mochi
🥟 pieróg gyoza jedzenie pierogi
🥠 ciastko z wróżbą ciasteczko przepowiednia szczęście wróżba
🥡 pudełko na wynos jedzenie pałeczki ryż
🍦 lody włoskie jedzenie śmietankowe świderek w kubku
🍧 lody hawajskie deser jedzenie
🍨 lody deser jedzenie
🍩 pączek z dziurką ciasto deser jedzenie słodki
🍪 ciastko deser jedzenie słodkie
🎂 tort urodzinowy ciasto jedzenie przyjęcie słodkie świeczki świętowanie urodziny zdmuchnąć
🍰 tort ciasto deser jedzenie przyjęcie słodycze
🧁 babeczka ciastko cukiernia deser jedzenie piekarnia podjadać posypka słodycze
🥧 ciasto jedzenie placek szarlotka
🍫 tabliczka czekolady czekolada deser jedzenie słodycze
🍬 cukierek deser jedzenie słodki słodycze
🍭 lizak deser jedzenie słodki słodycze
🍮 deser typu krem angielski ciastko kremowe creme brulee custard jedzenie słodkie
🍯 garnek miodu beczka jedzenie miód słoik z miodem
🍼 butelka ze smoczkiem bobas dzidziuś mleko napój niemowlęca smoczek
🥛 szklanka mleka biały jedzenie mleko napój
☕ gorący napój filiżanka gorąca herbata kawa parująca picie
🫖 czajniczek czajnik dzbanek herbata imbryk na herbatę napój picie
🍵 filiżanka bez uszka herbata miseczka spodek
🍶 sake alkohol butelka i kubek
🍾 butelka z wystrzelającym korkiem alkohol bar impreza nowy rok przyjecie strzelający korek sylwester szampan toast
🍷 kieliszek wina alkohol restauracja wino
🍸 kieliszek z koktajlem alkohol bar drink impreza
🍹 drink tropikalny alkohol bar impreza palemka wakacje z palemką
🍺 kufel piwa alkohol bar impreza piwo pub z piwem
🍻 stukające się kufle piwa alkohol bar kufel na zdrowie piwiarnia piwo pub z piwem
🥂 stukające się kieliszki alkohol impreza na zdrowie nowy rok przyjęcie świętowanie sylwester toast
🥃 szklanka z grubym dnem alkohol drink grube dno impreza whiskey whisky
🫗 nalewanie płynu napój pusty rozlanie szklanka wylewanie
🥤 szklanka ze słomką drink napój oranżada picie słomka soda
🧋 napój bubble tea herbata bąbelkowa kuleczka kulki tapioki mleko na słodko tapioka z tapioką
🧃 napój w kartoniku słodki słomka sok
🧉 yerba mate napój
🧊 kostka lodu lód zimno zimny
🥢 pałeczki
🍽️ talerz z nożem i widelcem gotowanie jedzenie kolacja naczynia nóż obiad sztućce widelec
🍴 widelec i nóż gotowanie jedzenie kolacja obiad posiłek restauracja śniadanie sztućce
🥄 łyżka łyżeczka sztućce
🔪 nóż kuchenny broń gotowanie kuchnia narzędzie
🫙 słoik pojemnik przechowywanie przyprawa pusty słój sos zapas
🏺 amfora dzban puchar stągiew waza wodnik zodiak`,
  aktivitaeten: `🎃 dynia na halloween
🎄 choinka bożonarodzeniowa bombki boże narodzenie drzewko święta
🎆 fajerwerki nowy rok obchody ognie petardy święta sylwester sztuczne zimne
🎇 zimne ognie fajerwerki nowy rok obchody petardy święta sylwester sztuczne
🧨 petarda dynamit fajerwerki iskra materiały ogień petardy trotyl wybuchowe wybuchowy
✨ gwiazdki * błysk gwiazda gwiazdy iskry noc świecący świeci
🎈 balonik impreza uroczystość urodziny
🎉 tuba z konfetti bal impreza uroczystość
🎊 kula z konfetti bal impreza uroczystość
🎋 drzewko na tanabata bambus drzewo życzeń japońskie życzenia
🎍 japońska dekoracja kadomatsu bambus roślina sosna
🎎 japońskie lalki japonia
🎏 flaga w kształcie karpia ryby
🎐 dzwonek wietrzny dzwonki
🎑 ceremonia oglądania księżyca jugoya podziwiać święto podziwiania księżyca świętować tsukimi
🧧 czerwona koperta chiny hong bao hóngbāo lai see na szczęście pieniądze podarunek prezent wdzięczność
🎀 wstążka kokarda kokardka ozdoba podarunek prezent
🎁 zapakowany prezent kokarda kokardka paczka podarunek
🎗️ wstążka pamięci upamiętnić uroczystość
🎟️ bilety wstępu
🎫 bilet wstęp
🎖️ order wojskowy medal uroczystość
🏆 puchar nagroda sport trofeum zwycięstwo
🏅 medal sportowy nagroda zawody
🥇 medal za 1. miejsce pierwsze miejsce sport zawody złoto złoty medal zwycięstwo
🥈 medal za 2. miejsce drugie miejsce sport srebrny medal srebro zawody
🥉 medal za 3. miejsce brązowy medal sport trzecie miejsce zawody
⚽ piłka nożna futbolówka mecz sport
⚾ baseball mecz piłka sport
🥎 softball piłka sport tenis
🏀 koszykówka do kosza do koszykówki koszykowa piłka sport
🏐 siatkówka do siatki do siatkówki piłka siatka siatkowa sport
🏈 futbol amerykański do futbolu amerykańskiego piłka sport
🏉 piłka do rugby sport
🎾 do tenisa piłka rakieta sport tenisowa
🥏 frisbee dysk frizbi sport
🎳 kręgle bowling kula sport
🏏 do krykieta kij piłka sport
🏑 hokej na trawie boisko kijek mecz piłka sport
🏒 hokej na lodzie kijek krążek lód sport zima
🥍 lacrosse bramka kij piłka sport
🏓 tenis stołowy paletka piłeczka pingpong rakietka sport
🏸 badminton gra lotka paletki rakieta sport zabawa
🥊 rękawica bokserska sport zawody
🥋 strój do sztuk walki judo karate martial arts sport sztuki walki taekwondo zawody
🥅 bramka gol mecz sport zawody
⛳ flaga w dołku otwór pole golfowe sport
⛸️ but z łyżwą figurówki lód lodowisko łyżwa łyżwiarstwo sport zawody
🎣 łowienie ryb wędka z rybą złowić
🤿 maska do nurkowania akwalung snorkeling snurkowanie sport z rurką
🎽 koszulka do biegania bieganie sport szarfa t-shirt
🎿 narty śnieg sport stok zima
🛷 sanie sanki śnieg sport zabawa zima
🥌 kamień do curlingu gra sport
🎯 strzał w 10 cel dziesiątka gra lotki trafienie w dziesiątkę zabawa
🪀 jojo zabawka
🪁 latawiec latanie na wietrze wiatr
🔫 pistolet na wodę broń palna rewolwer
🎱 bila 8 gra kula bilardowa
🔮 kryształowa kula fortuna przepowiadać wróżka wróżyć
🪄 czarodziejska różdżka abrakadabra czarodziejka czary-mary hokus-pokus magia magik zaklęcie
🎮 gra wideo do gier gamepad konsola kontroler
🕹️ dżojstik gra komputerowa gra wideo joystick
🎰 automat do gier automat do gry gra hazard jednoręki bandyta kasyno
🎲 kostka do gry gra hazard w kości
🧩 element układanki łączenie łamigłówka puzzle rebus układanka
🧸 miś pluszowy niedźwiadek niedźwiedź pluszak pluszowa przytulanka wypchana wypchany zabawka
🪅 piniata cinco de mayo cukierki meksyk pinata święto tradycja zabawa
🪩 kula dyskotekowa dyskoteka migotanie przyjęcie taniec
🪆 matrioszki drewniana kolekcja laleczka lalka matrioszka rękodzieło rosyjska w lalce zabawka
♠️ pik gra karta talia
♥️ kier gra karta kocham talia
♦️ karo gra karta talia
♣️ trefl gra karta talia
♟️ pionek szachy
🃏 dżoker gra joker karta
🀄 madżong czerwony smok gra kafelek mahjong
🎴 gra karciana hanafuda japońska karta kwiat
🎭 maski teatralne występować
🖼️ obrazek w ramce malarstwo muzeum ramka sztuka
🎨 paleta malarska farby kolory malarz muzeum sztuka
🧵 nić dratwa igła nawlekać nitka szpulka szyć szycie
🪡 igła krawiecka cerówka haft krawiectwo szwy szycie z nitką zszywać
🧶 włóczka dziergać dzierganie kłębek na drutach przędza robótki szydełkować szydełkowanie wełna
🪢 węzeł łączyć lina makrama połączenie splot supeł sznurek wiązać wiązanie`,
  reisen: `🌍 kula ziemska przedstawiająca europę i afrykę afryka europa planeta świat ziemia
🌎 kula ziemska przedstawiająca ameryki ameryka północna i południowa planeta świat ziemia
🌏 kula ziemska przedstawiająca azję i australię australia azja planeta świat ziemia
🌐 kula ziemska z południkami globus kula ziemska z meridianami południki równoleżniki ziemia
🗺️ mapa świata
🗾 mapa japonii japonia
🧭 kompas kierunek magnetyczny magnetyzm nawigacja orientacja w terenie strony świata
🏔️ góra z czapą lodową góry śnieg wycieczka zima
⛰️ góra góry wycieczka
🌋 wulkan erupcja góra lawa
🗻 góra fudżi natura
🏕️ kemping kamping namiot obóz wakacje
🏖️ parasol na plaży lato morze piasek plaża wakacje
🏜️ pustynia
🏝️ bezludna wyspa palma pusta pustynia samotna tropiki
🏞️ park narodowy natura przyroda
🏟️ stadion boisko mecz
🏛️ klasyczna budowla budynek klasyczny klasyka świątynia
🏗️ dźwig budowlany budowa roboty budowlane
🧱 cegła beton cegły cement glina murek płot ściana zaprawa
🪨 skała blok skalny bryła ciężki głaz kamień minerał odłamek opoka twardy
🪵 drewno kłoda pień polano tarcica
🛖 chata chatka domek jurta okrągły przytulny schronienie strzecha
🏘️ domki domy osiedle
🏚️ stary dom budynek podupadły ruina zniszczony zrujnowany
🏠 dom budynek mieszkalny
🏡 dom z ogrodem budynek drzewo ogród
🏢 biurowiec blok budynek
🏣 japońska poczta budynek
🏤 urząd pocztowy budynek poczta
🏥 szpital budynek lecznica lekarz medycyna
🏦 bank budynek
🏨 hotel budynek
🏩 budynek japoński hotel miłości miłość serce
🏪 sklep całodobowy budynek
🏫 szkoła budynek zegar
🏬 dom towarowy budynek sklep supermarket
🏭 fabryka budynek produkcyjny zakład pracy
🏯 japoński zamek budynek
🏰 zamek budynek europejski średniowiecze
💒 ślub kaplica kościół miłość serce uroczystość
🗼 tokyo tower tokio wieża
🗽 statua wolności stany zjednoczone usa
⛪ kościół chrześcijański krzyż religia świątynia
🕌 meczet islam muzułmanin religia świątynia
🛕 świątynia hinduistyczna hinduizm
🕍 synagoga religia świątynia żydowski
⛩️ świątynia shinto japońska religia
🕋 kaaba islam muzułmanin religia
⛲ fontanna
⛺ kemping obóz pole namiotowe
🌁 zamglenie mgła mglisto most podróż pogoda zamglone
🌃 noc z gwiazdami gwiazdy miasto rozgwieżdżone niebo
🏙️ drapacze chmur miasto wieżowce
🌄 wschód słońca zza gór góry ranek słońce świt
🌅 wschód słońca brzask słońce
🌆 miasto o zmierzchu budynki wieżowce zachód słońca
🌇 zachód słońca budynki miasto zmierzch
🌉 most nocą most w nocy
♨️ gorące źródła para woda źródło
🎠 koń z karuzeli karuzela konik
🛝 zjeżdżalnia park rozrywki plac zabaw ślizgawka wesołe miasteczko zabawa
🎡 diabelski młyn karuzela park rozrywki wesołe miasteczko
🎢 kolejka górska park rozrywki rollercoaster wesołe miasteczko
💈 słup fryzjerski
🎪 namiot cyrkowy
🚂 ciuchcia kolej pociąg podróż pojazd stara lokomotywa
🚃 wagon kolejowy elektryczny pociąg pojazd szynowy tramwaj
🚄 szybki pociąg kolej pendolino pojazd shinkansen szynowy
🚅 szybki pociąg z zaokrąglonym przodem kolej pendolino pojazd shinkansen szynowy
🚆 pociąg kolej podróż pojazd
🚇 metro kolejka pociąg pojazd tunel
🚈 kolej miejska kolejka metro pociąg podmiejska podmiejski pojazd
🚉 stacja dworzec kolejowa pociąg podróż pojazd
🚊 tramwaj pociąg pojazd szynowy trolejbus
🚝 kolej jednoszynowa pojazd szynowy
🚞 kolej górska górski góry kolejka pojazd wagon
🚋 wagon tramwajowy pojazd szynowy trolejbus
🚌 autobus autokar pojazd
🚍 nadjeżdżający autobus nadjeżdżać pojazd przód samochód
🚎 trolejbus autobus elektryczny pojazd
🚐 minibus auto busik pojazd samochód
🚑 karetka pogotowia ambulans auto erka pogotowie pojazd samochód
🚒 samochód strażacki auto pojazd straż pożarna wóz strażacki
🚓 samochód policyjny auto patrol pojazd policja radiowóz
🚔 nadjeżdżający radiowóz auto patrol pojazd policja samochód policyjny
🚕 taksówka auto pojazd samochód taryfa taxi żółta żółty
🚖 nadjeżdżająca taksówka auto nadjeżdżać pojazd samochód taryfa taxi żółta żółty
🚗 samochód auto pojazd
🚘 nadjeżdżający samochód nadjeżdżające auto nadjeżdżający pojazd
🚙 samochód suv auto pojazd sport wypoczynkowy
🛻 pick-up auto furgonetka pikap półciężarówka półtonówka przewozić samochód
🚚 samochód dostawczy auto ciężarówka dostawa pojazd
🚛 samochód ciężarowy auto ciężarówka dostawczy pojazd tir
🚜 ciągnik pojazd rolniczy rolnik traktor
🏎️ samochód wyścigowy auto formuła 1 pojazd wyścigi
🏍️ motocykl motor wyścigi
🛵 skuter motor pojazd
🦽 wózek inwalidzki ręczny dostępność
🦼 wózek inwalidzki elektryczny dostępność elektryczny wózek inwalidzki
🛺 autoriksza tuk-tuk
🚲 pojazd rowerek
🛴 hulajnoga pojazd
🛹 deskorolka deska kółka skateboard skater
🛼 jazda na rolkach łyżworolki sport wrotkarstwo wrotki
🚏 przystanek autobusowy
🛣️ autostrada droga szybkiego ruchu
🛤️ tor kolejowy pociąg szyny tory
🛢️ beczka oleju
⛽ dystrybutor paliwa benzyna stacja benzynowa stacja paliw tankować
🛞 koło pojazdu kręcić opona samochód
🚨 kogut policyjny lampa obrotowa policja sygnalizator świetlny
🚥 pozioma sygnalizacja uliczna drogowe światła świetlna
🚦 pionowa sygnalizacja uliczna drogowe światła świetlna
🛑 znak stopu znak drogowy
🚧 prace drogowe bariera znak drogowy
⚓ kotwica morze ocean okręt przyrząd statek
🛟 koło ratunkowe bezpieczeństwo pływak pływanie ratunek
⛵ żaglówka jacht łódka łódź morze statek wakacje
🛶 kajak biwak jezioro łódka łódź wakacje
🚤 ścigacz wodny łódka łódź motorówka
🛳️ statek pasażerski łódka łódź
⛴️ prom łódka łódź pasażerski statek
🛥️ motorówka łódka łódź motorowa statek
🚢 statek łódka łódź pasażerski
✈️ samolot podróż pojazd
🛩️ mały samolot awionetka
🛫 odlot samolotu odprawa podróż pojazd start wylot
🛬 przylot samolotu lądowanie podróż pojazd
🪂 lotniarstwo motorową paralotnia parasailing skydiving spadochroniarstwo sport za łodzią
💺 fotel krzesło samolot siedzenie
🚁 helikopter pojazd śmigłowiec
🚟 kolej podwieszana pociąg pojazd
🚠 górska kolej linowa gondola gondolowa góry kolejka podwieszana wagonik wyciąg
🚡 kolej linowa gondola gondolowa kolejka podwieszana wagonik
🛰️ satelita kosmos statek kosmiczny
🚀 rakieta kosmiczny kosmos pojazd statek
🛸 latający talerz fantastyka kosmici kosmita sci-fi sf spodek ufo
🛎️ dzwonek w recepcji hotel przywołać recepcja
🧳 bagaż na kółkach pakować się pakowanie podróż wakacje walizka
⌛ klepsydra czas odmierzać piasek
⏳ klepsydra z przesypującym się piaskiem czas odmierzać piasek
⌚ zegarek godzina
⏰ budzik zegar
⏱️ stoper czasomierz
⏲️ minutnik czasomierz zegar
🕰️ zegar kominkowy czasomierz
🕛 godzina 1200 dwunasta północ południe zegar zero
🕧 godzina 1230 czas dwunasta trzydzieści zegar zero trzydzieści
🕐 godzina 100 czas pierwsza trzynasta zegar
🕜 godzina 130 czas pierwsza trzydzieści trzynasta trzydzieści zegar
🕑 godzina 200 czas czternasta druga zegar
🕝 godzina 230 czas czternasta trzydzieści druga trzydzieści zegar
🕒 godzina 300 czas piętnasta trzecia zegar
🕞 godzina 330 czas piętnasta trzydzieści trzecia trzydzieści zegar
🕓 godzina 400 czas czwarta szesnasta zegar
🕟 godzina 430 czas czwarta trzydzieści szesnasta trzydzieści zegar
🕔 godzina 500 czas piąta siedemnasta zegar
🕠 godzina 530 czas piąta trzydzieści siedemnasta trzydzieści zegar
🕕 godzina 600 czas osiemnasta szósta zegar
🕡 godzina 630 czas osiemnasta trzydzieści szósta trzydzieści zegar
🕖 godzina 700 czas dziewiętnasta siódma zegar
🕢 godzina 730 czas dziewiętnasta trzydzieści siódma trzydzieści zegar
🕗 godzina 800 czas dwudziesta ósma zegar
🕣 godzina 830 czas dwudziesta trzydzieści ósma trzydzieści zegar
🕘 godzina 900 dwudziesta pierwsza dziewiąta zegar
🕤 godzina 930 czas dwudziesta pierwsza trzydzieści dziewiąta trzydzieści zegar
🕙 godzina 1000 czas dwudziesta druga dziesiąta zegar
🕥 godzina 1030 czas dwudziesta druga trzydzieści dziesiąta trzydzieści zegar
🕚 godzina 1100 czas dwudziesta trzecia jedenasta zegar
🕦 godzina 1130 czas dwudziesta trzecia trzydzieści jedenasta trzydzieści zegar
🌑 nów ciemny księżyc noc
🌒 narastający półksiężyc cieniutki księżyc noc sierp
🌓 pierwsza kwadra księżyca noc
🌔 narastający księżyc między pierwszą kwadrą a pełnią księżyc z brzuszkiem noc tłusty księżyc
🌕 pełnia jasny księżyc noc pełny księżyc
🌖 zanikający księżyc między pełnią a ostatnią kwadrą chudnący księżyc z brzuszkiem noc tłusty księżyc
🌗 ostatnia kwadra księżyca noc
🌘 zanikający półksiężyc cieniutki księżyc noc sierp
🌙 półksiężyc noc sierp księżyca
🌚 nów z twarzą bajka baśń księżyc w nowiu księżyc z twarzą noc
🌛 pierwsza kwadra księżyca z twarzą bajka księżyc z twarzą noc
🌜 ostatnia kwadra księżyca z twarzą bajka baśń księżyc z twarzą noc
🌡️ termometr pogoda temperatura
☀️ słońce jasne kosmos pogoda promienie słonecznie
🌝 pełnia z twarzą bajka baśń księżyc w pełni z twarzą księżyc z twarzą
🌞 słońce z twarzą bajka baśń ciepło głowa magia promienny uśmiech
🪐 planeta z pierścieniami pierścienie saturnowy
⭐ gwiazda gwiazdka noc
🌟 błyszcząca gwiazda lśniąca świecąca gwiazdka
🌠 spadająca gwiazda kometa noc życzenie
🌌 droga mleczna gwiazdy niebo noc
☁️ chmura pogoda zachmurzenie
⛅ słońce zza chmury chmura pogoda
⛈️ chmura z piorunem i deszczem błyskawica burza pogoda
🌤️ słońce za chmurką chmura pogoda
🌥️ słońce za chmurą chmura pogoda
🌦️ słońce za chmurą i deszcz chmura pogoda przejaśnienie
🌧️ chmura i deszcz pogoda
🌨️ chmura i śnieg pogoda zima zimno
🌩️ chmura i piorun błyskawica burza pogoda
🌪️ tornado chmura lej pogoda wir powietrzny
🌫️ mgła chmury pogoda
🌬️ dmuchająca twarz wiatru bajka baśń chmura pogoda wiać
🌀 cyklon pogoda spirala tajfun
🌈 tęcza deszcz geje kolory lesbijki lgbtqia nadzieja pogoda pride słońce transpłciowość
🌂 złożony parasol deszcz parasolka pogoda złożona
☂️ parasol deszcz opady pada pogoda
☔ parasol z kroplami deszczu opady pada parasolka pogoda
⛱️ parasol plażowy wbity w ziemię deszcz plaża pogoda słońce wakacje
⚡ wysokie napięcie błyskawica elektryczność niebezpieczeństwo piorun prąd
❄️ płatek śniegu pogoda śnieżynka zima zimno
☃️ bałwanek i płatki śniegu bałwan i płatki śniegu pogoda zabawa na śniegu zima zimno
⛄ bałwanek bez śniegu bałwan bez śniegu pogoda zabawa na śniegu zimno
☄️ kometa kosmos meteoryt ogon
🔥 ogień płomień pożar
💧 kropla kropelka łza pot woda
🌊 fale hokusai kanagawa morze obraz ocean tsunami wielka fala`,
  objekte: `👓 okulary oczy szkła
🕶️ okulary słoneczne ciemne okulary oczy przeciwsłoneczne
🥽 okulary ochronne gogle narciarstwo narty nurkowanie pływanie snorkeling snorkling snowboard spawanie zjazd
🥼 biały fartuch biały płaszcz doktor dr eksperyment kitel laboratorium lekarz naukowiec płaszcz laboratoryjny ubrania ubranie
🦺 kamizelka ratunkowa bezpieczeństwo ratowanie sytuacja awaryjna
👔 krawat koszula męski ozdoba praca
👕 koszulka krótkie rękawy męska t-shirt z krótkimi rękawami
👖 dżinsy jeansy spodnie ubiór ubranie
🧣 szalik szyja ubranie zima zimno
🧤 rękawiczki rękawiczka
🧥 płaszcz kurtka zima zimno
🧦 skarpetki skarpety stopy ubranie
👗 sukienka lato suknia ubiór ubranie
👘 kimono ubiór ubranie
🥻 sari odzież sukienka suknia ubranie
🩱 strój kąpielowy jednoczęściowy jednoczęściowy strój kąpielowy kostium do kąpieli kostium kąpielowy
🩲 kąpielówki bielizna majtki do kąpieli slipy strój do kąpieli
🩳 szorty bermudy bielizna spodenki strój do kąpieli
👙 bikini do pływania strój kąpielowy ubiór ubranie
👚 ubranie damskie bluzka damska ubiór
🪭 wachlarz flirt gorąco nieśmiałość ochłoda taniec wachlować wachlowanie
👛 portmonetka na monety pieniądze różowa torebka
👜 torebka bagaż damska torba
👝 saszetka damska portmonetka torba torebka
🛍️ torby na zakupy torebki
🎒 tornister edukacja plecak szkoła
🩴 japonka buty japonki klapek klapki na basen na lato na plażę obuwie plaża sandały z jednym paskiem
👞 but męski
👟 but do biegania bieganie sport trampek
🥾 but turystyczny biwak brązowe brązowy buty dzicz kemping obuwie spacer szlak trapery wędrówka wyprawa
🥿 baleriny baletki but wsuwany buty pantofelek płaskie obuwie wygodne
👠 but na wysokim obcasie buty na obcasie na szpilkach obcasy obuwie odzież wysokie
👡 sandał damski buty obuwie odzież
🩰 baletki taniec
👢 kozak damski buty kozaczek obuwie odzież ubranie
🪮 grzebień fryzjerski afro czesanie rozczesywanie włosy
👑 korona królowa
👒 kapelusz damski nakrycie głowy ze wstążką
🎩 cylinder kapelusz męskie nakrycie głowy
🎓 biret absolwenta czapka edukacja nakrycie głowy studia ubiór uczony uniwersytet uroczystość
🧢 bejsbolówka czapeczka czapka z daszkiem
🪖 hełm wojskowy armia kask militaria ochrona głowy wojownik żołnierz
⛑️ kask z krzyżykiem hełm medyk pomoc praca ratownik
📿 sznur modlitewny korale koraliki modlitwa naszyjnik religia różaniec
💄 szminka kosmetyki makijaż malować usta pomadka
💍 pierścionek diament miłość zaręczyny
💎 kamień szlachetny diament klejnot miłość
🔇 wyciszony głośnik cicho cisza głośność wyciszyć
🔈 niska głośność głośnika dźwięk
🔉 średnia głośność głośnika dźwięk mała głośność
🔊 wysoka głośność głośnika duża głośność dźwięk
📢 głośno komunikaty publiczne tuba głośnikowa
📣 megafon kibicować
📯 trąbka pocztowa poczta pocztyliona róg
🔔 dzwonek
🔕 przekreślony dzwonek cicho cisza nie wolno zabroniony zakazany
🎼 partytura klucz muzyka nuty pięciolinia wiolinowy
🎵 nuta muzyka
🎶 nuty muzyka nuta
🎙️ mikrofon studyjny muzyka nagrywać studio
🎚️ suwak miksera dźwięku muzyka poziom
🎛️ pokrętła gałki muzyka
🎤 mikrofon karaoke muzyka śpiewać
🎧 słuchawki muzyka słuchawka
📻 radioodbiornik radiowy
🎷 saksofon instrument muzyka orkiestra
🎺 trąbka grać instrument muzyka orkiestra
🪗 akordeon bajan harmonia instrument klawisze koncertyna muzyka
🎸 gitara instrument muzyka
🎹 klawisze fortepian instrument keyboard klawiatura muzyka pianino
🎻 skrzypce altówka grać instrument muzyczny muzyka orkiestra smyczek strunowy
🪕 banjo instrument muzyka strunowy
🥁 bębenek grać muzyka
🪘 konga bębenek bębnić instrument muzyka rytm tamburyn
🪇 marakasy cza cza grzechotać grzechotki impreza instrument muzyka perkusja perkusyjny potrząsać taniec
🪈 flet dęty drewniany fujarka grać gwizdać instrument muzyka na flecie orkiestra piccolo pikolo piszczałka prosty
📱 telefon komórkowy komóra komórka smartfon
📲 telefon komórkowy ze strzałką dzwonić komórka odebrać połączenie smartfon ze strzałką strzałka
☎️ aparat telefoniczny
📞 słuchawka telefoniczna rozmawiać
📟 pager
📠 faks biuro
🔋 bateria akumulatorek energia
🪫 słaba bateria elektronika niski poziom energii
🔌 wtyczka elektryczna podłączyć prąd
💻 laptop komputer notebook osobisty wyświetlacz
🖥️ komputer biurkowy ekran monitor stacjonarny wyświetlacz
🖨️ drukarka komputer
⌨️ klawiatura komputer pisać
🖱️ mysz komputerowa myszka trójprzyciskowa trzyprzyciskowa
🖲️ trackball komputer
💽 dysk komputerowy dysk md dysk optyczny minidysk płyta
💾 dyskietka komputer
💿 dysk optyczny blu-ray cd dvd komputer płyta
📀 dvd blu-ray cd dysk optyczny komputer płyta
🧮 liczydło abakus kalkulator liczyć obliczać obliczanie obliczenia
🎥 kamera filmowa kinematografia kino
🎞️ taśma filmowa kino klatki
📽️ projektor filmowy kino projekcja
🎬 klaps film kino
📺 telewizja kineskopowy odbiornik stary telewizor z anteną
📷 aparat fotograficzny fotografia robić zdjęcie wideo
📸 aparat fotograficzny z lampą błyskową błyskowa flesz lampa zdjęcie
📹 kamera wideo nagrywać
📼 kaseta wideo taśma vhs
🔍 lupa pochylona w lewo detektyw skierowana szukaj
🔎 lupa pochylona w prawo detektyw skierowana szukaj
🕯️ świeca płomień światło świeczka
💡 żarówka idea pomysł prąd światło
🔦 latarka elektryczna lampka światło
🏮 czerwony lampion bar izakaya japonia lampa
🪔 dipa lampka oliwna
📔 notes z dekoracyjną okładką książka notatnik okładka ozdobna
📕 zamknięta książka
📖 otwarta książka czytać nauka uczyć się
📗 zielona książka biblioteka czytać
📘 niebieska książka biblioteka czytać
📙 pomarańczowa książka biblioteka czytać
📚 książki biblioteka czytać książka nauka
📓 notes notatnik szary zeszyt
📒 skoroszyt notatki notatnik zeszyt żółty
📃 zawinięta strona dokument kartka maszynopis
📜 zwój edykt papier pergamin pismo
📄 strona dokument kartka maszynopis pismo
📰 gazeta wiadomości
🗞️ zwinięta gazeta papier rulon zrolowana zwitek
📑 karty zakładek dokument indeksujące karta przekładka przekładki zakładka zakładki
🔖 zakładka zaznaczenie
🏷️ przywieszka do kluczy breloczek etykieta plakietka
🪙 moneta bogactwo dolar euro metalowa pieniądze skarb srebrna złota
💰 worek z pieniędzmi bogaty dolary kasa pieniądze pieniędzy
💴 banknot jena jeny pieniądze płacić rachunek waluta
💵 banknot dolara dolary pieniądze płacić rachunek waluta
💶 banknot euro pieniądze płacić rachunek waluta
💷 banknot funta funty pieniądze płacić rachunek waluta
💸 uskrzydlone pieniądze banknot dolary gotówka rachunek waluta ze skrzydłami
💳 karta kredytowa bank pieniądze
🧾 paragon dowód faktura księgowość kwitek pokwitowanie rachunek rachunkowość
💹 wykres wzrostu z symbolem jena bank pieniądze rynek trend wzrostowy waluta
✉️ koperta e-mail email list wiadomość
📧 e-mail email list poczta elektroniczna
📨 koperta przychodząca e-mail email list poczta wiadomość
📩 koperta ze strzałką e-mail email list odebrać poczta przychodząca wiadomość
📤 skrzynka nadawcza e-mail email na listy nadawać pocztowa wysyłać ze strzałką
📥 skrzynka odbiorcza e-mail email na listy odbierać otrzymywać pocztowa ze strzałką
📦 paczka pakunek przesyłka pudełko
📫 zamknięta skrzynka pocztowa z podniesioną flagą listy poczta
📪 zamknięta skrzynka pocztowa z opuszczoną flagą listy poczta
📬 otwarta skrzynka pocztowa z podniesioną flagą listy poczta
📭 otwarta skrzynka pocztowa z opuszczoną flagą listy poczta
📮 skrzynka na listy pocztowa
🗳️ urna wyborcza z głosem głosować wybory
✏️ ołówek pisak rysować
✒️ pióro z czarną stalówką pisać stalówka ze stalówką
🖋️ wieczne pióro pisać stalówka
🖊️ długopis pióro
🖌️ pędzel malarstwo malować
🖍️ kredka rysować
📝 notatka kartka notatki ołówek papier pisać zapiski
💼 teczka aktówka biuro neseser
📁 folder dokumenty katalog teczka
📂 otwarty folder dokumenty katalog teczka
🗂️ rozdzielacze kartoteki dokumenty kartoteka karty podział teczki
📅 kalendarz data
📆 kalendarz z wyrywanymi kartkami data spirala zdzierany
🗒️ kołonotatnik na spirali notatki notes spirala
🗓️ kalendarz na spirali notatnik notes spirala
📇 wizytownik wizytówka wizytówki
📈 wykres wzrostu akcje hossa rosnący rynek byka tendencja trend wzrostowa zwyżkowa zwyżkowy
📉 wykres spadku akcje bessa malejący rynek niedźwiedzia spadek spadkowa strata tendencja trend zniżkowa zniżkowy
📊 wykres słupkowy diagram słupek
📋 podkładka do pisania kartka notes pisać pisanie referat
📌 pinezka przypiąć
📍 okrągła pinezka miejsce przypiąć szpilka z główką
📎 spinacz biuro do papieru druciany spinać
🖇️ złączone spinacze biuro do papieru druciane spinać
📏 linijka krawędź linia prosta
📐 ekierka linia linijka prosta trójkąt
✂️ nożyczki narzędzie ostre przeciąć
🗃️ pudełko-kartoteka dokumenty indeks karty
🗄️ szafka-kartoteka dokumenty indeks karty szuflady
🗑️ kosz na śmieci odpadki śmietnik
🔒 zamknięta kłódka zablokowane zamknięte
🔓 otwarta kłódka odblokować
🔏 zamknięta kłódka z piórem atrament niejawne pióro podpis prywatność
🔐 zamknięta kłódka z kluczem blokada kluczyk zamknięcie
🔑 klucz hasło zamek zamknąć
🗝️ staroświecki klucz kłódka stary zamek zamknąć
🔨 młotek naprawa narzędzia narzędzie
🪓 siekiera drewno rąbać rozłupywać topór
⛏️ kilof górnicze górnik narzędzia narzędzie
⚒️ młoty kilof narzędzia
🛠️ młot i klucz młotek narzędzia warsztatowy
🗡️ sztylet broń nóż
⚔️ skrzyżowane miecze broń biała
💣 bomba bum eksplozja komiks niebezpieczeństwo wybuch
🪃 bumerang broń pocisk wracający
🏹 łuk i strzała broń łucznik narzędzie strzelec zodiak
🛡️ tarcza ochrona osłona
🪚 piła do drewna majsterkowanie narzędzie przecinarka przycinać stolarz tarcica zębate ostrze
🔧 klucz warsztatowy mechanik narzędzia narzędzie
🪛 śrubokręt narzędzie śruba wkrętak
🔩 śruba i nakrętka gwint mocowanie narzędzia
⚙️ koło zębate kółko skrzynia biegów zębatka
🗜️ kompresja nacisk narzędzia prasa prasowanie ściskanie
⚖️ waga szalkowa ciężar narzędzie równowaga sprawiedliwość szalki ważyć zodiak
🦯 biała laska dostępność niewidomy
🔗 ogniwa hiperłącze link ogniwo połączenie
⛓️ łańcuchy ogniwa
🪝 hak haczyk połknąć zaczep zahaczyć zakrzywiony zawiesić złapać złowić
🧰 skrzynka na narzędzia czerwona klucze kombinerki mechanik narzędzie z narzędziami
🧲 magnes kształt u magnetyczny magnetyzm odpychanie podkowa przyciąganie
🪜 drabina do góry hierarchia ranking stopnie szczebel wspinać się
⚗️ alembik chemia kolba menzurka naczynie probówka szklane
🧪 probówka chemia chemik eksperyment laboratorium nauka
🧫 płytka petriego badania bakteria bakterie biologia kultura laboratorium szalka petriego
🧬 dna biolog ewolucja genetyka geny życie
🔬 mikroskop laboratorium nauka obserwacja powiększenie
🔭 teleskop luneta obserwacja powiększenie
📡 antena satelitarna czasza kosmici nauka obcy talerz
💉 strzykawka chory doktor lekarstwo lekarz pielęgniarka szczepienie szczepionka zastrzyk
🩸 kropla krwi krew krwawienie krwiodawstwo medycyna menstruacja oddawanie krwi rana
💊 kapsułka lekarstwo pigułka tabletka
🩹 plaster opatrunek
🩼 kula ból kij laska niepełnosprawność pomoc w chodzeniu
🩺 stetoskop lekarz medycyna praca serce
🩻 zdjęcie rentgenowskie klatka piersiowa kości lekarz medycyna prześwietlenie szkielet
🚪 drzwi
🛗 winda dostępność dźwig osobowy podnośnik wyciąg pionowy
🪞 akcesoria do domu makijaż odbicie przeglądać się rama lustra stroić się wiszące lustro wystrój wnętrza zwierciadło
🪟 okno framuga powietrze przezroczyste świeże szyba widok witryna
🛏️ łóżko hotel nocleg sen spać
🛋️ kanapa i lampa hotel wypoczynek
🪑 krzesło siadać siedzenie
🚽 muszla klozetowa dolnopłuk sedes toaleta ubikacja
🪠 hydrauliczne hydraulik narzędzie odetkać przepychać przepychacz do toalety przyssawka toaleta udrażnianie rur udrożnić
🚿 prysznic łazienka woda
🛁 wanna kąpiel
🪤 pułapka na myszy na gryzonie na szczury na szkodniki potrzask przynęta ser sidła zasadzka
🪒 brzytwa golarka ręczna golenie ostre narzędzie żyletka
🧴 butelka z płynem balsam krem do opalania mleczko szampon
🧷 agrafka pielucha punk rock
🧹 miotła czarownica sprzątać sprzątanie wiedźma zamiatać zamiatanie
🧺 grzybobranie grzyby koszyk ogród piknik pranie rolnictwo wiklina
🧻 rolka papieru papier toaletowy ręczniki papierowe toaleta ubikacja
🪣 wiadro ceber czerpak kubeł nabierać wodę naczynie na ciecz pojemnik skopek sprzątanie wiaderko
🧼 mydło kąpać się kąpiel kostka mydła myć się mycie mydelniczka piana pienić
🫧 bąbelki mycie mydło piana plusk pod wodą
🪥 szczoteczka do zębów czyszczenie higiena jama ustna łazienka myć zęby mycie zębów szczotka
🧽 gąbka myć się mycie porowata porowaty sprzątać sprzątanie wchłanianie wsiąkać
🧯 gaśnica ogień pożar ugasić zgasić
🛒 wózek sklepowy koszyk zakupy
🚬 papieros dla palących dymek palacz palić
⚰️ trumna pogrzeb śmierć
🪦 nagrobek cmentarz epitafium grób kamień nagrobny miejsce pamięci mogiła płyta nagrobna pomnik spoczywać w pokoju
⚱️ urna na prochy pogrzeb śmierć
🧿 amulet nazar błękitne charms fatimy koralik niebieski paciorek proroka talizman złe oko
🪬 chamsa amulet dłoń fatimy dłoń z okiem fatima ochrona ręka fatimy ręka miriam ręka z okiem
🗿 moai głowa posąg twarz wyspa wielkanocna
🪧 tabliczka demonstracja manifa manifestacja pikieta protest sprzeciw transparent wiec znak
🪪 dowód tożsamości bezpieczeństwo dane osobowe dokument dowód osobisty identyfikator prawo jazdy`,
  symbole: `🏧 znak bankomatu atm pieniądze
🚮 znak kosza na śmieci nie śmiecić
🚰 woda pitna kran pić szklanka
♿ symbol wózka inwalidzkiego dostępność inwalida na wózku niepełnosprawność niepełnosprawny wózek znak
🚹 toaleta męska dla mężczyzn męski szalet ubikacja ustęp wc
🚺 toaleta damska damski dla kobiet szalet ubikacja ustęp wc
🚻 toalety łazienka szalet toaleta ubikacja wc
🚼 symbol niemowlęcia dziecko przewijak znak
🚾 wc szalet toaleta ubikacja ustęp
🛂 kontrola paszportowa granica graniczna
🛃 kontrola celna komora celna lotnisko
🛄 odbiór bagażu lotnisko
🛅 przechowalnia bagażu kluczyk pozostawiony skrytka walizka zamknięcie
⚠️ ostrzeżenie uwaga wykrzyknik znak ostrzegawczy
🚸 dzieci przechodzące przez jezdnię dla dzieci dla pieszych dziecko przejście uwaga
⛔ zakaz wjazdu wejście wstęp zabroniony
🚫 zakaz brak przejścia wejście zabronione znak
🚳 zakaz wjazdu rowerów nie wolno pojazd zabroniony
🚭 zakaz palenia nie wolno palenie wzbronione papieros zabronione
🚯 zakaz śmiecenia nie śmiecić nie wolno nie wyrzucać zabronione
🚱 woda niezdatna do picia nie pić nie wolno zabronione zakaz
🚷 zakaz ruchu pieszych nie wolno przejście wzbronione zabronione zakaz dla pieszych
📵 zakaz korzystania z telefonów komórkowych komórka nie wnosić nie wolno telefon komórkowy zabroniony
🔞 zakaz poniżej osiemnastego roku życia 18 niedozwolone niepełnoletni od lat ograniczenie osiemnastu wiekowe zabronione
☢️ promieniowanie radioaktywne ostrzeżenie radiacja
☣️ zagrożenie ze strony organizmów żywych biozagrożenie niebezpieczeństwo
⬆️ strzałka w górę kierunek północ strzałka do góry
↗️ strzałka w górę w prawo kierunek północny wschód strzałka do góry w prawo
➡️ strzałka w prawo kierunek wschód
↘️ strzałka w dół w prawo kierunek południowy wschód
⬇️ strzałka w dół kierunek południe strzałka na dół
↙️ strzałka w dół w lewo kierunek południowy zachód strzałka na dół w lewo
⬅️ strzałka w lewo kierunek zachód
↖️ strzałka w górę w lewo kierunek północny zachód strzałka do góry w lewo
↕️ strzałka w górę i w dół dwukierunkowa góra-dół
↔️ strzałka w lewo i w prawo dwukierunkowa lewo-prawo na boki
↩️ strzałka zakręcona w lewo zakręt zawróć
↪️ strzałka zakręcona w prawo zakręt zawróć
⤴️ strzałka w prawo skręcająca w górę zakręt
⤵️ strzałka w prawo skręcająca w dół strzałka w prawo skręcająca dół zakręt
🔃 pionowe strzałki zgodne z ruchem wskazówek zegara odśwież okrężny pionowe strzałki zgodnie z ruchem wskazówek zegara strzałka
🔄 przycisk ze strzałkami przeciwnie do ruchu wskazówek zegara dookoła okrężny przycisk ze strzałkami w kierunku przeciwnym do ruchu wskazówek zegara
🔙 strzałka z napisem back wstecz
🔚 strzałka z napisem end koniec
🔛 strzałka z napisem on! strzałka w obie strony włączone
🔜 strzałka z napisem soon wkrótce
🔝 strzałka z napisem top góra w górę
🛐 miejsce kultu kaplica kościół modlitwa religia świątynia
⚛️ symbol atomu
🕉️ om hinduizm religia
✡️ gwiazda dawida gwiazda dawidowa judaizm religia żydowska
☸️ koło dharmy buddysta buddyzm dharma religia
☯️ yin-yang religia taoizm
✝️ krzyż łaciński chrześcijaństwo krzyżyk religia
☦️ krzyż prawosławny chrześcijaństwo krzyżyk ortodoksyjny religia
☪️ gwiazda i półksiężyc islam muzułmanin religia
☮️ symbol pokoju pacyfa pacyfizm pacyfka pokój znak
🕎 menora chanuka chanukija judaizm kandelabr religia świecznik żydowska
🔯 gwiazda sześcioramienna z kropką szczęście żydowska
🪯 khanda deg fateh khalsa religia sikhizm tegh wiara
♈ baran znak zodiaku
♉ byk znak zodiaku
♊ bliźnięta znak zodiaku
♋ rak znak zodiaku
♌ lew znak zodiaku
♍ panna znak zodiaku
♎ waga znak zodiaku
♏ skorpion znak zodiaku
♐ strzelec znak zodiaku
♑ koziorożec znak zodiaku
♒ wodnik znak zodiaku
♓ ryby znak zodiaku
⛎ wężownik znak zodiaku
🔀 przycisk losowego odtwarzania utworów krzyżujące się losowo mieszanie odtwarzanie przecinające się skrzyżowane strzałki
🔁 przycisk powtarzania dookoła okrężny ponów powtórz strzałki w prawo
🔂 przycisk powtarzania jednokrotnego dookoła okrężny ponów raz powtarzanie powtórz raz strzałki w prawo
▶️ odtwórz odtwarzaj odtwarzanie przycisk strzałka trójkąt w prawo
⏩ przycisk szybkiego przewijania do przodu podwójna przewiń strzałka szybkie przewijanie trójkąt
⏭️ następny utwór strzałka trójkąt
⏯️ odtwórz lub wstrzymaj odtwarzaj odtwarzanie pauza przycisk strzałka trójkąt w prawo wstrzymanie
◀️ wstecz strzałka trójkąt w lewo
⏪ przycisk szybkiego przewijania do tyłu podwójna przewiń strzałka szybkie przewijanie trójkąt w lewo wstecz
⏮️ poprzedni utwór strzałka trójkąt
🔼 przycisk w górę” do góry strzałka trójkąt
⏫ przycisk szybko w górę” do góry podwójna strzałka
🔽 przycisk w dół” na dół strzałka trójkąt
⏬ przycisk szybko w dół” na dół podwójna strzałka
⏸️ pauza dwie pionowe kreski przycisk wstrzymaj
⏹️ zatrzymaj kwadrat przycisk stop
⏺️ nagraj kółko nagrywanie przycisk
⏏️ wysuń kreska trójkąt
🎦 kino kamera kręcić film
🔅 przycisk małej jasności jasność mała niska przyciemnić słońce
🔆 przycisk dużej jasności duża jasność rozjaśnić słońce wysoka
📶 siła sygnału sieć komórkowa zasięg
🛜 bezprzewodowy bezprzewodowe hotspot internet komputer łączność router sieć szerokopasmowe wi-fi wifi wlan
📳 tryb wibracji komórka telefon komórkowy wibracje znak
📴 wyłączony telefon komórkowy komórka wyłącz telefon
♀️ znak kobiety kobieta żeński
♂️ znak mężczyzny męski mężczyzna
⚧️ symbol transpłciowości transpłciowość
✖️ znak mnożenia × anuluj iks matematyka mnożenie x
➕ znak plus + dodać dodawać dodawanie matematyka
➖ znak minus - − matematyka odejmowanie odjąć
➗ znak dzielenia ÷ dzielenie matematyka
🟰 gruby znak równości matematyka równa się równość
♾️ nieskończoność bezgraniczność wieczność
‼️ podwójny wykrzyknik !! okrzyk wykrzykniki
⁉️ wykrzyknik ze znakiem zapytania !? nie rozumiem pytajnik pytanie zaskoczenie znak zapytania
❓ czerwony znak zapytania co? o co chodzi? pytajnik pytanie
❔ biały znak zapytania co? o co chodzi? pytajnik pytanie
❕ biały wykrzyknik ! okrzyk
❗ czerwony wykrzyknik ! okrzyk
〰️ falista kreska fala linia pofalowana znak
💱 kantor waluta wymiana waluty
💲 gruby symbol dolara dolary pieniądze usd waluta
⚕️ symbol medycyny eskulap laska medycyna
♻️ recykling odpady surowce wtórne
⚜️ lilijka fleur-de-lis harcerze rycerz
🔱 emblemat z trójzębem kotwica okręt posejdon statek trójząb tryton
📛 plakietka z imieniem
🔰 japoński symbol początkującego kierowcy niebieski początkujący szewron w dół zielony żółty
⭕ gruby czerwony okrąg czerwone kółko koło
✅ przycisk ze znacznikiem wyboru parafka ptaszek tak zaznaczenie znacznik wyboru
☑️ pole ze znacznikiem wyboru parafka przycisk ptaszek tak zaznaczenie
✔️ gruby znacznik wyboru haczyk parafka ptaszek tak zaznaczenie
❌ znak krzyżyka × anuluj czerwony mnożenie x znak mnożenia
❎ przycisk z krzyżykiem anuluj iks w kwadracie krzyżyk w kwadracie mnożenie x
➰ pętla zawijas znak
➿ podwójna pętla zawijas
〽️ początek partii wokalnej m znak zygzak
✳️ gwiazdka ośmioramienna *
✴️ gwiazda ośmioramienna * gwiazdka
❇️ iskra *
©️ znak praw autorskich copyright prawa autorskie
®️ zarejestrowany znak towarowy
™️ tm zastrzeżony znak towarowy
#️⃣ #
*️⃣ *
0️⃣ klawisz 0 zero
1️⃣ klawisz 1 jeden
2️⃣ klawisz 2 dwa
3️⃣ klawisz 3 trzy
4️⃣ klawisz 4 cztery
5️⃣ klawisz 5 pięć
6️⃣ klawisz 6 sześć
7️⃣ klawisz 7 siedem
8️⃣ klawisz 8 osiem
9️⃣ klawisz 9 dziewięć
🔟 10
🔠 wielkie litery (alfabet łaciński) abcd duże litery kapitaliki łacińskie pisać wielkimi literami wprowadzać
🔡 małe litery (alfabet łaciński) abcd łacińskie małymi literami pisać wprowadzać
🔢 cyfry 1234 kalkulator liczby wprowadzać
🔣 symbole pisać wprowadzać znaki
🔤 litery (alfabet łaciński) abc abecadło małe litery pierwsze litery wprowadzać
🅰️ grupa krwi a grupa a krew
🆎 grupa krwi ab grupa ab krew
🅱️ grupa krwi b grupa b krew
🆑 przycisk cl znak cl
🆒 przycisk cool aprobata świetnie zachwyt znak
🆓 przycisk free za darmo znak braku opłaty znak free
ℹ️ informacja informacje punkt informacyjny źródło informacji
🆔 przycisk id identyfikator znak id
Ⓜ️ koło z literą m kółko metro znak
🆕 przycisk new nowość nowy
🆖 przycisk ng niedobrze źle znak
🅾️ grupa krwi 0 grupa 0 krew
🆗 przycisk ok dobrze tak w porządku zgoda
🅿️ parking postój znak
🆘 przycisk sos na pomoc ratunek ratunku
🆙 przycisk up! do góry znak up!
🆚 przycisk vs kontra versus
🈁 japoński przycisk tutaj” ideogram koko znak
🈂️ japoński przycisk usługa” ideogram napiwek opłata sa w katakanie serwisowa za usługę zapłata
🈷️ ideogram księżyca japoński kwota miesięczna
🈶 japoński przycisk płatne” ideogram istnienie za opłatą
🈯 japoński przycisk zarezerwowane” ideogram palec zarezerwowany
🉐 japoński przycisk okazja” ideogram korzyść promocja przewaga
🈹 japoński przycisk rabat” ideogram podział przecena
🈚 japoński przycisk bezpłatne” darmowe ideogram negacja za darmo
🈲 japoński przycisk zabronione” ideogram zakaz
🉑 japoński przycisk dozwolone” akceptacja ideogram
🈸 japoński przycisk wniosek” aplikacja ideogram zastosowanie
🈴 japoński przycisk ocena pozytywna” ideogram razem zaliczenie
🈳 japoński przycisk wolne miejsce” ideogram puste pusty wolny
㊗️ japoński przycisk gratulacje” ideogram
㊙️ japoński przycisk tajemnica” ideogram sekret
🈺 japoński przycisk czynne” działa ideogram otwarte
🈵 japoński przycisk brak wolnych miejsc” ideogram pełno pełny wypełnienie
🔴 czerwone koło figura geometryczna kółko
🟠 pomarańczowe koło kółko
🟡 żółte koło kółko
🟢 zielone koło kółko
🔵 niebieskie koło figura geometryczna kółko
🟣 fioletowe koło kółko
🟤 brązowe koło kółko
⚫ czarne koło figura geometryczna kółko
⚪ białe koło figura geometryczna kółko
🟥 czerwony kwadrat kwadratowy
🟧 pomarańczowy kwadrat kwadratowy
🟨 żółty kwadrat kwadratowy
🟩 zielony kwadrat kwadratowy
🟦 niebieski kwadrat kwadratowy
🟪 fioletowy kwadrat kwadratowy
🟫 brązowy kwadrat kwadratowy
⬛ duży czarny kwadrat figura geometryczna średni
⬜ duży biały kwadrat figura geometryczna
◼️ średni czarny kwadrat duży figura geometryczna
◻️ średni biały kwadrat duży figura geometryczna
◾ mały/średni czarny kwadrat figura geometryczna
◽ mały/średni biały kwadrat figura geometryczna kwadracik
▪️ mały czarny kwadrat figura geometryczna kwadracik
▫️ mały biały kwadrat figura geometryczna kwadracik
🔶 duży pomarańczowy romb figura geometryczna kształt
🔷 duży niebieski romb figura geometryczna kształt
🔸 mały pomarańczowy romb figura geometryczna kształt
🔹 mały niebieski romb figura geometryczna kształt
🔺 czerwony trójkąt skierowany w górę do góry figura geometryczna wierzchołkiem
🔻 czerwony trójkąt skierowany w dół figura geometryczna na dół wierzchołkiem
💠 romb z kropką diament klejnot kryształ
🔘 przycisk radiowy figura geometryczna kółko przycisk wyboru opcji
🔳 biały kwadratowy przycisk czarny figura geometryczna obramowanie
🔲 czarny kwadratowy przycisk biały figura geometryczna obramowanie`,
  flaggen: `🏁 flaga w szachownicę flaga w kratkę sport wyścigi
🚩 flaga trójkątna czerwona flaga słupek trójkątna chorągiewka
🎌 skrzyżowane flagi japońskie flagi uroczystość
🏴 czarna flaga na wietrze żałoba
🏳️ biały kapitulacja na wietrze poddaję się powiewająca biała flaga
🏳️‍🌈 tęczowa flaga biseksualny gej gender glbt lesbijka lgbtqia pride tęcza trans
🏳️‍⚧️ flaga osób transpłciowych transpłciowość
🏴‍☠️ piracka flaga czaszka i kości jolly roger piraci pirat skarb
🇦🇨 flaga wyspa wniebowstąpienia
🇦🇩 flaga andora
🇦🇪 flaga zjednoczone emiraty arabskie
🇦🇫 flaga afganistan
🇦🇬 flaga antigua i barbuda
🇦🇮 flaga anguilla
🇦🇱 flaga albania
🇦🇲 flaga armenia
🇦🇴 flaga angola
🇦🇶 flaga antarktyda
🇦🇷 flaga argentyna
🇦🇸 flaga samoa amerykańskie
🇦🇹 flaga austria
🇦🇺 flaga australia
🇦🇼 flaga aruba
🇦🇽 flaga wyspy alandzkie
🇦🇿 flaga azerbejdżan
🇧🇦 flaga bośnia i hercegowina
🇧🇧 flaga barbados
🇧🇩 flaga bangladesz
🇧🇪 flaga belgia
🇧🇫 flaga burkina faso
🇧🇬 flaga bułgaria
🇧🇭 flaga bahrajn
🇧🇮 flaga burundi
🇧🇯 flaga benin
🇧🇱 flaga saint-barthélemy
🇧🇲 flaga bermudy
🇧🇳 flaga brunei
🇧🇴 flaga boliwia
🇧🇶 flaga niderlandy karaibskie
🇧🇷 flaga brazylia
🇧🇸 flaga bahamy
🇧🇹 flaga bhutan
🇧🇻 flaga wyspa bouveta
🇧🇼 flaga botswana
🇧🇾 flaga białoruś
🇧🇿 flaga belize
🇨🇦 flaga kanada
🇨🇨 flaga wyspy kokosowe
🇨🇩 flaga demokratyczna republika konga
🇨🇫 flaga republika środkowoafrykańska
🇨🇬 flaga kongo
🇨🇭 flaga szwajcaria
🇨🇮 flaga côte d’ivoire
🇨🇰 flaga wyspy cooka
🇨🇱 flaga chile
🇨🇲 flaga kamerun
🇨🇳 flaga chiny
🇨🇴 flaga kolumbia
🇨🇵 flaga wyspa clippertona
🇨🇷 flaga kostaryka
🇨🇺 flaga kuba
🇨🇻 flaga republika zielonego przylądka
🇨🇼 flaga curaçao
🇨🇽 flaga wyspa bożego narodzenia
🇨🇾 flaga cypr
🇨🇿 flaga czechy
🇩🇪 flaga niemcy
🇩🇬 flaga diego garcia
🇩🇯 flaga dżibuti
🇩🇰 flaga dania
🇩🇲 flaga dominika
🇩🇴 flaga dominikana
🇩🇿 flaga algieria
🇪🇦 flaga ceuta i melilla
🇪🇨 flaga ekwador
🇪🇪 flaga estonia
🇪🇬 flaga egipt
🇪🇭 flaga sahara zachodnia
🇪🇷 flaga erytrea
🇪🇸 flaga hiszpania
🇪🇹 flaga etiopia
🇪🇺 flaga unia europejska
🇫🇮 flaga finlandia
🇫🇯 flaga fidżi
🇫🇰 flaga falklandy
🇫🇲 flaga mikronezja
🇫🇴 flaga wyspy owcze
🇫🇷 flaga francja
🇬🇦 flaga gabon
🇬🇧 flaga wielka brytania
🇬🇩 flaga grenada
🇬🇪 flaga gruzja
🇬🇫 flaga gujana francuska
🇬🇬 flaga guernsey
🇬🇭 flaga ghana
🇬🇮 flaga gibraltar
🇬🇱 flaga grenlandia
🇬🇲 flaga gambia
🇬🇳 flaga gwinea
🇬🇵 flaga gwadelupa
🇬🇶 flaga gwinea równikowa
🇬🇷 flaga grecja
🇬🇸 flaga georgia południowa i sandwich południowy
🇬🇹 flaga gwatemala
🇬🇺 flaga guam
🇬🇼 flaga gwinea bissau
🇬🇾 flaga gujana
🇭🇰 flaga sra hongkong (chiny)
🇭🇲 flaga wyspy heard i mcdonalda
🇭🇳 flaga honduras
🇭🇷 flaga chorwacja
🇭🇹 flaga haiti
🇭🇺 flaga węgry
🇮🇨 flaga wyspy kanaryjskie
🇮🇩 flaga indonezja
🇮🇪 flaga irlandia
🇮🇱 flaga izrael
🇮🇲 flaga wyspa man
🇮🇳 flaga indie
🇮🇴 flaga brytyjskie terytorium oceanu indyjskiego
🇮🇶 flaga irak
🇮🇷 flaga iran
🇮🇸 flaga islandia
🇮🇹 flaga włochy
🇯🇪 flaga jersey
🇯🇲 flaga jamajka
🇯🇴 flaga jordania
🇯🇵 flaga japonia
🇰🇪 flaga kenia
🇰🇬 flaga kirgistan
🇰🇭 flaga kambodża
🇰🇮 flaga kiribati
🇰🇲 flaga komory
🇰🇳 flaga saint kitts i nevis
🇰🇵 flaga korea północna
🇰🇷 flaga korea południowa
🇰🇼 flaga kuwejt
🇰🇾 flaga kajmany
🇰🇿 flaga kazachstan
🇱🇦 flaga laos
🇱🇧 flaga liban
🇱🇨 flaga saint lucia
🇱🇮 flaga liechtenstein
🇱🇰 flaga sri lanka
🇱🇷 flaga liberia
🇱🇸 flaga lesotho
🇱🇹 flaga litwa
🇱🇺 flaga luksemburg
🇱🇻 flaga łotwa
🇱🇾 flaga libia
🇲🇦 flaga maroko
🇲🇨 flaga monako
🇲🇩 flaga mołdawia
🇲🇪 flaga czarnogóra
🇲🇫 flaga saint-martin
🇲🇬 flaga madagaskar
🇲🇭 flaga wyspy marshalla
🇲🇰 flaga macedonia północna
🇲🇱 flaga mali
🇲🇲 flaga mjanma (birma)
🇲🇳 flaga mongolia
🇲🇴 flaga sra makau (chiny)
🇲🇵 flaga mariany północne
🇲🇶 flaga martynika
🇲🇷 flaga mauretania
🇲🇸 flaga montserrat
🇲🇹 flaga malta
🇲🇺 flaga mauritius
🇲🇻 flaga malediwy
🇲🇼 flaga malawi
🇲🇽 flaga meksyk
🇲🇾 flaga malezja
🇲🇿 flaga mozambik
🇳🇦 flaga namibia
🇳🇨 flaga nowa kaledonia
🇳🇪 flaga niger
🇳🇫 flaga norfolk
🇳🇬 flaga nigeria
🇳🇮 flaga nikaragua
🇳🇱 flaga holandia
🇳🇴 flaga norwegia
🇳🇵 flaga nepal
🇳🇷 flaga nauru
🇳🇺 flaga niue
🇳🇿 flaga nowa zelandia
🇴🇲 flaga oman
🇵🇦 flaga panama
🇵🇪 flaga peru
🇵🇫 flaga polinezja francuska
🇵🇬 flaga papua-nowa gwinea
🇵🇭 flaga filipiny
🇵🇰 flaga pakistan
🇵🇱 flaga polska
🇵🇲 flaga saint-pierre i miquelon
🇵🇳 flaga pitcairn
🇵🇷 flaga portoryko
🇵🇸 flaga terytoria palestyńskie
🇵🇹 flaga portugalia
🇵🇼 flaga palau
🇵🇾 flaga paragwaj
🇶🇦 flaga katar
🇷🇪 flaga reunion
🇷🇴 flaga rumunia
🇷🇸 flaga serbia
🇷🇺 flaga rosja
🇷🇼 flaga rwanda
🇸🇦 flaga arabia saudyjska
🇸🇧 flaga wyspy salomona
🇸🇨 flaga seszele
🇸🇩 flaga sudan
🇸🇪 flaga szwecja
🇸🇬 flaga singapur
🇸🇭 flaga wyspa świętej heleny
🇸🇮 flaga słowenia
🇸🇯 flaga svalbard i jan mayen
🇸🇰 flaga słowacja
🇸🇱 flaga sierra leone
🇸🇲 flaga san marino
🇸🇳 flaga senegal
🇸🇴 flaga somalia
🇸🇷 flaga surinam
🇸🇸 flaga sudan południowy
🇸🇹 flaga wyspy świętego tomasza i książęca
🇸🇻 flaga salwador
🇸🇽 flaga sint maarten
🇸🇾 flaga syria
🇸🇿 flaga eswatini
🇹🇦 flaga tristan da cunha
🇹🇨 flaga turks i caicos
🇹🇩 flaga czad
🇹🇫 flaga francuskie terytoria południowe i antarktyczne
🇹🇬 flaga togo
🇹🇭 flaga tajlandia
🇹🇯 flaga tadżykistan
🇹🇰 flaga tokelau
🇹🇱 flaga timor wschodni
🇹🇲 flaga turkmenistan
🇹🇳 flaga tunezja
🇹🇴 flaga tonga
🇹🇷 flaga turcja
🇹🇹 flaga trynidad i tobago
🇹🇻 flaga tuvalu
🇹🇼 flaga tajwan
🇹🇿 flaga tanzania
🇺🇦 flaga ukraina
🇺🇬 flaga uganda
🇺🇲 flaga dalekie wyspy mniejsze stanów zjednoczonych
🇺🇳 flaga organizacja narodów zjednoczonych
🇺🇸 flaga stany zjednoczone
🇺🇾 flaga urugwaj
🇺🇿 flaga uzbekistan
🇻🇦 flaga watykan
🇻🇨 flaga saint vincent i grenadyny
🇻🇪 flaga wenezuela
🇻🇬 flaga brytyjskie wyspy dziewicze
🇻🇮 flaga wyspy dziewicze stanów zjednoczonych
🇻🇳 flaga wietnam
🇻🇺 flaga vanuatu
🇼🇫 flaga wallis i futuna
🇼🇸 flaga samoa
🇽🇰 flaga kosowo
🇾🇪 flaga jemen
🇾🇹 flaga majotta
🇿🇦 flaga republika południowej afryki
🇿🇲 flaga zambia
🇿🇼 flaga zimbabwe
🏴󠁧󠁢󠁥󠁮󠁧󠁿 england
🏴󠁧󠁢󠁳󠁣󠁴󠁿 scotland
🏴󠁧󠁢󠁷󠁬󠁳󠁿 wales`,
}
