import { wxmini_game } from './wxmini_game';

/* The entry of the bundle "miniweixinbrastova": one publisher's services for his mini-game. */

globalThis.miniwxbqalobjsdk = wxmini_game;
