const ROOM = 702;
const STEP = 176;
const WIDTH = 164;

const COUNTS = [1, 2, 3, 4];

/** The place of the i-th of n technologies side by side. */
const at = (i: number, n: number): [number, number] => [ROOM / 2 + (i - (n + 1) / 2) * STEP - WIDTH / 2, 0];

// Room for up to four technologies side by side: "obj3_1" is the first of three.
export default (
    <com w={ROOM} h={204} opaque={false} pages={{ 数量: COUNTS.map(String) }}>
        {COUNTS.map((n) =>
            COUNTS.slice(0, n).map((i) => (
                <use of="ui://科技/组件_科技_项" name={`obj${n}_${i}`} at={at(i, n)} when={`数量=${n}`} />
            )),
        )}
    </com>
);
