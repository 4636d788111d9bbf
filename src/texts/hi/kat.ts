/*
 * Hindi names for the topic categories. The health category also contains the word used alone for
 * wellness, so the two labels overlap but remain separate keys.
 */
import type { Uebersetzung } from '../de'

export const kat: Uebersetzung['kat'] = {
  dating: 'प्यार और रिश्ता',
  freunde: 'दोस्ती और बातचीत',
  reisen: 'यात्रा और सफ़र',
  kultur: 'बाहर जाना, संस्कृति और इवेंट',
  sport: 'खेल और खुली हवा',
  spiele: 'शौक और रचनात्मकता',
  zusammen: 'परिवार, जोड़े और पीढ़ियाँ',
  weitere: 'और भी',
  business: 'बिज़नेस और विचार-विनिमय',
  gesundheit: 'वेलनेस और स्वास्थ्य',
  gesellschaft: 'समाज, ज्ञान और भागीदारी',
  tiere: 'इंसान और जानवर',
  essen_trinken: 'खाना और पीना',
  wellness: 'वेलनेस',
}
