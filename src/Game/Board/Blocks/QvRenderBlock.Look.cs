using Game.Board.Views;
using Game.Board.Views.Objects;
using QvCore.Puzzle.Common;

namespace Game.Board.Blocks;

/// <summary>Changes of the block's look.</summary>
public sealed partial class QvRenderBlock
{
    /// <summary>The hit points of the swamps around a swamp, by column and row.</summary>
    private int[][]? _swampsAround;

    internal void SetBlockInfo(in BlockLook look)
    {
        Look = look;
        View.Show(look);
    }

    /// <summary>Takes a new look before the player's eyes.</summary>
    internal void ChangeTo(in BlockLook look)
    {
        if (look.BlockType != BlockType || look.BlockTypeExt != BlockTypeExt || look.Cover != Look.Cover) Punch();
        SetBlockInfo(look);
    }

    internal void SetActiveSelectLocker(bool active) => View.SetGray(active);

    internal void ModHP(int change) => SetBlockInfo(Look with { CurrHp = Look.CurrHp + change });

    internal void ModPropHP(int change) => ChangeTo(Look with { PropCurrHP = Look.PropCurrHP + change });

    /// <summary>Lets a swamp flow together with those beside it. It goes by what is drawn, so that an edge comes and goes with its neighbour.</summary>
    internal void JoinSwamps()
    {
        _swampsAround ??= [new int[3], new int[3], new int[3]];
        for (int column = 0; column < 3; column++)
        {
            for (int row = 0; row < 3; row++)
            {
                QvRenderBlock? other = _manager.GetRenderBlockByCoord(CoordX + column - 1, CoordY + row - 1);
                _swampsAround[column][row] = other is { BlockTypeExt: BlockTypeExt.Swamp, IsLeaving: false } && !IsLeaving ? other.Look.CurrHp : 0;
            }
        }

        var swamp = View.GetBlockObject<QvUIBlockObjectSwamp>(QvUIBlockObjectType.Swamp);
        if (swamp != null) swamp.SetNeighborInfo(_swampsAround);
    }
}
