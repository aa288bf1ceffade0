using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Tooltips;

/// <summary>Which colour is stronger than which.</summary>
public sealed class BlockColorTooltip : TooltipBase
{
    [Bind] private Text _txt;
    [Bind] private Image _imgStrongColorGuide1;
    [Bind] private Image _imgStrongColorGuide2;

    public new void Show(TooltipPivotType pivotType)
    {
        _txt.Value = LocalText.GetStringFormat("Ingame_Guide_Block_ColorType", MetaTableManager.ConstantRepository.GetFloat("ConstFactorStrongBlockDmg"));
        int first = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol ? 3 : 1;
        _imgStrongColorGuide1.Sprite = AtlasService.GetCommon($"common_btn_block_color_type{first}");
        _imgStrongColorGuide2.Sprite = AtlasService.GetCommon($"common_btn_block_color_type{first + 1}");
        base.Show(pivotType);
    }
}
