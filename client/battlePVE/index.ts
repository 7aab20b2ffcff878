import { DI } from '#app/controller/DI';
import { CtrlBattlePVE } from './CtrlBattlePVE';

/* The entry of the bundle "battlePVE". */

DI.CtrlMgr.initCtrl(CtrlBattlePVE);
