interface FunctionOptions {
    title: string;
    /** Of the pictures `功能_...`. */
    picture: string;
    /** What waits there, in a few words: only wide ones have room for it. */
    desc?: string;
    /** Nothing is behind it yet. */
    closed?: boolean;
}

/** A way to something that the members of a force do together. */
export const functionButton = ({ title, picture, desc, closed }: FunctionOptions) => {
    const image = (size: number) => <image src={`ui://阵营/功能_${picture}`} w={size} h={size} grayed={closed} />;
    const badge = <use of="ui://公用0组件/组件_红点" name="redPoint" right={-6} top={-6} hidden />;
    return desc ? (
        <button w={344} h={132} bg="inset-lit" dir="row" pad={[0, 12, 0, 14]} gap={12} align="center">
            {image(96)}
            <column grow={1} gap={6}>
                <text size={28} color="gold" outline self="stretch">
                    {title}
                </text>
                <text size={24} color="dim" wrap self="stretch">
                    {desc}
                </text>
            </column>
            {badge}
        </button>
    ) : (
        <button w={224} h={136} bg="inset" pad={[8, 8, 10, 8]} gap={2} align="center" justify="center">
            {image(72)}
            <text size={24} color={closed ? 'dim' : 'text'} align="center" outline self="stretch">
                {title}
            </text>
            {badge}
        </button>
    );
};
