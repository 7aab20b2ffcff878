/** Places for the heroes beside a city: one behind the other, and spread out once the player has tapped them. */
const MOST = 6;
const STEP = 100;

export default (
    <com w={92} h={92} pages={{ 展开: ['否', '是'], 数量: ['1', '2', '3', '4', '5', '6'] }}>
        {Array.from({ length: MOST }, (_, i) => (
            <use
                of="ui://世界/组件_世界_英雄头像_英雄"
                name={`item${i + 1}`}
                at={[i * 14, i * 5]}
                order={MOST - i}
                when={i ? `数量=${Array.from({ length: MOST - i }, (_place, k) => i + 1 + k).join('|')}` : undefined}
                keep
                on={[['展开=是', { at: [(i % 3) * STEP, Math.floor(i / 3) * STEP] }]]}
            />
        ))}
        <use
            of="ui://公用1/公用_按钮_空"
            name="按钮_空"
            at={[0, 0]}
            w={162}
            h={118}
            order={MOST + 1}
            when="展开=否"
            keep
        />
    </com>
);
