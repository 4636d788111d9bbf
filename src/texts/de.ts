import { anon } from './de/anon'
import { app } from './de/app'
import { arolle } from './de/arolle'
import { bf } from './de/bf'
import { cl } from './de/cl'
import { f } from './de/f'
import { g } from './de/g'
import { ges } from './de/ges'
import { gruppe } from './de/gruppe'
import { ii } from './de/ii'
import { intim } from './de/intim'
import { k } from './de/k'
import { ka } from './de/ka'
import { kat } from './de/kat'
import { konto } from './de/konto'
import { land } from './de/land'
import { launch } from './de/launch'
import { lf } from './de/lf'
import { lust } from './de/lust'
import { nav } from './de/nav'
import { oft } from './de/oft'
import { partner } from './de/partner'
import { partnerkarte } from './de/partnerkarte'
import { pg } from './de/pg'
import { planer } from './de/planer'
import { profil } from './de/profil'
import { push } from './de/push'
import { raum } from './de/raum'
import { rf } from './de/rf'
import { rfo } from './de/rfo'
import { rk } from './de/rk'
import { rm } from './de/rm'
import { rs } from './de/rs'
import { sz } from './de/sz'
import { tf } from './de/tf'
import { tfo } from './de/tfo'
import { vp } from './de/vp'
import { zeit } from './de/zeit'

export const de = {
  anon,
  app,
  arolle,
  bf,
  cl,
  f,
  g,
  ges,
  gruppe,
  ii,
  intim,
  k,
  ka,
  kat,
  konto,
  land,
  launch,
  lf,
  lust,
  nav,
  oft,
  partner,
  partnerkarte,
  pg,
  planer,
  profil,
  push,
  raum,
  rf,
  rfo,
  rk,
  rm,
  rs,
  sz,
  tf,
  tfo,
  vp,
  zeit,
}

/** The German tree, of which another language may still lack a part. */
export type Uebersetzung<T = typeof de> = {
  readonly [S in keyof T]?: T[S] extends string ? string : Uebersetzung<T[S]>
}
