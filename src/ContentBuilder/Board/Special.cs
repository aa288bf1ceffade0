/*
 * Lists the kinds, with None as zero, the default value.
 */
namespace ContentBuilder.Board;

internal enum Special { None, Row, Column, Missile }
