using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Rankings;

/// <summary>A goal for the whole town: nobody yet, reached and to be collected, or collected.</summary>
public sealed class RankingRewardListItem : ListItem<RankingRewardListItem.ItemData>
{
    private const float ReceivedAlpha = 0.5f;

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtName;
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private GameObject[] _trChallengIng = [];
    [Bind] private GameObject _trClearedNotReceived;
    [Bind] private GameObject _trClearedReceived;
    [Bind] private RewardListItem _reward;

    protected override void Show(ItemData data)
    {
        var goal = data.Goal;
        if (MetaTableManager.RankingFirstAchievedRepository.Get(goal.TableId) is not { } row) return;
        _txtTitle.Value = LocalText.GetString(row.RankingStringId);
        _txtName.Value = goal.IsChallenging ? "" : goal.UserName ?? "";
        _userThumbnail.GameObject.SetActive(goal.Cleard);
        if (goal.Cleard) _userThumbnail.UpdateView(goal.ThumbNailId, goal.FrameId);
        foreach (var part in _trChallengIng) part.SetActive(goal.IsChallenging);
        _trClearedNotReceived.SetActive(goal is { Cleard: true, HasRecieved: false });
        _trClearedReceived.SetActive(goal is { Cleard: true, HasRecieved: true });
        _canvasGroup.Alpha = goal.HasRecieved ? ReceivedAlpha : 1;
        RewardCells.Show(_reward, UIUtils.GetMainRewardItemData(row.RewardId, 0));
    }

    public sealed class ItemData(RankingRewardData goal) : ListItemData
    {
        public RankingRewardData Goal => goal;
    }
}
