/*
 * Draws the main sprite of a block object, tinted and marked with a symbol according to the
 * player's settings, and plays a flinch when its points drop. The settings are static and shared
 * by all blocks: SetSymbolDarknessData stores them, and ShowBlock reads them at each fill.
 * Subclasses call ShowBlock for the picture and ShowHit for the points, while Do_ResetInfo clears
 * the traces of the previous block.
 */
using System.Numerics;
using Game.Services;
using Game.Services.Assets;
using Game.Settings;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Board.Views.Objects;

/// <summary>A block object that shows a sprite, with the symbol and as dark as the player has chosen for its colour.</summary>
public abstract class QvUIBlockObjectBlockBase : QvUIBlockObject
{
    /// <summary>
    /// Indexed by the distance from Red, so the colours from Red to Blue must be consecutive and no
    /// more than these five entries.
    /// </summary>
    private static readonly Color[] Darkness = [Color.White, Color.White, Color.White, Color.White, Color.White];

    [Bind] private Image _blockSprite;
    [Bind] private Image? _imgSymbol;
    [Bind] private ClipPlayer? _hit;

    private int _shownHp;

    public static bool UseSymbol { get; private set; }

    /// <summary>What it shows now.</summary>
    public Sprite? BlockSprite => _blockSprite.Sprite;

    /// <summary>Blocks take it over when they are next filled.</summary>
    public static void SetSymbolDarknessData(SettingBlockData data)
    {
        UseSymbol = data.UseSymbol;
        for (var color = BlockType.Red; color <= BlockType.Blue; color++)
            Darkness[color - BlockType.Red] = SettingBlockData.GetDarkness(data.GetRatio(color));
    }

    /// <summary>
    /// The check comes first because a type that is no colour could give an index outside Darkness.
    /// </summary>
    public static Color GetDarknessColor(BlockType blockType) => IsUsingSymbolNDarknessType(blockType) ? Darkness[blockType - BlockType.Red] : Color.White;

    public static bool IsUsingSymbolNDarknessType(BlockType blockType) => ColorNames.IsColor(blockType);

    /// <summary>
    /// Fits the layout to the cell on each axis separately: a layout 100 wide in a cell 80 wide is
    /// scaled to 0.8.
    /// </summary>
    public override void SetSize(float cellW, float cellH) => Transform.Scale = new Vector2(cellW, cellH) / Transform.Size;

    public void SetBlockSprite(Sprite? sprite)
    {
        _blockSprite.Sprite = sprite;
        if (AfterImage != null) AfterImage.Sprite = sprite;
    }

    public void SetSpriteAlpha(float alpha) => Util.SetAlpha(_blockSprite, alpha);

    protected override void Do_ResetInfo()
    {
        SetSpriteAlpha(1);
        // With 0 as the last known value, the first fill of a reused object does not look like a
        // loss of points. An override has to call this base method to keep that.
        _shownHp = 0;
        if (_hit != null) _hit.JumpToEnd();
    }

    protected void ShowBlock(BlockType blockType, BlockTypeExt typeExt, int value = 0, BlockDamagedByAroundType dmgType = BlockDamagedByAroundType.None)
    {
        SetBlockSprite(QvPuzzleUISpriteUtils.GetBlockIcon(blockType, typeExt, value, dmgType));
        _blockSprite.Color = GetDarknessColor(blockType);
        if (_imgSymbol == null) return;
        _imgSymbol.Enabled = UseSymbol && IsUsingSymbolNDarknessType(blockType);
        if (_imgSymbol.Enabled) _imgSymbol.Sprite = GetSymbol(blockType);
    }

    protected virtual Sprite? GetSymbol(BlockType blockType) => AtlasService.Instance.GetIngameBlockSymbolMi(blockType);

    /// <summary>Flinches when it has fewer points than before.</summary>
    protected void ShowHit(int hp)
    {
        // After a reset, going from 0 to 3 plays nothing; going from 3 to 2 then plays the hit.
        if (hp < _shownHp && _hit != null) _hit.Play();
        _shownHp = hp;
    }
}
