// Written by scripts/emojis.ts; words from Unicode CLDR, © Unicode, Inc., Unicode License v3.
export const emojis = {
  smileys: `😀 rosto risonho engraçado feliz lol rindo risada sorridente
😃 rosto risonho com olhos bem abertos feliz olhos arregalados risada rosto sorrindo com boca aberta sorridente sorriso
😄 rosto risonho com olhos sorridentes aberta boca engraçado feliz haha lol risada sorriso
😁 rosto contente com olhos sorridentes feliz olhos sorrindo rosto rindo com olhos sorridentes sorriso aberto
😆 rosto risonho com olhos semicerrados gargalhada gargalhando hahaha kkk rir sorriso com olhos fechados sorriso estilo xd
😅 rosto risonho com gota de suor estressada estressado nervoso rindo sorriso com suor frio sorriso mas com suor frio suando frio
🤣 rolando no chão de rir choro engraçada feliz gargalhada haha kkk lágrimas rindo risada
😂 rosto chorando de rir engraçada engraçado gargalhada hahaha kkk rosto com lágrimas de alegria
🙂 rosto levemente sorridente feliz rosto sorrindo sorriso leve
🙃 rosto de cabeça para baixo rosto invertido
🫠 rosto derretendo calor derreter desaparecer dissolver envergonhada haha quente sarcasmo sarcástica
😉 rosto com olho piscando flerte piscada rosto piscando
😊 rosto sorridente com olhos sorridentes alegre encabulada envergonhada feliz fofo ruborizar satisfeita sim sorriso
😇 rosto sorridente com auréola anjinho anjo inocente sorriso com auréola
🥰 rosto sorridente com 3 corações amando amei apaixonada coração crush paixão romance te amo
😍 rosto sorridente com olhos de coração amor olhar apaixonado paixão romance
🤩 rosto com olhar maravilhado estrela gargalhando olhos super animada super animado super feliz superanimada superanimado superfeliz
😘 rosto mandando um beijo flerte mandando beijo rosto jogando beijos
😗 rosto beijando rosto com beijo
☺️ rosto sorridente corada corado relaxado rosto sorrindo não preenchido sorriso
😚 rosto beijando com olhos fechados beijando com os olhos fechados beijinho mandando beijo
😙 rosto beijando com olhos sorridentes beijar e sorrir beijinho beijos flerte mandando beijo olhos sorrindo rosto beijando com um sorriso
🥲 rosto sorridente com lágrima aliviada chorar contente emocionado felicidade feliz grata gratidão orgulhosa sorrir
😋 rosto saboreando comida apetitoso comida gostosa delicioso gostoso nham rosto com sorriso saboroso
😛 rosto mostrando a língua rosto com língua para fora
😜 rosto piscando e com língua para fora brincadeira língua para fora com piscadela piscando e mostrando a língua provocação
🤪 rosto bizarro cara de maluco doida doido excêntrico grande louca louco olhar de maluco olho pequeno
😝 rosto com olhos semicerrados e língua para fora eca horrível língua para fora com os olhos fechados
🤑 rosto com cifrões avarenta caro cifrão dinheiro ganância grana rica riqueza
🤗 rosto abraçando abraço carinho feliz mãos abraçando rosto sorrindo
🤭 rosto com a mão sobre a boca hehe ops risadinha risonho sorriso envergonhado
🫢 rosto com olhos abertos e mão sobre a boca assustada chocada descrença em choque espanto nossa omg passada quieta surpresa temor
🫣 rosto com olho espiando cativada cativado envergonhada envergonhado esconder espiadinha espiar olhar fixamente smiley tímida tímido
🤫 rosto fazendo sinal de silêncio faça silêncio fica quieta quieto
🤔 rosto pensativo curiosa curioso dúvida hmm ideias mão no queixo pensando pensativa
🫡 rosto saudando boa sorte exército ok respeito saudação senhor sim tropa
🤐 rosto com boca de zíper boca fechada calada calado quieta quieto segredo
🤨 rosto com sobrancelha levantada cética ceticismo cético confusa confuso desconfiada desconfiado desconfiança
😐 rosto neutro putz rosto sem emoção sem comentários sem reação
😑 rosto inexpressivo aff inespressiva inespressivo nada a dizer sem comentários sem expressão tanto faz
😶 rosto sem boca calada calado quieto sem comentários sem palavras
🫥 rosto com linha pontilhada deprimida desaparecer esconder escondido indiferença introvertido invisível meh tanto faz
😶‍🌫️ rosto nas nuvens cabeça nas nuvens distraído rosto no nevoeiro
😏 rosto com sorriso maroto flerte sorriso maldoso sorriso malicioso suspeito
😒 rosto aborrecido aff blasé nada engraçado não está feliz rosto de que não achou graça rosto de quem não achou graça
🙄 rosto com olhos revirados olhando para cima revirando os olhos rolando os olhos tanto faz
😬 rosto expressando desagrado rosto fazendo careta sem graça
😮‍💨 rosto exalando alívio assobio assopro cansaço cansada choque exalar exausta fumaça suspiro triste
🤥 rosto de mentiroso mentindo mentira nariz crescendo pinocchio pinóquio
🫨 rosto tremendo choque louco loucura meu deus pânico surpresa susto terremoto vibração vibrar
😌 rosto aliviado alívio em paz zen
😔 rosto deprimido abatido chateado desanimado pensativo pra baixo
😪 rosto sonolento cara de sono rosto com sono
🤤 rosto babando babar salivando
😴 rosto dormindo boa noite cama cansada cansado cochilo dormir soneca sono zzz
😷 rosto com máscara médica doente gripado resfriado
🤒 rosto com termômetro de cama doente febre febril
🤕 rosto com atadura na cabeça acidentado doente ferimento machucado rosto com curativos
🤢 rosto nauseado doente enjoado enjoo náusea vômito
🤮 rosto vomitando doente nojenta nojento nojo vômito
🤧 rosto espirrando de cama doente espirro gripado resfriado
🥵 rosto fervendo de calor febre febril insolação língua de fora ofegante quente rosto vermelho suando suor
🥶 rosto gelado abaixo de zero azul congelando congelei frio gélido glacial
🥴 rosto embriagado alcoolizado bêbada bêbado boca ondulada embriagada intoxicado olhos tortos tonta tonto
😵 rosto atordoado acabado doente morto tontura
😵‍💫 rosto com olhos em espiral caramba confuso desnorteado eita espirais hipnotizado problema putz tonto tontura uau
🤯 cabeça explodindo chocada chocado chocante choque incrível perplexo surpreendente surpresa surpreso
🤠 rosto com chapéu de caubói cara de cauboi cowboy sertanejo vaqueiro
🥳 rosto festivo animação apito chapéu comemoração comemorar feliz aniversário festa língua de sogra parabéns viva
🥸 rosto disfarçado bigode disfarce espião incógnito nariz óculos pessoa sobrancelha
😎 rosto sorridente com óculos escuros muito sol na boa sorrindo de óculos escuros sorriso de óculos to legal
🤓 rosto de nerd cdf esperto estudioso inteligência inteligente óculos de grau sabe tudo sabe-tudo
🧐 rosto com monóculo conservador
😕 rosto confuso indeciso não entendi não tenho certeza
🫤 rosto com boca diagonal cético confusão decepção desapontado dúvida frustração indiferença inseguro meh tanto faz
😟 rosto preocupado decepcionado
🙁 rosto meio triste tristeza tristinho
☹️ rosto descontente decepção decepcionado insatisfeito rosto de desaprovação triste
😮 rosto com boca aberta boquiaberto empatia pasmo
😯 rosto surpreso espantado uau
😲 rosto espantado estupefato totalmente chocado
😳 rosto ruborizado atordoado deslumbrado horrorizado impressionado vergonha
🥺 rosto implorando olhar de cachorrinho olhos grandes perdão por favor por que não pq não triste
🥹 rosto segurando as lágrimas admiração alegria chorar com raiva emoção gratidão iti malia orgulho por favor resistir tristeza
😦 rosto franzido com boca aberta decepcionado inesperado rosto assustado uau
😧 rosto angustiado sofrendo
😨 rosto amedrontado ansiedade assustado com medo preocupado
😰 rosto ansioso com gota de suor boca aberta nervoso rosto azul com suor frio suando frio
😥 rosto triste mas aliviado decepcionado não ufa
😢 rosto chorando choro lágrimas triste
😭 rosto chorando aos berros chorando alto chorar infeliz lágrimas triste
😱 rosto gritando de medo assustada assustado grito susto temeroso
😖 rosto perplexo bravo frustrado indignado
😣 rosto perseverante concentração concentrado dor de cabeça foco perseverança
😞 rosto desapontado decepção desapontamento rosto decepcionado triste
😓 rosto cabisbaixo com gota de suor rosto com suor frio suando frio
😩 rosto desolado aborrecido cansado cansei decepcionado exausto infeliz perdi
😫 rosto cansado desesperado exausto
🥱 rosto bocejando bocejo cansada cansado com sono entediada entediado zzz
😤 rosto soltando vapor pelo nariz brava bravo furiosa furioso irritada irritado soltando fumaça triunfo vitória
😡 rosto furioso bravo irado vermelho zangado
😠 rosto zangado irado
🤬 rosto com símbolos na boca censurado fala mal rude xingando
😈 rosto sorridente com chifres cara diabinho diabo malícia roxa sorriso
👿 rosto zangado com chifres bravo demônio diabinho diabo
💀 caveira conto corpo fadas morte rosto
☠️ caveira e ossos cruzados morte pirata
💩 cocô estrume excremento fezes pilha
🤡 rosto de palhaço cara circo engraçado piada
👹 ogro assustador conto de fadas demoníaco japonês malvado máscara monstro oni rosto
👺 duende japonês bravo conto fadas goblin máscara monstro raiva rosto tengu zangado
👻 fantasma assombração assombrado buu conto fadas halloween rosto
👽 alienígena extraterrestre ovni rosto
👾 monstro alienígena e.t. extraterrestre game invasores ovni pixelado
🤖 rosto de robô monstro robotizado
😺 rosto de gato sorrindo aberta animal boca feliz sorriso
😸 rosto de gato sorrindo com olhos sorridentes sorriso
😹 rosto de gato com lágrimas de alegria chorando choro engraçado felicidade feliz rir risos
😻 rosto de gato sorridente com olhos de coração adorei amor apaixonado paixão sorriso
😼 rosto de gato com sorriso irônico
😽 rosto de gato mandando um beijo beijando fechado olho
🙀 rosto de gato desolado choque meu deus oh! surpresa surpreso
😿 rosto de gato chorando choro lágrima triste
😾 rosto de gato mal-humorado bico bravo
🙈 macaco que não vê nada envergonhado não veja o mal não vi nada olhos tapados
🙉 macaco que não ouve nada não ouça o mal não ouço não quero ouvir ouvidos tapados
🙊 macaco que não fala nada animal boca tapada não fale nada não posso contar não posso falar segredo silencio ups
💌 carta de amor correspondência com coração romance
💘 coração com flecha amor cupido emoção flechado paixão romance s2
💝 coração com fita aniversário dia dos namorados presente s2
💖 coração brilhante amor emoção emocionante s2
💗 coração crescendo amor animado batendo emoção nervosismo s2
💓 coração pulsante amor batendo emoção s2
💞 corações girando adorável amor bonitinho coração emoção s2
💕 dois corações amor aniversário casal coração emoção s2
💟 coração decorativo amor decoração roxo s2 selo
❣️ exclamação de coração amor pontuação s2 sinal
💔 coração partido amorosa decepção desilusão emoção quebrado rompimento s2 sofrendo sofrimento triste
❤️‍🔥 coração em chamas amor coração sagrado fogo luxúria
❤️‍🩹 coração remendado bem bom curando mais saudável melhorando recuperação
❤️ coração vermelho amor s2
🩷 coração rosa adorável adorei amo você amor curtir emoção especial fofo gostar gostei te amo
🧡 coração laranja emoção s2
💛 coração amarelo amor emoção love s2
💚 coração verde emoção s2
💙 coração azul emoção s2
🩵 coração azul-claro adorar adorei amo você amor emoção especial fofo gostar gostei te amo
💜 coração roxo coração lilás emoção s2
🤎 coração marrom s2
🖤 coração preto negro s2
🩶 coração cinza adorar adorei amo você amor emoção especial gostar gostei te amo
🤍 coração branco s2
💋 marca de beijo lábios romance
💯 cem pontos 100 certamente certeza conte comigo sem dúvida top total
💢 símbolo de raiva com raiva emoção engraçado
💥 emoção engraçado explosão símbolo de colisão
💫 zonzo brilhante emoção engraçado olhando para as estrelas
💦 pingos de suor borrifo com suor emoção engraçado splash
💨 rapidez correr corrida emoção engraçado fugir
🕳️ buraco no chão
💬 balão de diálogo balão de conversa engraçado
👁️‍🗨️ olho no balão de diálogo testemunha
🗨️ balão de diálogo à esquerda azul conversa
🗯️ balão de raiva à direita briga conversa diálogo discurso discussão enérgico furioso irado
💭 balão de pensamento engraçado ideia invenção inventando pensando
💤 zzz boa noite cansada cansado com sono dormindo dormir emoção engraçado roncando
👋+ mão acenando aceno até mais está aí? flw oi olá taí? tchau
🤚+ dorso da mão levantado levantada para tudo pare
🖐️+ mão aberta com os dedos separados 5 cinco palma pare
✋+ mão levantada 5 cinco erguida high five papel pare toca aqui
🖖+ saudação vulcana dedos jornada nas estrelas mão saudação star trek spock startrek
🫱+ mão para a direita apertar aperto pegar segurar
🫲+ mão para a esquerda apertar pegar segurar
🫳+ mão com a palma para baixo cair derrubar descartar pegar segurar soltar xô
🫴+ mão com a palma para cima acenar levantar oferecer pegar segurar venha
🫷+ mão empurrando para a esquerda bate aqui bloquear empurrar esperar high five parar pausar recusar toca aqui
🫸+ mão empurrando para a direita bate aqui bloquear empurrar esperar high five parar pausar recusar toca aqui
👌+ sinal de ok beliscar certo concordo mão ótimo rude sinalizando
🤌+ dedos comprimidos beliscado coxinha gesto de mão hã interrogação itália italiana maravilha o quê sarcástico
🤏+ mão beliscando beliscar pequena quantidade pequeno pouco pouquinho
✌️+ mão em v de vitória beleza paz sim
🤞+ dedos cruzados boa sorte mão torcendo
🫰+ mão com dedo indicador e polegar cruzados <3 amor army caro coração dinheiro estalar k-pop kpop
🤟+ gesto de te amo amor mão
🤘+ saudação do rock chifres dedos mão metal
🤙+ sinal me liga legal ligar mão
👈+ dorso da mão com indicador apontando para a esquerda costas dedo
👉+ dorso da mão com indicador apontando para a direita apontar costas dedo
👆+ dorso da mão com indicador apontando para cima costas dedo para cima
🖕+ dedo do meio gesto ofensivo mão
👇+ dorso da mão com indicador apontando para baixo abaixo costas da mão dedo apontado para baixo dedo para baixo dorso da mão com dedo indicador apontando para baixo embaixo
☝️+ indicador apontando para cima dedo apontando para cima eu mão
🫵+ indicador apontando para o visualizador aí apontar cutucar dedo mão você
👍+ polegar para cima beleza concordo dedão joia mão ok sim sinal valeu
👎+ polegar para baixo dedão para baixo desaprovação desaprovado mão não gostei ruim sinal
✊+ punho levantado pedra punho erguido solidariedade
👊+ soco beleza fechado força mão punho tá ligado
🤛+ punho esquerdo fechada mão soco
🤜+ punho direito soco
👏+ mãos aplaudindo aplauso bom trabalho palmas parabéns sinal
🙌+ mãos para cima comemoração levantando ambas as mãos para comemorar viva
🫶+ mãos de coração <3 amei amo você amor te amo
👐+ sinal de mãos abertas
🤲+ palmas unidas para cima devoção juntas oração
🤝+ aperto de mãos combinado cumprimento
🙏+ mãos juntas gesto rezando rezar
✍️+ escrevendo à mão caneta
💅+ esmalte de unha cosméticos manicure mão unhas
🤳+ selfie camera câmera celular foto smartphone
💪+ bíceps academia contraído engraçado forte musculação músculo
🦾 braço mecânico acessibilidade prótese
🦿 perna mecânica acessibilidade prótese
🦵+ chute joelho membro pé perna dobrada
🦶+ pé calcanhar chutar chute pisão pisar tornozelo
👂+ orelha corpo escutar ouvido
🦻+ ouvido com aparelho auditivo acessibilidade deficiência auditiva surda surdo
👃+ nariz cheirar cheiro corpo odor rosto
🧠 cérebro inteligência inteligente
🫀 coração humano anatomia batimento cardíaco cardiologia centro coração vermelho órgão pulsação pulso s2
🫁 pulmões anatomia exalação inalação órgão pulmão respiração
🦷 dente branco dentista
🦴 osso cachorro esqueleto
👀 olhos olhando rosto tô de olho
👁️ olho parte do corpo rosto
👅 língua corpo rosto
👄 boca batom beijo corpo lábios rosto
🫦 mordendo o lábio ansioso batom beijo flertar lábios medo mordida nervoso preocupação sedução sexy vontade
👶+ bebê bebezinho grávida neném pessoas recém-nascido
🧒+ criança filho jovem neto pequeno
👦+ menino garoto guri jovem loiro pessoas piá
👧+ menina filha garota menininha neta pessoas
🧑+ pessoa adulta adulto
👱+ pessoa cabelo louro loiro pessoa loira pessoa loura rosto
👨+ homem adulto amigo irmão marido namorado
🧔+ homem barba barbudo pessoa
🧔‍♂️+ homem barbudo homem barba
🧔‍♀️+ mulher barba
👨‍🦰+ homem cabelo vermelho
👨‍🦱+ homem cabelo cacheado
👨‍🦳+ homem cabelo branco
👨‍🦲+ homem careca
👩+ mulher adulta garota guria loira menina mina
👩‍🦰+ mulher cabelo vermelho
🧑‍🦰+ pessoa cabelo vermelho
👩‍🦱+ mulher cabelo cacheado
🧑‍🦱+ pessoa cabelo cacheado
👩‍🦳+ mulher cabelo branco
🧑‍🦳+ pessoa cabelo branco
👩‍🦲+ mulher careca
🧑‍🦲+ pessoa careca
👱‍♀️+ mulher cabelo loiro garota guria loira loura menina
👱‍♂️+ homem cabelo loiro louro
🧓+ idoso adulto avô sábio velho vovó
👴+ homem idoso adulto avô careca pessoas vovô
👵+ idosa adulta mulher pessoas velhinha vovó vovozinha
🙍+ brava bravo chateada chateado franzindo a testa gesto pessoa franzindo a sobrancelha triste
🙍‍♂️+ homem franzindo a sobrancelha carrancudo chateado desconfiado gesto magoado menino
🙍‍♀️+ mulher franzindo a sobrancelha carrancuda desconfiada
🙎+ pessoa fazendo bico beicinho beiço careta chateada chateado emburrada emburrado gesto
🙎‍♂️+ homem fazendo bico cara feia gesto homen apontando
🙎‍♀️+ mulher fazendo bico cara feia
🙅+ pessoa fazendo gesto de não” de jeito nenhum mão proibido sem chance
🙅‍♂️+ homem fazendo gesto de não” mão menino proibido proibir
🙅‍♀️+ mulher fazendo gesto de não” mão proibido
🙆+ pessoa fazendo gesto de ok” exercício gesto para ok mãos para cima
🙆‍♂️+ homem fazendo gesto de ok” cabeça exercício mão menino nossa
🙆‍♀️+ mulher fazendo gesto de ok” mão
💁+ pessoa com a palma virada para cima ajuda diva divo fala sério fofoca informações jogada de cabelo pessoa com a mão virada para cima sarcasmo
💁‍♂️+ homem com a palma virada para cima ajuda fofoca garoto gorjeta guri menino sarcasmo sarcástico
💁‍♀️+ mulher com a palma virada para cima
🙋+ pessoa levantando a mão dúvida eu sei feliz gesto levantar a mão
🙋‍♂️+ homem levantando a mão eu sei gesto menino pedir a palavra pergunta voluntário
🙋‍♀️+ mulher levantando a mão gesto pedir a palavra
🧏+ pessoa surda acessibilidade audição orelha surdos
🧏‍♂️+ homem surdo
🧏‍♀️+ mulher surda
🙇+ pessoa fazendo reverência arrependimento desculpa desculpe gesto meditação perdão reverência respeitosa
🙇‍♂️+ homem fazendo reverência gesto homem pedindo desculpas respeito
🙇‍♀️+ mulher fazendo reverência desculpe gesto meditação meditar mulher pedindo desculpas respeito
🤦+ pessoa decepcionada como assim decepção decepcionado desapontamento descrença inacreditável meu deus não acredito não é possível pessoa dececionada
🤦‍♂️+ homem decepcionado como assim decepção desapontamento inacreditável meu deus não acredito não é possível
🤦‍♀️+ mulher decepcionada como assim decepção desapontamento inacreditável meu deus não acredito não é possível
🤷+ pessoa dando de ombros dar de ombros dúvida ignorância indiferença não sei quem sabe sei lá tanto faz
🤷‍♂️+ homem dando de ombros dar de ombros dúvida indiferença menino não sei quem sabe sei lá tanto faz
🤷‍♀️+ mulher dando de ombros dar de ombros dúvida garota indiferença menina não sei quem sabe sei lá tanto faz
🧑‍⚕️+ profissional de saúde cuidados de saúde enfermeira médico terapeuta
👨‍⚕️+ homem profissional da saúde doutor enfermeiro médico terapeuta
👩‍⚕️+ mulher profissional da saúde doutora enfermeira garota guria médica menina terapeuta
🧑‍🎓+ aluno estudante graduando
👨‍🎓+ estudante aluno colando grau formando graduação homem
👩‍🎓+ aluna estudante formanda mulher
🧑‍🏫+ professora na escola instrutora
👨‍🏫+ professor educador homem instrutor mestre
👩‍🏫+ professora instrutora mestra mulher
🧑‍⚖️+ juiz no tribunal balança
👨‍⚖️+ juiz balança homem juíz justiça
👩‍⚖️+ juíza balança justiça mulher
🧑‍🌾+ agricultor jardineiro rancheiro
👨‍🌾+ fazendeiro agricultor homem jardineiro
👩‍🌾+ fazendeira agricultora jardineira mulher
🧑‍🍳+ chef de cozinha cozinheiro
👨‍🍳+ cozinheiro chef homem restaurante
👩‍🍳+ cozinheira chef mulher
🧑‍🔧+ mecânico trabalhando eletricista encanador prestador de serviço
👨‍🔧+ mecânico eletricista encanador homem prestador de serviços
👩‍🔧+ mecânica eletricista encanadora mulher prestadora de serviços
🧑‍🏭+ funcionário de fábrica industrial montagem trabalhador
👨‍🏭+ operário fábrica homem indústria metalúrgico trabalhador
👩‍🏭+ operária fábrica indústria mulher trabalhadora
🧑‍💼+ trabalhador de escritório arquiteto colarinho branco gerente negócios
👨‍💼+ funcionário de escritório arquiteto colarinho branco empresário gerente homem
👩‍💼+ funcionária de escritório arquiteta branco colarinho empresária gerente mulher
🧑‍🔬+ cientista biólogo engenheiro físico químico
👨‍🔬+ cientista homem biólogo físico professor químico
👩‍🔬+ cientista mulher bióloga física professora química
🧑‍💻+ programador desenvolvedor inventor software tecnólogo
👨‍💻+ tecnólogo codificador computador criador desenvolvedor homem inventor programador software
👩‍💻+ tecnóloga codificadora computador criadora desenvolvedora inventora mulher programadora software
🧑‍🎤+ cantor ator entretenimento estrela rock
👨‍🎤+ cantor homem artista ator pop rock
👩‍🎤+ cantora artista atriz mulher pop rock
🧑‍🎨+ artista paleta
👨‍🎨+ artista plástico homem pintor pintura quadros
👩‍🎨+ artista plástica mulher pintura
🧑‍✈️+ piloto avião
👨‍✈️+ piloto de avião homem
👩‍✈️+ piloto de avião mulher garota guria voando
🧑‍🚀+ astronauta foguete
👨‍🚀+ astronauta homem espaço foguete
👩‍🚀+ astronauta mulher espaço foguete
🧑‍🚒+ caminhão de bombeiros
👨‍🚒+ bombeiro homem caminhão corpo de bombeiros fogo incêndio
👩‍🚒+ bombeira caminhão corpo de bombeiros fogo incêndio mulher
👮+ policial autoridade multar pessoa polícia prender
👮‍♂️+ policial homem polícia tira
👮‍♀️+ policial mulher autoridade multar polícia prender tira
🕵️+ detetive espião investigador rosto com lupa
🕵️‍♂️+ detetive homem espião investigador
🕵️‍♀️+ detetive mulher espiã espionar investigadora investigar
💂+ guarda londres palácio pessoas segurança
💂‍♂️+ guarda homem segurança
💂‍♀️+ guarda mulher buckingham londres palacio realeza segurança
🥷+ ninja assassino furtividade guerra habilidades lutador oculto pessoa soldado
👷+ trabalhador de construção civil capacete chapéu construir pessoa
👷‍♂️+ pedreiro construção homem operário
👷‍♀️+ pedreira capacete construção contrução mulher operária operário pedreiro
🫅+ pessoa com coroa monarca nobre princesa príncipe rainha realeza reino
🤴+ príncipe realeza rei
👸+ princesa conto coroa fadas fantasia loira menina mulher pessoas rainha
👳+ pessoa com turbante
👳‍♂️+ homem com turbante
👳‍♀️+ mulher com turbante
👲+ homem de boné chapéu chinês guapimao homem com gua pi mao pessoas
🧕+ mulher com véu cabeça hijab lenço
🤵+ pessoa de smoking festa gala homem de smoking noivo
🤵‍♂️+ homem de smoking
🤵‍♀️+ mulher de smoking
👰+ pessoa com véu casamento noiva com véu pessoas véu de noiva
👰‍♂️+ noivo com véu
👰‍♀️+ noiva com véu
🤰+ estou grávida gravidez mulher
🫃+ homem grávido barriga cheia cheio comi demais excesso de peso gravidez inchado pessoa
🫄+ pessoa grávida barriga cheia cheio comi demais excesso de peso gravidez inchada
🤱+ amamentando amamentação bebê leite mãe materno neném
👩‍🍼+ mulher alimentando bebê amamentação amamentando amor mamãe neném pessoa recém-nascido
👨‍🍼+ homem alimentando bebê amamentação amamentando amor neném papai pessoa recém nascido recém-nascido
🧑‍🍼+ pessoa alimentando bebê amamentação amamentar homem mãe mulher neném pai recém-nascido
👼+ bebê anjo conto fadas rosto
🎅+ papai noel comemoração festas natal
🤶+ mamãe noel comemoração natal vovó
🧑‍🎄+ noel chapéu feliz festas gorro mamãe natal pessoa
🦸+ super-herói bem boa bom heroína super-homem superman superpoder
🦸‍♂️+ homem super-herói bom superpoder
🦸‍♀️+ super-heroína boa herói mulher superpoder
🦹+ supervilão bandido criminoso malvado mau superpoder
🦹‍♂️+ homem supervilão criminoso mal superpoder
🦹‍♀️+ supervilã criminosa má mulher superpoder
🧙+ mago bruxa fantasia feiticeira feiticeiro feitiço maga magia rpg
🧙‍♂️+ homem mago feiticeiro
🧙‍♀️+ maga bruxa feiticeira
🧚+ fada asas conto encantado fantasia ser
🧚‍♂️+ homem fada
🧚‍♀️+ mulher fada
🧛+ vampiro assustador bruxas dia drácula fantasia halloween monstro sangue terror
🧛‍♂️+ homem vampiro drácula
🧛‍♀️+ mulher vampira
🧜+ pessoa sereia canto cauda contos criatura fada fundo mar oceano ser encantado sirene tridente
🧜‍♂️+ sereio tritão
🧜‍♀️+ sereia
🧝+ elfo duende fantasia légolas magia mágico místico rpg ser encantado
🧝‍♂️+ elfo homem duende homem
🧝‍♀️+ elfa duende mulher
🧞 gênio desejos fantasia lâmpada mágica místico
🧞‍♂️ homem gênio
🧞‍♀️ mulher gênio
🧟 zumbi apocalipse assustador bruxas dia halloween morto-vivo terror
🧟‍♂️ homem zumbi cazumbi
🧟‍♀️ mulher zumbi cazumbi
🧌 troll conto fadas fantasia gigante monstro ogro
💆+ pessoa recebendo massagem facial dor de cabeça pele relaxar rosto spa tensão
💆‍♂️+ homem recebendo massagem facial acalmar dor de cabeça menino relaxamento relaxar rosto salão tensão tenso
💆‍♀️+ mulher recebendo massagem facial relaxamento
💇+ pessoa cortando o cabelo corte de cabelo salão de beleza
💇‍♂️+ homem cortando o cabelo barbeiro beleza corte menino salão
💇‍♀️+ mulher cortando o cabelo corte de cabelo salão de beleza
🚶+ pessoa andando andar caminhada caminhar passo pedestre perambulando
🚶‍♂️+ homem andando andar caminhar homem caminhando
🚶‍♀️+ mulher andando andar caminhada caminhando caminhar passeio pedestre perambulando
🧍+ pessoa em pé de pé
🧍‍♂️+ homem em pé
🧍‍♀️+ mulher em pé
🧎+ pessoa ajoelhando ajoelhado ajoelhar joelhos pedir por favor
🧎‍♂️+ homem ajoelhando ajoelhado
🧎‍♀️+ mulher ajoelhando ajoelhada
🧑‍🦯+ pessoa com bengala para cego acessibilidade
👨‍🦯+ homem com bengala para cego accessibilidade
👩‍🦯+ mulher com bengala para cego accessibilidade cega deficiência visual
🧑‍🦼+ pessoa em cadeira de rodas motorizada acessibilidade
👨‍🦼+ homem em cadeira de rodas motorizada acessibilidade
👩‍🦼+ mulher em cadeira de rodas motorizada acessibilidade
🧑‍🦽+ pessoa em cadeira de rodas manual acessibilidade
👨‍🦽+ homem em cadeira de rodas manual acessibilidade
👩‍🦽+ mulher em cadeira de rodas manual acessibilidade
🏃+ pessoa correndo correr corrida esporte maratona maratonista pressa
🏃‍♂️+ homem correndo corrida esporte maratona
🏃‍♀️+ mulher correndo corredora corrida esporte garota guria maratona menina pressa rápida rápido
💃+ mulher dançando bailarina flamenco pessoas salsa tango vamos dançar
🕺+ homem dançando
🕴️+ homem de terno levitando
👯 pessoas com orelhas de coelho amigas dançarinas festa gêmeas melhores
👯‍♂️ homens com orelhas de coelho dançarino festa homem meninos
👯‍♀️ mulheres com orelhas de coelho dançarinas festa orelha de coelho
🧖+ pessoa na sauna banho homem mulher relaxar spa
🧖‍♂️+ homem na sauna
🧖‍♀️+ mulher na sauna
🧗+ pessoa escalando alpinista escalada escalar esporte montanha
🧗‍♂️+ homem escalando escalar
🧗‍♀️+ mulher escalando escalar
🤺 esgrimista esgrima espada esporte pessoa
🏇+ corrida de cavalos esporte jockey jóquei
⛷️ esquiador esporte frio neve
🏂+ praticante de snowboard esporte inverno neve ski
🏌️+ golfista bola esporte golfe jogando
🏌️‍♂️+ homem golfista homem jogando golfe
🏌️‍♀️+ mulher golfista bola esporte garota golfe menina
🏄+ surfista esporte ondas pessoa praia prancha
🏄‍♂️+ homem surfista surfando
🏄‍♀️+ mulher surfista esporte garota guria mar menina onda praia surfando surfe
🚣+ pessoa remando barco bote canoa mar oceano remo rio
🚣‍♂️+ homem remando esporte remador remo
🚣‍♀️+ mulher remando barco caiaque canoa esporte garota menina pescaria remadora remo rio
🏊+ pessoa nadando esporte nadar natação olimpíada triatlo
🏊‍♂️+ homem nadando nadar natação
🏊‍♀️+ mulher nadando esporte homem nadadora nado natação olimpíada triatlo
⛹️+ pessoa jogando basquete arremesso atleta bater bola cesta esporte jogador lance livre
⛹️‍♂️+ homem jogando basquete bola esporte
⛹️‍♀️+ mulher jogando basquete basketball bola esporte garota jogadora jogo menina
🏋️+ pessoa levantando peso bodybuilder esporte fisiculturista força levantar
🏋️‍♂️+ homem levantando peso esporte força
🏋️‍♀️+ mulher levantando peso esporte força garota guria levantadora de peso levantar malhar menina
🚴+ ciclista bicicleta bike ciclismo esporte pedalar
🚴‍♂️+ homem ciclista bicicleta esporte passeio
🚴‍♀️+ mulher ciclista bicicleta bike ciclismo esporte garota guria menina passeio pedalando pedalar
🚵+ pessoa fazendo mountain bike bicicleta ciclismo ciclista esporte montanha pedalando trilha
🚵‍♂️+ homem fazendo mountain bike bicicleta ciclista
🚵‍♀️+ mulher fazendo mountain bike bicicleta ciclista esporte garota guria menina montanha pedalar
🤸+ pessoa fazendo estrela animada animado esporte estrelinha feliz ginasta ginástica
🤸‍♂️+ homem fazendo estrela animado esporte estrelinha feliz ginástica menino virar
🤸‍♀️+ mulher fazendo estrela animada esporte feliz ginasta ginástica menina virar
🤼 pessoas lutando combate esporte greco-romana livre lutador torneio
🤼‍♂️ homens lutando combate esporte greco-romana homem livre lutador torneio
🤼‍♀️ mulheres lutando combate esporte greco-romana livre lutadora torneio
🤽+ pessoa jogando polo aquático competição esporte piscina
🤽‍♂️+ homem jogando polo aquático esporte jogador piscina
🤽‍♀️+ mulher jogando polo aquático esporte jogadora menina piscina
🤾+ handebol atleta bola esporte gol handball jogador passe pessoa
🤾‍♂️+ jogador de handebol bola esporte handball homem jogando menino quadra
🤾‍♀️+ jogadora de handebol bola esporte gol handball jogando menina mulher passe quadra
🤹+ malabarista equilíbrio habilidade malabares malabarismo multitarefa
🤹‍♂️+ homem malabarista equilíbrio habilidade malabares malabarismo multitarefa
🤹‍♀️+ mulher malabarista equilíbrio habilidade malabarismo multitarefa
🧘+ pessoa na posição de lótus cruzadas ioga meditação pernas postura relaxar serenidade yoga zen
🧘‍♂️+ homem na posição de lótus ioga meditação yoga
🧘‍♀️+ mulher na posição de lótus ioga meditação yoga
🛀+ pessoa tomando banho água banheira espuma
🛌+ pessoa deitada na cama boa cochilo dormindo dormir hotel noite soneca sono
🧑‍🤝‍🧑 pessoas de mãos dadas amigos casal gêmeos parceiros parceria
👭+ duas mulheres de mãos dadas amigas casal gêmeas parceiras parceria pessoa
👫+ homem e mulher de mãos dadas amigos casal pessoas
👬+ dois homens de mãos dadas amigos casal gêmeos homem irmãos namorados pessoas
💏+ beijo amor beijar casal coração pessoas romance
👩‍❤️‍💋‍👨 amor beijar casal pessoas romance mulher coração vermelho marca de beijo homem
👨‍❤️‍💋‍👨 amor beijar casal pessoas romance homem coração vermelho marca de beijo
👩‍❤️‍💋‍👩 amor beijar casal pessoas romance mulher coração vermelho marca de beijo
💑+ casal apaixonado casal com um coração pessoas romance
👩‍❤️‍👨 casal apaixonado casal com um coração pessoas romance mulher coração vermelho homem
👨‍❤️‍👨 casal apaixonado casal com um coração pessoas romance homem coração vermelho
👩‍❤️‍👩 casal apaixonado casal com um coração pessoas romance mulher coração vermelho
👨‍👩‍👦 família mãe pai pessoas um filho homem mulher menino
👨‍👩‍👧 família mãe pai pessoas um filho homem mulher menina
👨‍👩‍👧‍👦 família mãe pai pessoas um filho homem mulher menina menino
👨‍👩‍👦‍👦 família mãe pai pessoas um filho homem mulher menino
👨‍👩‍👧‍👧 família mãe pai pessoas um filho homem mulher menina
👨‍👨‍👦 família mãe pai pessoas um filho homem menino
👨‍👨‍👧 família mãe pai pessoas um filho homem menina
👨‍👨‍👧‍👦 família mãe pai pessoas um filho homem menina menino
👨‍👨‍👦‍👦 família mãe pai pessoas um filho homem menino
👨‍👨‍👧‍👧 família mãe pai pessoas um filho homem menina
👩‍👩‍👦 família mãe pai pessoas um filho mulher menino
👩‍👩‍👧 família mãe pai pessoas um filho mulher menina
👩‍👩‍👧‍👦 família mãe pai pessoas um filho mulher menina menino
👩‍👩‍👦‍👦 família mãe pai pessoas um filho mulher menino
👩‍👩‍👧‍👧 família mãe pai pessoas um filho mulher menina
👨‍👦 família mãe pai pessoas um filho homem menino
👨‍👦‍👦 família mãe pai pessoas um filho homem menino
👨‍👧 família mãe pai pessoas um filho homem menina
👨‍👧‍👦 família mãe pai pessoas um filho homem menina menino
👨‍👧‍👧 família mãe pai pessoas um filho homem menina
👩‍👦 família mãe pai pessoas um filho mulher menino
👩‍👦‍👦 família mãe pai pessoas um filho mulher menino
👩‍👧 família mãe pai pessoas um filho mulher menina
👩‍👧‍👦 família mãe pai pessoas um filho mulher menina menino
👩‍👧‍👧 família mãe pai pessoas um filho mulher menina
🗣️ silhueta falando berro cabeça grito voz
👤 silhueta de busto mistério pessoas sombra
👥 silhueta de bustos amigos dupla pessoas
🫂 pessoas se abraçando abraço adeus amizade amor carinho conforto obrigado olá
👪 família mãe pai pessoas um filho
👣 pegadas corpo gravura pés descalços rastro`,
  tiere: `🐵 rosto de macaco animal
🐒 macaco animal
🦍 gorila animal macaco
🦧 orangotango macaco primata
🐶 rosto de cachorro animal
🐕 cachorro animal cão
🦮 cão-guia acessibilidade cachorro cadela cega cego cegueira deficiência visual labrador
🐕‍🦺 cão de serviço accessibilidade assistência cachorro cadela cão-guia pastor alemão
🐩 poodle animal cachorro
🐺 rosto de lobo animal
🦊 rosto de raposa animal bicho
🦝 guaxinim animal astuto curioso travesso
🐱 rosto de gato animal felino gatinho
🐈 gato animal felino
🐈‍⬛ gato preto animal azar dia das bruxas felino gata halloween miado miau
🦁 rosto de leão animal zodíaco
🐯 rosto de tigre animal
🐅 tigre animal
🐆 leopardo animal onça
🐴 rosto de cavalo animal equino
🫎 alce animal cervo chifres galhada mamífero rena
🫏 burro animais animal asno jegue mamífero mula relinchar relincho teimosa teimoso
🐎 cavalo animal corrida equestre
🦄 rosto de unicórnio animal
🦓 zebra animal listras
🦌 cervo animal veado
🦬 bisão animal bisonte búfalo rebanho
🐮 rosto de vaca animal fazenda leite muuu vaquinha
🐂 boi animal touro zodíaco
🐃 búfalo-asiático água animal
🐄 vaca animal fazenda
🐷 rosto de porco animal
🐖 porco animal
🐗 javali animal
🐽 nariz de porco animal rosto
🐏 carneiro animal áries chifre zodíaco
🐑 ovelha animal fazenda lã
🐐 cabra animal bode capricórnio zodíaco
🐪 animal camelo de uma só corcova deserto dromedário
🐫 camelo com duas corcovas animal camelo asiático com duas corcovas deserto
🦙 lhama alpaca animal guanaco lã vicunha
🦒 girafa animal
🐘 elefante animal
🦣 mamute animal extinto grande lanoso pré-histórico presa
🦏 rinoceronte animal
🦛 hipopótamo animal
🐭 rosto de camundongo animal ratinho rato
🐁 camundongo animal ratinho
🐀 rato animal ratazana
🐹 rosto de hamster animal
🐰 rosto de coelho animal
🐇 coelho animal coelhinho da páscoa
🐿️ esquilo animal
🦫 castor animal dentuço represa
🦔 porco-espinho animal espinhoso ouriço
🦇 morcego animal vampiro
🐻 rosto de urso animal
🐻‍❄️ urso polar ártico branco
🐨 coala animal
🐼 rosto de panda animal
🦥 bicho-preguiça devagar lenta lentidão preguiçosa preguiçoso
🦦 lontra brincalhona pesca
🦨 gambá fedida fedido fedor
🦘 canguru animal austrália filhote joey marsupial pula pulo salto
🦡 animal incomodar ratel texugo de mel
🐾 patas animal patinhas de cachorro pegada de pata
🦃 animal ave peru de natal
🐔 galinha animal ave
🐓 galo animal ave
🐣 pintinho chocando animal ave bebê filhote galinha pinto
🐤 pintinho de perfil animal ave bebê filhote galinha pinto rosto de pintinho
🐥 pintinho de frente animal ave bebê fihote galinha pintinho olhando para frente pinto
🐦 pássaro animal
🐧 pinguim animal antartica frio
🕊️ pomba branca animal ave branca pássaro paz
🦅 águia pássaro
🦆 pato animal pássaro
🦢 cisne animal ave pássaro patinho feio
🦉 coruja pássaro sabedoria
🦤 dodô animal ave extinto grande maurício pássaro
🪶 pena leve pássaro plumagem voo
🦩 flamingo ave extravagante tropical
🦚 pavão animal ave colorido orgulhoso pavoa pomposo
🦜 papagaio animal ave fala pássaro pirata repete
🪽 asa angelical anjo ascender aviação celestial mitologia pássaro voando voar alto
🐦‍⬛ pássaro preto animal ave bico corvo gralha passarinho
🪿 animal ave bobo gansos grasno marreco pássaro pato
🐸 animal rosto de sapo
🐊 crocodilo animal jacaré
🐢 tartaruga animal
🦎 lagartixa animal lagarto réptil
🐍 cobra animal réptil serpente
🐲 rosto de dragão animal
🐉 dragão animal game of thrones
🦕 saurópode braquiosaurus braquiossauro brontossauro brontossuro dinossauro diplódoco diplodocus
🦖 tiranossauro rex dinossauro t-rex
🐳 baleia esguichando água animal esguicho
🐋 baleia animal mar oceano
🐬 golfinho animal oceano
🦭 foca animal marinho leão marinho leão-marinho oceano
🐟 animal pescar signo de peixes zodíaco
🐠 peixe tropical animal
🐡 baiacu animal peixe
🦈 tubarão peixe
🐙 polvo animal oceano octopus
🐚 caramujo animal concha do mar concha em espiral
🪸 coral mar mudança climática oceano recife
🪼 água-viva ai animal aquário ferrão invertebrado marinha medusa oceano queimadura tentáculos
🦀 caranguejo animal marinho signo de câncer zodíaco
🦞 lagosta animal bisque caldo fruto do mar garras
🦐 camarão animal comida crustáceo
🦑 lula animal comida molusco
🦪 ostra frutos do mar mergulho pérola
🐌 caracol animal escargot
🦋 borboleta beleza inseto
🐛 inseto animal centopeia lagarta
🐜 formiga animal inseto
🐝 abelha animal inseto natureza
🪲 besouro animal bicho inseto
🐞 joaninha animal inseto tipo de besouro
🦗 grilo gafanhoto inseto
🪳 animal baratas inseto nojento nojo praga
🕷️ aranha animal dias das bruxas halloween inseto
🕸️ teia de aranha halloween inseto
🦂 escorpião animal deserto inseto zodíaco
🦟 mosquito aedes aegypti amarela animal chicungunha dengue doença febre inseto malária pernilongo vírus zica
🪰 animal apodrecendo doença inseto larva mosca-varejeira praga
🪱 minhoca anelídeo animal parasita verme
🦠 micróbio ameba bactéria ciência vírus
💐 buquê aniversário flor planta romance
🌸 flor de cerejeira cereja planta primavera
💮 flor branca carimbo de flor carimbo de parabéns
🪷 beleza budismo calma flor de lótus hinduísmo índia paz pureza serenidade vietnã
🏵️ roseta flor amarela planta primavera
🌹 rosa flor
🥀 flor murcha morrendo murchando
🌺 hibisco flor planta primavera
🌻 girassol flor planta
🌼 florescer planta
🌷 tulipa flor
🪻 jacinto arbusto bluebonnet flor-crânio-do-dragão lavanda lilás lupinus planta primavera roxo violeta
🌱 muda de planta brotar broto planta jovem plantinha
🪴 vaso com planta casa chato decoração nutrir plantar samambaia sem utilidade
🌲 conífera árvore de pinheiro floresta natal pinheirinho
🌳 árvore caidiça árvore cheia desfolha natureza
🌴 árvore de palmeira coqueiro
🌵 cacto deserto natureza planta seca
🌾 planta de arroz comida espiga de arroz fazenda grãos planta do arroz
🌿 erva folha planta
☘️ irlanda irlandês planta trevo de três folhas
🍀 trevo de quatro folhas irlandês planta sorte sortudo
🍁 folha de bordo folha caída folha vermelha maple outono
🍂 folhas caídas cair outono
🍃 folha ao vento soprando
🪹 ninho vazio aninhando galhos lar passarinho pássaro
🪺 ninho com ovos aninhando galhos lar passarinho pássaro
🍄 cogumelo champignon fungo mario planta`,
  essen: `🍇 uvas fruta
🍈 melão fruta
🍉 melancia fruta
🍊 tangerina cítrica fruta laranja
🍋 azedo cítrico fruta lima limão siciliano
🍌 banana fruta
🍍 abacaxi comida fome fruta
🥭 manga comida fruta tropical
🍎 maçã vermelha fruta
🍏 maçã verde comida fome fruta
🍐 pera comida fome fruta
🍑 pêssego fruta
🍒 cereja comida fome frutas vermelhas
🍓 morango comida fome frutas vermelhas
🫐 mirtilos alimento azul baga blueberry comida fruta silvestre
🥝 kiwi comida fruta
🍅 tomate fruta fruto legume vegetal
🫒 azeitona alimento comida oliveira
🥥 coco fruta palmeira piña colada
🥑 abacate comida fruta
🍆 berinjela beringela comida legume vegetal
🥔 batata comida fome legume vegetal
🥕 cenoura comida fome legume salada vegetal
🌽 comida espiga de milho fome
🌶️ apimentada apimentado tempero
🫑 alimento capsicum comida pimenta pimentão verde vegetal
🥒 pepino comida fome legume picles salada vegetal
🥬 verdura alface bok choy comida couve hambúrguer repolho chinês salada
🥦 brócolis
🧄 alho tempero
🧅 cebola tempero
🥜 amendoim comida
🫘 feijões alimento comida feijão grão legume
🌰 castanha planta
🫚 gengibre cerveja comida erva especiaria natural raiz saúde tempero
🫛 vagem comida edamame ervilha grão legume leguminosa pé de feijão vegetal
🍞 pão de forma pão para fatiar restaurante torrada tostex
🥐 croissant café da manhã comida fome pão
🥖 baguete bisnaga comida pão francês
🫓 pão sírio alimento arepa comida lavash naan pão folha pita
🥨 pretzel pão torcido
🥯 bagel café da manhã chimia comida confeitaria pão rosca rosquinha
🥞 panquecas café da manhã comida crepes fome
🧇 waffle doce gofre wafel wafle
🧀 comida fome queijo suíço
🍖 carne com osso carne no osso churrasco restaurante
🍗 coxa de frango aves comida coxinha fome osso peru restaurante
🥩 corte de carne bife carne vermelha costela de cordeiro costeleta de porco
🥓 bacon comida fome toucinho
🍔 hambúrguer cheese burguer restaurante
🍟 batata frita comida fast food fome fritas lanchonete restaurante
🍕 pizza fatia restaurante
🌭 cachorro-quente cachorro quente hot dog pão com salsicha pão com vina
🥪 sanduíche pão de forma
🌮 comida mexicana mexicano tacos
🌯 burrito comida mexicana mexicano
🫔 tamale alimento comida enrolado mexicano milho pamonha
🥙 pão recheado comida kebab recheio wrap
🧆 falafel almôndega grão de bico
🥚 ovo comida fome
🍳 ovo frito comida culinária frigideira ovo estrelado restaurante
🥘 caçarola com comida fome paella panela rasa
🍲 panela ensopado restaurante tigela de comida
🫕 fondue alimento chocolate comida derretido panela queijo suíço
🥣 tigela com colher café da manhã cereal prato de sopa
🥗 salada verde comida fome restaurante
🍿 pipoca balde cinema
🧈 manteiga laticínio margarina
🧂 comida condimento sabor saleiro salgado
🥫 comida enlatada
🍱 almoço japonês caixa de bentô restaurante
🍘 biscoito de arroz bolacha de arroz cracker
🍙 arroz japonês bolinho de arroz comida fome onigiri restaurante
🍚 arroz cozido comida fome restaurante
🍛 arroz com curry curry e arroz restaurante
🍜 lámen comida fome miojo quentinha ramen restaurante sopa tigela de macarrão
🍝 espaguete comida fome italiano macarrão macarronada restaurante
🍠 batata assada batata-doce restaurante
🍢 oden frutos do mar no espetinho restaurante
🍣 sushi comida japonesa restaurante japonês sashimi
🍤 camarão frito camarão empanado restaurante tempura
🍥 bolinho de peixe croquete redemoinho restaurante
🥮 bolo lunar bolo da lua comida confeitaria festival chinês outono yuèbǐng
🍡 dango bolinho de mochi no espetinho bolinho japonês comida doce fome mochiko sobremesa
🥟 bolinho asiático chinês dumpling empanada gyōza jiaozi massa pierogi potsticker
🥠 biscoito da sorte biscoito chinês biscoito da fortuna profecia
🥡 caixa para viagem caixinha para levar delivery marmita
🍦 sorvete italiano doce fome sobremesa sorvete de casquinha sorvete de massa sorvete na casquinha
🍧 raspadinha de gelo restaurante sobremesa
🍨 sorvete creme gelo restaurante sobremesa
🍩 donut comida fome restaurante rosquinha sonho doce
🍪 biscoito bolacha comida cookie doce fome sobremesa
🎂 bolo de aniversário comemoração doce feliz aniversário festa
🍰 pão de ló de morango bolo recheado doce fatia de bolo restaurante sobremesa
🧁 cupcake açúcar bolinho bolo comida confeitaria confeito doce sobremesa torta
🥧 abóbora carne doce fatia de torta fruta maçã padaria recheio salgado
🍫 barra de chocolate doce fome
🍬 bala balinha doce
🍭 pirulito bala doce
🍮 pudim de leite pudim de ovos restaurante
🍯 pote de mel restaurante
🍼 mamadeira bebê leite leitinho mamar neném
🥛 copo de leite
☕ café cafeína cafezinho chá inverno quente
🫖 bule alimento bebida chá chaleira comida infusão
🍵 xícara de chá sem alça bebida chá verde
🍶 bar bebida garrafa e copo de saquê japonês restaurante
🍾 garrafa de champanhe aniversário bar champagne champanha cidra comemorar espumante estourar festa parabéns
🍷 bar bebida cálice de vinho restaurante taça
🍸 bar beber bebida cachaça happy hour martini restaurante taça de coquetel
🍹 bebida tropical bar coquetel de frutas drink happy hour restaurante
🍺 bar bebida caneca de cerveja chopp gelada happy hour restaurante
🍻 canecas de cerveja bar chope chopp restaurante
🥂 taças brindando brinde champagne champanhe comemoração tim-tim
🥃 copo bar bebida drink whisky
🫗 derramando líquido acabou acidente água bebida copo derramar derrubar fim ops pingar vazio
🥤 copo com canudo água refrigerante suco
🧋 chá perolado bebida bolha bubble tea comida leite pérola pobá
🧃 suco de caixa caixa de suco caixinha de suco suquinho
🧉 mate bebida cuia de chimarrão tereré
🧊 cubo de gelo gelado iceberg
🥢 hashi comida japonesa pauzinhos
🍽️ almoço faca fome garfo jantar prato com talheres ao lado restaurante
🍴 garfo e faca almoço comer comida fome jantar restaurante talheres
🥄 colher talher
🔪 faca de cozinha chef cozinhar
🫙 jarro armazenar condimento conserva jarra molho nada pote recipiente vazio vidro
🏺 ânfora ornamento chinês vaso chinês`,
  aktivitaeten: `🎃 abóbora de halloween comemoração dia das bruxas jack lanterna
🎄 árvore de natal comemoração pinheirinho
🎆 fogos de artifício ano novo comemoração
🎇 comemoração fogo de artifício vela estrela
🧨 bombinha artifício bomba chiando dinamite estourar explosivo faísca fogo luz pirotecnia roubada
✨ brilhos * brilhantes estrelas faíscas mágica
🎈 balão aniversário celebração comemoração festa parabéns
🎉 cone de festa alegria aniversário celebrar comemoração eba oba parabéns
🎊 confete bola celebração comemoração eba oba parabéns
🎋 árvore de tanabata comemoração estrelas festival japonesa papel tiras
🎍 decoração de pinhos bambu comemoração decoração de pinhas japonês
🎎 bonecas japonesas comemoração festival japanesas japonês
🎏 bandeira de carpas comemoração koinobori
🎐 carrilhão de vento sino som
🎑 cerimônia de contemplação da lua comemoração
🧧 envelope vermelho boa sorte dinheiro hóngbāo lai see presente
🎀 laço de fita comemoração presente
🎁 presente comemoração embrulhado mimo
🎗️ fita de lembrete celebração comemoração laço
🎟️ ingresso de cinema entrada ticket
🎫 ingresso entretenimento
🎖️ medalha militar condecoração prêmio
🏆 troféu campeão prêmio
🏅 medalha esportiva vitória
🥇 medalha de ouro 1o. lugar 1º. lugar vitória
🥈 medalha de prata 2o. lugar 2º. lugar segundo
🥉 medalha de bronze 3o. lugar 3º. lugar terceiro
⚽ bola de futebol jogar
⚾ bola de beisebol esportes
🥎 softbol bola esporte luva softball
🏀 bola de basquete cesta esporte jogo
🏐 bola de vôlei jogar jogo
🏈 bola de futebol americano esporte super bowl
🏉 bola de rugby americano esporte futebol
🎾 tênis bola esporte raquete
🥏 frisbee disco esporte ultimate voador
🎳 boliche bola jogo strike
🏏 críquete betes bola jogo taco
🏑 hóquei de campo bola jogo taco
🏒 hóquei no gelo disco jogo taco
🥍 lacrosse bastão bola esporte gol raquete taco
🏓 pingue-pongue mesa pingpong raquete tênis
🏸 badminton jogo peteca raquete
🥊 luva de boxe esporte luta
🥋 quimono de artes marciais esporte faixa judô karatê preta taekwondo uniforme
🥅 esporte futebol goleira goleiro rede
⛳ bandeira no buraco esporte golfe
⛸️ patins de gelo patinação
🎣 entretenimento peixe pescador pescaria recreação vara
🤿 máscara de mergulho esnórquel mergulhador scuba snorkeling
🎽 camiseta de corrida esporte faixa
🎿 bota esporte esquiar neve
🛷 trenó neve tobogã
🥌 pedra de curling jogo
🎯 no alvo certeiro dardos jogo mira mosca tiro
🪀 ioiô brinquedo flutua
🪁 pipa papagaio planar voar
🔫 pistola d’água arma ferramenta revólver
🎱 bilhar bola oito jogo
🔮 bola de cristal adivinhação destino futuro prever
🪄 varinha mágica bruxa condão magia mago
🎮 videogame controle jogos playstation xbox
🕹️ joystick atari controle jogo videogame
🎰 caça-níquel aposta azar cassino jogo máquina
🎲 jogo de dado dados sorte
🧩 quebra-cabeça dica encaixe peça
🧸 ursinho de pelúcia bichinho brinquedo enchimento urso
🪅 pinhata cinco de maio comemoração doce festa festival
🪩 globo de espelhos balada boate bola brilho dançar discoteca espelhado festa night
🪆 boneca russa matriosca matrioska
♠️ naipe de espadas baralho carta jogo
♥️ naipe de copas baralho carta jogo s2
♦️ naipe de ouros baralho carta jogo
♣️ naipe de paus baralho carta jogo
♟️ peão de xadrez truque
🃏 curinga baralho carta coringa jogo joker
🀄 dragão vermelho de mahjong jogo peça
🎴 carta de flores carta de baralho hanafuda jogo de baralho
🎭 máscara arte ator atriz drama dramática entretenimento espetáculo peça performance teatro
🖼️ quadro emoldurado arte museu pintura
🎨 paleta de tintas arte artista artística museu pintor pintura
🧵 carretel agulha barbante costura linha
🪡 agulha de costura alfaiataria bordados linha pontos suturas vagonite
🧶 novelo bola crochê lã tricô tricotar
🪢 nó amarrar corda cordel emaranhado fio laço marinheiro`,
  reisen: `🌍 globo mostrando europa e áfrica terra
🌎 globo mostrando as américas terra
🌏 globo mostrando ásia e oceania austrália planeta terra
🌐 globo com meridianos
🗺️ mapa-múndi geografia mundo
🗾 mapa do japão
🧭 bússola magnética direção ímã magnético navegação norte orientação pontos cardeais
🏔️ montanha com neve alpes frio
⛰️ montanha natureza
🌋 vulcão erupção vulcânica lava natureza
🗻 monte fuji montanha
🏕️ acampamento barraca
🏖️ praia e guarda-sol
🏜️ deserto clima seco
🏝️ ilha deserta palmeira praia
🏞️ parque nacional parque com rio reserva florestal
🏟️ estádio arena
🏛️ prédio grego arquitetura clássico
🏗️ construção guindaste obra
🧱 tijolo argamassa argila cimento muro parede terra
🪨 pedra pedregulho pesado rocha seixo sólido
🪵 lenha madeira serrada tora tronco
🛖 cabana abrigo casa yurt
🏘️ casas
🏚️ casa abandonada
🏠 casa construção domicílio lar residência
🏡 casa com jardim construção lar
🏢 edifício comercial escritório
🏣 correio japonês oriental prédio
🏤 correio europeu prédio
🏥 hospital doente internado médico prédio
🏦 banco prédio
🏨 hotel prédio
🏩 motel amor hotel prédio
🏪 loja de conveniência 24 horas 24h prédio
🏫 colégio prédio da escola
🏬 loja de departamentos estabelecimento comercial
🏭 fábrica prédio
🏯 castelo japonês pagoda pagode prédio
🏰 castelo europeu castelo medieval prédio
💒 capela de casamento romance
🗼 torre de tóquio japão
🗽 estátua da liberdade
⛪ igreja capela cristão missa prédio religião
🕌 mesquita islã muçulmano religião
🛕 templo hindu
🕍 sinagoga judaísmo judeu judia religião templo
⛩️ santuário japonês oriental religião xintoísmo
🕋 caaba islã muçulmano religião
⛲ fonte água chafariz praça
⛺ barraca acampamento acampar
🌁 enevoado bruma cerração neblina névoa nevoeiro
🌃 noite estrelada cidade à noite estrelas prédios
🏙️ cidade prédios urbano
🌄 aurora sobre montanhas nascer do sol sobre as montanhas sol da manhã
🌅 aurora sobre água amanhecer natureza oceano rio sol da manhã sol nascendo
🌆 cidade ao anoitecer paisagem pôr do sol prédio
🌇 anoitecer calor cidade entardecer pôr do sol sobre prédios
🌉 ponte à noite pontilhão
♨️ chamas calor fogo fumaça quente
🎠 cavalo de carrossel entretenimento parque de diversão
🛝 escorregador brincar brinquedo escorregar parque de diversões parquinho playground
🎡 roda gigante entretenimento parque de diversões
🎢 montanha russa entretenimento parque de diversões parque temático
💈 barbearia barber pole cortar cabelo poste de barbeiro
🎪 entretenimento lona de circo tenda
🚂 locomotiva trem vapor veículo
🚃 vagão de trem bonde elétrico ferroviário transporte trólebus veículo
🚄 trem de alta velocidade bala japonês trens veículo veloz
🚅 trem de alta velocidade japonês bala ferrovia japão veloz viagem
🚆 trem ferrovia veículo
🚇 metrô trem túnel subterrâneo veículo
🚈 trem urbano chegada cheguei leve veículo
🚉 estação de trem metrô
🚊 bonde elétrico trólebus veículo
🚝 monotrilho trem veículo
🚞 estrada de ferro na montanha carro teleférico veículo
🚋 bonde elétrico carro trólebus veículo
🚌 ônibus transporte público veículo
🚍 ônibus se aproximando veículo
🚎 trólebus bonde elétrico ônibus movido a eletricidade veículo
🚐 van mini ônibus veículo veraneio
🚑 ambulância veículo
🚒 carro do corpo de bombeiros caminhão do corpo de bombeiros fogo incêndio veículo
🚓 viatura policial carro patrulha polícia veículo
🚔 viatura policial se aproximando polícia veículo
🚕 táxi veículo
🚖 táxi se aproximando chegada transporte veículo
🚗 carro automóvel veículo
🚘 carro se aproximando automóvel carona chegada veículo
🚙 suv carro trailer veículo recreacional
🛻 caminhonete automóvel caçamba caminhão carro picape pick-up pickup transporte veículo
🚚 caminhão de entrega veículo
🚛 caminhão articulado semi trailer veículo
🚜 trator obra veículo
🏎️ carro de corrida automobilismo
🏍️ motocicleta corrida veículo
🛵 scooter monareta motinho motoca
🦽 cadeira de rodas manual acessibilidade
🦼 cadeira de rodas motorizada acessibilidade
🛺 automóvel riquixá autorriquixá tuk tuk
🚲 bicicleta bike veículo
🛴 patinete brinquedo
🛹 skate rodinhas skatista
🛼 patins de rodas esporte patinação roller
🚏 ponto de ônibus busão transporte público
🛣️ estrada caminho viagem viajar
🛤️ trilhos trem
🛢️ barril de óleo lata latão
⛽ posto de gasolina abastecer álcool bomba combustível
🛞 roda carro círculo direção girar pneu veículo volante
🚨 sirene carro da polícia farol policial luz de viatura policial luz giratória
🚥 semáforo horizontal cruzamento luz sinaleira trânsito
🚦 semáforo vertical cruzamento luz sinaleira trânsito
🛑 sinal de pare
🚧 símbolo para em construção”
⚓ âncora marinha navegar sinal
🛟 boia colete flutuar guarda-vidas guardar nadar resgate salva-vidas segurança
⛵ barco a vela iate navegar oceano praia resort
🛶 canoa barco
🚤 lancha barco férias praia veículo verão
🛳️ cruzeiro barco embarcação navio passageiros veículo
⛴️ balsa barco ferry boat ferry-boat navegar
🛥️ barco lancha motor navio veículo
🚢 navio aquático barco cruzeiro férias veículo viagem
✈️ avião aéreo veículo viajar voar voo
🛩️ avião pequeno aéreo jatinho jato veículo
🛫 avião decolando decolar férias fui partindo partiu viagem viajando
🛬 avião aterrissando aterrissagem chegando pousando veículo voltando
🪂 asa-delta paraquedista parasail saltar de paraquedas
💺 assento cadeira poltrona
🚁 helicóptero veículo viagem viajar voo
🚟 estrada de ferro suspensa suspensão trem veículo
🚠 teleférico de montanha bonde cabo suspenso usado em teleféricos nas montanhas teleférico na montanha veículo
🚡 teleférico aérea bonde gôndola linha veículo
🛰️ satélite antena espaço
🚀 foguete espaço veículo
🛸 disco voador alienígena et extra óvni terrestre
🛎️ sineta hotel portaria sino
🧳 mala bagagem rodinhas viagem
⌛ ampulheta areia tempo
⏳ ampulheta contando o tempo areia cheia em cima hora relógio
⌚ relógio de pulso hora tempo
⏰ despertador alarme atrasada atrasado hora horário relógio
⏱️ cronômetro relógio tempo
⏲️ relógio temporizador cronômetro timer
🕰️ relógio de mesa relógio antigo
🕛 12 horas 12h00 doze meia-noite meio-dia relógio
🕧 doze e meia 12h30 relógio
🕐 1 hora 13h 1h00 relógio uma
🕜 uma e meia 130 1330 13h30 1h30 relógio
🕑 2 horas 14h 2h00 duas relógio
🕝 duas e meia 230 2h30 relógio
🕒 3 horas 15h 300 3h00 horário relógio três
🕞 três e meia 330 3h30 relógio
🕓 4 horas 400 4h00 horário quatro relógio
🕟 quatro e meia 4h30 relógio
🕔 5 horas 5h00 cinco relógio
🕠 cinco e meia 17h30 5h30 relógio
🕕 6 horas 18h 6h00 relógio seis
🕡 seis e meia 18h30 6h30 relógio
🕖 7 horas 19h 7h00 relógio sete
🕢 sete e meia 730 7h30 relógio
🕗 8 horas 800 8h00 oito relógio
🕣 oito e meia 830 8h30 relógio
🕘 9 horas 21h 9h00 nove relógio
🕤 nove e meia 930 9h30 hora relógio
🕙 10 horas 10h00 22h dez relógio
🕥 dez e meia 10h30 22h30 relógio
🕚 11 horas 1100 11h00 onze relógio
🕦 onze e meia 11h30 23h30 relógio
🌑 lua nova escuro lua negra noite
🌒 lua crescente côncava noite
🌓 lua de quarto crescente
🌔 lua crescente convexa
🌕 lua cheia luar
🌖 lua minguante convexa
🌗 lua de quarto minguante
🌘 lua minguante côncava
🌙 lua crescente
🌚 rosto da lua nova lua nova com rosto
🌛 rosto da lua de quarto crescente noite
🌜 rosto da lua de quarto minguante lua com rosto quarto minguante com rosto
🌡️ termômetro clima temperatura tempo
☀️ clima dia claro raios solar tempo
🌝 rosto da lua cheia lua cheia com rosto lua com rosto
🌞 rosto do sol praia
🪐 planeta com anéis saturnino saturno
⭐ estrela branca média amarela astronomia
🌟 estrela brilhante brilho cintilante luminosa reluzente
🌠 estrela cadente cai
🌌 via láctea céu espaço estrelado
☁️ nuvem clima
⛅ sol por trás das nuvens clima nublado nuvem
⛈️ chuva com trovão clima nuvem relâmpago temporal
🌤️ sol com nuvens clima ensolarado nublado nuvem
🌥️ nublado clima nuvem sol
🌦️ sol com chuva clima nuvem
🌧️ nuvem com chuva chovendo clima
🌨️ nuvem com neve clima frio
🌩️ nuvem com relâmpago clima nuvem com trovão
🌪️ tornado clima furacão nuvem
🌫️ nevoeiro clima furacão neblina nuvem
🌬️ rosto de vento clima nuvem soprar sopro
🌀 ciclone clima espiral furacão tonto twister zonzo
🌈 arco-íris chuva clima gay lésbica lgbtqia+ natureza orgulho queer transgênero
🌂 guarda-chuva fechado chuvoso
☂️ guarda-chuva acessório clima sombrinha aberta
☔ sombrinha na chuva acessório clima gotas guarda-chuva
⛱️ guarda-sol chuva clima praia sombra sombrinha
⚡ alta tensão eletricidade natureza perigo relâmpago sinal
❄️ floco de neve clima frio
☃️ boneco de neve clima frio inverno
⛄ boneco de neve sem neve frio inverno
☄️ cometa espaço estrela cadente meteoro satélite
🔥 fogo chama
💧 com suor engraçado gota de suor
🌊 onda água mar oceano praia surfe tsunami`,
  objekte: `👓 óculos acessório
🕶️ óculos escuros óculos de sol
🥽 óculos de proteção mergulho natação olhos ski soldagem
🥼 jaleco cientista dr. experiência experimento médico roupa
🦺 colete salva-vidas emergência refletivo segurança
👔 gravata acessório roupa
👕 camiseta camisa roupa
👖 jeans calça roupa
🧣 cachecol frio inverno pescoço
🧤 luvas inverno mão
🧥 casaco agasalho blusa frio jaqueta
🧦 meias meião
👗 vestido peça única roupa
👘 quimono roupa vestir
🥻 sari índia indiana roupa vestido
🩱 maiô banho nadar praia roupa
🩲 cueca banho íntima nadar praia roupa sunga
🩳 shorts banho bermuda nadar praia roupa
👙 biquíni banho piscina praia roupa
👚 roupas femininas azul blusa camiseta
🪭 leque dobrável abanar arejar balançar calor dança flertar quente refrescar timidez
👛 bolsinha acessório bolsa moeda niqueleira porta rosa
👜 bolsa de mão acessório fashion mala
👝 bolsa pequena acessório carteira fashion
🛍️ sacolas de compras presente shopping
🎒 mochila bolsa escola viagem viajar
🩴 chinelo alpargatas piscina praia rasteirinha sandália
👞 sapato masculino acessório sapatos
👟 tênis de corrida acessório correr esportivo sapato
🥾 bota de trekking acampamento acampar caminhada marrom mochilão natureza sapato trilha
🥿 confortável sapatilha de balé sapato sem fivela
👠 sapato de salto alto acessório chique fashion moda mulher scarpin
👡 sandália feminina acessório feminino médio salto
🩰 sapatilha de balé bailarina dança
👢 bota feminina acessório calçado médio salto
🪮 pente de cabelo afro crespo pente garfo pentear retrô
👑 coroa acessório família real game of thrones medieval rainha realeza reinado
👒 chapéu feminino acessório fashion
🎩 cartola chapéu chique entretenimento roupa
🎓 chapéu de formatura capelo comemoração
🧢 boné de beisebol chapéu
🪖 capacete militar exército guerra guerreiro soldado
⛑️ capacacete de socorrista ajuda branca capacete cruz primeiros resgate rosto salvamento socorros vermelho
📿 rosário de oração acessório religião reza terço
💄 batom cosméticos makeup maquiagem vermelho
💍 anel diamante romance
💎 pedra preciosa diamante joia
🔇 alto-falante silenciado calar mudo mute quieto silenciar silêncio som
🔈 alto-falante com volume baixo mudo música silêncio som
🔉 alto-falante com volume médio baixo diminuir som
🔊 alto-falante com volume alto gritar música som
📢 buzina alto-falante aviso comunicado discurso gritar megafone
📣 megafone aplausos comunicação
📯 corneta postal correios
🔔 sino capela
🔕 sino silenciado mudo notificação proibido quieto sem som silêncio silencioso
🎼 partitura musical música
🎵 nota musical música
🎶 notas musicais música
🎙️ microfone de estúdio música
🎚️ controle de volume música
🎛️ botões giratórios controle música
🎤 microfone cantar entretenimento karaokê música
🎧 fones de ouvido entretenimento música som
📻 rádio radiola som vídeo
🎷 saxofone instrumento musical música
🎺 trompete instrumento musical música
🪗 acordeão concertina instrumento música sanfona
🎸 guitarra instrumento musical música
🎹 teclado musical instrumento musical música piano
🎻 violino instrumento musical música
🪕 banjo cordas instrumento música
🥁 tambor baquetas música percussão
🪘 tambor comprido atabaque batida conga instrumento percussão ritmo
🪇 maracás chacoalhar chocalho dança festa instrumento maracas mexer música percussão
🪈 flauta banda flautim instrumento marcial música orquestra pífano pife sopro tubo
📱 telefone celular telefone móvel
📲 telefone celular com seta chamada fazer ligar receber smartphone
☎️ telefone no gancho
📞 aparelho de telefone comunicação
📟 pager comunicação
📠 comunicação máquina de fax
🔋 pilha bateria
🪫 pouca bateria acabando cansado descarregada eletrônico energia fim fraca pilha sem
🔌 tomada elétrica cabo eletricidade energia plugue
💻 laptop computador notebook pc pessoal trabalho
🖥️ computador de mesa desktop monitor
🖨️ impressora acessório computador documento impressão imprimir
⌨️ teclado acessório computador digitação
🖱️ mouse acessório computador
🖲️ trackball acessório bolinha computador mouse
💽 minidisc computação disco hd md rígido
💾 disquete computador disco flexível
💿 cd blu-ray computador disco dvd óptico
📀 dvd blu-ray cd computador disco óptico
🧮 ábaco calculadora cálculo matemática número
🎥 câmera de cinema entretenimento filmar filme hollywood
🎞️ rolo de filmes cinema
📽️ projetor de filmes cinema vídeo
🎬 claquete cena entretenimento filme tomada
📺 televisão canal tv vídeo
📷 câmera foto selfie vídeo
📸 câmera com flash fotografia vídeo
📹 câmera de vídeo filmadora
📼 videocassete fita vhs vídeo
🔍 lupa para a esquerda aumento busca ferramenta lente pesquisa procura
🔎 lupa para a direita aumento busca ferramenta lente pesquisa procura
🕯️ vela acesa luz
💡 lâmpada elétrica luz quadrinhos tenho uma ideia
🔦 lanterna elétrica ferramenta luz
🏮 lanterna vermelha de papel bar izakaya restaurante
🪔 lâmpada de óleo diya
📔 caderno decorado agenda capa decoração escola livro
📕 livro fechado apostila
📖 livro aberto biblioteca leitura lendo ler livraria
📗 livro verde biblioteca caderno colégio escola estudar lendo ler livraria
📘 livro azul apostila escola estudo leitura
📙 livro laranja apostila cartilha
📚 livros biblioteca estudando estudar leitura lendo ler livraria
📓 caderno folhas
📒 livro contábil caderno
📃 página dobrada dobrado documento papel
📜 pergaminho rolo de papel
📄 página voltada para cima documento oficial papel
📰 jornal notícias
🗞️ jornal enrolado notícias
📑 marcadores de página marcar
🔖 marcador de página livro
🏷️ etiqueta identificar rótulo
🪙 moeda dinheiro dólar euro metal prata real rica rico tesouro
💰 saco de dinheiro dólares
💴 nota de iene cédula dinheiro grana moeda
💵 nota de dólar dinheiro moeda nota bancária
💶 nota de euro cédula dinheiro grana moeda
💷 nota de libra cédula dinheiro grana moeda
💸 dinheiro voando asas banco cédula dinheiro indo embora nota
💳 cartão de crédito banco débito dinheiro
🧾 recibo contabilidade escrituração evidência fatura prova
💹 gráfico subindo com iene ascendente ascensão crescimento dinheiro iene em alta mercado
✉️ envelope carta correspondência e-mail email
📧 e-mail carta comunicação correspondência
📨 envelope chegando carta comunicação correspondência e-mail nova recebida
📩 envelope com seta carta comunicação correspondência e-mail email
📤 bandeja de saída caixa comunicação correspondência enviada
📥 bandeja de entrada caixa comunicação correspondência e-mail email recebida recebido
📦 pacote caixa embrulho
📫 caixa de correio fechada com bandeira levantada correspondência
📪 caixa de correio fechada com bandeira abaixada correspondência vazia
📬 caixa de correio aberta com bandeira levantada caixa de correspondência aberta com bandeira levantada
📭 caixa de correio aberta com bandeira abaixada caixa de correspondência aberta com bandeira abaixada caixa de correspondência aberta e vazia
📮 caixa de correio carta correspondência enviar
🗳️ urna eleitoral com cédula eleição votar voto
✏️ lápis
✒️ ponta de caneta tinteiro preto tinta
🖋️ caneta tinteiro destro
🖊️ caneta esferográfica tinteiro
🖌️ pincel pintando pintar
🖍️ giz de cera desenho vermelho
📝 memorando anotações caderno comunicação lápis notas
💼 maleta mala pasta
📁 pasta de arquivos
📂 pasta de arquivos aberta abrir
🗂️ divisores de pastas arquivo índice organizador
📅 calendário datas
📆 calendário com folhas destacáveis data destacável dia páginas várias
🗒️ bloco espiral caderno
🗓️ calendário espiral bloco data
📇 índice de cartões
📈 gráfico subindo diagrama gráfico de tendência de crescimento
📉 gráfico caindo diagrama gráfico de tendência negativa
📊 gráfico de barras diagrama
📋 prancheta anotações
📌 tacha alfinete
📍 tacha redonda alfinete localização mapa
📎 clipe de papel
🖇️ clipes de papel conectados
📏 régua reta
📐 régua triangular geometria matemática triângulo
✂️ tesoura aberta cortar ferramenta
🗃️ caixa de arquivos cartão documentos ficheiro
🗄️ gavetas de escritório arquivo gabinete
🗑️ lixeira cesto lixo
🔒 cadeado fechado trancado
🔓 cadeado aberto destrancado
🔏 cadeado com caneta privacidade privado tinteiro
🔐 cadeado fechado com chave seguro trancado
🔑 chave senha trancado trancar
🗝️ chave antiga fechadura
🔨 martelo construção ferramenta martelada reparo
🪓 machado cortar madeira partir
⛏️ picareta ferramenta mineração
⚒️ martelo e picareta ferramenta geologia
🛠️ martelo e chave-inglesa ferramenta
🗡️ adaga arma faca
⚔️ espadas cruzadas arma batalha guerra
💣 bomba emoção engraçado explosão explosivo perigo
🪃 bumerangue aborígene arma austrália rebote repercussão
🏹 arco e flecha arma sagitário zodíaco
🛡️ escudo arma
🪚 serrote carpinteiro cortar ferramenta madeira serrar
🔧 chave inglesa ferramenta obra reforma
🪛 chave de fenda ferramenta
🔩 porca e parafuso construção ferramenta
⚙️ engrenagem ferramenta
🗜️ braçadeira compressão ferramenta morsa torno
⚖️ balança ferramenta justiça libra peso zodíaco
🦯 bengala para cegos acessibilidade cega cegueira deficiente visual
🔗 link anéis corrente dois símbolo vínculo
⛓️ correntes metal
🪝 gancho atração para venda bandido curva pegar prender
🧰 caixa de ferramentas mecânico vermelha
🧲 ímã atração ferradura magnético positivo-negativo
🪜 escada degrau mão subir
⚗️ alambique ferramenta química
🧪 tubo de ensaio ciência experiência experimento laboratório química químico
🧫 placa de petri bactéria biologia biologista biólogo ciência cultura laboratório
🧬 dna biologista biólogo código evolução gene genética genético vida
🔬 microscópio ciência ferramenta microscópico
🔭 telescópio ciência ferramenta
📡 antena parabólica comunicação satélite
💉 seringa agulha injeção médico remédio vacinação
🩸 gota de sangue doação medicina menstruação sangrar
💊 comprimido cápsula medicina médico pílula remédio
🩹 atadura adesiva bandaid bandeide curativo
🩼 muleta ajuda bastão bengala deficiência desculpa lesão machucar mobilidade
🩺 estetoscópio coração médica medicina médico tum tum
🩻 raio x doutor esqueleto médico ossos radiografia
🚪 porta fechada
🛗 elevador acessibilidade descer elevar subir
🪞 espelho espéculo maquiagem refletor reflexão reflexo
🪟 janela abertura fresco quadro transparente vidro vista
🛏️ cama dormir hotel sono
🛋️ sofá e luminária hotel lâmpada
🪑 cadeira assento sentar
🚽 vaso sanitário banheiro patente privada toalete
🪠 desentupidor banheiro cocô encanador fezes sanitário sucção vaso
🚿 chuveiro água banho ducha
🛁 banheira banho
🪤 ratoeira armadilha atrair isca prender queijo
🪒 lâmina afiada afiado barbeador barbear depilar gilete raspar
🧴 frasco de loção condicionador creme hidratante protetor shampoo solar xampu
🧷 alfinete de segurança fralda punk rock
🧹 vassoura bruxa limpar limpeza varrer
🧺 cesta agrícola agricultura lavanderia lavoura piquenique roupa suja
🧻 rolo de papel higiênico toalha
🪣 balde baldinho barril
🧼 banho barra espuma limpar limpeza saboneteira
🫧 bolhas aquática aquático arroto embaixo d’água flutuar limpo pérolas sabão
🪥 escova de dentes banheiro dental higiene limpeza
🧽 esponja absorção absorvente encharcar limpeza porosa poroso
🧯 extintor de incêndio apagar extinguir fogo
🛒 carrinho de compras supermercado
🚬 cigarro fumante fumo símbolo para é permitido fumar”
⚰️ caixão funerário funeral morte velório
🪦 lápide cemitério descanse em paz morto rip sepultura tumba túmulo
⚱️ urna funerária cinzas funeral morte
🧿 olho grego amuleto conta mau-olhado miçanga nazar talismã
🪬 hamsá amuleto fátima guia hamsa mão maria miriam palma proteção sorte
🗿 moai estátua moyai rosto
🪧 placa aviso cartaz demonstração letreiro piquete protesto sinal
🪪 cartão de identificação carta carteira crachá credenciais documento habilitação identidade licença motorista rg segurança`,
  symbole: `🏧 símbolo de caixa automático atm banco dinheiro eletrônico grana saque
🚮 símbolo de lixeira coloque o lixo no lixo lata
🚰 água potável beber símbolo torneira
♿ símbolo de cadeira de rodas acesso sinal
🚹 banheiro masculino homem lavatório símbolo toalete wc
🚺 banheiro feminino lavabo lavatório mulher símbolo toalete wc
🚻 banheiro lavabo sanitário símbolo toalete
🚼 símbolo de bebê fralda fraldário trocar
🚾 wc latrina lavabo privada toalete vaso sanitário
🛂 controle de passaportes
🛃 alfândega aduana aduaneira bens federal impostos receita
🛄 restituição de bagagem aeroporto área bagagens esteira férias mala recolhimento viagem
🛅 depósito de bagagem esquecida malas serviço
⚠️ aviso atenção cuidado sinal
🚸 crianças atravessando pedestre símbolo tráfego
⛔ entrada proibida entre não placa proibido sinal trânsito
🚫 proibido entrada não proibida símbolo sinal
🚳 proibido andar de bicicleta não permitidas sem
🚭 proibido fumar cigarro não é permitido fumar símbolo
🚯 proibido jogar lixo no chão não jogue lixo no chão símbolo
🚱 água não potável consumo imprópria proibido seco sem
🚷 proibida a passagem de pedestres não permitidos proibido
📵 proibido o uso de telefone celular não permitidos sem smartphone
🔞 proibido para menores de 18 anos dezoito idade restrição
☢️ radioativo perigo radiação radiativo símbolo sinal
☣️ risco biológico ciência perigo resíduos biológicos
⬆️ seta para cima cardinal direção norte
↗️ seta para cima e para a direita diagonal direção flecha intercardinal nordeste superior
➡️ seta para a direita direção flecha leste
↘️ seta para baixo e para a direita diagonal direção flecha inferior intercardinal sudeste
⬇️ seta para baixo abaixo cardinal direção embaixo flecha sul
↙️ seta para baixo e para a esquerda diagonal direção flecha inferior intercardinal sudoeste
⬅️ seta para a esquerda atrás direção flecha oeste voltar
↖️ seta para cima e para a esquerda diagonal superior esquerda direção flecha intercardinal noroeste seta para esquerda superior
↕️ seta para cima e para baixo flecha vertical
↔️ seta para esquerda e direita flecha horizontal lados
↩️ seta curva da direita para a esquerda flecha retorno seta curva da direita para esquerda voltar à esquerda
↪️ seta curva da esquerda para a direita flecha retorno seta curva da esquerda para direita voltar à direita
⤴️ seta para a direita curvada para cima flecha seta curva de baixo para cima seta para cima
⤵️ seta para a direita curvada para baixo embaixo flecha seta curva de cima para baixo seta para baixo
🔃 setas verticais no sentido horário flechas setas em sentido horário na vertical símbolo de recarregar
🔄 botão de setas em sentido anti-horário atualizar botão de setas no sentido anti-horário
🔙 seta back flecha seta para voltar voltar com seta para a esquerda
🔚 seta end fim com seta para a esquerda final seta para ir para o fim
🔛 seta on! flecha marca seta on”
🔜 seta soon soon” com seta para a direita em breve flecha símbolo soon”
🔝 seta top símbolo top top com seta para cima
🛐 local de culto local sagrado oração religião reza
⚛️ símbolo de átomo ateu símbolo do ateísmo
🕉️ om hindu religião
✡️ estrela de davi judaico judeu religião
☸️ roda do dharma budista religião
☯️ yin yang religião taoistas yin-yang
✝️ cruz latina cristão religião
☦️ cruz ortodoxa cristão religião
☪️ estrela e lua crescente muçulmano religião símbolo islã
☮️ símbolo da paz
🕎 menorá candelabro judeu castiçal judaísmo memorah religião
🔯 estrela de seis pontas adivinhação destino
🪯 khanda deg tegh fateh fé khalsa religião sikhismo siquismo
♈ signo de áries carneiro zodíaco
♉ signo de touro boi zodíaco
♊ signo de gêmeos zodíaco
♋ signo de câncer caranguejo zodíaco
♌ signo de leão zodíaco
♍ signo de virgem zodíaco
♎ signo de libra balança justiça signo de virgem zodíaco
♏ signo de escorpião zodíaco
♐ signo de sagitário arqueiro zodíaco
♑ signo de capricórnio cabra zodíaco
♒ signo de aquário água zodíaco
♓ signo de peixes zodíaco
⛎ signo de ofiúco cobra ophiuchus serpente zodíaco
🔀 botão de músicas aleatórias flechas setas cruzadas em direção à direita
🔁 botão de repetir flechas setas em sentido horário
🔂 botão de repetir uma única faixa repetir uma vez setas em sentido horário com número 1
▶️ botão reproduzir play seta para a direita triângulo
⏩ botão avançar flechas passar para a frente rápido seta dupla para a direita
⏭️ botão de próxima faixa avançar flechas duplas passar para frente próxima cena seta dupla para a direita
⏯️ botão de reproduzir ou pausar pause play seta para a direita triângulo
◀️ botão de voltar seta para a esquerda triângulo
⏪ botão de retroceder seta dupla para a esquerda seta dupla para trás voltar
⏮️ botão de faixa anterior cena anterior flechas para esquerda seta dupla para a esquerda setas para a esquerda triângulo última faixa voltar
🔼 botão apontando para cima acima botão de triângulo apontando para cima seta vermelho
⏫ botão de avanço para cima flechas para cima seta dupla para cima
🔽 botão apontando para baixo botão de triângulo apontando para baixo seta vermelho
⏬ botão de avanço para baixo flechas para baixo retroceder rápido seta dupla para baixo
⏸️ botão pausar barra dupla pausado pause vertical
⏹️ botão parar quadrado stop
⏺️ botão gravar círculo
⏏️ botão ejetar
🎦 entretenimento filme símbolo do cinema
🔅 botão de diminuir brilho escurecer símbolo para reduzir brilho
🔆 botão de aumentar brilho símbolo para aumentar brilho
📶 barras de sinal antena com barras celular conexão força do sinal internet sinais de telefonia móvel telefone
🛜 sem fio banda larga computador conectividade internet ponto de acesso rede roteador smartphone wi-fi wifi wireless
📳 modo vibratório celular smartphone telefone vibração
📴 telefone celular desligado desligue o celular smartphone
♀️ símbolo de feminino mulher
♂️ símbolo de masculino homem
⚧️ símbolo transgênero
✖️ sinal de multiplicação × cancelar multiplicar x de multiplicação x preto
➕ símbolo de adição + cruz matemática sinal de maior sinal de mais somar
➖ símbolo de subtração - − diminuir matemática sinal de menos travessão
➗ símbolo de divisão ÷ dividir matemática sinal de divisão grande
🟰 sinal de igual conta iguais igualdade matemática resposta resultado
♾️ infinito eternidade ilimitado universal
‼️ dupla exclamação !! exclamação dupla explosão ponto de exclamação duplo pontuação
⁉️ exclamação com interrogação !? pergunta pontuação sinal
❓ ponto de interrogação vermelho ? pergunta pontuação sinal
❔ ponto de interrogação branco ? delineado pergunta pontuação sinal
❕ ponto de exclamação branco ! delineado mark pontuação sinal
❗ ponto de exclamação vermelho ! pontuação
〰️ travessão ondulado onda pontuação
💱 câmbio de moeda banco dinheiro
💲 cifrão dinheiro grana moeda símbolo do dólar em negrito
⚕️ símbolo da medicina bastão de asclépio esculápio
♻️ reclicar símbolo de reciclagem sólido universal sinal
⚜️ flor-de-lis cavaleiros símbolo
🔱 emblema de tridente âncora ferramenta navio símbolo de tridente
📛 crachá identificação nome
🔰 símbolo japonês de principiante folha verde e amarela símbolo japonês para iniciante verde e amarelo
⭕ círculo grande oco aro círculo vermelho vazio
✅ marca de seleção branca ✓ botão check completo feito marca de verificação grande verificado
☑️ caixa de seleção marcada com tique ✓ check feito marca de verificação cinza
✔️ marca de seleção ✓ check feito marca de verificação simples marcar selecionar
❌ xis × cancelar multiplicação multiplicar vermelho
❎ botão de xis × botão com x botão de caixa com x marcado multiplicar x em um quadrado verde x verde
➰ laço encaracolado loop onda ondulado volta
➿ loop encaracolado duas vezes duplo encaradolado onda ondulado
〽️ sinal japonês indicando início de música símbolo japonês de canto
✳️ asterisco de oito pontas * estrela
✴️ estrela de oito pontas *
❇️ faísca * cruz
©️ símbolo de copyright direitos autorais
®️ símbolo de registrado marca registrada r”
™️ símbolo de marca registrada marca registrada tm”
#️⃣ #
*️⃣ *
0️⃣ tecla 0 zero
1️⃣ tecla 1 um
2️⃣ tecla 2 dois
3️⃣ tecla 3 três
4️⃣ tecla 4 quatro
5️⃣ tecla 5 cinco
6️⃣ tecla 6 seis
7️⃣ tecla 7 sete
8️⃣ tecla 8 oito
9️⃣ tecla 9 nove
🔟 10
🔠 letras latinas maiúsculas abcd digitação inserir caracteres latinos maiúsculos
🔡 letras latinas minúsculas abcd caracteres latinos minúsculos digitação
🔢 1234 digitação inserir números
🔣 〒♪&% digitação inserir símbolos
🔤 letras latinas abc digitação inglês inserir alfabeto latino
🅰️ botão a (tipo sanguíneo) sangue tipo a tipo sanguíneo a
🆎 botão ab (tipo sanguíneo) sangue tipo ab tipo sanguíneo ab
🅱️ botão b (tipo sanguíneo) sangue tipo b tipo sanguíneo b
🆑 botão cl limpar símbolo do cl
🆒 botão cool legal símbolo cool”
🆓 botão free grátis gratuito símbolo free”
ℹ️ informação símbolo de informações
🆔 botão id identidade símbolo id”
Ⓜ️ círculo com a letra m
🆕 botão new novo símbolo
🆖 botão ng símbolo ng”
🅾️ botão o (tipo sanguíneo) sangue tipo o tipo sanguíneo o
🆗 botão ok sim símbolo ok”
🅿️ botão p estacionamento estacionar garagem de carros
🆘 botão sos ajuda símbolo sos” socorro
🆙 botão up! para cima símbolo up!”
🆚 botão vs símbolo vs” versus
🈁 botão japonês de aqui” katakana
🈂️ botão japonês de taxa de serviço” cobrança katakana
🈷️ botão japonês de quantidade mensal” ideograma valor
🈶 botão japonês de não gratuito” grátis ideograma isento taxa
🈯 botão japonês de reservado” ideograma
🉐 botão japonês de barganha” ideograma promoção
🈹 botão japonês de desconto” ideograma
🈚 botão japonês de gratuito” ideograma
🈲 botão japonês de proibido” ideograma
🉑 botão japonês de aceitável” ideograma
🈸 botão japonês de aplicação” aplicativo ideograma
🈴 botão japonês de nota mínima” ideograma
🈳 botão japonês de vago” ideograma
㊗️ botão japonês de parabéns” ideograma
㊙️ botão japonês de segredo” ideograma
🈺 botão japonês de aberto para negócios” ideograma
🈵 botão japonês de sem vagas” ideograma
🔴 bola vermelha círculo vermelho grande geométrico
🟠 círculo laranja
🟡 círculo amarelo
🟢 círculo verde
🔵 bolinha azul círculo azul grande geométrico
🟣 círculo roxo
🟤 círculo marrom
⚫ círculo preto geométrico
⚪ círculo branco geométrico
🟥 quadrado vermelho
🟧 quadrado laranja
🟨 quadrado amarelo
🟩 quadrado verde
🟦 quadrado azul anil
🟪 quadrado roxo púrpura
🟫 quadrado marrom
⬛ quadrado preto grande geométrico
⬜ quadrado branco grande geométrico
◼️ quadrado preto médio geométrico
◻️ quadrado branco médio geométrico
◾ quadrado preto médio menor geométrico
◽ quadrado branco médio menor geométrico
▪️ quadrado preto pequeno geométrico
▫️ quadrado branco pequeno geométrico
🔶 losango laranja grande diamante cor de laranja grande diamante laranja grande geométrico
🔷 losango azul grande balão diamante azul grande geométrico
🔸 losango laranja pequeno diamante cor de laranja pequeno diamante laranja pequeno geométrico
🔹 losango azul pequeno diamante azul pequeno geométrico
🔺 triângulo vermelho para cima geométrico triângulo vermelho apontando para cima triangulo vermelho para cima
🔻 triângulo vermelho para baixo geométrico triângulo vermelho apontando para baixo triangulo vermelho para baixo
💠 diamante com um ponto cômico dentro diamante com ponto formato de diamante geométrico
🔘 botão de opção geométrico rádio
🔳 botão quadrado branco e preto
🔲 botão quadrado preto e branco geométrico`,
  flaggen: `🏁 bandeira quadriculada chegada corrida esporte vitória
🚩 bandeira triangular informações localização poste vermelha vermelho
🎌 bandeiras cruzadas comemoração cruzar japão japonês
🏴 bandeira preta tremulando
🏳️ bandeira branca paz tremulando
🏳️‍🌈 bandeira do arco-íris bissexual gay lésbica lgbtqia orgulho transexual transgênero travesti
🏳️‍⚧️ bandeira transgênero azul claro branco rosa
🏴‍☠️ bandeira de pirata caveira osso saque tesouro
🇦🇨 bandeira ilha de ascensão
🇦🇩 bandeira andorra
🇦🇪 bandeira emirados árabes unidos
🇦🇫 bandeira afeganistão
🇦🇬 bandeira antígua e barbuda
🇦🇮 bandeira anguila
🇦🇱 bandeira albânia
🇦🇲 bandeira arménia
🇦🇴 bandeira angola
🇦🇶 bandeira antártida
🇦🇷 bandeira argentina
🇦🇸 bandeira samoa americana
🇦🇹 bandeira áustria
🇦🇺 bandeira austrália
🇦🇼 bandeira aruba
🇦🇽 bandeira alanda
🇦🇿 bandeira azerbaijão
🇧🇦 bandeira bósnia e herzegovina
🇧🇧 bandeira barbados
🇧🇩 bandeira bangladeche
🇧🇪 bandeira bélgica
🇧🇫 bandeira burquina faso
🇧🇬 bandeira bulgária
🇧🇭 bandeira barém
🇧🇮 bandeira burundi
🇧🇯 bandeira benim
🇧🇱 bandeira são bartolomeu
🇧🇲 bandeira bermudas
🇧🇳 bandeira brunei
🇧🇴 bandeira bolívia
🇧🇶 bandeira países baixos caribenhos
🇧🇷 bandeira brasil
🇧🇸 bandeira baamas
🇧🇹 bandeira butão
🇧🇻 bandeira ilha bouvet
🇧🇼 bandeira botsuana
🇧🇾 bandeira bielorrússia
🇧🇿 bandeira belize
🇨🇦 bandeira canadá
🇨🇨 bandeira ilhas dos cocos (keeling)
🇨🇩 bandeira congo-kinshasa
🇨🇫 bandeira república centro-africana
🇨🇬 bandeira congo-brazzaville
🇨🇭 bandeira suíça
🇨🇮 bandeira côte d’ivoire (costa do marfim)
🇨🇰 bandeira ilhas cook
🇨🇱 bandeira chile
🇨🇲 bandeira camarões
🇨🇳 bandeira china
🇨🇴 bandeira colômbia
🇨🇵 bandeira ilha de clipperton
🇨🇷 bandeira costa rica
🇨🇺 bandeira cuba
🇨🇻 bandeira cabo verde
🇨🇼 bandeira curaçau
🇨🇽 bandeira ilha do natal
🇨🇾 bandeira chipre
🇨🇿 bandeira chéquia
🇩🇪 bandeira alemanha
🇩🇬 bandeira diego garcia
🇩🇯 bandeira jibuti
🇩🇰 bandeira dinamarca
🇩🇲 bandeira domínica
🇩🇴 bandeira república dominicana
🇩🇿 bandeira argélia
🇪🇦 bandeira ceuta e melilha
🇪🇨 bandeira equador
🇪🇪 bandeira estónia
🇪🇬 bandeira egito
🇪🇭 bandeira sara ocidental
🇪🇷 bandeira eritreia
🇪🇸 bandeira espanha
🇪🇹 bandeira etiópia
🇪🇺 bandeira união europeia
🇫🇮 bandeira finlândia
🇫🇯 bandeira fiji
🇫🇰 bandeira ilhas falkland
🇫🇲 bandeira micronésia
🇫🇴 bandeira ilhas faroé
🇫🇷 bandeira frança
🇬🇦 bandeira gabão
🇬🇧 bandeira reino unido
🇬🇩 bandeira granada
🇬🇪 bandeira geórgia
🇬🇫 bandeira guiana francesa
🇬🇬 bandeira guernesey
🇬🇭 bandeira gana
🇬🇮 bandeira gibraltar
🇬🇱 bandeira gronelândia
🇬🇲 bandeira gâmbia
🇬🇳 bandeira guiné
🇬🇵 bandeira guadalupe
🇬🇶 bandeira guiné equatorial
🇬🇷 bandeira grécia
🇬🇸 bandeira ilhas geórgia do sul e sandwich do sul
🇬🇹 bandeira guatemala
🇬🇺 bandeira guame
🇬🇼 bandeira guiné-bissau
🇬🇾 bandeira guiana
🇭🇰 bandeira hong kong rae da china
🇭🇲 bandeira ilhas heard e mcdonald
🇭🇳 bandeira honduras
🇭🇷 bandeira croácia
🇭🇹 bandeira haiti
🇭🇺 bandeira hungria
🇮🇨 bandeira ilhas canárias
🇮🇩 bandeira indonésia
🇮🇪 bandeira irlanda
🇮🇱 bandeira israel
🇮🇲 bandeira ilha de man
🇮🇳 bandeira índia
🇮🇴 bandeira território britânico do oceano índico
🇮🇶 bandeira iraque
🇮🇷 bandeira irão
🇮🇸 bandeira islândia
🇮🇹 bandeira itália
🇯🇪 bandeira jersey
🇯🇲 bandeira jamaica
🇯🇴 bandeira jordânia
🇯🇵 bandeira japão
🇰🇪 bandeira quénia
🇰🇬 bandeira quirguistão
🇰🇭 bandeira camboja
🇰🇮 bandeira quiribáti
🇰🇲 bandeira comores
🇰🇳 bandeira são cristóvão e neves
🇰🇵 bandeira coreia do norte
🇰🇷 bandeira coreia do sul
🇰🇼 bandeira koweit
🇰🇾 bandeira ilhas caimão
🇰🇿 bandeira cazaquistão
🇱🇦 bandeira laos
🇱🇧 bandeira líbano
🇱🇨 bandeira santa lúcia
🇱🇮 bandeira listenstaine
🇱🇰 bandeira sri lanca
🇱🇷 bandeira libéria
🇱🇸 bandeira lesoto
🇱🇹 bandeira lituânia
🇱🇺 bandeira luxemburgo
🇱🇻 bandeira letónia
🇱🇾 bandeira líbia
🇲🇦 bandeira marrocos
🇲🇨 bandeira mónaco
🇲🇩 bandeira moldávia
🇲🇪 bandeira montenegro
🇲🇫 bandeira são martinho (saint-martin)
🇲🇬 bandeira madagáscar
🇲🇭 bandeira ilhas marshall
🇲🇰 bandeira macedónia do norte
🇲🇱 bandeira mali
🇲🇲 bandeira mianmar (birmânia)
🇲🇳 bandeira mongólia
🇲🇴 bandeira macau rae da china
🇲🇵 bandeira ilhas marianas do norte
🇲🇶 bandeira martinica
🇲🇷 bandeira mauritânia
🇲🇸 bandeira monserrate
🇲🇹 bandeira malta
🇲🇺 bandeira maurícia
🇲🇻 bandeira maldivas
🇲🇼 bandeira maláui
🇲🇽 bandeira méxico
🇲🇾 bandeira malásia
🇲🇿 bandeira moçambique
🇳🇦 bandeira namíbia
🇳🇨 bandeira nova caledónia
🇳🇪 bandeira níger
🇳🇫 bandeira ilha norfolk
🇳🇬 bandeira nigéria
🇳🇮 bandeira nicarágua
🇳🇱 bandeira países baixos
🇳🇴 bandeira noruega
🇳🇵 bandeira nepal
🇳🇷 bandeira nauru
🇳🇺 bandeira niuê
🇳🇿 bandeira nova zelândia
🇴🇲 bandeira omã
🇵🇦 bandeira panamá
🇵🇪 bandeira peru
🇵🇫 bandeira polinésia francesa
🇵🇬 bandeira papua-nova guiné
🇵🇭 bandeira filipinas
🇵🇰 bandeira paquistão
🇵🇱 bandeira polónia
🇵🇲 bandeira são pedro e miquelão
🇵🇳 bandeira ilhas pitcairn
🇵🇷 bandeira porto rico
🇵🇸 bandeira territórios palestinianos
🇵🇹 bandeira portugal
🇵🇼 bandeira palau
🇵🇾 bandeira paraguai
🇶🇦 bandeira catar
🇷🇪 bandeira reunião
🇷🇴 bandeira roménia
🇷🇸 bandeira sérvia
🇷🇺 bandeira rússia
🇷🇼 bandeira ruanda
🇸🇦 bandeira arábia saudita
🇸🇧 bandeira ilhas salomão
🇸🇨 bandeira seicheles
🇸🇩 bandeira sudão
🇸🇪 bandeira suécia
🇸🇬 bandeira singapura
🇸🇭 bandeira santa helena
🇸🇮 bandeira eslovénia
🇸🇯 bandeira svalbard e jan mayen
🇸🇰 bandeira eslováquia
🇸🇱 bandeira serra leoa
🇸🇲 bandeira são marinho
🇸🇳 bandeira senegal
🇸🇴 bandeira somália
🇸🇷 bandeira suriname
🇸🇸 bandeira sudão do sul
🇸🇹 bandeira são tomé e príncipe
🇸🇻 bandeira salvador
🇸🇽 bandeira são martinho (sint maarten)
🇸🇾 bandeira síria
🇸🇿 bandeira essuatíni
🇹🇦 bandeira tristão da cunha
🇹🇨 bandeira ilhas turcas e caicos
🇹🇩 bandeira chade
🇹🇫 bandeira territórios austrais franceses
🇹🇬 bandeira togo
🇹🇭 bandeira tailândia
🇹🇯 bandeira tajiquistão
🇹🇰 bandeira toquelau
🇹🇱 bandeira timor-leste
🇹🇲 bandeira turquemenistão
🇹🇳 bandeira tunísia
🇹🇴 bandeira tonga
🇹🇷 bandeira turquia
🇹🇹 bandeira trindade e tobago
🇹🇻 bandeira tuvalu
🇹🇼 bandeira taiwan
🇹🇿 bandeira tanzânia
🇺🇦 bandeira ucrânia
🇺🇬 bandeira uganda
🇺🇲 bandeira ilhas menores afastadas dos eua
🇺🇳 bandeira nações unidas
🇺🇸 bandeira estados unidos
🇺🇾 bandeira uruguai
🇺🇿 bandeira usbequistão
🇻🇦 bandeira cidade do vaticano
🇻🇨 bandeira são vicente e granadinas
🇻🇪 bandeira venezuela
🇻🇬 bandeira ilhas virgens britânicas
🇻🇮 bandeira ilhas virgens dos eua
🇻🇳 bandeira vietname
🇻🇺 bandeira vanuatu
🇼🇫 bandeira wallis e futuna
🇼🇸 bandeira samoa
🇽🇰 bandeira kosovo
🇾🇪 bandeira iémen
🇾🇹 bandeira maiote
🇿🇦 bandeira áfrica do sul
🇿🇲 bandeira zâmbia
🇿🇼 bandeira zimbabué
🏴󠁧󠁢󠁥󠁮󠁧󠁿 england
🏴󠁧󠁢󠁳󠁣󠁴󠁿 scotland
🏴󠁧󠁢󠁷󠁬󠁳󠁿 wales`,
}
