using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The crate on its parachute.</summary>
public sealed class QvUIBlockObjectSupplies() : QvUIBlockObjectThemed(BlockTypeExt.Supplies);
