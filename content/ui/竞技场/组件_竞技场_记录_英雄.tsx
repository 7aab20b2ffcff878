// One of the heroes of a past fight.
export default (
    <com w={62} h={62}>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[0, 0]} scale={0.67} />
    </com>
);
