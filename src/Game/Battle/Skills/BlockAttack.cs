using Game.Battle.Units;
using QvCore.Puzzle.Common;

namespace Game.Battle.Skills;

/// <summary>A block, or several together, that strikes as it goes.</summary>
/// <param name="X">Its column.</param>
/// <param name="Attackers">The heroes for whom it strikes. Without any it does next to nothing.</param>
public sealed record BlockAttack(
    BlockType Type, BlockTypeExt ExtType, BlockCategory Category, EBlockDestroyReason Reason, int X, IReadOnlyList<UnitBase> Attackers);
