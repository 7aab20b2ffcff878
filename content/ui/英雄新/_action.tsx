import type { Picture } from '#tools/ui/markup';
import { Badge } from '../公用0组件/_button';

interface ActionOptions {
    icon: Picture;
    children: string;
    pages?: Record<string, string[]>;
}

/** A round button beside the hero, with its name below. */
export function Action({ icon, children, pages }: ActionOptions) {
    return (
        <button w={84} h={104} pages={{ ...pages, 红点: ['无', '有'] }}>
            <image src="ui://公用皮肤/btn-round" at={[4, 0]} w={76} h={76} />
            <loader name="icon" src={icon} at={[20, 15]} w={44} h={44} tint="gold" />
            <text size={24} align="center" outline at={[-8, 74]} w={100}>
                {children}
            </text>
            <Badge right={2} top={-4} />
        </button>
    );
}
