using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The pumpkin.</summary>
public sealed class QvUIBlockObjectPumpkin() : QvUIBlockObjectThemed(BlockTypeExt.Pumpkin);
