import { Badge } from '../公用0组件/_button';

// The box of a stage.
export default (
    <button w={88} h={88} justify="center" align="center" pages={{ 红点: ['无', '有'] }}>
        <loader name="图片_宝箱" src="icon:chest" w={60} h={60} tint="gold" />
        <Badge right={2} top={2} />
    </button>
);
