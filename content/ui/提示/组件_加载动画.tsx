export default (
    <com
        w={220}
        h={190}
        bg="pill"
        opaque={false}
        pad={[26, 10, 18, 10]}
        justify="between"
        align="center"
        motions={{ t0: [{ of: 'gear', at: 0, ms: 2400, rotation: [0, 360] }] }}
    >
        <image name="gear" src="icon:cog" w={96} h={96} tint="amber" pivot={[0.5, 0.5]} />
        <text size={24} color="text">
            请稍候
        </text>
    </com>
);
