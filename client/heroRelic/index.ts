import { DI } from '#app/controller/DI';
import { CtrlHeroRelic } from './CtrlHeroRelic';

/* The entry of the bundle "heroRelic". */

DI.CtrlMgr.initCtrl(CtrlHeroRelic);
