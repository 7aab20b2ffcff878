import { standing } from './_place';

const TYPES = ['工业', '商业', '住宅'] as const;
/** Beside the way in, from the middle of the lot. */
const SIGN = [-100, 22] as const;

/** An empty lot, cleared or not. */
export default (
    <com w={0} h={0} pages={{ 类型: [...TYPES], 解锁: ['是', '否'] }}>
        <image src="ui://主城地图/plot" at={standing('plot', [0, 0], true)} when="解锁=是" keep />
        {TYPES.map((type) => (
            <image
                src={`ui://主城地图/plot_${type}`}
                at={standing(`plot_${type}`, SIGN, true)}
                when={`类型=${type} & 解锁=是`}
                keep
            />
        ))}
        <image
            src="ui://主城地图/plot_locked"
            tint={0xa6adb5}
            at={standing('plot_locked', [0, 0], true)}
            when="解锁=否"
            keep
        />
    </com>
);
