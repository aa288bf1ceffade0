using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;

namespace Game.Board.Views;

/// <summary>The sprites of blocks. They are there while the atlas service has the board's atlas loaded.</summary>
public static class QvPuzzleUISpriteUtils
{
    public static Sprite? GetBlockIcon(BlockType blockType, BlockTypeExt typeExt, int intValue = 0, BlockDamagedByAroundType dmgType = BlockDamagedByAroundType.None) =>
        blockType == BlockType.Gimmick
            ? AtlasService.Instance.GetIngameGimmickBlockIcon(typeExt, intValue, dmgType)
            : AtlasService.Instance.GetIngameBlockIcon(blockType, typeExt, intValue);

    public static Sprite? GetSprItemBlock(string sprName) => AtlasService.Instance.GetSprItemBlock(sprName);

    public static Sprite? GetPropertyIcon(BlockCoveredType prop, int intValue) => AtlasService.Instance.GetBlockPropertyIcon(prop, intValue);

    /// <summary>The lit outline of a colour's plain block.</summary>
    public static Sprite? GetBlockFrame(BlockType blockType) =>
        GetBlockIcon(blockType, BlockTypeExt.Normal) is { } icon ? GetSprItemBlock(icon.Name + "_frame") : null;
}
