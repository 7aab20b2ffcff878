import { card } from './_way';

// Somebody whom a draw may bring.
export default (
    <com w={card.w} h={card.h}>
        <use of="ui://公用0组件/组件_英雄卡牌" name="hero" at={[0, 0]} scale={card.w / 168} />
    </com>
);
