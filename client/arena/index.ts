import { DI } from '#app/controller/DI';
import { CtrlArena } from './CtrlArena';

/* The entry of the bundle "arena". */

DI.CtrlMgr.initCtrl(CtrlArena);
