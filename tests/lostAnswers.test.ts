/*
 * Checks that open screens get their data again by themselves when an answer was refused or the
 * line was lost. The first test swaps a handler in the shared `families` table for a refusal,
 * opens the screen, puts the handler back and cuts the line. The second changes the server's hour
 * and cuts the line at the same moment.
 */
import { expect, test } from 'vitest';
import { families } from '#server/families/index';
import { runGm } from '#server/gm';
import { refuse } from '#server/Refusal';
import { TestGame } from './TestGame';

/** Screens, the request whose answer they show, and where they show it. */
test.each<[screen: string, request: keyof typeof families, text: string, params?: unknown]>([
    ['ProxyHeroZhaomu', 'DrawcardBaseInfo', 'text_count1'],
    ['HeroAuction', 'HeroAuctionInfo', '组件_拍卖.text_price'],
    ['PveBox', 'ItemBoxInfo', '文本_积分'],
    ['PveGunLvUp', 'PveWeaponInfo', '文本_等级'],
    ['Dormancy', 'DrawcardGuideInfo', 'lb_time'],
    ['MainCityAllBuildProfitRank', 'RankRoleProduce', 'text_me'],
    ['MilitaryRankMain', 'TaskMilitaryInfo', 'com_pub_layer.title'],
    ['CorpseInvasion', 'CorpseInvasionHome', '文本_最高'],
    ['HeroRelicMain', 'DuplicateInfo', '文本_总星数'],
    ['MainCityPlayerInfo', 'RoleInfo', 'text_player_name', 1001],
    ['MainCityInfo', 'WorldCityInfo', 'text_city_army_num', { cityId: 1201 }],
    ['BattleKillRank', 'BattleRank', 'text_me', 1201],
])(
    '%s is empty until its answer comes, and fills itself after a lost connection',
    async (name, request, text, params) => {
        const game = await TestGame.enter('city');
        game.world.game.change((turn) => runGm(turn, 'serverDay 3'));
        await game.run(5000);
        const answer = families[request];
        Object.assign(families, { [request]: () => refuse('waitAMoment') });
        try {
            const screen = await game.open(name, params);
            // A refused request leaves the text empty and offers a button to try again; nobody
            // taps it here.
            expect([screen.text(text), screen.at('offer.btn_retry').shown]).toEqual(['', true]);
            // Put back before the line is cut, or the request after reconnecting would be refused
            // too.
            Object.assign(families, { [request]: answer });
            for (const session of game.world.game.sessions) session.close();
            await game.until(() => screen.text(text));
            expect(screen.proxy.ui!.container.getChild('offer')).toBeUndefined();
        } finally {
            // The table is shared by the cases, so it is mended even if a check above fails.
            Object.assign(families, { [request]: answer });
        }
    },
);

test('what a day gives is there at midnight on an open screen, whatever the line does', async () => {
    const game = await TestGame.enter('city', ({ role }) => {
        // Both uses are spent, which gives 0/2 below; 5 draws of 30 give 25/30.
        role.invasion.used = 2;
        role.draws[1] = { today: 5, total: 5, without: 5 };
    });
    const hub = await game.open('Duplicate');
    const recruiting = await game.open('ProxyHeroZhaomu');
    // Bracketed markup in the text is cut out, each pair on its own, so that just the visible
    // words are compared.
    const shown = () => [hub.text('list_enter.3.文本_次数').replace(/\[.*?\]/g, ''), recruiting.text('text_count1')];
    expect(shown()).toEqual(['今日剩余次数：0/2', '今日剩余 25/30']);
    game.world.game.change((turn) => runGm(turn, 'hour 00:00'));
    for (const session of game.world.game.sessions) session.close();
    await game.until(() => shown().join() === '今日剩余次数：2/2,今日剩余 30/30');
});
