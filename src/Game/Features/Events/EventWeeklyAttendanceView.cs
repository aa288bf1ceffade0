/*
 * Splits a list of days in two: the days before the last go to the small rows, and the last is
 * drawn large with its own texts, icon and marks. UpdateView also keeps that last day in _bonus.
 * The click handler, added once in OnStarted, reads _bonus when the button is pressed, so it needs
 * no new wiring after an update. Both kinds of day end in the inherited OnClick_Day.
 */
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using DayData = Game.Ui.Rows.Events.EventWeeklyAttendanceListItem.EventListItemData;

namespace Game.Features.Events;

/// <summary>Presents for coming. The last day's is the largest; what may be chosen from it can be looked at.</summary>
public sealed class EventWeeklyAttendanceView : EventAttendanceViewBase
{
    [Bind] private EventWeeklyAttendanceListItem[] _items = [];
    [Bind] private Text _txtBonusDay;
    [Bind] private Image _imgBonusRewardIcon;
    [Bind] private Text _txtBonusReward;
    [Bind] private GameObject[] _goPossibleRewards = [];
    [Bind] private GameObject _goComplete;
    [Bind] private Button _btnBonus;
    [Bind] private RewardCells _choices;

    private DayData? _bonus;

    protected override void OnStarted()
    {
        _btnBonus.Clicked += () =>
        {
            if (_bonus != null) OnClick_Day(_bonus);
        };
    }

    protected override void UpdateView(List<DayData> days)
    {
        for (int i = 0; i < _items.Length; i++)
        {
            // With 7 days, rows 0 to 5 are switched on and a row 6 would be hidden. An empty list
            // hides them all, since the limit is then -1.
            _items[i].GameObject.SetActive(i < days.Count - 1);
            if (i >= days.Count - 1) continue;
            _items[i].ClickEvent = OnClick_Day;
            _items[i].UpdateView(days[i]);
        }

        _bonus = days.LastOrDefault();
        // Without a last day, or with one that has no reward, the large part keeps what was drawn
        // before.
        if (_bonus?.RewardData is not { } reward) return;
        var item = MetaTableManager.ItemRepository.Get(reward.MetaId);
        _txtBonusDay.Value = LocalText.GetStringFormat(_bonus.StrDesc, _bonus.Index + 1);
        _txtBonusReward.Value = reward.Amount > 1 ? $"{reward.GetName()} {LocalText.GetStringFormat("Event_Reward_Count", reward.Amount)}" : reward.GetName();
        if (item != null) _imgBonusRewardIcon.Sprite = AtlasService.GetItemXLargeIcon(item.IconResource);
        UIUtils.SetUIEffectModeInGroup([_imgBonusRewardIcon], _bonus.IsPossibleReward ? UIEffectMode.None : UIEffectMode.GrayScale);
        foreach (var sign in _goPossibleRewards) sign.SetActive(_bonus.CanReceive);
        _goComplete.SetActive(_bonus.IsComplete);
        // This is false when the item was not found, so item! below is reached with an item.
        bool hasChoice = Info.MetaData!.CanInfoButton && item?.PopupType == ItemPopupType.ConsumableSelectBox;
        _choices.Show(!hasChoice ? null : [.. MetaTableManager.ConsumableSelectRepository.Get(item!.Id)
            .Select(static row => UIUtils.GetRewardData(row.Type, row.RewardId, row.RewardAmount, 0)).OfType<RewardListItem.RewardListItemData>()]);
    }
}
