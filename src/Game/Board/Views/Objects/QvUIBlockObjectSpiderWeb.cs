using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The spider web.</summary>
public sealed class QvUIBlockObjectSpiderWeb() : QvUIBlockObjectCover(BlockCoveredType.SpiderWeb);
