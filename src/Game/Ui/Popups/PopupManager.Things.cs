using Game.Ui.Rows.Rewards;

namespace Game.Ui.Popups;

/// <content>What things are.</content>
public abstract partial class PopupManager
{
    /// <summary>Tells about a thing, in the popup that its kind has: heroes, their clothes and helpers have their own.</summary>
    public void OpenItemInfoPopup(RewardListItem.RewardListItemData? reward, bool isHasCount = true, Action? doneClose = null, bool isDimmedCloseable = true)
    {
        if (reward == null) return;
        reward.ReasonItemData = null;
        switch (reward)
        {
            case RewardHeroCostumeListItem.ItemData { UnitData: { } unit } clothes:
                _ = OpenCommonUnitInfoPopup(unit, false, costume: clothes.UnitCostumeData);
                break;
            case RewardHeroListItem.RewardHeroListItemData { UnitData: { } unit }:
                _ = OpenCommonUnitInfoPopup(unit, false);
                break;
            case HelperPortraitListItem.HelperPortraitListItemData { HelperData: { } helper }:
                _ = OpenCommonHelperInfoPopup(helper, false);
                break;
            case { RewardType: not (RewardListItem.RewardType.HeroCostume or RewardListItem.RewardType.Hero or RewardListItem.RewardType.HelperPortrait) }:
                OpenFor(PopupId.CommonItemInfo, new ThingToExplain(reward, isHasCount, doneClose), isDimmedCloseable);
                break;
        }
    }
}
