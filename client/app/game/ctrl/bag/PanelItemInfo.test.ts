/*
 * Opens the panel for four sorts of goods in turn and checks the name, the pages chosen by count
 * and type, and the ways listed. The first way of each is then tapped, and the keys of these jumps
 * are compared at the end.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import type { List } from '#platform/ui/list/List';
import { TestGame } from '#tests/TestGame';

test('goods tell what they are, and lead to where there is more of them', async () => {
    const game = await TestGame.enter('city');
    const { CtrlBag, CtrlGoto } = DI.CtrlMgr;
    // The stub takes the jump and keeps its key, so a tap does not lead away from the panel that
    // is closed next.
    const goto = vi.spyOn(CtrlGoto, 'gotoFunction').mockReturnValue(undefined);
    for (const [resId, numStr, name, pages, ways] of [
        [210001, '12', '罐头', '有 默认', ['宝箱系统']],
        [700006, '3', '纪时碎片', '有 英雄', ['英雄招募', '荒野探险', '勋章商店']],
        [900101, '', '天亮之前碎片', '无 默认', ['技能商店', '分解', '消费活动']],
        [600006, '', '纪时', '无 默认', []],
    ] as const) {
        CtrlBag.showItmeTips({ resId, numStr });
        const panel = await game.screen('ItemInfo');
        const rows = Array.from({ length: panel.at<List>('list_getway').itemCount }, (_, i) => `list_getway.${i + 1}`);
        expect([panel.text('text_name'), `${panel.page('数量')} ${panel.page('类型')}`]).toEqual([name, pages]);
        expect(rows.map((row) => panel.text(`${row}.text_name`))).toEqual(ways);
        if (rows[0]) panel.tap(`${rows[0]}.btn_go`);
        panel.tap('com_pub_layer.btn_close');
        await game.run(200);
    }
    // Four goods make three calls, since the last has no way to tap.
    expect(goto.mock.calls.flat()).toEqual(['chest', 'zhaomu', 'shopSkill']);
    goto.mockRestore();
});
