/** One of the player's own heroes, with his soldiers. */
export default (
    <com w={78} h={96} pages={{ state: ['null', 'item'], 阵亡: ['否', '是'] }}>
        <use
            of="ui://公用0组件/组件_公用_英雄头像框_小"
            name="com_item_hero"
            at={[0, 0]}
            scale={0.85}
            when="state=item"
            on={[['阵亡=是', { grayed: true }]]}
        />
        <use of="ui://战斗/进度条_兵力" name="组件_进度条" at={[1, 82]} w={76} when="state=item" />
    </com>
);
