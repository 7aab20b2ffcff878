import { Badge } from '../公用0组件/_button';

interface EventOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    icon: string;
}

/** An event of the whole server: whether it is announced, goes on or is over, and how long that lasts. */
export const eventButton = ({ title, icon }: EventOptions) => (
    <button
        w={84}
        h={100}
        sound="dianji1"
        pages={{ 状态: ['预告', '进行中', '已结束'], 红点: ['无', '有'], 特效: ['无', '有'] }}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 600, alpha: [0.2, 1] },
                { of: 'light', at: 600, ms: 600, alpha: [1, 0.2] },
            ],
        }}
    >
        <image name="light" src="ui://公用皮肤/glow" tint="amber" at={[-18, -24]} w={120} h={120} when="特效=有" />
        <image src="ui://公用皮肤/glow" at={[-8, -14]} w={100} h={100} alpha={0.8} when="状态=进行中" />
        <box bg="btn-round" at={[8, 2]} w={68} h={68} />
        <image src={`ui://主界面/功能_${icon}`} at={[14, 8]} w={56} h={56} />
        <image src="ui://公用皮肤/pill" at={[0, 50]} w={84} h={28} alpha={0.85} />
        <text size={24} color="gold" align="center" left={-8} right={-8} top={47} outline>
            {title}
        </text>
        <text
            name="文本_倒计时"
            size={24}
            align="center"
            left={-8}
            right={-8}
            top={74}
            outline
            on={[['状态=已结束', { color: 'dim' }]]}
        >
            00:30:00
        </text>
        <Badge right={2} top={-2} />
    </button>
);
