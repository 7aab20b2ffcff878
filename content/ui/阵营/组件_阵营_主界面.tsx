/*
 * Builds the main screen of a force: the home as a backdrop with the name, president and number of
 * members on it, then the announcement, the counts of cities and the buttons to everything else.
 * With the phone held sideways, the backdrop spreads over the whole width below 96, and the strip
 * with the name keeps 750 free at its right and moves up to 276. The buttons are reckoned to 702
 * in each row: two wide ones make 2 × 344 + 14, three small ones 3 × 224 + 2 × 15. On the page
 * 修改公告=不可 the edit button fades to 0.35 but keeps its place.
 */
import { Body, Page, RightHalf } from '../公用0组件/_sideways';
import { Home } from './_home';

/**
 * Each entry holds the part of a child name, the title and the icon, in the order in which the
 * columns stand from left to right. The first gives a text named `text_bigcity_num` that reads 大城
 * {num}: the template fills in the title, while {num} has no dollar sign and so stays as a
 * placeholder for code to fill. Changing a first word renames the child, and code that looks for
 * the old name no longer finds it. `as const` keeps the entries as tuples of three.
 */
const CITIES = [
    ['bigcity', '大城', 'modern-city'],
    ['city', '物资站', 'cargo-crate'],
    ['fort', '要塞', 'guarded-tower'],
    ['town', '城镇', 'village'],
    ['stronghold', '据点', 'barbed-wire'],
] as const;

/** The player's force: its home, who leads it, what it holds, and all that its members do together. */
export default (
    <Page pages={{ 势力: ['1', '2', '3'], 修改公告: ['不可', '可'] }}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" order={5} title="阵营" self="stretch" />
        <box grow={1} self="stretch" on={[['手机=横', { left: 0, right: 0, top: 96, bottom: 0 }]]}>
            <Home low={60} wide />
            <row
                left={24}
                right={24}
                bottom={6}
                h={132}
                gap={18}
                align="center"
                on={[['手机=横', { right: 750, bottom: 276 }]]}
            >
                <image src="ui://公用皮肤/soft" left={-60} right={100} top={-24} bottom={-24} />
                <loader name="icon_force" w={132} h={132} fit="inside" />
                <column grow={1} gap={6}>
                    <text name="text_force_name" size={44} color="gold" outline self="stretch">
                        青禾同盟
                    </text>
                    <row gap={10} align="center">
                        <image src="icon:crown" w={30} h={30} tint="gold" />
                        <text size={24} color="quiet" outline>
                            总统
                        </text>
                        <text name="text_president_name" size={24} outline w={210}>
                            暂无
                        </text>
                    </row>
                    <text name="text_member_num" size={24} color="white" outline>
                        {'成员 {num} 人'}
                    </text>
                </column>
                <use of="ui://阵营/按钮_阵营_弹劾" name="btn_impeach_leader" />
            </row>
        </box>
        <Body low gap={12} justify="end">
            <box self="stretch" h={126}>
                <use of="ui://阵营/组件_阵营_公告" name="com_gonggao" left={0} right={0} top={0} />
                <use
                    of="ui://阵营/按钮_阵营_编辑"
                    name="btn_edit"
                    right={10}
                    bottom={31}
                    on={[['修改公告=不可', { alpha: 0.35 }]]}
                />
            </box>
            <row gap={10} self="stretch" justify="between">
                {CITIES.map(([name, title, icon]) => (
                    <column bg="inset" grow={1} h={104} gap={2} align="center" justify="center">
                        <image src={`icon:${icon}`} w={40} h={40} tint="amber" />
                        <text name={`text_${name}_num`} size={24} align="center" self="stretch">
                            {`${title} {num}`}
                        </text>
                    </column>
                ))}
            </row>
            <RightHalf low gap={12} justify="end">
                <row gap={14}>
                    <use of="ui://阵营/按钮_阵营_金库" name="btn_force_exchequer" />
                    <use of="ui://阵营/按钮_阵营_丧尸来袭" name="btn_zombie_attack" />
                </row>
                <row gap={15}>
                    <use of="ui://阵营/按钮_阵营_官员" name="btn_force_officer" />
                    <use of="ui://阵营/按钮_阵营_执政官" name="btn_city_director" />
                    <use of="ui://阵营/按钮_阵营_成员" name="btn_force_member" />
                </row>
                <row gap={15}>
                    <use of="ui://阵营/按钮_阵营_目标" name="btn_force_target" />
                    <use of="ui://阵营/按钮_阵营_战场" name="btn_force_battle" />
                    <use of="ui://阵营/按钮_阵营_任务" name="btn_force_task" />
                </row>
            </RightHalf>
        </Body>
    </Page>
);
