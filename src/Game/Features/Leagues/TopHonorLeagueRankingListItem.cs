/*
 * Turns one ranking entry from the server into the data that a ranking row draws.
 */
using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using QvApiModels.League.TopHonor;

namespace Game.Features.Leagues;

/// <summary>A player's place in the league of honour.</summary>
public sealed class TopHonorLeagueRankingListItem : RankedPlayerListItem
{
    public sealed class ItemData : PlayerData
    {
        public ItemData(TopHonorRankingList player, bool isMine, int index)
        {
            (Index, IsMine, Rank, IsNone) = (index, isMine, player.RankingOrder, player.RankingOrder < 1);
            (UserId, ThumbnailId, FrameId, UserLv, UserName) = (player.UserId, player.ThumbnailMetaId, player.FrameMetaId, player.Level, player.NickName ?? "");
            (HasGuild, GuildMarkId, GuildName, Score) = (player.HasGuild, player.GuildMarkId, player.GuildName ?? "", player.Point);
            // A rank below 1 means none: for 0, IsNone is true and StrRank is not set here, while
            // 7 is formatted into the text.
            if (!IsNone) StrRank = LocalText.GetStringFormat("Guild_Join_Ranking", Rank);
        }
    }
}
