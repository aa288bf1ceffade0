using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>What the boosts of all attackers have added up to: glims of the colour that is strong against the boss hurt it more.</summary>
public sealed class GuildRaidBonusView : ContentViewBase
{
    [Bind] private Image _imgColor;
    [Bind] private Image _imgAttribute;
    [Bind] private Text _txtType;
    [Bind] private Text _txtPercent;
    [Bind] private ProgressBar _gauge;
    [Bind] private Image _imgGauge;

    /// <summary>Not every boss can be hurt so.</summary>
    public void Show(GuildRaidData data)
    {
        GameObject.SetActive(data.Boss.IsStockStrongBlockDmg);
        if (!data.Boss.IsStockStrongBlockDmg) return;
        var strong = UIUtils.GetStrongDamageColorType(data.Monster.ColorType);
        _imgColor.Sprite = AtlasService.GetBlockIcon(strong);
        bool usesSymbols = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        _imgAttribute.GameObject.SetActive(usesSymbols);
        if (usesSymbols) _imgAttribute.Sprite = AtlasService.GetEnemyAttributeIcon(strong);
        _txtType.Value = LocalText.GetString(data.Boss.StockStrongBlockDescType);
        _txtPercent.Value = string.Create(CultureInfo.InvariantCulture, $"{data.Raid.AdditiveDamageF2 * 0.01:0.##}%");
        _gauge.Jump(data.BonusShare);
        _imgGauge.Color = UIUtils.StringToColor(GuildDataManager.GetDmgGaugeColor((int)strong));
    }
}
