import { CELL, places } from './_wall';

const W = CELL - 6;

// One head on the wall. It flickers while the draw runs, and lights up when the choice passes over it.
export default (
    <com
        w={W}
        h={W}
        pages={{ 头像: places.map((_, place) => String(place)), 选中: ['否', '是'] }}
        motions={{
            t0: [
                { of: 'head', at: 0, ms: 260, alpha: [1, 0.35] },
                { of: 'head', at: 260, ms: 260, alpha: [0.35, 1] },
            ],
            t1: [
                { of: 'head', at: 0, ms: 340, alpha: [1, 0.5] },
                { of: 'head', at: 340, ms: 340, alpha: [0.5, 1] },
            ],
            t2: [
                { of: 'head', at: 0, ms: 180, alpha: [1, 0.25] },
                { of: 'head', at: 180, ms: 300, alpha: [0.25, 1] },
            ],
        }}
    >
        <box bg="inset" at={[0, 0]} w={W} h={W} />
        <loader
            name="head"
            src={places[0]!.head}
            at={[4, 4]}
            w={W - 8}
            h={W - 8}
            fit="stretch"
            on={places.slice(1).map(({ head }, i) => [`头像=${i + 1}`, { src: head }])}
        />
        <image src="ui://公用皮肤/select" at={[-3, -3]} w={W + 6} h={W + 6} when="选中=是" />
    </com>
);
