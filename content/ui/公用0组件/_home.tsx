/** The place where a hero is at home, behind him: above all that is told of him, in a wide window beside it. */
export const Home = ({ bottom }: { bottom: number }) => (
    <loader
        name="home"
        fit="cover"
        left={0}
        right={0}
        top={0}
        bottom={bottom}
        on={[['手机=横', { right: 750, bottom: 0 }]]}
    />
);
