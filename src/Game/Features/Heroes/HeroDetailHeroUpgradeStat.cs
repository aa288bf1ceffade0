using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <summary>A value now, and what it becomes.</summary>
public sealed class HeroDetailHeroUpgradeStat : ContentViewBase
{
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtCurStatValue;
    [Bind] private Text _txtNextStatValue;

    /// <summary>One row for each of the types.</summary>
    public static void Show(HeroDetailHeroUpgradeStat[] rows, StatType[] types, long[] before, long[] after)
    {
        for (int i = 0; i < rows.Length; i++) rows[i].Show(types[i], before[i], after[i]);
    }

    /// <summary>Text that comes from no stat, such as a limit.</summary>
    public void Show(string before, string after) => (_txtCurStatValue.Value, _txtNextStatValue.Value) = (before, after);

    private void Show(StatType type, long before, long after)
    {
        _imgIcon.Sprite = AtlasService.GetStatIcon(type);
        Show(UIUtils.ToStatString(type, before), UIUtils.ToStatString(type, after));
    }
}
