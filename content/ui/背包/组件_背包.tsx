import { Page } from '../公用0组件/_sideways';

// What the player holds, on four pages.
export default (
    <Page pages={{ 标签页: ['道具', '技能', '士兵', '装备'] }} on={[['手机=横', { w: 1472 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="背包" self="stretch" />
        <column pad={[16, 24, 0, 24]} grow={1} self="stretch">
            <row gap={4}>
                {['道具', '技能', '士兵', '装备'].map((title, i) => (
                    <use
                        of="ui://公用0组件/按钮_分页"
                        name={`btn_tab${i + 1}`}
                        title={title}
                        w={172}
                        h={64}
                        on={[[`标签页=${title}`, { pages: { 选中: '是' } }]]}
                    />
                ))}
            </row>
            <image src="ui://公用皮肤/fill-gold" self="stretch" h={4} />
            <box name="节点_分页" grow={1} self="stretch" />
        </column>
        <row bg="bar-bottom" pad={[18, 24, 26, 28]} gap={20} align="center" self="stretch" when="标签页=道具">
            <text name="文本_提示" size={24} color="dim" rich wrap grow={1}>
                {'资源和宝箱可一键使用，每种一次最多[color=#ffd76e]{num}[/color]个'}
            </text>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_use" title="一键使用" w={220} />
        </row>
    </Page>
);
