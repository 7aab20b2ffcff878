import { DI } from '#app/controller/DI';
import { CtrlDuplicateArena } from './CtrlDuplicateArena';

/* The entry of the bundle "duplicateArena". */

DI.CtrlMgr.initCtrl(CtrlDuplicateArena);
