import { READY, TakeAll } from '../公用0组件/_takeAll';

/** What the player has achieved in the war, and the rewards for it. */
export default (
    <com w={702} h={700} gap={10} pages={{ ...READY, 手机: ['竖', '横'] }}>
        <row bg="title" h={48} pad={[0, 16, 0, 20]} align="center" self="stretch">
            <text size={24} color="gold" grow={1}>
                歼敌积分
            </text>
            <text name="text_achievement" size={28} color="gold" align="right" w={300}>
                0
            </text>
        </row>
        <list name="list" item="ui://首府战/组件_首府战_战功_行" gap={8} grow={1} self="stretch" />
        <TakeAll />
    </com>
);
