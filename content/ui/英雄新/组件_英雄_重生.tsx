import { Dialog, Half } from '../公用0组件/_dialog';

// Before a hero begins anew: what comes back, what goes, and the price.
export default (
    <Dialog title="英雄重生" w={702} pages={{ 消耗道具: ['否', '是'] }}>
        <Half>
            <row gap={22} align="center" self="stretch">
                <use of="ui://公用0组件/组件_英雄卡牌" name="组件_卡牌" touchable={false} />
                <text size={24} wrap lineGap={10} grow={1}>
                    等级、星级、兵阶和学会的技能全部归零，装备卸下，副将离任；培养消耗全部返还。觉醒、称号和战术保留。
                </text>
            </row>
            <use of="ui://公用0组件/组件_小标题" title="返还" self="stretch" />
            <list name="list" item="ui://公用0组件/组件_公用_物品" dir="wrap" columns={5} gap={11} w={644} h={251} />
        </Half>
        <Half>
            <use of="ui://公用0组件/组件_小标题" title="消耗" self="stretch" />
            <row gap={20} justify="center">
                <use of="ui://英雄新/组件_英雄_付款" name="item1" />
                <use of="ui://英雄新/组件_英雄_付款" name="item2" when="消耗道具=是" />
            </row>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_重生" title="重生" />
        </Half>
    </Dialog>
);
