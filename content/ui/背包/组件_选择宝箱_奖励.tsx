/**
 * One reward to choose. The selection frame comes after the goods at the same offset, so it lies
 * on top, and it lets touches through.
 */
export default (
    <com w={128} h={160} pages={{ 选中: ['否', '是'] }} opaque>
        <use of="ui://公用0组件/组件_公用_物品_名称" name="goods" at={[4, 4]} />
        <image src="ui://公用皮肤/select" at={[4, 4]} w={120} h={120} when="选中=是" touchable={false} />
    </com>
);
