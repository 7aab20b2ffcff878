interface AmountOptions {
    /** Names of the three parts, as the screen's code calls them. */
    slider: string;
    less: string;
    more: string;
}

/** A slider between two buttons that move it by one. */
export function Amount({ slider, less, more }: AmountOptions) {
    return (
        <row gap={16} align="center">
            <use of="ui://公用0组件/按钮_减" name={less} />
            <use of="ui://公用0组件/滑动条_公用" name={slider} grow={1} />
            <use of="ui://公用0组件/按钮_加" name={more} />
        </row>
    );
}
