/*
 * Builds its own page from the bag's shared parts because it needs two grids, equipment and
 * materials, where the common Page has one.
 */
import { Grid, Nothing, WIDE } from './_grid';

/**
 * Sideways the two grids stand side by side and share 1424 - 18 = 1406; without materials the
 * second one is hidden.
 */
const [SIDEWAYS, GAP] = ['手机=横', 18] as const;

// Pieces of equipment, and below or beside them what they are made of.
export default (
    <com
        w={702}
        h={1000}
        pad={[18, 0, 0, 0]}
        gap={16}
        pages={{ ...WIDE.pages, 空: ['否', '是'], 材料: ['有', '无'] }}
        on={[[SIDEWAYS, { w: WIDE.inner, dir: 'row', gap: GAP }]]}
    >
        <column grow={1} pad={[0, 3, 0, 3]} self="stretch">
            <Grid name="list_equip" />
        </column>
        <column grow={1} gap={16} self="stretch" when="材料=有">
            <use of="ui://公用0组件/组件_小标题" title="锻造材料" self="stretch" />
            <column grow={1} pad={[0, 3, 0, 3]} self="stretch">
                <Grid name="list_material" />
            </column>
        </column>
        <Nothing title="锻造所还没有出过货" way="去锻造所" />
    </com>
);
