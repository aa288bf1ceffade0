using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>One kind of honour and what it brought: to be collected, collected, or nothing this time.</summary>
public sealed class TopHonorRewardInfo : ContentViewBase<TopHonorRewardContent>
{
    private const float TakenAlpha = 0.5f;

    [Bind] private GameObject _goReward;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private GameObject _goNoneReward;
    [Bind] private Text _txtNone;
    [Bind] private RewardListItem[] _rewardListItems = [];
    [Bind] private Button _btnRewardInfo;
    [Bind] private Button _btnRewardGet;
    [Bind] private GameObject _goTaken;

    private TopHonorReward _type;

    public void UpdateView(InfoData? data)
    {
        if (data == null) return;
        _type = data.Type;
        bool hasRewards = data is { IsRewardAble: true, RewardDatas.Count: > 0 };
        _goReward.SetActive(hasRewards);
        _goNoneReward.SetActive(!hasRewards);
        _txtNone.Value = LocalText.GetString(IsToCome(data.Type) ? "Top_Honor_Reward_Later" : "League_Reward_None");
        _btnRewardGet.GameObject.SetActive(hasRewards && !data.IsRewarded);
        _goTaken.SetActive(hasRewards && data.IsRewarded);
        _canvasGroup.Alpha = data.IsRewarded ? TakenAlpha : 1;
        for (int i = 0; i < _rewardListItems.Length; i++) RewardCells.Show(_rewardListItems[i], hasRewards ? data.RewardDatas.ElementAtOrDefault(i) : null);
    }

    protected override void OnStarted()
    {
        _btnRewardInfo.Clicked += () => _content.OnRewardInfo(_type);
        _btnRewardGet.Clicked += () => _ = ArenaContent.Go(() => _content.OnRewardGet(_type));
    }

    /// <summary>Everything is paid when the season ends, and until then what was won looks lost.</summary>
    private static bool IsToCome(TopHonorReward type) => DataManager.TopHonor.SelectResponse?.TopHonor is { } season && type switch
    {
        TopHonorReward.League => season.Participate,
        TopHonorReward.Tournament => season.TournamentParticipate,
        TopHonorReward.Vote => season.TournamentVote,
        _ => false,
    };

    /// <param name="Type">For what it is.</param>
    /// <param name="RewardGroupId">The season's rewards.</param>
    /// <param name="IsRewardAble">Whether the player has earned it.</param>
    /// <param name="IsRewarded">Whether they have taken it.</param>
    /// <param name="MetaId">Its row; 0 for none.</param>
    /// <param name="RewardDatas">What it is.</param>
    public sealed record InfoData(
        TopHonorReward Type, int RewardGroupId, bool IsRewardAble, bool IsRewarded, int MetaId, List<RewardListItem.RewardListItemData> RewardDatas)
    {
        public bool CanTake => IsRewardAble && !IsRewarded;
    }
}
