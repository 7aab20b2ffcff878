import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { runGm } from '#server/gm';
import { TestGame } from './TestGame';

test('whoever plays over the last midnight of a season is in the next one, with its days, its pass and what it opens', async () => {
    const game = await TestGame.enter('late');
    const { ModelBounty, ModelServer, ModelTime } = DI.ModelMgr;
    const pass = await game.open('ProxyBountyMain');
    game.world.game.change((turn) => runGm(turn, 'season 2'));
    await game.until(() => ModelServer.serverSeasons === 2 && ModelBounty.bountyInfo?.season === 2);
    expect([ModelTime.openServerDay, ModelTime.getSeasonIdx()]).toEqual([1, 1]);
    await game.until(() => pass.text('文本_赛季') === '赛季2');
    expect(DI.CacheMgr.getTlCmdWorldCity().filter(({ force }) => force === 1).length).toBeGreaterThan(0);
});
