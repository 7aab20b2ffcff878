import { Badge } from './_button';
import { BIG, SMALL } from './_slot';

/** The room that goods take, with an empty frame until there are some. "bigItem" asks for the big form of their slot. */
export const GoodsRoom = ({ w, isBig }: { w: number; isBig?: boolean }) => (
    <com w={w} h={w}>
        {isBig && <box name="bigItem" w={0} h={0} at={[0, 0]} />}
        <image name="test" src="ui://公用皮肤/q-empty" at={[0, 0]} w={w} h={w} />
    </com>
);

/** A place for goods of any kind: code puts the slot of their kind in. */
export function GoodsPlace({ isBig, isNamed }: { isBig?: boolean; isNamed?: boolean }) {
    const w = isBig ? BIG : SMALL;
    return (
        <com w={w} h={w + (isNamed ? 34 : 0)} pages={{ 红点: ['无', '有'] }}>
            <use of={isBig ? 'ui://公用节点/框_大' : 'ui://公用节点/框_小'} name="com_item_all" at={[0, 0]} />
            <use of="ui://公用节点/节点" name="节点_道具" at={[0, 0]} />
            {isNamed && <text name="text_name" size={24} align="center" at={[-7, w + 4]} w={w + 14} />}
            <Badge right={-3} top={0} />
        </com>
    );
}
