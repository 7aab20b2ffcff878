import { Page } from '../公用0组件/_sideways';

// Everybody whom the player has, and below them those whom he could have.
export default (
    <Page on={[['手机=横', { w: 1462 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄" self="stretch" />
        <column pad={[14, 24, 4, 24]} self="stretch">
            <row
                pad={[4, 0, 0, 4]}
                gap={12}
                align="center"
                h={52}
                self="stretch"
                on={[['手机=横', { at: [700, 14], w: 738 }]]}
            >
                <text name="text_count" size={24} color="dim">
                    {'已拥有 {own}/{all}'}
                </text>
                <box grow={1} />
                <image src="icon:swords-emblem" w={28} h={28} tint="amber" />
                <text name="text_power" size={28} color="gold" outline>
                    128.5K
                </text>
            </row>
            <use of="ui://公用0组件/组件_分页列表" name="组件_分页列表" self="stretch" />
        </column>
        <column pad={[0, 20, 0, 20]} grow={1} self="stretch">
            <list
                name="list"
                item="ui://英雄新/组件_英雄_列表_英雄"
                dir="wrap"
                gap={8}
                columnGap={2}
                grow={1}
                self="stretch"
            />
        </column>
    </Page>
);
