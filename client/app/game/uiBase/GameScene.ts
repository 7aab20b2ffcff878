import { AppScene } from '#framework/layer/common/AppScene';

/** The view of a scene of the game. */
export abstract class GameScene<Params = void> extends AppScene<Params> {
    static override readonly __cname: string = 'GameScene';
}
