/** A hero who waits for his turn, or fights. */
export default (
    <com w={50} h={50} pages={{ 出战: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[0, 0]} scale={0.54} />
        <image src="ui://公用皮肤/select" at={[-3, -3]} w={56} h={56} when="出战=是" />
    </com>
);
