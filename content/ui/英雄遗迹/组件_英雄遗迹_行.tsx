const SIDEWAYS = '手机=横';

// Two stages of the relics, and the steps that lead to them and on to the next two: below, or beside them in a wide window.
export default (
    <com
        w={702}
        h={356}
        pages={{ 手机: ['竖', '横'], 偏移: ['1', '2'], 个数: ['1', '2'], 最后: ['否', '是'] }}
        on={[[SIDEWAYS, { w: 728, h: 312 }]]}
    >
        <use
            of="ui://英雄遗迹/组件_英雄遗迹_路"
            name="组件_连线1"
            at={[324, 140]}
            on={[[SIDEWAYS, { at: [321, 140], scale: 0.8 }]]}
            when="个数=2"
        />
        <use of="ui://英雄遗迹/组件_英雄遗迹_路_下" name="组件_连线2" at={[190, 300]} when="最后=否 & 手机=竖" />
        <use
            of="ui://英雄遗迹/组件_英雄遗迹_路"
            name="组件_连线3"
            at={[685, 140]}
            scale={0.8}
            when="最后=否 & 手机=横"
        />
        <use of="ui://英雄遗迹/组件_英雄遗迹_关卡" name="组件_关卡_左" at={[0, 4]} on={[['偏移=2', { at: [0, 24] }]]} />
        <box w={320} h={292} at={[382, 4]} on={[[SIDEWAYS, { at: [364, 4] }]]} when="个数=2">
            <use
                of="ui://英雄遗迹/组件_英雄遗迹_关卡"
                name="组件_关卡_右"
                at={[0, 20]}
                on={[['偏移=2', { at: [0, 0] }]]}
            />
        </box>
    </com>
);
