/** Styles that let a sideways list come to rest with a cell in its middle. */
export const RASTER = { liste: { scrollSnapType: 'x mandatory' }, zelle: { scrollSnapAlign: 'center' } }
