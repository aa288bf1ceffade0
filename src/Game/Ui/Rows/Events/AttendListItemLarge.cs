/*
 * Extends the attendance row for days with a large display. If the main reward is a hero, its
 * animated figure, name and stars take the place of the reward cell; otherwise only the reward's
 * name is added. UpdateView lets the base fill the row first and then adjusts the result.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A great day: its hero stands there in person, or its present is large.</summary>
public sealed class AttendListItemLarge : AttendListItem
{
    [Bind] private Text _txtName;
    [Bind] private UIStarGrade _starGrade;
    [Bind] private GameObject _goSpine;
    [Bind] private SkeletonGraphic _spine;
    [Bind] private Button _btnInfo;

    public override void UpdateView(ListItemData listItemData)
    {
        // This has to come first, because ShowHero hides the reward cell and the marks that the
        // base may have switched on.
        base.UpdateView(listItemData);
        if (listItemData is not AttendListItemLargeData data) return;
        _goSpine.SetActive(data.UnitData != null);
        _starGrade.SetActive(data.UnitData != null);
        // The hero's own name comes first, then the reward's, and with neither the text is empty.
        _txtName.Value = data.UnitData is { } unit ? LocalText.GetString(unit.StrName) : data.RewardData?.GetName() ?? "";
        if (data.UnitData is { } hero) ShowHero(hero);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnInfo.Clicked += () => RewardCells.Explain((Data as AttendListItemLargeData)?.RewardData);
    }

    private void ShowHero(UnitData hero)
    {
        HideReward();
        ShowPossible(false);
        // A null result means the hero's figure could not be set, so a default one stands in.
        if (GameUtils.SetUnitSpine(_spine, hero.Id, ResourceType.SD) == null) GameUtils.SetSomebodysSpine(_spine, UnitSpineViewType.Default);
        GameUtils.SetUnitSpineShadow(_spine, false);
        _starGrade.SetStarGrade((int)hero.BirthGrade, false, 0);
    }

    /// <summary>
    /// Whether a hero comes is read from the type of RewardData, so a null or ordinary reward gives
    /// a null UnitData.
    /// </summary>
    public sealed class AttendListItemLargeData(EventMonthlyAttendanceRewardData row, int index) : AttendListItemData(row, index)
    {
        /// <summary>Null unless a hero comes.</summary>
        public UnitData? UnitData => (RewardData as RewardHeroListItem.RewardHeroListItemData)?.UnitData;
    }
}
