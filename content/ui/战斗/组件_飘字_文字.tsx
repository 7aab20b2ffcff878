/** Why a blow has cost nobody. */
export default (
    <com
        w={0}
        h={0}
        pages={{ 类型: ['闪避', '抵挡'] }}
        motions={{
            t0: [
                { of: 'word', at: 0, ms: 120, scale: [0.5, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'word', at: 40, ms: 800, y: [0, -60], ease: 'quadOut' },
                { of: 'word', at: 560, ms: 280, alpha: [1, 0] },
            ],
        }}
    >
        <loader
            name="word"
            src="ui://战斗/闪避"
            on={[['类型=抵挡', { src: 'ui://战斗/抵挡' }]]}
            at={[-60, -56]}
            w={120}
            h={46}
            pivot={[0.5, 0.5]}
        />
    </com>
);
