import { Badge } from './_button';
import { BIG, SMALL } from './_slot';

/** The room that goods take, with an empty frame until there are some. "bigItem" asks for the big form of their slot. */
export const GoodsRoom = ({ w, isBig }: { w: number; isBig?: boolean }) => (
    <com w={w} h={w}>
        {isBig && <box name="bigItem" w={0} h={0} at={[0, 0]} />}
        <image name="test" src="ui://公用皮肤/q-empty" at={[0, 0]} w={w} h={w} />
    </com>
);

/** The room of a name beside goods: five letters. */
const NAME = 122;

/** A place for goods of any kind: code puts the slot of their kind in. Their name stands below it, or beside it. */
export function GoodsPlace({ isBig, named }: { isBig?: boolean; named?: 'below' | 'beside' }) {
    const w = isBig ? BIG : SMALL;
    const isBeside = named === 'beside';
    return (
        <com w={w + (isBeside ? 8 + NAME : 0)} h={w + (named === 'below' ? 34 : 0)} pages={{ 红点: ['无', '有'] }}>
            <use of={isBig ? 'ui://公用节点/框_大' : 'ui://公用节点/框_小'} name="com_item_all" at={[0, 0]} />
            <use of="ui://公用节点/节点" name="节点_道具" at={[0, 0]} />
            {named === 'below' && <text name="text_name" size={24} align="center" at={[-7, w + 4]} w={w + 14} />}
            {isBeside && <text name="text_name" size={24} at={[w + 8, w / 2 - 16]} w={NAME} />}
            <Badge right={isBeside ? NAME + 5 : -3} top={0} />
        </com>
    );
}
