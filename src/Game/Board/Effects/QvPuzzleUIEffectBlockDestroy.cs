using QvCore.Puzzle.Common;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A block bursts into crumbs of its own colour.</summary>
public sealed class QvPuzzleUIEffectBlockDestroy() : TimedEffect(0.6f)
{
    private const int Colors = BlockType.Blue - BlockType.Red + 1;

    [Bind] private Particles _crumbs;
    [Bind] private Particles[]? _particleSystemContainer;

    /// <summary>The same number of crumbs for each colour, in the order of the block types.</summary>
    [Bind] private Sprite?[] _crumbSprites = [];

    private Sprite?[][] _crumbsByColor = [];

    public void StartAnimation(BlockType blockType)
    {
        Tint(_particleSystemContainer, ColorOf(blockType));
        int color = blockType - BlockType.Red;
        _crumbs.Sprites = color >= 0 && color < _crumbsByColor.Length ? _crumbsByColor[color] : _crumbSprites;
    }

    protected override void Do_Initialize() => _crumbsByColor = [.. _crumbSprites.Chunk(Math.Max(1, _crumbSprites.Length / Colors))];
}
