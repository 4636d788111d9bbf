const ZEICHEN: Readonly<Record<string, string>> = Object.fromEntries(
  (
    'क:k ख:k ग:g घ:g ङ:n च:ch छ:ch ज:j झ:j ञ:n ट:t ठ:t ड:d ढ:d ण:n त:t थ:t द:d ध:d न:n प:p फ:f ब:b भ:b म:m य:y र:r ल:l ' +
    'व:v श:s ष:s स:s ह:h अ:a आ:a इ:i ई:i उ:u ऊ:u ए:e ऐ:e ऍ:e ओ:o औ:o ऑ:o ा:a ि:i ी:i ु:u ू:u े:e ै:e ॅ:e ो:o ौ:o ॉ:o ं:n ँ:n'
  )
    .split(' ')
    .map((paar) => paar.split(':')),
)

export const istDevanagari = (wort: string): boolean => /\p{Script=Devanagari}/u.test(wort)

/** What a name sounds like, roughly, in either script: "लिया" is "Lea", and "नोआ" is "Noah". */
export const klang = (wort: string): string =>
  wort
    .normalize('NFD')
    .replaceAll('\u093c', '')
    // Between two consonants without a sign one says an "a".
    .replace(/(?<=[क-ह])(?=[क-ह])/g, 'a')
    .replace(/[\u0900-\u097f]/g, (zeichen) => ZEICHEN[zeichen] ?? '')
    .replaceAll('ph', 'f')
    .replace(/c(?!h)|q/g, 'k')
    .replaceAll('w', 'v')
    .replaceAll('z', 'j')
    .replace(/[ey]/g, 'i')
    .replaceAll('h', '')
    .replace(/(.)\1+/g, '$1')
