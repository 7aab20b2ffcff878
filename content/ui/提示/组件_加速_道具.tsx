export default (
    <com w={120} h={154} pages={{ 选中: ['否', '是'] }} opaque>
        <use of="ui://公用0组件/组件_公用_物品_名称" name="goods" at={[0, 0]} />
        <image src="ui://公用皮肤/select" at={[0, 0]} w={120} h={120} when="选中=是" touchable={false} />
    </com>
);
