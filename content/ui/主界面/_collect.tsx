import { ROUND_WIDTH, roundFace } from './_round';

interface CollectOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: '征收' | '副本' | '城建';
}

export const COLLECT_GAP = 6;
const BREATH = 900;

/** A button for income that waits to be taken. */
export function Collect({ title, icon }: CollectOptions) {
    return (
        <button
            w={ROUND_WIDTH}
            h={96}
            sound="dianji1"
            motions={{
                t0: [
                    { of: 'glow', at: 0, ms: BREATH, alpha: [0.35, 0.9], ease: 'quadOut' },
                    { of: 'glow', at: BREATH, ms: BREATH, alpha: [0.9, 0.35] },
                ],
            }}
        >
            <box name="glow" bg="glow" at={[4, -8]} w={92} h={92} alpha={0.35} />
            {roundFace({ title, icon })}
        </button>
    );
}
