/** A cycle of earning is over. */
export default (
    <com
        w={0}
        h={0}
        motions={{ t0: [{ of: 'light', at: 0, ms: 600, scale: [0.5, 1.3], alpha: [1, 0], ease: 'quadOut' }] }}
    >
        <image
            name="light"
            src="ui://公用皮肤/glow"
            tint="gold"
            at={[-90, -90]}
            w={180}
            h={180}
            pivot={[0.5, 0.5]}
            alpha={0}
        />
    </com>
);
