/**
 * One emoji cell, its picture loaded by name; eight cells of 88 take 704 of the list's 710.
 */
export default (
    <com w={88} h={88} justify="center" align="center">
        <loader name="icon" w={68} h={68} />
    </com>
);
