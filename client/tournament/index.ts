import { DI } from '#app/controller/DI';
import { CtrlTournament } from './CtrlTournament';

/* The entry of the bundle "tournament". */

DI.CtrlMgr.initCtrl(CtrlTournament);
