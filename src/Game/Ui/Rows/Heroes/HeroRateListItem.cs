using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero who can be drawn, and how likely that is.</summary>
public sealed class HeroRateListItem : UnitListItem
{
    [Bind] private Text _txtName;
    [Bind] private Text _txtRate;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not HeroRateListItemData data) return;
        _txtName.Value = LocalText.GetString(data.UnitData?.StrName);
        _txtRate.Value = UIUtils.ToRateString(data.Rate);
    }

    /// <param name="rate">In percent.</param>
    public sealed class HeroRateListItemData(int unitMetaId, int costumeMetaId, int promoteCount, bool awaken, float rate, int index)
        : UnitListItemData(unitMetaId, costumeMetaId, promoteCount, awaken, index)
    {
        public float Rate => rate;
    }
}
