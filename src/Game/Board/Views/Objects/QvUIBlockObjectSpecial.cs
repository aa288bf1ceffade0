/*
 * Shows a block with a power through the base's ShowBlock, then tints two glow images from a fixed
 * table keyed by colour.
 */
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Board.Views.Objects;

/// <summary>A coloured block with a power. The colour gem glows in its colour.</summary>
public sealed class QvUIBlockObjectSpecial : QvUIBlockObjectBlockBase
{
    private static readonly Dictionary<BlockType, (Color Light, Color Energy)> Glows = new()
    {
        [BlockType.Red] = (Color.Parse("#AB302DFF"), Color.Parse("#DB4632FF")),
        [BlockType.Green] = (Color.Parse("#3D7130FF"), Color.Parse("#5C844FFF")),
        [BlockType.Purple] = (Color.Parse("#A134A6FF"), Color.Parse("#B053A9FF")),
        [BlockType.Yellow] = (Color.Parse("#CF6900FF"), Color.Parse("#FF9329FF")),
        [BlockType.Blue] = (Color.Parse("#4264C8FF"), Color.Parse("#5D83E5FF")),
    };

    [Bind] private Image? _light;
    [Bind] private Image? _energy;

    public void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt)
    {
        ShowBlock(blockType, typeExt);
        // A layout that lacks either image, or a colour outside the table, leaves the glow
        // untouched. Red, for example, sets the light to #AB302DFF and the energy to #DB4632FF.
        if (_light == null || _energy == null || !Glows.TryGetValue(blockType, out var glow)) return;
        _light.Color = glow.Light;
        _energy.Color = glow.Energy;
    }
}
