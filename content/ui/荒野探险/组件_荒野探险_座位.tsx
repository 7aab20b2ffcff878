// A seat in the van.
export default (
    <com w={120} h={120} pages={{ 状态: ['未上阵', '已上阵'] }} opaque>
        <box bg="inset-dim" at={[0, 0]} w={120} h={120} justify="center" align="center" when="状态=未上阵">
            <image src="ui://公用0组件/符号_加" w={52} h={52} tint="dim" />
        </box>
        <use
            of="ui://公用0组件/组件_公用_英雄头像框"
            name="com_item_hero"
            at={[0, 0]}
            when="状态=已上阵"
            touchable={false}
        />
    </com>
);
