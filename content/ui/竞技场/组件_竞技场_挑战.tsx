import { Behind } from '../公用0组件/_sideways';

// The ladder: the player's own place, whom he can challenge, and the top.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 页: ['1', '2', '3', '4'] }}
        on={[['手机=横', { w: 1462, h: 690 }]]}
    >
        <Behind src="file:王者争霸_赛场" />
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="竞技场" self="stretch" />
        <column grow={1} self="stretch" pad={[16, 24, 20, 24]} gap={14}>
            <row bg="inset" w={702} pad={[14, 14, 14, 22]} gap={14} align="center">
                <column grow={1} gap={8}>
                    <text name="文本_我的排名" size={32} color="gold" self="stretch">
                        我的排名：未上榜
                    </text>
                    <text name="文本_次数" size={24} rich self="stretch">
                        今日剩余次数：5
                    </text>
                </column>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_奖励" title="排名奖励" />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_购买" title="购买次数" />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
            </row>
            <row align="center" self="stretch" h={64}>
                <use of="ui://公用0组件/按钮_左" name="按钮_上一页" />
                <text
                    size={28}
                    grow={1}
                    align="center"
                    on={[
                        ['页=1', { text: '第1至10名' }],
                        ['页=2', { text: '第11至20名' }],
                        ['页=3', { text: '第21至30名' }],
                    ]}
                >
                    我的对手
                </text>
                <use of="ui://公用0组件/按钮_右" name="按钮_下一页" />
            </row>
            <list
                name="list"
                item="ui://竞技场/组件_竞技场_玩家"
                dir="wrap"
                gap={10}
                columnGap={10}
                grow={1}
                self="stretch"
            />
            <row gap={16} justify="center" self="stretch" on={[['手机=横', { right: 24, top: 28, w: 702 }]]}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_商店" title="竞技商店" w={210} />
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_记录" title="战斗记录" w={210} />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_刷新" title="立即刷新" w={210} />
            </row>
        </column>
    </com>
);
