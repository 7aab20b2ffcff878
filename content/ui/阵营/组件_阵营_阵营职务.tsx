import { Page } from '../公用0组件/_sideways';
import { Home } from './_home';
import { OFFICE, PRESIDENT } from './_office';

const GAP = 12;
/** So many posts stand side by side on an upright phone, and in a wide window. */
const [UPRIGHT, WIDE] = [3, 4];
const sizeOf = (columns: number, rows: number) => ({
    w: columns * (OFFICE.width + GAP) - GAP,
    h: rows * (OFFICE.height + GAP) - GAP,
});
const placeIn = (columns: number, i: number): [number, number] => [
    (i % columns) * (OFFICE.width + GAP),
    Math.floor(i / columns) * (OFFICE.height + GAP),
];

const posts = sizeOf(WIDE, UPRIGHT);

/** Who holds the posts of the force: the president above the others, or beside them in a wide window. */
export default (
    <Page>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" order={5} title="阵营官员" self="stretch" />
        <box grow={1} self="stretch" on={[['手机=横', { left: 0, right: 0, top: 96, bottom: 0 }]]}>
            <Home low={90 + PRESIDENT.height + GAP} wide />
        </box>
        <column pad={[12, 24, 16, 24]} self="stretch" on={[['手机=横', { grow: 1, justify: 'center' }]]}>
            <row wrap gap={GAP} justify="between">
                <use
                    of="ui://阵营/组件_阵营_官职_总统"
                    name="com_officer1"
                    w={PRESIDENT.width}
                    h={PRESIDENT.height}
                    on={[['手机=横', { w: 400, h: posts.h, pages: { 形状: '高' } }]]}
                />
                <box {...sizeOf(UPRIGHT, WIDE)} on={[['手机=横', posts]]}>
                    {Array.from({ length: 12 }, (_, i) => (
                        <use
                            of="ui://阵营/组件_阵营_官职"
                            name={`com_officer${i + 2}`}
                            at={placeIn(UPRIGHT, i)}
                            on={[['手机=横', { at: placeIn(WIDE, i) }]]}
                        />
                    ))}
                </box>
            </row>
        </column>
    </Page>
);
