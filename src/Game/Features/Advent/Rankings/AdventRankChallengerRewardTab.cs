using Game.Ui.Rows.Advents;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.Advent.Rankings;

/// <summary>What the first hundred places bring, and the player's own if it is among them.</summary>
public sealed class AdventRankChallengerRewardTab : AdventRankingTabBase
{
    [Bind] private GameObject _goNoReward;
    [Bind] private AdventChallengerRewardListItem _myReward;

    protected override void UpdateView(AdventRankingContent.RankingData data)
    {
        Fill<AdventChallengerRewardListItem, AdventChallengerRewardListItem.ItemData>(data.ChallengerRewardDatas);
        _goNoReward.SetActive(data.MyReward == null);
        _myReward.UpdateView(data.MyReward);
    }
}
