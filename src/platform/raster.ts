/** Phones snap a list by its `snapToInterval`. */
export const RASTER = { liste: {}, zelle: {} }
