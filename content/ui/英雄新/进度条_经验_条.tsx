export default (
    <com
        w={412}
        h={26}
        opaque={false}
        pages={{ 播放: ['否', '是'] }}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 900, alpha: [0, 0.55] },
                { of: 'light', at: 900, ms: 900, alpha: [0.55, 0] },
            ],
        }}
    >
        <image src="ui://公用皮肤/fill-green" left={0} right={0} top={0} bottom={0} />
        <image
            name="light"
            src="ui://公用皮肤/fill-gold"
            left={0}
            right={0}
            top={0}
            bottom={0}
            alpha={0}
            when="播放=是"
        />
    </com>
);
