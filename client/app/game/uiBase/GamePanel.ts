import { GameUI } from './GameUI';

/** The view of a panel. */
export abstract class GamePanel<Params = void> extends GameUI<Params> {
    static override readonly __cname: string = 'GamePanel';
}
