/** Points from above at the next city of the player's force. */
export default (
    <com
        w={44}
        h={58}
        motions={{
            t0: [
                { of: 'sign', at: 0, ms: 600, y: [0, -14], ease: 'quadOut' },
                { of: 'sign', at: 600, ms: 600, y: [-14, 0], ease: 'quadOut' },
            ],
        }}
    >
        <image name="sign" src="icon:position-marker" tint="gold" w={44} h={44} at={[0, 14]} />
    </com>
);
