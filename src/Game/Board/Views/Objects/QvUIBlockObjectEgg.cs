using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The painted egg.</summary>
public sealed class QvUIBlockObjectEgg() : QvUIBlockObjectThemed(BlockTypeExt.Egg);
