// Written by scripts/emojis.ts; words from Unicode CLDR, © Unicode, Inc., Unicode License v3.
export const emojis = {
  smileys: `😀 visage rieur content dents émoticône grand sourire heureux joyeux super visage très souriant
😃 visage souriant avec de grands yeux content dents émoticône formidable grand sourire heureux super visage très souriant avec la bouche ouverte
😄 visage très souriant aux yeux rieurs content émoticône grand sourire heureux joyeux lol mdr sourire mignon visage avec la bouche ouverte et les yeux souriants
😁 visage souriant aux yeux rieurs content émoticône grand sourire heureux sourire de toutes ses dents super visage souriant avec yeux souriants
😆 visage souriant avec yeux plissés ahah content émoticône lol mdr sourire visage souriant avec bouche ouverte et yeux fermés
😅 visage souriant avec une goutte de sueur émoticône excité sourire nerveux stressé sueurs froides
🤣 se rouler par terre de rire content drôle émoticône hilare joyeux lol mdr pleurer de rire rire aux larmes se tordre de rire visage qui rit aux larmes
😂 visage riant aux larmes content émoticône heureux lol mdr pleurer de joie pleurer de rire rire aux larmes sourire
🙂 visage avec un léger sourire content émoticône heureux visage souriant
🙃 tête à l’envers émoticône incroyable renversée visage
🫠 visage qui fond disparaître fondre gêne liquéfié liquide sarcasme se dissoudre
😉 visage faisant un clin d’œil blague émoticône flirter plaisanter sexy
😊 visage souriant avec yeux rieurs content émoticône heureux œil rougir satisfait sourire visage qui rougit visage souriant avec yeux souriants
😇 visage souriant avec auréole ange angélique béni bible émoticône heureux innocent paix sourire spirituel
🥰 visage souriant avec cœurs adorer aimer amour béguin j’adore je t’aime smiley avec 3 coeurs sourire
😍 visage souriant avec yeux en forme de cœur amoureux émoticône œil romantique sourire
🤩 visage avec des étoiles à la place des yeux étoiles dans les yeux grand sourire heureux pressé surexcité tête avec étoiles wow
😘 visage envoyant un bisou amour baiser bisou et cœur bonjour bonne nuit embrasser émoticône je t’aime visage qui fait une bise avec un cœur
😗 visage faisant un bisou amour baiser embrasser émoticône je t’aime petit bisou visage qui fait une bise
☺️ content décontracté détendu émoticône heureux sourire visage souriant avec les yeux fermés
😚 visage faisant un bisou avec les yeux fermés baiser bisou les yeux fermés embrasser émoticône rougir visage qui fait une bise avec les yeux fermés visage rougissant
😙 visage aux yeux rieurs faisant un bisou amour baiser embrasser émoticône gros bisou je t’aime sourire visage aux yeux souriants qui fait une bise yeux fermés
🥲 visage souriant avec une larme ému fier heureux reconnaissant smiley soulagé touché
😋 miam bon content délicieux émoticône faim heureux manger savourer sourire visage souriant qui tire la langue
😛 visage qui tire la langue cool émoticône génial super
😜 visage qui tire la langue et fait un clin d’œil amusant blague émoticône fou loufoque marrant rigolo
🤪 tête de fou grand large oeil œil petit tête folle yeux fous
😝 visage qui tire la langue les yeux plissés dégoûtant émoticône horrible œil omd on ne vit qu’une fois peu importe visage qui tire la langue et ferme les yeux yeux fermés
🤑 argent dans les yeux et la bouche dollars émoticône
🤗 visage qui fait un câlin émoticône gentil mains
🤭 visage avec une main sur la bouche malin oops oups rigole secret surprise visage avec main devant la bouche
🫢 visage avec yeux ouverts et main sur la bouche choqué embarrassé étonné gêné impressionné stupéfait surpris
🫣 visage qui regarde entre ses doigts captivé effrayé fasciné jeter un coup d’œil regarder fixement se cacher timide
🤫 visage avec un doigt sur la bouche pas un bruit silence tête qui dit chut
🤔 visage en pleine réflexion émoticône hum méditer penser réfléchir
🫡 visage qui fait un salut militaire armée bonne chance compris ok oui respect
🤐 visage avec bouche fermeture éclair émoticône motus se taire secret visage avec bouche cousue
🤨 visage avec les sourcils relevés euh hein incrédule méfiant pas vrai quoi sceptique surprise tête avec sourcil levé
😐 visage neutre émoticône gêné ni chaud ni froid pas drôle peu importe rester de marbre sans commentaires sans rire visage sans expression
😑 visage sans expression émoticône inexpressif mécontent neutre peu importe
😶 visage sans bouche émoticône muet ne rien dire neutre sans commentaires sans expression sans voix se taire secret silence sourdine
🫥 visage en pointillés déprimé disparaître introverti invisible se cacher
😶‍🌫️ visage dans les nuages distrait visage dans le brouillard
😏 visage avec un sourire malin arrogant charmeur émoticône ricaner rusé séducteur suspicieux visage avec un sourire suffisant
😒 visage blasé bizarre émoticône énervé fâché jaloux pas content peu importe visage qui s’ennuie
🙄 visage roulant des yeux agacé émoticône excédé incrédulité roulement visage qui lève les yeux au ciel visage qui roule des yeux
😬 visage grimaçant dents émoticône gêné grimace rien sourire
😮‍💨 visage expirant chuchoter découragé déçu expiration exténué fatigué siffler souffler soulagement soupir sursaut
🤥 visage de menteur émoticône mensonge pinocchio visage dont le nez s’allonge
🫨 visage secoué choc étourdi fou omg ouah panique surprenant tremblement de terre vibration
😌 visage soulagé calme émoticône sérénité soulagement zen
😔 visage pensif abattu déçu émoticône horrible mort perdu triste
😪 visage endormi émoticône fatigué larme pleurer sommeil triste
🤤 visage qui bave baver délicieux émoticône mmh
😴 visage somnolent bonne nuit coucher dormir émoticône endormi fatigué sieste sommeil zzz
😷 visage avec masque bactéries dentiste docteur émoticône germes malade masque chirurgical médecin rhume
🤒 visage avec thermomètre indisposé malade
🤕 visage avec bandage autour de la tête aïe blessure bobo émoticône pansement tête avec un bandage
🤢 visage nauséeux dégoûtant écœuré émoticône malade visage vert qui a la nausée vomir
🤮 visage qui vomit gerber malade tête qui vomit vomissure
🤧 visage qui éternue à tes souhaits atchoum émoticône éternuement éternuer fièvre grippe malade mouchoir rhume se moucher
🥵 visage rouge et chaud coup de chaleur coup de chaud fièvre suer toute rouge transpiration trop chaud visage tout rouge
🥶 visage bleu et froid ça caille gelé gelure glacé glacial glaçon
🥴 visage éméché bouche ondulée bourrée dans les vapes hébété pas clair pompette rond saoul souler tête qui tourne
😵 visage étourdi émoticône fatigué malade mort visage avec le tournis
😵‍💫 visage aux yeux en spirales confusion étourdi hagard malade nausée ouh la la tête qui tourne
🤯 tête qui explose choc surprise tête choquée
🤠 visage avec chapeau de cowboy
🥳 visage festif célébration chapeau pointu émoticône heureux hourra joyeux anniversaire sifflet visage de fête youpi
🥸 visage déguisé déguisement espion faux nez grimer incognito lunettes moustache postiche smiley sourcils ébouriffés
😎 visage avec lunettes de soleil cool posé tranquille
🤓 visage de geek futé idiot intelligent lunettes personne premier de la classe ringard surdoué tronche
🧐 visage avec un monocle classe collet monté fortune riche tête avec monocle vieux jeu
😕 visage confus désolé émoticône ennuyé je ne sais pas triste
🫤 visage avec bouche en diagonale bof confus déçu euh frustration incertain sceptique
😟 visage inquiet anxieux émoticône préoccupé stressé surpris triste
🙁 visage légèrement mécontent émoticône triste
☹️ visage mécontent émoticône malheureux triste
😮 visage avec bouche ouverte bouche bée choqué émoticône épaté incroyable omd oubli surpris visage avec la bouche ouverte visage étonné
😯 visage ébahi émoticône incroyable omd stupéfait stupeur surpris visage à la bouche ouverte visage sans voix
😲 visage stupéfait choc choqué émoticône étonné impossible incroyable omd
😳 visage qui rougit chaud comment ébahi émoticône étonné gêné impressionné incrédule incroyable quoi rouge
🥺 visage implorant embarrassé excuse gros yeux pardon pitié s’il te plaît supplication supplie yeux de chiens battus
🥹 visage retenant ses larmes admiration ému fierté gratitude larmes de joie pleurs retenir ses larmes triste
😦 visage mécontent avec bouche ouverte effrayé émoticône peur pris au dépourvu surpris visage déçu avec bouche ouverte
😧 visage angoissé angoisse comment émoticône hein mécontent oubli peur quoi stressé surpris terrifié
😨 visage effrayé anxieux apeuré blême émoticône inquiet terrifié
😰 visage anxieux avec goutte de sueur aah bouche bée effrayé émoticône mince nerveux peur bleue sueurs froides terrifié visage en sueur bouche ouverte
😥 visage triste mais soulagé émoticône ouf pfiou sueur visage déçu mais soulagé
😢 visage qui pleure émoticône horrible larmes malheureux pleurer triste
😭 visage qui pleure à chaudes larmes émoticône malheureux pleurer pleurs sangloter triste
😱 visage qui hurle de peur choqué cri effrayé munch omd surpris terreur
😖 visage déconcerté confus émoticône fâché frustré irrité triste yeux fermés
😣 visage persévérant concentré émoticône mal de tête migraine
😞 visage déçu abattu affreux découragé émoticône malheureux tort triste
😓 visage démoralisé avec goutte de sueur émoticône mal de tête migraine mince ouf peur triste visage et sueurs froides
😩 visage épuisé échec émoticône faim fatigué mécontent non pleurer sommeil triste visage las
😫 visage fatigué contrarié émoticône fatigue mécontent triste
🥱 visage bâillant bâiller dormir émoticône ennui fatigant fatigue sieste
😤 visage avec fumée sortant des narines colère émoticône énervé fâché mécontent triomphe victoire
😡 visage boudeur émoticône énervé exaspéré fâché furieux mécontent rageur rouge de colère sourcils froncés
😠 visage en colère émoticône exaspéré fâché frustré mécontent rageur sourcils froncés
🤬 visage avec des symboles dans la bouche censuré colère gros mots insulter insultes jurer juron tête avec des symboles sur la bouche
😈 visage souriant avec des cornes émoticône fâché fantastique sourire
👿 visage en colère avec des cornes démon diable diablotin émoticône fantastique malicieux mauvais
💀 crâne corps dead fantastique je suis mort squelette tête de mort visage yolo
☠️ tête de mort crâne os
💩 tas de crotte bande dessinée bd caca excrément odeur popo puer sentir mauvais visage
🤡 visage de clown émoticône maquillage
👹 ogre créature effrayant fantastique japonais masque monstre
👺 monstre japonais colère créature fantastique farfadet masque méchant
👻 blague bouh créature effrayant fantastique halloween hanter monstre peur visage de fantôme
👽 alien créature émoticône espace extraterrestre monstre ovni science-fiction visage
👾 monstre de l’espace alien créature envahisseur extraterrestre fantastique jeu vidéo ovni pixels
🤖 androïde automate machine monstre visage de robot
😺 chat qui sourit animal bouche ouverte sourire visage
😸 chat qui sourit avec des yeux rieurs animal chat avec un grand sourire visage yeux souriants
😹 chat qui pleure de joie animal chat qui rit aux larmes lol mdr pleurer de rire rire aux larmes
😻 chat souriant aux yeux en cœurs amoureux chat souriant avec des coeurs dans les yeux sourire
😼 chat avec sourire en coin animal ironique sourire narquois tête de chat visage
😽 chat qui fait un bisou animal baiser chat qui embrasse chat qui fait une bise avec les yeux fermés embrasser tête de chat
🙀 chat fatigué animal fatigue inquiet oh surpris tête de chat avec la bouche ouverte visage
😿 chat qui pleure animal larme pleurer tête de chat triste visage
😾 chat qui boude animal bouder chat en colère désaccord ennui tête de chat visage
🙈 singe ne rien voir animal caché effrayé embarras gêne geste interdit ne pas voir non omd oubli peur rien vu rien entendu secret visage yeux
🙉 singe ne rien entendre animal écouter geste interdit ne pas entendre non oreilles rien vu rien entendu secret sourd visage
🙊 singe ne rien dire animal bouche cousue chut geste interdit motus muet non parler se taire secret silence visage
💌 lettre d’amour cœur saint-valentin
💘 cœur et flèche amour coeur transpercé cupidon sentiment
💝 cœur avec ruban amour anniversaire saint-valentin sentiment
💖 cœur étincelant amour étincelles sentiment
💗 cœur grandissant amour cœur battant cœur qui bat pulsations sentiment
💓 cœur battant amour cardio cœur qui bat pulsations sentiment
💞 cœurs qui tournent amour anniversaire deux cœurs sentiment tourbillon
💕 amour anniversaire deux cœurs roses petits cœurs rendez-vous sentiment
💟 décoration avec cœur amour cœur blanc cœur décoré cœur violet sentiment
❣️ cœur point d’exclamation amour ponctuation
💔 cœur brisé amour malheureux sentiment séparé triste
❤️‍🔥 cœur enflammé amour désir feu passion
❤️‍🩹 cœur avec bandages réconforter réparer soigner
❤️ cœur rouge amour sentiment
🩷 cœur rose 143 adorable aimer amour émotion jtm mignon
🧡 cœur orange coeur orange
💛 cœur jaune amour sentiment
💚 cœur vert amour sentiment
💙 cœur bleu amour sentiment
🩵 cœur bleu clair 143 aimer amour bleu ciel cyan émotion jtm mignon spécial
💜 cœur violet amour sentiment
🤎 cœur marron brun
🖤 cœur noir
🩶 cœur gris 143 amour ardoise argenté émotion jtm spécial
🤍 cœur blanc
💋 trace de rouge à lèvres baiser bise bisou bouche embrasser rendez-vous sexy
💯 cent points 100 score
💢 symbole de colère bande dessinée bd furieux
💥 explosion bande dessinée bd bombe boum collision détonation étincelles
💫 étourdissement bande dessinée bd étincelles étoile filante tournis voir des étoiles
💦 gouttes de sueur bande dessinée bd eau éclabousser éclaboussures effort entraînement
💨 décamper bande dessinée bd déguerpir détaler filer fumée nuage partir en courant pet vent vite
🕳️ trou
💬 bulle de parole bande dessinée bd dialogue écrire message sms
👁️‍🗨️ œil dans une bulle de bd bande dessinée témoin voir
🗨️ bulle de parole gauche bulle à gauche dialogue
🗯️ bulle colère droite bande dessinée bd crier hurler
💭 bulle de pensée bande dessinée bd idée imaginer inventer invention penser rêver
💤 endormi bande dessinée bd bonne nuit dormir fatigué ronfler zzz
👋+ signe de la main à bientôt à plus tard au revoir bonjour bye coucou hello il y a quelqu’un ? main qui salue salut
🤚+ dos de main levée
🖐️+ main levée doigts écartés paume stop
✋+ main levée feuille paume de la main stop tope là
🖖+ salut vulcain doigts main spock star trek
🫱+ main vers la droite serrer la main tenir la main
🫲+ main vers la gauche serrer la main tenir la main
🫳+ main paume vers le bas chasser choisir faire partir laisser tomber ouste rejeter
🫴+ main paume vers le haut appeler de la main attirer faire venir offre
🫷+ main qui pousse vers la gauche arrêter attendre bloquer halte high five pousser refuser stop tape m’en cinq top là
🫸+ main qui pousse vers la droite arrêter attendre bloquer halte high five pousser refuser stop tape m’en cinq top là
👌+ ok compris d’accord geste main nickel parfait super tout va bien
🤌+ bout des doigts joints agacement argumentation geste interrogation parler avec les mains patience silence !
🤏+ pouce et index rapprochés à deux doigts petite quantité petite somme un peu
✌️+ v de la victoire ciseaux doigts main paix et amour peace and love
🤞+ doigts croisés bonne chance main
🫰+ main avec index et pouce croisés amour argent cher claquer des doigts cœur
🤟+ signe je t’aime amour geste pour je t’aime ily main trois doigts
🤘+ cornes avec les doigts cornes du diable main rock’n roll yeah
🤙+ signe appel téléphonique avec les doigts main téléphone
👈+ main avec index pointant à gauche doigt index pointé vers la gauche
👉+ main avec index pointant à droite doigt index pointé vers la droite
👆+ main avec index pointant vers le haut doigt index vers le haut montrer
🖕+ doigt d’honneur main majeur
👇+ main avec index pointant vers le bas doigt index vers le bas montrer
☝️+ index pointant vers le haut doigt index pointé vers le haut main moi
🫵+ index pointant vers l’utilisateur pointer toi
👍+ pouce vers le haut +1 bien compris d’accord génial ok oui super
👎+ pouce vers le bas main mauvais non nul pouce baissé
✊+ poing levé main pierre poing serré solidarité
👊+ poing de face absolument battre boum correct coup de poing d’accord main mon pote serrer
🤛+ poing à gauche fistbump main
🤜+ poing à droite main
👏+ applaudissements bien joué bon travail bravo félicitations formidable geste mains qui applaudissent super
🙌+ mains levées geste hourra mains en l’air youpi
🫶+ mains qui forment un cœur amour
👐+ mains ouvertes mains écartées
🤲+ paume contre paume doigts vers le haut espérer paumes des mains ensemble prier prière
🤝+ poignée de main d’accord mains marché conclu présentation rencontre serrer la main
🙏+ mains en prière demander félicitations mains l’une contre l’autre merci prier s’il te plaît s’il vous plaît salut se taper dans la main tope là
✍️+ main qui écrit écrire
💅+ vernis à ongles cosmétiques manucure maquillage peu importe s’ennuyer
🤳+ selfie appareil photo téléphone
💪+ biceps contracté bande dessinée bd bodybuilding corps culturisme entraînement exercice force haltérophilie muscles soulever
🦾 bras mécanique accessibilité bras robot handicap prothèse de bras
🦿 jambe mécanique accessibilité handicap jambe artificielle jambe robot prothèse de jambe
🦵+ jambe coup de pied cuisse genou fléchi genoux membre
🦶+ cheville coup de pied pas lourd
👂+ oreille corps écouter entendre ouïe son
🦻+ oreille appareillée accessibilité handicap malentendant prothèse auditive sonotone sourd surdité
👃+ nez corps narines odeur sentir
🧠 cerveau intelligente
🫀 cœur anatomie battement de coeur battements cardiologie organe pouls pulsation
🫁 poumons anatomie expiration inspiration organe respiration respirer souffle
🦷 carie dentiste émail diamant
🦴 os chien halloween squelette
👀 yeux chercher corps coup d’œil regarder visage voir
👁️ œil corps
👅 langue corps lécher
👄 bouche baiser beauté bise bisou corps embrasser rouge à lèvres
🫦 lèvres qui se mordent anxieux flirt inquiet lèvre mordue mal à l’aise nerveux
👶+ bébé émoticône enceinte enfant nouveau-né petit
🧒+ enfant genre neutre jeune non-genré
👦+ garçon émoticône enfant jeune personne
👧+ couettes émoticône enfant grands yeux jeune nattes personne petite fille tresses vierge visage zodiaque
🧑+ adulte genre neutre non-genré
👱+ personne blonde cheveux garçon homme humain tête visage
👨+ homme garçon personne petit ami pote
🧔+ personne barbue personne avec une barbe
🧔‍♂️+ homme barbu barbe
🧔‍♀️+ femme barbue barbe
👨‍🦰+ homme cheveux roux
👨‍🦱+ homme cheveux bouclés
👨‍🦳+ homme cheveux blancs
👨‍🦲+ homme chauve
👩+ femme blonde coupe de cheveux personne
👩‍🦰+ femme cheveux roux
🧑‍🦰+ adulte cheveux roux
👩‍🦱+ femme cheveux bouclés
🧑‍🦱+ adulte cheveux bouclés
👩‍🦳+ femme cheveux blancs
🧑‍🦳+ adulte cheveux blancs
👩‍🦲+ femme chauve
🧑‍🦲+ adulte chauve
👱‍♀️+ femme blonde cheveux personne
👱‍♂️+ homme blond cheveux
🧓+ personne âgée adulte genre neutre non-genré
👴+ homme âgé chauve émoticône grand-père papi personne âgée sage vieux monsieur
👵+ femme âgée blonde dame émoticône grand-mère mamie personne sage
🙍+ personne fronçant les sourcils contrariée déçue embêtée femme froncer gênée geste mécontente pas contente triste
🙍‍♂️+ homme fronçant les sourcils froncement geste homme mécontent homme renfrogné
🙍‍♀️+ femme fronçant les sourcils froncement geste
🙎+ personne qui boude bouder déçue énervée expression fâchée faire la tête femme froncer les sourcils geste inquiète moue
🙎‍♂️+ homme qui boude bouder faire la moue geste
🙎‍♀️+ femme qui boude geste
🙅+ personne faisant un geste d’interdiction aucune chance bloquer femme impossible interdit main niet non pas possible stop
🙅‍♂️+ homme faisant un geste d’interdiction interdit main non
🙅‍♀️+ femme faisant un geste d’interdiction interdit main
🙆+ personne faisant un geste d’acceptation d’accord danser exercice femme grandir lever les bras main ok
🙆‍♂️+ homme faisant un geste d’acceptation homme faisant un geste d’accord main ok
🙆‍♀️+ femme faisant un geste d’acceptation geste d’accord main ok
💁+ personne paume vers le haut aide diva femme information insouciante main peu importe potins prétentieuse sarcastique sophistiqué
💁‍♂️+ homme paume vers le haut aide apporter diva homme avec paume vers le haut informations insolent main peu importe potins sarcastique
💁‍♀️+ femme paume vers le haut
🙋+ personne qui lève la main compte sur moi content femme qui lève la main geste je sais levée participer présente
🙋‍♂️+ homme qui lève la main geste je sais main levée moi personne qui lève la main répondre
🙋‍♀️+ femme qui lève la main geste main levée
🧏+ personne sourde accessibilité entendre malentendant oreille surdité
🧏‍♂️+ homme sourd accessibilité entendre malentendant oreille
🧏‍♀️+ femme sourde accessibilité entendre malentendant oreille
🙇+ personne qui s’incline confus désolé excuses geste gronder j’ai compris ok pardon personne inclinée
🙇‍♂️+ homme qui s’incline désolé geste incliné
🙇‍♀️+ femme qui s’incline désolée excuses femme qui se prosterne geste inclinée méditation méditer
🤦+ personne avec la paume sur le visage drame exaspération femme avec paume sur visage geste incrédulité incroyable j’en peux plus pas possible paume de main
🤦‍♂️+ homme avec la paume sur le visage encore exaspération incrédulité incroyable main sur le visage oh non oubli personne
🤦‍♀️+ femme avec la paume sur le visage encore exaspération incrédulité incroyable j’y crois pas main sur le visage oh non oubli personne
🤷+ personne qui hausse les épaules aucune idée c’est comme ça doute femme qui hausse les épaules haussement d’épaules ignorance indifférence je ne sais pas peut-être que faire qui sait
🤷‍♂️+ homme qui hausse les épaules aucune idée doute haussement d’épaules ignorance indifférence pas moi personne rien vu sais pas
🤷‍♀️+ femme qui hausse les épaules aucune idée doute haussement d’épaules ignorance indifférence je sais pas pas moi personne rien vu
🧑‍⚕️+ professionnel de la santé (tous genres) docteur infirmier médecin thérapeute
👨‍⚕️+ professionnel de la santé docteur homme profession médicale infirmier médecin métier
👩‍⚕️+ professionnelle de la santé docteure femme profession médicale infirmière médecin métier
🧑‍🎓+ étudiant (tous genres) diplôme étudiante
👨‍🎓+ étudiant diplômé homme
👩‍🎓+ étudiante diplômée femme
🧑‍🏫+ personnel enseignant enseignante formateur formatrice professeur
👨‍🏫+ enseignant homme instituteur instructeur métier professeur
👩‍🏫+ enseignante femme institutrice instructrice professeure
🧑‍⚖️+ juge balance
👨‍⚖️+ juge homme balance justice métier
👩‍⚖️+ juge femme balance justice métier
🧑‍🌾+ fermier (tous genres) fermière jardinier jardinière
👨‍🌾+ fermier agriculteur homme jardinier métier
👩‍🌾+ fermière agricultrice femme jardinière métier
🧑‍🍳+ cuisinier (tous genres) chef cuisinière
👨‍🍳+ cuisinier chef homme métier
👩‍🍳+ cuisinière chef femme métier
🧑‍🔧+ mécanicien (tous genres) artisan électricienne mécanicienne plombier
👨‍🔧+ mécanicien électricien homme mécanique métier ouvrier plombier
👩‍🔧+ mécanicienne électricienne femme mécanique métier ouvrière plombier
🧑‍🏭+ ouvrier (tous genres) assemblage industrie ouvrière usine
👨‍🏭+ ouvrier assemblage homme industrie métier montage usine
👩‍🏭+ ouvrière assemblage femme industrie métier montage usine
🧑‍💼+ employé de bureau (tous genres) affaires architecte employée de bureau
👨‍💼+ employé de bureau affaires architecte cadre directeur homme métier
👩‍💼+ employée de bureau affaires architecte cadre directrice femme métier
🧑‍🔬+ scientifique chimiste
👨‍🔬+ scientifique homme biologiste chimiste ingénieur mathématicien métier physicien
👩‍🔬+ scientifique femme biologiste chimiste ingénieure mathématicienne métier physicienne
🧑‍💻+ informaticien (tous genres) développeur développeuse informaticienne logiciels technologie
👨‍💻+ informaticien codeur développeur homme inventeur logiciels métier technologie
👩‍💻+ informaticienne codeuse développeuse femme inventrice logiciels métier technologie
🧑‍🎤+ chanteur (tous genres) artiste chanteuse rock star
👨‍🎤+ chanteur acteur artiste homme métier rockeur star
👩‍🎤+ chanteuse actrice artiste femme métier rockeuse star
🧑‍🎨+ artiste palette
👨‍🎨+ artiste homme métier palette peintre
👩‍🎨+ artiste femme métier palette peintre
🧑‍✈️+ pilote avion
👨‍✈️+ pilote homme avion métier
👩‍✈️+ pilote femme avion métier
🧑‍🚀+ astronaute fusée
👨‍🚀+ astronaute homme casque cosmonaute espace fusée métier spationaute
👩‍🚀+ astronaute femme casque cosmonaute espace fusée métier spationaute
🧑‍🚒+ camion de pompiers
👨‍🚒+ pompier homme camion de pompiers casque de pompier métier
👩‍🚒+ pompier femme camion de pompiers casque métier
👮+ officier de police autorité flic homme loi métier personne policier tenue uniforme
👮‍♂️+ policier flic homme officier police
👮‍♀️+ policière autorité femme flic loi métier officier personne police tenue uniforme
🕵️+ détective enquêteur espion homme
🕵️‍♂️+ détective homme enquêteur espion
🕵️‍♀️+ détective femme enquêteuse enquêtrice espionne
💂+ buckingham palace casque garde homme londres
💂‍♂️+ garde homme
💂‍♀️+ garde femme buckingham palace casque londres métier
🥷+ ninja assassin combat furtif guerrier masqué personne sabre secret soldat
👷+ personnel du bâtiment btp casque chantier construction homme métier ouvrier réparer
👷‍♂️+ ouvrier du bâtiment homme
👷‍♀️+ ouvrière du bâtiment casque de chantier métier ouvrier du bâtiment femme
🫅+ personne avec une couronne monarque noble royal royauté
🤴+ prince couronne royal royauté
👸+ princesse conte de fées couronne fantastique personne reine
👳+ personne en turban homme avec turban oriental personne avec turban visage
👳‍♂️+ homme en turban
👳‍♀️+ femme en turban femme avec turban
👲+ homme avec casquette chinoise casquette mao chapeau
🧕+ femme avec foulard bandana femme avec un voile hijab mantilla tichel
🤵+ personne en smoking élégant homme personne mariée
🤵‍♂️+ homme en smoking
🤵‍♀️+ femme en smoking
👰+ personne mariée avec voile mariage
👰‍♂️+ homme avec voile
👰‍♀️+ femme avec voile
🤰+ femme enceinte
🫃+ grossesse homme enceinte personne enceinte trop mangé ventre
🫄+ personne enceinte grossesse trop mangé ventre
🤱+ allaitement maman nourrice nourrir le bébé sein soins
👩‍🍼+ femme allaitant un bébé allaitement biberon maman mère nounou nouveau-né personne
👨‍🍼+ homme allaitant un bébé allaitement biberon nouveau-né papa père personne
🧑‍🍼+ personne allaitant un bébé allaitement biberon homme maman mère nounou nouveau-né papa père
👼+ bébé ange ailes auréole église émoticône fantastique visage
🎅+ père noël bonnet fêtes magie santa claus tradition
🤶+ mère noël bonnet fêtes santa
🧑‍🎄+ santa joyeux noël papa noël père noël personne saint-nicolas
🦸+ super-héros bien cape force heroïne héroïne personnage sauver le monde super pouvoir super-pouvoir superhéros superman vengeur voler
🦸‍♂️+ super-héros homme bien super-pouvoir
🦸‍♀️+ super-héroïne bien femme héros super-pouvoir
🦹+ super-vilain cape criminel déguisement diabolique mal mauvais méchant personnage super pouvoir super vilain super-pouvoir
🦹‍♂️+ super-vilain homme criminel mal méchant super-pouvoir
🦹‍♀️+ super-vilain femme criminelle mal méchante super-pouvoir
🧙+ mage chapeau enchantement ensorceleur envoûtement jeu de rôle magicien personnage sorcier sorcière sortilège
🧙‍♂️+ mage homme magicien sorcier
🧙‍♀️+ mage femme ensorceleuse sorcière
🧚+ personnage féérique ailes déguisement fée clochette féerie magie obéron puck titania voler
🧚‍♂️+ féetaud obéron puck
🧚‍♀️+ fée titania
🧛+ vampire canines cape conte déguisement dents dracula halloween mort-vivant personnage sang
🧛‍♂️+ vampire homme dracula mort-vivant
🧛‍♀️+ vampire femme morte-vivante
🧜+ créature aquatique ariel folklore mer océan personnage petite sirène queue de poisson trident triton
🧜‍♂️+ triton
🧜‍♀️+ sirène
🧝+ elfe conte le seigneur des anneaux legolas magique oreilles personnage
🧝‍♂️+ elfe homme magique
🧝‍♀️+ elfe femme magique
🧞 aladin djinn homme génie lampe magique magie personnage souhait voeu vœu
🧞‍♂️ génie homme djinn
🧞‍♀️ génie femme djinn
🧟 zombie effrayant flippant halloween horreur mort vivant mort-vivant personnage peur
🧟‍♂️ zombie homme mort-vivant
🧟‍♀️ zombie femme morte-vivante
🧌 conte de fées légende monstre mythe troller
💆+ personne qui se fait masser détente femme qui se fait masser fermer les yeux massage relaxation repos salon tête thérapie visage zen
💆‍♂️+ apaiser homme qui se fait masser le visage mal de tête massage migraine relaxation salon tension
💆‍♀️+ femme qui se fait masser massage visage
💇+ personne qui se fait couper les cheveux barbier beauté ciseaux coiffure coupe de cheveux femme qui se fait couper les cheveux salon style
💇‍♂️+ homme qui se fait couper les cheveux coupe de cheveux homme chez le coiffeur salon de coiffure
💇‍♀️+ femme qui se fait couper les cheveux coiffure
🚶+ personne qui marche en route flâner homme marcher nonchalant piéton promenade se balader
🚶‍♂️+ homme qui marche piéton
🚶‍♀️+ femme qui marche marcher piétonne randonneuse
🧍+ personne debout
🧍‍♂️+ homme debout
🧍‍♀️+ femme debout
🧎+ personne à genoux prière religion
🧎‍♂️+ homme à genoux
🧎‍♀️+ femme à genoux
🧑‍🦯+ personne avec une canne blanche accessibilité aveugle
👨‍🦯+ homme avec canne blanche accessibilité aveugle déficient visuel handicap visuel malvoyant
👩‍🦯+ femme avec canne blanche accessibilité aveugle déficiente visuelle handicap malvoyante
🧑‍🦼+ personne en fauteuil motorisé accessibilité fauteuil roulant
👨‍🦼+ homme en fauteuil motorisé accessibilité fauteuil roulant handicap
👩‍🦼+ femme en fauteuil motorisé accessibilité fauteuil roulant handicap
🧑‍🦽+ personne en fauteuil roulant manuel accessibilité
👨‍🦽+ homme en fauteuil roulant manuel accessibilité handicap
👩‍🦽+ femme en fauteuil roulant manuel accessibilité handicap
🏃+ personne qui court arriver coureur courir course à pied homme qui court jogging marathonien pressé rapide sportif vite
🏃‍♂️+ homme qui court course à pied jogging marathon
🏃‍♀️+ femme qui court course à pied joggeuse jogging marathon running se dépêcher vitesse
💃+ danseuse femme qui danse fête flamenco rythme salsa sortir danser tango
🕺+ danseur femme fête flamenco homme qui danse rythme salsa
🕴️+ homme d’affaires en lévitation costume
👯 personnes avec des oreilles de lapin amies bunny danseuse déguisement double femmes fête filles jumelles synchro
👯‍♂️ hommes avec des oreilles de lapin amis danseur faire la fête
👯‍♀️ femmes avec des oreilles de lapin danseuse fête
🧖+ personne au hammam bien-être chaud détente personne dans un sauna relaxation spa vapeur
🧖‍♂️+ homme au hammam sauna
🧖‍♀️+ femme au hammam sauna
🧗+ personne qui grimpe alpiniste escalader grimper grimpeur montagne personne qui escalade sport
🧗‍♂️+ homme qui grimpe alpiniste grimpeur
🧗‍♀️+ femme qui grimpe alpiniste grimpeuse
🤺 escrimeur épée escrimeuse personne sport
🏇+ course hippique cheval course de chevaux jockey sport
⛷️ skieur neige sport
🏂+ snowboardeur homme neige ski sport
🏌️+ joueur de golf balle golfeur green homme personne pga pitch sport
🏌️‍♂️+ golfeur homme
🏌️‍♀️+ golfeuse femme practice sport
🏄+ personne faisant du surf glisse homme mer océan plage planche sport vagues
🏄‍♂️+ surfeur homme
🏄‍♀️+ surfeuse femme mer océan plage sport vagues
🚣+ personne ramant dans une barque bateau lac naviguer pêche ramer rameur rivière sport
🚣‍♂️+ rameur dans une barque bateau homme
🚣‍♀️+ rameuse dans une barque bateau femme lac navigation pêche plaisance ramer rivière sport
🏊+ personne nageant crawl eau exercice homme nageur natation piscine sport
🏊‍♂️+ nageur homme
🏊‍♀️+ nageuse femme natation sport
⛹️+ personne avec ballon athlétique basket-ball basketteur dribble joueur match rebond sport
⛹️‍♂️+ homme avec ballon
⛹️‍♀️+ femme avec ballon basket-ball basketteuse sport
🏋️+ haltérophile bodybuilding entraînement force haltérophilie homme lever des poids muscles personne sport
🏋️‍♂️+ homme haltérophile
🏋️‍♀️+ femme haltérophile entraînement exercice sport
🚴+ cycliste course guidon homme pédaler personne rouler sport tour de france vélo
🚴‍♂️+ cycliste homme cyclisme vélo
🚴‍♀️+ cycliste femme cyclisme sport vélo
🚵+ personne en vtt coureur cyclisme grimper homme en vtt montagne sport tour de france vélo
🚵‍♂️+ homme en vtt cycliste vélo
🚵‍♀️+ femme en vtt cycliste montagne sport vélo vttiste
🤸+ personne faisant la roue agilité athlète faire la roue femme faisant la roue gymnaste gymnastique sport
🤸‍♂️+ homme faisant la roue acrobatie content faire la roue garçon gymnastique personne souple sport
🤸‍♀️+ femme faisant la roue acrobatie exercice faire la roue gymnaste gymnastique personne sport
🤼 personnes faisant de la lutte bataille lutteurs sport
🤼‍♂️ lutteurs athlètes bataille force hommes personnes sport sur le ring
🤼‍♀️ lutteuses bataille combat duel femmes personnes sport
🤽+ personne jouant au water-polo ballon homme qui joue au water-polo piscine sport
🤽‍♂️+ joueur de water-polo ballon eau homme jeu match personne piscine sport
🤽‍♀️+ joueuse de water-polo ballon femme nager personne piscine sport
🤾+ personne jouant au handball athlète ballon handballeur lancer sport
🤾‍♂️+ handballeur homme sport
🤾‍♀️+ handballeuse athlète attaquante ballon femme personne sport tir
🤹+ personne qui jongle artiste cirque gérer jongler jongleur multitâche
🤹‍♂️+ jongleur acrobatie artiste balles cirque homme jonglage multitâche personne
🤹‍♀️+ jongleuse femme jonglage multitâche
🧘+ personne dans la posture du lotus détendu femme méditation personne assise en position du lotus relaxation tailleur yoga zen
🧘‍♂️+ homme dans la posture du lotus méditation position du lotus yoga
🧘‍♀️+ femme dans la posture du lotus méditation position du lotus yoga
🛀+ personne prenant un bain baignoire personne qui prend un bain
🛌+ personne au lit auberge bonne nuit coucher dodo dormir fatigué hôtel sieste
🧑‍🤝‍🧑 deux personnes se tenant la main couple homosexuel gay personnes se tenant par la main poignée de main tenir la main
👭+ deux femmes se tenant la main amitié amoureuses couple deux femmes se donnant la main filles gay homosexuelles jumelles lesbiennes lgbtqia main dans la main meilleures amies petite amie rendez-vous sœurs
👫+ femme et homme se tenant la main amis amoureux couple homme et femme se donnant la main main dans la main petit ami petite amie rendez-vous
👬+ deux hommes se tenant la main amitié amoureux couple deux hommes se donnant la main fils frères gay gémeaux homosexuels jumeaux lgbt main dans la main meilleurs amis petit ami rendez-vous zodiaque
💏+ bisou amour anniversaire baiser couple femme homme
👩‍❤️‍💋‍👨 amour anniversaire baiser bisou couple femme homme cœur rouge trace de rouge à lèvres
👨‍❤️‍💋‍👨 amour anniversaire baiser bisou couple femme homme cœur rouge trace de rouge à lèvres
👩‍❤️‍💋‍👩 amour anniversaire baiser bisou couple femme homme cœur rouge trace de rouge à lèvres
💑+ couple avec cœur amour anniversaire femme homme rendez-vous
👩‍❤️‍👨 amour anniversaire couple avec cœur femme homme rendez-vous cœur rouge
👨‍❤️‍👨 amour anniversaire couple avec cœur femme homme rendez-vous cœur rouge
👩‍❤️‍👩 amour anniversaire couple avec cœur femme homme rendez-vous cœur rouge
👨‍👩‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👨‍👩‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👩‍👧‍👦 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👩‍👦‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👨‍👩‍👧‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👨‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👨‍👨‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👨‍👧‍👦 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👨‍👦‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👨‍👨‍👧‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👩‍👩‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👩‍👩‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👩‍👩‍👧‍👦 enfant famille avec un père une mère et un fils femme garçon homme fille
👩‍👩‍👦‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👩‍👩‍👧‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👨‍👦‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👨‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👧‍👦 enfant famille avec un père une mère et un fils femme garçon homme fille
👨‍👧‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👩‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👩‍👦‍👦 enfant famille avec un père une mère et un fils femme garçon homme
👩‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
👩‍👧‍👦 enfant famille avec un père une mère et un fils femme garçon homme fille
👩‍👧‍👧 enfant famille avec un père une mère et un fils femme garçon homme fille
🗣️ tête qui parle parler silhouette
👤 silhouette de buste mystère ombre
👥 silhouettes de bustes bff gens meilleur ami meilleure amie meilleures amies meilleurs amis personnes tout le monde
🫂 étreinte accolade amitié au revoir bonjour câlin embrassades gratitude merci personne
👪 enfant famille avec un père une mère et un fils femme garçon homme
👣 traces de pas empreintes pieds nus`,
  tiere: `🐵 tête de singe animal georges le petit curieux sourire visage
🐒 singe animal primate
🦍 gorille animal primate
🦧 orang-outan animal primate singe
🐶 tête de chien animal domestique chiot visage
🐕 chien aboyer animal domestique
🦮 chien guide accessibilité animal aveugle malvoyant non-voyant
🐕‍🦺 chien d’assistance accessibilité aide animal chien-guide handicap
🐩 caniche animal chien
🐺 animal louve tête de loup
🦊 renard animal nature tête visage
🦝 raton laveur animal curieux sournois
🐱 tête de chat animal chaton miaou minou
🐈 animal domestique chaton miaou miauler
🐈‍⬛ chat noir animal chaton félin halloween malchanceux matou miaou superstition
🦁 tête de lion animal astrologie crinière fort horoscope roi rugissement safari savane visage zodiaque
🐯 tête de tigre animal félin prédateur visage
🐅 animal félin prédateur tigresse zoo
🐆 léopard animal félin prédateur zoo
🐴 tête de cheval animal dressage équitation ferme jument
🫎 élan animal bois cervidé mammifère orignal ramure
🫏 âne animal bourricot mammifère mule têtu
🐎 cheval animal course hippique hippodrome tiercé
🦄 animal licrone tête de licorne
🦓 zèbre animal noir et blanc rayures zébrure
🦌 cerf animal bois
🦬 bison animal buffle cornes herbivore nature troupeau
🐮 tête de vache animal lait meuh visage
🐂 bœuf animal astrologie ferme horoscope taureau zodiaque
🐃 buffle animal corne zoo
🐄 vache animal ferme lait meuh
🐷 tête de cochon animal ferme porc visage
🐖 cochon animal ferme gros jambon porc truie
🐗 sanglier animal game of thrones
🐽 groin animal ferme flair museau porc sentir tête de cochon
🐏 bélier animal astrologie corne ferme horoscope mouton zodiaque
🐑 mouton animal bêler brebis doux ferme laine lait
🐐 chèvre animal astrologie capricorne ferme fromage horoscope lait zodiaque
🐪 dromadaire animal désert une bosse
🐫 animal chameau à deux bosses désert
🦙 alpaca alpaga animal guanaco laine llama pérou vicuña vigogne
🦒 girafe animal cou taches
🐘 éléphant animal pachyderme trompe
🦣 mammouth animal défenses extinction géant grand laineux
🦏 rhinocéros animal corne
🦛 hippopotame animal
🐭 tête de souris animal visage
🐁 souris animal
🐀 rat animal
🐹 animal domestique tête de hamster visage
🐰 tête de lapin animal domestique dents
🐇 lapin animal domestique
🐿️ écureuil animal noisettes
🦫 castor animal barrage dents rongeur
🦔 hérisson animal épines épineux piquant porc-épic
🦇 chauve-souris animal vampire
🐻 animal miel nounours ours brun teddy tête visage
🐻‍❄️ ours polaire arctique blanc
🐨 koala animal australie
🐼 animal tête de panda visage
🦥 paresseux aï animal endormi lent
🦦 loutre animal joueur mignon pêcheur
🦨 mouffette animal odeur puer putois
🦘 kangourou austalie joey kangoo marsupial marsupiaux saut
🦡 blaireau animal ratel
🐾 empreintes d’animaux empreintes de pattes
🦃 dindon action de grâces animal dinde oiseau thanksgiving volaille
🐔 animal coq ferme oiseau poulet volaille
🐓 coq animal oiseau volaille
🐣 poussin qui éclôt animal bébé éclosion naissance naître nouveau-né œuf oiseau
🐤 animal oiseau tête de poussin
🐥 poussin de face animal bébé nouveau-né oiseau
🐦 oiseau animal ornithologie
🐧 pingouin animal antarctique banquise manchot oiseau
🕊️ colombe animal oiseau paix rameau voler
🦅 aigle animal oiseau rapace
🦆 canard animal coin-coin oiseau
🦢 animal jeune cygne oiseau vilain petit canard
🦉 chouette animal hibou oiseau sage
🦤 dodo animal dronte espèce éteinte extinction grand maurice oiseau
🪶 plume écrire écrivain léger oiseau plumage voler
🦩 flamant animal oiseau rose tropical
🦚 animal bel oiseau coloré fier fière paonne prétentieux
🦜 perroquet animal oiseau parle pirate répète
🪽 aile angélique aviation céleste mythologie oiseau s’élever s’envoler
🐦‍⬛ oiseau noir animal bec corbeau corneille corvidé croasser merle
🪿 oie animal bête cacarder canard jars oiseau troupeau volaille volée
🐸 animal crapaud tête de grenouille
🐊 crocodile alligator animal caïman reptile zoo
🐢 tortue animal carapace lentement reptile
🦎 lézard animal reptile
🐍 animal reptile serpent à sonnette venin
🐲 tête de dragon animal mythe tradition
🐉 dragon animal chine chinois game of thrones mythe tradition
🦕 sauropode animal brachiosaure brontosaure dinosaure diplodocus
🦖 t-rex animal dinosaure t. rex tyrannosaure tyrannosaurus rex
🐳 baleine soufflant par son évent animal baleine avec évent mer océan plage souffle
🐋 baleine animal mer océan plage
🐬 dauphin animal flipper mer océan plage
🦭 phoque animal lion de mer océan otarie
🐟 alimentation animal astrologie horoscope manger nourriture poissons repas zodiaque
🐠 poisson tropical animal
🐡 poisson-lune animal
🦈 requin animal dents de la mer poisson
🐙 pieuvre animal créature mer mollusque océan poulpe
🐚 coquille en spirale animal conque coquillage mer plage
🪸 corail océan réchauffement climatique récif
🪼 méduse aïe animal aquarium brûlure gélatineux invertébré mer mou océan piqûre plancton tentacules vie marine
🦀 crabe animal astrologie cancer horoscope mer pinces plage zodiaque
🦞 homard animal bisque fruit de mer fruits de mer pinces
🦐 crevette aliment crustacé fruits de mer nourriture
🦑 calamar aliment animal encornet mollusque nourriture
🦪 huître coquillage coquille mollusque perle
🐌 escargot animal jardin lentement nature
🦋 papillon animal insecte mignon printemps
🐛 chenille animal insecte jardin
🐜 fourmi animal insecte jardin
🐝 abeille animal bourdon guêpe insecte miel nature printemps
🪲 scarabée animal insecte
🐞 coccinelle animal bête insecte jardin nature
🦗 criquet animal insecte sauterelle
🪳 cafard animal blatte coquerelle insecte nuisible
🕷️ araignée animal insecte
🕸️ toile d’araignée
🦂 scorpion animal astrologie désert horoscope zodiaque
🦟 moustique fièvre infection insecte maladie malaria piqûre virus
🪰 mouche animal asticot insecte maladie nuisible pourrissement puanteur putréfaction tsé-tsé
🪱 lombric animal annélide insecte parasite ver de terre
🦠 microbe amibe bactérie biologie microorganisme phagocytose pseudopode science virus
💐 bouquet amoureux anniversaire fleurs plante rendez-vous roses
🌸 fleur de cerisier bourgeon plante printemps
💮 fleur blanche
🪷 lotus beauté bouddhisme calme fleur hindouisme pureté sérénité
🏵️ rosette plante
🌹 rose amour beauté fleur plante rouge saint-valentin
🥀 fleur fanée mort rose
🌺 hibiscus fleur plante
🌻 tournesol champs fleur plante soleil
🌼 bourgeon bouton d’or dent-de-lion fleur pissenlit plante printemps
🌷 tulipe bourgeon fleur plante printemps
🪻 jacinthe fleurir indigo lavande lilas lupin mauve muflier plante printemps violet
🌱 jeune pousse germe jeune plant plante plantule pousser printemps semis
🪴 plante en pot décoration ennuyeux faire pousser intérieur nature prendre soin
🌲 conifère arbre feuilles persistantes forêt plante sapin de noël
🌳 arbre à feuilles caduques feuillu forêt nature plante
🌴 palmier arbre cocotier plage plante tropical tropiques
🌵 cactus désert épines nature piquant plante sécheresse
🌾 plant de riz grain plante
🌿 arbre feuilles plante
☘️ trèfle irlande plante
🍀 trèfle à quatre feuilles 4 chance irlande plante porte-bonheur
🍁 feuille d’érable automne feuille morte tomber
🍂 feuille morte automne feuilles mortes tomber
🍃 feuille virevoltante bourrasque souffle tourbillon de feuilles vent virevolter
🪹 nid vide branches faire son nid maison
🪺 nid avec œufs branches faire son nid oiseau
🍄 champignon vénéneux mario plante`,
  essen: `🍇 raisin fruit nourriture
🍈 melon fruit
🍉 pastèque fruit
🍊 mandarine agrume clémentine fruit nourriture orange vitamine c
🍋 citron acide agrume fruit nourriture zeste
🍌 banane fruit nourriture potassium
🍍 ananas fruit nourriture tropical
🥭 mangue fruit nourriture tropical tropique
🍎 pomme rouge fruit nourriture
🍏 pomme verte fruit nourriture
🍐 poire fruit nourriture
🍑 pêche fruit nourriture
🍒 cerises fruit nourriture
🍓 fraise fruit nourriture
🫐 myrtilles airelles baies bleuets fruit nourriture violet
🥝 kiwi fruit nourriture
🍅 tomate fruit légume nourriture plante
🫒 olive aliment apéritif apéro nourriture olivier rameau
🥥 noix de coco fruit nourriture palmier piña colada
🥑 avocat fruit nourriture
🍆 aubergine légume nourriture
🥔 pomme de terre légume nourriture patate purée
🥕 carotte légume nourriture
🌽 épi de maïs ferme nourriture
🌶️ piment rouge nourriture piquant
🫑 légume piment poivron rouge poivron vert
🥒 concombre cornichon légume nourriture
🥬 légume à feuilles vertes bok choy chou chinois chou frisé chou pommé kale laitue salade
🥦 brocoli broccoli chou sauvage légume
🧄 ail aromate assaisonnement condiment légume vampire
🧅 oignon assaisonnement condiment légume ognon
🥜 cacahuètes arachide noisette nourriture
🫘 haricots haricot rouge légume légumineuse nourriture petit rognon
🌰 châtaigne marron nourriture plante
🫚 racine de gingembre bière épice naturel santé
🫛 cosse de petits pois edamame fève haricot légume légumineuse soja
🍞 miche nourriture pain de mie
🥐 croissant nourriture pain petit-déjeuner viennoiserie
🥖 baguette nourriture pain
🫓 galette arepa gordita lavash naan nourriture pain plat pita
🥨 bretzel nourriture torsade
🥯 bagel boulangerie petit-déjeuner sandwich schmear
🥞 pancakes crêpe goûter nourriture petit-déjeuner
🧇 gaufre brunch gourmandise goûter moule pâtisserie petit déjeuner petit-déjeuner
🧀 part de fromage nourriture
🍖 viande sur un os nourriture
🍗 cuisse de poulet dinde nourriture os volaille
🥩 morceau de viande côtelette d’agneau côtelette de porc nourriture steak viande rouge
🥓 lard bacon nourriture porc viande
🍔 hamburger cheeseburger fast food nourriture
🍟 frites fast food potatoes potatœs
🍕 pizza fromage nourriture part pepperoni tranche
🌭 hot dog nourriture saucisse de francfort
🥪 sandwich nourriture pain de mie pique-nique
🌮 taco mexicain nourriture
🌯 burrito kebab mexicain wrap
🫔 tamal mexicain nourriture pamonha papillote
🥙 kebab falafel nourriture pain pita
🧆 falafels boulettes pois chiches seitan soja viande
🥚 œuf nourriture
🍳 œuf au plat cuisine friture nourriture petit-déjeuner poêle à frire se faire cuire un œuf
🥘 plat mitonné casserole espagne paella poêle riz
🍲 marmite nourriture ragoût
🫕 fondue bourguignonne chocolat fromage plat poêlon savoyarde ski suisse
🥣 bol avec cuillère bol avec une cuillère céréales congee petit déjeuner soupe
🥗 salade verte nourriture
🍿 pop-corn cinéma nourriture
🧈 beurre gras produit laitier
🧂 sel condiment salé salière saveur
🥫 aliments en conserve boîte de conserve nourriture
🍱 boîte déjeuner bento nourriture
🍘 galette de riz cracker nourriture
🍙 boulette de riz japonais nourriture onigiri plat
🍚 bol de riz nourriture
🍛 riz au curry nourriture
🍜 bol fumant nouilles nourriture ramen vapeur
🍝 spaghetti italien nourriture pâtes restaurant sauce bolognaise
🍠 nourriture patate douce au four
🍢 brochette de poisson fruits de mer nourriture restaurant
🍣 sushi japonais nourriture poisson riz
🍤 beignet de crevette
🍥 croquette de poisson gâteau narutomaki nourriture restaurant surimi
🥮 gâteau de lune automne festival moon cake yuèbǐng
🍡 brochette de bonbons dango dessert japonais nourriture
🥟 boulette de pâte dumpling empanada gyoza jiaozi pierogi potsticker ravioli
🥠 biscuit chinois nourriture prophétie
🥡 boîte à emporter baguettes carton chinois nourriture à emporter
🍦 glace italienne cornet de glace dessert nourriture sucré
🍧 granité coupe de glace crème glacée dessert nourriture restaurant sucré
🍨 coupe de glace crème glacée dessert nourriture restaurant sucré
🍩 doughnut dessert donut goûter nourriture sucré sucrerie
🍪 cookie biscuit dessert gâteau goûter nourriture pépites de chocolat sucré
🎂 gâteau d’anniversaire bougies dessert fête goûter joyeux anniversaire nourriture pâtisserie
🍰 gâteau sablé dessert goûter nourriture pâtisserie sucré
🧁 cupcake dessert muffin pâtisserie sucrerie
🥧 décoration garniture gâteau nourriture pâte à tarte pâtisserie tarte aux fruits tourte
🍫 barre chocolatée dessert goûter nourriture sucré
🍬 bonbon dessert goûter nourriture sucré sucrerie
🍭 sucette dessert goûter nourriture sucré sucrerie
🍮 crème renversée dessert flan nourriture pudding sucré
🍯 pot de miel nourriture ours sucré
🍼 biberon bébé boisson lait naissance nouveau-né tétine
🥛 verre de lait boisson
☕ boisson chaude caféine matin thé
🫖 théière boisson chaude infusion
🍵 boisson tasse de thé sans anse
🍶 saké boisson bouteille et verre restaurant
🍾 bouteille de champagne alcool boisson bouchon félicitations fête pop
🍷 verre de vin alcool bar boisson club restaurant verre à vin
🍸 alcool bar boisson club martini verre à cocktail verre à pied
🍹 cocktail tropical alcool bar boîte fête tequila sunrise verre
🍺 alcool bar boisson chope de bière oktoberfest picoler pinte santé
🍻 chopes de bière alcool boisson santé tchin trinquer
🥂 trinquer alcool célébrer champagne fêter santé tchin verres
🥃 verre tumbler alcool liqueur whisky
🫗 verser un liquide accident boisson eau oups renverser verre vider
🥤 gobelet avec paille boisson eau jus de fruits soda verre avec une paille
🧋 thé aux perles boba boisson bubble tea lait paille thé aux bulles thé froid zenzou
🧃 briquette de jus boisson carton jus de fruits paille
🧉 maté boisson
🧊 glaçon cube froid glace iceberg
🥢 baguettes hashi
🍽️ fourchette et couteau avec assiette assiette et couverts cuisine restaurant table
🍴 fourchette et couteau couteau et fourchette couverts faim manger nourriture repas restaurant
🥄 cuillère couvert manger
🔪 couteau de cuisine arme chef outil
🫙 bocal condiments conserver pot récipient rien sauce vide
🏺 amphore astrologie cuisine grec grèce horoscope vase verseau zodiaque`,
  aktivitaeten: `🎃 citrouille halloween lanterne
🎄 sapin de noël arbre fêtes guirlandes
🎆 feu d’artifice 14 juillet fête
🎇 cierge magique 14 juillet étincelles fête feu d’artifice
🧨 pétard dynamite étincelle explosif explosive feu d’artifice tnt
✨ étincelles * étoiles magie nuit étoilée scintiller
🎈 ballon gonflable anniversaire ballon de baudruche fête
🎉 cotillons anniversaire fête super
🎊 confettis anniversaire fête
🎋 arbre à vœux fête japon prières tanabata
🎍 bambou décoratif fête japonais plante
🎎 poupées japonaises festival
🎏 koinobori carpe fête
🎐 carillon éolien clochette fête vent
🎑 cérémonie de la lune
🧧 enveloppe rouge argent bonne chance cadeau hóngbāo lai see
🎀 fête nœud ruban rose
🎁 anniversaire cadeau emballé fête noël nœud surprise
🎗️ ruban de mémoire souvenir
🎟️ billet d’entrée place spectacle
🎫 billet place spectacle
🎖️ médaille militaire
🏆 trophée championne coupe gagner prix victoire
🏅 médaille sportive championne médaille d’or vainqueur victoire
🥇 médaille d’or 1er premier
🥈 médaille d’argent 2e deuxième
🥉 médaille de bronze 3e troisième
⚽ ballon de football balle sport
⚾ balle de baseball sport
🥎 softball balle gant sports
🏀 ballon basket-ball panier sport
🏐 volley-ball ballon jeu match sport
🏈 football américain ballon sport super bowl
🏉 rugby ballon sport
🎾 balle de tennis sport
🥏 disque volant discoplane disque-volant frisbee sport ultimate ultime-passe
🎳 bowling boule jeu partie quilles sport strike
🏏 balle de cricket batte jeu match sport
🏑 hockey sur gazon balle crosse sport
🏒 hockey sur glace crosse palet sport
🥍 balle but lacrosse raquette sport
🏓 ping-pong balle jeu partie raquette sport tennis de table
🏸 badminton jeu match raquette sport volant
🥊 gant de boxe sport
🥋 tenue d’arts martiaux judo karaté kimono sport taekwondo
🥅 cage but filet sport
⛳ drapeau de golf sport trou
⛸️ patin à glace patiner patinoire sport
🎣 pêche à la ligne canne à pêche sport
🤿 masque de plongée apnée masque et tuba plonger snorkeling
🎽 maillot de course athlétisme course à pied jogging running sport tee-shirt de course
🎿 ski neige sport
🛷 luge glisser neige traîneau
🥌 pierre de curling granit jeu match partie sport
🎯 dans le mille cible fléchettes jeu
🪀 yoyo descendre jouet monter osciller
🪁 cerf-volant planer voler
🔫 pistolet à eau arme à feu flingue revolver
🎱 boule de billard 8 boule magique huit jeu pool
🔮 boule de cristal avenir magie voyante
🪄 baguette magique abracadabra magicien sorcier sorcière sort tour de magie
🎮 jeu vidéo joystick manette playstation xbox
🕹️ manette de jeu jeu vidéo joystick
🎰 machine à sous casino jeu
🎲 dés hasard jeu
🧩 pièce de puzzle assemblage énigme indice interloqué pièce manquante
🧸 ours en peluche jeu jouet nounours
🪅 piñata 5 mai bonbons cinco de mayo confiseries fête mexicain
🪩 boule à facettes briller danse disco fête soirée
🪆 poupées russes emboîté empiler jouet matriochka poupée gigogne poupée russe russie
♠️ pique carte couleur jeu
♥️ cœur cartes cartes à jouer couleur jeu rouge
♦️ carreaux carte couleur jeu
♣️ trèfle cartes cartes à jouer couleur jeu noir
♟️ pion d’échec duper sacrifiable
🃏 carte joker cartes à jouer jeu
🀄 dragon rouge mahjong jeu mah-jong
🎴 jeu des fleurs carte à jouer japonais
🎭 spectacle vivant acteur actrice art masque théâtre
🖼️ cadre avec image art musée peinture tableau encadré
🎨 palette de peinture artiste couleurs musée de peinture peindre peintre
🧵 bobine de fil aiguille coudre couture ficelle
🪡 aiguille à coudre broderie couture fil à coudre points suture tailleur
🧶 fil boule crochet laine pelote tricot
🪢 nœud attacher corde entrelacer lien noué tordre`,
  reisen: `🌍 globe tourné sur l’afrique et l’europe espace globe présentant l’europe et l’afrique monde planète terre
🌎 globe tourné sur les amériques espace globe présentant l’amérique monde planète terre
🌏 globe tourné sur l’asie et l’australie espace globe présentant l’asie et l’australie monde planète terre
🌐 globe avec méridiens globe terrestre internet monde toile
🗺️ carte du monde planisphère voyage
🗾 carte du japon voyage
🧭 boussole compas direction magnétique navigation orientation
🏔️ montagne enneigée froid neige sommet voyage
⛰️ montagne nature sommet voyage
🌋 volcan éruption lave nature
🗻 mont fuji montagne nature sommet voyage
🏕️ camping nature tente avec un sapin voyage
🏖️ plage avec parasol voyage
🏜️ désert voyage
🏝️ île déserte cocotier palmier voyage
🏞️ parc national nature voyage
🏟️ stade
🏛️ monument classique colonnes voyage
🏗️ construction d’un bâtiment chantier grue
🧱 argile mortier mur de briques the wall voie 9 3/4
🪨 rocher caillou dur lourd pierre solide
🪵 bois arbre bûcheron rondins tronc
🛖 hutte abri case maisonnette yourte
🏘️ maisons bâtiments pavillons
🏚️ maison abandonnée
🏠 bâtiment foyer maison simple pavillon résidentiel
🏡 maison avec jardin foyer pavillon résidentiel
🏢 immeuble de bureaux ville
🏣 bureau de poste japonais bâtiment poste japonaise voyage
🏤 bureau de poste bâtiment européen
🏥 hôpital bâtiment docteur médecin urgences
🏦 banque bâtiment
🏨 hôtel bâtiment voyage
🏩 love hotel amour bâtiment cœur hôtel voyage
🏪 supérette 24h/24 bâtiment épicerie magasin supermarché
🏫 école bâtiment
🏬 grand magasin bâtiment centre commercial
🏭 usine bâtiment
🏯 château japonais bâtiment voyage
🏰 château bâtiment européen voyage
💒 mariage amour chapelle cœur église
🗼 tour de tokyo japon voyage
🗽 statue de la liberté new york voyage
⛪ église bâtiment chapelle chrétien croix religion voyage
🕌 mosquée islam musulmane religion voyage
🛕 temple hindou bouddhisme pagode religion stupa temple bouddhiste
🕍 synagogue judaïsme juif juive religion temple voyage
⛩️ sanctuaire shinto religion voyage
🕋 kaaba islam musulmane religion voyage
⛲ fontaine eau
⛺ tente camping nature voyage
🌁 brume brouillard voyage
🌃 nuit étoilée étoiles ville voyage
🏙️ ville bâtiment voyage
🌄 soleil levant derrière les montagnes lever de soleil matin nature voyage
🌅 soleil levant lever de soleil matin nature voyage
🌆 ville au crépuscule coucher de soleil immeubles soir tombée de la nuit voyage
🌇 coucher de soleil en ville crépuscule soir tombée de la nuit voyage
🌉 pont de nuit
♨️ sources chaudes vapeur
🎠 cheval de manège
🛝 toboggan aire de jeu glissade jouer
🎡 grande roue parc d’attractions
🎢 montagnes russes parc d’attractions
💈 enseigne de barbier coiffeur coiffure salon
🎪 chapiteau cirque
🚂 locomotive chemin de fer machine à vapeur moyen de transport rail tchou tchou train voyage
🚃 wagon chemin de fer moyen de transport rail train tramway voiture voyage
🚄 tgv chemin de fer moyen de transport rail rapide train à grande vitesse voyage
🚅 train à grande vitesse chemin de fer moyen de transport rail rapide tgv voyage
🚆 train arrivée chemin de fer moyen de transport rail voyage
🚇 métro moyen de transport
🚈 métro léger monorail moyen de transport rer
🚉 gare chemin de fer moyen de transport rail rer train
🚊 tramway moyen de transport rer trolleybus
🚝 monorail moyen de transport véhicule
🚞 train de montagne chemin de fer moyen de transport rail voyage wagon
🚋 wagon de tramway moyen de transport trolleybus voiture voyage
🚌 bus école moyen de transport véhicule
🚍 bus de face bus qui arrive car moyen de transport
🚎 trolleybus moyen de transport tramway
🚐 minibus moyen de transport navette véhicule
🚑 ambulance urgences véhicule
🚒 camion de pompier pin-pon
🚓 voiture de police flic patrouille véhicule
🚔 voiture de police de face véhicule voiture de police qui arrive
🚕 moyen de transport taxi jaune uber véhicule
🚖 taxi de face joe le taxi new york taxi jaune uber voiture
🚗 voiture automobile conduire moyen de transport véhicule voyage
🚘 voiture de face automobile conduire moyen de transport véhicule voiture qui arrive voyage
🚙 véhicule utilitaire sport automobile conduire moyen de transport véhicule de loisirs voiture voyage
🛻 pick-up auto camion benne camionnette pickup plateau poids lourd transports véhicule
🚚 camion de livraison camionnette moyen de transport véhicule
🚛 semi-remorque camion moyen de transport poids lourd véhicule
🚜 tracteur moyen de transport véhicule
🏎️ voiture de course course automobile formule 1
🏍️ moto course
🛵 scooter
🦽 fauteuil roulant manuel accessibilité handicap
🦼 fauteuil motorisé accessibilité fauteuil roulant motorisé handicap
🛺 tuk tuk rickshaw taxi thaï tricycle
🚲 vélo bicyclette cyclisme moyen de transport voyage
🛴 trottinette
🛹 planche à roulettes glisse longboard skateboard
🛼 patin à roulettes derby roller sport
🚏 arrêt de bus
🛣️ autoroute voyage
🛤️ voie ferrée chemin de fer rail train voyage
🛢️ baril de pétrole
⛽ pompe à essence diesel gazole station
🛞 roue cercle pneu tourner véhicule voiture
🚨 gyrophare alarme alerte lumière police sirène urgences voiture
🚥 feu tricolore horizontal carrefour croisement feu de circulation
🚦 feu tricolore vertical carrefour croisement feu de circulation
🛑 stop octogonal panneau signe
🚧 travaux barrière
⚓ ancre bateau outil voyage
🛟 bouée de sauvetage flotter sauver sauveteur secours sécurité
⛵ voilier bateau mer moyen de transport plaisance voyage yacht
🛶 canoë bateau ramer
🚤 hors-bord bateau été luxe moyen de transport vedette voyage
🛳️ paquebot bateau croisière voyage
⛴️ ferry bateau moyen de transport voyage
🛥️ bateau à moteur
🚢 navire bateau croisière moyen de transport paquebot titanic voyage
✈️ avion en vol jet moyen de transport véhicule voyage
🛩️ petit avion moyen de transport voyage
🛫 avion au décollage départ moyen de transport voyage
🛬 avion à l’atterrissage arrivée moyen de transport voyage
🪂 chute libre parachute ascensionnel parapente sensations fortes
💺 siège chaise fauteuil place
🚁 hélicoptère moyen de transport véhicule
🚟 train suspendu moyen de transport voyage
🚠 téléphérique montagne moyen de transport ski télécabine
🚡 tramway aérien moyen de transport télécabine
🛰️ satellite espace
🚀 fusée décollage espace moyen de transport voyage
🛸 soucoupe volante alien extraterrestre ovni
🛎️ cloche de comptoir clochette hôtel réception sonnette
🧳 bagage valise voyage
⌛ sablier chronomètre minuteur sable temps
⏳ sablier avec sable qui coule attendre chronomètre minuteur temps
⌚ montre heure
⏰ réveil alarme attendre dring heure matin retard sonnerie
⏱️ chronomètre heure temps
⏲️ horloge heure minuteur temps
🕰️ pendule horloge posée
🕛 midi/minuit 0 h 12 h heure horloge midi pile minuit pile
🕧 midi/minuit et demie 00 h 30 12 h 30 heure horloge midi et demi
🕐 une heure 1 h 13 h horloge treize heures
🕜 une heure et demie 1 h 30 13 h 30 horloge treize heures trente
🕑 deux heures 14 h 2 h horloge quatorze heures
🕝 deux heures et demie 14 h 30 2 h 30 horloge quatorze heures trente
🕒 trois heures 15 h 3 h horloge quinze heures
🕞 trois heures et demie 15 h 30 3 h 30 horloge quinze heures trente
🕓 quatre heures 16 h 4 h seize heures
🕟 quatre heures et demie 16 h 30 4 h 30 horloge seize heures trente
🕔 cinq heures 17 h 5 h dix-sept heures horloge
🕠 cinq heures et demie 17 h 30 5 h 30 dix-sept heures trente horloge
🕕 six heures 18 h 6 h dix-huit heures horloge
🕡 six heures et demie 18 h 30 6 h 30 dix-huit heures trente horloge
🕖 sept heures 19 h 7 h dix-neuf heures horloge
🕢 sept heures et demie 19 h 30 7 h 30 dix-neuf heures trente horloge
🕗 huit heures 20 h 8 h horloge vingt heures
🕣 huit heures et demie 20 h 30 8 h 30 horloge vingt heures trente
🕘 neuf heures 21 h 9 h
🕤 neuf heures et demie 21 h 30 9 h 30 horloge vingt et une heures trente
🕙 dix heures 10 h 22 h horloge vingt-deux heures
🕥 dix heures et demie 10 h 30 22 h 30 horloge vingt-deux heures trente
🕚 onze heures 11 h 23 h horloge vingt-trois heures
🕦 onze heures et demie 11 h 30 23 h 30 horloge vingt-trois heures trente
🌑 nouvelle lune espace sombre
🌒 lune croissante espace nuit
🌓 premier quartier de lune espace nuit
🌔 lune gibbeuse croissante espace gibbeux nuit
🌕 pleine lune espace nuit
🌖 lune gibbeuse décroissante espace gibbeux nuit
🌗 dernier quartier de lune espace
🌘 lune décroissante croissant de lune espace lune descendante nuit
🌙 croissant de lune espace nuit ramadan
🌚 nouvelle lune avec visage espace nouvelle lune à visage nuit
🌛 premier quartier de lune avec visage croissant de lune espace lune à visage nuit
🌜 dernier quartier de lune avec visage croissant de lune lune à visage nuit
🌡️ thermomètre météo
☀️ beau temps brillant espace grand soleil météo rayons
🌝 pleine lune avec visage lune à visage nuit sourire
🌞 soleil avec visage chaleur chaud éclatant ensoleillé jour lumière météo plage rayon de soleil soleil à visage
🪐 planète à anneaux saturne saturnienne
⭐ étoile astronomie nuit
🌟 étoile brillante éclat étincelant étincelle nuit étoilée succès
🌠 étoile filante espace nuit
🌌 voie lactée espace
☁️ nuage gris météo
⛅ soleil derrière les nuages caché météo nuageux soleil derrière nuages
⛈️ nuage avec éclair et pluie météo orage
🌤️ soleil derrière un petit nuage caché météo soleil derrière petit nuage
🌥️ soleil derrière un gros nuage caché météo soleil derrière gros nuage
🌦️ soleil derrière un nuage de pluie caché gouttes météo
🌧️ nuage avec pluie averse gouttes mauvais temps météo nuage de pluie
🌨️ nuage avec neige flocons froid hiver météo nuage de neige
🌩️ nuage avec éclair nuage avec un éclair orageux temps
🌪️ tornade cyclone météo nuage tourbillon
🌫️ brouillard brume fog météo nuage
🌬️ vent avec visage météo nuage souffle visage du vent
🌀 cyclone spirale tourbillon typhon vertige
🌈 arc-en-ciel bisexuelle gay pride homosexuelle lesbienne lgbtqia météo nature pluie transgenre
🌂 parapluie fermé météo
☂️ parapluie ouvert
☔ parapluie avec gouttes de pluie météo
⛱️ parasol sur le sol météo parapluie au sol plage soleil voyage
⚡ courant danger éclair électricité nature orage symbole haute tension vitesse
❄️ flocon de neige froid météo
☃️ bonhomme de neige avec flocons
⛄ bonhomme de neige sans neige bonhomme de neige sans flocons froid
☄️ comète espace météore
🔥 feu allumer brûler chaud flamme fournaise incendie
💧 goutte d’eau bd larme météo nature pluie sueurs froides tristesse
🌊 vague kanagawa lame large marée mer nature océan remous rouleau surf`,
  objekte: `👓 lunettes de vue accessoire œil vêtements yeux
🕶️ lunettes de soleil lunettes noires
🥽 lunettes de chimiste lunettes de labo lunettes de piscine lunettes de protection lunettes de soudage lunettes de soudure masque natation protection des yeux
🥼 blouse blanche docteur expérience expérimentation laboratoire manteau blanc médecin scientifique vêtements
🦺 gilet de sécurité chantier fluo gilet jaune gilet orange sûreté visibilité
👔 cravate chemise travail vêtements
👕 t-shirt bleu chemise courses décontracté polo shopping tee-shirt vêtements week-end
👖 jean bleu courses denim pantalon shopping vêtements week-end
🧣 foulard cou écharpe froid glagla vêtements
🧤 gants main vêtements
🧥 manteau froid glagla veste vêtements
🧦 chaussettes pieds vêtements
👗 robe courses élégante jolie shopping vêtements
👘 kimono vêtements
🥻 sari inde mode robe traditionnel vêtement
🩱 maillot de bain une pièce maillot une pièce
🩲 maillot de bain slip de bain sous-vêtement une pièce
🩳 baignade caleçon maillot de bain piscine plage short de bain sous-vêtement
👙 bikini maillot de bain nager piscine plage vêtements
👚 vêtements de femme chemise chemisier courses shopping
🪭 éventail agiter chaleur charmer chaud danser éventer rafraîchir timide
👛 porte-monnaie accessoire courses sac à main shopping vêtements
👜 sac à main accessoire courses shopping vêtements
👝 pochette accessoire sac à main trousse vêtements
🛍️ sacs de shopping achats courses
🎒 cartable école sac à dos
🩴 claquettes été mer sandales de plage tatanes tongs
👞 chaussure d’homme accessoire coup de pied courses marron shopping vêtements
👟 chaussure de sport accessoire athlétisme basket coup de pied courir courses shopping tennis vêtements vite
🥾 chaussure de randonnée camping chaussure de marche chaussures de chantier chaussures de montagne chaussures de sécurité chaussures marron timberland vêtements
🥿 chaussure plate ballerine chaussure sans lacets chaussures plates mule vêtements
👠 chaussure à talon haut accessoire chaussure de femme courses mode shopping stilletto talon aiguille vêtements
👡 sandale de femme chaussure à talon chaussure de femme talon haut vêtements
🩰 chaussons de danse ballerines ballet chaussures classique
👢 botte de femme accessoire chaussure courses shopping vêtements
🪮 peigne afro cheveux démêler démêloir peigner
👑 couronne accessoire famille royale monarchie monarque reine roi royauté succès vêtements
👒 chapeau de femme vêtements
🎩 haut de forme accessoire chapeau élégant haut-de-forme magie vêtements
🎓 toque universitaire accessoire chapeau diplôme étudiant université vêtements
🧢 casquette américaine baseball cap casquette de baseball chapeau vêtements
🪖 casque militaire armée équipement guerre guerrier protection soldat
⛑️ casque de secouriste assistance casque croix blanche casque de sauveteur secours
📿 chapelet accessoire collier perles prière religion vêtements
💄 rouge à lèvres cosmétiques maquillage rendez-vous
💍 bague alliance amour brillant diamant étincelant fiançailles mariage solitaire
💎 pierre précieuse argent bijou diamant fiançailles joyau mariage romantique
🔇 muet chut haut-parleur barré haut-parleur d’enceinte silence son sourdine
🔈 volume des enceintes faible haut-parleur d’enceinte son volume bas
🔉 volume des enceintes moyen haut-parleur d’enceinte son volume moyen
🔊 volume des enceintes élevé fort haut-parleur d’enceinte musique son volume élevé
📢 haut-parleur communication fort mégaphone message son
📣 porte-voix encourager hourra manifestation mégaphone
📯 cor postal cor de facteur poste
🔔 clochette sonner
🔕 alarme désactivée barrée cloche silence
🎼 partition musique note
🎵 note de musique
🎶 notes de musique partition
🎙️ micro de studio chant enregistrement microphone musique
🎚️ curseur de niveau musique
🎛️ boutons de réglage boutons de commande boutons de contrôle musique réglages
🎤 chanter karaoke karaoké microphone musique
🎧 casque écouteurs musique son
📻 radio actualités communication loisirs musique vidéo
🎷 saxophone instrument musique
🎺 trompette instrument musique
🪗 accordéon bandonéon concertina instrument mélodie musique piano à bretelles
🎸 guitare électrique instrument musique
🎹 piano clavier instrument musique touches
🎻 violon instrument musique
🪕 banjo instrument à cordes musique
🥁 batterie baguettes musique tambour
🪘 djembé battement conga instrument musique percussions rythme tambour
🪇 maracas cha cha cha danser fête hochet instrument musique percussion secouer
🪈 bois fanfare fifre flûte à bec flûtiste instrument musique orchestre piccolo
📱 téléphone portable communication smartphone
📲 appel entrant communication recevoir un appel smartphone téléphone portable avec une flèche
☎️ téléphone rouge
📞 combiné téléphonique communication téléphone
📟 bipeur communication pager
📠 fax communication télécopieur
🔋 pile
🪫 pile faible batterie faible déchargé électronique énergie faible
🔌 câble avec fiche électrique branché électricité prise électrique
💻 ordinateur portable bureau travail
🖥️ ordinateur de bureau moniteur
🖨️ imprimante imprimer ordinateur
⌨️ clavier informatique ordinateur
🖱️ souris d’ordinateur informatique
🖲️ boule de commande informatique ordinateur souris à boule trackball
💽 disque d’ordinateur minidisc
💾 disquette informatique ordinateur
💿 cd blu-ray disque dvd
📀 dvd blu-ray cd disque
🧮 abaque boulier calculation mathématiques
🎥 caméra cinéma filmer réalisateur réalisatrice vidéo
🎞️ pellicule bande cinéma film
📽️ projecteur cinématographique film vidéo
🎬 clap action ça tourne film
📺 téléviseur petit écran télévision tv
📷 appareil photo selfie vidéo
📸 appareil photo avec flash
📹 caméscope caméra filmer vidéo
📼 cassette vidéo magnétoscope vhs vidéocassette vintage
🔍 loupe orientée à gauche agrandir chercher détective loupe gauche recherche
🔎 loupe orientée à droite agrandir chercher détective loupe droite recherche
🕯️ bougie chandelle lumière
💡 ampoule allumer bande dessinée bd idée lampe lumière
🔦 lampe électrique lampe torche lumière outil
🏮 lampion rouge japonais lanterne lumière restaurant
🪔 diya ārtī diwali fête inde huile lampe à beurre lampe inde
📔 carnet avec couverture cahier école écrire livre
📕 livre fermé apprendre école enseignement lire littérature livre rouge manuel scolaire savoir
📖 livre ouvert apprendre bibliothèque école enseignement étudier lecture lire littérature manuel scolaire roman savoir
📗 livre vert apprendre bibliothèque école enseignement étudier lecture lire littérature manuel scolaire savoir
📘 livre bleu apprendre école éducation lecture lire littérature manuel scolaire roman
📙 livre orange apprendre école éducation lecture lire littérature manuel scolaire roman
📚 livres apprendre bibliothèque école enseignement étudier lecture lire littérature manuels scolaires roman savoir
📓 carnet cahier écrire
📒 carnet de compte cahier classeur grand livre
📃 page enroulée document
📜 parchemin papier
📄 page document
📰 journal actualités communication gros titres presse une
🗞️ journal roulé actualités presse
📑 signets marqueur onglets
🔖 marque-page marqueur signet
🏷️ étiquette
🪙 argent euro fortune métal pièce de monnaie riche sou trésor
💰 sac plein d’argent avare banque dollar parier payer sac d’argent
💴 billet en yens argent billet de banque payer
💵 billet en dollars argent billet de banque payer
💶 billet en euros argent billet de banque payer
💷 billet en livres argent billet de banque payer
💸 billet avec des ailes argent billet de banque dollars payer
💳 carte bancaire argent banque carte de crédit payer
🧾 reçu comptabilité comptable facture faire les comptes justificatif preuve ticket de caisse
💹 courbe avec yen en hausse banque croissance devise graphique marché monnaie tendance
✉️ enveloppe courrier électronique e-mail lettre message
📧 e-mail courriel courrier électronique lettre message
📨 message reçu courriel courrier électronique e-mail enveloppe envoyer lettre message électronique recevoir
📩 enveloppe avec flèche communication courriel courrier électronique e-mail envoi envoyer message électronique message envoyé
📤 boîte d’envoi courriel courrier électronique e-mail envoyer flèche lettre message électronique
📥 boîte de réception courriel courrier électronique e-mail flèche lettre message électronique recevoir
📦 colis boîte livraison paquet
📫 boîte aux lettres fermée drapeau levé courrier
📪 boîte aux lettres fermée drapeau baissé courrier
📬 boîte aux lettres ouverte drapeau levé courrier
📭 boîte aux lettres ouverte drapeau baissé courrier
📮 boîte aux lettres courrier poste
🗳️ a voté bulletin de vote urne électorale avec un bulletin voter
✏️ crayon à papier gomme mine
✒️ stylo plume noir écrire
🖋️ stylo plume écrire
🖊️ écrire stylo bille stylo-bille
🖌️ pinceau peinture
🖍️ crayon pastel rouge
📝 mémo bloc-notes crayon écrire
💼 porte-documents accessoire bureau cartable
📁 dossier fichier répertoire
📂 dossier ouvert ouvrir le dossier répertoire
🗂️ intercalaires classement classeur index
📅 calendrier date
📆 éphéméride agenda calendrier date planning
🗒️ bloc-notes à spirales cahier
🗓️ bloc-notes calendrier à spirales
📇 carnet d’adresses carte fiche index rolodex vintage
📈 graphique en hausse croissance données haut tendance
📉 graphique en baisse bas chute données négatif tendance
📊 graphiques à barres données
📋 porte-bloc fournitures liste presse-papiers
📌 punaise fournitures
📍 épingle carte emplacement fournitures punaise ronde
📎 trombone fournitures
🖇️ trombones fournitures
📏 fournitures mathématiques règle plate
📐 équerre fournitures mathématiques
✂️ ciseaux découper fournitures papier
🗃️ boîte à dossiers classeur
🗄️ meuble à dossiers classement classer classeur
🗑️ corbeille à papiers poubelle
🔒 cadenas fermé privé verrouillé verrouiller
🔓 cadenas ouvert déverrouiller ouvrir
🔏 cadenas fermé avec stylo cadenas avec un stylo plume confidentiel privé verrouillé
🔐 cadenas fermé avec clé cadenas avec une clé privé sécurisé verrouillé
🔑 clé mot de passe ouvrir serrure
🗝️ clé ancienne fermer indice serrure verrouiller
🔨 marteau outil réparer travaux
🪓 bois bûcheron fendre hachette
⛏️ pioche mine outil
⚒️ marteau et pioche marteau et burin outils
🛠️ marteau et clé à molette outils
🗡️ dague arme couteau poignard
⚔️ épées croisées armes
💣 bombe bande dessinée bd boum danger explosion
🪃 boomerang aborigène australie jeu outil répercussion retour
🏹 arc et flèche archer astrologie horoscope sagittaire sport tir à l’arc zodiaque
🛡️ bouclier arme
🪚 outil scie à bois scie égoïne scier
🔧 clé à molette outil travaux
🪛 tournevis outillage
🔩 vis et écrou boulon outil travaux
⚙️ roue dentée engrenage outil
🗜️ compresser comprimer outil serre-joints
⚖️ balance à poids astrologie horoscope justice zodiaque
🦯 canne blanche accessibilité aveugle déficient visuel malvoyant
🔗 chaînons chaîne maillons mousqueton
⛓️ chaînes
🪝 crochet accrocher appâter attraper capitaine ferrer hameçonner
🧰 boîte à outils caisse à outils coffre mécanique mécano
🧲 aimanter attirer attraction fer à cheval magnet magnétique positif négatif
🪜 échelle ascension barreau échelon escabeau grimper monter
⚗️ alambic chimie outil
🧪 tube à essai chimie chimiste expérience expérimentation laboratoire réaction sciences
🧫 boîte de pétri bactérie bactériologie biologiste boîte de petri culture laboratoire micro-organismes microbiologie science
🧬 adn biologie biologiste évolution gène génétique science vie
🔬 microscope expérience laboratoire outil science
🔭 télescope astronomie espace outil planètes science
📡 antenne satellite antenne parabolique parabole science
💉 seringue aiguille docteur malade médecine piqûre vaccination
🩸 goutte de sang don du sang médecine menstruations règles
💊 pilule docteur gélule malade médecine médicament vitamines
🩹 sparadrap bandage bobo médecine pansement premiers secours
🩼 béquille accident aide blessé boiter canne handicap
🩺 stéthoscope cœur diagnostic docteur médecine poumons
🩻 radiographie cage thoracique docteur médical os rayons x squelette
🚪 placard porte d’entrée
🛗 ascenseur accessibilité descente monte-charge monte-personnes montée
🪞 miroir beauté glace image maquillage psyché reflet
🪟 fenêtre air frais cadre carreaux ouverture transparent vitre vue
🛏️ lit dormir hôtel
🛋️ canapé et lampe canapé avec une lampe
🪑 chaise assis siège
🚽 toilettes cabinets wc
🪠 ventouse bouché déboucheur dégorgement outil plombier succion toilettes
🚿 pommeau de douche
🛁 baignoire bain mousse
🪤 tapette à souris apât appât fromage leurre piège à souris rat
🪒 rasoir coupant lame raser tranchant
🧴 bouteille de lotion après-shampoing crème hydratante crème pour le corps crème solaire flacon shampooing
🧷 épingle de sûreté couche épingle à nourrice épingle de nourrice imperdable lange punk rock
🧹 balais balayage ménage nettoie nettoyage nettoyé nettoyer sorcière
🧺 panier agriculture cueillette lessive linge pique-nique
🧻 rouleau de papier essuie-tout papier hygiénique papier toilette rouleau de pq
🪣 seau conteneur plage
🧼 bain bulles lavage me laver mousse pain de savon porte-savon se laver
🫧 bulles propre savon sous l’eau
🪥 brosse à dents brosser les dents dentaire hygiène laver les dents salle de bain
🧽 éponge absorbante absorbe laver nettoyage nettoyer poreuse savonner
🧯 extincteur chaud éteindre feu fire incendie
🛒 chariot caddie courses panier shopping supermarché
🚬 cigarette allumée fumer signe fumeur
⚰️ cercueil enterrement mort obsèques vampire
🪦 pierre tombale cimetière enterrement funérailles mémorial mort rip sépulture stèle tombe
⚱️ urne funéraire cendres mort obsèques
🧿 mauvais œil amulette l’oeil bleu mauvais oeil nazar boncuk nazarboncuk œil bleu perle superstition talisman turc
🪬 main de fatma amulette chance khamsa myriam protection
🗿 moai île de pâques moaï monolithe statue voyage
🪧 pancarte affiche écriteau grève manifestation panneau protestation signe
🪪 carte d’identité justificatif papiers permis de conduire pièce d’identité sécurité`,
  symbole: `🏧 distributeur de billets argent banque dab distributeur automatiques de billets guichet automatique retrait
🚮 icône poubelle corbeille déchets jeter
🚰 eau potable eau du robinet
♿ symbole accès handicapés fauteuil roulant mobilité réduite
🚹 symbole toilettes hommes symbole homme wc
🚺 symbole toilettes femmes symbole femme wc
🚻 panneau toilettes wc
🚼 symbole bébé espace de change
🚾 wc toilettes
🛂 contrôle des passeports
🛃 douanes
🛄 retrait des bagages aéroport arrivée avion valise voyage
🛅 consigne bagages casier clé valise
⚠️ symbole d’avertissement attention
🚸 traversée d’enfants circulation école piétons
⛔ sens interdit circulation entrée interdite interdiction non panneau
🚫 symbole d’interdiction entrée interdite
🚳 vélos interdits bicyclette interdiction
🚭 interdiction de fumer cigarette barrée interdit de fumer
🚯 dépôt d’ordures interdit déchets interdiction ne pas jeter
🚱 eau non potable imbuvable interdiction interdit ne pas boire
🚷 interdit aux piétons interdiction
📵 téléphones portables interdits interdiction
🔞 18 ans et plus interdiction interdit aux mineurs interdit aux moins de dix-huit ans limite d’âge majorité
☢️ radioactif radioactivité symbole
☣️ danger biologique symbole
⬆️ flèche haut direction nord sens
↗️ flèche haut droite direction nord-est sens
➡️ flèche droite direction est sens
↘️ flèche bas droite direction sens sud-est
⬇️ flèche bas direction sens sud
↙️ flèche bas gauche direction sens sud-ouest
⬅️ flèche gauche direction ouest sens
↖️ flèche haut gauche direction nord-ouest sens
↕️ flèche haut bas flèche dans les deux sens
↔️ flèche gauche droite
↩️ flèche courbe gauche
↪️ flèche courbe droite
⤴️ flèche courbe haut flèche courbe vers la droite et le haut
⤵️ flèche courbe bas
🔃 flèches dans le sens horaire actualiser sens des aiguilles d’une montre symbole recharger
🔄 flèches dans le sens antihoraire actualiser retour sens contraire des aiguilles d’une montre sens horaire inverse sens inverse des aiguilles d’une montre
🔙 flèche retour flèche vers la gauche
🔚 flèche fin flèche vers la gauche
🔛 flèche activé droite et gauche flèche dans les deux sens
🔜 flèche bientôt
🔝 flèche en haut flèche vers le haut
🛐 lieu de culte prier religion
⚛️ symbole de l’atome athée
🕉️ om hindou religion
✡️ étoile de david judaïsme juif juive religion
☸️ roue du dharma bouddhisme bouddhiste religion roue de dharma
☯️ yin yang complémentaire religion taoïsme
✝️ croix latine chrétienne religion
☦️ croix orthodoxe chrétienne religion
☪️ lune et étoile islam musulmane ramadan religion
☮️ symbole de paix paix et amour peace and love
🕎 chandelier à sept branches candélabre hanoucca hanoukka judaïsme juif juive menorah religion
🔯 étoile à 6 branches chance judaïsme juif juive
🪯 khanda deg tegh fateh foi khalsa religion sikhisme
♈ bélier zodiaque astrologie horoscope
♉ taureau astrologie horoscope zodiaque
♊ gémeaux astrologie horoscope zodiaque
♋ cancer astrologie crabe horoscope zodiaque
♌ lion astrologie horoscope zodiaque
♍ vierge astrologie horoscope zodiaque
♎ balance astrologie horoscope justice zodiaque
♏ scorpion zodiaque astrologie horoscope
♐ sagittaire astrologie horoscope zodiaque
♑ capricorne astrologie chèvre horoscope zodiaque
♒ verseau astrologie horoscope zodiaque
♓ poissons astrologie horoscope zodiaque
⛎ serpentaire ophiuchus zodiaque
🔀 bouton lecture aléatoire flèches croisées
🔁 bouton répétition bouton répéter flèches en cercle sens des aiguilles d’une montre sens horaire
🔂 bouton répétition de la piste flèches en cercle avec n°1 répéter une fois sens des aiguilles d’une montre sens horaire
▶️ bouton lecture droite flèche lire triangle
⏩ bouton avance rapide double flèche flèche avance rapide
⏭️ bouton piste suivante bouton suivant double flèche scène suivante triangle
⏯️ bouton lecture/pause flèche triangle
◀️ bouton retour flèche gauche triangle
⏪ bouton retour rapide double flèche flèche retour rapide
⏮️ bouton piste précédente bouton précédent flèche scène précédente triangle
🔼 petit triangle haut bouton haut flèche
⏫ double flèche vers le haut flèche double rapide
🔽 petit triangle bas bouton bas flèche
⏬ double flèche vers le bas flèche double rapide
⏸️ bouton pause
⏹️ bouton stop carré
⏺️ bouton enregistrer cercle enregistrement point blanc
⏏️ bouton éjecter
🎦 cinéma caméra film
🔅 luminosité faible brillance lumière soleil
🔆 luminosité élevée brillance lumière soleil
📶 barres de réseau communication couverture portable réception téléphone
🛜 sans fil connexion haut débit hotspot internet ordinateur réseau routeur smartphone wi-fi wifi wlan
📳 mode vibreur communication portable téléphone
📴 téléphone éteint éteindre portable
♀️ symbole de la femme
♂️ symbole de l’homme
⚧️ symbole de la communauté transgenre
✖️ signe multiplier * × annuler croix noire multiplication non
➕ + addition ajouter arithmétique mathématiques signe plus somme
➖ - − arithmétique mathématiques signe moins soustraction soustraire
➗ signe diviser ÷ algèbre division mathématiques
🟰 signe égal gras égalité mathématiques réponse
♾️ infini éternité illimité universel
‼️ double point d’exclamation !! ponctuation surprise
⁉️ points d’exclamation et d’interrogation !? point d’exclamation et d’interrogation ponctuation question surprise
❓ point d’interrogation rouge ? ponctuation question
❔ point d’interrogation blanc ? ponctuation question
❕ point d’exclamation blanc ! ponctuation surprise
❗ point d’exclamation rouge ! ponctuation
〰️ ligne ondulée ponctuation tiret trait d’union ondulé vague
💱 conversion de devise argent banque change
💲 symbole dollar argent devise espèces payer
⚕️ caducée docteur esculape médecine personnel
♻️ symbole recyclage
⚜️ fleur de lys blason fleur de lis reine roi royauté française
🔱 trident ancre bateau fourche mer poséidon
📛 badge nominatif
🔰 symbole japonais de débutant chevron jaune et vert
⭕ cercle rouge 0 anneau gros cercle
✅ bouton coché ✓ carré coche blanche marque ok oui sélection terminé voilà
☑️ case cochée ✓ bouton carré coche ok oui sélection terminé voilà
✔️ ✓ coche noire ok oui sélection terminé voilà
❌ × annuler croix rouge multiplication multiplier
❎ bouton croix × multiplier vert
➰ bouclette
➿ double boucle
〽️ alternance symbole
✳️ astérisque huit branches * astérique huit branches étoile
✴️ étoile huit branches * astérisque
❇️ éclat * briller étinceler étincelle scintiller
©️ symbole copyright © droits d’auteur propriété intellectuelle
®️ marque déposée ® marque commerciale
™️ marque commerciale déposée marque déposée tm
#️⃣ #
*️⃣ *
0️⃣ touches  0 zéro
1️⃣ touches  1 un
2️⃣ touches  2 deux
3️⃣ touches  3 trois
4️⃣ touches  4 quatre
5️⃣ touches  5 cinq
6️⃣ touches  6 six
7️⃣ touches  7 sept
8️⃣ touches  8 huit
9️⃣ touches  9 neuf
🔟 10
🔠 abcd alphabet latin lettres latines saisie en lettres majuscules
🔡 abcd alphabet latin lettres latines saisie de lettres minuscules
🔢 saisie de chiffres 1234
🔣 saisie de symboles
🔤 alphabet latin abc saisie de lettres
🅰️ groupe sanguin a
🆎 groupe sanguin ab
🅱️ groupe sanguin b
🆑 bouton effacer cl icône effacer
🆒 bouton cool icône cool
🆓 bouton gratuit icône gratuit
ℹ️ source d’informations guichet d’informations
🆔 bouton identifiant icône identifiant
Ⓜ️ m encerclé cercle
🆕 bouton nouveau icône nouveau nouveauté
🆖 bouton pas bien bouton ng interdit mauvais
🅾️ groupe sanguin o
🆗 bouton ok icône ok
🅿️ bouton p panneau parking
🆘 bouton sos à l’aide au secours icône sos
🆙 bouton vers le haut icône nouveauté up
🆚 bouton vs icône contre versus
🈁 bouton ici en japonais idéogramme katakana ici
🈂️ bouton frais de service en japonais idéogramme katakana
🈷️ bouton montant mensuel en japonais idéogramme
🈶 bouton pas gratuit en japonais idéogramme payant
🈯 bouton réservé en japonais idéogramme
🉐 bouton bonne affaire en japonais idéogramme avantage
🈹 bouton réduction en japonais idéogramme rabais
🈚 bouton gratuit en japonais idéogramme
🈲 bouton interdit en japonais idéogramme interdit
🉑 bouton accepter en japonais acceptable idéogramme
🈸 bouton application en japonais idéogramme appliquer
🈴 bouton note pour réussir en japonais idéogramme note de passage
🈳 bouton chambres disponibles en japonais idéogramme vide
㊗️ bouton félicitations en japonais idéogramme
㊙️ bouton secret en japonais idéogramme
🈺 bouton ouvert pour affaires en japonais idéogramme
🈵 bouton complet en japonais idéogramme plénitude
🔴 disque rouge cercle forme géométrique géométrie rond
🟠 disque orange cercle forme géométrique géométrie rond
🟡 disque jaune cercle forme géométrique géométrie rond
🟢 disque vert cercle forme géométrique géométrie rond
🔵 disque bleu cercle forme géométrique géométrie rond
🟣 disque violet cercle forme géométrique géométrie rond
🟤 disque marron cercle disque brun forme géométrique géométrie rond
⚫ disque noir cercle forme géométrique géométrie rond
⚪ disque blanc cercle forme géométrique géométrie rond
🟥 carré rouge forme géométrique géométrie
🟧 carré orange forme géométrique géométrie
🟨 carré jaune forme géométrique géométrie
🟩 carré vert forme géométrique géométrie
🟦 carré bleu forme géométrique géométrie
🟪 carré violet forme géométrique géométrie
🟫 carré marron carré brun forme géométrique géométrie
⬛ grand carré noir forme géométrique géométrie
⬜ grand carré blanc forme géométrie
◼️ carré moyen noir forme géométrique géométrie
◻️ carré moyen blanc forme géométrique géométrie
◾ carré petit moyen noir forme géométrie
◽ carré petit moyen blanc forme géométrie
▪️ petit carré noir forme géométrique géométrie
▫️ petit carré blanc forme géométrique géométrie
🔶 grand losange orange forme géométrique géométrie
🔷 grand losange bleu forme géométrique géométrie grand losange orange
🔸 petit losange orange forme géométrique géométrie
🔹 petit losange bleu forme géométrique géométrie
🔺 triangle rouge pointant vers le haut flèche forme géométrique géométrie triangle haut triangle rouge pointé vers le haut
🔻 triangle rouge pointant vers le bas flèche forme géométrie triangle bas triangle rouge pointé vers le bas
💠 diamant avec un point bande dessinée bd géométrie géométrique intérieur
🔘 bouton radio forme géométrie géométrique rond
🔳 carré blanc bouton forme géométrie
🔲 carré noir bouton forme géométrie`,
  flaggen: `🏁 drapeau à damier course automobile formule 1 ligne d’arrivée sport automobile vainqueur
🚩 drapeau triangulaire drapeau rouge fanion golf
🎌 drapeaux croisés japonais
🏴 drapeau noir drapeau qui flotte au vent
🏳️ drapeau blanc drapeau qui flotte au vent
🏳️‍🌈 drapeau arc-en-ciel lgbt
🏳️‍⚧️ drapeau transgenre blanc bleu clair rose
🏴‍☠️ drapeau de pirate pillage piller trésor
🇦🇨 drapeau île de l’ascension
🇦🇩 drapeau andorre
🇦🇪 drapeau émirats arabes unis
🇦🇫 drapeau afghanistan
🇦🇬 drapeau antigua-et-barbuda
🇦🇮 drapeau anguilla
🇦🇱 drapeau albanie
🇦🇲 drapeau arménie
🇦🇴 drapeau angola
🇦🇶 drapeau antarctique
🇦🇷 drapeau argentine
🇦🇸 drapeau samoa américaines
🇦🇹 drapeau autriche
🇦🇺 drapeau australie
🇦🇼 drapeau aruba
🇦🇽 drapeau îles åland
🇦🇿 drapeau azerbaïdjan
🇧🇦 drapeau bosnie-herzégovine
🇧🇧 drapeau barbade
🇧🇩 drapeau bangladesh
🇧🇪 drapeau belgique
🇧🇫 drapeau burkina faso
🇧🇬 drapeau bulgarie
🇧🇭 drapeau bahreïn
🇧🇮 drapeau burundi
🇧🇯 drapeau bénin
🇧🇱 drapeau saint-barthélemy
🇧🇲 drapeau bermudes
🇧🇳 drapeau brunei
🇧🇴 drapeau bolivie
🇧🇶 drapeau pays-bas caribéens
🇧🇷 drapeau brésil
🇧🇸 drapeau bahamas
🇧🇹 drapeau bhoutan
🇧🇻 drapeau île bouvet
🇧🇼 drapeau botswana
🇧🇾 drapeau biélorussie
🇧🇿 drapeau belize
🇨🇦 drapeau canada
🇨🇨 drapeau îles cocos
🇨🇩 drapeau congo-kinshasa
🇨🇫 drapeau république centrafricaine
🇨🇬 drapeau congo-brazzaville
🇨🇭 drapeau suisse
🇨🇮 drapeau côte d’ivoire
🇨🇰 drapeau îles cook
🇨🇱 drapeau chili
🇨🇲 drapeau cameroun
🇨🇳 drapeau chine
🇨🇴 drapeau colombie
🇨🇵 drapeau île clipperton
🇨🇷 drapeau costa rica
🇨🇺 drapeau cuba
🇨🇻 drapeau cap-vert
🇨🇼 drapeau curaçao
🇨🇽 drapeau île christmas
🇨🇾 drapeau chypre
🇨🇿 drapeau tchéquie
🇩🇪 drapeau allemagne
🇩🇬 drapeau diego garcia
🇩🇯 drapeau djibouti
🇩🇰 drapeau danemark
🇩🇲 drapeau dominique
🇩🇴 drapeau république dominicaine
🇩🇿 drapeau algérie
🇪🇦 drapeau ceuta et melilla
🇪🇨 drapeau équateur
🇪🇪 drapeau estonie
🇪🇬 drapeau égypte
🇪🇭 drapeau sahara occidental
🇪🇷 drapeau érythrée
🇪🇸 drapeau espagne
🇪🇹 drapeau éthiopie
🇪🇺 drapeau union européenne
🇫🇮 drapeau finlande
🇫🇯 drapeau fidji
🇫🇰 drapeau îles malouines
🇫🇲 drapeau micronésie
🇫🇴 drapeau îles féroé
🇫🇷 drapeau france
🇬🇦 drapeau gabon
🇬🇧 drapeau royaume-uni
🇬🇩 drapeau grenade
🇬🇪 drapeau géorgie
🇬🇫 drapeau guyane française
🇬🇬 drapeau guernesey
🇬🇭 drapeau ghana
🇬🇮 drapeau gibraltar
🇬🇱 drapeau groenland
🇬🇲 drapeau gambie
🇬🇳 drapeau guinée
🇬🇵 drapeau guadeloupe
🇬🇶 drapeau guinée équatoriale
🇬🇷 drapeau grèce
🇬🇸 drapeau géorgie du sud-et-les îles sandwich du sud
🇬🇹 drapeau guatemala
🇬🇺 drapeau guam
🇬🇼 drapeau guinée-bissau
🇬🇾 drapeau guyana
🇭🇰 drapeau r.a.s. chinoise de hong kong
🇭🇲 drapeau îles heard-et-macdonald
🇭🇳 drapeau honduras
🇭🇷 drapeau croatie
🇭🇹 drapeau haïti
🇭🇺 drapeau hongrie
🇮🇨 drapeau îles canaries
🇮🇩 drapeau indonésie
🇮🇪 drapeau irlande
🇮🇱 drapeau israël
🇮🇲 drapeau île de man
🇮🇳 drapeau inde
🇮🇴 drapeau territoire britannique de l’océan indien
🇮🇶 drapeau irak
🇮🇷 drapeau iran
🇮🇸 drapeau islande
🇮🇹 drapeau italie
🇯🇪 drapeau jersey
🇯🇲 drapeau jamaïque
🇯🇴 drapeau jordanie
🇯🇵 drapeau japon
🇰🇪 drapeau kenya
🇰🇬 drapeau kirghizstan
🇰🇭 drapeau cambodge
🇰🇮 drapeau kiribati
🇰🇲 drapeau comores
🇰🇳 drapeau saint-christophe-et-niévès
🇰🇵 drapeau corée du nord
🇰🇷 drapeau corée du sud
🇰🇼 drapeau koweït
🇰🇾 drapeau îles caïmans
🇰🇿 drapeau kazakhstan
🇱🇦 drapeau laos
🇱🇧 drapeau liban
🇱🇨 drapeau sainte-lucie
🇱🇮 drapeau liechtenstein
🇱🇰 drapeau sri lanka
🇱🇷 drapeau liberia
🇱🇸 drapeau lesotho
🇱🇹 drapeau lituanie
🇱🇺 drapeau luxembourg
🇱🇻 drapeau lettonie
🇱🇾 drapeau libye
🇲🇦 drapeau maroc
🇲🇨 drapeau monaco
🇲🇩 drapeau moldavie
🇲🇪 drapeau monténégro
🇲🇫 drapeau saint-martin
🇲🇬 drapeau madagascar
🇲🇭 drapeau îles marshall
🇲🇰 drapeau macédoine du nord
🇲🇱 drapeau mali
🇲🇲 drapeau myanmar (birmanie)
🇲🇳 drapeau mongolie
🇲🇴 drapeau r.a.s. chinoise de macao
🇲🇵 drapeau îles mariannes du nord
🇲🇶 drapeau martinique
🇲🇷 drapeau mauritanie
🇲🇸 drapeau montserrat
🇲🇹 drapeau malte
🇲🇺 drapeau maurice
🇲🇻 drapeau maldives
🇲🇼 drapeau malawi
🇲🇽 drapeau mexique
🇲🇾 drapeau malaisie
🇲🇿 drapeau mozambique
🇳🇦 drapeau namibie
🇳🇨 drapeau nouvelle-calédonie
🇳🇪 drapeau niger
🇳🇫 drapeau île norfolk
🇳🇬 drapeau nigeria
🇳🇮 drapeau nicaragua
🇳🇱 drapeau pays-bas
🇳🇴 drapeau norvège
🇳🇵 drapeau népal
🇳🇷 drapeau nauru
🇳🇺 drapeau niue
🇳🇿 drapeau nouvelle-zélande
🇴🇲 drapeau oman
🇵🇦 drapeau panama
🇵🇪 drapeau pérou
🇵🇫 drapeau polynésie française
🇵🇬 drapeau papouasie-nouvelle-guinée
🇵🇭 drapeau philippines
🇵🇰 drapeau pakistan
🇵🇱 drapeau pologne
🇵🇲 drapeau saint-pierre-et-miquelon
🇵🇳 drapeau îles pitcairn
🇵🇷 drapeau porto rico
🇵🇸 drapeau territoires palestiniens
🇵🇹 drapeau portugal
🇵🇼 drapeau palaos
🇵🇾 drapeau paraguay
🇶🇦 drapeau qatar
🇷🇪 drapeau la réunion
🇷🇴 drapeau roumanie
🇷🇸 drapeau serbie
🇷🇺 drapeau russie
🇷🇼 drapeau rwanda
🇸🇦 drapeau arabie saoudite
🇸🇧 drapeau îles salomon
🇸🇨 drapeau seychelles
🇸🇩 drapeau soudan
🇸🇪 drapeau suède
🇸🇬 drapeau singapour
🇸🇭 drapeau sainte-hélène
🇸🇮 drapeau slovénie
🇸🇯 drapeau svalbard et jan mayen
🇸🇰 drapeau slovaquie
🇸🇱 drapeau sierra leone
🇸🇲 drapeau saint-marin
🇸🇳 drapeau sénégal
🇸🇴 drapeau somalie
🇸🇷 drapeau suriname
🇸🇸 drapeau soudan du sud
🇸🇹 drapeau sao tomé-et-principe
🇸🇻 drapeau salvador
🇸🇽 drapeau saint-martin (partie néerlandaise)
🇸🇾 drapeau syrie
🇸🇿 drapeau eswatini
🇹🇦 drapeau tristan da cunha
🇹🇨 drapeau îles turques-et-caïques
🇹🇩 drapeau tchad
🇹🇫 drapeau terres australes françaises
🇹🇬 drapeau togo
🇹🇭 drapeau thaïlande
🇹🇯 drapeau tadjikistan
🇹🇰 drapeau tokelau
🇹🇱 drapeau timor oriental
🇹🇲 drapeau turkménistan
🇹🇳 drapeau tunisie
🇹🇴 drapeau tonga
🇹🇷 drapeau turquie
🇹🇹 drapeau trinité-et-tobago
🇹🇻 drapeau tuvalu
🇹🇼 drapeau taïwan
🇹🇿 drapeau tanzanie
🇺🇦 drapeau ukraine
🇺🇬 drapeau ouganda
🇺🇲 drapeau îles mineures éloignées des états-unis
🇺🇳 drapeau nations unies
🇺🇸 drapeau états-unis
🇺🇾 drapeau uruguay
🇺🇿 drapeau ouzbékistan
🇻🇦 drapeau état de la cité du vatican
🇻🇨 drapeau saint-vincent-et-les grenadines
🇻🇪 drapeau venezuela
🇻🇬 drapeau îles vierges britanniques
🇻🇮 drapeau îles vierges des états-unis
🇻🇳 drapeau viêt nam
🇻🇺 drapeau vanuatu
🇼🇫 drapeau wallis-et-futuna
🇼🇸 drapeau samoa
🇽🇰 drapeau kosovo
🇾🇪 drapeau yémen
🇾🇹 drapeau mayotte
🇿🇦 drapeau afrique du sud
🇿🇲 drapeau zambie
🇿🇼 drapeau zimbabwe
🏴󠁧󠁢󠁥󠁮󠁧󠁿 england
🏴󠁧󠁢󠁳󠁣󠁴󠁿 scotland
🏴󠁧󠁢󠁷󠁬󠁳󠁿 wales`,
}
