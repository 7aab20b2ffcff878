import '../index';
import { DI } from '../controller/DI';
import { ctrls } from './ctrls';
import { models } from './models';

/* The entry of the bundle "game": all features that are there from the first moment in the game, and not before. */

DI.ModelMgr.addAll(models);
DI.CtrlMgr.addAll(ctrls);
