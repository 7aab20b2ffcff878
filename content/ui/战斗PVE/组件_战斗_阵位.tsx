/** One of the five places of the team. */
export default (
    <com w={138} h={132} pages={{ 空: ['是', '否'], 空闲英雄: ['无', '有'] }} opaque={false}>
        <use of="ui://战斗PVE/按钮_上阵" name="按钮_上阵" at={[0, 0]} />
        <image
            src="ui://公用0组件/符号_加"
            w={40}
            h={40}
            at={[49, 34]}
            tint="dim"
            when="空=是"
            on={[['空闲英雄=有', { tint: 'gold' }]]}
        />
        <text
            size={24}
            color="dim"
            outline
            align="center"
            at={[0, 88]}
            w={138}
            when="空=是"
            on={[['空闲英雄=有', { color: 'gold' }]]}
        >
            上阵
        </text>
        <use of="ui://战斗PVE/组件_战斗_编队" name="组件_编队" at={[0, 0]} when="空=否" touchable={false} />
    </com>
);
