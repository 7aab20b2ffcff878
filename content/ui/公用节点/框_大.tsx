import { BIG } from '../公用0组件/_slot';

// The room of big goods; by "bigItem" their place knows.
export default (
    <com w={BIG} h={BIG}>
        <box name="bigItem" w={0} h={0} at={[0, 0]} />
    </com>
);
