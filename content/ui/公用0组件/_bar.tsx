import type { Skin } from '#tools/ui/markup';

/** Says how much of something there is; its texts may say it in other words than "{value}/{max}". */
export function ProgressBar({ fill }: { fill: Skin }) {
    return (
        <bar w={320} h={30} bg="track" value={60}>
            <image name="bar" src={`ui://公用皮肤/${fill}`} left={4} right={4} top={4} bottom={4} />
            <column left={8} right={8} top={0} bottom={0} justify="center">
                <text name="title" size={24} outline align="center" self="stretch">
                    {'{value}/{max}'}
                </text>
            </column>
        </bar>
    );
}
