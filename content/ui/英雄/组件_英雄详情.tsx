import { Home } from '../公用0组件/_home';

/** One of the four attributes. */
const Attribute = ({ name, children }: { name: string; children: string }) => (
    <row bg="inset" h={52} grow={1} gap={10} justify="center" align="center">
        <text size={24} color="dim">
            {children}
        </text>
        <text name={`text_${name}`} size={24} color="white" outline>
            149
        </text>
    </row>
);

// Any hero: who he is, what is in him, whom he leads, what he can do and what he wears.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 限定: ['否', '是'], 套装: ['否', '是'], 途径: ['无', '有'], 传奇: ['否', '是'] }}
        on={[['手机=横', { w: 1330, dir: 'row' }]]}
    >
        <Home bottom={726} />
        <column grow={1} self="stretch">
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
            <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄详情" self="stretch" />
            <box grow={1}>
                <use of="ui://公用0组件/组件_英雄展示" name="com_hero" left={24} right={24} top={0} bottom={8} />
                <box bg="tag-red" left={24} top={24} w={78} h={32} when="限定=是">
                    <text size={24} at={[10, 1]}>
                        限定
                    </text>
                </box>
                <row right={24} bottom={22} h={56} gap={8} align="center">
                    <image src="icon:swords-emblem" w={40} h={40} tint="amber" />
                    <text name="infactPower_imgfont" font="ui://fontNum/金" size={44}>
                        128500
                    </text>
                </row>
            </box>
        </column>
        <column w={750} self="stretch" on={[['手机=横', { bg: 'shade' }]]}>
            <column h={726} pad={[12, 24, 16, 24]} gap={12} self="stretch" on={[['传奇=是', { h: 840 }]]}>
                <text name="text_desc" size={24} wrap lineGap={6} self="stretch">
                    桥头班长。命令说守到天亮，换班的人一直没来。他守了三年，桥那头的丧尸都认得他了。
                </text>
                <use of="ui://英雄新/组件_传奇属性" name="组件_传奇属性" self="stretch" when="传奇=是" />
                <row gap={10}>
                    <Attribute name="troops">统帅</Attribute>
                    <Attribute name="strength">武力</Attribute>
                    <Attribute name="intelligence">智力</Attribute>
                    <Attribute name="charm">魅力</Attribute>
                </row>
                <row gap={10}>
                    <use of="ui://英雄新/组件_英雄_士兵" name="soldier1" w={346} />
                    <use of="ui://英雄新/组件_英雄_士兵" name="soldier2" w={346} />
                </row>
                <list
                    name="list_skill"
                    item="ui://公用0组件/组件_公用_技能框_小"
                    dir="row"
                    gap={10}
                    h={92}
                    self="stretch"
                />
                <row gap={12} align="center">
                    <use of="ui://公用0组件/组件_小标题" name="com_title" title="装备" grow={1} />
                    <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_ways" title="获取途径" w={150} when="途径=有" />
                    <use of="ui://公用0组件/按钮_公用_灰_小" name="btn_suitDesc" title="套装" when="套装=是" />
                </row>
                <list name="list_equip" item="ui://英雄/组件_英雄详情_装备" dir="row" gap={10} h={132} self="stretch" />
                <list name="list_text" item="ui://英雄/组件_英雄详情_文字" gap={6} grow={1} self="stretch" />
            </column>
        </column>
    </com>
);
