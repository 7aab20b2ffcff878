/*
 * Stacks the two halves of a dialog on an upright phone and sets them side by side on one held
 * sideways, by widening the row that wraps them.
 */
import type { Element, Elements } from '#tools/ui/markup';

const PAD = 28;
const GAP = 24;
type Children = Element | Element[];

interface DialogOptions extends Omit<Elements['com'], 'children'> {
    title: string;
    w: number;
    /**
     * Exactly two, because the sideways width has room for two halves and one GAP.
     */
    children: [Element, Element];
}

/** A dialog too tall for a phone held sideways: there its two halves stand side by side. */
export const Dialog = ({ title, w, pages, children }: DialogOptions) => (
    <com w={w} bg="dialog" pages={{ 手机: ['竖', '横'], ...pages }} on={[['手机=横', { w: 2 * w - 2 * PAD + GAP }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title={title} self="stretch" />
        <row pad={[22, PAD, 30, PAD]} gap={GAP} self="stretch" justify="between" align="center" wrap>
            {children}
        </row>
    </com>
);

/**
 * The default fits a `Dialog` with w = 702: upright 702 - 2 * 28 = 646, sideways 1372 - 56 = 2 *
 * 646 + 24.
 */
export const Half = ({ w = 646, children }: { w?: number; children: Children }) => (
    <column w={w} gap={18} align="center">
        {children}
    </column>
);
