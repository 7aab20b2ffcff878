interface CollectOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: '征收' | '副本' | '城建';
}

const BREATH = 900;

/** A button for income that waits to be taken. */
export function Collect({ title, icon }: CollectOptions) {
    return (
        <button
            w={84}
            h={96}
            sound="dianji1"
            motions={{
                t0: [
                    { of: 'glow', at: 0, ms: BREATH, alpha: [0.35, 0.9], ease: 'quadOut' },
                    { of: 'glow', at: BREATH, ms: BREATH, alpha: [0.9, 0.35] },
                ],
            }}
        >
            <box name="glow" bg="glow" at={[-4, -8]} w={92} h={92} alpha={0.35} />
            <box bg="btn-round" at={[8, 2]} w={68} h={68} />
            <image src={`ui://主界面/功能_${icon}`} at={[14, 8]} w={56} h={56} />
            <text name="title" size={20} color="gold" align="center" left={0} right={0} bottom={0} outline>
                {title}
            </text>
        </button>
    );
}
