import type { Uebersetzung } from './de'
import { anon } from './it/anon'
import { app } from './it/app'
import { arolle } from './it/arolle'
import { bf } from './it/bf'
import { cl } from './it/cl'
import { f } from './it/f'
import { g } from './it/g'
import { ges } from './it/ges'
import { gruppe } from './it/gruppe'
import { ii } from './it/ii'
import { intim } from './it/intim'
import { k } from './it/k'
import { ka } from './it/ka'
import { kat } from './it/kat'
import { konto } from './it/konto'
import { land } from './it/land'
import { launch } from './it/launch'
import { lf } from './it/lf'
import { lust } from './it/lust'
import { nav } from './it/nav'
import { oft } from './it/oft'
import { partner } from './it/partner'
import { partnerkarte } from './it/partnerkarte'
import { pg } from './it/pg'
import { planer } from './it/planer'
import { profil } from './it/profil'
import { push } from './it/push'
import { raum } from './it/raum'
import { rf } from './it/rf'
import { rfo } from './it/rfo'
import { rk } from './it/rk'
import { rm } from './it/rm'
import { rs } from './it/rs'
import { sz } from './it/sz'
import { tf } from './it/tf'
import { tfo } from './it/tfo'
import { vp } from './it/vp'
import { zeit } from './it/zeit'

export const it: Uebersetzung = {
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
