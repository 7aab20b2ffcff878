/*
 * Lays out the screen of the zombie rallies: the chosen leader with arrows to either side above,
 * and below him the powers, the cards of the leaders, the rewards, the won boxes and the button to
 * join. Code fills it by child names and by two pages. 倒计时 swaps the hint for a countdown, and 战斗中
 * only changes the caption of that countdown, so it shows nothing while 倒计时=无. The rows below are
 * reckoned to 702: three boxes of 160, the button of 186 and three gaps of 12 make 480 + 186 + 36
 * = 702.
 */
import { Body, onLeft, Page, RightHalf } from '../公用0组件/_sideways';

/** Rallies of the force against zombies: the leader of each level, who gathers against him, and the boxes that were won. */
export default (
    <Page pages={{ 战斗中: ['否', '是'], 倒计时: ['无', '有'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" order={5} title="丧尸来袭" self="stretch" />
        <box grow={1} self="stretch" on={onLeft(0)}>
            <loader src="file:阵营_丧尸" left={0} right={0} top={0} bottom={-20} fit="cover" />
            <use of="ui://公用0组件/按钮_说明" name="按钮_帮助" right={24} top={18} />
            <column left={0} right={0} top={14} bottom={0} align="center" justify="center" gap={6}>
                <row gap={64} align="center">
                    <use of="ui://公用0组件/按钮_左" name="按钮_左" w={88} h={88} />
                    <box w={260} h={260} align="center" justify="center">
                        <image src="ui://公用皮肤/glow" at={[-60, -60]} w={380} h={380} alpha={0.7} />
                        <loader name="icon_monster" at={[10, 10]} w={240} h={240} fit="inside" />
                    </box>
                    <use of="ui://公用0组件/按钮_右" name="按钮_右" w={88} h={88} />
                </row>
                <text name="文本_怪物名字" size={36} color="gold" outline align="center" w={500}>
                    1级活死人
                </text>
                <text name="文本_怪物弱点" size={24} outline align="center" wrap w={620}>
                    行动迟缓，射手可以从容瞄准。
                </text>
            </column>
        </box>
        <Body low>
            <RightHalf low gap={10}>
                <row gap={12}>
                    <Fact title="首领战力" name="文本_怪物战力" />
                    <Fact title="英雄战力须高于" name="文本_集结战力" />
                </row>
                <list name="list" item="ui://阵营/组件_阵营_丧尸来袭_怪物卡牌" dir="row" gap={10} w={702} h={176} />
                <row gap={12}>
                    <Reward title="组队获胜" name="list_reward_team" />
                    <Reward title="单人获胜" name="list_reward_single" />
                </row>
                <row gap={12} align="center" self="stretch">
                    {[1, 2, 3].map((place) => (
                        <use of="ui://阵营/组件_阵营_丧尸来袭_宝箱" name={`com_box${place}`} />
                    ))}
                    <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_开启宝箱" title="开启宝箱" w={186} />
                </row>
                <row gap={20} h={88} align="center" self="stretch">
                    <text size={24} color="dim" wrap grow={1} when="倒计时=无">
                        还没人集结，你先来，队友会跟上
                    </text>
                    <column grow={1} gap={4} when="倒计时=有">
                        <text size={24} color="dim" self="stretch" on={[['战斗中=是', { text: '战斗还剩' }]]}>
                            距离开战
                        </text>
                        <text name="文本_开战倒计时" size={36} color="gold" outline self="stretch">
                            {'{time}'}
                        </text>
                    </column>
                    <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_加入集结" w={300} />
                </row>
            </RightHalf>
        </Body>
    </Page>
);

/**
 * A caption with a number that code sets through `name`. This has to stay a function declaration:
 * the default export above is built while the module loads, and a `const` down here would not be
 * ready by then. Two of them with the gap of 12 fill the row: 2 × 345 + 12 = 702.
 */
function Fact({ title, name }: { title: string; name: string }) {
    // The number keeps a fixed 140 at the right and the title takes the rest: 345 less 32 of
    // padding, 10 of gap and 140 leaves 163.
    return (
        <row bg="field" w={345} h={52} pad={[0, 16, 0, 16]} gap={10} align="center">
            <text size={24} color="dim" grow={1}>
                {title}
            </text>
            <text name={name} size={24} color="gold" align="right" w={140}>
                298000
            </text>
        </row>
    );
}

/**
 * What a victory brings, as a row of small items that code puts into the list called `name`. Like
 * `Fact`, it is used above its own place and so relies on being hoisted.
 */
function Reward({ title, name }: { title: string; name: string }) {
    // The title's 98 holds four characters of size 24, which take 96; a longer one needs more
    // room, and the list, which grows, would give it up. The list of 92 leaves 10 above and below
    // within 112.
    return (
        <row bg="inset" w={345} h={112} pad={[0, 10, 0, 14]} gap={10} align="center">
            <text size={24} color="dim" w={98}>
                {title}
            </text>
            <list name={name} item="ui://公用0组件/组件_公用_物品_小" dir="row" gap={8} h={92} grow={1} />
        </row>
    );
}
