import { Badge } from '../公用0组件/_button';

export default (
    <button w={168} h={60} bg="panel" sound="dianji1" pages={{ 红点: ['无', '有'] }}>
        <image src="icon:treasure-map" tint="amber" at={[8, 7]} w={44} h={44} />
        <text size={24} color="gold" at={[60, 15]} w={102}>
            世界格局
        </text>
        <Badge right={-6} top={-6} />
    </button>
);
