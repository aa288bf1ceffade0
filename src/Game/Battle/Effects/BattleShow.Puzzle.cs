using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Effects;

/// <content>Skills that play with the board.</content>
public partial class BattleShow
{
    /// <summary>A skill draws two colours. When this ends, all blocks of the one take the other.</summary>
    public virtual IEnumerator DrawColors(UnitBase caster, BlockType from, BlockType to)
    {
        yield break;
    }

    /// <summary>A block that a hero has put on the board fires: its shots, and its hits when they arrive.</summary>
    public virtual IEnumerator BlockShot(UnitBase caster, QVMsgBlockExecute shot, IReadOnlyList<HitInfo> hits) => ShowHits(hits);

    /// <summary>A gimmick of the board bursts, each in its own way. The others go as every block does.</summary>
    /// <param name="seconds">When it is seen, from now.</param>
    public virtual IEnumerator BlockEnd(BlockTypeExt type, int x, int y, float seconds)
    {
        yield break;
    }
}
