// Something that a run brings; what is already won is marked.
export default (
    <com w={92} h={92} pages={{ 已获得: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" at={[0, 0]} />
        <image src="ui://公用皮肤/select" at={[-3, -3]} w={98} h={98} when="已获得=是" touchable={false} />
    </com>
);
