import { useGross } from '@/shell/useGross'

/** Of a tile: three in a row, or two where large type would break its words. Between them lie 2.75 %. */
export const useKachelbreite = () => (useGross() ? '48.6%' : '31.5%')
