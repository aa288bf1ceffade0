using Game.Ui.Rows.Rankings;
using QvApiModels.Advent;

namespace Game.Ui.Rows.Advents;

/// <summary>Somebody in the season's ranking.</summary>
public sealed class AdventChallengerRankListItem : RankedPlayerListItem
{
    public sealed class ItemData : PlayerData
    {
        public ItemData(AdventRankingList player, int index)
        {
            (Index, Rank, IsNone) = (index, player.RankingOrder, player.RankingOrder < 1);
            (UserId, ThumbnailId, FrameId, UserLv, UserName) = (player.UserId, player.ThumbnailMetaId, player.FrameMetaId, player.Level, player.NickName ?? "");
            (HasGuild, GuildMarkId, GuildName, Score) = (player.HasGuild, player.GuildMarkId, player.GuildName ?? "", player.Point);
        }
    }
}
