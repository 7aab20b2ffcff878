import { Fires } from './_fires';

export default (
    <Fires
        at={[
            [-24, -2, 0.5],
            [30, 8, 0.6],
        ]}
    />
);
