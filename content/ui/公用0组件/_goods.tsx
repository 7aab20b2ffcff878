import { Badge } from './_button';
import { BIG, SMALL } from './_slot';

/** A place for goods of any kind: code puts the slot of that kind in. `isNamed`: their name stands below. */
export function GoodsPlace({ isBig, isNamed }: { isBig?: boolean; isNamed?: boolean }) {
    const w = isBig ? BIG : SMALL;
    return (
        <com w={w} h={w + (isNamed ? 34 : 0)} pages={{ 红点: ['无', '有'] }}>
            <use of={isBig ? 'ui://公用节点/框_大' : 'ui://公用节点/框_小'} name="com_item_all" at={[0, 0]} />
            <use of="ui://公用节点/节点" name="节点_道具" at={[0, 0]} />
            {isNamed && <text name="text_name" size={20} align="center" at={[-14, w + 4]} w={w + 28} />}
            <Badge right={-8} top={-8} />
        </com>
    );
}
