/*
 * Checks what `GameStateMgr` does with news of the connection that comes during a change of state,
 * and with a stay that can't begin. The states' steps are mocked on their prototypes, because the
 * manager makes the states itself; news is sent through the static proxy on which it listens.
 * `masks` counts the loading masks that are still up.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FW } from '#framework/FW';
import { NetSocket } from '#framework/net/NetSocket';
import { GameStateMgr } from './GameStateMgr';
import { GameStateLogin } from './state/GameStateLogin';
import { GameStateRunning } from './state/GameStateRunning';

const settled = (): Promise<unknown> => new Promise(setImmediate);
const tell = (event: string): void => NetSocket.msgEventProxy.execute(event);

let masks: number;
let states: GameStateMgr;

beforeEach(() => {
    vi.restoreAllMocks();
    for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
    for (const State of [GameStateLogin, GameStateRunning]) {
        vi.spyOn(State.prototype, 'enter').mockResolvedValue();
        vi.spyOn(State.prototype, 'exit').mockResolvedValue();
    }
    masks = 0;
    FW.showLoading = () => masks++;
    FW.removeLoading = () => masks--;
    // The proxy outlives each test, so it is destroyed before the new manager's constructor adds
    // its listeners.
    NetSocket.msgEventProxy.destroy();
    states = new GameStateMgr();
});

test('who loses the connection for good on his way into the game is told when he is there', async () => {
    const connectFail = vi.spyOn(GameStateRunning.prototype, 'connectFail').mockReturnValue();
    vi.mocked(GameStateRunning.prototype.enter).mockImplementation(async () => {
        const stay = states.enterGameStateTimes;
        // No state is running during `enter`, so both are put into `unheard`, where the second
        // replaces the first. Once the change is over only `connectFail` is told. The mask goes
        // from 0 to 1 and back to 0.
        tell('disconnect');
        tell('connectFail');
        expect(connectFail).not.toHaveBeenCalled();
        // Entering sees after its next await that it is over.
        expect(states.enterGameStateTimes).not.toBe(stay);
    });
    states.swtichToRunning();
    await settled();
    expect(connectFail).toHaveBeenCalledOnce();
    expect(masks).toBe(0);
});

test('the loss of an old connection is no concern of a new stay', async () => {
    const connectFail = vi.spyOn(GameStateRunning.prototype, 'connectFail').mockReturnValue();
    states.swtichToRunning();
    await settled();
    // This comes while the old stay ends. It is kept in `unheard`, but the `enter` that follows
    // clears that first.
    vi.mocked(GameStateRunning.prototype.exit).mockImplementation(async () => tell('connectFail'));
    states.swtichToRunning();
    await settled();
    expect(connectFail).not.toHaveBeenCalled();
});

test('a stay that cannot begin leads back to the login', async () => {
    // The failed step asks for the login while the change is still going on, so the same loop
    // carries it out.
    vi.mocked(GameStateRunning.prototype.enter).mockRejectedValue(new Error('broken'));
    states.swtichToRunning();
    await settled();
    expect(states.getRunning()).toBeInstanceOf(GameStateLogin);
});
