/*
 * Fills the berry's sprite, its counter and a light in the same colour, with the counting itself
 * left to the base class.
 */
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views.Objects;

/// <summary>The berry, which glows and spoils turn by turn.</summary>
public sealed class QvUIBlockObjectBerry : QvUIBlockObjectCounting
{
    private static readonly ColorNames Lights = new("itemblock_skyisland_fruit_{0}_light");

    [Bind] private Image _light;

    protected override bool WarnsByColor => true;

    public void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt, int value)
    {
        ShowBlock(blockType, typeExt, value);
        SetRemainTurn(value);
        // Lights has names for colours only; for any other block type the light keeps the sprite
        // it had.
        if (ColorNames.IsColor(blockType)) _light.Sprite = QvPuzzleUISpriteUtils.GetSprItemBlock(Lights[blockType]);
    }
}
