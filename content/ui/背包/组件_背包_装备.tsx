import { Grid } from './_grid';

// Pieces of equipment, and below them what they are made of.
export default (
    <com w={702} h={1000} pages={{ 空: ['否', '是'], 材料: ['有', '无'] }}>
        <column pad={[18, 0, 0, 0]} gap={16} grow={1}>
            <column grow={1} pad={[0, 3, 0, 3]}>
                <Grid name="list_equip" />
            </column>
            <use of="ui://公用0组件/组件_小标题" title="锻造材料" self="stretch" when="材料=有" />
            <column grow={1} pad={[0, 3, 0, 3]}>
                <Grid name="list_material" />
            </column>
        </column>
        <use of="ui://公用0组件/组件_空状态" title="锻造所还没有出过货" at={[151, 120]} when="空=是" />
    </com>
);
