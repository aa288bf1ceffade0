using System.Globalization;
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using HeroRow = QvMetaTable.Tables.UnitData;

namespace Game.Ui.Rows.Rewards;

/// <summary>A hero who joins the player.</summary>
public sealed class RewardHeroListItem : HeroFaceListItem
{
    [Bind] private Text _txtCount;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not RewardHeroListItemData data) return;
        _txtCount.Value = data.Amount > 1 ? data.Amount.ToString(CultureInfo.InvariantCulture) : "";
        if (data.UnitData is { } unit) ShowFace(unit, AtlasService.GetUnitSmallFrame(unit.ColorType, unit.BirthGrade));
        else ShowNobody();
    }

    public sealed class RewardHeroListItemData(int index, int heroId, int amount)
        : RewardListItem.RewardListItemData(index, RewardListItem.RewardType.Hero, heroId, amount, null)
    {
        public HeroRow? UnitData { get; } = MetaTableManager.UnitRepository.Get(heroId);

        public override string GetName() => LocalText.GetString(UnitData?.StrName);

        public override string GetDesc() => LocalText.GetString(UnitData?.StrDesc);
    }
}
