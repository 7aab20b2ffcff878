import { DI } from '#app/controller/DI';
import { CtrlFirstRechargeAct } from './CtrlFirstRechargeAct';
import { CtrlSevenAct } from './CtrlSevenAct';

/* The entry of the bundle "earlyActivity". */

DI.CtrlMgr.initCtrl(CtrlFirstRechargeAct);
DI.CtrlMgr.initCtrl(CtrlSevenAct);
