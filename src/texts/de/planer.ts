import { wochentage } from './wochentage'

export const planer = {
  ...wochentage,
}
