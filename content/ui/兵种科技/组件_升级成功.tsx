import { Change } from '../建筑系统/_parts';

// The next level has been reached; it goes by itself.
export default (
    <com
        w={700}
        opaque={false}
        align="center"
        gap={20}
        motions={{ t0: [{ of: 'banner', at: 0, ms: 260, scale: [1.5, 1], alpha: [0, 1], ease: 'cubicOut' }] }}
    >
        <box name="组件_通用_浮动界面标识" w={0} h={0} at={[0, 0]} />
        <box name="banner" bg="banner-win" w={700} h={104}>
            <text size={44} color="gold" outline align="center" at={[0, 24]} w={700}>
                升级成功
            </text>
        </box>
        <column w={420} gap={10}>
            <Change label="等级" now="text_level" next="text_level_next">
                {'{level}级'}
            </Change>
        </column>
        <box h={10} />
    </com>
);
