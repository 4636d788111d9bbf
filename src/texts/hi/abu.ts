/*
 * Hindi title and hint for the user's own bookings and requests.
 */
import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'मेरी बुकिंग और अनुरोध',
  hinweis: 'VELUN पार्टनर के यहाँ आरक्षण — स्थिति, रद्द करना, सुझाव',
}
