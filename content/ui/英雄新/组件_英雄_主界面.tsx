import { Home } from '../公用0组件/_home';

// One of the player's heroes: above himself, below six pages of what makes him strong.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{
            手机: ['竖', '横'],
            觉醒: ['完成', '有', '无'],
            称号: ['无', '可装备', '已装备'],
            限定: ['否', '是'],
        }}
        on={[['手机=横', { w: 1330, dir: 'row' }]]}
    >
        <Home bottom={580} />
        <column grow={1} self="stretch">
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
            <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄" self="stretch" />
            <box grow={1}>
                <use of="ui://公用0组件/组件_英雄展示" name="组件_英雄_展示" left={24} right={24} top={0} bottom={8} />
                <column left={20} top={20} gap={10}>
                    <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} self="center" />
                    <use of="ui://英雄新/按钮_称号" name="按钮_称号" />
                </column>
                <column right={20} top={20} gap={10}>
                    <use of="ui://英雄新/按钮_战术" name="按钮_战术" />
                    <use of="ui://英雄新/按钮_觉醒" name="按钮_觉醒" when="觉醒=有|无" />
                    <use of="ui://英雄新/按钮_重生" name="按钮_重生" />
                </column>
                <use of="ui://公用0组件/组件_英雄称号" name="组件_英雄称号" left={280} top={14} when="称号=已装备" />
                <box bg="tag-red" left={116} top={24} w={78} h={32} when="限定=是">
                    <text size={24} at={[10, 1]}>
                        限定
                    </text>
                </box>
                <row left={14} right={14} bottom={124} justify="between">
                    <use of="ui://公用0组件/按钮_左" name="组件_箭头左" w={88} h={88} />
                    <use of="ui://公用0组件/按钮_右" name="组件_箭头右" w={88} h={88} />
                </row>
                <row right={24} bottom={22} h={56} gap={8} align="center">
                    <image src="icon:swords-emblem" w={40} h={40} tint="amber" />
                    <text name="infactPower_imgfont" font="ui://fontNum/金" size={44}>
                        128500
                    </text>
                </row>
            </box>
        </column>
        <column w={750} self="stretch" on={[['手机=横', { bg: 'shade', justify: 'center' }]]}>
            <column pad={[0, 24, 0, 24]}>
                <list name="list" item="ui://英雄新/按钮_主界面_分页" dir="row" gap={4} w={702} h={64} />
                <image src="ui://公用皮肤/fill-gold" w={702} h={4} />
            </column>
            <box name="节点_分页" h={580} />
        </column>
    </com>
);
