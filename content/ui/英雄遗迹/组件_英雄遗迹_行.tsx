// Two stages of the relics, and the steps that lead to them and on to the next two.
export default (
    <com w={702} h={356} pages={{ 偏移: ['1', '2'], 个数: ['1', '2'], 最后: ['否', '是'] }}>
        <use of="ui://英雄遗迹/组件_英雄遗迹_路" name="组件_连线1" at={[324, 140]} when="个数=2" />
        <use of="ui://英雄遗迹/组件_英雄遗迹_路_下" name="组件_连线2" at={[190, 300]} when="最后=否" />
        <use of="ui://英雄遗迹/组件_英雄遗迹_关卡" name="组件_关卡_左" at={[0, 4]} on={[['偏移=2', { at: [0, 24] }]]} />
        <use
            of="ui://英雄遗迹/组件_英雄遗迹_关卡"
            name="组件_关卡_右"
            at={[382, 24]}
            on={[['偏移=2', { at: [382, 4] }]]}
            when="个数=2"
        />
    </com>
);
