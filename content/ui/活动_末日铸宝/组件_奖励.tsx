// A place of the ring.
export default (
    <com w={92} h={92} pages={{ 选中: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" at={[0, 0]} />
        <image src="ui://公用皮肤/glow" at={[-24, -24]} w={140} h={140} touchable={false} when="选中=是" />
    </com>
);
