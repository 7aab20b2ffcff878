import { DI } from '#app/controller/DI';
import { CtrlBattle } from './CtrlBattle';

/* The entry of the bundle "battle". */

DI.CtrlMgr.initCtrl(CtrlBattle);
