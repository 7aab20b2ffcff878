// The forge: a place for equipment, the pieces for it, and what can be done with the chosen one.
export default (
    <com
        w={750}
        h={1334}
        bg="page"
        pages={{ 手机: ['竖', '横'], 空: ['否', '是'] }}
        on={[['手机=横', { w: 1500, dir: 'row' }]]}
    >
        <column w={750}>
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
            <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="装备锻造" self="stretch" />
            <column pad={[16, 24, 0, 24]} gap={14}>
                <use of="ui://装备/组件_装备_部位" name="equip_tab" />
                <list name="list" item="ui://装备/组件_装备_项" dir="row" gap={10} h={162} />
            </column>
        </column>
        <column pad={[14, 24, 0, 24]} grow={1}>
            <box name="节点_分页" grow={1} />
        </column>
        <use
            of="ui://公用0组件/组件_空状态"
            name="com_empty"
            title="这里还没有可用的装备"
            at={[175, 560]}
            on={[['手机=横', { at: [925, 240] }]]}
            when="空=是"
        />
    </com>
);
