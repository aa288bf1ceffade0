/*
 * Fills the list with the prepared tier rows each time the board is shown and data is there.
 */
using Game.Ui.Rows.Advents;

namespace Game.Features.Advent.Rankings;

/// <summary>What each tier brings.</summary>
public sealed class AdventRankTierRewardTab : AdventRankingTabBase
{
    protected override void UpdateView(AdventRankingContent.RankingData data) => Fill<AdventTierRewardListItem, AdventTierRewardListItem.ItemData>(data.TierRewardDatas);
}
