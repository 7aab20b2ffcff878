import { DI } from '#app/controller/DI';
import { CtrlCastTreasure } from './CtrlCastTreasure';

/* The entry of the bundle "castTreasure". */

DI.CtrlMgr.initCtrl(CtrlCastTreasure);
