using QvCore.Puzzle.Common;

namespace Game.Board.States;

/// <summary>The flight of one block in a shuffle.</summary>
internal readonly record struct QvRenderBlockStateArgsShuffle(QVCoordinate Start, QVCoordinate Dest, float ReturnDelayTime, float MoveToDestTime);
