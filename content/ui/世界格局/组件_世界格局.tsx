import { world } from '#content/map/world/index';

const WIDTH = 702;
const HEIGHT = Math.round((WIDTH * world.grid.mapHeight) / world.grid.mapWidth);

/** How the three forces share the world, the city that the player's force needs next, and what each step brings. */
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 可领取: ['否', '是'] }}
        on={[['手机=横', { w: 1500, dir: 'row' }]]}
    >
        <column w={750} on={[['手机=横', { self: 'stretch' }]]}>
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
            <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="世界格局" self="stretch" />
            <column pad={[18, 24, 0, 24]} on={[['手机=横', { grow: 1, justify: 'center', pad: [0, 24, 0, 24] }]]}>
                <box w={WIDTH} h={HEIGHT} bg="inset">
                    <loader src="file:世界_全图" at={[0, 0]} w={WIDTH} h={HEIGHT} fit="stretch" />
                    <use of="ui://世界格局/组件_世界格局_图" name="map" at={[0, 0]} w={WIDTH} h={HEIGHT} />
                </box>
            </column>
        </column>
        <column grow={1}>
            <column pad={[16, 24, 0, 24]} gap={16} grow={1}>
                <list name="list" item="ui://世界格局/组件_世界格局_阵营" gap={8} h={304} self="stretch" />
                <use of="ui://公用0组件/组件_小标题" title="本阵营的目标" self="stretch" />
                <list
                    name="list_goal"
                    item="ui://世界格局/组件_世界格局_目标城"
                    dir="wrap"
                    columns={4}
                    gap={8}
                    grow={1}
                    self="stretch"
                />
            </column>
            <column bg="bar-bottom" pad={[18, 24, 26, 24]} gap={14} self="stretch">
                <row gap={14} align="center">
                    <text size={24} color="dim">
                        下一座目标
                    </text>
                    <text name="text_cityName" size={28} color="gold" grow={1}>
                        {'{name}'}
                    </text>
                    <use of="ui://公用0组件/按钮_说明" name="按钮_说明" />
                </row>
                <row gap={18} align="center">
                    <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" />
                    <text size={24} color="dim" grow={1} wrap>
                        本阵营每占领一座目标城池，所有成员都可领取
                    </text>
                    <use of="ui://公用0组件/按钮_公用_黄" name="按钮_领取" title="领取" when="可领取=是" />
                    <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_前往" title="前往" />
                </row>
            </column>
        </column>
    </com>
);
