import { Badge } from '../公用0组件/_button';

/** Lies over the small map: a tap opens the large one. */
export default (
    <button w={160} h={103} pages={{ 红点: ['无', '有'] }}>
        <box at={[122, 65]} w={34} h={34} bg="btn-round" align="center" justify="center">
            <image src="icon:magnifying-glass" w={20} h={20} tint="gold" />
        </box>
        <Badge right={-4} top={-4} />
    </button>
);
