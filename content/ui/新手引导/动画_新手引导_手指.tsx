/** Half the size of the light, and how far the darkness around it reaches. */
const LIGHT = 220;
const FAR = 2400;
const dark = { fill: 0x05070a, fillAlpha: 0.72 } as const;

// Its tip touches the point at which it stands.
export default (
    <com
        w={0}
        h={0}
        pages={{ 聚光: ['否', '是'] }}
        motions={{
            t0: [
                { of: 'ring', at: 0, ms: 800, scale: [0.4, 1.3], alpha: [0.6, 0], ease: 'quadOut' },
                { of: 'hand', at: 0, ms: 400, x: [14, 0], y: [16, 0], ease: 'quadOut' },
                { of: 'hand', at: 400, ms: 400, x: [0, 14], y: [0, 16], ease: 'quadOut' },
            ],
            t1: [{ of: 'call', at: 0, ms: 500, scale: [3.4, 1], alpha: [0, 1], ease: 'quadOut' }],
        }}
    >
        <box name="light" at={[-FAR, -FAR]} w={2 * FAR} h={2 * FAR} when="聚光=是" touchable={false}>
            <shape at={[0, 0]} w={2 * FAR} h={FAR - LIGHT} {...dark} />
            <shape at={[0, FAR + LIGHT]} w={2 * FAR} h={FAR - LIGHT} {...dark} />
            <shape at={[0, FAR - LIGHT]} w={FAR - LIGHT} h={2 * LIGHT} {...dark} />
            <shape at={[FAR + LIGHT, FAR - LIGHT]} w={FAR - LIGHT} h={2 * LIGHT} {...dark} />
            <image src="ui://新手引导/聚光" at={[FAR - LIGHT, FAR - LIGHT]} w={2 * LIGHT} h={2 * LIGHT} />
        </box>
        <image name="call" src="ui://公用皮肤/glow" at={[-60, -60]} w={120} h={120} pivot={[0.5, 0.5]} alpha={0} />
        <image name="ring" src="ui://公用皮肤/glow" at={[-60, -60]} w={120} h={120} pivot={[0.5, 0.5]} />
        <image name="hand" src="icon:pointing" at={[-91, -79]} w={96} h={96} rotation={205} pivot={[0.95, 0.82]} />
    </com>
);
