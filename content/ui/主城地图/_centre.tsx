import type { Element } from '#tools/ui/markup';

/** What is written over a profit centre, around its middle. */
export const Centre = ({ children }: { children: Element | Element[] }) => (
    <com w={0} h={0}>
        <box name="点击区域" at={[-125, -160]} w={250} h={230} />
        <column at={[-110, 40]} w={220} bg="fade" pad={[4, 12, 6, 12]} align="center">
            {children}
        </column>
    </com>
);
