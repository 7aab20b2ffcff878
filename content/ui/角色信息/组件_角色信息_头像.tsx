// A head to choose.
export default (
    <com w={112} h={112} pages={{ 选中: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_玩家头像" name="com_playerhead" at={[4, 4]} touchable={false} />
        <image src="ui://公用皮肤/select" at={[0, 0]} w={112} h={112} when="选中=是" />
    </com>
);
