using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The nutcracker.</summary>
public sealed class QvUIBlockObjectSoldier() : QvUIBlockObjectThemed(BlockTypeExt.Soldier);
