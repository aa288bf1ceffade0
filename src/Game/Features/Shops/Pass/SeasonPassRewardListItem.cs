using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvApiModels.Mission;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Shops.Pass;

/// <summary>A step: free on the left, the pass on the right, and the medal between them is the key. After the last step it goes on: each full bar pays again.</summary>
public sealed class SeasonPassRewardListItem : ListItem<SeasonPassRewardListItem.ItemData>
{
    private const float LaterAlpha = 0.6f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private PassRewardSide _free;
    [Bind] private PassRewardSide _cash;
    [Bind] private GameObject _goCashLock;
    [Bind] private GameObject _goReached;
    [Bind] private GameObject _goBadge;
    [Bind] private Button _btnAccept;
    [Bind] private Text _txtStep;
    [Bind] private GameObject _goRepeat;
    [Bind] private ProgressBar _repeatProgress;

    [NotInLayout]
    public Action<int>? ReceiveEvent { get; set; }

    protected override void Show(ItemData data)
    {
        if (DataManager.Mission.SeasonPassInfo is not { } pass) return;
        var reward = data.Reward;

        // One that asks for no points can always be taken, once at a time.
        int times = !reward.IsMaxPointRepeatReward ? 0 : reward.RepeatRewardPoint > 0 ? pass.RepeatPoint / reward.RepeatRewardPoint : 1;
        bool isReached = reward.IsMaxPointRepeatReward ? times > 0 : pass.SeasonStep >= reward.SeasonStep;
        bool canTake = isReached && (reward.IsMaxPointRepeatReward || DataManager.Mission.IsRewardStep(reward));
        _free.Show(Cell(reward.FreeReward, times), ItemDisplayType.Default, reward.HasRewarded);
        _cash.Show(Cell(reward.PassReward, times), ItemDisplayType.Default, reward.HasRewardedForPaid);
        _goCashLock.SetActive(!pass.UsingPass);
        _goReached.SetActive(isReached);
        _goBadge.SetActive(canTake);
        _btnAccept.Interactable = canTake;
        _canvasGroup.Alpha = isReached ? 1 : LaterAlpha;
        _txtStep.Value = reward.IsMaxPointRepeatReward ? "+" : reward.SeasonStep.ToString(CultureInfo.InvariantCulture);
        _goRepeat.SetActive(reward.IsMaxPointRepeatReward);
        if (!reward.IsMaxPointRepeatReward) return;
        _repeatProgress.Text = LocalText.GetStringFormat("SeasonPass_Repeat", UIUtils.ToMonetary(pass.RepeatPoint), UIUtils.ToMonetary(reward.RepeatRewardPoint));
        _repeatProgress.Value = reward.RepeatRewardPoint > 0 ? Math.Clamp((float)pass.RepeatPoint / reward.RepeatRewardPoint, 0, 1) : 0;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnAccept.Clicked += OnClick_Accept;
    }

    /// <summary>Several full bars are paid at once.</summary>
    private static RewardListItem.RewardListItemData? Cell(RewardItem? item, int times)
    {
        if (item == null || UIUtils.GetReward(item) is not { } cell) return null;
        cell.Amount *= Math.Max(times, 1);
        return cell;
    }

    private void OnClick_Accept()
    {
        if (Data is ItemData data) ReceiveEvent?.Invoke(data.Reward.SeasonStep);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(SeasonPointReward reward, int index) => (Reward, Index) = (reward, index);

        public SeasonPointReward Reward { get; }
    }
}
