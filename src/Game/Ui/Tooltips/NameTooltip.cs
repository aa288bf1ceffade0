using System.Numerics;
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Tooltips;

/// <summary>A name, for a picture without one.</summary>
public sealed class NameTooltip : TooltipBase
{
    private const float AboveFinger = 30;

    [Bind] private Text _txt;

    /// <summary>Above the finger, or it would hide the word.</summary>
    public void ShowHeroStatTooltip(StatType statType, Vector2 position)
    {
        string key = statType switch
        {
            StatType.Hp => "Stat_Hp",
            StatType.Atk => "Stat_Atk",
            StatType.Def => "Stat_Def",
            StatType.Mp => "Stat_Mana",
            StatType.CriChance => "Stat_Cri_Chance",
            StatType.CriDamage => "Stat_Cri_Damage",
            StatType.Dodge => "Stat_Dodge",
            _ => "",
        };
        ShowString(LocalText.GetString(key), TooltipPivotType.Center);
        SetPosition(position + new Vector2(0, AboveFinger));
    }

    public void ShowString(string text, TooltipPivotType pivotType)
    {
        _txt.Value = text;
        Show(pivotType);
    }
}
