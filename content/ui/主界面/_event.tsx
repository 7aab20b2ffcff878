import { Dot, round, sign } from './_round';

interface EventOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: string;
}

/** An event of the whole server: whether it is announced, goes on or is over, and how long that lasts. */
export const eventButton = ({ title, icon }: EventOptions) => (
    <button
        w={92}
        h={92}
        sound="dianji1"
        pages={{ 状态: ['预告', '进行中', '已结束'], 红点: ['无', '有'], 特效: ['无', '有'] }}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 600, alpha: [0.2, 1] },
                { of: 'light', at: 600, ms: 600, alpha: [1, 0.2] },
            ],
        }}
    >
        <image name="light" src="ui://公用皮肤/glow" tint="amber" at={[-14, -29]} w={120} h={120} when="特效=有" />
        {round({ title, icon: sign(icon) }, 92)}
        <text
            name="文本_倒计时"
            size={24}
            color="quiet"
            align="center"
            left={-8}
            right={-8}
            top={87}
            outline
            on={[['状态=已结束', { color: 'dim' }]]}
        >
            00:30:00
        </text>
        <Dot right={10} />
    </button>
);
