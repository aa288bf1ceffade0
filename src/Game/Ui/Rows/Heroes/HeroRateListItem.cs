using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero who can be drawn, and how likely that is.</summary>
public sealed class HeroRateListItem : UnitListItem
{
    [Bind] private Text _txtName;
    [Bind] private Text _txtRate;

    /// <summary>For one star, two stars ...</summary>
    public Color[] RateColors { get; set; } = [];

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not HeroRateListItemData data) return;
        _txtName.Value = LocalText.GetString(data.UnitData?.StrName);
        UpdateRate(data.UnitData?.BirthGrade ?? BirthGrade.Star1, data.Rate);
    }

    /// <param name="birthGrade">Each has a colour of its own.</param>
    /// <param name="rate">In percent.</param>
    public void UpdateRate(BirthGrade birthGrade, float rate)
    {
        _txtRate.Value = UIUtils.ToRateString(rate);
        if (RateColors.ElementAtOrDefault((int)birthGrade - 1) is { A: > 0 } color) _txtRate.Color = color;
    }

    /// <param name="rate">In percent.</param>
    public sealed class HeroRateListItemData(int unitMetaId, int costumeMetaId, int promoteCount, bool awaken, float rate, int index)
        : UnitListItemData(unitMetaId, costumeMetaId, promoteCount, awaken, index)
    {
        public float Rate => rate;
    }
}
