import { Fires } from './_fires';

export default (
    <Fires
        at={[
            [-70, -10, 0.7],
            [60, -30, 0.8],
            [10, 34, 0.6],
        ]}
    />
);
