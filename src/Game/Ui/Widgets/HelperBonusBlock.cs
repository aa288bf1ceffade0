using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>The special block that a helper throws onto the board.</summary>
public sealed class HelperBonusBlock : ContentViewBase
{
    private const string AnyColor = "Random";

    [Bind] private Image _imgIcon;
    [Bind] private Image? _imgSymbol;
    [Bind] private Graphic[] _uiEffected = [];

    public Transform Rt => Transform;

    public void UpdateView(BonusBlockData? block, bool isAcquired)
    {
        _imgIcon.Sprite = AtlasService.GetHelperBonusBlockIcon(block?.IconFileName);
        bool hasSymbol = block != null && block.BlockType != AnyColor && DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        if (_imgSymbol != null)
        {
            _imgSymbol.GameObject.SetActive(hasSymbol);
            if (hasSymbol && Enum.TryParse<ColorType>(block!.BlockType, out var color)) _imgSymbol.Sprite = AtlasService.GetUnitFrameAttributeIcon(color);
        }

        UIUtils.SetUIEffectModeInGroup(_uiEffected, isAcquired ? UIEffectMode.None : UIEffectMode.GrayScale);
    }
}
