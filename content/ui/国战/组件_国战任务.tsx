import { Body, Page, RightHalf } from '../公用0组件/_sideways';
import { grid } from '../世界小地图/_size';

const [WIDTH, HEIGHT] = grid(702);

/** The war between the forces: whose land is whose, and the city that each of them fights for tonight. */
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="国战任务" self="stretch" />
        <Body gap={12}>
            <RightHalf low gap={12}>
                <use of="ui://国战/组件_国战任务_图" name="map" w={WIDTH} h={HEIGHT} />
                <row bg="title" h={48} pad={[0, 20, 0, 20]} align="center" self="stretch">
                    <text name="text_state" size={24} color="gold" grow={1}>
                        距离开战
                    </text>
                    <text name="text_time" size={24} align="right" w={180}>
                        00:12:30
                    </text>
                </row>
                <text name="text_desc" size={24} color="amber" align="center" self="stretch">
                    活动期间，攻城战斗可获得1.5倍战功奖励
                </text>
            </RightHalf>
            <column grow={1} gap={10} self="stretch">
                <use of="ui://国战/组件_阵营_item" name="组件_阵营_item1" self="stretch" grow={1} />
                <use of="ui://国战/组件_阵营_item" name="组件_阵营_item2" self="stretch" grow={1} />
                <use of="ui://国战/组件_阵营_item" name="组件_阵营_item3" self="stretch" grow={1} />
            </column>
        </Body>
    </Page>
);
