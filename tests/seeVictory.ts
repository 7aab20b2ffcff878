import { DI } from '#app/controller/DI';
import type { TestGame } from './TestGame';

/** Goes through the replay that has opened, pair by pair, to the player's victory, and on to what comes after it. */
export async function seeVictory(game: TestGame): Promise<void> {
    const replay = await game.screen('Battle');
    const at = (path: string): string => `stageCom.uiCom.${path}`;
    const { battleECS } = (await DI.CtrlMgr.getCtrlBattle()).battle;
    while (!battleECS!.isStepWaitResult()) {
        replay.tap(at('战斗.按钮_下一战'));
        await game.run(1000);
    }
    await game.run(3000);
    replay.tap(at('战斗胜利.按钮_关闭'));
}
