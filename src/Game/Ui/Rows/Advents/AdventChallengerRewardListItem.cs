using Game.Ui.Rows.Rankings;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>What some places of the season's ranking bring.</summary>
public sealed class AdventChallengerRewardListItem : RankPrizesListItem
{
    /// <param name="row">The places; its lower bound still belongs to those before. None for a player without one.</param>
    /// <param name="isMine">Whether the player's own place is among them.</param>
    /// <param name="index">Its place in the list.</param>
    public sealed class ItemData(AdventChallengerRewardData? row, bool isMine, int index)
        : PrizesData((row?.MinRankingConstant ?? 0) + 1, row?.MaxRankingConstant ?? 0, row?.RankStr, row?.RewardId ?? 0, isMine, index);
}
