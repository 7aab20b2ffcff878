// Fragments of a hero: a tap selects them, the lock keeps them.
export default (
    <com w={162} h={216} bg="inset" pages={{ 锁: ['否', '是'], 选中: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_公用_物品" name="com_item" at={[21, 10]} touchable={false} />
        <use of="ui://公用0组件/按钮_勾选" name="按钮_勾选" at={[114, 4]} touchable={false} when="锁=否" />
        <use of="ui://公用1/公用_按钮_空" name="按钮_锁定" at={[0, 0]} w={162} h={130} />
        <use of="ui://英雄/按钮_分解_锁" name="n0" at={[0, 128]} on={[['锁=是', { pages: { 锁: '是' } }]]} />
    </com>
);
