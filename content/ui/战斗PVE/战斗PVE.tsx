import { MENU_HEIGHT, TEAM_TOP } from './_menu';

const HEAD = 96;

/** Everything over the defence line. */
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }} opaque={false}>
        <box h={180} self="stretch">
            <image src="ui://公用皮肤/bar" left={0} right={0} top={0} h={HEAD} />
            <use of="ui://战斗PVE/组件_战斗_英雄_左" name="com_hero_left" at={[10, 8]} />
            <text name="文本_名字_左" size={24} outline at={[98, 16]} w={170}>
                顾微
            </text>
            <text name="文本_部队_总数_左" size={24} color="gold" outline align="right" at={[180, 62]} w={92}>
                剩3队
            </text>
            <use of="ui://战斗PVE/组件_战斗_英雄_右" name="com_hero_right" right={10} top={8} />
            <text name="文本_名字_右" size={24} outline align="right" right={98} top={16} w={170}>
                活死人
            </text>
            <text name="文本_部队_总数_右" size={24} color="gold" outline right={180} top={62} w={92}>
                剩8队
            </text>
            <column w={180} h={HEAD} self="center" bg="dialog-head" align="center" pad={[8, 0, 0, 0]}>
                <text size={24} color="dim" outline>
                    防线
                </text>
                <text name="stage_imgfont" font="ui://战斗PVE/关卡" size={44} align="center" w={170}>
                    128
                </text>
            </column>
            <list
                name="防守方阵容"
                item="ui://战斗/组件_战斗_阵容"
                dir="row"
                gap={6}
                right={12}
                top={HEAD + 10}
                w={168}
                h={50}
            />
        </box>

        <use
            of="ui://主界面/按钮_侧栏"
            name="按钮_休眠仓"
            title="休眠仓"
            icon="ui://主界面/功能_休眠仓"
            left={6}
            top={330}
            hidden
        />
        <use of="ui://战斗/组件_技能提示_左" name="组件_技能提示_左" left={0} bottom={MENU_HEIGHT - 60} />
        {/* Below the enemy's card, or in a wide window above the gun. */}
        <column
            right={0}
            top={0}
            bottom={0}
            w={420}
            pad={[240, 0, 0, 0]}
            justify="center"
            on={[['手机=横', { pad: [0, 0, 330, 0] }]]}
        >
            <use of="ui://战斗/组件_技能提示_右" name="组件_技能提示_右" />
        </column>

        {/* Above the gun, or in a wide window beside it. */}
        <box
            name="位置_战场"
            left={0}
            right={0}
            top={200}
            bottom={MENU_HEIGHT}
            touchable={false}
            on={[['手机=横', { bottom: MENU_HEIGHT - TEAM_TOP }]]}
        />
        <use of="ui://战斗PVE/组件_菜单" name="组件_菜单" right={0} bottom={0} />
    </com>
);
