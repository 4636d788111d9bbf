// Written by scripts/emojis.ts; words from Unicode CLDR, © Unicode, Inc., Unicode License v3.
export const emojis = {
  smileys: `😀 sırıtan yüz gülen yüz gülme keyifli lol mutlu neşeli sırıtma
😃 ağzı açık sırıtma ağzı açık gülen yüz ağzı açık gülümseme gülme lol neşeli
😄 gülen gözlerle ağzı açık sırıtma ağzı açık gülen gözler gülen gözlerle ağzı açık gülümseme gülen yüz gülme lol neşeli
😁 gülen gözlerle sırıtma gülen gözlerle sırıtan yüz gülen yüz gülme gülümseme gülümseyen gözler lol neşeli
😆 kapalı gözlerle ağzı açık sırıtma 32 diş ağız çok komik gözler kapalı gülmek hahaha kahkaha lol mutlu yüz
😅 soğuk terli ağzı açık gülümseme heyecanlı stresli yüz
🤣 gülmekten yerlere yatma çok komik gözümden yaş geldi gözyaşı hahaha kahkaha mutluluk neşe yerlere yatmak yüz
😂 sevinç gözyaşları gözyaşı gülmekten ağlamak haha inanılmaz kahkaha katılmak komik mutluluk neşe
🙂 hafifçe gülümseyen yüz gülme hafifçe gülümseme mutlu neşeli
🙃 ters yüz gülme gülümseme hehe
🫠 eriyen yüz aşkından erimek çözülme eridim eriyorum kaybolma sıcak sıvılaşma utanç yüz ifadesi
😉 göz kırpan yüz cilve göz kırpma
😊 ağzı açık gülme gülen gözlerle gülümseme gülümseyen gözler gülümseyen yüz ve gözler samimi sevecen
😇 ışık halkalı gülümseme hare ışık halkası melek yüz
🥰 3 kalpli gülümseyen yüz aşık çarpılma gülen yüz hayranlık ilk görüşte aşk mutluluk romantik seni seviyorum sevgi üç kalpli yüz
😍 kalp gözlü gülümseme aşk değer verme gözler kalpler romantik yüz
🤩 yıldız çarpmış gözler heyecanlı sırıtan surat vov yüz
😘 öpücük gönderen yüz aşk muah muck öptüm romantik sevgi
😗 öpen yüz aşk cilve muah muck öpücük sevgi
☺️ içi boş gülen yüz masum mutlu utandım utanmış
😚 kapalı gözlerle öpen yüz aşk gözler kapalı öpüşme öpücük yollama
😙 gülen gözlerle öpen yüz gülümseme gülümseyen gözler gülümseyerek öpen yüz öptüm öpücük
🥲 gözü yaşlı gülümseyen yüz acı duygulanmış gözyaşı gülümseme gururlu hislenmiş memnun minnettar mutluluk rahatlamış sevinç yüz ifadesi
😋 lezzetli yiyecek beğenen yüz gülümseyen yüz harika yemek keyifli yemek oh oh harika
😛 dil çıkarmış yüz dil dışarıda kalmış komik şapşal
😜 dili dışarda göz kırpma dil dışardayken göz kırpma haylaz kışkırtma şaka yaramaz yüz
🤪 çılgın surat büyük deli gözler küçük
😝 dil dışarıda ve gözler kapalı gözler kapalı ve dil dışarıda iğrenç korkunç öğk yüz
🤑 para ağızlı yüz gözünü para bürümüş para göz
🤗 kucaklayarak gülümseme heyecanlı kucaklama sarılma yüz
🤭 eliyle ağzını kapatan yüz a ah sır şok olmak süpriz surat tüh
🫢 gözleri açık ve eliyle ağzını kapatan yüz hayret inanamama inanılmaz korku şaşkınlık şok sürpriz utanma yüz ifadesi
🫣 gizlice bakan yüz çaktırmadan dikizleme gizlice bakma gözetleme korkma saklanma ürkek utanma yüz ifadesi
🤫 sus işareti yapan yüz sessiz şişt şş surat
🤔 düşünen yüz düşünme
🫡 selamlayan yüz anlaştık asker başüstüne emredersiniz güneşli komutan onay saygı yüz ifadesi
🤐 ağzı fermuarlı yüz ağız ağzım kapalı sır
🤨 tek kaşı çatık yüz güvenmeyen şüpheci surat tek kaşı havada
😐 duygusuz yüz etkilenmemiş nötr umurumda değil yorum yok
😑 ifadesiz yüz ifadesizlik kıskanç umurumda değil yorum yok
😶 ağzı olmayan yüz ağız ifadesiz sakin sesi kesilmiş sessiz sır suskun
🫥 noktalı çizgili yüz bilinmez depresif endişe gizlenme gizli görünmez içe dönük kaybolma kaygılı yüz ifadesi
😶‍🌫️ bulutlardaki yüz bulutlardaki kafa dalgın sisler arasındaki yüz
😏 imalı gülümseme hin kuşkucu sinsi yapmacık gülümseme yapmacık gülümseyen yüz
😒 keyifsiz yüz canı sıkkın canım sıkıldı garip mutsuz neyse sıkılmış
🙄 gözlerini deviren yüz bana ne banane beni ilgilendirmez bilemiyorum göz devirme her neyse hmm yani
😬 dişlerini gösteren yüz dişçi dişlerini sıkmak endişeli tedirgin yüzünü ekşitme
😮‍💨 nefes veren yüz bitik duman fısıldama iç çekme ıslık nefes verme off rahatlama sızlanma üfleme yorgun
🤥 yalan söyleyen yüz pinokyo yalan söyleme
🫨 sallanan yüz deprem olamaz panik sallama sallanma sersemlik şok sürpriz titreme titreşim titreyen yüz
😌 rahatlamış yüz huzur
😔 düşünceli yüz dargın gemileri batmış karamsar üzgün
😪 uykulu yüz ağlayan yüz yorgun
🤤 salya akıtan yüz ağzı sulanmış salya akıtma
😴 uyuyan yüz esnemek iyi geceler iyi uykular şekerleme tatlı rüyalar uykulu uyumak yatak yatmak yorgun zzz
😷 maskeli yüz grip hasta nezle rahatsız soğuk tıbbi maske
🤒 ağzında termometre olan yüz ateş grip hasta nezle
🤕 kafası sarılı yüz bandaj yaralı
🤢 kusmak üzere olan yüz iğrenç istifra midesi bulanmış
🤮 kusan yüz hasta istifra kusmak kusmuk surat
🤧 hapşıran yüz çok yaşa grip hapşırma hasta nezle
🥵 kızarmış yüz ateşlenmek çarpıntı hararet nefes nefese sıcak çarpması terleme tükenmek yorgun
🥶 üşümüş yüz buz gibi buz kesme kış mavi surat morarmış yüz sıfırın altı soğuktan donmak titremek üşümek
🥴 sarhoş yüz akşamdan kalma alkollü baş dönmesi çakırkeyif kaymış gözler şaşı sersemlemiş yamuk ağız yamulmak yüz ifadesi
😵 sersemlemiş yüz başı dönen baygınlık hasta
😵‍💫 sarmal gözlü yüz aklı karışık aman tanrım başım döndü gülen yüz hipnotize inanamıyorum kafası bulanık kafası karışık mide bulantısı sersem sıkıntı yüz ifadesi
🤯 patlayan kafa aklını başından almak şaşırmış şok olmuş şoke surat
🤠 kovboy şapkalı yüz kadın kovboy kovboy şapkası yüzü
🥳 partide eğlenen yüz doğum günü eğlence iyi ki doğdun konfeti kutlama mutlu yıllar neşeli oley şapka yılbaşı
🥸 gizlenmiş yüz ajan bıyık burun casus gözlük kimliğini gizlemek kılık değiştirmek maskeli yüz ifadesi
😎 güneş gözlüklü gülümseme cool güneş gözlüğü güneş gözlükleriyle gülümseme havalı janti kanka kanki yüz
🤓 ukala yüz akıllı bilgili bilmiş çalışkan gözlüklü inek öğrenci zeki
🧐 tek cam gözlüklü yüz havalı kendini beğenmiş klas surat varlıklı zengin
😕 kafası karışık yüz bilmiyorum emin olmayan kafası karışmış
🫤 yamuk ağızlı yüz hayal kırıklığı hüsran kararsız kırgın meh memnuniyetsiz şüpheli yüz yüz ifadesi
😟 endişeli yüz gergin
🙁 biraz asık surat endişeli yüz
☹️ asık surat darılmış üzgün yüz
😮 ağzı açık yüz ağız şaşkın şok süpriz
😯 şaşkın yüz şaşırmış şok olmuş
😲 afallamış yüz şaşkın tamamen şoke olmuş
😳 kızarmış ve şaşkın yüz şaşırmış şaşkınlık içinde şok tuhaf
🥺 yalvaran yüz acıklı bakışlar af dilemek gözleri dolmak koca göz lütfen merhamet pişmanlık üzgün yalvaran gözler yalvarırım yüz ifadesi
🥹 gözleri dolmuş yüz ağlamaklı direnme duygusal gözyaşı gurur kızgın mutlu sevinç gözyaşları sulugöz üzgün yüz ifadesi
😦 açık ağızlı hoşnutsuz yüz ağzı açık boş bulunmuş korkmuş
😧 kederli yüz acı çeken mutsuz şaşkın
😨 korkulu yüz endişeli korkmuş
😰 terli ve endişeli yüz açık ağız korkmuş korkulu yüz soğuk ter döken mavi yüz
😥 üzgün ama rahatlamış yüz canı sıkkın ama rahatlamış endişeli kafası karışmış karışık yırttık!
😢 ağlayan yüz ağlama gözyaşları mutsuz üzgün üzüntülü
😭 avaz avaz ağlayan yüz avaz avaz ağlama gözyaşları mutsuz üzgün
😱 korkuyla çığlık atan yüz korkmuş korku içinde bağıran yüz korkunç korkuyla haykıran yüz
😖 kafası çok karışık yüz kafası çok karışmış kızgın pişman
😣 kararlı yüz baş ağrısı dayanıklı dikkatli inatçı konsantre olmuş zorlanan yüz
😞 memnuniyetsiz yüz kırgınlık umutsuz
😓 baş ağrısı endişeli soğuk terli yüz
😩 çok yorgun acıkmış hayır olamaz pişman uykulu yorgun yüz yorulmuş
😫 yorgun yüz hapşuran yüz perişan pişman üzgün
🥱 esneyen yüz esneme iyi geceler iyi uykular sıkıcı sıkılmış uykulu uykusuz uyuklama uyumak yatmak yorgun zzz
😤 burnundan soluyan yüz ben kazandım yüzü kızgın mutsuz sinirli zafer
😡 deli gibi kırmızı somurtkan yüz kırmızı yüz öfkeli
😠 öfkeli yüz deli gibi kızgın mutsuz
🤬 ağzında semboller olan yüz kızgın kızmış küfür eden küfür etmek sembol surat sensör
😈 boynuzlu gülen yüz boynuzlar boynuzlu gülümseme şeytani gülümseme
👿 boynuzlu kızgın yüz küçük şeytan şeytani
💀 kafatası cadılar bayramı canavar iskelet masal ölüm yüz
☠️ kuru kafa canavar iskelet kemik ölüm tehlike yüz
💩 kaka yığını leş pislik
🤡 palyaço yüzü
👹 dev japon canavarı korkunç maske oni peri masalı yaratık yüz
👺 goblin canavar japon cini maske peri masalı tengu yaratık yüz
👻 hayalet cadılar bayramı öcü peri masalı yüz
👽 uzaylı dünya dışı fantastik peri masalı ufo yabancı yaratık yüz
👾 uzaylı canavar dünya dışı peri masalı ufo yabancı canavar yaratık yüz
🤖 robot canavar yüz
😺 sırıtan kedi ağız gülümseme gülümseyen kedi yüzü gülümseyen ve ağzı açık kedi yüzü
😸 gülen gözlerle sırıtan kedi gülümseme sırıtan kedi yüzü sırıtan ve gözleri gülümseyen kedi yüzü sırıtma
😹 göz yaşı gülen kedi kahkaha atan kedi komik kedi sevinç gözyaşları döken kedi yüzü
😻 aşık aşk gülümseme gülümseyen ve kalp şeklinde gözleri olan kedi yüzü kalp gözlü gülümseyen kedi yüzü sevgi
😼 iğneleyici kedi yüzü iğneleyici gülümseme ironik kurnaz muzır
😽 öpen kedi gözler kapalı öptüm öpücük yüz
🙀 korkuyla bağıran kedi aman tanrım sahiden şaşırmış şaşkın kedi yüzü
😿 ağlama ağlayan kedi yüzü göz yaşı üzgün
😾 somurtan kedi yüzü somurtma
🙈 görmedim görmeyen maymun hayvan komik oyun saklambaç
🙉 duymadım duymayan maymun hayvan kulak üç maymun
🙊 bilmiyorum ağzı kapalı maymun hayvan konuşmadım söylemedim söylemeyen maymun sus üç maymun
💌 aşk mektubu kalpli mektup romantizm
💘 ok saplanmış kalp aşk duygu
💝 kurdeleli kalp duygu sevgililer günü
💖 pırıldayan kalp duygu heyecanlı pembe kalp
💗 büyüyen kalp aşk coşkulu duygu sinirli
💓 çarpan kalp aşk duygu heyecan kalp atışı
💞 dönen kalpler aşk kawaii sevimli
💕 iki kalp aşıklar aşk duygu evlilik yıldönümü seni seviyorum sevgili
💟 kalpli dekorasyon
❣️ kalp şeklinde ünlem işareti noktalama
💔 kırık kalp duygu hüsran kırılmış kırma
❤️‍🔥 ateşli kalp alev arzu aşk kutsal kalp tutku
❤️‍🩹 iyileşen kalp daha sağlıklı onarılan
❤️ kırmızı kalp aşk
🩷 pembe kalp aşk beğen duygu özel kişi seni seviyorum sevgi sevimli şirin
🧡 turuncu kalp portakal
💛 sarı kalp duygu
💚 yeşil kalp duygu
💙 mavi kalp duygu
🩵 açık mavi kalp aşk camgöbeği deniz mavisi duygu gökyüzü mavisi özel kişi sevgi
💜 mor kalp duygu
🤎 kahverengi kalp
🖤 siyah kalp fena kötü
🩶 gri kalp aşk duygu gümüş kurşun özel kişi sevgi taş
🤍 beyaz kalp
💋 öpücük izi aşk dudaklar romantizm seksi
💯 yüz puan 100 puan skor yuz
💢 öfke simgesi çizgi roman duygu öfke işareti öfkeli
💥 bomba bum çarpışma işareti çizgi roman duygu patlama
💫 baş dönmesi çizgi roman dilek duygu gece gökyüzü kayan yıldız uzay yıldızları görme
💦 ter damlası çizgi roman duygu fışkır su terli
💨 hızla fırlama çizgi roman duygu gaz çıkarma hızlı kaçma koşma rüzgar
🕳️ delik çukur
💬 konuşma balonu çizgi roman iletişim balonu
👁️‍🗨️ konuşma balonunda göz göz boncuğu nazar tanıklık
🗨️ sol konuşma balonu diyalog
🗯️ sağ öfke balonu kızgın
💭 düşünce balonu bulut çizgi roman fikir
💤 zzz çizgi roman iyi geceler iyi uykular uyuklama uyuma yorgun
👋+ el sallama bay bay bye görüşürüz güle güle hey merhaba orada mısın sallamak selam
🤚+ elinin tersini kaldırma
🖐️+ parmaklar açık el kaldırma avuç beden dur izin isteme
✋+ el kaldırma beş parmak dur işareti havada el
🖖+ vulkan selamı beden parmak spock star trek uzay yolu volkanlı selamı vulcan selamı
🫱+ sağa bakan el anlaşma dokun el uzatma merhaba selam temas tokalaşmak
🫲+ sola bakan el anlaşma dokun el uzatma merhaba selam temas tokalaşma
🫳+ avuç içi aşağı bakan el al atmak bırak düşürmek kışkışlamak uzanmak uzat
🫴+ avuç içi yukarı bakan el çağırmak çağrı davet el etmek el uzatmak gel sunmak teklif yakalamak yardım
🫷+ sola iten el bekletme çakma durdurma itme reddetme
🫸+ sağa iten el bekletme çakma durdurma itme reddetme
👌+ tamam işareti anlaştık harika işte bu mükemmel müthiş ok süper tam olarak tamamdır
🤌+ kıstırma hareketi yapan parmaklar bravo çok güzel el hareketleri harika lezzetli
🤏+ kıstırma hareketi yapan el azıcık bir tutam biraz kıstırma hareketi yapan parmaklar küçük
✌️+ zafer işareti barış oleey zafer eli
🤞+ şans dileme çapraz el parmak söz verme
🫰+ işaret parmağı ve baş parmak birbirine geçmiş el <3 aşk borç hesap kalp nakit pahalı para sevgi
🤟+ seni seviyorum işareti el ss
🤘+ boynuz işareti beden el metalci parmak rock süper yeah yes
🤙+ elle beni ara işareti
👈+ elinin tersiyle solu gösteren işaret parmağı elin arkası solu gösteren parmak
👉+ elinin tersiyle sağı gösteren işaret parmağı elin arkası sağı gösteren parmak
👆+ elinin tersiyle yukarıyı gösteren işaret parmağı elin arkası yukarıyı gösteren parmak
🖕+ orta parmak beden el
👇+ elinin tersiyle aşağıyı gösteren işaret parmağı aşağıyı gösteren parmak elin arkası
☝️+ yukarıyı gösteren işaret parmağı beden el gösterme izin isteme parmak
🫵+ karşıyı işaret eden işaret parmağı dürtmek el göstermek onlar orası parmak sen
👍+ baş parmak yukarıda +1 anlaştık beğendim bence de el iyi onay tamam
👎+ baş parmak aşağıda el işaret
✊+ yumruk kaldırma el havada yumruk
👊+ yaklaşan yumruk anlaştık bam el katılıyorum tamam
🤛+ sola bakan yumruk el güm sola doğru
🤜+ sağa bakan yumruk el güm sağa doğru
👏+ el çırpma alkış bravo eller işaret tebrik
🙌+ eller havaya çak her iki el kutlamak için iki eli birden kaldırma tebrikler
🫶+ kalp oluşturan eller <3 aşk birlikte biz sevgi seviyorum
👐+ eller açık işareti
🤲+ iki avuç açık dilek dua eden eller dua etmek ellerini açmak
🤝+ el sıkışma anlaşma sallama toplantı
🙏+ birleşen eller dua etme hareket
✍️+ yazı yazan el beden kalem tutma yazma
💅+ oje sürme kozmetik manikür tırnak bakımı
🤳+ selfie kamera kendi çekim öz çekim özçekim telefon
💪+ pazı çizgi roman esnek güçlü kas esnetme vücutcu
🦾 mekanik kol erişilebilirlik protez
🦿 mekanik bacak erişilebilirlik protez
🦵+ bacak ayak diz tekme atmak uzuv
🦶+ ayak bilek parmak tekme topuk
👂+ kulak dinlemek gövde gürültü ses
🦻+ işitme cihazı olan kulak erişilebilirlik işitme güçlüğü
👃+ burun gövde koklamak koku nefes yüz
🧠 beyin akıllı zeka zeki
🫀 anatomi kalp atışı kan kardiyoloji kırmızı merkez nabız organ
🫁 akciğer beden ciğerler nefes almak organ soluk solumak solunum vücut
🦷 ağız azı dişi beyaz diş ağrısı diş hekimi diş perisi dişçi inci gibi köpek dişi süt dişi
🦴 kemik iskelet köpek kemiği mama
👀 gözler bakmak görmek gözcü gözetlemek yüz
👁️ beden kahverengi göz
👅 dil ağız gövde yalamak yüz
👄 ağız aşk dudaklar gövde öpme öptüm öpücük yüz
🫦 ısırılan dudak davetkar davetkâr endişeli flört gergin korku öpücük rahatsız seksi tutku
👶+ bebek kişiler
🧒+ genç insan kişi küçük çocuk surat
👦+ erkek çocuk insan kişiler oğlan çocuk
👧+ kız çocuk genç insan kişiler
🧑+ yetişkin adam insan kişi yüz
👱+ sarışın kişi erkek insan kişiler sarı saçlı kişi yüz
👨+ adam insan kişiler sarışın erkek
🧔+ sakallı kişi insan yüz
🧔‍♂️+ erkek sakal
🧔‍♀️+ kadın sakal
👨‍🦰+ erkek kızıl saç
👨‍🦱+ erkek kıvırcık saç
👨‍🦳+ erkek beyaz saç
👨‍🦲+ erkek kel
👩+ insan kişiler sarışın kadın
👩‍🦰+ kadın kızıl saç
🧑‍🦰+ yetişkin kızıl saç
👩‍🦱+ kadın kıvırcık saç
🧑‍🦱+ yetişkin kıvırcık saç
👩‍🦳+ kadın beyaz saç
🧑‍🦳+ yetişkin beyaz saç
👩‍🦲+ kadın kel
🧑‍🦲+ yetişkin kel
👱‍♀️+ sarışın kadın bayan insan kız
👱‍♂️+ sarışın erkek adam
🧓+ yaşlı yetişkin insan kişi
👴+ yaşlı erkek büyükbaba dede insan kişiler
👵+ yaşlı kadın anneanne babaanne insan kişiler
🙍+ somurtma beğenmeme hareket hayal kırıklığı mimik öfkeli rahatsız sıkkın somurtan kişi surat asma
🙍‍♂️+ somurtan erkek adam insan mimik mutsuz somurtma
🙍‍♀️+ somurtan kadın bayan mimik somurtma
🙎+ darılma darılan kişi hareket hayal kırıklığı kırgın küsme mimik öfkeli somurtma surat asma üzgün
🙎‍♂️+ darılan erkek adam darılma mimik
🙎‍♀️+ darılan kadın bayan darılma mimik
🙅+ hayır hareketi asla insan iyi değil izin vermiyorum izinsiz kişi olmaz vücut yasak yüz
🙅‍♂️+ hayır hareketi yapan erkek el insan iyi değil yasak yok
🙅‍♀️+ hayır hareketi yapan kadın bayan el iyi değil yasak
🙆+ tamam hareketi aman tanrım egzersiz el kişi kocaman oldu vücut yüz
🙆‍♂️+ tamam hareketi yapan erkek adam aman allah aman tanrım egzersiz eller yukarı insan
🙆‍♀️+ tamam hareketi yapan kadın bayan el
💁+ elini yana yatırma alaycı bilgilendirme dedikodu keyfin bilir kişiler neyse saçını savurma sen bilirsin umurumda değil
💁‍♂️+ elini yana yatıran erkek adam bilgi dedikodu insan küstah sarkastik yana yatmış el
💁‍♀️+ elini yana yatıran kadın bayan küstah yana yatmış el
🙋+ elini kaldırma ben burada el kaldırma hareket kalkan el kişi merhaba selam soru söz isteme
🙋‍♂️+ elini kaldıran erkek adam el hareketi el kaldırma insan soru
🙋‍♀️+ elini kaldıran kadın bayan el kaldırma hareket
🧏+ işitme engelli kişi duyma erişilebilirlik kulak
🧏‍♂️+ işitme engelli erkek adam
🧏‍♀️+ işitme engelli kadın
🙇+ başını öne eğme affetme bağışlama eğilme hareket kişi merhamet özür dilerim üzgünüm yakarma yalvarma
🙇‍♂️+ başını öne eğen erkek adam baş eğme hareket lütuf özür
🙇‍♀️+ başını öne eğen kadın baş eğme bayan hareket lütuf özür
🤦+ yüzünü eliyle kapama aman tanrım çileden çıkma inanamıyorum inanmama inanmıyorum kızgınlık öfke olamaz şok
🤦‍♂️+ eliyle yüzünü kapatan erkek adam aman tanrım çileden çıkma inanamıyorum inanmama öfke olamaz sinir utancından eliyle yüzünü kapatma utanma
🤦‍♀️+ eliyle yüzünü kapatan kadın aman tanrım çileden çıkma inanamıyorum inanmama öfke olamaz sinir utanç utancından eliyle yüzünü kapatma
🤷+ omuz silkme bilemem bilmeme bilmiyorum ilgisizlik kararsız kişi ne bileyim ne yapalım sanırım vücut
🤷‍♂️+ omuz silken erkek adam belki bilmem her neyse ilgisizlik kişi kuşku omuz silkme sanırım şüphe
🤷‍♀️+ omuz silken kadın belki bilmem cahillik cehalet her neyse ilgisizlik kişi kuşku sanırım şüphe
🧑‍⚕️+ sağlık çalışanı doktor hasta bakıcı hemşire sağlık personeli terapist
👨‍⚕️+ erkek sağlık çalışanı adam doktor hastabakıcı meslek terapist
👩‍⚕️+ kadın sağlık çalışanı bayan doktor hemşire meslek terapist
🧑‍🎓+ öğrenci mezun talebe
👨‍🎓+ erkek öğrenci adam mezun
👩‍🎓+ kız öğrenci bayan kadın mezun
🧑‍🏫+ öğretmen doçent eğitimci profesör
👨‍🏫+ erkek öğretmen adam eğitmen meslek profesör
👩‍🏫+ kadın öğretmen bayan eğitmen meslek profesör
🧑‍⚖️+ hakim adalet terazi yargıç
👨‍⚖️+ erkek hakim adalet adam meslek terazi yargıç
👩‍⚖️+ kadın hakim adalet bayan insan meslek savcı terazi
🧑‍🌾+ çiftçi bahçıvan rençper
👨‍🌾+ erkek çiftçi adam bahçıvan çiftlik sahibi meslek
👩‍🌾+ kadın çiftçi bahçıvan bayan çiftlik sahibi meslek
🧑‍🍳+ aşçı yemek pişirme
👨‍🍳+ erkek aşçı adam meslek şef yemek yapma
👩‍🍳+ kadın aşçı bayan şef yemek yapma
🧑‍🔧+ tamirci elektrikçi tesisatçı
👨‍🔧+ erkek tamirci adam elektrikçi esnaf meslek tesisatçı
👩‍🔧+ kadın tamirci bayan elektrikçi esnaf meslek tesisatçı
🧑‍🏭+ fabrika işçisi endüstri montaj sanayi
👨‍🏭+ erkek fabrika işçisi adam meslek montaj sanayi
👩‍🏭+ kadın fabrika işçisi bayan meslek montaj sanayi
🧑‍💼+ ofis çalışanı beyaz yakalı iş yeri mimar müdür yönetici
👨‍💼+ erkek ofis çalışanı adam beyaz yaka iş meslek mimar yönetici
👩‍💼+ kadın ofis çalışanı bayan beyaz yaka iş kadını işkadını meslek mimar yönetici
🧑‍🔬+ bilim insanı biyolog fizikçi kimyacı kimyager
👨‍🔬+ erkek bilim insanı bilim adamı biyolog fizikçi kimyacı matematikçi meslek mühendis
👩‍🔬+ kadın bilim insanı bayan bilim adamı biyolog fizikçi kimyacı matematikçi meslek mühendis
🧑‍💻+ teknoloji uzmanı geliştirici kodlayıcı mucit teknolog yazılımcı
👨‍💻+ erkek teknoloji uzmanı adam erkek bilgisayar mühendisi geliştirici kodlayıcı meslek mucit programlamacı yazılım
👩‍💻+ kadın teknoloji uzmanı bayan geliştirici kadın mühendis kodlayıcı meslek mucit yazılım
🧑‍🎤+ şarkıcı aktör aktris gösterici star yıldız
👨‍🎤+ erkek şarkıcı adam aktör gösterici meslek rock star
👩‍🎤+ kadın şarkıcı aktör bayan gösterici meslek rock star
🧑‍🎨+ ressam palet sanatçı
👨‍🎨+ erkek ressam adam meslek palet sanatçı
👩‍🎨+ kadın ressam bayan meslek palet sanatçı
🧑‍✈️+ pilot uçak
👨‍✈️+ erkek pilot adam insan meslek uçak
👩‍✈️+ kadın pilot bayan meslek uçak
🧑‍🚀+ astronot roket uzay
👨‍🚀+ erkek astronot adam meslek roket uzay
👩‍🚀+ kadın astronot bayan meslek roket uzay
🧑‍🚒+ itfaiyeci itfaiye aracı
👨‍🚒+ erkek itfaiyeci adam itfaiye aracı meslek
👩‍🚒+ kadın itfaiyeci bayan itfaiye aracı meslek
👮+ polis memuru ceza erkek polis görevli gözaltı kanun kişiler meslek tutuklama yasa
👮‍♂️+ erkek polis memuru adam aynasız
👮‍♀️+ kadın polis memuru aynasız bayan ceza gözaltı kanun kişi kolluk tutuklama vücut yasa
🕵️+ dedektif erkek casus hafiye meslek
🕵️‍♂️+ erkek dedektif adam casus hafiye
🕵️‍♀️+ kadın dedektif bayan casus hafiye meslek
💂+ muhafız bekçi kişiler koruma görevlisi londra
💂‍♂️+ erkek muhafız adam
💂‍♀️+ kadın muhafız bayan buckingham sarayı londra
🥷+ ninja asker dövüşçü gizli insan katana kavga kiralık katil saklı savaş suikast
👷+ inşaat işçisi baret kişiler meslek onarım tadilat tamirat vücut
👷‍♂️+ erkek inşaat işçisi adam
👷‍♀️+ kadın inşaat işçisi bayan insan kask meslek
🫅+ taç takmış insan asil kraliçe kraliyet soylu taht
🤴+ prens insan kraliyet
👸+ prenses insan kişiler kraliçe peri masalı
👳+ sarıklı kişi başörtüsü insan kişiler sarıklı erkek türbanlı kişi vücut
👳‍♂️+ sarıklı erkek adam
👳‍♀️+ sarıklı kadın bayan insan türbanlı kadın
👲+ çin şapkalı erkek çinli şapkası olan adam gua pi mao takan erkek kişiler meslek
🧕+ başörtülü kadın baş örtüsü insan türbanlı
🤵+ smokinli kişi damat simokin smokinli adam
🤵‍♂️+ smokinli erkek smokinli adam
🤵‍♀️+ smokinli kadın
👰+ duvaklı gelin evlilik kişiler
👰‍♂️+ duvaklı erkek duvaklı adam
👰‍♀️+ duvaklı kadın
🤰+ hamile kadın
🫃+ hamile adam gaz göbekli iki canlı insan karnı şiş obur şişmiş
🫄+ hamile kişi çok yemek gaz göbekli iki canlı insan karnı şiş obur şişmiş
🤱+ emziren kadın anne sütü bebek emzirme göğüs meme verme süt izni
👩‍🍼+ bebek emziren kadın anne bakım bebek bakıcısı beslemek emzirme insan kucak sevgi yenidoğan
👨‍🍼+ bebek emziren erkek baba bakıcılık bebek bakıcısı beslemek emzirme insan kucak sevgi yenidoğan
🧑‍🍼+ bebek emziren kişi anne baba bakıcılık bebek bakıcısı beslemek emzirme erkek insan kadın yenidoğan
👼+ bebek melek peri masalı yüz
🎅+ noel baba insan kutlama santa claus
🤶+ insan noel annesi
🧑‍🎄+ cinsiyet belirtmeyen noel karakteri christmas insan mutlu noeller mutlu yıllar noel baba noel figürü santa claus şapka tatil yılbaşı
🦸+ süper kahraman iyilik kurtarmak pelerin süper güç uçmak
🦸‍♂️+ erkek süper kahraman iyi süper güç
🦸‍♀️+ kadın süper kahraman iyi süper güç
🦹+ süper kötü acımasız hain kötü adam pelerin şeytani suçlu süper güç süper kahraman vampir zalim
🦹‍♂️+ erkek süper kötü şeytani suçlu süper güç
🦹‍♀️+ kadın süper kötü şeytani suçlu süper güç
🧙+ büyücü cadı sihirbaz
🧙‍♂️+ erkek büyücü sihirbaz
🧙‍♀️+ kadın büyücü cadı
🧚+ peri kanat masal mitoloji oberon puck titania
🧚‍♂️+ erkek peri oberon puck
🧚‍♀️+ kadın peri titania
🧛+ vampir drakula hortlak kan
🧛‍♂️+ erkek vampir drakula hortlak
🧛‍♀️+ kadın vampir hortlak
🧜+ balık insan balık kadın deniz altı deniz kızı mitoloji peri masalı poseidon su altı üç dişli çatal
🧜‍♂️+ balık adam
🧜‍♀️+ denizkızı balık kadın
🧝+ elf legolas sihirli sivri kulak
🧝‍♂️+ erkek elf sihirli
🧝‍♀️+ kadın elf sihirli
🧞 cin alaaddin’in sihirli lambası alaaddinin sihirli lambası dilek
🧞‍♂️ erkek cin
🧞‍♀️ kadın cin
🧟 zombi hortlak kişi kıyamet korkunç ürkünç yaşayan ölü yürüyen ölü
🧟‍♂️ erkek zombi hortlak yürüyen ölü
🧟‍♀️ kadın zombi hortlak yürüyen ölü
🧌 trol canavar fantezi gerçek dışı hayali hulk ork peri masalı yaratık yeşil dev
💆+ yüz masajı baş ağrısı gerginlik masaj yaptıran kişi rahatlama salon spa terapi
💆‍♂️+ yüz masajı yaptıran erkek adam
💆‍♀️+ yüz masajı yaptıran kadın bayan
💇+ saç kesimi bakım güzellik salonu kişi kuaför makas saç kestirme saç stili tarz
💇‍♂️+ saç kestiren erkek adam berber insan saç kesimi saç kestirmek
💇‍♀️+ saç kestiren kadın bayan saç kesimi
🚶+ yürüyen kişi aylak gezinti salınma tempo vücut yaya yürüme yürüyen adam yürüyüş
🚶‍♂️+ yürüyen erkek adam dolaşma yürüme
🚶‍♀️+ yürüyen kadın bayan dolaşma yaya yürüme
🧍+ ayakta duran kişi ayakta durma
🧍‍♂️+ ayakta duran erkek adam
🧍‍♀️+ ayakta duran kadın
🧎+ diz çöken kişi diz çökme dizler
🧎‍♂️+ diz çöken erkek adam
🧎‍♀️+ diz çöken kadın
🧑‍🦯+ görme engelli bastonlu kişi erişilebilirlik kör
👨‍🦯+ görme engelli bastonlu erkek erişilebilirlik
👩‍🦯+ görme engelli bastonlu kadın erişilebilirlik
🧑‍🦼+ elektrikli tekerlekli sandalyede kişi erişilebilirlik
👨‍🦼+ elektrikli tekerlekli sandalyede erkek erişilebilirlik
👩‍🦼+ elektrikli tekerlekli sandalyede kadın erişilebilirlik
🧑‍🦽+ tekerlekli sandalyede kişi erişilebilirlik
👨‍🦽+ tekerlekli sandalyede erkek erişilebilirlik
👩‍🦽+ tekerlekli sandalyede kadın erişilebilirlik
🏃+ koşan kişi acele çabuk hızlı koşucu maraton spor vücut yarış
🏃‍♂️+ koşan erkek adam koşma maraton yarış
🏃‍♀️+ koşan kadın bayan koşma maraton yarış
💃+ dans eden kadın festival kadın dansçı kişiler meslek tango
🕺+ dans eden adam meslek
🕴️+ havalanan takım elbiseli adam erkek işadamı yukarıda süzülen takım elbiseli iş adamı
👯 tavşan kulaklı kişiler aynısı dansçı kadın parti ruh ikizi tavşan kulaklar vücut
👯‍♂️ tavşan kulaklı erkekler adam dans eden erkekler dansçı partiye katılan erkek partiye katılma
👯‍♀️ tavşan kulaklı kadınlar bayan dansçı partiye katılma
🧖+ buhar odasındaki kişi buhar banyosu hamam rahatlamak sauna
🧖‍♂️+ buhar odasındaki erkek sauna
🧖‍♀️+ buhar odasındaki kadın sauna
🧗+ dağcı kişi kaya tırmanışı tırmanıcı tırmanmak
🧗‍♂️+ dağcı erkek
🧗‍♀️+ dağcı kadın
🤺 eskrimci birey kılıç spor
🏇+ at yarışı jokey spor yarış atı
⛷️ kayakçı kar
🏂+ snowbordçu kar kayağı yapan snowboard yapmak spor
🏌️+ golf oynayan kişi golf sahası golf sopası golfçü top vücut vuruş
🏌️‍♂️+ golf oynayan erkek adam
🏌️‍♀️+ golf oynayan kadın bayan gol oynayan kadın
🏄+ sörf yapan kişi dalga sörfü erkek sörfçü okyanus plaj sahil spor vücut
🏄‍♂️+ sörf yapan erkek adam
🏄‍♀️+ sörf yapan kadın bayan
🚣+ sandalda kürek çeken kişi göl ırmak kano kayık kürek çeken erkek nehir taşıt tekne
🚣‍♂️+ sandalda kürek çeken erkek adam kayık
🚣‍♀️+ sandalda kürek çeken kadın bayan kayık
🏊+ yüzen kişi antrenman hareket havuz serbest stil spor triatlon vücut yüzme yüzücü
🏊‍♂️+ yüzen erkek adam yüzme
🏊‍♀️+ yüzen kadın bayan yüzme
⛹️+ top sektiren kişi atletik basketbolcu sporcu top sürme vücut
⛹️‍♂️+ top sektiren erkek adam
⛹️‍♀️+ top sektiren kadın basketbolcu bayan
🏋️+ ağırlık kaldıran kişi ağırlık kaldırma antrenman erkek halterci vücut
🏋️‍♂️+ ağırlık kaldıran erkek adam
🏋️‍♀️+ ağırlık kaldıran kadın bayan halter
🚴+ bisiklet süren kişi antrenman bisiklet sürücüsü bisikletçi hareket spor vücut
🚴‍♂️+ bisiklet süren erkek adam bisiklet sürme bisikletçi
🚴‍♀️+ bisiklet süren kadın bayan bisiklet sürme bisikletçi
🚵+ dağ bisikletçisi antrenman atletik kişi spor sürüş vücut
🚵‍♂️+ dağ bisikleti süren erkek adam bisiklet sürme bisikletçi
🚵‍♀️+ dağ bisikleti süren kadın bayan bisiklet sürme bisikletçi
🤸+ perende atan kişi aktif birey jimnastik spor yanlamasına takla
🤸‍♂️+ perende atan erkek adam çember hareketi jimnastik kişi spor
🤸‍♀️+ perende atan kadın aktif bayan çember hareketi heyecanlı jimnastik kişi mutlu neşe oyun sevinç spor
🤼 güreşen kişiler birey dövüş düello güreş minderi güreşçilik spor vücut
🤼‍♂️ güreş yapan erkek adam antrenman dövüş düello er meydanı kişi kırkpınar spor
🤼‍♀️ güreş yapan kadın bayan dövüş er meydanı güreş turnuvası güreşçi kişi kırkpınar spor vücut
🤽+ su topu antrenman birey havuz kişi su sporları vücut yüzme
🤽‍♂️+ su topu oynayan erkek adam antrenman havuz kişi su sporu vücut
🤽‍♀️+ su topu oynayan kadın antrenman bayan havuz kişi su sporları vücut yüzme
🤾+ hentbol atış atletik birey el kişi spor top vücut
🤾‍♂️+ hentbol oynayan erkek adam spor
🤾‍♀️+ hentbol oynayan kadın antrenman atış atletik bayan kişi spor top vücut
🤹+ aynı anda birçok iş yapma denge el becerisi hokkabazlık jonglörlük kişi top çeviren erkek top çevirme vücut yetenek
🤹‍♂️+ jonglör erkek adam aynı anda birçok iş denge hokkabazlık top çevirme vücut
🤹‍♀️+ jonglör kadın aynı anda birçok iş bayan hokkabazlık yapan kadın
🧘+ lotus pozisyonundaki kişi bağdaş kurmak meditasyon rahatlamak yoga
🧘‍♂️+ lotus pozisyonundaki erkek meditasyon yoga
🧘‍♀️+ lotus pozisyonundaki kadın meditasyon yoga
🛀+ banyo yapan kişi küvet
🛌+ yatakta yatan kişi iyi geceler iyi uykular kestirme otel uyku saati uyumak yatan insan yatmak zzz
🧑‍🤝‍🧑 el ele tutuşan insanlar çift kişi tutmak tutuşan eller
👭+ el ele tutuşan kadınlar arkadaş çift dost el ele tutuşan iki kadın kanki kişiler kızkardeşler
👫+ el ele tutuşan erkek ve kadın çift el ele tutuşan kız ve erkek kişiler sevgili
👬+ el ele tutuşan erkekler çift el ele tutuşan iki erkek ikizler kişiler
💏+ öpücük aşk kişiler öpüşme romantizm seni seviyorum yıldönümü
👩‍❤️‍💋‍👨 aşk kişiler öpüşme romantizm seni seviyorum yıldönümü kadın kırmızı kalp öpücük izi erkek
👨‍❤️‍💋‍👨 aşk kişiler öpüşme romantizm seni seviyorum yıldönümü erkek kırmızı kalp öpücük izi
👩‍❤️‍💋‍👩 aşk kişiler öpüşme romantizm seni seviyorum yıldönümü kadın kırmızı kalp öpücük izi
💑+ kalpli çift aşk kadın erkek kişiler romantizm
👩‍❤️‍👨 aşk kadın erkek kalpli çift kişiler romantizm kırmızı kalp
👨‍❤️‍👨 aşk kadın erkek kalpli çift kişiler romantizm kırmızı kalp
👩‍❤️‍👩 aşk kadın erkek kalpli çift kişiler romantizm kırmızı kalp
👨‍👩‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👨‍👩‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👩‍👧‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👩‍👦‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👨‍👩‍👧‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👨‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👨‍👨‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👨‍👧‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👨‍👦‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👨‍👨‍👧‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👩‍👩‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👩‍👩‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👩‍👩‍👧‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👩‍👩‍👦‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👩‍👩‍👧‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👨‍👦‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👨‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👧‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👨‍👧‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👩‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👩‍👦‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👩‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👩‍👧‍👦 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
👩‍👧‍👧 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler kız çocuk
🗣️ konuşan kişi bağırma kafa konuşma profil siluet yüz
👤 siluet büst kişiler
👥 siluet büstler kişiler
🫂 kucaklaşan insanlar aşk elveda hoşçakal kucaklaşma merhaba sağol sarılma sevgi teşekkür teselli
👪 aile anne baba bir erkek bir kadın bir erkek çocuk kişiler
👣 ayak izi gövde`,
  tiere: `🐵 maymun yüzü hayvan komik meraklı maymun muz neşeli
🐒 maymun hayvan muz orman
🦍 goril hayvan
🦧 orangutan hayvan maymun
🐶 köpek yüzü hayvan
🐕 köpek hav hav hayvan kuçu kuçu süs köpeği
🦮 rehber köpek erişilebilirlik görme engelli
🐕‍🦺 yardımcı köpek erişilebilirlik rehber köpek rehberlik
🐩 kaniş hayvan köpek
🐺 hayvan kurt yüzü orman
🦊 akıllı hayvan kurnaz tilki yüzü
🦝 rakun gri hayvan meraklı sinsi
🐱 kedi yüzü ev hayvanı miyav mındık mırnav pisi pisi şirin
🐈 kedi hayvan pisi pisi sarman
🐈‍⬛ kara kedi cadılar bayramı halloween hayvan miyav uğursuz
🦁 aslan yüzü burç hayvan ormanların kralı
🐯 kaplan yüzü büyük kedi etobur hayvan kedigiller vahşi
🐅 kaplan büyük kedi etobur hayvanat bahçesi kedigiller vahşi
🐆 leopar büyük kedi hayvanat bahçesi kedigiller vahşi
🐴 at yüzü hayvan
🫎 sığın elk geyik boynuzları hayvan memeli mus
🫏 eşek hayvan inatçı katır memeli merkep sıpa
🐎 hayvan yarış atı
🦄 tek boynuzlu at hayal hayvan sihirli unicorn yüz
🦓 zebra çizgili hayvan hızlı şeritli
🦌 geyik boynuz hayvan orman ren geyiği
🦬 bizon boynuz bufalo hayvan sürü
🐮 inek yüzü hayvan
🐂 öküz boğa burcu burçlar çiftlik hayvan
🐃 manda buffalo hayvan su
🐄 inek büyükbaş hayvan çiftlik siyah beyaz süt
🐷 domuz yüzü hayvan
🐖 çiftlik dişi domuz pembe domuz şişko
🐗 yaban domuzu hayvan inatçı
🐽 domuz burnu burun hayvan yüz
🐏 burç hayvan koç burcu orman
🐑 çiftlik dişi koyun küçük baş hayvan yün
🐐 keçi çiftlik hayvan koç oğlak burcu burçlar peynir süt
🐪 hayvan hecin devesi hörgüç
🐫 iki hörgüçlü deve çöl hayvan kinci sahara
🦙 lama alpaka beyaz guanako hayvan sevimli tatlı vikunya yün
🦒 zürafa hayvan noktalar puanlar uzun
🐘 fil hayvan safari
🦣 büyük fil dişi hayvan nesli tükenen soyu tükenen yünlü mamut
🦏 gergedan afrika hayvan safari
🦛 hipopotam çamur mor hayvan sevimli su aygırı
🐭 fare yüzü hayvan sıçan
🐁 beyaz fare fil hayvan kemirgen
🐀 sıçan hayvan kemirgen lağım faresi
🐹 evcil hayvan hamster yüzü kemirgen
🐰 tavşan yüzü havuç hayvan kemirgen
🐇 tavşan diş havuç hayvan kemirgen pamuk şirin zıp zıp
🐿️ sincap fındık
🦫 kunduz baraj diş hayvan kemirgen kemirmek kuyruk
🦔 kirpi dikenli hayvan şirin
🦇 yarasa drakula hayvan kan emen kanatlı kuş mağara siyah vampir
🐻 ayı yüzü hayvan orman
🐻‍❄️ kutup ayısı arktik beyaz
🐨 hayvan koala ayısı
🐼 bambu hayvan panda yüzü tembel
🦥 tembel hayvan yavaş
🦦 su samuru balık avlayan oyuncu
🦨 kokarca kokan
🦘 kanguru avustralya hayvan keseli kulak memeli otçul sıçrama yavru zıplamak
🦡 porsuk bal porsuğu bela hayvan sevimli
🐾 pençe izi hayvan pati izi
🦃 hindi hayvan kuş şükran günü
🐔 tavuk hayvan kuş
🐓 horoz hayvan kuş
🐣 yumurtadan çıkan civciv hayvan kuluçka tavuğu piliç tavuk yavru
🐤 civciv başı hayvan piliç tavuk yavru
🐥 önden civciv hayvan piliç sarı civciv şirin tavuk yavru yüzü dönük civciv
🐦 kuş hayvan
🐧 penguen antartika buz hayvan soğuk
🕊️ barış beyaz güvercin kuş uçma
🦅 amerika beşiktaş beyaz başlı kartal hayvan kara kartal kuş
🦆 ördek hayvan kuş suna
🦢 beyaz çirkin ördek yavrusu gaga göl hayvan kuğu yavrusu kuş
🦉 baykuş bilge hayvan
🦤 dodo kuşu büyük hayvan mauritius nesli tükenmiş soyu tükenmiş
🪶 kuş tüyü gıdıklamak hafif hayvan tüylü uçma
🦩 flamingo gösterişli tropikal
🦚 dişi tavus kuşu gösterişli gururlu hayvan mavi kuş renkli tavuskuşu züppe
🦜 hayvan kırmızı kuş kırmızı papağan konuşma korsan renkli kuş
🪽 kanat cennet havacılık kuş kutsal melek gibi mitoloji semavi uçma uçuş
🐦‍⬛ siyah kuş gaga gak hayvan hilebaz kara kargagil kuzgun
🪿 kaz sesi kümes hayvanı kuş ördek paytak şapşal vak
🐸 hayvan kurbağa yüzü vırak zıp zıp
🐊 timsah hayvan
🐢 kaplumbağa hayvan
🦎 kertenkele hayvan sürüngen
🐍 yılan hayvan
🐲 ejderha yüzü hayvan masal
🐉 ejderha çin efsane hayvan masal
🦕 soropod brachiosaurus brontosaurus brontozor dinazor diplodocus hayvan korkunç
🦖 t-rex dinazor hayvan korkunç tyrannosaurus rex
🐳 su püskürten balina deniz hayvan mavi balina okyanus
🐋 balina hayvan okyanus
🐬 balık deniz hayvan mavi yunus okyanus
🦭 ayı balığı balık bıyıklı deniz aslanı denizaslanı fok balığı hayvan okyanus
🐟 burç deniz hayvan mavi balık
🐠 tropikal balık hayvan okyanus
🐡 balon balığı balık hayvan
🦈 köpek balığı balık deniz hayvan jaws okyanus
🐙 ahtapot hayvan okyanus
🐚 deniz sesi hayvan midye okyanus spiral deniz kabuğu
🪸 mercan canlı dalış deniz doğa hayvan iklim değişikliği okyanus resif su altı
🪼 denizanası ahh akvaryum çarpma dokunaç hayvan iğne medüz okyanus omurgasız plankton sokma yanma
🦀 yengeç burç deniz ıstakoz
🦞 ıstakoz bisque deniz ürünü hayvan kabuklu kırmızı kıskaç
🦐 karides deniz mahsulü kabuklu deniz hayvanı küçük okyanus yiyecek
🦑 mürekkep balığı okyanus yiyecek yumuşakçalar sınıfı
🦪 istiridye dalma inci
🐌 salyangoz hayvan sümüklü böcek yavaş
🦋 kelebek böcek şirin
🐛 tırtıl böcek hayvan kırkayak
🐜 karınca bahçe böcek çalışkan hayvan
🐝 bal arısı hayvan iğne vız vız
🪲 böcek haşere hayvan
🐞 uğur böceği benekli böcek hanımböceği hayvan
🦗 cırcır böceği böcek çekirge hayvan
🪳 hamam böceği böcek haşere hayvan iğrenç kabuklu karafatma
🕷️ örümcek böcek
🕸️ örümcek ağı
🦂 akrep burç hayvan iğne zehir
🦟 sivrisinek ateş böcek hastalık sıtma virüs
🪰 karasinek at sineği böcek çürüme hastalık hayvan kurt sineği larva uçmak
🪱 solucan hayvan kurtçuk parazit sürüngen
🦠 mikrop amip bakteri bilim deney hastalık laboratuvar tek hücreli virüs
💐 buket aşk çiçek doğum günü gül romantizm
🌸 kiraz çiçeği bahar çiçek izleme
💮 beyaz çiçek çiçek damgası iyi çalışma damgası
🪷 nilüfer bitki budizm çiçek hinduizm huzur lotus namaste saflık sakin yoga
🏵️ çiçek rozet bitki gülce sarı çiçek
🌹 aşk bitki çiçek kırmızı gül
🥀 solmuş çiçek boynu bükük kırgın kırmızı gül üzgün
🌺 çingülü atatürk çiçeği bitki çiçek hatmi çiçeği
🌻 ayçiçeği bitki çiçek güneş
🌼 çiçek açma bitki sarı çiçek
🌷 bitki çiçek kırmızı lale
🪻 sümbül acı bakla aslanağzı bahar bitki çiçek doğa eflatun lavanta lila lupin mor
🌱 filizlenme fide genç bitki yeşil
🪴 saksı bitkisi çiçek dekor doğa ev bitkisi yeşil yetiştirme
🌲 yaprak dökmeyen ağaç çam noel ağacı orman yeni yıl yeşil
🌳 yaprak döken ağaç orman yeşil ağaç
🌴 palmiye ağacı ağaç yaz yeşil
🌵 kaktüs bitki çöl diken
🌾 pirinç bitkisi başak pirinç başağı
🌿 ot bitki yaprak
☘️ yonca bitki yeşil yaprak
🍀 dört yapraklı yonca bitki iskoç şanslı yeşil
🍁 akçaağaç yaprağı düşen yaprak kırmızı yaprak sarı yaprak sonbahar turuncu yaprak
🍂 düşen yapraklar düşmüş güz sonbahar
🍃 rüzgardaki yaprak esen
🪹 boş yuva dal doğa ev kuş
🪺 yumurta bulunan yuva dal doğa hayvan huzur kuş yuvası yavru kuş
🍄 bitki kırmızı mantar masal`,
  essen: `🍇 üzüm gıda meyve salkım
🍈 kavun gıda meyve meze rakı yemek
🍉 karpuz gıda meyve
🍊 mandalina gıda meyve portakal turunç
🍋 limon gıda meyve narenciye
🍌 muz gıda maymun meyve
🍍 ananas gıda meyve tropik
🥭 mango meyve tropikal yiyecek
🍎 kırmızı elma gıda meyve
🍏 yeşil elma ekşi elma gıda meyve yiyecek
🍐 armut ayı gıda meyve
🍑 şeftali gıda meyve
🍒 kiraz gıda meyve
🍓 çilek gıda yumuşak meyve
🫐 yaban mersini dağ mersini likapa mavi orman meyvesi yemek yiyecek
🥝 kivi gıda meyve yiyecek
🍅 domates gıda meyve sebze
🫒 yemek yeşil zeytin yiyecek zeytin dalı
🥥 hindistan cevizi gıda maymun palmiye pina colada tropikal
🥑 avokado gıda meyve tropik yiyecek
🍆 patlıcan gıda sebze yemek
🥔 patates gıda sebze yiyecek
🥕 havuç gıda sebze tavşan yiyecek
🌽 mısır koçanı başak gıda mısır başağı
🌶️ acı biber bitki gıda kırmızı biber
🫑 dolma biber dolmalık biber sebze yemek yeşil biber yiyecek
🥒 salatalık gıda hıyar sebze turşu yiyecek
🥬 yeşil yapraklı sebze çin lahanası karalahana marul salata yemek yeşillik yiyecek
🥦 brokoli bitki gıda sebze yabani lahana yemek yeşil
🧄 sarımsak baharat
🧅 soğan baharat sebze yiyecek
🥜 yer fıstığı fındık fıstık gıda kuruyemiş sebze yiyecek
🫘 fasulye baklagil barbunya bitki gıda tohum vegan vejetaryen yiyecek
🌰 kestane ağaç bitki gıda
🫚 kök zencefil baharat bira bitki çeşni doğal sağlık şifalı yiyecek yumru
🫛 kabuklu bezelye baklagil barbunya edamame fasulye sırığı sebze vejetaryen
🍞 ekmek dilimi gıda kahvaltı restoran yemek
🥐 kruvasan ay çöreği ekmek fransız gıda pastane yiyecek
🥖 baget ekmek fransız gıda yiyecek
🫓 yassı ekmek bazlama lavaş naan pide pita yemek yiyecek
🥨 pretzel burgu çubuk kraker gıda
🥯 bagel donut ekmek fırın kahvaltı pasta peynirli simit sürme peynir
🥞 krep gıda gözleme kahvaltı pancake pankek yiyecek
🧇 waffle hamur kahvaltı vafıl
🧀 peynir dilimi fare gıda
🍖 kemikli et gıda restoran yemek
🍗 tavuk butu gıda restoran yemek
🥩 parça et biftek bonfile gıda ızgara kırmızı et kuşbaşı sote steak yemek
🥓 domuz pastırması bacon et gıda kahvaltı yiyecek
🍔 hamburger çizburger gıda restoran yemek yiyecek
🍟 patates kızartması gıda kızartma patates mcdonald’s restoran
🍕 pizza dilimi gıda peynirli pizza restoran yiyecek
🌭 sosisli sandviç gıda hot dog
🥪 sandviç ekmek gıda tost yemek
🌮 tako gıda meksika sandviçi
🌯 burito gıda meksika dürümü yemek
🫔 tamale dürüm meksika yemeği yemek yiyecek
🥙 dürüm döner ekmek arası falafel gıda kebap pide arası sarma yiyecek
🧆 falafel köfte nohut
🥚 yumurta gıda kahvaltı tavuk yiyecek
🍳 yemek pişirme gıda kahvaltı kızartma tavası restoran sahanda yumurta tavada yumurta yiyecek
🥘 sahanda yemek gıda güveç kahvaltı krep tavası küçük menemen paella yiyecek
🍲 yemek tenceresi gıda restoran tencere yemeği yahni yiyecek
🫕 fondü çikolata çubuk erimiş kap kayak peynir raklet yemek yiyecek
🥣 kaşıklı kase çorba gıda kahvaltı pirinç lapası tahıl gevreği yemek
🥗 yeşil salata gıda sağlıklı yemek yiyecek
🍿 patlamış mısır gıda sinema
🧈 tereyağı süt ürünü
🧂 baharatlık beyaz çeşni tuzluk yemek
🥫 konserve gıda konserve domates
🍱 bento paketi gıda restoran sushi yemek
🍘 pirinç gevreği gıda yemek
🍙 pirinç topu gıda onigiri restoran yemek yiyecek
🍚 pilav gıda pirinç restoran
🍛 körili pilav gıda pirinç restoran yemek
🍜 erişte buharda pişmiş gıda makarna noodle tabağı restoran tabak
🍝 spagetti gıda makarna restoran yemek
🍠 fırınlanmış patates fırınlanmış tatlı patates gıda restoran tırınlanmış
🍢 oden çubukta deniz ürünleri gıda restoran şiş kebap
🍣 çiğ balık gıda japon restoran sushi suşi nigiri
🍤 kızarmış karides deniz ürünü gıda restoran yiyecek
🍥 çörek gıda restoran rulo balık köftesi yiyecek
🥮 ay pastası çörek festival kek sonbahar tatlı yemek yiyecek yuèbǐng
🍡 çubukta pirinç tatlısı topları dango gıda japon pirinç tatlısı restoran
🥟 mantı empanada gıda gyōza hamur köftesi haşlanmış içli hamur jiaozi pierogi potsticker
🥠 fal kurabiyesi gıda içinden fal çıkan çin kurabiye kehanet şans kurabiyesi talih kurabiyesi
🥡 yiyecek paketi çin yemeği eve servis gıda kutu paket yemek
🍦 yumuşak dondurma dondurma külahı gıda krema restoran vanilyalı dondurma
🍧 meyveli buz restoran
🍨 dondurma buz gıda krema kup restoran tatlı
🍩 çikolatalı donut çikolatalı lokma donat doughnut gıda restoran tatlı yiyecek
🍪 çikolatalı kurabiye cookie gıda restoran
🎂 doğum günü pastası dilek gıda iyi ki doğdun kek krema kutlama mum mutlu yıllar nice senelere parti tatlı üflemek yaş günü yemek yiyecek
🍰 pasta dilimi dilim pasta doğum günü gıda restoran
🧁 cupcake fırın kapkek muffin pasta pembe krema şekerli tatlı top kek yemek
🥧 tart elmalı pay gıda pasta poğaça şeftalili pay tatlı yemek
🍫 çikolata barı gıda restoran tatlı
🍬 şekerleme bayram restoran
🍭 lolipop bayram çocuk gıda restoran şekerleme
🍮 krem karamel gıda puding restoran tatlı
🍯 bal kabı gıda kahvaltı kap restoran tatlı
🍼 biberon bebek içecek küçük şişe süt
🥛 süt bardağı bardak gıda içecek
☕ sıcak içecek çay dumanı tüten kahve
🫖 demlik çay demlemek çaydanlık içecek
🍵 çay fincanı içecek yeşil çay
🍶 bar içecek restoran sake şişesi ve fincanı
🍾 patlayan mantarlı şişe bar içki kutlama şampanya
🍷 şarap kadehi bardak şarap içecek içedek kırmızı şarap restoran şarap bardağı
🍸 kokteyl kadehi kokteyl bardağı restoran
🍹 tropik içecek bar kokteyl restoran
🍺 bira kupası bar restoran
🍻 bira kupaları tokuşturma bar içki restoran
🥂 kadeh tokuşturma bardak içecek kutlama şampanya
🥃 kısa ve geniş bardak likör tek içki viski
🫗 dökülen sıvı bardak boş cam dökmek içecek kaza
🥤 pipetli bardak ayran gazoz içecek kamışlı bardak kola plastik bardak
🧋 bubble tea baloncuk boba içecek inci çayı süt tayvan
🧃 içecek kutusu kutu meyve suyu pipet
🧉 mate çayı içecek
🧊 buz küpü aysberg soğuk
🥢 yemek çubukları chopsticks çin yemek çubuğu
🍽️ tabakla birlikte çatal ve bıçak yemek
🍴 çatal ve bıçak aç akşam yemeği beslenmek brunch eline sağlık kahvaltı leziz meyhane mutfak öğle yemeği pişirmek restoran yemek yiyecek
🥄 kaşık yemek takımı
🔪 mutfak bıçağı bıçak
🫙 kavanoz baharatlık bitmiş boş cam kap mutfak saklama kabı sos tamtakır
🏺 amfora alet antika içecek kap silah`,
  aktivitaeten: `🎃 kabak fener cadılar bayramı halloween jack kutlama
🎄 noel ağacı ağaç çam kutlama süs yılbaşı
🎆 havai fişek eğlence ışık kutlama
🎇 havai fişek kıvılcım kutlama patlama
🧨 maytap ateş bomba dinamit havai fişek kırmızı kıvılcım patlama patlayıcı
✨ parıltılar * mucize parıldayan yıldızlar pırıldayan yıldızlar pırıltı sihir
🎈 doğumgünü kırmızı balon kutlama parti
🎉 parti konfetisi harika kutlama tebrikler
🎊 konfeti topu kutlama
🎋 tanabata ağacı ağaç ve kağıt şeritler japon kutlama star festivali
🎍 çam süsleme bambu japon kutlama yeni yıl
🎎 japon oyuncak bebekleri bebek festivali kutlama
🎏 sazan şekilli flama kutlama
🎐 rüzgar çanı
🎑 ay izleme töreni kutlama
🧧 kırmızı zarf çin hediyesi hóngbāo iyi şanslar kırmızı kağıt lai see para uzak doğu
🎀 kız kutlama pembe kurdele
🎁 paketlenmiş hediye doğum günü kutlama paketli
🎗️ anma kurdelesi kutlama
🎟️ giriş bileti
🎫 bilet eğlence giriş
🎖️ askeri madalya kutlama
🏆 zafer kupası ödül
🏅 spor madalyası altın madalya
🥇 birincilik madalyası altın
🥈 ikincilik madalyası gümüş i̇kincilik madalyası
🥉 üçüncülük madalyası bronz
⚽ futbol topu spor
⚾ beyzbol topu spor
🥎 softball beyzbol eldiveni kol oyun spor tenis topu top oynamak yuvarlak
🏀 basketbol potası basketbol topu spor
🏐 maç voleybol topu
🏈 amerikan futbolu spor top
🏉 futbol topu ragbi futbolu ragbi topu spor
🎾 spor tenis raketi ve topu tenis topu
🥏 frizbi disk fırlatmak oynamak oyuncak turuncu tutmak ultimate
🎳 bovling ekipmanı bovling topu oyun
🏏 kriket maç sopa top
🏑 çim hokeyi maç saha sopa top
🏒 buz hokeyi ve disk maç sopa
🥍 lakros atış gol maç oyun raket sayı sopa spor top vurmak
🏓 masa tenisi maç pinpon raket top
🏸 badminton maç raket tüylü top
🥊 boks eldiveni spor
🥋 dövüş sporu forması judo karate tekvando
🥅 kale ağı spor
⛳ delikteki bayrak golf bayrağı
⛸️ buz pateni
🎣 balıkçı dinlenme eğlence kamış olta ve balık
🤿 dalgıç maskesi aletli dalış dalış maskesi skuba şnorkelle dalış
🎽 çizgili koşu tişörtü spor
🎿 kayak ve bot spor
🛷 kızak kar kaymak
🥌 curling taşı körling oyunu körling taşı
🎯 tam isabet hedefe isabet on ikiden vurma oyun
🪀 yoyo inip çıkma oyuncak
🪁 uçurtma süzülme uçma
🔫 su tabancası revolver silah
🎱 bilardo oyun sekiz top
🔮 kristal küre fal bakma
🪄 sihirli asa aktivite büyücü cadı etkinlik sihirbaz sihirli değnek
🎮 video oyunu oyun konsolu oyun kontrol cihazı xbox
🕹️ oyun çubuğu video oyunu
🎰 kumar makinesi kollu makina şans oyunu
🎲 oyun zarı tavla
🧩 yapboz parçası bulmaca ipucu karmaşık kenetleme oyun puzzle yap boz
🧸 oyuncak ayı ayıcık çocuk dolgu peluş pelüş sevimli uyku
🪅 pinyata aktivite cinco de mayo etkinlik kutlama meksika parti pinata şapka şeker
🪩 aynalı küre 90‘lar dans disko topu eğlence gece hayatı gece kulübü parlak parti
🪆 aktivite babuşka etkinlik iç içe matruşka bebekleri oyuncak rusya
♠️ maça iskambil kart pik
♥️ kupa iskambil kart kör
♦️ karo baklava iskambil kart kırmızı
♣️ sinek iskambil kart trefl
♟️ piyon harcanabilir kullanılma satranç
🃏 joker iskambil kartı
🀄 kızıl ejder mahjong taşı ejderha
🎴 çiçekli oyun kağıtları çiçekli kart hanafuda kağıt oyunu
🎭 sahne sanatları eğlence performans sanatı tiyatro
🖼️ resimli çerçeve müze sanat yağlı boya
🎨 boya paleti ressam sanatçı paleti
🧵 iplik dikiş dikmek iğne kırmızı ip makara terzi
🪡 dikiş iğnesi aktivite dikme etkinlik iplik nakış sökük terzi
🧶 iplik yumağı kedi kroşe örgü ipi tığ top yumak yün
🪢 denizci düğümü aktivite bağlama bağlı dolaşık halat sicim`,
  reisen: `🌍 yerkürede avrupa-afrika dünya
🌎 yerkürede amerika amerika bölgeleri dünya
🌏 yerkürede asya-avustralya dünya
🌐 meridyenli yerküre boylamlar dünya
🗺️ dünya haritası
🗾 japonya haritası
🧭 pusula hedef bulma kaybolmak manyetik navigasyon oryantiring yön bulma
🏔️ karla kaplı dağ soğuk uludağ
⛰️ dağ
🌋 doğa volkan yanardağ patlaması
🗻 fuji dağı
🏕️ kamp yapma
🏖️ plaj ve şemsiye ada kumsal tatil
🏜️ çöl güneş sıcak
🏝️ ıssız ada çöl
🏞️ milli park açık hava doğa orman ulusal park
🏟️ stadyum maç
🏛️ tarihi yapı bina klasik
🏗️ bina inşaatı iş makinası vinç
🧱 duvar örmek harç inşaat kil kiremit kırmızı seramik taş tuğlalar
🪨 ağır büyük kaya çakıl katı kayalık sert seyahat taş
🪵 kütük ağaç ahşap kereste odun seyahat tomruk
🛖 kulübe baraka ev seyahat sığınak yer yurt
🏘️ evler bina komşu konut site
🏚️ terkedilmiş ev bina harabe
🏠 ev bina konut yuva
🏡 bahçeli ev bina evim evim güzel evim yazlık
🏢 ofis binası belediye devlet dairesi
🏣 japon postanesi bina
🏤 avrupa postanesi bina
🏥 hastane bina klinik sağlık ocağı
🏦 banka bina dolar para
🏨 otel bina kalacak yer
🏩 aşk oteli bina
🏪 sürekli açık market 24 saat açık bina
🏫 ilkokul lise okul binası
🏬 çok katlı mağaza büyük mağaza
🏭 fabrika bina sanayi
🏯 japon şatosu bina japon kalesi
🏰 şato avrupalı bina kale
💒 düğün kilisede evlenme romantizm
🗼 tokyo kulesi
🗽 özgürlük heykeli new york nyc
⛪ kilise bina din haç hristiyan papaz
🕌 cami din ibadethane islam i̇slam mescit müslüman
🛕 hindu tapınağı tapınak
🕍 sinagog din musevi tapınak yahudi
⛩️ şinto tapınağı din tapınak
🕋 kâbe din islam kabe müslüman
⛲ fıskiye çeşme süs havuzu
⛺ çadır kamp yeri
🌁 sisli
🌃 yıldızlı gece şehir yıldızlar
🏙️ şehir manzarası bina gökdelen
🌄 dağların arasından güneşin doğuşu dağların ardında güneş sabah güneşi
🌅 güneşin doğuşu gün doğumu sabah güneşi şafak
🌆 şehirde alacakaranlık akşam bina gün batımı manzara
🌇 alacakaranlık binaların üzerinden gün batımı gökdelen maslak new york şehir
🌉 gece vakti köprü boğaz golden gate manzara
♨️ kaplıca hamam ılıca sıcak
🎠 atlı karınca atlıkarınca atı eğlence karusel
🛝 kaydırak çocuk parkı eğlence parkı kaymak oyun
🎡 dönme dolap eğlence parkı lunapark
🎢 hız treni eğlence parkı lunapark roller coaster
💈 berber dükkanı berber işareti
🎪 sirk çadırı eğlence
🚂 buharlı lokomotif seyahat taşıt tren yolu
🚃 vagon demir yolu demiryolu elektrikli tren taşıt toplu taşıma tramvay
🚄 yüksek hızlı tren marmaray metro shinkansen taşıt
🚅 yuvarlak uçlu yüksek hızlı tren mermi burunlu shinkansen taşıt
🚆 tren demiryolu taşıt
🚇 metro marmaray taşıt toplu taşıma tren ulaşım
🚈 hafif raylı demiryolu taşıt tren yolculuğu tren yolu
🚉 tren istasyonu taşıt tren yolu
🚊 tramvay metrobüs taşıt
🚝 monoray araç metro taşıt tramvay
🚞 dağ demiryolu dağ teleferiği taşıt teleferik tren vagon yolculuk
🚋 tramvay vagonu taşıt toplu taşıma
🚌 otobüs minibüs taşıt toplu taşıma
🚍 yaklaşan otobüs araba servis taşıt toplu taşıma
🚎 troleybüs otobüs taşıt toplu taşıma
🚐 minibüs otobüs taşıt toplu taşıma
🚑 ambulans acil taşıt
🚒 itfaiye arabası itfaiye kamyonu taşıt yangın
🚓 polis arabası devriye arabası taşıt
🚔 yaklaşan polis arabası taşıt
🚕 araba sarı taksi taşıt
🚖 yaklaşan taksi taşıt
🚗 araba araç otomobil taşıt
🚘 yaklaşan araba araç otomobil taşıt
🚙 cip aile arabası eğlence taşıtı karavan mavi araba minivan spor araba
🛻 pikap araba araç gitmek kamyonet otomobil seyahat ulaşım yol
🚚 nakliye kamyonu eve servis taşıt teslimat kamyonu ulaştırma
🚛 tır araba araç çekici kamyon taşıt treyler
🚜 traktör taşıt
🏎️ yarış arabası gokart
🏍️ motosiklet motor yarış
🛵 motorlu skuter
🦽 tekerlekli sandalye erişilebilirlik
🦼 elektrikli tekerlekli sandalye akülü tekerlekli sandalye erişilebilirlik
🛺 elektrikli çekçek tuk tuk
🚲 bisiklete binmek cycling sürüş taşıt
🛴 ayakla sürülen skuter
🛹 kaykaycı kaymak rampa spor tahta tekerlek
🛼 paten kaymak patenle kaymak roller blade roller skate seyahat spor tekerlekli patenler
🚏 otobüs durağı durak minibüs durağı toplu taşıma
🛣️ otoban anayol cadde çevre yolu otoyol
🛤️ tren yolu demiryolu
🛢️ petrol varili benzin fıçısı
⛽ akaryakıt istasyonu benzin istasyonu benzinci gaz yakıt pompası
🛞 tekerlek araba çark dönüş jant lastik otomobil seyahat yedek parça yolculuk
🚨 polis lambası alarm polis arabası polis tepe lambası siren
🚥 yatay trafik ışıkları trafik lambası trafik sinyalleri yatay trafik ışığı
🚦 dikey trafik ışıkları dikey trafik ışığı trafik lambası trafik sinyalleri
🛑 dur işareti sekizgen
🚧 inşaat işareti
⚓ çıpa çapa denizcilik gemi işaret tekne
🛟 cankurtaran simidi can simidi deniz güvenlik havuz hayat kurtaran kurtarmak önlem simit yüzme
⛵ yelkenli tekne deniz tatil yeri deniz tatili yat
🛶 kano bot kayık tekne
🚤 sürat teknesi bot taşıt
🛳️ yolcu gemisi motor taşıt tekne vapur
⛴️ feribot arabalı vapur gemi tekne
🛥️ motorlu tekne taşıt toplu taşıma vapur yat
🚢 gemi seyahat taşıt titanik toplu taşıma tur vapur
✈️ uçak jet seyahat taşıt uçmak yolculuk
🛩️ küçük uçak taşıt
🛫 kalkan uçak check in chek in kalkış taşıt
🛬 inen uçak iniş inmek taşıt varış varmak
🪂 delta kanat deniz paraşütü paraşütle atlama
💺 koltuk sandalye
🚁 helikopter taşıt
🚟 asma demiryolu taşıt
🚠 dağ teleferik hattı dağ teleferiği kablo taşıt telesiyej vagon
🚡 teleferik gondol hava tramvayı havadan yol kablo yolu taşıt
🛰️ uydu araç uzay
🚀 roket çıkış taşıt uzay yolculuk
🛸 uçan daire ufo uzaylı
🛎️ resepsiyon zili çan otel
🧳 bavul bagaj çanta seyahat tatil valiz yolculuk
⌛ kum saati
⏳ kum akan kum saati sayaç zamanlayıcı
⌚ kol saati
⏰ çalar saat alarm
⏱️ kronometre saat
⏲️ alarm saat zamanlayıcı
🕰️ raf saati
🕛 saat 12 1200 on iki
🕧 on iki buçuk 1230 on iki otuz saat yarım
🕐 saat 1 100 bir
🕜 bir buçuk 130 saat
🕑 saat 2 200 iki
🕝 iki buçuk 230 saat
🕒 saat 3 300 üç
🕞 üç buçuk 330 saat
🕓 saat 4 400 dört
🕟 dört buçuk 430 saat
🕔 saat 5 500 beş
🕠 beş buçuk 530 saat
🕕 saat 6 600 altı
🕡 altı buçuk 630 saat
🕖 saat 7 700 yedi
🕢 yedi buçuk 730 saat
🕗 saat 8 800 sekiz
🕣 sekiz buçuk 830 saat
🕘 saat 9 900 dokuz
🕤 dokuz buçuk 930 saat
🕙 saat 10 1000 on
🕥 on buçuk 1030 saat
🕚 saat 11 1100 on bir
🕦 on bir buçuk 1130 saat
🌑 yeni ay karanlık
🌒 büyüyen ay hilal yükselen
🌓 ilk dördün uzay
🌔 geniş ay şişkin yükselen
🌕 dolunay parlak tam ay
🌖 küçülen ay şişkin solgun uzay
🌗 son dördün ay
🌘 ince ay ay kararması ay tutulması gece gökyüzü hilal solgun uzay
🌙 hilal dilek gece gökyüzü uzay yeni ay
🌚 yeni ay yüzü gece yüzü olan yeni ay
🌛 ilk dördün ay yüzü yüzü olan ay yüzü olan ilk dördün
🌜 son dördün ay yüzü yüzü olan ay yüzü olan son dördün
🌡️ termometre derece hava durumu
☀️ aydınlık güneşli hava durumu ışık sıcak uzay
🌝 dolunay yüzü yüzü olan ay yüzü olan dolunay
🌞 güneş yüz parlak sıcak yaz
🪐 halkalı gezegen satürn
⭐ beyaz orta yıldız gece gökyüzü kutup yıldızı
🌟 parıldayan yıldız dilek yıldızı kıvılcım kutup yıldızı parıldama parlak parlayan yıldız pırıltı
🌠 yıldız kayması gece kayan meteor yağmuru uzay
🌌 samanyolu gökyüzü uzay
☁️ bulut hava durumu
⛅ bulutlar ardındaki güneş bulutlu güneş hava parçalı bulutlu
⛈️ şimşek ve yağmurlu bulut gökgürültüsü hava durumu
🌤️ bulutun arkasındaki güneş hava durumu parçalı bulutlu
🌥️ bulutta kaybolan güneş hava durumu parçalı bulutlu
🌦️ yağmur bulutunun arkasındaki güneş hava durumu parçalı bulutlu yer yer yağmur
🌧️ yağmur bulutu hava durumu
🌨️ kar bulutu hava durumu soğuk
🌩️ şimşek bulutu fırtına hava durumu yıldırım
🌪️ hortum bulut fırtına hava durumu tayfun
🌫️ sis bulut gökyüzü hava durumu
🌬️ rüzgar esme hava durumu
🌀 siklon baş dönmesi hortum tayfun
🌈 gökkuşağı biseksüel gay hava durumu lezbiyen yağmur
🌂 kapalı şemsiye yağmurlu
☂️ giyim hava durumu mor şemsiye yağmur
☔ yağmur damlalı şemsiye giyim hava durumu ıslak mor şemsiye yağmurlu
⛱️ sabit şemsiye gölge güneş hava durumu kumsal plaj yağmur
⚡ doğa elektrik fırtına şimşek yıldırım yüksek voltaj işareti yüksek voltaj tehlikesi
❄️ kar tanesi buz hava durumu kış soğuk
☃️ kardan adam hava durumu kış soğuk
⛄ kar yağmadan kardan adam karsız kardan adam kış soğuk
☄️ kuyruklu yıldız uzay
🔥 ateş alev sıcak yakmak
💧 damlacık çizgi roman su terli
🌊 okyanus dalgası sörf su dalgası`,
  objekte: `👓 gözlük giyim
🕶️ güneş gözlüğü kara siyah gözlük
🥽 koruyucu gözlük dalgıç gözlüğü dalış gözlüğü dalmak emniyet gözlüğü göz koruması iş gözlüğü kar gözlüğü kayak gözlüğü kaynak gözlüğü kaynakçı gözlüğü koruma gözlüğü yüzme yüzücü gözlüğü
🥼 laboratuvar önlüğü beyaz önlük bilim insanı deney doktor önlüğü dr giysi gömlek hasta bakıcı hastane
🦺 güvenlik yeleği acil durum yelek
👔 kravat giyim gömlek iş adamı takım kıyafet
👕 tişört alışveriş giyim gömlek
👖 blucin blue jean bluejean giyim kot pantalon pantolon
🧣 atkı sıkı giyinmek soğuk yaka
🧤 mavi eldiven
🧥 kaban ceket manto mont sıkı giyinmek soğuk
🧦 çorap
👗 alışveriş giyim kokteyl elbisesi şık tek parça
👘 kimono elbise giyim
🥻 sari elbise giysi
🩱 tek parça mayo
🩲 slip mayo alt iç çamaşırı tek parça
🩳 şort alt iç çamaşırı mayo
👙 benekli bikini deniz giysisi giyim havuz kumsal tatil yaz
👚 kadın giysisi alışveriş bluz giyim giysiler
🪭 yelpaze çırpma dans flört heyecan nesne şak serinletme sıcak utangaç yelleme
👛 cüzdan bozuk para çantası giyim
👜 giyim kadın el çantası
👝 para kesesi çanta giyim
🛍️ alışveriş çantası hediye otel paket
🎒 okul çantası kırmızı sırt çantası okul sırt çantası
🩴 parmak arası terlik ayakkabı deniz terliği eşya flip flop kumsal terliği sahil sandalet zori
👞 erkek ayakkabısı giyim
👟 koşu ayakkabısı bez ayakkabı giyim spor
🥾 yürüyüş botu ayakkabı dağcılık kamp kar botu kışlık sırt çantası yürümek
🥿 düz ayakkabı babet bale ayakkabısı dans pabuç patik puant rahat terlik topuksuz yeşil ayakkabı yürümek yürüyüş
👠 yüksek topuklu ayakkabı giyim kırmızı ayakkabı
👡 kadın sandaleti giyim topuklu ayakkabı
🩰 bale ayakkabıları bale pabucu dans
👢 kadın botu giyim kadın çizmesi
🪮 perma tarağı afro saç kıvırcık saç nesne seçme tarak tarama toka
👑 taç giyim kraliçe kraliyet
👒 kadın şapkası giyim
🎩 silindir şapka eğlence sihirbaz
🎓 mezuniyet kepi kutlama
🧢 siperli şapka beyzbol şapkası
🪖 asker kaskı askerlik eşya kafa miğfer ordu savaşçı
⛑️ yardım ekibi kaskı beyaz haçlı kask meslek şapka yüz
📿 tespih boncuk din dua giyim kolye tesbih
💄 kırmızı ruj kozmetik makyaj
💍 alyans evlilik nikah nişan pırlanta yüzük romantizm tek taş
💎 elmas mücevher taşı pırlanta romantizm
🔇 ses kapalı iptal işaretli hoparlör lütfen sessiz olun
🔈 kısık ses hoparlör ses düzeyi
🔉 ses açık düşük sesli hoparlör
🔊 yüksek sesli hoparlör
📢 hoparlör halka hitap iletişim megafon
📣 megafon iletişim karşılama
📯 posta klaksonu borozan
🔔 zil çan kilise ses tenefüs
🔕 üzeri çizili zil çan yok iptal işaretli çan ses yok sessiz
🎼 sol anahtarı müzik partisyonu
🎵 müzik notası
🎶 müzik notaları
🎙️ stüdyo mikrofonu müzik
🎚️ ayarlama çubuğu ayar çubuğu kol müzik
🎛️ kontrol düğmeleri müzik
🎤 mikrofon eğlence karaoke müzik şarkıcı
🎧 kulaklık eğlence müzik
📻 radyo video
🎷 saksafon müzik aleti
🎺 trompet müzik aleti
🪗 akordiyon akordeon armonika çalmak enstrüman eşya körük müzik aleti tuş
🎸 elektrik gitar müzik aleti
🎹 müzik klavyesi müzik aleti piyano
🎻 keman müzik aleti
🪕 banjo müzik yaylı
🥁 bateri müzik ramazan davulu tokmak
🪘 uzun davul conga davul çalmak enstrüman eşya müzik aleti perküsyon ritim ritm tempo tumba vurmak vuruş
🪇 marakas çaça çıngırak dans enstrüman müzik aleti nesne parti perküsyon sallamalı vurmalı
🪈 ahşap üflemeli bando blokflüt boru enstrüman fife fifre kaval müzik nefesli orkestra recorder
📱 cep telefonu iphone mobil telefon
📲 ok işaretli cep telefonu çağrı yapmak mobil telefon
☎️ kırmızı telefon
📞 ahize alıcı telefon
📟 çağrı cihazı iletişim
📠 faks makinesi iletişim
🔋 pil
🪫 düşük pil az şarj batarya düşük enerji elektronik güçsüz nesne
🔌 elektrik fişi
💻 dizüstü bilgisayar kişisel
🖥️ masaüstü bilgisayar
🖨️ yazıcı bilgisayar
⌨️ klavye bilgisayar
🖱️ bilgisayar faresi düğme
🖲️ iz topu bilgisayar
💽 mini disk bilgisayar
💾 disket floppy
💿 optik disk cd dvd
📀 dvd blu-ray cd disk müzik
🧮 çocuk hesaplama renkli abaküs
🎥 film kamerası eğlence sinema
🎞️ film kareleri film karesi sinema
📽️ film projektörü sinema video
🎬 film tahtası eğlence
📺 televizyon tv video
📷 fotoğraf makinesi video
📸 flaşlı fotoğraf makinesi kamera video
📹 video kamera
📼 videokaset teyp video kaseti
🔍 sola dönük büyüteç arama cam solu gösteren büyüteç
🔎 sağa dönük büyüteç arama cam sağı gösteren büyüteç
🕯️ mum ışık
💡 ampul bir fikrim var çizgi roman elektrik ışık
🔦 el feneri elektrik ışık
🏮 kırmızı kağıt fener bar izakaya restoran
🪔 diya lamba yağ
📔 süslü not defteri dekorasyonlu not defteri kapak
📕 kapalı kitap kırmızı kitap
📖 açık kitap açık defter okul
📗 yeşil kitap eğitim kütüphane okul
📘 mavi kitap
📙 turuncu kitap
📚 kitaplar
📓 not defteri
📒 resmi defter not defteri
📃 kıvrık sayfa kenarı kıvrılmış sayfa
📜 parşömen bildiri kağıt
📄 yüzü yukarıda sayfa doküman ön yüzü görünen sayfa
📰 gazete haber kağıt kâğıt
🗞️ rulo gazete haber kağıt
📑 sayfa ayraçları işaretçi sayfa işareti
🔖 yer işareti defter kitap not
🏷️ etiket
🪙 bozuk para altın avro dolar gümüş hazine jeton madeni para metal sikke zengin
💰 para torbası dolar çantası para çuvalı zengin
💴 yen banknot döviz para
💵 dolar banknot döviz fatura para
💶 euro banknot avro döviz fatura para
💷 sterlin banknot döviz para
💸 kanatlı para banka uçan banknot
💳 kredi kartı
🧾 makbuz belge defter tutma dekont ekstre evrak fatura fiş hesap kanıt maliye muhasebe senet
💹 yen simgeli artış grafiği banka para piyasa yukarı giden grafik yukarı yönlü
✉️ zarf e-mail e-posta mektup
📧 e-posta iletişim mektup
📨 gelen zarf alınan posta e-posta iletişim mektup
📩 oklu zarf e-posta giden gönderilen posta iletişim mektup
📤 giden kutusu iletişim posta tepsi
📥 gelen kutusu iletişim posta tepsi
📦 paket kutu posta
📫 işareti yukarıda kapalı posta kutusu işareti kaldırılmış posta kutusu
📪 işareti aşağıda kapalı posta kutusu işareti indirilmiş posta kutusu
📬 işareti yukarıda açık posta kutusu işareti kaldırılmış açık posta kutusu
📭 işareti aşağıda açık posta kutusu işareti indirilmiş açık posta kutusu
📮 posta kutusu
🗳️ oy sandığı kutu sandık seçim
✏️ kurşun kalem
✒️ siyah uç dolma kalem
🖋️ dolma kalem mürekkepli kalem
🖊️ tükenmez kalem
🖌️ boya fırçası boyama
🖍️ pastel boya mum
📝 ders iletişim kalem kağıt not defteri
💼 evrak çantası müfettiş ofis
📁 dosya klasörü
📂 açık dosya klasörü
🗂️ dosya ayırıcı dizin kart
📅 takvim tarih
📆 koparmalı takvim takvim sayfası tarih
🗒️ spiral not defteri
🗓️ spiral takvim defter
📇 kart dizini rolodeks
📈 artış grafiği yukarı yönlü yükselen grafik
📉 iniş grafiği alçalan grafik aşağı yönlü
📊 çubuk grafiği grafik
📋 pano duyuru
📌 raptiye iğne
📍 yuvarlak raptiye iğne
📎 ataş klips
🖇️ iç içe geçmiş ataşlar bağlantı
📏 düz cetvel
📐 gönye cetvel üçgen
✂️ makas alet
🗃️ dosya kutusu kart kutusu
🗄️ dosya dolabı dolap
🗑️ çöp sepeti
🔒 kapalı kilit
🔓 açık kilit kilidini açma
🔏 kilit ve kalem gizlilik mürekkepli kalemli kilit
🔐 anahtarlı kapalı kilit anahtarlı kilit güvenli
🔑 anahtar kilit parola şifre
🗝️ eski anahtar ipucu kilit
🔨 çekiç araç
🪓 ağaç kesme kısa balta odun yarma
⛏️ kazma alet maden
⚒️ çekiç ve kazma alet inşaat
🛠️ çekiç ve somun anahtarı alet çekiç ve ingiliz anahtarı
🗡️ hançer bıçak silah
⚔️ çapraz kılıçlar çarpı çatma silah
💣 bomba çizgi roman duygu
🪃 bumerang aborjin boomerang eşya fırlatmak geri gelmek geri tepme oyun sekme silah tepki
🏹 ok ve yay araç burç okçu silah
🛡️ kalkan silah
🪚 testere alet eşya kereste kesmek marangoz odun
🔧 somun anahtarı araç ingiliz anahtarı
🪛 tornavida alet düz uçlu eşya montaj sıkıştırmak sıkma tamirci usta
🔩 somun ve vida araç
⚙️ dişli alet
🗜️ mengene alet sıkıştırma
⚖️ terazi adalet ağırlık burç denge ölçek
🦯 görme engelli bastonu erişilebilirlik
🔗 bağlantı işareti bağlantılar iki halka
⛓️ zincir
🪝 askı asmak çengellemek eğri eşya kanca
🧰 alet çantası alet kutusu ingiliz anahtarı kırmızı onarmak sandık tamirat tamirci
🧲 mıknatıs at nalı çekim çekmek elektrik yükü eş kutuplar manyetik pozitif negatif zıt kutuplar
🪜 adım aşağı ayaklı merdiven basamak çıkmak eşya tırmanış tırmanmak yukarı
⚗️ imbik alet damıtıcı kimya
🧪 deney tüpü bilim kimyacı laboratuvar
🧫 petri kabı bakteri biyolog biyoloji kültür laboratuvar
🧬 dna biyolog biyoloji evrim genetik sarmal yaşam
🔬 mikroskop alet bilim labrotuar test
🔭 teleskop alet uzay gözlemleme
📡 uydu anteni çanak iletişim
💉 şırınga doktor iğne ilaç
🩸 kan damlası âdet aybaşı ilaç kan bağışı menstrüasyon regl tıp yaralanma
💊 hap doktor ilaç
🩹 yara bandı bant yapışkanlı bandaj
🩼 koltuk değneği araç baston değnek engellilik kırık nesne sakatlanmak yaralı yürüme engelli yürüme yardımı
🩺 stetoskop doktor kalp tıp
🩻 x ışını doktor film iskelet kaburga kemik medikal muayene nesne röntgen tıbbi
🚪 kapı
🛗 asansör alt kat aşağı çağırmak çıkmak erişilebilirlik eşya inmek lift üst kat yukarı
🪞 ayna eşya görüntü makyaj reflektör spekulum yansıma yansıtıcı
🪟 pencere cam çerçeve dışarı bakmak eşya izlemek manzara saydam şeffaf temiz hava
🛏️ yatak otel uyku uyuma
🛋️ kanepe ve lamba koltuk otel
🪑 sandalye iskemle oturma
🚽 klozet alafranga tuvalet wc
🪠 lavabo pompası çekme eşya lavabo açıcı tuvalet vakum
🚿 duş su
🛁 banyo küveti köpüklü banyo
🪤 fare kapanı eşya kıskaç kıstırmak peynir tuzak yem
🪒 ustura jilet keskin tıraş
🧴 losyon şişesi güneş koruyucu güneş kremi nemlendirici saç kremi şampuan şişesi
🧷 çengelli iğne bebek bezi dikiş iğne kancası iğnelemek punk rock tutturmak
🧹 süpürge büyücü cadı ev işi harry potter süpürmek temizlik uçmak
🧺 çamaşır sepeti çiftçilik hasır piknik sepeti
🧻 kağıt rulosu banyo emici havlu silmek temizlik tuvalet kağıdı
🪣 kova bakraç eşya fıçı gerdel kap kepçe sap silmek temizlik
🧼 banyo yapmak el yıkamak köpük köpürmek sabun köpüğü sabunlamak temizlik yıkanmak
🫧 baloncuk hava kabarcığı kabarcık köpük nesne sabun su altı temiz
🪥 diş fırçası ağız banyo dental eşya lavabo oral hijyen temizlik
🧽 sünger banyo yapmak emici emmek gözenekli keselemek köpürtmek temizlik yıkamak yıkanmak
🧯 yangın söndürücü ateş söndürmek yangın tüpü
🛒 alışveriş arabası pazar arabası
🚬 duman sigara içilebilir sigara içme işareti
⚰️ tabut cenaze ölüm
🪦 mezar taşı cenaze defin defnetmek eşya huzur içinde uyu huzur içinde yat mezarlık nur içinde yat ölüm
⚱️ kül kavanozu cenaze ölüm vazo
🧿 nazarlık boncuk maşallah mavi muska tılsım
🪬 fatıma’nın eli fatma ana’nın eli fatma’nın eli hamsa koruyucu meryem muska nazarlık şans sembol
🗿 moyai heykeli taştan surat
🪧 tabela bildiri döviz eşya gösteri işaret levha pankart plaka protesto
🪪 kimlik kartı belge ehliyet güvenlik kimlik bilgisi lisans nesne nüfus cüzdanı`,
  symbole: `🏧 atm işareti otomatik vezne
🚮 çöp kutusu işareti çöpü yerine atın
🚰 içilebilir su içme suyu işaret musluk ve bardak
♿ tekerlekli sandalye sembolü işaret tekerlekli sandalye erişimi tekerlekli sandalye simgesi
🚹 erkekler tuvaleti işaret
🚺 kadınlar tuvaleti bayanlar tuvaleti işaret
🚻 tuvalet lavabo wc
🚼 bebek işareti bebek alt değiştirme yeri bebek teknede
🚾 wc lavabo tuvalet
🛂 pasaport kontrolü
🛃 gümrük
🛄 bagaj teslim bagaj alma yeri bavul çanta seyahat
🛅 eşya emanet bagaj hizmeti kasa kayıp bagaj
⚠️ uyarı işareti dikkat
🚸 karşıya geçen çocuklar işaret karşıya geçiş
⛔ girilmez işareti hayır yasak
🚫 girmek yasak girilmez işaret
🚳 bisiklet yasak bisiklet giremez taşıt
🚭 duman sigara içilmez işareti tütün yasak
🚯 çöp atılmaz çöp atmayın işareti
🚱 içilmeyen su içilmez
🚷 yayalara yasak işaret yayalar giremez yürüyen
📵 cep telefonu yasak çağrı yapılmaz mobil
🔞 18 yaş altı yasaktır 18‘den küçükler giremez
☢️ radyoaktif nükleer
☣️ biyolojik tehlike sembol
⬆️ yukarı ok ana yön kuzey yukarı yönlü ok
↗️ sağ yukarı ok ara yön kuzey doğu
➡️ sağ ok ana yön doğu
↘️ sağ aşağı ok ara yön güney doğu
⬇️ aşağı ok ana yön aşağı yönlü ok güney
↙️ sol aşağı ok ara yön güney batı
⬅️ sol ok ana yön batı
↖️ sol yukarı ok ara yön kuzey batı
↕️ yukarı ve aşağı ok
↔️ sol ve sağ ok
↩️ sola kıvrımlı sağ ok
↪️ sağa kıvrımlı sol ok
⤴️ yukarı kıvrımlı sağ ok
⤵️ aşağı kıvrımlı sağ ok
🔃 saat yönünde dönen oklar saat yönünde dikey oklar saat yönüne dönen oklar yeniden yükle işareti
🔄 saat yönünün tersinde dönen oklar saat yönünün tersine dönen oklar
🔙 geri oku sol geri ok sol ok
🔚 sol bitiş oku sol ok
🔛 açık oku ünlem işareti ve okla açik
🔜 yakında işareti sağ okla yakında
🔝 yukarı oku yukarı işareti yukarı okla yukarı
🛐 ibadethane din tapınma
⚛️ atom sembolü ateist
🕉️ om din hinduizm
✡️ davut yıldızı din yahudi
☸️ darma çemberi budist dharma tekeri din
☯️ yin yang din taocu
✝️ latin haçı din hristiyan isa i̇sa
☦️ ortodoks haçı din hristiyan isa i̇sa
☪️ ay yıldız din islam i̇slam müslüman
☮️ barış sembolü
🕎 yahudi şamdanı din menora mumluk
🔯 altı köşeli yıldız fal bakma
🪯 khanda deg tegh fateh din inanç khalsa sihizm
♈ koç burcu burçlar
♉ boğa burcu burçlar
♊ ikizler burcu burçlar
♋ yengeç burcu burçlar
♌ aslan burcu burçlar
♍ başak burcu burçlar
♎ terazi burcu burçlar
♏ akrep burcu burçlar
♐ yay burcu burçlar
♑ oğlak burcu burçlar
♒ kova burcu burçlar
♓ balık burcu burçlar
⛎ yılancı burçlar hain iblis zodyak
🔀 parça karıştırma düğmesi çapraz sağ oklar
🔁 tekrarlama düğmesi oklar saat yönünde
🔂 tek parça tekrarlama düğmesi 1 sayısı olan saat yönünde oklar
▶️ oynatma düğmesi ok sağ üçgen
⏩ ileri sarma düğmesi sağa çift ok
⏭️ sonraki parça düğmesi ok sonraki sahne üçgen
⏯️ oynatma veya duraklatma düğmesi ok sağ üçgen
◀️ geri düğmesi ok sol ters üçgen
⏪ hızlı geri düğmesi geri sarma düğmesi sola çift ok
⏮️ son parça düğmesi ok önceki parça önceki sahne parça atlama düğmesi üçgen
🔼 yukarı düğmesi yukarı üçgen düğmesi
⏫ hızlı yukarı düğmesi yukarı çift ok
🔽 aşağı düğmesi aşağı üçgen düğmesi
⏬ hızlı aşağı düğmesi aşağı çift ok
⏸️ duraklatma düğmesi çift çizgi çubuk dikey
⏹️ durdurma düğmesi kare
⏺️ kayıt düğmesi daire
⏏️ çıkarma düğmesi
🎦 sinema eğlence film işareti
🔅 düşük parlaklık işareti karanlık
🔆 yüksek parlaklık işareti
📶 sinyal gücü çubuk işaretli anten mobil telefon
🛜 kablosuz akıllı telefon bağlantı bilgisayar geniş bant internet modem wifi wlan
📳 titreşim modu cep telefonu mobil
📴 cep telefonu kapalı mobil
♀️ kadın sembolü bayan
♂️ erkek sembolü adam
⚧️ transgender sembolü transseksüel
✖️ çarpım işareti × çarpma iptal kalın çarpı işareti x
➕ + koyu renk artı işareti matematik
➖ - − koyu renk eksi işareti matematik
➗ ÷ koyu renk bölü işareti matematik
🟰 kalın eşittir işareti eşitlik matematik sembol
♾️ evrensel sınırsız sonsuzluk
‼️ çift ünlem !! işaret noktalama
⁉️ ünlemli soru işareti !? noktalama
❓ kırmızı soru işareti ? noktalama
❔ beyaz soru işareti ? noktalama
❕ beyaz ünlem işareti ! noktalama
❗ kırmızı ünlem işareti ! noktalama
〰️ dalgalı çizgi uzun ses işareti
💱 kambiyo bozdurma döviz para
💲 koyu renk dolar işareti para
⚕️ tıp sembolü asklepios medikal sembolü personel tıbbi sembol tıp çalışanı
♻️ işaret koyu renk evrensel geri dönüşüm simgesi
⚜️ zambak fleur-de-lis
🔱 üçlü çatal işareti amblem çıpa
📛 ad rozeti
🔰 japonca yeni başlayan sembolü yeşil ve sarı yaprak
⭕ kalın kırmızı çember kalın çember o
✅ onay işareti düğmesi ✓ kalın onay işareti
☑️ seçilmiş onay kutusu ✓ kutulu onay işareti seçili onay işareti
✔️ ✓ kalın onay işareti
❌ çarpı işareti × çarpma iptal x
❎ çarpı işareti düğmesi × çarpım çarpma x kare içinde
➰ kıvrık döngü dönüş
➿ çift kıvrık döngü japonya ücretsiz numara
〽️ parça değiştirme işareti bölüm değiştirme işareti
✳️ sekiz uçlu yıldız * asterisk
✴️ sekiz noktalı yıldız *
❇️ parlama * pırıltı
©️ telif hakkı işareti c
®️ tescil işareti tescilli işareti
™️ ticari marka işareti
#️⃣ #
*️⃣ *
0️⃣ tuş 0 sıfır
1️⃣ tuş 1 bir
2️⃣ tuş 2 iki
3️⃣ tuş 3 üç
4️⃣ tuş 4 dört
5️⃣ tuş 5 beş
6️⃣ tuş 6 altı
7️⃣ tuş 7 yedi
8️⃣ tuş 8 sekiz
9️⃣ tuş 9 dokuz
🔟 10
🔠 abcd latin büyük harfleriyle giriş
🔡 abcd alfabe latin küçük harfleriyle giriş
🔢 sayılar 1234 sayı girişi
🔣 işaretler işaret girişi
🔤 abc i̇ngilizce latin alfabesiyle giriş
🅰️ a düğmesi (kan grubu) a grubu kan kan grubu a kırmızı kutuda a harfi
🆎 ab düğmesi (kan grubu) ab grubu kan kan grubu ab
🅱️ b grubu (kan grubu) b grubu kan b tuşu kan grubu b kırmızı kutuda b harfi
🆑 cl düğmesi cl işareti sil
🆒 cool düğmesi harika hoş serin işareti
🆓 free düğmesi bedava bedelsiz ücretsiz işareti
ℹ️ bilgi i harfi
🆔 id düğmesi kimlik işareti
Ⓜ️ daire içinde m harfi
🆕 new düğmesi yeni işareti
🆖 ng düğmesi ng işareti
🅾️ 0 düğmesi (kan grubu) kan grubu o o grubu kan
🆗 ok düğmesi ok işareti tamam işareti
🅿️ p düğmesi park yeri
🆘 sos düğmesi sos işareti yardım
🆙 up! düğmesi yukari! işareti
🆚 vs düğmesi karşılaştırma işareti
🈁 japonca burada düğmesi japonca burada işareti
🈂️ japonca servis ücreti düğmesi japonca servis ücreti simgesi
🈷️ japonca aylık ücret düğmesi japonca aylık düğmesi japonca aylık sembolü
🈶 japonca ücretsiz değil düğmesi japonca bedava değil düğmesi japonca bedava değil simgesi
🈯 japonca rezerve düğmesi japonca rezerve sembolü
🉐 japonca avantaj düğmesi japonca indirim düğmesi japonca indirim simgesi
🈹 japonca indirim düğmesi japonca indirim sembolü
🈚 japonca ücretsiz düğmesi bedava işareti japonca bedava düğmesi
🈲 japonca yasak düğmesi japon yasak düğmesi japon yasak sembolü
🉑 japonca kabul edilebilir düğmesi japonca kabul edilebilir işareti
🈸 japonca uygulama düğmesi japonca başvuru düğmesi japonca başvuru simgesi
🈴 japonca geçer not düğmesi
🈳 japonca yer var düğmesi çince
㊗️ japonca tebrikler düğmesi kutlama tebrik sembolü
㊙️ japonca sır düğmesi japonca sır simgesi sembol
🈺 japonca hizmete hazır düğmesi japinca işletme açık düğmesi japonca işletme açık sembolü
🈵 japonca yer yok düğmesi
🔴 kırmızı daire büyük kırmızı çember
🟠 turuncu daire
🟡 sarı daire
🟢 yeşil daire
🔵 mavi daire büyük mavi çember
🟣 mor daire
🟤 kahverengi daire
⚫ siyah daire geometri
⚪ beyaz daire geometri
🟥 kırmızı kare
🟧 turuncu kare
🟨 sarı kare
🟩 yeşil kare
🟦 mavi kare
🟪 mor kare
🟫 kahverengi kare
⬛ büyük siyah kare geometri
⬜ büyük beyaz kare geometri
◼️ orta boy siyah kare geometri
◻️ orta boy beyaz kare geometri gri
◾ küçük-orta siyah kare geometri
◽ küçük-orta beyaz kare geometri gri
▪️ küçük siyah kare geometri
▫️ küçük beyaz kare geometri
🔶 büyük turuncu karo
🔷 büyük mavi karo
🔸 küçük turuncu karo
🔹 küçük mavi karo
🔺 yukarı bakan kırmızı üçgen yukarı kırmızı üçgen
🔻 aşağı bakan kırmızı üçgen aşağı kırmızı üçgen
💠 içinde noktalı karo çizgi roman elmas biçimli geometrik içinde noktalı baklava şekli içinde noktalı elmas biçimi
🔘 radyo düğmesi
🔳 beyaz kare düğme
🔲 siyah kare düğme`,
  flaggen: `🏁 damalı bayrak bitiş ralli spor yarış
🚩 üçgen bayrak kırmızı bayrak konum bilgisi işareti üçgen işaret üçgen konum işareti
🎌 çapraz bayraklar çapraz japon bayrakları kutlama
🏴 dalgalanan siyah bayrak
🏳️ beyaz bayrak dalgalanan bayrak
🏳️‍🌈 gökkuşağı bayrağı bayrak biseksüel gay homoseksüel lezbiyen lgbt trans
🏳️‍⚧️ transgender bayrağı açık mavi bayrak beyaz pembe
🏴‍☠️ korsan bayrağı hazine jolly roger yağmacı
🇦🇨 bayrak ascension adası
🇦🇩 bayrak andorra
🇦🇪 bayrak birleşik arap emirlikleri
🇦🇫 bayrak afganistan
🇦🇬 bayrak antigua ve barbuda
🇦🇮 bayrak anguilla
🇦🇱 bayrak arnavutluk
🇦🇲 bayrak ermenistan
🇦🇴 bayrak angola
🇦🇶 bayrak antarktika
🇦🇷 bayrak arjantin
🇦🇸 bayrak amerikan samoası
🇦🇹 bayrak avusturya
🇦🇺 bayrak avustralya
🇦🇼 bayrak aruba
🇦🇽 bayrak åland adaları
🇦🇿 bayrak azerbaycan
🇧🇦 bayrak bosna-hersek
🇧🇧 bayrak barbados
🇧🇩 bayrak bangladeş
🇧🇪 bayrak belçika
🇧🇫 bayrak burkina faso
🇧🇬 bayrak bulgaristan
🇧🇭 bayrak bahreyn
🇧🇮 bayrak burundi
🇧🇯 bayrak benin
🇧🇱 bayrak saint barthelemy
🇧🇲 bayrak bermuda
🇧🇳 bayrak brunei
🇧🇴 bayrak bolivya
🇧🇶 bayrak karayip hollandası
🇧🇷 bayrak brezilya
🇧🇸 bayrak bahamalar
🇧🇹 bayrak butan
🇧🇻 bayrak bouvet adası
🇧🇼 bayrak botsvana
🇧🇾 bayrak belarus
🇧🇿 bayrak belize
🇨🇦 bayrak kanada
🇨🇨 bayrak cocos (keeling) adaları
🇨🇩 bayrak kongo - kinşasa
🇨🇫 bayrak orta afrika cumhuriyeti
🇨🇬 bayrak kongo - brazavil
🇨🇭 bayrak i̇sviçre
🇨🇮 bayrak côte d’ivoire
🇨🇰 bayrak cook adaları
🇨🇱 bayrak şili
🇨🇲 bayrak kamerun
🇨🇳 bayrak çin
🇨🇴 bayrak kolombiya
🇨🇵 bayrak clipperton adası
🇨🇷 bayrak kosta rika
🇨🇺 bayrak küba
🇨🇻 bayrak cabo verde
🇨🇼 bayrak curaçao
🇨🇽 bayrak christmas adası
🇨🇾 bayrak kıbrıs
🇨🇿 bayrak çekya
🇩🇪 bayrak almanya
🇩🇬 bayrak diego garcia
🇩🇯 bayrak cibuti
🇩🇰 bayrak danimarka
🇩🇲 bayrak dominika
🇩🇴 bayrak dominik cumhuriyeti
🇩🇿 bayrak cezayir
🇪🇦 bayrak ceuta ve melilla
🇪🇨 bayrak ekvador
🇪🇪 bayrak estonya
🇪🇬 bayrak mısır
🇪🇭 bayrak batı sahra
🇪🇷 bayrak eritre
🇪🇸 bayrak i̇spanya
🇪🇹 bayrak etiyopya
🇪🇺 bayrak avrupa birliği
🇫🇮 bayrak finlandiya
🇫🇯 bayrak fiji
🇫🇰 bayrak falkland adaları
🇫🇲 bayrak mikronezya
🇫🇴 bayrak faroe adaları
🇫🇷 bayrak fransa
🇬🇦 bayrak gabon
🇬🇧 bayrak birleşik krallık
🇬🇩 bayrak grenada
🇬🇪 bayrak gürcistan
🇬🇫 bayrak fransız guyanası
🇬🇬 bayrak guernsey
🇬🇭 bayrak gana
🇬🇮 bayrak cebelitarık
🇬🇱 bayrak grönland
🇬🇲 bayrak gambiya
🇬🇳 bayrak gine
🇬🇵 bayrak guadeloupe
🇬🇶 bayrak ekvator ginesi
🇬🇷 bayrak yunanistan
🇬🇸 bayrak güney georgia ve güney sandwich adaları
🇬🇹 bayrak guatemala
🇬🇺 bayrak guam
🇬🇼 bayrak gine-bissau
🇬🇾 bayrak guyana
🇭🇰 bayrak çin hong kong öi̇b
🇭🇲 bayrak heard adası ve mcdonald adaları
🇭🇳 bayrak honduras
🇭🇷 bayrak hırvatistan
🇭🇹 bayrak haiti
🇭🇺 bayrak macaristan
🇮🇨 bayrak kanarya adaları
🇮🇩 bayrak endonezya
🇮🇪 bayrak i̇rlanda
🇮🇱 bayrak i̇srail
🇮🇲 bayrak man adası
🇮🇳 bayrak hindistan
🇮🇴 bayrak britanya hint okyanusu toprakları
🇮🇶 bayrak irak
🇮🇷 bayrak i̇ran
🇮🇸 bayrak i̇zlanda
🇮🇹 bayrak i̇talya
🇯🇪 bayrak jersey
🇯🇲 bayrak jamaika
🇯🇴 bayrak ürdün
🇯🇵 bayrak japonya
🇰🇪 bayrak kenya
🇰🇬 bayrak kırgızistan
🇰🇭 bayrak kamboçya
🇰🇮 bayrak kiribati
🇰🇲 bayrak komorlar
🇰🇳 bayrak saint kitts ve nevis
🇰🇵 bayrak kuzey kore
🇰🇷 bayrak güney kore
🇰🇼 bayrak kuveyt
🇰🇾 bayrak cayman adaları
🇰🇿 bayrak kazakistan
🇱🇦 bayrak laos
🇱🇧 bayrak lübnan
🇱🇨 bayrak saint lucia
🇱🇮 bayrak liechtenstein
🇱🇰 bayrak sri lanka
🇱🇷 bayrak liberya
🇱🇸 bayrak lesotho
🇱🇹 bayrak litvanya
🇱🇺 bayrak lüksemburg
🇱🇻 bayrak letonya
🇱🇾 bayrak libya
🇲🇦 bayrak fas
🇲🇨 bayrak monako
🇲🇩 bayrak moldova
🇲🇪 bayrak karadağ
🇲🇫 bayrak saint martin
🇲🇬 bayrak madagaskar
🇲🇭 bayrak marshall adaları
🇲🇰 bayrak kuzey makedonya
🇲🇱 bayrak mali
🇲🇲 bayrak myanmar (burma)
🇲🇳 bayrak moğolistan
🇲🇴 bayrak çin makao öi̇b
🇲🇵 bayrak kuzey mariana adaları
🇲🇶 bayrak martinik
🇲🇷 bayrak moritanya
🇲🇸 bayrak montserrat
🇲🇹 bayrak malta
🇲🇺 bayrak mauritius
🇲🇻 bayrak maldivler
🇲🇼 bayrak malavi
🇲🇽 bayrak meksika
🇲🇾 bayrak malezya
🇲🇿 bayrak mozambik
🇳🇦 bayrak namibya
🇳🇨 bayrak yeni kaledonya
🇳🇪 bayrak nijer
🇳🇫 bayrak norfolk adası
🇳🇬 bayrak nijerya
🇳🇮 bayrak nikaragua
🇳🇱 bayrak hollanda
🇳🇴 bayrak norveç
🇳🇵 bayrak nepal
🇳🇷 bayrak nauru
🇳🇺 bayrak niue
🇳🇿 bayrak yeni zelanda
🇴🇲 bayrak umman
🇵🇦 bayrak panama
🇵🇪 bayrak peru
🇵🇫 bayrak fransız polinezyası
🇵🇬 bayrak papua yeni gine
🇵🇭 bayrak filipinler
🇵🇰 bayrak pakistan
🇵🇱 bayrak polonya
🇵🇲 bayrak saint pierre ve miquelon
🇵🇳 bayrak pitcairn adaları
🇵🇷 bayrak porto riko
🇵🇸 bayrak filistin bölgeleri
🇵🇹 bayrak portekiz
🇵🇼 bayrak palau
🇵🇾 bayrak paraguay
🇶🇦 bayrak katar
🇷🇪 bayrak reunion
🇷🇴 bayrak romanya
🇷🇸 bayrak sırbistan
🇷🇺 bayrak rusya
🇷🇼 bayrak ruanda
🇸🇦 bayrak suudi arabistan
🇸🇧 bayrak solomon adaları
🇸🇨 bayrak seyşeller
🇸🇩 bayrak sudan
🇸🇪 bayrak i̇sveç
🇸🇬 bayrak singapur
🇸🇭 bayrak saint helena
🇸🇮 bayrak slovenya
🇸🇯 bayrak svalbard ve jan mayen
🇸🇰 bayrak slovakya
🇸🇱 bayrak sierra leone
🇸🇲 bayrak san marino
🇸🇳 bayrak senegal
🇸🇴 bayrak somali
🇸🇷 bayrak surinam
🇸🇸 bayrak güney sudan
🇸🇹 bayrak sao tome ve principe
🇸🇻 bayrak el salvador
🇸🇽 bayrak sint maarten
🇸🇾 bayrak suriye
🇸🇿 bayrak esvatini
🇹🇦 bayrak tristan da cunha
🇹🇨 bayrak turks ve caicos adaları
🇹🇩 bayrak çad
🇹🇫 bayrak fransız güney toprakları
🇹🇬 bayrak togo
🇹🇭 bayrak tayland
🇹🇯 bayrak tacikistan
🇹🇰 bayrak tokelau
🇹🇱 bayrak timor-leste
🇹🇲 bayrak türkmenistan
🇹🇳 bayrak tunus
🇹🇴 bayrak tonga
🇹🇷 bayrak türkiye
🇹🇹 bayrak trinidad ve tobago
🇹🇻 bayrak tuvalu
🇹🇼 bayrak tayvan
🇹🇿 bayrak tanzanya
🇺🇦 bayrak ukrayna
🇺🇬 bayrak uganda
🇺🇲 bayrak abd küçük harici adaları
🇺🇳 bayrak birleşmiş milletler
🇺🇸 bayrak amerika birleşik devletleri
🇺🇾 bayrak uruguay
🇺🇿 bayrak özbekistan
🇻🇦 bayrak vatikan
🇻🇨 bayrak saint vincent ve grenadinler
🇻🇪 bayrak venezuela
🇻🇬 bayrak britanya virjin adaları
🇻🇮 bayrak abd virjin adaları
🇻🇳 bayrak vietnam
🇻🇺 bayrak vanuatu
🇼🇫 bayrak wallis ve futuna
🇼🇸 bayrak samoa
🇽🇰 bayrak kosova
🇾🇪 bayrak yemen
🇾🇹 bayrak mayotte
🇿🇦 bayrak güney afrika
🇿🇲 bayrak zambiya
🇿🇼 bayrak zimbabve
🏴󠁧󠁢󠁥󠁮󠁧󠁿 england
🏴󠁧󠁢󠁳󠁣󠁴󠁿 scotland
🏴󠁧󠁢󠁷󠁬󠁳󠁿 wales`,
}
