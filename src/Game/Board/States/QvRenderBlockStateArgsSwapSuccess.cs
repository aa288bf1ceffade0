using QvCore.Puzzle.Common;

namespace Game.Board.States;

/// <summary>A slide between two cells. The forward block passes over the other.</summary>
internal readonly record struct QvRenderBlockStateArgsSwapSuccess(QVCoordinate Start, QVCoordinate Dest, float DelayTime, float MoveTime, bool Forward);
