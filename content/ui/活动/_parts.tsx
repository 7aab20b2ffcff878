import type { Element, Picture } from '#tools/ui/markup';

type Children = Element | (Element | false | undefined)[];

interface OfferHeadOptions {
    src: Picture;
    title: string;
    h?: number;
    children?: Children;
}

/** What a tab offers: a picture with its name, and in short what one gets. */
export const OfferHead = ({ src, title, h = 300, children }: OfferHeadOptions) => (
    <box self="stretch" h={h}>
        <loader src={src} left={0} right={0} top={0} bottom={0} fit="cover" />
        <column at={[26, 24]} w={420} gap={12}>
            <text size={44} color="gold" outline>
                {title}
            </text>
            {children}
        </column>
    </box>
);

/** A headline, and below it what belongs together. Several share the room that a tall screen has. */
export const Part = ({ title, children }: { title: string; children?: Children }) => (
    <column bg="panel" self="stretch" grow={1} align="center">
        <use of="ui://公用0组件/组件_小标题" title={title} self="stretch" />
        <column grow={1} justify="center" align="center" gap={12} pad={[12, 0, 16, 0]}>
            {children}
        </column>
    </column>
);

/** Six kinds of goods in a line. */
export const GoodsLine = ({ name }: { name: string }) => (
    <list name={name} item="ui://公用0组件/组件_公用_物品_名称_小" dir="row" gap={16} w={636} h={128} />
);
