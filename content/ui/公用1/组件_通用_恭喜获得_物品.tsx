export default (
    <com
        w={134}
        h={164}
        opaque={false}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 420, alpha: [1, 0], scale: [0.7, 1.5], ease: 'quadOut' },
                { of: 'goods', at: 0, ms: 260, scale: [1.18, 1], ease: 'cubicOut' },
            ],
        }}
    >
        <use of="ui://公用0组件/组件_公用_物品_名称" name="goods" at={[7, 4]} pivot={[0.5, 0.4]} />
        <image
            name="light"
            src="ui://公用皮肤/glow"
            at={[-3, -6]}
            w={140}
            h={140}
            alpha={0}
            pivot={[0.5, 0.5]}
            touchable={false}
        />
    </com>
);
