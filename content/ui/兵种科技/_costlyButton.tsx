import type { Skin } from '#tools/ui/markup';

/** A button with the two goods that it takes. */
export const CostlyButton = ({ bg }: { bg: Skin }) => (
    <button w={330} h={108} bg={bg} pad={[8, 16, 14, 16]} gap={2} justify="center" align="center">
        <text name="title" size={28} outline align="center" self="stretch">
            研习
        </text>
        <row gap={20}>
            <use of="ui://公用0组件/组件_消耗" name="cost0" touchable={false} />
            <use of="ui://公用0组件/组件_消耗" name="cost1" touchable={false} />
        </row>
    </button>
);
