// A place of the ring.
export default (
    <com w={76} h={76} pages={{ 选中: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" at={[0, 0]} scale={0.82} />
        <image src="ui://公用皮肤/glow" at={[-22, -22]} w={120} h={120} touchable={false} when="选中=是" />
    </com>
);
