import { DI } from '#app/controller/DI';
import { CtrlSevenAct } from './CtrlSevenAct';

/* The entry of the bundle "earlyActivity". */

DI.CtrlMgr.initCtrl(CtrlSevenAct);
