import { DI } from '#app/controller/DI';
import { CtrlMainWorld } from './CtrlMainWorld';

/* The entry of the bundle "mainWorld". */

DI.CtrlMgr.initCtrl(CtrlMainWorld);
