import { world } from '#content/map/world/index';
import { Body, Page, RightHalf } from '../公用0组件/_sideways';

const WIDTH = 702;
const HEIGHT = Math.round((WIDTH * world.grid.mapHeight) / world.grid.mapWidth);

/** How the three forces share the world, the city that the player's force needs next, and what each step brings. */
export default (
    <Page pages={{ 可领取: ['否', '是'] }} on={[['手机=横', { w: 2 * WIDTH + 72, h: 690 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="世界格局" self="stretch" />
        <Body justify="between">
            <box w={WIDTH} h={HEIGHT} bg="inset">
                <loader src="file:世界_全图" at={[0, 0]} w={WIDTH} h={HEIGHT} fit="stretch" />
                <use of="ui://世界格局/组件_世界格局_图" name="map" at={[0, 0]} w={WIDTH} h={HEIGHT} />
            </box>
            <RightHalf gap={10}>
                <list name="list" item="ui://世界格局/组件_世界格局_阵营" gap={8} h={304} self="stretch" />
                <row gap={12} h={64} align="center" self="stretch">
                    <use of="ui://公用0组件/组件_小标题" title="本阵营的目标" grow={1} />
                    <use of="ui://公用0组件/按钮_说明" name="按钮_说明" />
                </row>
                <list
                    name="list_goal"
                    item="ui://世界格局/组件_世界格局_目标城"
                    dir="wrap"
                    columns={4}
                    gap={8}
                    grow={1}
                    self="stretch"
                />
            </RightHalf>
            <row bg="inset-lit" h={128} pad={[0, 16, 0, 16]} gap={16} align="center" self="stretch">
                <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" />
                <column grow={1} gap={4}>
                    <text size={24} color="dim" self="stretch">
                        下一座目标
                    </text>
                    <text name="text_cityName" size={28} color="gold" self="stretch">
                        {'{name}'}
                    </text>
                    <text size={24} color="dim" self="stretch" when="可领取=否">
                        攻下后全员有奖
                    </text>
                    <text name="text_taken" size={24} color="green" self="stretch" when="可领取=是">
                        {'{name}的奖励到了'}
                    </text>
                </column>
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_领取" title="领取" w={150} when="可领取=是" />
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_前往" title="前往" w={150} />
            </row>
        </Body>
    </Page>
);
