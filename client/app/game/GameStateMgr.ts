import { FW } from '#framework/FW';
import { NetSocket } from '#framework/net/NetSocket';
import { AsyncFSM } from './AsyncFSM';
import type { GameState } from './GameState';
import { GameStateLogin } from './state/GameStateLogin';
import { GameStateRunning } from './state/GameStateRunning';
import { GameStateStart } from './state/GameStateStart';

type Connection = 'disconnect' | 'reconnectSuc' | 'connectFail';

/** Leads the player from the start through the login into the game, and back to the login when the game is over. */
export class GameStateMgr extends AsyncFSM<GameState> {
    static override readonly __cname: string = 'GameStateMgr';

    /** Rises when a stay in the game begins or ends. Whoever remembers it sees after an await whether the stay goes on. */
    enterGameStateTimes = 0;
    /** What became of the connection while no state could hear it. */
    private unheard: Connection | undefined;

    constructor() {
        super();
        for (const State of [GameStateStart, GameStateLogin, GameStateRunning]) this.addState(State);
        const { msgEventProxy } = NetSocket;
        msgEventProxy.addListener('disconnect', this, this.onDisconnect);
        msgEventProxy.addListener('reconnectSuccess', this, this.onReconnect);
        msgEventProxy.addListener('connectFail', this, this.onConnectFail);
    }

    startup(): void {
        this.switchTo(GameStateStart);
    }

    switchToLogin(): void {
        this.switchTo(GameStateLogin);
    }

    swtichToRunning(): void {
        this.switchTo(GameStateRunning);
    }

    private onDisconnect(): void {
        FW.showLoading();
        this.tell('disconnect');
    }

    private onReconnect(): void {
        this.tell('reconnectSuc');
        FW.removeLoading();
    }

    private onConnectFail(): void {
        // Whoever is on his way into the game stops there.
        this.enterGameStateTimes++;
        this.tell('connectFail');
        FW.removeLoading();
    }

    private tell(event: Connection): void {
        const state = this.getRunning();
        if (state) state[event]();
        else this.unheard = event;
    }

    protected override async runSwitch(): Promise<void> {
        await super.runSwitch();
        const { unheard } = this;
        this.unheard = undefined;
        if (unheard) this.tell(unheard);
    }

    protected override async runStep(state: GameState, step: 'enter' | 'exit'): Promise<boolean> {
        // A state has nothing to do with the connection of the one before.
        if (step === 'enter') this.unheard = undefined;
        const isDone = await super.runStep(state, step);
        if (!isDone && step === 'enter' && state instanceof GameStateRunning) this.switchToLogin();
        return isDone;
    }
}
