using Game.Board.Views;
using Game.Board.Views.Objects;
using QvCore.Puzzle.Common;

namespace Game.Board.Blocks;

/// <summary>Choosing the view's objects for the block's look, and filling them.</summary>
public sealed partial class QvRenderBlock
{
    /// <summary>The hit points of the swamps around a swamp, by column and row.</summary>
    private int[][]? _swampsAround;

    internal void SetBlockInfo(in BlockLook look)
    {
        Look = look;
        UpdateBlockObjectType();
        UpdateBlockObjectPropType();
    }

    /// <summary>Takes a new look before the player's eyes.</summary>
    internal void ChangeTo(in BlockLook look)
    {
        if (look.BlockType != BlockType || look.BlockTypeExt != BlockTypeExt || look.Cover != Look.Cover) Punch();
        SetBlockInfo(look);
    }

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

    private void UpdateBlockObjectType()
    {
        QvUIBlockObjectType kind = Look.IsDrawn ? QvPuzzleUIUtils.ConvertToBlockObjectType(BlockType, BlockTypeExt) : QvUIBlockObjectType.None;
        switch (ShowOnly(kind, QvUIBlockObjectType.BlockStart, QvUIBlockObjectType.BlockEnd))
        {
            case QvUIBlockObjectNormal normal:
                normal.SetBlockInfo(BlockType);
                break;
            case QvUIBlockObjectSpecial special:
                special.SetBlockInfo(BlockType, BlockTypeExt);
                break;
            case QvUIBlockObjectThemed themed:
                themed.SetBlockInfo(BlockType);
                break;
            case QvUIBlockObjectWitch witch:
                witch.SetBlockInfo(BlockType, Look.GimmickDataValue02);
                break;
            case QvUIBlockObjectHpBased sturdy:
                sturdy.SetBlockInfo(BlockType, BlockTypeExt, Look.CurrHp, Look.DamagedByAroundType);
                break;
            case QvUIBlockObjectSwamp swamp:
                swamp.SetBlockInfo(BlockType, BlockTypeExt, Look.CurrHp);
                break;
            case QvUIBlockObjectRotatingCannon rotating:
                rotating.SetBlockInfo(BlockType, BlockTypeExt, Look.GimmickCurrValue02);
                break;
            case QvUIBlockObjectTurnGimimck gun:
                gun.SetBlockInfo(BlockType, BlockTypeExt, Look.GimmickCurrValue01);
                break;
            case QvUIBlockObjectClown clown:
                clown.SetBlockInfo(BlockType, BlockTypeExt, Look.GimmickCurrValue01);
                break;
            case QvUIBlockObjectBerry berry:
                berry.SetBlockInfo(BlockType, BlockTypeExt, Look.GimmickCurrValue01);
                break;
            case QvUIBlockObjectBomb bomb:
                bomb.SetBlockInfo(BlockType, BlockTypeExt, Look.GimmickCurrValue01);
                break;
        }
    }

    private void UpdateBlockObjectPropType()
    {
        QvUIBlockObjectType kind = QvPuzzleUIUtils.ConvertToBlockObjectType(Look.Cover);
        var cover = ShowOnly(kind, QvUIBlockObjectType.PropStart, QvUIBlockObjectType.PropEnd) as QvUIBlockObjectCover;
        if (cover != null) cover.SetHP(Look.PropCurrHP);
    }

    private QvUIBlockObject? ShowOnly(QvUIBlockObjectType kind, QvUIBlockObjectType first, QvUIBlockObjectType last)
    {
        View.ClearBlockObjectExcludeTypeInRange(kind, first, last);
        View.ShowBlockObjectType(kind);
        return View.GetBlockObject(kind);
    }
}
