import { useEinfach } from '@/shell/einfach/einfach'

/** Of a tile: three in a row, or two where large type would break its words. Between them lie 2.75 %. */
export const useKachelbreite = () => (useEinfach() ? '48.6%' : '31.5%')
