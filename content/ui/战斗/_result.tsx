import type { Element } from '#tools/ui/markup';
import type { Step } from '#platform/ui/packed';

/** How a battle has ended, over the darkened field. `title` is a picture of the package. */
export function Result({ title, isWin, children }: { title: string; isWin?: boolean; children?: Element | Element[] }) {
    const rays: Step[] = isWin
        ? [{ of: '光芒', at: 120, ms: 500, scale: [0.3, 1.25], alpha: [0, 1], ease: 'quintOut' }]
        : [];
    return (
        <com
            w={750}
            h={1334}
            opaque
            pages={{ 手机: ['竖', '横'] }}
            on={[['手机=横', { w: 1500, h: 800 }]]}
            motions={{
                t0: [
                    { of: '暗', at: 0, ms: 260, alpha: [0, 1] },
                    { of: '横幅', at: 60, ms: 280, scale: [1.5, 1], alpha: [0, 1], ease: 'quintOut' },
                    { of: '标题', at: 200, ms: 260, scale: [isWin ? 3 : 1.6, 1], alpha: [0, 1], ease: 'cubicOut' },
                    { of: '内容', at: 460, ms: 320, y: [40, 0], alpha: [0, 1], ease: 'cubicOut' },
                    ...rays,
                ],
                ...(isWin && { t1: [{ of: '光芒', at: 0, ms: 24_000, rotation: [0, 360], ease: 'linear' }] }),
            }}
        >
            {/* Also over what a wide window shows beside the screen. */}
            <image name="暗" src="ui://公用皮肤/shade" at={[-1500, -500]} w={3750} h={2334} />
            {/* In a wide window all of it stands closer together. */}
            <column left={0} right={0} top={0} bottom={0} align="center" justify="center">
                <box w={750} h={1334} on={[['手机=横', { w: 1500, h: 800 }]]}>
                    <box at={[0, 340]} w={750} h={260} on={[['手机=横', { at: [375, -30] }]]}>
                        {isWin && (
                            <image
                                name="光芒"
                                src="ui://战斗/光芒"
                                at={[115, -130]}
                                w={520}
                                h={520}
                                pivot={[0.5, 0.5]}
                            />
                        )}
                        <image
                            name="横幅"
                            src={isWin ? 'ui://公用皮肤/banner-win' : 'ui://公用皮肤/banner-lose'}
                            at={[0, 60]}
                            w={750}
                            h={140}
                            pivot={[0.5, 0.5]}
                        />
                        <column at={[0, 60]} w={750} h={140} align="center" justify="center">
                            <image name="标题" src={`ui://战斗/${title}`} pivot={[0.5, 0.5]} />
                        </column>
                        <text name="文本_战况" size={32} color="gold" outline align="center" at={[25, 212]} w={700}>
                            攻下了黑石镇
                        </text>
                    </box>
                    <column
                        name="内容"
                        at={[0, 620]}
                        w={750}
                        align="center"
                        gap={26}
                        on={[['手机=横', { at: [375, 234] }]]}
                    >
                        {children}
                    </column>
                </box>
            </column>
        </com>
    );
}
