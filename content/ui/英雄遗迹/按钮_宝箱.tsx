import { Badge } from '../公用0组件/_button';

// The box of a stage.
export default (
    <button w={88} h={88} justify="center" align="center" pages={{ 红点: ['无', '有'], 打开: ['否', '是'] }}>
        <image src="ui://公用皮肤/glow" at={[-16, -16]} w={120} h={120} when="红点=有" touchable={false} />
        <loader
            name="图片_宝箱"
            src="ui://英雄遗迹/宝箱"
            w={72}
            h={72}
            on={[['打开=是', { src: 'ui://英雄遗迹/宝箱_空' }]]}
        />
        <Badge right={4} top={4} />
    </button>
);
