/*
 * Shows a plain coloured block by handing its colour to the base's ShowBlock; the symbol sprite
 * comes from the atlas service.
 */
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;

namespace Game.Board.Views.Objects;

/// <summary>The plain sweet.</summary>
public sealed class QvUIBlockObjectNormal : QvUIBlockObjectBlockBase
{
    public void SetBlockInfo(BlockType blockType) => ShowBlock(blockType, BlockTypeExt.Normal);

    protected override Sprite? GetSymbol(BlockType blockType) => AtlasService.Instance.GetIngameBlockSymbolLi(blockType);
}
