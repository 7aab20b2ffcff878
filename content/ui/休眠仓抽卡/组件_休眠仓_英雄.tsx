// Who has woken.
export default (
    <com w={135} h={190}>
        <use of="ui://公用0组件/组件_英雄卡牌" name="hero" at={[0, 0]} scale={0.8} />
    </com>
);
