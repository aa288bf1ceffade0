/*
 * Draws a helper's block as an icon, with an optional colour symbol on top, and greys it while it
 * is not acquired. The symbol's pictures come from an atlas that this widget loads on first need,
 * at most once, and unloads when it is destroyed.
 */
using Game.Ui.Rows;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>The special block that a helper throws onto the board.</summary>
public sealed class HelperBonusBlock : ContentViewBase
{
    private const string AnyColor = "Random";

    [Bind] private Image _imgIcon;
    [Bind] private Image? _imgSymbol;
    [Bind] private Graphic[] _uiEffected = [];

    private bool _holdsBlocks;

    public Transform Rt => Transform;

    public void UpdateView(BonusBlockData? block, bool isAcquired)
    {
        _imgIcon.Sprite = AtlasService.GetHelperBonusBlockIcon(block?.IconFileName);
        // A block of any colour has no single symbol to show, and the player's setting can turn
        // symbols off altogether.
        bool hasSymbol = block != null && block.BlockType != AnyColor && DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        if (_imgSymbol != null)
        {
            _imgSymbol.GameObject.SetActive(hasSymbol);
            if (hasSymbol && Enum.TryParse<BlockType>(block!.BlockType, out var color))
            {
                // Must come before the sprite is fetched, since that picture is in the atlas
                // loaded here.
                HoldBlocks();
                _imgSymbol.Sprite = AtlasService.GetIngameBlockSymbolMi(color);
            }
        }

        UIUtils.SetUIEffectModeInGroup(_uiEffected, isAcquired ? UIEffectMode.None : UIEffectMode.GrayScale);
    }

    protected override void OnDestroyed()
    {
        // Only a widget that loaded the atlas unloads it, so each load is matched by one unload.
        if (_holdsBlocks) AtlasService.UnloadIngameItemBlockAtlas();
    }

    /// <summary>The sign is the board's own, and outside a battle nobody else may have its pictures.</summary>
    private void HoldBlocks()
    {
        if (_holdsBlocks) return;
        _holdsBlocks = true;
        AtlasService.LoadIngameItemBlockAtlas();
    }
}
