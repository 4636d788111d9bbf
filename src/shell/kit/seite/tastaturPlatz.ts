/**
 * The part of a container that an open keyboard covers. The keyboard stands on the system's navigation
 * area (`rand`), the container `unten` above the screen's bottom edge.
 */
export const tastaturPlatz = (tastatur: number, rand: number, unten: number): number =>
  tastatur === 0 ? 0 : Math.max(0, Math.round(tastatur + rand - unten))
