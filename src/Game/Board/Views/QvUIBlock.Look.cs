/*
 * Turns a BlockLook into visible block objects. Show treats the block and its cover separately,
 * each within its own range of object types, so that changing one leaves the other alone. For
 * each, ShowOnly hides the rest of the range and returns the wanted object, which is then filled
 * with values from the look.
 */
using Game.Board.Blocks;
using Game.Board.Views.Objects;

namespace Game.Board.Views;

/// <summary>Choosing the objects for a block's look, and filling them.</summary>
public sealed partial class QvUIBlock
{
    public void Show(in BlockLook look)
    {
        ShowBlock(look);
        ShowCover(look);
    }

    private void ShowBlock(in BlockLook look)
    {
        var (type, ext) = look;
        // A look that is not drawn becomes None: every object in the block range is hidden,
        // ShowOnly returns null and no case matches.
        QvUIBlockObjectType kind = look.IsDrawn ? QvPuzzleUIUtils.ConvertToBlockObjectType(type, ext) : QvUIBlockObjectType.None;
        switch (ShowOnly(kind, QvUIBlockObjectType.BlockStart, QvUIBlockObjectType.BlockEnd))
        {
            case QvUIBlockObjectNormal normal:
                normal.SetBlockInfo(type);
                break;
            case QvUIBlockObjectSpecial special:
                special.SetBlockInfo(type, ext);
                break;
            case QvUIBlockObjectThemed themed:
                themed.SetBlockInfo(type);
                break;
            case QvUIBlockObjectWitch witch:
                witch.SetBlockInfo(type, look.GimmickDataValue02);
                break;
            case QvUIBlockObjectHpBased sturdy:
                sturdy.SetBlockInfo(type, ext, look.CurrHp, look.DamagedByAroundType);
                break;
            case QvUIBlockObjectSwamp swamp:
                swamp.SetBlockInfo(type, ext, look.CurrHp);
                break;
            // The rotating cannon is also a QvUIBlockObjectTurnGimimck, so it must be matched
            // before the gun. It takes a direction from GimmickCurrValue02, the gun its shots from
            // GimmickCurrValue01.
            case QvUIBlockObjectRotatingCannon rotating:
                rotating.SetBlockInfo(type, ext, look.GimmickCurrValue02);
                break;
            case QvUIBlockObjectTurnGimimck gun:
                gun.SetBlockInfo(type, ext, look.GimmickCurrValue01);
                break;
            case QvUIBlockObjectClown clown:
                clown.SetBlockInfo(type, ext, look.GimmickCurrValue01);
                break;
            case QvUIBlockObjectBerry berry:
                berry.SetBlockInfo(type, ext, look.GimmickCurrValue01);
                break;
            case QvUIBlockObjectBomb bomb:
                bomb.SetBlockInfo(type, ext, look.GimmickCurrValue01);
                break;
        }
    }

    private void ShowCover(in BlockLook look)
    {
        QvUIBlockObjectType kind = QvPuzzleUIUtils.ConvertToBlockObjectType(look.Cover);
        // Null when there is no cover, and then there are no hit points to set.
        var cover = ShowOnly(kind, QvUIBlockObjectType.PropStart, QvUIBlockObjectType.PropEnd) as QvUIBlockObjectCover;
        if (cover != null) cover.SetHP(look.PropCurrHP);
    }

    private QvUIBlockObject? ShowOnly(QvUIBlockObjectType kind, QvUIBlockObjectType first, QvUIBlockObjectType last)
    {
        // The wanted kind is left out of the hiding, so one already on show is not reset. One
        // newly shown is reset here, before the caller fills it.
        ClearBlockObjectExcludeTypeInRange(kind, first, last);
        ShowBlockObjectType(kind);
        return GetBlockObject(kind);
    }
}
