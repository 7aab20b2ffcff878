import type { Element, Picture } from '#tools/ui/markup';

interface OfferHeadOptions {
    src: Picture;
    title: string;
    children?: Element | (Element | false | undefined)[];
}

/** What a tab offers: a picture with its name, and in short what one gets. */
export const OfferHead = ({ src, title, children }: OfferHeadOptions) => (
    <box self="stretch" h={300}>
        <loader src={src} left={0} right={0} top={0} bottom={0} fit="cover" />
        <column at={[26, 26]} w={420} gap={14}>
            <text size={44} color="gold" outline>
                {title}
            </text>
            {children}
        </column>
    </box>
);

/** A headline, and below it what belongs together. */
export const Part = ({ title, children }: { title: string; children?: Element | (Element | false | undefined)[] }) => (
    <column bg="panel" self="stretch" pad={[0, 0, 22, 0]} gap={18} align="center">
        <use of="ui://公用0组件/组件_小标题" title={title} self="stretch" />
        {children}
    </column>
);
