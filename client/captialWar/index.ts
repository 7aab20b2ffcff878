import { DI } from '#app/controller/DI';
import { CtrlCaptialWar } from './CtrlCaptialWar';

/* The entry of the bundle "captialWar". */

DI.CtrlMgr.initCtrl(CtrlCaptialWar);
